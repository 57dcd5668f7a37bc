import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { NodeMapViewUI } from 'ui/node/NodeMapViewUI';

/** Room around the texts of the plate. */
const PADDING = 13;

/** A place on the map of its region: its picture, its name, its lock, and the league that holds it. */
export class NodeMapView extends NodeMapViewUI {
  private m_userData: number | null = null;

  constructor() {
    super();
    this.m_icon.on('loaded', this, this.arrange);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_NODE_STATUS_UPDATE, this.onEventNodeStatusUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_TBATTLE_NODE_OCCUPY_UPDATE, this.onEventOccupyUpdate);
  }

  setUserData(nodeID: number): void {
    this.m_userData = nodeID;
    this.name = `node${nodeID}`;
    this.refreshView();
    this.refreshOccupyView();
  }
  getUserData(): number | null {
    return this.m_userData;
  }

  refreshView(): void {
    const node = this.m_userData === null ? null : G2DataMgr.inst().lookupNode(this.m_userData);
    if (!node) return Log.error(`NodeMapView.refreshView():can't find node config with id:${this.m_userData}`);
    this.m_icon.skin = node.RegionIcon;
    this.arrange();

    const isLocked = G2NodeMgr.inst().getNodeStatus(node.ID) === Const.ROLE_NODE_STATUS_LOCKED;
    this.m_lock.visible = isLocked;
    this.m_name.text = TEXT(node.Name);
    this.m_name.color = isLocked ? '#6b6b6b' : '#FFFFFF';
    this.fitPlate();
  }
  refreshOccupyView(): void {
    if (this.m_userData === null) return Log.error('NodeMapView.refreshOccupyView():null userData');
    const occupy = G2TBattleMgr.inst().lookupOccupy(this.m_userData);
    this.ui_tbattleOccupy.visible = !!occupy;
    if (occupy) this.ui_tbattleOccupy.text = `[${occupy.leagueName}]`;
    this.fitPlate();
  }
  private arrange(): void {
    const { width, height } = this.m_icon;
    this.size(width, height);
    this.ui_bg.pos(width / 2, height + 5);
    this.m_lock.pos(width - 10, height - 10);
  }
  private fitPlate(): void {
    const { ui_bg: plate, m_name: name, ui_tbattleOccupy: league } = this;
    plate.width = Math.max(name.width, league.visible ? league.width : 0) + 2 * PADDING;
    plate.height = league.visible ? 64 : 37;
    name.x = league.x = plate.width / 2;
  }

  private onEventNodeStatusUpdate(nodeID: number): void {
    if (nodeID === this.m_userData) this.setUserData(nodeID);
  }
  private onEventOccupyUpdate(nodeID: number): void {
    if (nodeID === this.m_userData) this.refreshOccupyView();
  }
}
