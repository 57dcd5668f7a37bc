import { box, button, checkBox, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** One of the six places for skills: open, filled or still locked. */
export class SkillSlotViewUI extends layout(
  View,
  { width: 176, height: 190 },
  {
    ui_slotBg: image({ x: 26, skin: 'ui/skill_slot.png' }),
    m_icon: image({ x: 30, y: 4, width: 116, height: 116 }),
    // The button is small, so that it hides little of the skill's picture.
    ui_selectZJ: button(
      { x: 8, y: -12, width: 60, height: 43, skin: 'ui/btn_jnzj_qh.png' },
      { ui_selectArea: box({ x: -8, y: -9, width: 76, height: 60, touch: 'on' }) },
    ),
    m_imgLock: image({ x: 26, skin: 'ui/skill_slot_lock.png', visible: false }),
    m_txtName: label({
      x: -12,
      y: 125,
      width: 200,
      text: '111',
      fontSize: 22,
      bold: true,
      color: '#ffffff',
      stroke: 3,
      align: 'center',
      visible: false,
    }),
    ui_lableBg: image({ y: 128, ...stretched('common_bg'), width: 176, height: 50, alpha: 0.8 }),
    ui_tectUnlockLv: label({
      x: -6,
      y: 129,
      width: 188,
      height: 50,
      text: '《末日生存技巧》Lv99解锁',
      fontSize: 16,
      bold: true,
      color: textColor.name,
      align: 'center',
      valign: 'middle',
      visible: false,
    }),
    ui_autoskillCHK: checkBox({
      x: 38,
      y: 150,
      height: 48,
      skin: 'ui/checkbox_02.png',
      label: '自动',
      labelSize: 22,
      labelBold: false,
      labelStroke: 3,
      labelColors: '#ffffff',
    }),
  },
) {}
