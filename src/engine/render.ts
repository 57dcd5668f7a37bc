import { PlacedNode, type Point } from './geometry';
import { host } from './host';
import { loop } from './loop';
import type { Sprite } from './Sprite';

/** Changes since the element was last written. */
export const PLACE = 1;
export const STYLE = 2;
export const CONTENT = 4;
export const CHILDREN = 8;
/**
 * A change of the opacity alone: writing a whole style in every frame of a fade would cost more than the rest of a
 * battle.
 */
const FADE = 16;
const ALL = PLACE | STYLE | CONTENT | CHILDREN;

let changed: RenderedNode[] = [];
let left: RenderedNode[] = [];
/** The field in which the player types: moving its element would take the keyboard away. */
let typingIn: Element | null = null;

/** Writes all changes to the page, once a frame. */
export function flush(): void {
  const active = document.activeElement;
  typingIn = active === document.body ? null : active;
  for (const node of left) node._removeStray();
  left = [];
  while (changed.length) {
    const nodes = changed;
    changed = [];
    for (const node of nodes) node._flush();
  }
}
loop.paint = flush;

/** In a longer list, rows that were seen are taken off the page again once they are far away. */
const LONG_LIST = 300;

/** Pixels of the screen for each pixel of the stage, in both directions. */
export const pixels = { x: 1, y: 1 };

/** Rounds drawn places to whole pixels: between them stretched pictures would show seams and texts would blur. */
const onScreenPixel = (way: number, density: number) => Math.round(way * density) / density;

/**
 * The node's element. The fields are the truth and elements only follow them: made when a node is first seen (on stage,
 * visible and not far outside a panel), written once a frame, never read.
 */
export abstract class RenderedNode extends PlacedNode {
  _element: HTMLElement | null = null;
  private _changes = ALL;
  private _queued = false;
  /** True while the element is off the page because it is far away: see `LONG_LIST`. */
  private _away = false;
  private _ownCount = 0;
  /**
   * True until the node first moves. Before that `left` and `top` place it, which is cheaper for the thousands that
   * never move.
   */
  private _still = true;
  private _alpha = 1;
  private _visible = true;
  private _zOrder = 0;

  get alpha(): number {
    return this._alpha;
  }
  set alpha(alpha: number) {
    if (alpha === this._alpha) return;
    this._alpha = alpha;
    this._changed(FADE);
  }
  get visible(): boolean {
    return this._visible;
  }
  set visible(visible: boolean) {
    if (visible === this._visible) return;
    this._visible = visible;
    this._changed(STYLE);
  }
  /** Among siblings a higher one stands above, equal ones are in child order. */
  get zOrder(): number {
    return this._zOrder;
  }
  set zOrder(zOrder: number) {
    if (zOrder === this._zOrder) return;
    this._zOrder = zOrder;
    this.parent?._changed(CHILDREN);
  }

  /** Children from the lowest to the topmost. */
  _drawOrder(): readonly Sprite[] {
    const children = this.children;
    for (let i = 1; i < children.length; i++) {
      if (children[i]._zOrder < children[i - 1]._zOrder) {
        return children.slice().sort((a, b) => a._zOrder - b._zOrder);
      }
    }
    return children;
  }

  // Hooks for the engine's own nodes.

  /** Marks what has to be written in this frame: PLACE, STYLE, CONTENT, CHILDREN. */
  _changed(what: number): void {
    this._changes |= what;
    if (!this.displayedInStage || this._queued) return;
    if (this._element && !this._away) {
      this._queued = true;
      changed.push(this);
    } else if (what & (PLACE | STYLE)) {
      this.parent?._changed(CHILDREN); // it may have come into view
    }
  }

  /** CSS of the element apart from its place; written after STYLE. */
  protected _style(): string {
    let css = this._filter();
    if (css) css = `filter:${css};`;
    if (this._width > 0) css += `width:${this._width}px;`;
    if (this._height > 0) css += `height:${this._height}px;`;
    if (this._alpha !== 1) css += `opacity:${this._alpha};`;
    if (!this._visible) css += 'display:none;';
    if (this._clips()) css += 'min-width:0;min-height:0;overflow:hidden;overflow:clip;'; // `hidden` alone scrolls to typed text
    return css;
  }

  /** CSS filters. */
  protected _filter(): string {
    return '';
  }

  /** Whether everything outside the node's box is cut off, for eyes and fingers. */
  protected _clips(): boolean {
    return false;
  }

  /** Writes own content (text, a drawing) after CONTENT, with `_put`. */
  protected _draw(): void {}

