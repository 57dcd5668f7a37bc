import { Log } from 'g/common/Log';
import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';
import { showRole } from 'g2/view/common/showRole';
import { NearRoleItemViewUI } from 'ui/near_roles/NearRoleItemViewUI';

export class NearRoleItemView extends NearRoleItemViewUI {
  readonly m_faceView = this.m_facePH.addChild(new RoleFaceView1());
  private m_userData: InfoRoleBrief | null = null;

  setUserData(role: InfoRoleBrief): void {
    this.m_userData = role;
    this.refreshView();
  }
  getUserData(): InfoRoleBrief | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('NearRoleItemView.refreshView():null userData');
    showRole(this, this.m_userData);
    const { leagueName } = this.m_userData;
    this.ui_leagueName.text = leagueName ? TEXT_F('@C_NEARROLE_REFRESH2', leagueName) : TEXT('@C_NEARROLE_REFRESH');
  }
}
