import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { TEXT } from 'g2/lang/LangMgr';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { NearRolesDialogUI } from 'ui/near_roles/NearRolesDialogUI';
import { NearRoleItemView } from './NearRoleItemView';

const ROWS = { gapY: 15 };

/** Other players at the node, or those that a search by name has found. */
export class NearRolesDialog extends NearRolesDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_refreshBtn.on('click', this, this.onRefreshBtnClick);
    this.ui_findBtn.on('click', this, this.onFindBtnClick);
    this.on('display', this, this.refreshItemViews);
  }

  refreshItemViews(): void {
    const near = G2NodeMgr.inst().getNearRolesInfo();
    if (!near) Log.error('NearRolesDialog.refreshItemViews():null nearRolesInfo');
    const roles = near?.roles ?? [];
    this.ui_noneText.visible = !roles.length;
    fillList(this.ui_listView, ROWS, roles, role => {
      const row = new NearRoleItemView();
      row.setUserData(role);
      row.on('click', this, this.onItemViewClick, [role]);
      return row;
    });
  }

  onItemViewClick(role: InfoRoleBrief): void {
    G2RoleMgr.inst().showOtherRoleDialog(role);
  }
  onRefreshBtnClick(): void {
    G2NodeMgr.inst().nearRoles(() => this.refreshItemViews());
  }
  onFindBtnClick(): void {
    const name = this.m_roleNameInput.text;
    if (!name) return G2ViewMgr.inst().tip(TEXT('@C_NEARROLE_ONFIND'));
    G2NodeMgr.inst().findRole(name, () => this.refreshItemViews());
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.near_roles.NearRolesDialog', NearRolesDialog);
