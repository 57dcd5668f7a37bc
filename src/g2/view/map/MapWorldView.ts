/*
 * Shows the regions of one world on a map and reports which of them was tapped. setUserData()
 * draws the background and the regions at once, and displaying the view draws them again and then
 * moves the camera to the role's own region. The view opens nothing itself: a tap leaves it as
 * EVENT_REGION_CLICK with the id of the region.
 */
import { Dictionary } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { MapView } from 'g2/view/common/MapView';
import { G2WorldMgr } from 'g2/WorldMgr';
import { MapWorldViewUI } from 'ui/map/MapWorldViewUI';
import { RegionNodeMapView } from './RegionNodeMapView';

/** A world with all regions that the role has found. */
export class MapWorldView extends MapWorldViewUI {
  /** Its argument is the id of the region that was tapped. */
  static readonly EVENT_REGION_CLICK = 'event_region_click';
  static readonly OBJ_LAYER_ID_REGION = 'region_obj_layer';

  /**
   * Not a child of the layer until refreshBgView() has found a world to install.
   */
  private readonly m_mapView = new MapView();
  private m_worldId: number | null = null;
  /**
   * The region views by region id, used to destroy them on the next refresh and to find the role's
   * own.
   */
  private readonly m_regionViews = new Dictionary<number, RegionNodeMapView>();

  constructor() {
    super();
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.refreshBgView();
    this.refreshRegionView();
    // Comes last, since it looks for the role's region among the views just made.
    this.setDefaultCamera();
  }

  setUserData(worldId: number): void {
    this.m_worldId = worldId;
    this.refreshBgView();
    this.refreshRegionView();
  }
  getUserData(): number | null {
    return this.m_worldId;
  }

  refreshBgView(): void {
    const world = this.m_worldId === null ? null : G2DataMgr.inst().lookupDic('World', this.m_worldId);
    // Without a known world the map keeps what it had.
    if (!world) return;
    const { width, height } = this.m_mapLayer;
    this.m_mapView.install(width, height, world.GridW, world.GridH, world.CellW, world.CellH, world.BgPath);
    // Runs on each refresh with the same view, which is therefore moved within its parent and not
    // added twice.
    this.m_mapLayer.addChild(this.m_mapView);
  }
  refreshRegionView(): void {
    // The old views are destroyed before the null check, so nothing is left over if no world is
    // set.
    for (const view of this.m_regionViews.values) view.destroy();
    this.m_regionViews.clear();
    if (this.m_worldId === null) return;
    const layer = this.m_mapView.createObjLayerIfNotExist(MapWorldView.OBJ_LAYER_ID_REGION);
    for (const regionId of G2WorldMgr.inst().getVisibleRegionIdArrayByWorldId(this.m_worldId)) {
      const view = new RegionNodeMapView();
      view.setUserData(regionId);
      view.on('click', this, this.onRegionClick, [view]);
      this.m_regionViews.set(regionId, layer.addChild(view));
    }
  }
  private setDefaultCamera(): void {
    // If the role is in another world, or its region isn't among the visible ones, there is no
    // view and the camera stays put.
    const own = this.m_regionViews.get(G2RoleMgr.inst().getMyRoleRegionID());
    if (own) this.m_mapView.setCameraCenter(own.x, own.y);
  }

  private onRegionClick(view: RegionNodeMapView): void {
    this.event(MapWorldView.EVENT_REGION_CLICK, [view.getUserData()]);
  }
}
