/*
 * Lays out a talent's icon with a lock of equal size over it, hidden at first.
 */
import { image, layout, View } from 'engine';

export class RoleTalentIconViewUI extends layout(
  View,
  { width: 114, height: 114 },
  {
    ui_icon: image({ width: 114, height: 114 }),
    ui_lock: image({ width: 114, height: 114, skin: 'ui/talent_lock.png', visible: false }),
  },
) {}
