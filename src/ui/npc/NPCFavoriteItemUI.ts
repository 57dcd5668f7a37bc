/*
 * Lays out one gift as a row, with a button to give it.
 */
import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { rowAction } from './goodsRow';

/**
 * The button runs from 505 to 660 at rowAction's width of 155, which leaves 20 free at the right,
 * as much as the icon has at the left.
 */
export class NPCFavoriteItemUI extends layout(
  View,
  { width: 680, height: 140 },
  {
    ui_ground: image({ ...stretched('p_117'), width: 680, height: 140 }),
    m_phIcon: box({ x: 20, y: 20, width: 100, height: 100 }),
    m_labelName: label({ x: 144, y: 34, width: 340, fontSize: 26, bold: true, color: textColor.name }),
    m_labelRs: label({ x: 144, y: 78, fontSize: 20, color: textColor.accent }),
    ui_giveBtn: rowAction('main', 505, '赠送', 38),
  },
) {}
