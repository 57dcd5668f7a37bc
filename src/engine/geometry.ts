import type { Sprite } from './Sprite';
import { TreeNode } from './tree';

export interface Point {
  x: number;
  y: number;
}
export interface Rect extends Point {
  width: number;
  height: number;
}

/** Reads "top,right,bottom,left". Missing numbers are 0. */
export function sides(text: string): number[] {
  const [top = 0, right = 0, bottom = 0, left = 0] = text.split(',').map(side => Number(side) || 0);
  return [top, right, bottom, left];
}

const RADIANS = Math.PI / 180;

/**
 * Place and size, all in fields: nothing is ever read from the page. A point of a node counts from its top left corner;
 * (x, y) is where its pivot or anchor stands in the parent. Scale and rotation turn about that point.
 */
export abstract class PlacedNode extends TreeNode {
  private _x = 0;
  private _y = 0;
  /** NaN while no width is set: then it follows the content. */
  protected _width = Number.NaN;
  protected _height = Number.NaN;
  private _scaleX = 1;
  private _scaleY = 1;
  private _rotation = 0;
  private _anchorX = 0;
  private _anchorY = 0;
  /** NaN while the anchor counts, because that was set last. */
  private _pivotX = Number.NaN;
  private _pivotY = Number.NaN;

  get x(): number {
    return this._x;
  }
  set x(x: number) {
    if (x === this._x) return;
    this._x = x;
    this._moved();
  }
  get y(): number {
    return this._y;
  }
  set y(y: number) {
    if (y === this._y) return;
    this._y = y;
    this._moved();
  }

  /** The content's own size until one is set; NaN gives it back. */
  get width(): number {
    return Number.isNaN(this._width) ? this._contentWidth() : this._width;
  }
  set width(width: number) {
    if (width === this._width) return;
    this._width = width;
    this._resized();
  }
  get height(): number {
    return Number.isNaN(this._height) ? this._contentHeight() : this._height;
  }
  set height(height: number) {
    if (height === this._height) return;
    this._height = height;
    this._resized();
  }

  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(scale: number) {
    this._scaleX = scale;
    this._moved();
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(scale: number) {
    this._scaleY = scale;
    this._moved();
  }
  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation;
  }
  set rotation(degrees: number) {
    this._rotation = degrees;
    this._moved();
  }

  /**
   * The anchor as a fraction of the present size, whenever that changes. Of anchor and pivot the one set last counts.
   */
  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(fraction: number) {
    this._anchorX = fraction;
    this._pivotX = Number.NaN;
    this._turned();
  }
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(fraction: number) {
    this._anchorY = fraction;
    this._pivotY = Number.NaN;
    this._turned();
  }
  /** A fixed point in pixels before scaling, whatever the size. */
  get pivotX(): number {
    if (!Number.isNaN(this._pivotX)) return this._pivotX;
    return this._anchorX && this._anchorX * this.width; // without an anchor no text has to be measured
  }
  set pivotX(x: number) {
    this._pivotX = x;
    this._turned();
  }
  get pivotY(): number {
    if (!Number.isNaN(this._pivotY)) return this._pivotY;
    return this._anchorY && this._anchorY * this.height;
  }
  set pivotY(y: number) {
    this._pivotY = y;
    this._turned();
  }

  pos(x: number, y: number): this {
    this.x = x;
    this.y = y;
    return this;
  }

  size(width: number, height: number): this {
    this._width = width;
    this._height = height;
    this._resized();
    return this;
  }

  /** A point of this node as a point of the stage. */
  toStage(point: Point): Point {
    let at = point;
    for (let node = this._self; node.parent; node = node.parent) at = node._toParent(at);
    return at;
  }

  /** A point of the stage as a point of this node. */
  toLocal(point: Point): Point {
    return this.parent ? this._fromParent(this.parent.toLocal(point)) : point;
  }

  /** The smallest upright box on the stage around this node's own box. */
  stageRect(): Rect {
    const { width, height } = this;
    const corners = [
      this.toStage({ x: 0, y: 0 }),
      this.toStage({ x: width, y: 0 }),
      this.toStage({ x: 0, y: height }),
      this.toStage({ x: width, y: height }),
    ];
    const x = Math.min(...corners.map(corner => corner.x));
    const y = Math.min(...corners.map(corner => corner.y));
    const right = Math.max(...corners.map(corner => corner.x));
    const bottom = Math.max(...corners.map(corner => corner.y));
    return { x, y, width: right - x, height: bottom - y };
  }

  // Hooks for the engine's own nodes.

  /** Size of the content, used while none is set. */
  protected _contentWidth(): number {
    return 0;
  }
  protected _contentHeight(): number {
    return 0;
  }
  /** To be called when the size may have changed, by itself or by the content. */
  protected _resized(): void {
    this.parent?._childResized(this._self);
  }
  /** Runs when place, scale, rotation or pivot have changed. */
  protected _moved(): void {
    this.parent?._childMoved(this._self);
  }
  private _turned(): void {
    this._moved();
    this.parent?._childResized(this._self);
  }
  /** Boxes, panels and the dialog manager follow the sizes of their children by this. */
  _childResized(_child: Sprite): void {}
  _childMoved(_child: Sprite): void {}
  /** Pixels by which a child is scrolled away. */
  _scrolledX(_child: Sprite): number {
    return 0;
  }
  _scrolledY(_child: Sprite): number {
    return 0;
  }

  _toParent(point: Point): Point {
    let x = (point.x - this.pivotX) * this._scaleX;
    let y = (point.y - this.pivotY) * this._scaleY;
    if (this._rotation) {
      const cos = Math.cos(this._rotation * RADIANS);
      const sin = Math.sin(this._rotation * RADIANS);
      [x, y] = [x * cos - y * sin, x * sin + y * cos];
    }
    return { x: x + this._drawnX, y: y + this._drawnY };
  }

  _fromParent(point: Point): Point {
    let x = point.x - this._drawnX;
    let y = point.y - this._drawnY;
    if (this._rotation) {
      const cos = Math.cos(this._rotation * RADIANS);
      const sin = Math.sin(this._rotation * RADIANS);
      [x, y] = [x * cos + y * sin, y * cos - x * sin];
    }
    return { x: x / this._scaleX + this.pivotX, y: y / this._scaleY + this.pivotY };
  }

  protected get _plain(): boolean {
    return this._scaleX === 1 && this._scaleY === 1 && !this._rotation;
  }
  protected get _drawnX(): number {
    return this.parent ? this._x - this.parent._scrolledX(this._self) : this._x;
  }
  protected get _drawnY(): number {
    return this.parent ? this._y - this.parent._scrolledY(this._self) : this._y;
  }
}
