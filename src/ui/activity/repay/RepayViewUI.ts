/*
 * Lays out a scrolling area in a frame, with a button to take things back below it. The area is
 * inset by 12 on each side: 60 - 48 = 12 and 624 - 24 = 600, so resize both together.
 */
import { image, layout, panel, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';

export class RepayViewUI extends layout(
  View,
  { width: 678, height: 906 },
  {
    ui_frame: image({ x: 48, y: 26, ...stretched('p_117'), width: 624, height: 752 }),
    ui_plane: panel({ x: 60, y: 38, width: 600, height: 728, barV: { skin: 'ui/vscroll_1.png' } }),
    ui_fetchBtn: actionButton('main', 245, 810, 230, '取回'),
  },
) {}
