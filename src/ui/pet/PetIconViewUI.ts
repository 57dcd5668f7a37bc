/*
 * A pet's face in 100 x 100 with a lock and a selection frame that reaches 16 past the edges, both
 * hidden at first.
 */
import { image, layout, View } from 'engine';
import { chosenFrame } from './parts';
import { petFace } from './petFace';

export class PetIconViewUI extends layout(
  View,
  { width: 100, height: 100 },
  {
    ...petFace,
    ui_select: chosenFrame(100, 100, 16),
    ui_lock: image({ x: 80, y: 6, skin: 'ui/lock_101.png', visible: false }),
  },
) {}
