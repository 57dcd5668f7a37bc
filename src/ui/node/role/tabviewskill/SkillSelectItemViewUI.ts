/*
 * Lays out one skill to choose from, with a button to equip it.
 */
import { image, label, layout, View } from 'engine';
import { rowButton, rowGround } from 'ui/common/chooser';

/**
 * The description wraps at x 514 (150 + 364), which leaves 30 free before the button at 544.
 */
export class SkillSelectItemViewUI extends layout(
  View,
  { width: 680, height: 144 },
  {
    ui_ground: rowGround(680, 144),
    m_icon: image({ x: 15, y: 15, width: 114, height: 114 }),
    m_txtName: label({ x: 150, y: 18, text: '技能名称', fontSize: 24, bold: true }),
    m_txtDes: label({ x: 150, y: 56, width: 364, height: 70, fontSize: 20, wordWrap: true, leading: 8 }),
    ui_actionBtn: rowButton(544, 43, '装备'),
  },
) {}
