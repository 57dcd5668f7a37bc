import { Dialog, html, image, label, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class NewSkillDialogUI extends layout(
  Dialog,
  { width: 678, height: 480 },
  {
    ...dialogFrame(678, 480, '解锁新技能'),
    ui_ground: inset(14, 77, 650, 298),
    ui_icon: image({ x: 40, y: 104, width: 114, height: 114 }),
    ui_name: label({ x: 178, y: 104, width: 460, text: '技能名称', fontSize: 26, bold: true, color: textColor.accent }),
    ui_des: label({ x: 178, y: 148, width: 460, fontSize: 20, color: textColor.label, wordWrap: true, leading: 8 }),
    ui_htmlLvDes: html({ x: 40, y: 246, width: 598 }),
    ui_gotoEquipBtn: actionButton('main', 219, 395, 240, '前往装备'),
    ui_closeBtn1: actionButton('other', 219, 395, 240, '关 闭'),
  },
) {}
