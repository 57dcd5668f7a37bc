/*
 * Draws one region on a scrollable map and plays the role's journeys across it. The id in
 * m_userData selects the region, and the refresh methods rebuild ways, places, mist, tides and
 * battles from the managers' data. Tides and battles read m_nodeViews, so the places have to be
 * rebuilt before them. A tap on a place puts the way to it in the cache and opens the popup; the
 * answer to the popup's request then plays the cached way. A timer moves the marker phase by
 * phase, turns the map at a border, and EVENT_ID_MOVE_END closes the journey.
 */
import { Dictionary, GlowFilter, Sprite, timer } from 'engine';
import { Log } from 'g/common/Log';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { MistMapNodeView } from 'g2/mist/MistMapNodeView';
import { G2MistMgr } from 'g2/mist/MistMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { MapView } from 'g2/view/common/MapView';
import { NodeMapView } from 'g2/view/node/NodeMapView';
import { G2WorldMgr } from 'g2/WorldMgr';
import { MapRegionViewUI } from 'ui/map/MapRegionViewUI';
import { MapNodeMonsterTideView } from './MapNodeMonsterTideView';
import { MapNodeTBattleView } from './MapNodeTBattleView';
import { MapRegionView_Adjacent } from './MapRegionView_Adjacent';
import { MapRegionView_Goto } from './MapRegionView_Goto';
import { type MovingPhase, parsePathToMovingPath } from './movingPath';
import { PathMapView } from './PathMapView';
import { RegionFaceView } from './RegionFaceView';

const { ROLE_NODE_STATUS_HIDE, ROLE_NODE_STATUS_UNLOCKED } = Const;
/** Distance of a road sign from the border that its road crosses. */
const SIGN_DISTANCE = -110;

/** The map of one region: ways and places that the role has found, and its journeys. */
export class MapRegionView extends MapRegionViewUI {
  /** Another region is on show now: a road sign led there, or a journey. */
  static readonly EVENT_REGION_TURN = 'event_region_turn';

  // Layers from bottom to top.
  static readonly OBJ_LAYER_ID_PATH = 'path';
  static readonly OBJ_LAYER_ID_NODE = 'node';
  static readonly OBJ_LAYER_ID_MONSTER_TIDE = 'monster_tide';
  static readonly OBJ_LAYER_ID_TBATTLE = 'tbattle';
  static readonly OBJ_LAYER_ID_ROLE = 'role';

  /** Milliseconds. */
  static readonly PLAY_MOVE_INTERVAL = 16;
  /** Pixels of the map in a second. */
  static readonly PLAY_MOVE_SPD = 260;
  static readonly __parsePathToMovingPath = parsePathToMovingPath;

  /**
   * Null until setUserData() is called; until then the refresh methods find nothing to draw.
   */
  private m_userData: number | null = null;
  private readonly m_mapView = this.m_mapLayer.addChild(new MapView());
  /**
   * Field initialisers run in the order in which they are written, so these five lines create the
   * layers from bottom to top. Changing their order changes what covers what.
   */
  private readonly m_pathLayer = this.m_mapView.createObjLayerIfNotExist(MapRegionView.OBJ_LAYER_ID_PATH);
  private readonly m_nodeLayer = this.m_mapView.createObjLayerIfNotExist(MapRegionView.OBJ_LAYER_ID_NODE);
  private readonly m_tideLayer = this.m_mapView.createObjLayerIfNotExist(MapRegionView.OBJ_LAYER_ID_MONSTER_TIDE);
  private readonly m_tbattleLayer = this.m_mapView.createObjLayerIfNotExist(MapRegionView.OBJ_LAYER_ID_TBATTLE);
  private readonly m_roleLayer = this.m_mapView.createObjLayerIfNotExist(MapRegionView.OBJ_LAYER_ID_ROLE);
  /** Zones of the mist lie below the places, whose own layer is emptied whenever one is found. */
  private readonly m_mistNodes = new Sprite();
  /**
   * The views of the places on show, by node id. Hidden places have no entry, so they get no tide
   * or battle marker either, and the camera can't be sent to them.
   */
  private readonly m_nodeViews = new Dictionary<number, NodeMapView>();
  /**
   * The role's marker. One view serves all regions; it has a parent only while it is on the map,
   * and cameraToFace() relies on that.
   */
  private readonly m_faceView = new RegionFaceView();
  private readonly m_nodeGotoView = new MapRegionView_Goto();
  /**
   * The phases of the current journey, with m_movePhase as the index of the one being played. The
   * journey is over once the index reaches the length, so an empty list means that nothing moves.
   */
  private m_movePath: MovingPhase[] = [];
  private m_movePhase = 0;

