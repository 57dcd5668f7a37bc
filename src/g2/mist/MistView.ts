/*
 * Draws the land of a run and keeps it in step with the record. Being displayed builds it from the
 * cached run: first the extent, then nodes, fog and ground. Later node updates change the views in
 * place, widen the extent if a new node lies too near the edge, and fade the fog that changed.
 * Grid positions become pixels through the left and top edges, so things must be placed again when
 * these move. In a new round, fog and boss warning wait for the event that the round's own view
 * has gone.
 */
import { Dictionary, Image, Panel, type Point, Sprite, Tween, View } from 'engine';
import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMistNode } from 'g2/info/InfoMistNode';
import { MistConst } from './MistConst';
import { G2MistMgr } from './MistMgr';
import { MistNodeView } from './MistNodeView';

const { MIST_LOGIC_MIN_X_RADIUS, MIST_LOGIC_MIN_Y_RADIUS, MIST_PIXEL_PER_UNIT } = MistConst;
const FOG_OPENS_MS = 3000;
const BG_ALPHA = 0.3;

/** The unit square between four points of the grid. It remembers its centre, for the day when the map grows. */
class Cell extends Image {
  constructor(
    skin: string,
    readonly logicPos: Point,
  ) {
    super(skin);
    this.size(MIST_PIXEL_PER_UNIT, MIST_PIXEL_PER_UNIT);
    // Anchored in the middle, so the pixel position of logicPos can be used directly.
    this.anchorX = this.anchorY = 0.5;
  }
}

/** The four points around a square, from the top left one on, clockwise. */
const around = (x: number, y: number): [Point, Point, Point, Point] => [
  { x: x - 0.5, y: y + 0.5 },
  { x: x + 0.5, y: y + 0.5 },
  { x: x + 0.5, y: y - 0.5 },
  { x: x - 0.5, y: y - 0.5 },
];

/**
 * The land of a run: nodes on the whole points of a grid whose y grows upwards, and fog over each square between them. A
 * square's fog is open at those corners where a node stands. The map grows with the nodes, and never shrinks.
 */
export class MistView extends View {
  /** Free units round the outermost nodes, so that none has to stay under the readouts. */
  static readonly PADDNING = 2;

