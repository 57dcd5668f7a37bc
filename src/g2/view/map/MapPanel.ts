import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2WorldMgr } from 'g2/WorldMgr';
import { MapPanelUI } from 'ui/map/MapPanelUI';
import { MapRegionView } from './MapRegionView';
import { MapWorldView } from './MapWorldView';

/** On a slow line the places stand on it before the picture of their region comes. */
const GROUND = '#8c7a55';

/** The map: a world with its regions, or one region with its nodes. It closes when the role has come to a node or a camp. */
export class MapPanel extends MapPanelUI {
  static readonly MAP_LEVEL_UNKNOWN = 0;
  static readonly MAP_LEVEL_WORLD = 1;
  static readonly MAP_LEVEL_REGION = 2;
  static readonly MAP_LEVEL_MAX = MapPanel.MAP_LEVEL_REGION;

  private m_mapLevel = MapPanel.MAP_LEVEL_UNKNOWN;
  /** Views by level, the first one being 1. While hidden they keep their content. */
  private readonly m_mapViews = [new MapWorldView(), new MapRegionView()] as const;
  private readonly m_nameX = this.ui_nameImg.x;

  constructor() {
    super();
    this.ui_ground.graphics.drawRect(0, 0, this.width, this.height, GROUND);
    const [worldView, regionView] = this.m_mapViews;
    worldView.on(MapWorldView.EVENT_REGION_CLICK, this, this.onRegionClick);
    regionView.on(MapRegionView.EVENT_REGION_TURN, this, this.refreshBtnView);
    this.ui_worldBtn.on('click', this, this.onWroldBtnClick);
    this.m_closeBtn.on('click', this, this.onCloseBtnClick);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_ENTER_NODE, this.removeSelf);
    this.listen(hub, G2EventMgr.EVENT_ID_HOME_BACK, this.removeSelf);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_ENTERED, this.removeSelf);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_ENTERED, this.removeSelf);
    this.listen(hub, G2EventMgr.EVENT_ID_CLOSE_MAP, this.removeSelf);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    if (G2CampMgr.inst().isInCamp()) return void this.removeSelf(); // the role has gone home meanwhile
    if (this.m_mapLevel !== MapPanel.MAP_LEVEL_UNKNOWN) return;
    const regionID = G2WorldMgr.inst().myRegionPos();
    if (regionID !== null) this.showRegion(regionID);
  }
  /** The panel also destroys the level that isn't on show. */
  override destroy(): void {
    for (const view of this.m_mapViews) view.destroy();
    super.destroy();
  }

  showWorld(worldID: number): void {
    this.show(MapPanel.MAP_LEVEL_WORLD, worldID);
  }
  showRegion(regionID: number): void {
    this.show(MapPanel.MAP_LEVEL_REGION, regionID);
  }
  /** Also draws a level anew that is on show already. */
  show(mapLevel: number, id: number): void {
    const next = this.__getMapView(mapLevel);
    if (!next) return Log.error(`MapPanel.show():can't find mapview with level:${mapLevel}`);
    this.__getMapView(this.m_mapLevel)?.removeSelf();
    this.m_mapLevel = mapLevel;
    next.setUserData(id);
    this.m_mapLayer.addChild(next);
    this.refreshBtnView();
  }
  private __getMapView(mapLevel: number): MapWorldView | MapRegionView | null {
    return this.m_mapViews[mapLevel - 1] ?? null;
  }
  private __getUserData(mapLevel: number): number | null {
    return this.__getMapView(mapLevel)?.getUserData() ?? null;
  }

  refreshBtnView(): void {
    const isRegion = this.m_mapLevel === MapPanel.MAP_LEVEL_REGION;
    const id = this.__getUserData(this.m_mapLevel) ?? 0;
    const tables = G2DataMgr.inst();
    if (isRegion) {
      const region = tables.lookupRegion(id);
      if (!region) return Log.error(`MapPanel.refreshBtnView():can't find region config with id:${id}`);
      this.ui_name.text = TEXT(region.Name);
      this.ui_worldBtn.label = tables.lookupWorldName(region.WorldId);
    } else {
      this.ui_name.text = tables.lookupWorldName(id);
    }
    this.ui_worldBtn.visible = isRegion;
    this.ui_nameImg.x = isRegion ? this.m_nameX : this.ui_worldBtn.x;
  }

  /**
   * Goes a level up or down. A journey may have turned the region view since the panel showed it: the way up begins at
   * its present region.
   */
  private __moveLevel(step: number): void {
    const level = Math.min(Math.max(MapPanel.MAP_LEVEL_WORLD, this.m_mapLevel + step), MapPanel.MAP_LEVEL_MAX);
    const regionID = this.__getUserData(MapPanel.MAP_LEVEL_REGION) ?? 0;
    if (level === MapPanel.MAP_LEVEL_REGION) return this.showRegion(regionID);
    const region = G2DataMgr.inst().lookupRegion(regionID);
    if (!region) return Log.error(`MapPanel.__moveLevel():can't find region config with id:${regionID}`);
    this.showWorld(region.WorldId);
  }

  private onWroldBtnClick(): void {
    this.__moveLevel(-1);
  }
  private onRegionClick(regionID: number): void {
    this.showRegion(regionID);
  }
  private onCloseBtnClick(): void {
    this.removeSelf();
    G2NodeMgr.inst().journey.resume();
  }
}
