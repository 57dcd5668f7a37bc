import type { Sprite } from 'engine';
import { BlinkImg } from 'g/ui/BlinkImg';

/** Blinks over a control whose action is automatic. */
export function autoMark(control: Sprite, skin = 'ui/battle_auto_round.png'): BlinkImg {
  const mark = control.addChild(new BlinkImg(skin));
  Object.assign(mark, { anchorX: 0.5, anchorY: 0.5, x: control.width / 2, y: control.height / 2, visible: false });
  return mark;
}
