import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2FCMMgr } from 'g2/FCMMgr';
import { ifStillHere } from 'g2/game/ifStillHere';
import type { InfoCamp } from 'g2/info/InfoCamp';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CampMapPanel } from 'g2/view/camp/CampMapPanel';
import { CampSceneView } from 'g2/view/camp/CampSceneView';
import { MapPanel } from 'g2/view/map/MapPanel';
import { G2WorldMgr } from 'g2/WorldMgr';
import { TabViewNodeUI } from 'ui/node/TabViewNodeUI';
import { NodeSceneView } from './tabviewnode/NodeSceneView';

/** The place where the role is, and the map over it. */
export class TabViewNode extends TabViewNodeUI {
  private readonly m_mapPanel = new MapPanel();
  private readonly m_campMapPanel = new CampMapPanel();
  private readonly m_nodeSceneView = new NodeSceneView();
  private readonly m_campSceneView = new CampSceneView();
  /** The scene on show. */
  private m_currentDisplayView: NodeSceneView | CampSceneView | null = null;

  constructor() {
    super();
    this.m_nodeSceneView.m_miniMapView.on('click', this, this.map_switch);
    this.m_campSceneView.m_miniMapView.on('click', this, this.onCampMiniMapClick);
    this.ui_fcmBtn.on('click', this, this.onFCMBtnClick);
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_NODE_ENTERED, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_CAMP_ENTERED, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_ENTER_NODE, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_HOME_BACK, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_SMRZ_OK, this.refreshFCMBtnView);
    this.listen(hub, G2EventMgr.EVENT_ID_MSG_MAIN_VIEW_RELEASE, this.showMsgMainView);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  private onEnter(): void {
    this.showMsgMainView();
    G2NodeMgr.inst().journey.resume();
    this.refreshView();
    this.refreshFCMBtnView();
    G2ViewMgr.inst().consumeDirectSignal(Const.DIRECT_SIGNAL_TAB_NODE);
  }
  /** The chat strip is shared: the battle log has it at times. */
  private showMsgMainView(): void {
    G2MsgMgr.inst().showMainView(this.m_ctrlLayer, 197);
  }
  private onExit(): void {
    this.m_currentDisplayView?.removeSelf();
    this.m_currentDisplayView = null;
  }
  /** The tab also destroys scenes that aren't on show. */
  override destroy(): void {
    const { m_mapPanel, m_campMapPanel, m_nodeSceneView, m_campSceneView } = this;
    for (const view of [m_mapPanel, m_campMapPanel, m_nodeSceneView, m_campSceneView]) view.destroy();
    super.destroy();
  }

  /** Shows a camp or a node. While the role travels, the last scene stays. */
  refreshView(): void {
    const posType = G2RoleMgr.inst().getMyRolePosType();
    if (posType === Const.POS_TYPE_NONE) return;
    const scene = posType === Const.POS_TYPE_NODE ? this.m_nodeSceneView : this.m_campSceneView;
    if (scene === this.m_currentDisplayView) return;
    this.m_currentDisplayView?.removeSelf();
    this.m_currentDisplayView = scene;
    this.m_nodeLayer.addChild(scene);
  }

  /** The button is for players whose time is limited until they give their real name. */
  refreshFCMBtnView(): void {
    this.ui_fcmBtn.visible = G2FCMMgr.inst().fcmEnable && !G2SMRZMgr.inst().isSMRZ();
  }
  onFCMBtnClick(): void {
    G2FCMMgr.inst().showInfoDialog();
  }

  map_switch(): void {
    if (this.m_mapPanel.displayedInStage) this.map_hide();
    else this.map_show();
  }
  map_show(): void {
    const regionID = G2WorldMgr.inst().myRegionPos();
    if (regionID === null) return; // the role is travelling
    this.m_mapPanel.showRegion(regionID);
    this.m_mapPH.addChild(this.m_mapPanel);
  }
  map_hide(): void {
    this.m_mapPanel.removeSelf();
  }

  /** The map stays closed while the role rests in a piece of furniture. */
  onCampMiniMapClick(): void {
    const posType = G2RoleMgr.inst().getMyRolePosType();
    if (posType !== Const.POS_TYPE_CAMP)
      return Log.error(`TabViewNode.onCampMiniMapClick():invalid posType:${posType}`);
    G2CampMgr.inst().loadCamp(ifStillHere((camp: InfoCamp) => this.showCampMap(camp)));
  }
  showCampMap(camp: InfoCamp): void {
    this.m_campMapPanel.showCamp(camp);
    this.m_mapPH.addChild(this.m_campMapPanel);
  }
}
