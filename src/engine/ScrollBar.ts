import { EventDispatcher } from './events';
import { Image } from './Image';
import { float } from './motion';
import type { Panel } from './Panel';
import { CONTENT } from './render';

const BORDERS = '3,3,3,3';
const SHORTEST = 40;

/** The visible part of a bar. It stands above the panel's children without being one of them. */
class Thumb extends Image {
  override displayedInStage = true;

  /** The thumb moves as a picture of its own, so that the panel isn't drawn anew. */
  protected override _style(): string {
    return `${super._style()}z-index:1;will-change:transform;`;
  }
}

/** One axis of a panel. The bar always exists; its axis follows the finger once it has a skin, if only "". */
export class ScrollBar extends EventDispatcher<{ change: [value: number] }> {
  enabled = true;
  /** Space between the bar and the panel's edge. */
  margin = 0;
  private _skin: string | null = null;
  private _value = 0;
  private _thumb: Thumb | null = null;

  constructor(
    private readonly panel: Panel,
    private readonly axis: 'x' | 'y',
  ) {
    super();
  }

  get skin(): string | null {
    return this._skin;
  }
  set skin(skin: string | null | undefined) {
    this._skin = skin ?? null;
    this.panel._changed(CONTENT);
  }

  get max(): number {
    return this.panel._range(this.axis);
  }

  /** How far the content is scrolled: 0 to `max`. */
  get value(): number {
    return this._value;
  }
  set value(value: number) {
    const valid = Math.min(Math.max(0, value || 0), this.max);
    if (valid === this._value) return;
    this._value = valid;
    this.panel._scrolled();
    this.event('change', valid);
  }

  get _active(): boolean {
    return this._skin !== null && this.enabled;
  }

  /** Brings the thumb to its present place. Null when it was never seen. */
  _draw(): HTMLElement | null {
    if (!this._thumb) {
      if (!this._skin) return null;
      this._thumb = new Thumb();
      this._thumb.sizeGrid = BORDERS;
      this._thumb.on('loaded', this.panel, () => this.panel._changed(CONTENT));
    }
    const { _thumb: thumb, panel, max, axis } = this;
    if (thumb.skin !== this._skin) thumb.skin = this._skin;
    thumb.visible = !!this._skin && max > 0;
    const way = axis === 'y' ? panel.height : panel.width;
    const length = Math.min(way, Math.max(SHORTEST, (way * way) / (way + max)));
    const at = max && (this._value / max) * (way - length);
    if (axis === 'y') {
      thumb.height = length;
      thumb.pos(panel.width - thumb.width - this.margin, at);
    } else {
      thumb.width = length;
      thumb.pos(at, panel.height - thumb.height - this.margin);
    }
    if (!thumb._element) {
      thumb._render();
      float(thumb._element!);
    }
    return thumb._element;
  }
}
