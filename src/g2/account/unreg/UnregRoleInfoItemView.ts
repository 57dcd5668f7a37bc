import { GErrors } from 'g/define/GErrors';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import type { InfoUnregRole } from 'g2/account/InfoUnregRole';
import { G2DataMgr } from 'g2/DataMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { UnregRoleInfoItemViewUI } from 'ui/account/unreg/UnregRoleInfoItemViewUI';

/** A role of the account that is to be deleted. */
export class UnregRoleInfoItemView extends UnregRoleInfoItemViewUI {
  private m_role: InfoUnregRole | null = null;

  get Userdata(): InfoUnregRole | null {
    return this.m_role;
  }
  set Userdata(role: InfoUnregRole) {
    this.m_role = role;
    this.ui_serverNameLabel.text = G2AccountMgr.inst().getGameListInfo()?.getGameNameByID(role.gameID) ?? '???';
    this.ui_roleNameLabel.text = role.roleName;
    this.ui_roleLevelLabel.text = role.roleLV;
    const error = G2AccountMgr.inst().checkUnregRole(role);
    const isReady = error === GErrors.OK;
    this.ui_roleStuta.color = isReady ? '#dad3c2' : '#ff4141';
    this.ui_roleStuta.text = isReady ? TEXT('@C_UNREGROLEINFOITEMVIEW_OK') : G2DataMgr.inst().errorMsg(error);
  }
}
