import { EventDispatcher } from './events';
import type { Panel } from './Panel';

/** One axis of a panel. The bar always exists; its axis follows the finger once it has a skin, if only "". */
export class ScrollBar extends EventDispatcher<{ change: [value: number] }> {
  enabled = true;
  private _skin: string | null = null;
  private _value = 0;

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
}
