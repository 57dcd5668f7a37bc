/*
 * A niche that holds a pet's look; the padlock and the selection frame, which has no overhang
 * here, start hidden.
 */
import { box, layout, View } from 'engine';
import { chosenFrame, niche, padlock } from './parts';

export class PetOutlookItemUI extends layout(
  View,
  { width: 207, height: 248 },
  {
    ui_frame: niche(0, 0, 207, 248),
    ui_outlookPH: box({ x: 4, y: 4, width: 198, height: 239 }),
    ui_lock: padlock(28, 30),
    ui_select: chosenFrame(207, 248, 0),
  },
) {}
