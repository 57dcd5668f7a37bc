import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { InfoNearbyCampRecord } from 'g2/info/InfoNearbyCampRecord';
import { G2RoleMgr } from 'g2/RoleMgr';
import { NearbyCampMineUI } from 'ui/camp/NearbyCampMineUI';
import { NearbyCampRecordView } from './NearbyCampRecordView';

/** The player's own camp at this node, or the ways to get one. */
export class NearbyCampMineView extends NearbyCampMineUI {
  private readonly m_recordView = this.m_has.addChild(new NearbyCampRecordView());

  constructor() {
    super();
    this.ui_createBtn.on('click', this, this.onCreateBtnClick);
    this.ui_moveBtn.on('click', this, this.onMoveBtnClick);
  }

  setUserData(record: InfoNearbyCampRecord | null): void {
    this.m_has.visible = !!record;
    this.m_none.visible = !record;
    if (record) this.m_recordView.setUserData(record);
    else this.refreshMoveView();
  }
  private refreshMoveView(): void {
    this.ui_moveBtn.visible = this.m_moveInNotallowLabel.visible = false;
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    if (!nodeID) return Log.error(`NearbyCampMineView.refresh():invalid nodeID:${nodeID}`);
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`NearbyCampMineView.refresh():can't find node config with id:${nodeID}`);
    this.ui_moveBtn.visible = node.CanMoveIn;
    this.m_moveInNotallowLabel.visible = !node.CanMoveIn;
  }

  onCreateBtnClick(): void {
    const nodeID = G2CampMgr.inst().getNearbyCampInfo()?.getNodeID();
    if (nodeID) G2CampMgr.inst().showCreateCampDialog(nodeID);
  }
  onMoveBtnClick(): void {
    G2CampMgr.inst().showCampMoveSelectDialog();
  }
}
