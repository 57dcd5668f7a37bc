/*
 * Lays out one 专精 to choose from, with a button to equip it.
 */
import { html, image, label, layout, View } from 'engine';
import { rowButton, rowEnd, rowGround } from 'ui/common/chooser';

/**
 * The ground is 678 wide, 12 less than the view. The html stops at 518 (146 + 372), clear of the
 * button at 544.
 */
export class SkillZJSelectItemViewUI extends layout(
  View,
  { width: 690, height: 135 },
  {
    ui_ground: rowGround(678, 135),
    ui_end: rowEnd(528, 150, 135),
    m_icon: image({ x: 14, y: 10, width: 114, height: 114 }),
    m_txtName: label({ x: 146, y: 16, fontSize: 24, bold: true }),
    m_htmlDes: html({ x: 146, y: 54, width: 372 }),
    ui_actionBtn: rowButton(544, 38, '装备'),
  },
) {}
