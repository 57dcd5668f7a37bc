import { paintFlat } from './flat';
import type { GlowFilter } from './GlowFilter';
import { Graphics } from './Graphics';
import type { Point, Rect } from './geometry';
import { type Motion, move } from './motion';
import { CHILDREN, CONTENT, RenderedNode, STYLE } from './render';

/** Effects that every node can have: grey, a glow, a mask, a drawing; or all its pictures in one canvas. */
export abstract class EffectNode extends RenderedNode {
  private _gray = false;
  private _disabled = false;
  private _filters: GlowFilter[] | null = null;
  private _clipRect: Rect | null = null;
  private _mask: EffectNode | null = null;
  /** The node that this one masks. */
  _masked: EffectNode | null = null;
  private _graphics: Graphics | null = null;
  private _drawing: ChildNode | null = null;
  private _flat = false;
  private _motion: Motion | null = null;
  private _moving: Animation | undefined;

  /** Changes the look alone: a grey node still takes touches. */
  get gray(): boolean {
    return this._gray;
  }
  set gray(gray: boolean) {
    this._gray = gray;
    this._changed(STYLE);
  }

  /** A disabled node is grey, and touches of it and its children go to its parent. */
  get disabled(): boolean {
    return this._disabled;
  }
  set disabled(disabled: boolean) {
    this._disabled = disabled;
    this._changed(STYLE);
  }

  /** One glow or none; an empty list or null clears. */
  get filters(): GlowFilter[] | null {
    return this._filters;
  }
  set filters(filters: GlowFilter[] | null) {
    this._filters = filters;
    this._changed(STYLE);
  }

  /** Shows only this part, with its corner at the node's position. A changed rectangle has to be set again. */
  get clipRect(): Rect | null {
    return this._clipRect;
  }
  set clipRect(part: Rect | null) {
    this._clipRect = part && { ...part };
    this._changed(STYLE);
  }

  /**
   * Another node whose first closed shape, or whose picture's alpha, is the visible part of this one. The mask's place
   * counts in this node's own coordinates; it may be redrawn at any time and isn't shown itself.
   */
  get mask(): EffectNode | null {
    return this._mask;
  }
  set mask(mask: EffectNode | null) {
    if (this._mask) this._mask._masked = null;
    this._mask = mask;
    if (mask) {
      mask._masked = this;
      mask._changed(STYLE);
    }
    this._changed(STYLE);
  }

  /** The drawing under the node's children. */
  get graphics(): Graphics {
    this._graphics ??= new Graphics(() => this._changed(CONTENT));
    return this._graphics;
  }

  /**
   * Draws the pictures below this node, and only pictures, into one canvas: a figure moves as one. It changes when all of
   * them have come, and shows nothing outside the node's box.
   */
  get flat(): boolean {
    return this._flat;
  }
  set flat(flat: boolean) {
    this._flat = flat;
    this._changed(CONTENT | CHILDREN);
  }

  /** An endless movement that is only for the eye: a lamp that pulses, a strip that runs. It costs the game nothing. */
  get motion(): Motion | null {
    return this._motion;
  }
  set motion(motion: Motion | null) {
    this._motion = motion;
    this._rest();
    this._changed(CONTENT);
  }
  private _rest(): void {
    this._moving?.cancel();
    this._moving = undefined;
  }

  override _changed(what: number): void {
    super._changed(this._flat && what & CHILDREN ? what | CONTENT : what);
    this._masked?._changed(STYLE);
    // Nodes below a flat one have no elements: the flat node draws them all.
    if (!this._element && this.displayedInStage) this._flatAbove()?._changed(CONTENT);
  }

  /** Whether the node's own picture is still loading. Then `ready` is called later. */
  _comes(_ready: () => void): boolean {
    return false;
  }
  /** Draws the node into the canvas of a flat node above. */
  _paint(_canvas: CanvasRenderingContext2D): void {}

  /** CSS by which this node masks another. */
  protected _maskStyle(): string {
    const outline = this._maskOutline;
    return outline ? `clip-path:polygon(${outline.map(({ x, y }) => `${x}px ${y}px`).join()});` : '';
  }
  /** The outline of its drawing, in points of the node that it masks. */
  get _maskOutline(): Point[] | null {
    return this._graphics?.outline?.map(point => this._toParent(point)) ?? null;
  }

  protected override _filter(): string {
    const glow = this._filters?.[0];
    const gray = this._gray || this._disabled ? 'grayscale(1)' : '';
    return glow ? `${gray} drop-shadow(${glow.offsetX}px ${glow.offsetY}px ${glow.blur}px ${glow.color})` : gray;
  }

  protected override _style(): string {
    let css = super._style();
    if (this._clipRect) css += this._clipStyle(this._clipRect);
    if (this._mask) css += this._mask._maskStyle();
    if (this._masked) css += 'display:none;';
    return css;
  }

  protected override _staged(on: boolean): void {
    super._staged(on);
    if (!on) this._rest();
    else if (this._motion || this._flat) this._changed(CONTENT); // pictures may have come while it was away
  }

  protected override _draw(): void {
    if (this._motion) this._moving ??= move(this, this._motion);
    if (!this._flat && !this._graphics && !this._drawing) return;
    const old = this._drawing;
    if (this._flat) this._drawing = paintFlat(this, old, () => this._changed(CONTENT));
    else this._drawing = this._graphics?.empty === false ? this._graphics.toElement() : null;
    if (this._drawing !== old) this._put(this._drawing, old);
  }

  protected override _showsChildren(): boolean {
    return !this._flat;
  }

  /** Cuts off the rest and moves the part into the corner. The node still turns and grows about its own point. */
  private _clipStyle({ x, y, width, height }: Rect): string {
    const inset = `${y}px ${this.width - x - width}px ${this.height - y - height}px ${x}px`;
    return `clip-path:inset(${inset});margin:${-y}px 0 0 ${-x}px;transform-origin:${x}px ${y}px;`;
  }

  private _flatAbove(): EffectNode | null {
    for (let node = this.parent as EffectNode | null; node; node = node.parent) if (node._flat) return node;
    return null;
  }
}
