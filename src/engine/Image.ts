import type { Point } from './geometry';
import { loop } from './loop';
import { drifting, type Motion } from './motion';
import { CONTENT, STYLE } from './render';
import { Sprite } from './Sprite';
import { pictureClass } from './slices';
import { cssUrl } from './styles';
import type { Texture } from './Texture';
import { textures } from './textures';

/** Images that are on stage. A picture with a file of its own may be released while they show it. */
const onStage = new Set<Image>();
textures.onRelease = path => {
  for (const image of [...onStage]) if (image.skin === path) image.skin = path;
};

/**
 * Images off stage, as on hidden tabs, whose pictures have still to be fetched. Layouts may wait for them, but on a slow
 * line they must not hold up what the player sees.
 */
const offStage = new Set<Image>();
let isFetching = false;
function fetchOffStage(): void {
  const [next] = offStage;
  if (next && !textures.areComing()) next._fetch();
  isFetching = offStage.size > 0;
  if (isFetching) loop.later(fetchOffStage);
}

/**
 * Shows a picture by its path, at its own size until one is set. Pictures of loaded atlases have their size at once,
 * others when `loaded` comes: in a later frame, once for the latest setting of `skin`.
 */
export class Image extends Sprite {
  private _skin = '';
  private _sizeGrid = '';
  private _band = 0;
  private _drift: Motion | null = null;
  private _drifting: HTMLElement | null = null;
  private _texture: Texture | null = null;
  private _coming = false;
  /** Counts the settings of `skin`: a late picture of an earlier one is dropped. */
  private _turn = 0;

  constructor(skin: string | null = '') {
    super();
    if (skin) this.skin = skin;
  }

  get skin(): string {
    return this._skin;
  }
  set skin(path: string | null | undefined) {
    this._skin = path ?? '';
    const turn = ++this._turn;
    const known = this._skin ? textures.get(this._skin) : undefined;
    this._coming = !!this._skin && !known;
    this._show(known ?? null);
    offStage.delete(this);
    if (known) loop.later(() => this._arrive(known, turn));
    else if (this._coming && this.displayedInStage) this._fetch();
    else if (this._coming) {
      offStage.add(this);
      if (!isFetching) loop.later(fetchOffStage);
      isFetching = true;
    }
  }
  _fetch(): void {
    offStage.delete(this);
    if (this.destroyed) return;
    const turn = this._turn;
    const arrive = (texture: Texture | null) => loop.later(() => this._arrive(texture, turn));
    textures.load(this._skin).then(arrive, () => arrive(null));
  }

  /** Borders that keep their size when the picture is stretched: "top,right,bottom,left". */
  get sizeGrid(): string {
    return this._sizeGrid;
  }
  set sizeGrid(borders: string | null | undefined) {
    this._sizeGrid = borders ?? '';
    this._changed(STYLE);
  }

  /** The look that is shown of a picture with several: 0 normal, 1 pressed, 2 selected. */
  get band(): number {
    return this._band;
  }
  set band(band: number) {
    if (band === this._band) return;
    this._band = band;
    this._changed(STYLE);
  }

  /**
   * The picture moves this way without end, as rain does: by its own height, or sideways by its width. It repeats
   * itself, so its edges have to fit together.
   */
  get drift(): Motion | null {
    return this._drift;
  }
  set drift(way: Motion | null) {
    this._drift = way;
    this._changed(STYLE | CONTENT);
  }

  /** The texture is null when the file could not be loaded. */
  private _arrive(texture: Texture | null, turn: number): void {
    if (turn !== this._turn || this.destroyed) return;
    const isNew = this._coming || texture !== this._texture;
    this._coming = false;
    if (isNew) this._show(texture);
    if (texture) this.event('loaded');
  }
  private _show(texture: Texture | null): void {
    this._texture = texture;
    this._resized();
    if (this._drift) this._changed(CONTENT);
  }

  protected override _staged(on: boolean): void {
    super._staged(on);
    if (!on) {
      onStage.delete(this);
      return;
    }
    onStage.add(this);
    if (offStage.has(this)) this._fetch();
    // The picture was released while this image was off stage.
    if (this._texture && textures.get(this._skin) !== this._texture) this.skin = this._skin;
  }

  override showsAt(point: Point): boolean {
    const [x, y] = [point.x / this.width, point.y / this.height];
    const isInside = x >= 0 && y >= 0 && x < 1 && y < 1;
    return (this.visible && isInside && !!this._texture?.showsAt(x, y, this._band)) || super.showsAt(point);
  }

  override _isBlank(): boolean {
    return !this._skin && super._isBlank();
  }

  protected override _contentWidth(): number {
    return this._texture?.width ?? 0;
  }
  protected override _contentHeight(): number {
    return this._texture?.height ?? 0;
  }

  protected override _style(): string {
    const { width, height } = this;
    const seen = this._texture && width > 0 && height > 0 && !this._drift;
    this._element!.className = seen ? `n ${this._pictureClass(this._texture!)}` : 'n';
    const natural =
      (Number.isNaN(this._width) ? `width:${width}px;` : '') +
      (Number.isNaN(this._height) ? `height:${height}px;` : '');
    return natural + super._style();
  }

  protected override _clips(): boolean {
    return !!this._drift;
  }
  protected override _draw(): void {
    super._draw();
    const old = this._drifting;
    if (!this._drift && !old) return;
    const { _texture: texture, _drift: way } = this;
    this._drifting = texture && way && drifting(cssUrl(texture.url(this._band)), texture, way);
    this._put(this._drifting, old);
  }

  protected _pictureClass(texture: Texture): string {
    return pictureClass(texture, this._band, this._sizeGrid, this.width, this.height);
  }

  protected override _maskStyle(): string {
    if (!this._texture) return super._maskStyle();
    const { x, y } = this._toParent({ x: 0, y: 0 });
    const mask = `${cssUrl(this._texture.url())} ${x}px ${y}px/${this.width * this.scaleX}px ${this.height * this.scaleY}px no-repeat`;
    return `-webkit-mask:${mask};mask:${mask};`;
  }

  override _comes(ready: () => void): boolean {
    return this._texture ? !this._texture.drawable(this._band, ready) : this._coming;
  }
  override _paint(canvas: CanvasRenderingContext2D): void {
    const picture = this._texture?.drawable(this._band, () => {});
    const isBroken = !picture?.naturalWidth;
    if (!isBroken && this.width > 0 && this.height > 0) canvas.drawImage(picture, 0, 0, this.width, this.height);
  }
}
