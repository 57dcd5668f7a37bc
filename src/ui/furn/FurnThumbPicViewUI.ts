/*
 * A picture held by its middle, so it stays centred at any size, with a frame over it.
 */
import { image, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class FurnThumbPicViewUI extends layout(
  View,
  { width: 245, height: 151 },
  {
    ui_pic: image({ x: 122, y: 75, anchorX: 0.5, anchorY: 0.5 }),
    ui_frame: image({ ...stretched('p_124'), width: 245, height: 151 }),
  },
) {}
