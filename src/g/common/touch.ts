import { GlowFilter, type Point, type PointerInfo, type Sprite, stage } from 'engine';
import { Log } from './Log';

export const EVENT_TOUCH_LONG_DOWN_START = 'touch_long_down_start';
export const EVENT_TOUCH_LONG_DOWN_STOP = 'touch_long_down_stop';

interface LongPressed extends Sprite {
  touch_long_down_delay?: number;
  touch_long_down_status?: boolean;
  touch_long_down_pos?: Point | null;
  /** The latest place of the finger that presses it, for another one may be on the stage. */
  touch_long_down_finger?: Point;
}
type Listener = (...args: any[]) => void;

function press(this: LongPressed, info: PointerInfo): void {
  follow.call(this, info);
  this.timer.once(this.touch_long_down_delay ?? 0, this, begin);
}
function follow(this: LongPressed, { stageX, stageY }: PointerInfo): void {
  this.touch_long_down_finger = { x: stageX, y: stageY };
}
function begin(this: LongPressed): void {
  if (this.touch_long_down_status) return;
  this.touch_long_down_status = true;
  this.touch_long_down_pos = this.toLocal(this.touch_long_down_finger!);
  stage.pointer.hold();
  this.event(EVENT_TOUCH_LONG_DOWN_START);
}
function release(this: LongPressed, info: PointerInfo): void {
  this.timer.clear(this, begin);
  if (!this.touch_long_down_status) return;
  // The end of a long press isn't a tap.
  info.noClick();
  this.touch_long_down_status = false;
  this.touch_long_down_pos = null;
  this.event(EVENT_TOUCH_LONG_DOWN_STOP);
}

export function onTouchLongDownStart(
  sprite: Sprite,
  delay: number,
  caller: unknown,
  listener: Listener,
  args?: unknown[],
): void {
  (sprite as LongPressed).touch_long_down_delay = delay;
  sprite.on(EVENT_TOUCH_LONG_DOWN_START, caller, listener, args);
  sprite.on('down', sprite, press).on('move', sprite, follow);
  sprite.on('up', sprite, release).on('out', sprite, release);
}
export function offTouchLongDownStart(sprite: Sprite, caller: unknown, listener: Listener): void {
  sprite.off(EVENT_TOUCH_LONG_DOWN_START, caller, listener);
  sprite.off('down', sprite, press).off('move', sprite, follow);
  sprite.off('up', sprite, release).off('out', sprite, release);
  // A node that is taken off the stage in mid-press would come back pressed, and deaf to taps.
  sprite.timer.clear(sprite, begin);
  Object.assign(sprite, { touch_long_down_status: false, touch_long_down_pos: null });
}
export function onTouchLongDownStop(sprite: Sprite, caller: unknown, listener: Listener): void {
  sprite.on(EVENT_TOUCH_LONG_DOWN_STOP, caller, listener);
}
export function offTouchLongDownStop(sprite: Sprite, caller: unknown, listener: Listener): void {
  sprite.off(EVENT_TOUCH_LONG_DOWN_STOP, caller, listener);
}
export function touchLongDownStatus(sprite: Sprite): boolean {
  return (sprite as LongPressed).touch_long_down_status === true;
}
export function touchLongDownPos(sprite: Sprite): Point | null {
  return (sprite as LongPressed).touch_long_down_pos ?? null;
}

/** Each call clears the glow after its own time, also one that a later call has lit. */
export function playGlow(sprite: Sprite | null | undefined, colour: string, blur = 5, seconds = 0): void {
  if (!sprite) return Log.error('Common.playGlow():null _sprite');
  sprite.filters = [new GlowFilter(colour, blur, 0, 0)];
  if (seconds > 0) sprite.timer.once(seconds * 1000, sprite, clearFilters, [], { replace: false });
}
function clearFilters(this: Sprite): void {
  this.filters = [];
}
