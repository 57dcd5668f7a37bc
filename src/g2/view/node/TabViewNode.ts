import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2Theme } from 'g2/Theme';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MapPanel } from 'g2/view/map/MapPanel';
import { G2WorldMgr } from 'g2/WorldMgr';
import { TabViewNodeUI } from 'ui/node/TabViewNodeUI';
import { textColor } from 'ui/textColor';
import { NodeSceneView } from './tabviewnode/NodeSceneView';

/** The place where the role is, with a few words about it, and the map over both. */
export class TabViewNode extends TabViewNodeUI {
  private readonly m_mapPanel = new MapPanel();
  private readonly m_nodeSceneView = this.m_nodeLayer.addChild(new NodeSceneView());

  constructor() {
    super();
    this.m_nodeSceneView.m_miniMapView.on('click', this, this.map_switch);
    G2Theme.initHtmlDivElement(this.ui_placeDes);
    Object.assign(this.ui_placeDes.style, { fontSize: 24, color: textColor.label });
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ENTER_NODE, this.refreshPlace);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_WEATHER_UPDATE, this.refreshWeather);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    this.refreshPlace();
    this.refreshWeather();
    G2ViewMgr.inst().consumeDirectSignal(Const.DIRECT_SIGNAL_TAB_NODE);
  }
  /** A closed map belongs to the tab all the same. */
  override destroy(): void {
    this.m_mapPanel.destroy();
    super.destroy();
  }

  map_switch(): void {
    if (this.m_mapPanel.displayedInStage) this.map_hide();
    else this.map_show();
  }
  map_show(): void {
    const regionID = G2WorldMgr.inst().myRegionPos();
    if (regionID === null) return; // on the way
    this.m_mapPanel.showRegion(regionID);
    this.m_mapPH.addChild(this.m_mapPanel);
  }
  map_hide(): void {
    this.m_mapPanel.removeSelf();
  }

  private refreshPlace(): void {
    const node = G2DataMgr.inst().lookupNode(G2RoleMgr.inst().getMyRoleNodeID());
    if (!node) return; // on the way
    this.ui_placeName.text = TEXT(node.Name);
    this.ui_placeDes.innerHTML = TEXT(node.DesHTML);
  }
  private refreshWeather(): void {
    const weather = G2DataMgr.inst().lookupWeather(G2TimeWeatherMgr.inst().getCurrentWeather());
    this.ui_weatherDes.text = weather ? TEXT(weather.Des) : '';
  }
}
