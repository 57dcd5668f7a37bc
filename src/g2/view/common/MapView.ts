import { Dictionary, loader, Panel, type Point, Sprite, timer } from 'engine';
import { G2Theme } from 'g2/Theme';

/** A large map of tiles that follows the finger, with layers of markers above it. */
export class MapView extends Panel {
  private m_viewW = 0;
  private m_viewH = 0;
  private m_gridW = 0;
  private m_gridH = 0;
  private m_cellW = 0;
  private m_cellH = 0;
  private m_mapW = 0;
  private m_mapH = 0;
  private m_bgPath = '';
  private m_scrollReady = false;
  private m_pendingCamera: Point | null = null;
  private readonly m_objLayers = new Dictionary<string, Sprite>();
  private readonly m_mapLayer = this.addChild(new Sprite());
  private readonly m_bgLayer = this.m_mapLayer.addChild(new Sprite());
  private readonly m_objLayer = this.m_mapLayer.addChild(new Sprite());
  /** The number of the latest batch, so that a late one doesn't paint over it. */
  private m_batch = 0;

  constructor() {
    super();
    this.barH.skin = G2Theme.DEFAULT_HSCROLL_SKIN;
    this.barV.skin = G2Theme.DEFAULT_VSCROLL_SKIN;
    this.on('undisplay', this, this.releaseTiles);
  }

  /** Fetches the tiles. The map needs this again after it was off stage, where it keeps none. */
  install(
    viewW: number,
    viewH: number,
    gridW: number,
    gridH: number,
    cellW: number,
    cellH: number,
    bgPath: string,
  ): void {
    if (bgPath !== this.m_bgPath) this.releaseTiles();
    [this.m_viewW, this.m_viewH, this.m_gridW, this.m_gridH] = [viewW, viewH, gridW, gridH];
    [this.m_cellW, this.m_cellH, this.m_bgPath] = [cellW, cellH, bgPath];
    [this.m_mapW, this.m_mapH] = [gridW * cellW, gridH * cellH];
    this.size(viewW, viewH);
    for (const layer of [this.m_mapLayer, this.m_bgLayer, this.m_objLayer]) layer.size(this.m_mapW, this.m_mapH);

    const batch = ++this.m_batch;
    const tiles = this.listTiles().map(({ url }) => ({ url, type: 'image' as const }));
    loader.load(tiles, () => batch === this.m_batch && this.drawTiles());
    this.m_scrollReady = false;
    timer.nextFrame(this, this.onScrollReady);
  }
  getBgFullPath(x: number, y: number): string {
    return `${this.m_bgPath}${x}_${y}.jpg`;
  }

  /** The tiles, row by row from the top. */
  private listTiles(): { url: string; x: number; y: number }[] {
    return Array.from({ length: this.m_gridW * this.m_gridH }, (_, i) => {
      const [x, y] = [i % this.m_gridW, Math.floor(i / this.m_gridW)];
      return { url: this.getBgFullPath(x, y), x: x * this.m_cellW, y: y * this.m_cellH };
    });
  }
  private drawTiles(): void {
    const { graphics } = this.m_bgLayer;
    graphics.clear();
    for (const { url, x, y } of this.listTiles()) graphics.drawTexture(url, x, y, this.m_cellW, this.m_cellH);
  }
  private releaseTiles(): void {
    this.m_batch++;
    this.m_bgLayer.graphics.clear();
    for (const { url } of this.listTiles()) loader.release(url);
  }

  /** Shows this point of the map in the middle, or as near to it as the map's edges allow. */
  setCameraCenter(x: number, y: number): void {
    const camera = {
      x: Math.min(Math.max(0, x - this.m_viewW / 2), this.m_mapW - this.m_viewW),
      y: Math.min(Math.max(0, y - this.m_viewH / 2), this.m_mapH - this.m_viewH),
    };
    if (this.m_scrollReady) this.scrollTo(camera.x, camera.y);
    else this.m_pendingCamera = camera;
  }
  private onScrollReady(): void {
    this.m_scrollReady = true;
    if (this.m_pendingCamera) this.scrollTo(this.m_pendingCamera.x, this.m_pendingCamera.y);
  }
  /** Whether the map follows the finger. */
  enableScroll(enable: boolean): void {
    this.barH.enabled = this.barV.enabled = enable;
  }

  /** A new layer lies above all earlier ones. */
  createObjLayerIfNotExist(id: string): Sprite {
    const known = this.m_objLayers.get(id);
    if (known) return known;
    const layer = this.m_objLayer.addChild(new Sprite());
    layer.size(this.m_mapW, this.m_mapH);
    this.m_objLayers.set(id, layer);
    return layer;
  }
}
