import { box, html, image, label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';

export class FurnFuncMakeView_ItemUI extends layout(
  View,
  { width: 668, height: 154 },
  {
    m_bg: image({ ...stretched('p_117'), width: 668, height: 154 }),
    m_iconPH: box({ x: 22, y: 27, width: 100, height: 100 }),
    m_nameHTML: html({ x: 142, y: 32, width: 370 }),
    m_statusLabel: label({ x: 142, y: 100, text: '已完成', fontSize: 20 }),
    /** Where the button to fetch it will be. */
    m_timePH: box({ x: 510, y: 16, width: 142, height: 60 }),
    m_fetchBtn: actionButton('main', 510, 14, 142, '收取物品'),
    m_delBtn: actionButton('other', 510, 80, 142, '  删除物品'),
  },
) {}
