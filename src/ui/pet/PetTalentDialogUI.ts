/*
 * Describes one talent skill: icon, name and a short wrapped text above a line, a longer HTML text
 * below it. The short text has room from 152 to 214, the line lies at 240, and the HTML ends at
 * 518, 50 above the close button.
 */
import { Dialog, html, image, label, layout } from 'engine';
import { actionButton, dialogFrame, divider, FOOT, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class PetTalentDialogUI extends layout(
  Dialog,
  { width: 745, height: 647 },
  {
    ...dialogFrame(745, 647, '宠物天赋技能'),
    ui_ground: ground(745, 647, FOOT),
    ui_icon: image({ x: 42, y: 104, width: 114, height: 114 }),
    ui_name: label({ x: 180, y: 106, text: '技能名称', fontSize: 26, bold: true, color: textColor.name }),
    ui_des1: label({
      x: 180,
      y: 152,
      width: 512,
      height: 62,
      fontSize: 20,
      leading: 6,
      color: textColor.label,
      wordWrap: true,
    }),
    ui_line: divider(42, 240, 660),
    ui_des2: html({ x: 55, y: 266, width: 634, height: 252 }),
    ui_closeBtn1: actionButton('other', 262, 568, 220, '关闭'),
  },
) {}
