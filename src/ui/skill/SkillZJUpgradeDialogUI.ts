import { box, Dialog, html, image, label, layout } from 'engine';
import { rowGround } from 'ui/common/chooser';
import { actionButton, closeButton, divider, frame, inset, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** The next level of a specialisation, with its effect and cost. */
export class SkillZJUpgradeDialogUI extends layout(
  Dialog,
  { width: 738, height: 760 },
  {
    ui_bg1: frame(738, 760),
    ui_titleBar: titleBar(738, '解锁专精'),
    ui_closeBtn: closeButton(668),
    ui_bg2: inset(14, 77, 710, 562),
    ui_bg3: box({ x: 34, y: 98, width: 670, height: 116 }, { ui_iconGround: rowGround(670, 116) }),
    ui_Icon: image({ x: 46, y: 110, width: 93, height: 93 }),
    ui_htmlName: html({ x: 164, y: 134, width: 530 }),
    ui_htmlLvDes: html({ x: 40, y: 238, width: 658 }),
    ui_line: divider(40, 494, 658),
    ui_costLabel: label({
      x: 40,
      y: 516,
      width: 270,
      height: 104,
      text: '消耗：',
      fontSize: 24,
      color: textColor.label,
      align: 'right',
      valign: 'middle',
    }),
    ui_costPH: box({ x: 318, y: 514, width: 104, height: 104 }),
    ui_confirmBtn: actionButton('main', 259, 666, 220, '解锁'),
  },
) {}
