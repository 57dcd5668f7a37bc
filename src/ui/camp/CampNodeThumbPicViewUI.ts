/*
 * Lays out a small room picture under a frame of the same size, with a default picture set.
 */
import { image, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class CampNodeThumbPicViewUI extends layout(
  View,
  { width: 176, height: 109 },
  {
    ui_thumb: image({ width: 176, height: 109, skin: 'node/bg_thumb/1.png' }),
    ui_frame: image({ ...stretched('p_124'), width: 176, height: 109 }),
  },
) {}
