import { Dictionary, loader, type Point, Sprite, textures, View } from 'engine';
import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { type CampNodePos, InfoCamp } from 'g2/info/InfoCamp';
import type { InfoCampNodeDetail } from 'g2/info/InfoCampNodeDetail';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { RegionFaceView } from 'g2/view/map/RegionFaceView';
import { CampMapExitNodeViewUI } from 'ui/camp/CampMapExitNodeViewUI';
import { CampEditModeSelectView, type EditCell } from './CampEditModeSelectView';
import { CampMapNodeView } from './CampMapNodeView';

const ZORDER_MYFACE = 1;
/** The way in, from the middle of the entrance's cell. */
const EXIT = { x: -350, y: -60 };
/** Height of grass and walls above the ground line. */
const GRASS_HEIGHT = 60;
const SIDES = [
  [-1, 0],
  [0, -1],
  [1, 0],
  [0, 1],
];

/**
 * A camp on its ground: rooms stand on a grid around the entrance at 0, 0, whose row is the first one above the ground.
 * In edit mode a cell to choose lies over each room and over each place for a new one.
 */
export class CampFrontView extends View {
  /** The player chose a cell: {x, y}. */
  static readonly EVENT_EDIT_CLICK = 'editClick';
  static readonly GROUND_TEXTURE_URL = 'stage/soil.png';

  private readonly m_showLayer = this.addChild(new View());
  private readonly m_editLayer = this.addChild(new View());
  private readonly m_s_groud = this.m_showLayer.addChild(new Sprite());
  private readonly m_s_groundTexture = this.m_showLayer.addChild(new Sprite());
  private readonly m_s_exitNodeView = this.m_showLayer.addChild(new CampMapExitNodeViewUI());
  private readonly m_s_myFaceView = this.m_showLayer.addChild(new RegionFaceView());
  /** Room id -> view. */
  private readonly m_s_campNodeViews = new Dictionary<string, CampMapNodeView>();
  /** Place on the grid -> cell to choose. */
  private readonly m_e_selectViews = new Dictionary<string, CampEditModeSelectView>();
  private m_campInfo: InfoCamp | null = null;

