import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoCampBrief } from 'g2/info/InfoCampBrief';
import { G2RoleMgr } from 'g2/RoleMgr';
import { CampMoveSelectDialogUI } from 'ui/camp/CampMoveSelectDialogUI';
import { CampMoveSelectItemView } from './CampMoveSelectItemView';

const CAMPS = { gapY: 10 };

/** The player's camps elsewhere: one of them can come to the node where the role is. */
export class CampMoveSelectDialog extends CampMoveSelectDialogUI {
  private m_userData: readonly InfoCampBrief[] = [];

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_cancelBtn.on('click', this, this.close);
    this.on('display', this, this.onEnter);
  }

  setUserData(camps: readonly InfoCampBrief[]): void {
    this.m_userData = camps;
    this.refreshItemViews();
  }
  getUserData(): readonly InfoCampBrief[] {
    return this.m_userData;
  }
  onEnter(): void {
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, 2);
  }
  refreshItemViews(): void {
    const nodeID = G2RoleMgr.inst().getMyRoleNodeID();
    if (!nodeID) Log.error(`CampMoveSelectDialog.refreshItemViews():invalid nodeID:${nodeID}`);
    const elsewhere = nodeID ? this.m_userData.filter(camp => camp.getNodeID() !== nodeID) : [];
    fillList(this.ui_listView, CAMPS, elsewhere, camp => {
      const view = new CampMoveSelectItemView();
      view.setUserData(camp);
      return view;
    });
  }
}
registerView('g2.view.camp.CampMoveSelectDialog', CampMoveSelectDialog);
