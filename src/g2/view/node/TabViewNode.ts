import { Const } from 'g2/define/Const';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MapPanel } from 'g2/view/map/MapPanel';
import { G2WorldMgr } from 'g2/WorldMgr';
import { TabViewNodeUI } from 'ui/node/TabViewNodeUI';
import { NodeSceneView } from './tabviewnode/NodeSceneView';

/** The place where the role is, and the map over it. */
export class TabViewNode extends TabViewNodeUI {
  private readonly m_mapPanel = new MapPanel();
  private readonly m_nodeSceneView = this.m_nodeLayer.addChild(new NodeSceneView());

  constructor() {
    super();
    this.m_nodeSceneView.m_miniMapView.on('click', this, this.map_switch);
    this.on('display', this, () => G2ViewMgr.inst().consumeDirectSignal(Const.DIRECT_SIGNAL_TAB_NODE));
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
}
