import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class ItemChangeViewUI extends layout(
  View,
  { width: 108, height: 108 },
  {
    m_qualityImg: image({ x: 54, y: 54, width: 108, height: 108, anchorX: 0.5, anchorY: 0.5 }),
    m_iconImg: image({ x: 4, y: 4, width: 100, height: 100 }),
    ui_binding: image({ x: 12, y: 11, skin: 'ui/item_binding.png', visible: false }),
    /** The count has a ground of its own: its colours are hard to read on a picture. */
    ui_countGround: image({ x: 5, y: 75, ...stretched('bg_black'), width: 98, height: 28, alpha: 0.9 }),
    ui_count: label({
      x: -8,
      y: 77,
      width: 108,
      text: '10',
      fontSize: 19,
      bold: true,
      color: '#FFFFFF',
      align: 'right',
    }),
  },
) {}
