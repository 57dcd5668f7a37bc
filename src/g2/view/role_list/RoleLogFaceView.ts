import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { RoleFaceView3 } from 'g2/view/common/RoleFaceView3';

interface RoleWithOutlook {
  getOutlook(): InfoOutlook;
}

/** The face of a role in logs. */
export class RoleLogFaceView extends RoleFaceView3 {
  static readonly WIDTH = 80;
  static readonly HEIGHT = 80;

  private m_userData: RoleWithOutlook | null = null;

  setUserData(role: RoleWithOutlook | null): void {
    this.m_userData = role;
    if (role) this.setOutlook(role.getOutlook());
  }
  getUserData(): RoleWithOutlook | null {
    return this.m_userData;
  }
}
