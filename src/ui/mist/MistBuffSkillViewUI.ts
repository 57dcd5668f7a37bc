import { box, image, layout, panel, View } from 'engine';
import { actionButton, inset } from 'ui/common/parts';

export class MistBuffSkillViewUI extends layout(
  View,
  { width: 680, height: 915 },
  {
    ui_ground: inset(0, 0, 680, 915),
    /** The picture of the place is wider and cut at both sides. */
    ui_bgView: panel(
      { x: 27, y: 28, width: 625, height: 762, alpha: 0.5, touch: 'off' },
      { ui_bgPic: image({ x: -62, width: 785, height: 762, skin: 'mist/bg_pics/1.jpg' }) },
    ),
    ui_slotView: box({ x: 27, y: 28, width: 625, height: 762 }),
    ui_allSkillBtn: actionButton('other', 452, 818, 200, '全部技能'),
  },
) {}
