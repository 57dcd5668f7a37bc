/*
 * An icon with a value beside it, on a stretched ground.
 */
import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/**
 * The ground ends at 6 + 183 = 189, beyond the view's width of 150, so views that are set side by
 * side by their width would overlap.
 */
export class WalletKVViewUI extends layout(
  View,
  { width: 150, height: 63 },
  {
    ui_bg: image({ x: 6, y: 7, ...stretched('common_bg'), width: 183, height: 50 }),
    m_icon: image({ x: 29, y: 31, width: 48, height: 51, anchorX: 0.5, anchorY: 0.5 }),
    m_labelValue: label({
      x: 62,
      y: 31,
      anchorY: 0.5,
      valign: 'middle',
      text: '1000',
      fontSize: 30,
      color: '#f5ecc5',
      stroke: 3,
      strokeColor: '#000000',
    }),
  },
) {}
