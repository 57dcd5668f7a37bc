import { button, Dialog, image, label, layout, panel } from 'engine';
import { inset, plate } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { mistFrame } from './parts';

const heading = (y: number, text: string) =>
  label({ x: 44, y, text, fontSize: 24, bold: true, color: textColor.title });
const onPicture = (y: number, fontSize: number, color: string) =>
  label({ x: 16, y, width: 718, fontSize, bold: true, color, stroke: 3, align: 'center' });
/** As high as a row of rewards: more of them scroll. */
const rewards = (y: number) => panel({ x: 44, y, width: 662, height: 120, barV: { skin: 'ui/vscroll.png' } });
const step = (x: number, scaleX: number) => button({ x, y: 250, scaleX, skin: 'ui/mist_step.png' });

export class MistEnterDialogUI extends layout(
  Dialog,
  { width: 750, height: 1108 },
  {
    ...mistFrame(1108, '迷雾禁区'),
    ui_helpBtn: button({ x: 606, y: 6, skin: 'ui/mist_help.png' }),
    ui_enterPic: image({ x: 16, y: 80, width: 718, height: 436 }),
    ui_reduceBtn: step(30, 1),
    ui_addBtn: step(720, -1),
    ui_difficultyLabel: onPicture(424, 24, textColor.accent),
    ui_nameLabel: onPicture(454, 36, '#ffffff'),
    ui_ground: inset(16, 526, 718, 402),
    ui_firstRewardTitle: heading(540, '首次通关奖励'),
    ui_firstRewardPH: rewards(584),
    ui_firstRewardFetchBtn: button({ x: 566, y: 530, ...plate('other', 140, '领取', 50) }),
    ui_firstRewardAlreadyFetched: label({
      x: 634,
      y: 540,
      text: '已领取',
      fontSize: 24,
      bold: true,
      color: textColor.done,
    }),
    ui_predictDropTitle: heading(730, '可能获得'),
    ui_predictDropPH: rewards(774),
    ui_difficultyLockedTip: label({
      y: 996,
      width: 750,
      text: '通关上一难度后开启',
      fontSize: 26,
      color: textColor.quiet,
      align: 'center',
    }),
    ui_remainSweepCountLabel: label({
      x: 392,
      y: 938,
      width: 328,
      fontSize: 22,
      color: textColor.label,
      align: 'center',
    }),
    ui_enterBtn: button({ x: 30, y: 976, ...plate('main', 328, '进入迷雾', 84), labelSize: 30 }),
    ui_sweepBtn: button({ x: 392, y: 976, ...plate('other', 328, '扫荡', 84), labelSize: 30 }),
  },
) {}
