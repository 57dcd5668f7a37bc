import { Image } from './Image';
import type { PointerInfo } from './PointerInfo';
import { View } from './View';
import { watch } from './watch';

/**
 * Chooses a whole number by a knob on a track. `change` comes only for the player's moves. Code may set any value; the
 * knob then stands at the nearer end.
 */
export class Slider extends View {
  min!: number;
  max!: number;
  value!: number;
  private readonly _track = this.addChild(new Image());
  private readonly _filled = this.addChild(new Image());
  private readonly _knob = this.addChild(new Image());

  constructor(skin: string | null = '') {
    super();
    this._filled.band = 1;
    this._knob.band = 2;
    if (skin) this.skin = skin;
    this.on('down', this, this._follow);
    this.on('move', this, this._follow);
  }

  /** A picture with three bands: track, filled track, knob. */
  get skin(): string {
    return this._track.skin;
  }
  set skin(path: string | null | undefined) {
    for (const part of [this._track, this._filled, this._knob]) part.skin = path;
    this._track.once('loaded', this, this._resized);
    this._resized();
  }

  /** Borders of the track that keep their size: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this._track.sizeGrid;
  }
  set sizeGrid(borders: string | null | undefined) {
    this._track.sizeGrid = this._filled.sizeGrid = borders;
  }

  override _isControl(): boolean {
    return true;
  }
  override _holdsPress(): boolean {
    return true;
  }

  /** Puts the knob where the value says. */
  _arrange(): void {
    const span = this.max - this.min;
    const part = span > 0 ? Math.min(1, Math.max(0, (this.value - this.min) / span)) : 0;
    this._knob.x = part * this._way;
    this._track.width = this.width;
    this._filled.width = this._knob.x + this._knob.width / 2;
  }

  protected override _contentWidth(): number {
    return this._knob.width;
  }
  protected override _contentHeight(): number {
    return this._knob.height;
  }
  protected override _resized(): void {
    super._resized();
    this._arrange();
  }

  /** The length of the knob's way. */
  private get _way(): number {
    return Math.max(0, this.width - this._knob.width);
  }

  private _follow({ stageX, stageY }: PointerInfo): void {
    const at = this.toLocal({ x: stageX, y: stageY }).x - this._knob.width / 2;
    const part = this._way > 0 ? Math.min(1, Math.max(0, at / this._way)) : 0;
    const value = Math.round(this.min + part * Math.max(0, this.max - this.min));
    if (value === this.value) return;
    this.value = value;
    this.event('change', value);
  }
}

watch(Slider, { min: 0, max: 100, value: 0 }, slider => slider._arrange());
