/*
 * Lays out a confirmation of what will be deducted, with a fixed explanation and a tick to skip
 * the question for the day.
 */
import { checkBox, Dialog, html, label, layout, panel } from 'engine';
import { textColor } from 'ui/textColor';
import { dialogFrame, inset } from './parts';

/**
 * Broken by hand, since the label does not wrap: at size 22, 30 full-width characters fill 660 of
 * its 665 pixels. The text only describes the order of deduction; nothing here carries it out.
 */
const ORDER = [
  '在营地中制作物品、建造升级家具、修理装备、种植时优先扣除',
  '背包中的绑定物资。',
  '当背包中的绑定物资不足时，会扣除营地箱子中的绑定物资。',
  '当背包与营地箱子中的绑定物资都不足时，优先扣除背包中的非',
  '绑定物资，最后扣除营地箱子中的非绑定物资。',
];

export class CostConfirmDialogUI extends layout(
  Dialog,
  { width: 745, height: 787 },
  {
    ...dialogFrame(745, 787, '扣除确认', { ui_yesBtn: '确 定', ui_noBtn: '取 消' }),
    ui_ground: inset(14, 77, 717, 326),
    ui_middle: panel(
      { x: 40, y: 97, width: 675, height: 286, barV: { skin: 'ui/vscroll.png' } },
      { ui_content: html({ width: 655 }) },
    ),
    ui_desLabel: label({
      x: 40,
      y: 424,
      width: 665,
      text: ORDER.join('\n'),
      fontSize: 22,
      color: '#9fb877',
      leading: 10,
    }),
    ui_ignoreConfim: checkBox({
      x: 40,
      y: 624,
      height: 60,
      skin: 'ui/checkbox_01.png',
      label: '今日不再提示',
      labelSize: 24,
      labelBold: false,
      labelColors: textColor.title,
    }),
  },
) {}
