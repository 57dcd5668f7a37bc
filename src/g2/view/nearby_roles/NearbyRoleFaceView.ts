import type { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { RoleFaceView1 } from 'g2/view/common/RoleFaceView1';

/** The face on another player's card. */
export class NearbyRoleFaceView extends RoleFaceView1 {
  static readonly WIDTH = 80;
  static readonly HEIGHT = 80;

  private m_userData: InfoRoleBrief | null = null;

  constructor() {
    super();
    this.scaleX = this.scaleY = 0.8;
  }

  setUserData(role: InfoRoleBrief): void {
    this.m_userData = role;
    this.refreshView();
  }
  getUserData(): InfoRoleBrief | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (this.m_userData) this.setOutlook(this.m_userData.getOutlook());
  }
}
