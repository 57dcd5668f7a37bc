import { Log } from 'g/common/Log';
import type { InfoOutlook } from 'g2/info/InfoOutlook';
import { RoleFaceView2UI } from 'ui/common/RoleFaceView2UI';
import { RoleFaceView1 } from './RoleFaceView1';

/** Any record of a role with a look and a name. */
export interface NamedRole {
  name: string;
  getOutlook(): InfoOutlook;
}

/** Height of a name that fits into one line. */
const ONE_LINE = 23;

/** A small face with the role's name under it. */
export class RoleFaceView2 extends RoleFaceView2UI {
  private m_faceView: RoleFaceView1;
  private m_userData: NamedRole | null = null;

  constructor(tags: readonly string[] | null = null) {
    super();
    const { width, height } = this.ui_facePH;
    this.m_faceView = this.ui_facePH.addChild(new RoleFaceView1(tags).pos(width / 2, height / 2));
    this.m_faceView.anchorX = this.m_faceView.anchorY = 0.5;
    this.m_faceView.scaleX = this.m_faceView.scaleY = 0.8;
  }

  setUserData(role: NamedRole | null): void {
    this.m_userData = role;
    this.refreshView();
  }
  getUserData(): NamedRole | null {
    return this.m_userData;
  }
  refreshView(): void {
    if (!this.m_userData) return Log.error('RoleFaceView2.refreshView():null userData');
    this.m_faceView.setOutlook(this.m_userData.getOutlook());
    this.showName(this.m_userData.name);
  }
  /** A long name takes two lines of a smaller size. */
  private showName(name: string): void {
    const { ui_name, ui_nameBg } = this;
    ui_name.text = name;
    ui_name.fontSize = 18;
    if (ui_name.height > ONE_LINE) ui_name.fontSize = 15;
    ui_nameBg.height = ui_name.height + 2;
    ui_nameBg.y = ui_name.y = this.height - ui_nameBg.height;
  }
}
