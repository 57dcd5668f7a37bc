import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoCampBrief } from 'g2/info/InfoCampBrief';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { CampMoveSelectItemUI } from 'ui/camp/CampMoveSelectItemUI';

export class CampMoveSelectItemView extends CampMoveSelectItemUI {
  private m_userData!: InfoCampBrief;

  constructor() {
    super();
    this.ui_moveBtn.on('click', this, this.onMoveBtnClick);
  }

  setUserData(camp: InfoCampBrief): void {
    this.m_userData = camp;
    this.refreshView();
  }
  getUserData(): InfoCampBrief {
    return this.m_userData;
  }
  refreshView(): void {
    this.ui_name.text = this.m_userData.getName();
    this.m_pic.skin = G2DataMgr.inst().lookupCampNodeSkin(this.m_userData.initCampNodeSkinID)?.Thumb ?? '';
  }

  onMoveBtnClick(): void {
    const ids = [this.m_userData.getNodeID(), G2RoleMgr.inst().getMyRoleNodeID()];
    const nodes = ids.map(id => G2DataMgr.inst().lookupNode(id));
    const missing = nodes.indexOf(null);
    if (missing >= 0) {
      return Log.error(`CampMoveSelectItemView.onMoveBtnClick():can't find node config with id:${ids[missing]}`);
    }
    const question = TEXT_F('@C_CAMPMOVESELECT_SHOWCONFIRM', ...nodes.map(node => TEXT(node!.Name)));
    const [title, yes, no] = ['@C_CONFIRM_TITLE', '@C_CONFIRM_SURE', '@C_CONFIRM_CANCAL'].map(id => TEXT(id));
    const answer = (selection: boolean) => this.onMoveBtnClickConfirm(selection);
    G2ViewMgr.inst().showConfirmDialog(title, question, yes, no, null, answer);
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, 3);
  }
  onMoveBtnClickConfirm(selection: boolean): void {
    if (!selection) return;
    G2CampMgr.inst().move(this.m_userData.getCampID(), G2RoleMgr.inst().getMyRoleNodeID(), () => {
      G2ViewMgr.inst().tip(TEXT('@C_CAMPMAP_ONMOVEBTN'));
      G2ViewMgr.inst().closeAllDialog();
    });
  }
}
