import { box, Dialog, label, layout, panel } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class SkillZJSelectDialogUI extends layout(
  Dialog,
  { width: 740, height: 675 },
  {
    ...dialogFrame(740, 675, '专精选择'),
    ui_ground: inset(14, 77, 712, 564),
    ui_listPanel: panel(
      { x: 27, y: 98, width: 693, height: 455, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 680 }) },
    ),
    ui_note: label({
      x: 27,
      y: 566,
      width: 686,
      height: 62,
      text: '每个技能仅能装备一种专精',
      fontSize: 20,
      color: textColor.quiet,
      align: 'center',
      valign: 'middle',
    }),
  },
) {}
