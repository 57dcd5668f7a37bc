import type { Point } from './geometry';
import { float } from './motion';
import { CHILDREN, CONTENT, PLACE } from './render';
import { ScrollBar } from './ScrollBar';
import type { Sprite } from './Sprite';
import { View } from './View';

/** Rows this near to the visible part already have elements. A row's own children never stand out that far. */
const NEAR = 300;

/**
 * Clips its children and scrolls the first one, its content. It moves the content itself, because a page would round
 * the end of the way and forget the place off stage.
 */
export class Panel extends View {
  readonly barV = new ScrollBar(this, 'y');
  readonly barH = new ScrollBar(this, 'x');
  /** Scroll place for which the rows near it have elements. */
  private _builtAt: Point = { x: 0, y: 0 };
  private _floating: HTMLElement | null = null;

  /** Scrolls at once to that place, or as near to it as the content allows. */
  scrollTo(x: number, y: number): void {
    this.barH.value = x;
    this.barV.value = y;
  }

  /** Does nothing: the range follows every change by itself. */
  refresh(): void {
    if (this.destroyed) return;
    this.scrollTo(this.barH.value, this.barV.value);
    this._changed(CONTENT);
  }

  /** Content minus panel, unrounded. */
  _range(axis: 'x' | 'y'): number {
    const content = this.children[0];
    if (!content) return 0;
    const end = axis === 'x' ? content.x - content.pivotX + content.width : content.y - content.pivotY + content.height;
    return Math.max(0, end - (axis === 'x' ? this.width : this.height));
  }

  _scrolled(): void {
    this._changed(CONTENT);
    const content = this.children[0];
    if (!content) return;
    content._changed(PLACE);
    const { _builtAt: built, barH, barV } = this;
    if (Math.max(Math.abs(barV.value - built.y), Math.abs(barH.value - built.x)) < NEAR / 2) return;
    this._builtAt = { x: barH.value, y: barV.value };
    content._changed(CHILDREN);
  }

  /**
   * Whether a finger that moved this way can scroll the panel. With `atEnd` also when there is nothing more to show in
   * that direction.
   */
  _canDrag(way: Point, atEnd: boolean): boolean {
    const sideways = Math.abs(way.x) > Math.abs(way.y);
    const bar = sideways ? this.barH : this.barV;
    if (!bar._active || !bar.max) return false;
    const back = (sideways ? way.x : way.y) > 0;
    return atEnd || (back ? bar.value > 0 : bar.value < bar.max);
  }

  /** The content follows a finger from one point of the stage to another. */
  _drag(from: Point, to: Point): void {
    const start = this.toLocal(from);
    const end = this.toLocal(to);
    if (this.barH._active) this.barH.value += start.x - end.x;
    if (this.barV._active) this.barV.value += start.y - end.y;
  }

  override _isControl(): boolean {
    return this.barV.skin !== null || this.barH.skin !== null;
  }
  override _scrolledX(child: Sprite): number {
    return child === this.children[0] ? this.barH.value : 0;
  }
  override _scrolledY(child: Sprite): number {
    return child === this.children[0] ? this.barV.value : 0;
  }
  override _childResized(): void {
    this.refresh();
  }
  override _childMoved(): void {
    this.refresh();
  }
  override _isFar(row: Sprite): boolean {
    return (
      isFar(row.y - row.pivotY - this.barV.value, row.height, this.height) ||
      isFar(row.x - row.pivotX - this.barH.value, row.width, this.width)
    );
  }
  /** The bars stand above the panel's children, but not above nodes over the panel. */
  protected override _style(): string {
    return `isolation:isolate;${super._style()}`;
  }
  protected override _draw(): void {
    super._draw();
    for (const bar of [this.barV, this.barH]) {
      const thumb = bar._draw();
      if (thumb && thumb.parentNode !== this._element) this._put(thumb);
    }
    // Once scrolled, the content moves as one picture. Otherwise the page would draw everything in it anew at each step
    // of the finger.
    const content = this.children[0]?._element;
    if (!content || !(this.barV.value || this.barH.value)) return;
    content.style.willChange = 'transform'; // also after its style was written anew
    if (content !== this._floating) float((this._floating = content));
  }
  protected override _clips(): boolean {
    return true;
  }
  protected override _resized(): void {
    super._resized();
    this.refresh();
    this.children[0]?._changed(CHILDREN);
  }
}

/** Boxes without a size may have children anywhere, so they are never far. */
function isFar(start: number, size: number, panel: number): boolean {
  return size > 0 && (start > panel + NEAR || start + size < -NEAR);
}
