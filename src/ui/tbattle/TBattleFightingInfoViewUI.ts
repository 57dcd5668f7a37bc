/*
 * Lays out the standings of a battle: a line for the time left, four headings, a scrolling list
 * that starts empty, and an HTML text below it.
 */
import { box, html, image, layout, panel, View } from 'engine';
import { say, whisper } from './parts';
import { FIGHTING_COLUMNS } from './TBattleFightingLeagueItemUI';

/**
 * Width and align come from the table of the row's cells, so a centred column gets a centred
 * heading: `ui_score` is centred in 66.
 */
const heading = (column: keyof typeof FIGHTING_COLUMNS, text: string) => {
  const { x, width, align } = FIGHTING_COLUMNS[column];
  return whisper(x, 204, text, { width, align });
};

export class TBattleFightingInfoViewUI extends layout(
  View,
  { width: 690, height: 905, mouseThrough: true },
  {
    ui_lines: image({ skin: 'ui/tbattle_lines.png' }),
    ui_remainTime: say(10, 162, '战斗结束倒计时:'),
    ui_nameTitle: heading('ui_name', '联盟名'),
    ui_countTitle: heading('ui_roleCount', '战场人数'),
    ui_scoreTitle: heading('ui_score', '积分'),
    ui_moraleTitle: heading('ui_morale', '士气'),
    ui_listPanel: panel(
      { x: 8, y: 236, width: 682, height: 530, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box() },
    ),
    ui_des: html({ x: 30, y: 782, width: 620 }),
  },
) {}
