import { Image } from './Image';
import { watch } from './watch';

/** A track with a bar in it that is filled from the left. */
export class ProgressBar extends Image {
  /** From 0 to 1. */
  value!: number;
  private readonly _bar = this.addChild(new Image());

  get barSkin(): string {
    return this._bar.skin;
  }
  set barSkin(path: string | null | undefined) {
    this._bar.skin = path;
    this._bar.once('loaded', this, this._arrange);
    this._arrange();
  }
  /** Borders of the bar that keep their size: "top,right,bottom,left". */
  get barGrid(): string {
    return this._bar.sizeGrid;
  }
  set barGrid(borders: string | null | undefined) {
    this._bar.sizeGrid = borders;
  }

  /** The bar stands in the middle of the track, as far from its ends as from its edges. */
  _arrange(): void {
    const bar = this._bar;
    if (!bar) return; // the first picture is set while the track is made
    const gap = Math.max(0, (this.height - bar.height) / 2);
    bar.pos(gap, gap);
    bar.width = Math.min(1, Math.max(0, this.value || 0)) * Math.max(0, this.width - 2 * gap);
  }
  protected override _resized(): void {
    super._resized();
    this._arrange();
  }
}

watch(ProgressBar, { value: 0 }, bar => bar._arrange());