  /** Puts own content under the children, in place of `old` if that is there; without `content` it only takes `old` away. */
  protected _put(content: ChildNode | null, old: ChildNode | null = null): void {
    const element = this._element!;
    if (old?.parentNode === element) {
      old.remove();
      this._ownCount--;
    }
    if (content) element.insertBefore(content, element.childNodes[this._ownCount++] ?? null);
  }

  /** Whether the children have elements of their own. */
  protected _showsChildren(): boolean {
    return true;
  }

  /** Whether this child of a child is so far from a panel's visible part that it needs no element yet. */
  _isFar(_grandchild: Sprite): boolean {
    return false;
  }

  protected override _moved(): void {
    this._changed(PLACE);
    super._moved();
  }
  protected override _resized(): void {
    this._changed(STYLE);
    super._resized();
  }
  override _childrenChanged(child: Sprite): void {
    this._changed(CHILDREN);
    if (child._element && child.parent !== this._self) {
      if (child.destroyed)
        child._element.remove(); // before its children go, one by one
      else left.push(child);
    }
    this._childResized(child);
  }
  protected override _staged(on: boolean): void {
    this._queued = false;
    if (on) this._changes |= CHILDREN; // what changed off stage was not written
  }
  protected override _named(): void {
    if (this._element) this._element.dataset.name = this.name;
  }
  protected override _ended(): void {
    if (this._element?.isConnected) this._element.remove();
    this._element = null;
  }

  // Writing.

  _flush(): void {
    this._queued = false;
    if (this.displayedInStage && this._element) this._render();
  }

  _removeStray(): void {
    const element = this._element;
    if (element && element.parentNode !== (this.parent?._element ?? null)) element.remove();
  }

  _render(): void {
    try {
      this._element ??= this._create();
      const { style } = this._element;
      const changes = this._changes;
      this._changes = 0;
      if (changes & STYLE) style.cssText = this._style() + this._place();
      else {
        if (changes & PLACE) this._move(style);
        if (changes & FADE) style.opacity = `${this._alpha}`;
      }
      if (changes & CONTENT) this._draw();
      if (changes & CHILDREN) this._renderChildren(this._element);
    } catch (error) {
      host.report(error); // one broken node must not freeze the others
    }
  }

  private _create(): HTMLElement {
    const element = document.createElement('div');
    element.className = 'n';
    if (this.name) element.dataset.name = this.name;
    return element;
  }

  protected _place(): string {
    if (!this._still || !this._plain) return `transform:${this._transform()}`;
    const x = this._drawnX - this.pivotX;
    const y = this._drawnY - this.pivotY;
    return (x ? `left:${x}px;` : '') + (y ? `top:${y}px` : '');
  }

  /** The node's middle, from the place of the element without a `transform`. */
  get _middle(): Point {
    const middle = { x: this.width / 2, y: this.height / 2 };
    return this._still && this._plain ? middle : this._toParent(middle);
  }

  private _move(style: CSSStyleDeclaration): void {
    if (this._still) style.left = style.top = '';
    this._still = false;
    style.transform = this._transform();
  }

  private _transform(): string {
    const { pivotX, pivotY, _drawnX: x, _drawnY: y } = this;
    if (this._plain)
      return `translate(${onScreenPixel(x - pivotX, pixels.x)}px,${onScreenPixel(y - pivotY, pixels.y)}px)`;
    const angle = this.rotation ? ` rotate(${this.rotation}deg)` : '';
    const turned = `translate(${x}px,${y}px)${angle} scale(${this.scaleX},${this.scaleY})`;
    return pivotX || pivotY ? `${turned} translate(${-pivotX}px,${-pivotY}px)` : turned;
  }

  /** Puts the elements into draw order, and moves as few of them as possible. */
  private _renderChildren(element: HTMLElement): void {
    if (!this._showsChildren()) {
      for (const child of this.children) child._element?.remove();
      return;
    }
    const typing = typingIn && element.contains(typingIn);
    let next: ChildNode | null = element.childNodes[this._ownCount] ?? null;
    const children = this._drawOrder();
    for (let i = 0; i < children.length; i++) {
      const child = children[i];
      if (!child._element && (!child._visible || this.parent?._isFar(child))) continue;
      const holdsKeyboard = typing && child._element?.contains(typingIn);
      child._away = children.length > LONG_LIST && !holdsKeyboard && !!this.parent?._isFar(child);
      if (child._away) {
        if (child._element === next) next = next!.nextSibling;
        child._element!.remove();
        continue;
      }
      if (!child._element || child._changes) child._render();
      const own = child._element!;
      if (own !== next && next?.nextSibling === own && !(typing && next.contains(typingIn))) {
        element.append(next); // the element in the way gets its turn later
      } else if (own !== next && !holdsKeyboard) {
        element.insertBefore(own, next);
        continue;
      }
      next = own.nextSibling;
    }
  }
}