  /**
   * The extent in grid units. It starts from zero and is only widened while the map is on show, so
   * the origin always lies within it.
   */
  private m_left = 0;
  private m_right = 0;
  private m_bottom = 0;
  private m_top = 0;
  // Layers from bottom to top.
  private readonly m_bgLayer = this.addChild(new Sprite());
  private readonly m_nodeLayer = this.addChild(new Sprite());
  private readonly m_fogLayer = this.addChild(new Sprite());
  private readonly m_debugLayer = this.addChild(new Sprite());
  /**
   * This index and the next describe the same views and have to change together: clicks and
   * positions go by id, fog goes by place.
   */
  private readonly m_nodeIdDic = new Dictionary<number, MistNodeView>();
  private readonly m_nodePosDic = new Dictionary<string, MistNodeView>();
  /**
   * Holds the current picture of each square. One that is fading out is found only among the
   * layer's children.
   */
  private readonly m_fogPosDic = new Dictionary<string, Cell>();
  private readonly m_bgPosDic = new Dictionary<string, Cell>();
  /** Squares whose fog opens once the player has seen that a new round begins. */
  private readonly m_delayFogPosDic = new Dictionary<string, Point>();
  /**
   * Null until the map has been built for the first time.
   */
  private m_lastMistNodeID: number | null = null;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MIST_NODES_UPDATE, this.onEventMistNodesUpdate);
    this.listen(
      G2EventMgr.inst(),
      G2EventMgr.EVENT_ID_MIST_NEXT_ROUND_VIEW_DESTROY,
      this.onEventMistNextRoundViewDestroy,
    );
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  /**
   * The order counts: pixel positions need the extent, and fog asks the node index which corners
   * are open.
   */
  private onEnter(): void {
    this.updateSize();
    this.initNodes();
    this.initFogs();
    this.initBgViews();
  }
  private onExit(): void {
    // Without this, the next display would start from the old extent, as widening never takes
    // anything back.
    this.m_left = this.m_right = this.m_bottom = this.m_top = 0;
  }

  // The extent

  static pos2key(x: number, y: number): string {
    // Also used for centres of squares. Halves are exact in floating point, so equal places give
    // equal keys.
    return `${x},${y}`;
  }
  /**
   * The out parameter may be a view, which is then moved directly. With left at -3 and top at 4,
   * point (1, 0) lies 4 units right and 4 units down.
   */
  logicPos2PixelPos(point: Point, out: Point = { x: 0, y: 0 }): Point {
    out.x = (point.x - this.m_left) * MIST_PIXEL_PER_UNIT;
    out.y = (this.m_top - point.y) * MIST_PIXEL_PER_UNIT;
    return out;
  }
  updateSize(): void {
    const run = G2MistMgr.inst().mistInfo();
    if (!run) return Log.error('MistView.updateSize: null mistInfo');
    if (run.nodes.values.length) this.widen(run.nodes.values);
    else this.m_left = this.m_right = this.m_bottom = this.m_top = 0;
    const width = (this.m_right - this.m_left) * MIST_PIXEL_PER_UNIT;
    const height = (this.m_top - this.m_bottom) * MIST_PIXEL_PER_UNIT;
    // The layers share the map's size and origin, so one conversion serves them all.
    for (const layer of [this, this.m_bgLayer, this.m_nodeLayer, this.m_fogLayer, this.m_debugLayer])
      layer.size(width, height);
  }
  private widen(nodes: readonly InfoMistNode[]): void {
    const [xs, ys] = [nodes.map(node => node.x), nodes.map(node => node.y)];
    // The old edge takes part in each comparison, so edges only move outwards. A single node at
    // the origin gives -2 to 2 here; a least radius of 3 then makes it -3 to 3.
    this.m_left = Math.min(this.m_left, Math.min(...xs) - MistView.PADDNING);
    this.m_right = Math.max(this.m_right, Math.max(...xs) + MistView.PADDNING);
    this.m_bottom = Math.min(this.m_bottom, Math.min(...ys) - MistView.PADDNING);
    this.m_top = Math.max(this.m_top, Math.max(...ys) + MistView.PADDNING);
    // The missing width is shared by both sides; right and bottom take an odd unit.
    const missingX = Math.max(0, 2 * MIST_LOGIC_MIN_X_RADIUS - (this.m_right - this.m_left));
    this.m_left -= Math.floor(missingX / 2);
    this.m_right += Math.ceil(missingX / 2);
    const missingY = Math.max(0, 2 * MIST_LOGIC_MIN_Y_RADIUS - (this.m_top - this.m_bottom));
    this.m_top += Math.floor(missingY / 2);
    this.m_bottom -= Math.ceil(missingY / 2);
  }
  /** The centres of all squares. */
  private *centres(): Generator<Point> {
    // From -3 to 3 the centres run from -2.5 to 2.5, six in a row.
    for (let y = this.m_bottom + 0.5; y < this.m_top; y++) {
      for (let x = this.m_left + 0.5; x < this.m_right; x++) yield { x, y };
    }
  }
  private place(cells: Sprite): void {
    // The cast holds because the ground and fog layers contain nothing but cells.
    for (const cell of cells.children as Cell[]) this.logicPos2PixelPos(cell.logicPos, cell);
  }

  // Nodes

  initNodes(): void {
    this.m_nodeLayer.destroyChildren();
    this.m_nodeIdDic.clear();
    this.m_nodePosDic.clear();
    const run = G2MistMgr.inst().mistInfo();
    if (!run) return Log.error('MistView.initNodes: null mistInfo');
    for (const node of run.nodes.values) this.createMistNode(node);
    this.adjustAllMistNodePixelPos();
    // Ids are taken to rise with time. The 0 covers a run without nodes, and no view is then found
    // for it.
    this.m_lastMistNodeID = Math.max(0, ...run.nodes.keys);
  }
  /**
   * Draws and registers the node but doesn't position it. The caller does that afterwards, once
   * the extent is settled.
   */
  createMistNode(info: InfoMistNode): MistNodeView {
    const node = new MistNodeView();
    node.userData = info;
    node.on('click', this, this.onNodeClick, [info.id]);
    this.m_nodeIdDic.set(info.id, node);
    this.m_nodePosDic.set(MistView.pos2key(info.x, info.y), node);
    return this.m_nodeLayer.addChild(node);
  }
  hasMistNodeInPos(x: number, y: number): boolean {
    return !!this.m_nodePosDic.get(MistView.pos2key(x, y));
  }
  adjustMistNodePixelPos(node: MistNodeView): void {
    // The record carries x and y itself and so serves as the grid point.
    this.logicPos2PixelPos(node.userData!, node);
  }
  adjustAllMistNodePixelPos(): void {
    for (const node of this.m_nodeIdDic.values) this.adjustMistNodePixelPos(node);
  }
  getNodePixelPos(nodeID: number): Point | null {
    const node = this.m_nodeIdDic.get(nodeID);
    // A fresh point, so callers can't move the node through it.
    return node ? { x: node.x, y: node.y } : null;
  }
  /** The place of the newest node when the map was built. */
  getLastNodePixelPos(): Point | null {
    return this.m_lastMistNodeID === null ? null : this.getNodePixelPos(this.m_lastMistNodeID);
  }
  onNodeClick(nodeID: number): void {
    G2MistMgr.inst().onNodeClick(nodeID);
  }

  // The ground

  initBgViews(): void {
    this.refreshBgCells();
  }
  refreshBgCells(): void {
    // Asking for a square creates it if needed, so growth adds just the new ones. All are then
    // placed anew, because the edges may have moved.
    for (const { x, y } of this.centres()) this.getBgCell(x, y);
    this.place(this.m_bgLayer);
  }
  getBgCell(x: number, y: number): Image {
    const key = MistView.pos2key(x, y);
    let cell = this.m_bgPosDic.get(key);
    if (!cell) {
      cell = this.m_bgLayer.addChild(new Cell('mist/map/mapCell.png', { x, y }));
      cell.alpha = BG_ALPHA;
      this.m_bgPosDic.set(key, cell);
    }
    return cell;
  }

  // Fog

  /** Each corner where a node stands has its bit. */
  static getFogImgPath(lt: boolean, rt: boolean, rb: boolean, lb: boolean): string {
    // Open at top left and bottom right gives 1 + 4 = fog_5; 0 is closed and 15 open all round.
    return `mist/map/fog_${Number(lt) + 2 * Number(rt) + 4 * Number(rb) + 8 * Number(lb)}.png`;
  }
  static createFogImg(x: number, y: number): Cell {
    return new Cell(MistView.getFogImgPath(false, false, false, false), { x, y });
  }
  initFogs(): void {
    this.m_fogLayer.destroyChildren();
    this.m_fogPosDic.clear();
    this.m_delayFogPosDic.clear();
    // The land is covered completely before nodes open their squares, as updating a square that
    // doesn't exist is an error.
    this.fullfillFogs();
    for (const { userData } of this.m_nodeIdDic.values) {
      this.updateAdjacentFogsWithPos(userData!.x, userData!.y, false);
    }
    this.adjustAllMistFogPixelPos();
  }
  fullfillFogs(): void {
    for (const { x, y } of this.centres()) this.getFogWithPos(x, y, true);
  }
  getFogWithPos(x: number, y: number, autoCreate = false): Cell | null {
    const fog = this.m_fogPosDic.get(MistView.pos2key(x, y)) ?? null;
    // A new square isn't positioned here; fullfillFogs relies on its callers to place the layer
    // afterwards.
    return fog || !autoCreate ? fog : this.putFog(MistView.createFogImg(x, y));
  }
  private putFog(fog: Cell): Cell {
    this.m_fogPosDic.set(MistView.pos2key(fog.logicPos.x, fog.logicPos.y), fog);
    return this.m_fogLayer.addChild(fog);
  }
  updateFogWithPos(x: number, y: number, playAnim: boolean): void {
    // Squares round a node exist because the extent keeps free units on each side of it.
    const fog = this.getFogWithPos(x, y);
    if (!fog) return Log.error(`MistView.updateFogWithPos: can't find fog with x:${x} y:${y}`);
    // The picture is worked out afresh from all four corners, so the same call serves nodes that
    // come and nodes that go, in any order.
    const [lt, rt, rb, lb] = around(x, y).map(corner => this.hasMistNodeInPos(corner.x, corner.y));
    const skin = MistView.getFogImgPath(lt, rt, rb, lb);
    // A node replaced by another in the same place changes nothing, so no fade begins.
    if (skin === fog.skin) return;
    if (!playAnim) {
      fog.skin = skin;
      return;
    }
    // The old picture fades under the new one: parts that are open in both never darken.
    this.putFog(new Cell(skin, { x, y })).pos(fog.x, fog.y);
    // The new picture has already taken the old one's entry in the index, so a change during the
    // fade starts from the new one. The old one stays a child of the layer until it is destroyed
    // here.
    Tween.to(fog, { alpha: 0 }, FOG_OPENS_MS, null, () => fog.destroy());
  }
  updateAdjacentFogsWithPos(x: number, y: number, playAnim: boolean): void {
    // The offsets work both ways: round a grid point they give the centres of squares, round a
    // centre its corners.
    for (const centre of around(x, y)) this.updateFogWithPos(centre.x, centre.y, playAnim);
  }
  /** Also moves fog that is fading. */
  adjustAllMistFogPixelPos(): void {
    this.place(this.m_fogLayer);
  }

  // Changes by the server, which the record has already

  onEventMistNodesUpdate(
    reason: number,
    creates: Dictionary<number, InfoMistNode>,
    deletes: Set<number>,
    autoInteractNodeID: number,
  ): void {
    const isNextRound = reason === Const.REASON_MIST_NEXT_ROUND;
    // In a new round the squares go into the field and outlive this call; otherwise a local
    // collection is enough.
    const fogs = isNextRound ? this.m_delayFogPosDic : new Dictionary<string, Point>();
    const collect = ({ x, y }: Point) => {
      // Keys merge shared squares: nodes at (0, 0) and (1, 0) touch six squares, not eight, and
      // each is updated once.
      for (const centre of around(x, y)) fogs.set(MistView.pos2key(centre.x, centre.y), centre);
    };
    const remove = (id: number) => {
      const info = this.removeNode(id);
      if (info) collect(info);
    };
    // Old nodes go before new ones are created. Otherwise removing a node would wipe the place
    // entry of its successor on the same point.
    deletes.array().forEach(remove);
    creates.keys.filter(id => this.m_nodeIdDic.get(id)).forEach(remove); // the server may renew a node under its old id
    const needsRoom = creates.values.some(({ x, y }) => this.needUpdateSizeWhenCreateNode(x, y));
    const nodes = creates.values.map(info => this.createMistNode(info));
    creates.values.forEach(collect);
    // Growing places every node, the new ones included; without it only the new ones need a
    // position.
    if (needsRoom) this.grow();
    else for (const node of nodes) this.adjustMistNodePixelPos(node);
    if (!isNextRound) {
      // Comes after growth, so that squares round the new nodes exist, and after all changes to
      // the index, so that each is judged by its final corners.
      this.openFogs(fogs);
      G2MistMgr.inst().tryDisplayBossWarning();
    }
    // Not held back by a new round; 0 means that no node is to be opened.
    if (autoInteractNodeID > 0) this.onNodeClick(autoInteractNodeID);
  }
  private removeNode(id: number): InfoMistNode | null {
    const node = this.m_nodeIdDic.get(id);
    if (!node) {
      Log.error(`MistView.onEventMistNodesUpdate can't find node with id:${id}`);
      return null;
    }
    // Read before the view is destroyed; the caller needs the place to update the fog there.
    const info = node.userData!;
    this.m_nodeIdDic.remove(id);
    this.m_nodePosDic.remove(MistView.pos2key(info.x, info.y));
    node.destroy();
    return info;
  }
  needUpdateSizeWhenCreateNode(x: number, y: number): boolean {
    const margin = MistView.PADDNING;
    // With edges at -3 and 3 and two free units, x may be -1 to 1; a node at -2 makes the map
    // grow.
    const isInside =
      x >= this.m_left + margin &&
      x <= this.m_right - margin &&
      y >= this.m_bottom + margin &&
      y <= this.m_top - margin;
    return !isInside;
  }
  private grow(): void {
    // The old left and top edges are kept here because updateSize overwrites them.
    const { m_left, m_top, parent } = this;
    this.updateSize();
    // The part of the map that the player sees stays in its place.
    if (parent instanceof Panel) {
      const { barH, barV } = parent;
      const units = MIST_PIXEL_PER_UNIT;
      // If left goes from -3 to -4, the content shifts one unit to the right and the bar follows
      // by one unit. Growth at the right or bottom shifts nothing.
      parent.scrollTo(barH.value + (m_left - this.m_left) * units, barV.value + (this.m_top - m_top) * units);
    }
    // Missing squares are created first and get their positions with the rest two lines further
    // on.
    this.fullfillFogs();
    this.adjustAllMistNodePixelPos();
    this.adjustAllMistFogPixelPos();
    this.refreshBgCells();
  }
  private openFogs(centres: Dictionary<string, Point>): void {
    for (const { x, y } of centres.values) this.updateFogWithPos(x, y, true);
  }
  onEventMistNextRoundViewDestroy(): void {
    // Cleared only after opening, so the next round collects from empty. If nothing was waiting,
    // this does nothing.
    this.openFogs(this.m_delayFogPosDic);
    this.m_delayFogPosDic.clear();
    // The warning that the new round's node update held back.
    G2MistMgr.inst().tryDisplayBossWarning();
  }

  /** The grid, its origin and the corners of the extent, for developers. */
  debugDraw(): void {
    const { graphics, width, height } = this.m_debugLayer;
    const unit = MIST_PIXEL_PER_UNIT;
    graphics.clear();
    // The comparison includes the far edge, so the last line closes the grid.
    for (let x = 0; x <= width; x += unit) graphics.drawLine(x, 0, x, height, '#00FF0080');
    for (let y = 0; y <= height; y += unit) graphics.drawLine(0, y, width, y, '#00FF0080');
    const origin = this.logicPos2PixelPos({ x: 0, y: 0 });
    graphics.drawCircle(origin.x, origin.y, 10, '#00FF00');
    // Half of the 5 pixel side is taken off to centre each mark on its corner.
    for (const x of [0, width]) for (const y of [0, height]) graphics.drawRect(x - 2.5, y - 2.5, 5, 5, '#00FF00');
  }
}
