import { EffectNode } from './effects';
import type { Fn } from './events';
import type { Point } from './geometry';
import { loop } from './loop';
import { STYLE } from './render';
import { lead } from './untilAnswer';

const POINTER_EVENTS = ['down', 'move', 'up', 'out', 'click'];

/** Milliseconds in which a finger may still mean what stood there before the answer. */
const SETTLED = 300;

/** A node, and the purpose that it shows, if that matters. */
export type Aim = readonly [node: Sprite | null, says: string];

/**
 * The plain node. What it can do stands in layers, one idea a file, lowest first: `events.ts`, `tree.ts` (children,
 * `display`, `undisplay`, `destroy`, `listen`), `geometry.ts`, `render.ts` (its element), `effects.ts`, and here touch.
 *
 * Everything that is not for the game starts with "_", so that it never meets a name of a screen. Hooks for controls:
 * - `_contentWidth()`, `_contentHeight()`: size while none is set; call `_resized()` when it may have changed
 * - `_changed(STYLE | CONTENT)`: asks for `_style()`, `_draw()` to run before the next painting (`_filter`, `_put`)
 * - `_clips()`: cuts off what lies outside the box
 * - `_staged(on)`: comes onto the stage or leaves it, before any handler; `_ended()`: was destroyed (call super in both)
 * - `_isControl()`: takes touches like a button; `_holdsPress()`: a press on it never scrolls a panel
 * - `_takesTap()`: the finger gets an answer here (see `motion.ts`); `_isBlank()`: nothing to see but what lies below
 * - `_aim()`: what taps on it are meant for; when that changes it is another node to the player
 * - `_press(down)`: a finger came down on it, or let go or left it; `_tapped()`: runs before the `click` handlers
 */
export class Sprite extends EffectNode {
  /** Auto: takes touches if it has pointer listeners, is a control or holds such a node. Off: the whole subtree does not. */
  touch: 'auto' | 'on' | 'off' = 'auto';
  /** Only the children are touched, never the node itself. */
  mouseThrough = false;
  /** Takes taps while it waits for answers, and each of several quick ones: one eats three loaves with three taps. */
  repeats = false;
  private _waiting = 0;
  private _answered = Number.NEGATIVE_INFINITY;

  /**
   * The number of requests by taps on it that still wait for an answer. While there are any, no tap on it counts, unless
   * it `repeats`.
   */
  get waiting(): number {
    return this._waiting;
  }
  set waiting(waiting: number) {
    this._waiting = waiting;
    if (!waiting) this._answered = loop.now;
  }

  override event(name: string | number, payload?: unknown): void {
    if (name !== 'click') super.event(name, payload);
    else if (!this._isDeaf()) lead(this, () => super.event(name, payload));
  }

  _isControl(): boolean {
    return false;
  }
  _holdsPress(): boolean {
    return false;
  }
  /** Whether a tap on the node does something. */
  _takesTap(): boolean {
    return this.has('click');
  }
  /** Whether the answer to an earlier tap is still to come, or has only just come. */
  protected _isDeaf(): boolean {
    return !this.repeats && (this._waiting > 0 || loop.now - this._answered < SETTLED);
  }
  /** Whether the node shows nothing of its own, like a hit area over a cell. */
  _isBlank(): boolean {
    return !this.children.length;
  }
  _aim(): Aim {
    return [this, ''];
  }
  _press(_down: boolean): void {}
  _tapped(): void {}

  /** The topmost node that takes a touch at a point of this one. */
  _hit(point: Point): Sprite | null {
    if (!this.visible || this.touch === 'off') return null;
    const inside = this._isInside(point);
    if (!inside && this._clips()) return null;
    let target: Sprite | null = null;
    const children = this._drawOrder();
    for (let i = children.length - 1; i >= 0 && !target; i--) target = children[i]._hit(children[i]._fromParent(point));
    if (!target && inside && !this.mouseThrough && this._takesTouch()) target = this;
    return target && this.disabled ? this.parent : target;
  }

  /** Whether the point is over any part of this subtree, whatever lies above it. */
  _isUnder(point: Point): boolean {
    if (!this.visible) return false;
    if (this._isInside(point)) return true;
    return !this._clips() && this.children.some(child => child._isUnder(child._fromParent(point)));
  }

  /** Whether a picture of this subtree shows at a point, or is clear there. */
  showsAt(point: Point): boolean {
    return this.visible && this.children.some(child => child.showsAt(child._fromParent(point)));
  }

  private _isInside(point: Point): boolean {
    return point.x >= 0 && point.y >= 0 && point.x < this.width && point.y < this.height;
  }

  private _takesTouch(): boolean {
    if (this.touch !== 'auto') return this.touch === 'on';
    return this._isTouchable() || this.children.some(child => child._takesTouch());
  }

  private _isTouchable(): boolean {
    return this._isControl() || POINTER_EVENTS.some(name => this.has(name));
  }

  protected override _listen(
    name: PropertyKey,
    caller: unknown,
    method: Fn,
    args: unknown[] | undefined,
    once: boolean,
  ): void {
    if (this._element && !this.has(name as string) && POINTER_EVENTS.includes(name as string)) this._changed(STYLE);
    super._listen(name, caller, method, args, once);
  }

  /** The engine finds touched nodes itself. The page needs to know them for text fields and for tools that read and click. */
  protected override _style(): string {
    if (this.touch === 'off' || (this.touch === 'auto' && !this._isTouchable())) return super._style();
    if (this.has('click')) this._element!.setAttribute('role', 'button');
    return `pointer-events:auto;${super._style()}`;
  }
}
