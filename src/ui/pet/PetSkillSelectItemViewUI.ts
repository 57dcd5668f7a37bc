import { button, image, label, layout, View } from 'engine';
import { rowButton, rowGround } from 'ui/common/chooser';
import { textColor } from 'ui/textColor';

/** Amber light falls on the skill in use. */
export class PetSkillSelectItemViewUI extends layout(
  View,
  { width: 655, height: 144 },
  {
    ui_ground: rowGround(655, 144),
    ui_inUse: image({ skin: 'ui/work_done.png', width: 655, height: 144, visible: false }),
    m_icon: button({ x: 16, y: 15, width: 114, height: 114 }),
    m_txtName: label({ x: 148, y: 14, text: '技能名称', fontSize: 24, bold: true, color: textColor.name }),
    m_txtDes: label({
      x: 148,
      y: 50,
      width: 364,
      height: 88,
      fontSize: 20,
      leading: 4,
      color: '#e9e4da',
      wordWrap: true,
    }),
    ui_actionBtn: rowButton(526, 42, '装备'),
  },
) {}
