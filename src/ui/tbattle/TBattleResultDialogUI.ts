/*
 * Lays out the result of a battle. The rays and the stronghold come before the frame, so they lie
 * under it, and their negative y lifts them above the dialog: the stronghold ends at -250 + 268 =
 * 18.
 */
import { Dialog, image, label, layout } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { say } from './parts';

/**
 * The three results share one line, at x 36, 310 and 510. They have no width, so each text must
 * end before the next one starts.
 */
const value = (x: number, text: string) => say(x, 276, text, { color: '#ffffff' });

export class TBattleResultDialogUI extends layout(
  Dialog,
  { width: 750, height: 510 },
  {
    ui_rays: image({ x: 55, y: -415, skin: 'ui/tbattle_won.png' }),
    /** The place that was fought for stands on the frame. */
    ui_strongHold: image({ x: 147, y: -250, width: 456, height: 268 }),
    ...dialogFrame(750, 510, '领地战结束', { ui_confirmBtn: '确 定' }),
    ui_brief: label({
      x: 36,
      y: 92,
      width: 570,
      text: '经过一番激烈的争夺,XXXX大杀四方,最终成功夺取了YYYY的控制权',
      fontSize: 28,
      color: '#ffffff',
      wordWrap: true,
    }),
    ui_flag: image({ x: 626, y: 76, width: 90, height: 120 }),
    ui_band: inset(14, 196, 722, 206),
    ui_teamTitle: say(36, 218, '你的队伍数据:'),
    ui_score: value(36, '队伍获得分数:XX'),
    ui_morale: value(310, '队伍士气:YY'),
    ui_shHighestConsWin: value(510, '据点最高连胜:ZZ'),
    ui_lc: label({
      x: 36,
      y: 340,
      text: '鉴于小队在领地中的表现,小队所有成员将得到MM点联盟贡献点',
      fontSize: 22,
      color: '#f2a900',
    }),
  },
) {}