  constructor() {
    super();
    this.m_nodeGotoView.pos(this.width / 2, this.height / 2);
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_GOTO_NODE_RSP, this.onGotoNodeRsp);
    this.listen(events, G2EventMgr.EVENT_ID_MOVE_END, this.onMoveEnd);
    this.listen(events, G2EventMgr.EVENT_ID_ROLE_NODE_STATUS_UPDATE, this.onEventRoleNodeStatusUpdate);
    this.listen(events, G2EventMgr.EVENT_ID_MONSTER_TIDE_CREATE, this.refreshMonsterTideView);
    this.listen(events, G2EventMgr.EVENT_ID_MONSTER_TIDE_START, this.refreshMonsterTideView);
    this.listen(events, G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, this.refreshMonsterTideView);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_CREATE, this.refreshTBattleView);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_END, this.refreshTBattleView);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  /**
   * The order counts: tides and battles need the node views, and the camera needs to know whether
   * refreshRoleView() has put the marker on this map.
   */
  private onEnter(): void {
    this.refreshBgView();
    this.refreshPathNodeView();
    this.refreshMistNodeView();
    this.refreshRoleView();
    this.refreshMonsterTideView();
    this.refreshTBattleView();
    this.cameraToFace();
    // Scrolling is switched on first and off again for the guide step, so a lock from an earlier
    // opening doesn't outlast it.
    this.m_mapView.enableScroll(true);
    if (G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_15_MAP, 1)) this.m_mapView.enableScroll(false);
  }
  /** Ends a journey at once when nobody sees it any more. A logout has ended it already. */
  private onExit(): void {
    if (!this.isMoving()) return;
    this.stopMove();
    // The arrival is put off to the next frame, after the undisplay has been handled. It calls
    // onMoveEnd() directly, which still checks the journey before entering the place.
    timer.nextFrame(this, this.onMoveEnd);
  }
  /** The view also destroys parts that aren't on the map now. */
  override destroy(): void {
    this.m_faceView.destroy();
    this.m_mistNodes.destroy();
    this.m_nodeGotoView.destroy();
    super.destroy();
  }

  /**
   * Doesn't touch the marker. Callers that turn the map by hand or start a journey call
   * refreshRoleView() afterwards, while a running journey places the marker itself.
   */
  setUserData(regionID: number): void {
    this.m_userData = regionID;
    // Off the stage the id is enough, because onEnter() draws everything on display. No turn is
    // announced then.
    if (!this.displayedInStage) return;
    this.refreshBgView();
    this.refreshPathNodeView();
    this.refreshMistNodeView();
    this.refreshMonsterTideView();
    this.refreshTBattleView();
    // Raised last, so that listeners find the new region already drawn.
    this.event(MapRegionView.EVENT_REGION_TURN);
  }
  getUserData(): number | null {
    return this.m_userData;
  }
  checkUserData(): boolean {
    return this.m_userData !== null;
  }

  refreshBgView(): void {
    const region = this.m_userData === null ? null : G2DataMgr.inst().lookupRegion(this.m_userData);
    // Without a region, or with an unknown one, the background stays as it was.
    if (!region) return;
    const { width, height } = this.m_mapLayer;
    this.m_mapView.install(width, height, region.GridW, region.GridH, region.CellW, region.CellH, region.BgPath);
  }

  // Ways and places

  /** Ways that begin or end in a place where the role can go, in the order of their table. */
  getVisiblePath(): number[] {
    const statuses = G2NodeMgr.inst().getRoleNodeStatusInfo();
    if (!statuses) {
      Log.error('MapRegionView.getVisiblePath():null roleNodeStatusInfo.');
      return [];
    }
    const tables = G2DataMgr.inst();
    // One end in this region is enough, so a way across a border shows on both maps. Of its ends
    // at least one must be unlocked and neither may be hidden: unlocked with a third status shows
    // the way, unlocked with hidden doesn't, and two ends of a third status don't either.
    const isVisible = ({ Node1, Node2 }: { Node1: number; Node2: number }) => {
      const ends = [Node1, Node2];
      if (!ends.some(id => tables.lookupNode(id)?.Region === this.m_userData)) return false;
      const known = ends.map(id => statuses.getNodeStatus(id));
      return known.includes(ROLE_NODE_STATUS_UNLOCKED) && !known.includes(ROLE_NODE_STATUS_HIDE);
    };
    const paths = tables.getDic('Path').values.filter(isVisible);
    return paths.map(({ ID }) => ID);
  }
  refreshPathNodeView(): void {
    if (this.m_userData === null) return;
    this.m_pathLayer.destroyChildren();
    const paths = this.getVisiblePath().map(pathID => {
      const view = new PathMapView();
      // The region goes along with the way, because a way across a border is drawn on two maps.
      view.setUserData([pathID, this.m_userData!]);
      return this.m_pathLayer.addChild(view);
    });
    // Taken out before the layer is emptied, or destroyChildren() would destroy the mist zones
    // too. It goes back in as the first child, so the places added later lie above it.
    this.m_mistNodes.removeSelf();
    this.m_nodeLayer.destroyChildren();
    this.m_nodeLayer.addChild(this.m_mistNodes);
    this.refreshNodeViews();
    // The signs share the layer of the places: they lie above them and vanish with the next
    // rebuild. They come from the path views just made, which know the far end of their way.
    for (const path of paths) if (path.isAdjacentToOtherRegion()) this.addAdjacentView(path);
  }
  private refreshNodeViews(): void {
    // The old entries point to views that were destroyed with the layer's children.
    this.m_nodeViews.clear();
    // A region without a list of nodes gives an empty map, not an error.
    for (const nodeID of G2WorldMgr.inst().getNodeIdArrayByRegionId(this.m_userData!) ?? []) {
      if (G2NodeMgr.inst().getNodeStatus(nodeID) === ROLE_NODE_STATUS_HIDE) continue;
      const { X, Y } = G2DataMgr.inst().lookupNode(nodeID)!;
      const view = new NodeMapView();
      view.setUserData(nodeID);
      view.on('click', this, this.onNodeClicked, [nodeID]);
      this.m_nodeViews.set(nodeID, this.m_nodeLayer.addChild(view.pos(X, Y)));
    }
  }
  private addAdjacentView(path: PathMapView): void {
    const { x, y } = path.getAdjacentPixelPoint(SIGN_DISTANCE);
    const view = new MapRegionView_Adjacent();
    view.setUserData(path.getAdjacentRegionID());
    // The sign passes on the node beyond the border and not just its region, so that the camera
    // can go to the point where the way comes in.
    view.m_btn.on('click', this, this.onAdjacentNodeClick, [path.getAdjacentNodeID()]);
    this.m_nodeLayer.addChild(view.pos(x, y));
  }
  /** Shows the zones of the mist that the role may enter. */
  refreshMistNodeView(): void {
    // Emptied before the checks, so zones of the previous region don't stay when there is nothing
    // to show.
    this.m_mistNodes.destroyChildren();
    if (this.m_userData === null) return;
    const mists = G2MistMgr.inst().unlockMistsWithRegionID(this.m_userData);
    if (!mists) return Log.error('MapRegionView.refreshMistNodeView: null mists');
    for (const id of mists) {
      const { RegionMapX, RegionMapY } = G2DataMgr.inst().lookupMist(id)!;
      const view = new MistMapNodeView();
      view.userData = id;
      view.on('click', this, this.onMistNodeClick, [id]);
      this.m_mistNodes.addChild(view.pos(RegionMapX, RegionMapY));
    }
  }
  private onMistNodeClick(mistID: number): void {
    G2MistMgr.inst().enter(mistID);
  }

  private onEventRoleNodeStatusUpdate(nodeID: number): void {
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`MapRegionView.onEventRoleNodeStatusUpdate():can't find node cfg with id:${nodeID}`);
    // A change in another region doesn't redraw this map.
    if (node.Region !== this.m_userData) return;
    // This replaces all node views. The tides must follow because their glow sits on the icons of
    // those views, and the battles because they take their positions from them.
    this.refreshPathNodeView();
    this.refreshMonsterTideView();
    this.refreshTBattleView();
  }

  // Wars and monster tides

  refreshMonsterTideView(): void {
    this.m_tideLayer.destroyChildren();
    for (const nodeView of this.m_nodeViews.values) {
      const nodeID = nodeView.getUserData()!;
      const tide = G2MonsterTideMgr.inst().lookupMonsterTide(nodeID);
      const level = tide?.lookupConfig();
      // Three cases: without a tide the glow is taken off; a tide without a config row leaves the
      // icon alone and gets no marker; a tide with its row gets both the glow and a marker 30
      // pixels above the place.
      if (!tide) nodeView.m_icon.filters = null;
      if (!level) continue;
      nodeView.m_icon.filters = [new GlowFilter(level.TintColor, 5, 0, 0)];
      const view = new MapNodeMonsterTideView();
      view.setUserData(nodeID);
      this.m_tideLayer.addChild(view.pos(nodeView.x, nodeView.y - 30));
    }
  }
  refreshTBattleView(): void {
    this.m_tbattleLayer.destroyChildren();
    for (const nodeView of this.m_nodeViews.values) {
      const nodeID = nodeView.getUserData()!;
      // Places without a battle get no marker; as the layer was emptied above, one whose battle
      // has ended loses its own.
      if (G2TBattleMgr.inst().lookupStatus(nodeID) === Const.TBATTLE_STATUS_NONE) continue;
      const view = new MapNodeTBattleView();
      view.setUserData(nodeID);
      this.m_tbattleLayer.addChild(view.pos(nodeView.x, nodeView.y));
    }
  }

  // The role and the camera

  refreshRoleView(): void {
    if (this.m_userData === null) return;
    // Removed first and put back only if the role's node belongs to this region. On other maps the
    // marker therefore has no parent.
    this.m_faceView.removeSelf();
    const node = G2DataMgr.inst().lookupNode(G2RoleMgr.inst().getMyRoleNodeID());
    if (node?.Region === this.m_userData) this.m_roleLayer.addChild(this.m_faceView.pos(node.X, node.Y));
  }
  /** In a region where the role isn't, the camera goes to the first place that it knows there. */
  cameraToFace(): void {
    // The marker comes first if it is on this map, then the first place in the table. With no
    // places at all the marker's last position serves, so there is always a point to look at.
    const { x, y } = this.m_faceView.parent ? this.m_faceView : (this.m_nodeViews.values[0] ?? this.m_faceView);
    this.m_mapView.setCameraCenter(x, y);
  }
  cameraToNode(nodeID: number): void {
    const view = this.m_nodeViews.get(nodeID);
    // A node that is hidden or lies in another region has no view; the camera then stays where it
    // is.
    if (!view) return Log.error(`MapRegionView.cameraToNode():can't find node view id:${nodeID}.`);
    this.m_mapView.setCameraCenter(view.x, view.y);
  }

  onNodeClicked(nodeID: number): void {
    const path = G2WorldMgr.inst().worldFindPath(G2RoleMgr.inst().getMyRoleNodeID(), nodeID);
    // The popup reads this entry as soon as it gets its id, so the way must be stored before the
    // popup opens. The request to the server and the journey itself take the way from the same
    // entry.
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MOVE_PATH, path);
    this.showNodeGotoView(nodeID);
  }
  showNodeGotoView(nodeID: number): void {
    // The id goes in before the popup is displayed, since its display handler logs an error
    // without one.
    this.m_nodeGotoView.setUserData(nodeID);
    this.addChild(this.m_nodeGotoView);
  }
  onAdjacentNodeClick(nodeID: number): void {
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`MapRegionView.onAdjacentNodeClick:can't find node config with id:${nodeID}`);
    this.setUserData(node.Region);
    // setUserData() leaves the marker alone, so it is taken off or put back here. This has to
    // happen before cameraToFace(), which looks at the marker's parent.
    this.refreshRoleView();
    if (G2RoleMgr.inst().getMyRoleRegionID() === node.Region) this.cameraToFace();
    else this.cameraToNode(nodeID);
  }

  // Journeys: after the server's permission the marker runs along the tapped way

  private onGotoNodeRsp(): void {
    this.m_nodeGotoView.removeSelf(); // a late answer may find another place open
    // With no way in the cache this passes null, and playMove() goes straight to the end of the
    // journey.
    this.playMove(G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MOVE_PATH)?.path ?? null);
  }
  /** A role that has died on the way doesn't arrive. */
  private onMoveEnd(): void {
    if (G2NodeMgr.inst().journey.isShown) G2NodeMgr.inst().enter();
  }
  playMove(path: readonly number[] | null): void {
    // A path that can't be parsed becomes an empty list. isMoving() is then false, and
    // EVENT_ID_MOVE_END is raised at once, so the role still enters its place without an
    // animation.
    this.m_movePath = parsePathToMovingPath(path) ?? [];
    this.m_movePhase = 0;
    if (!this.isMoving()) return G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MOVE_END); // nothing to show
    const { regionCfgID } = this.m_movePath[0];
    // The journey begins in the region of its first phase. If the player was looking at another
    // map, it is turned back and the marker is put on the role's node; the first phase runs from
    // wherever the marker stands.
    if (regionCfgID !== this.m_userData) {
      this.setUserData(regionCfgID);
      this.refreshRoleView();
    }
    // The step of a tick is fixed, so the pace depends on the number of ticks; catchUp asks the
    // timer to make up for those that a slow frame has missed.
    timer.loop(MapRegionView.PLAY_MOVE_INTERVAL, this, this.moveTick, [], { catchUp: true });
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MOVE_START);
  }
  private isMoving(): boolean {
    return this.m_movePhase < this.m_movePath.length;
  }
  private stopMove(): void {
    timer.clear(this, this.moveTick);
    // Putting the index at the end of the list makes isMoving() false, so onExit() doesn't end the
    // same journey again.
    this.m_movePhase = this.m_movePath.length;
  }

  private moveTick(): void {
    // The loop must not outlive the last phase, as there would be no entry to read here.
    const { orientation, toPixelPoint: end, regionCfgID } = this.m_movePath[this.m_movePhase];
    // 16 / 1000 * 260 = 4.16 pixels a tick. The pace is right as long as orientation has the
    // length 1.
    const step = (MapRegionView.PLAY_MOVE_INTERVAL / 1000) * MapRegionView.PLAY_MOVE_SPD;
    let { x, y } = this.m_faceView;
    x += orientation.x * step;
    y += orientation.y * step;
    // The dot product is the distance still to go along the direction of travel; zero or less
    // means that the end is reached or passed. With direction (1, 0), the end at x = 100 and the
    // marker at 98, the step leads to 102.16, the product is -2.16, and the marker is set to
    // exactly 100. The overshoot is dropped, so errors don't add up over the phases.
    const isThere = (end.x - x) * orientation.x + (end.y - y) * orientation.y <= 0;
    if (isThere) ({ x, y } = this.endPhase(end, regionCfgID));
    this.m_faceView.pos(x, y);
    this.cameraToFace();
  }
  /** Returns the point where the marker goes on: behind a border that is its other side, on the next map. */
  private endPhase(end: { x: number; y: number }, regionID: number): { x: number; y: number } {
    // The index moves on first, so after the last phase it already equals the length and next is
    // undefined.
    const next = this.m_movePath[++this.m_movePhase];
    if (!next) {
      // The loop is cleared before the event, so whatever the listeners do, no further tick of
      // this journey follows.
      this.stopMove();
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MOVE_END);
      return end;
    }
    // A bend within one region: the marker goes on from the end of this phase.
    if (next.regionCfgID === regionID) return end;
    // refreshRoleView() would be wrong here: it would put the marker on the role's node or take it
    // off the map in the middle of the journey. The tick sets the position from the point returned
    // below.
    this.setUserData(next.regionCfgID);
    return next.fromPixelPoint;
  }
}