  constructor() {
    super();
    this.m_editLayer.visible = false;
    this.m_s_myFaceView.zOrder = ZORDER_MYFACE;
    this.m_s_exitNodeView.on('click', this, this.onExitClick);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_CREATE, this.onEventCampNodeCreate);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_MOVED, this.onEventCampNodeMoved);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_REMOVE, this.onEventCampNodeRemove);
  }

  /** The view keeps the record up to date while it is on show. */
  get campInfo(): InfoCamp | null {
    return this.m_campInfo;
  }
  showCamp(camp: InfoCamp): void {
    this.m_campInfo = camp;
    this.refreshView();
  }
  refreshView(): void {
    const camp = this.utilGetCampCfg();
    if (!camp) return;
    for (const view of [this, this.m_showLayer, this.m_editLayer]) view.size(camp.Width, camp.Height);
    this.__refreshGround();
    this.__refreshExitNode();
    this.refreshCampNodes();
    this.refreshMyFaceView();
  }

  // The grid

  utilGetCampCfg() {
    const nodeId = this.m_campInfo?.getNodeID() ?? 0;
    const node = G2DataMgr.inst().lookupNode(nodeId);
    if (!node) Log.error(`CampFrontView.utilGetCampCfg():can't find node cfg with nodeId:${nodeId}`);
    else if (!node.Camp) Log.error(`CampFrontView.utilGetCampCfg():invalid campCfgId:${node.Camp}`);
    return node?.Camp ? G2DataMgr.inst().lookupCamp(node.Camp) : null;
  }
  /** The point where column 0 meets the ground. */
  getBasePoint(): Point {
    const { LeftMargin = 0, Height = 0, GroundPos = 0 } = this.utilGetCampCfg() ?? {};
    return { x: LeftMargin, y: Height * GroundPos };
  }
  utilGetCampNodePixelPos(x: number, y: number): Point {
    const { PaddingX = 0, PaddingY = 0 } = this.utilGetCampCfg() ?? {};
    const base = this.getBasePoint();
    return { x: x * (CampMapNodeView.WIDTH + PaddingX) + base.x, y: y * (CampMapNodeView.HEIGHT + PaddingY) + base.y };
  }
  /** Puts a view into the middle of its cell. */
  private place(view: View, { x, y }: CampNodePos): void {
    const point = this.utilGetCampNodePixelPos(x, y);
    view.pos(point.x, point.y + (this.utilGetCampCfg()?.CampNodeOffsetY ?? 0));
  }
  utilGetCampNodeViewByPos(x: number, y: number): CampMapNodeView | null {
    const room = this.m_campInfo?.getCampNodeByPos(x, y);
    return (room && this.m_s_campNodeViews.get(room.getID())) ?? null;
  }
  utilAdjacentWithOtherCampNode(x: number, y: number): boolean {
    return SIDES.some(([dx, dy]) => this.utilGetCampNodeViewByPos(x + dx, y + dy));
  }

  // Rooms and faces

  private __refreshGround(): void {
    const { y } = this.getBasePoint();
    this.m_s_groud.y = y;
    this.m_s_groud.graphics.clear().drawRect(0, 0, this.width, this.height - y, '#000000');
    this.m_s_groundTexture.y = y - GRASS_HEIGHT;
    const url = CampFrontView.GROUND_TEXTURE_URL;
    const texture = textures.get(url);
    if (texture) this.m_s_groundTexture.graphics.clear().fillTexture(texture, 0, 0, this.width, texture.height);
    else loader.load([{ url, type: 'image' }], (isLoaded: boolean) => isLoaded && this.__refreshGround());
  }
  private __refreshExitNode(): void {
    const node = G2DataMgr.inst().lookupNode(this.m_campInfo!.getNodeID());
    this.m_s_exitNodeView.m_name.text = TEXT(node?.Name ?? '');
    const { x, y } = this.getBasePoint();
    this.m_s_exitNodeView.pos(x + EXIT.x, y + EXIT.y);
  }
  refreshCampNodes(): void {
    for (const view of this.m_s_campNodeViews.values) view.destroy();
    this.m_s_campNodeViews.clear();
    for (const room of this.m_campInfo?.getCampNodes() ?? []) {
      const view = new CampMapNodeView();
      view.setUserData(room);
      this.place(view, room);
      view.on('click', this, this.__onCampNodeClick, [view]);
      this.m_s_campNodeViews.set(room.getID(), this.m_showLayer.addChild(view));
    }
  }
  /** The role's face is in its room, or else at the way in. */
  refreshMyFaceView(): void {
    const isInCamp = G2RoleMgr.inst().getMyRolePosType() === Const.POS_TYPE_CAMP;
    const room = isInCamp ? G2CampMgr.inst().curCampNodeInfo() : null;
    const view = room && this.m_s_campNodeViews.get(room.getID());
    const { x, y } = view ?? this.m_s_exitNodeView;
    this.m_s_myFaceView.pos(x, y);
  }

  // Answers to taps, and changes of the camp

  private __onCampNodeClick(view: CampMapNodeView): void {
    const posType = G2RoleMgr.inst().getMyRolePosType();
    const campNodeID = view.getUserData().getID();
    if (posType === Const.POS_TYPE_NODE) G2CampMgr.inst().enterCamp(this.m_campInfo!.getCampID());
    else if (posType === Const.POS_TYPE_CAMP && G2RoleMgr.inst().getMyRoleAddr()?.getCampNodeID() !== campNodeID)
      G2CampMgr.inst().enterCampNode(campNodeID);
  }
  private onExitClick(): void {
    if (G2CampMgr.inst().isInCamp()) G2CampMgr.inst().campExit();
  }
  private onEventCampNodeCreate(room: InfoCampNodeDetail): void {
    if (room.getCampID() !== this.m_campInfo?.getCampID()) return;
    this.m_campInfo.addCampNode(room);
    this.refreshRooms();
  }
  private onEventCampNodeMoved(cells: Dictionary<string, CampNodePos>): void {
    if (!this.m_campInfo) return Log.error('CampFrontView.onEventCampNodeMoved():null this.m_campInfo.');
    this.m_campInfo.updateNodePos(cells);
    this.refreshRooms();
  }
  private onEventCampNodeRemove(campNodeID: string): void {
    if (!this.m_campInfo) return Log.error('CampFrontView.onEventCampNodeRemove():null this.m_campInfo');
    this.m_campInfo.removeCampnode(campNodeID);
    this.refreshRooms();
  }
  private refreshRooms(): void {
    this.refreshCampNodes();
    this.refreshMyFaceView();
    if (this.isInEditMode()) this.refreshEditMode();
  }

  // Edit mode

  isInEditMode(): boolean {
    return this.m_editLayer.visible;
  }
  openEditMode(): void {
    this.refreshEditMode();
    this.m_editLayer.visible = true;
  }
  closeEditMode(): void {
    this.m_editLayer.visible = false;
  }
  refreshEditMode(): void {
    for (const view of this.m_e_selectViews.values) view.destroy();
    this.m_e_selectViews.clear();
    for (const cell of this.editCells()) {
      const view = new CampEditModeSelectView();
      this.place(view, cell);
      view.setUserData(cell);
      view.name = `cell${cell.x},${cell.y}`;
      view.on('click', this, this.onEditClick, [cell.x, cell.y]);
      this.m_e_selectViews.set(InfoCamp.getPosKey(cell.x, cell.y), this.m_editLayer.addChild(view));
    }
  }
  /** All rooms, wherever they stand, then the free cells beside them that lie within the camp's bounds. */
  private editCells(): EditCell[] {
    const rooms = this.m_campInfo?.getCampNodes() ?? [];
    const cells: EditCell[] = rooms.map(room => ({ x: room.x, y: room.y, campNodeID: room.getID() }));
    const { Left = 0, Top = 0, Right = 0, Bottom = 0 } = this.utilGetCampCfg() ?? {};
    for (let x = -Left; x <= Right; x++) {
      for (let y = -Top; y <= Bottom; y++) {
        const isFree = !this.utilGetCampNodeViewByPos(x, y);
        if (isFree && this.utilAdjacentWithOtherCampNode(x, y)) cells.push({ x, y, campNodeID: null });
      }
    }
    return cells;
  }
  /** Lights up one cell alone. */
  editDisplaySelect({ x, y }: CampNodePos): void {
    if (!this.isInEditMode()) return Log.error('CampFrontView.editDisplaySelect():not in edit mode!');
    const selected = this.m_e_selectViews.get(InfoCamp.getPosKey(x, y));
    if (!selected) return Log.error(`CampFrontView.editDisplaySelect():can't find select view with pos:${x},${y}`);
    for (const view of this.m_e_selectViews.values) view.select = view === selected;
  }
  private onEditClick(x: number, y: number): void {
    if (!this.isInEditMode()) return Log.error('CampFrontView.onEditClick():not in edit mode!');
    this.event(CampFrontView.EVENT_EDIT_CLICK, { x, y });
  }
}
