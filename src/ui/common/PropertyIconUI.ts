/*
 * Two pictures of the same size lie on each other, and a centred number stands 5 units below them.
 */
import { image, label, layout, View } from 'engine';

export class PropertyIconUI extends layout(
  View,
  { width: 40, height: 70 },
  {
    ui_back: image({ width: 40, height: 48 }),
    ui_front: image({ width: 40, height: 48 }),
    ui_val: label({ y: 53, width: 40, text: '9999', fontSize: 16, color: '#cfc9a1', align: 'center' }),
  },
) {}
