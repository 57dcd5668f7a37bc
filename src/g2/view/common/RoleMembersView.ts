import { View } from 'engine';
import { Log } from 'g/common/Log';
import { type NamedRole, RoleFaceView2 } from './RoleFaceView2';

const GAP = 10;

/** The faces of a team in a row, with their names. Five of them fill it. */
export class RoleMembersView extends View {
  private m_userData: readonly NamedRole[] | null = null;
  private m_faceViews: RoleFaceView2[] = [];

  constructor() {
    super();
    this.size(510, 94);
  }

  setUserData(roles: readonly NamedRole[] | null): void {
    this.m_userData = roles;
    this.refreshView();
  }
  getUserData(): readonly NamedRole[] | null {
    return this.m_userData;
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('RoleMembersView.refreshView():null userData.');
    for (const face of this.m_faceViews) face.destroy();
    this.m_faceViews = this.m_userData.map((role, i) => {
      const face = this.addChild(new RoleFaceView2(['FACE']));
      face.x = i * (face.width + GAP);
      face.setUserData(role);
      return face;
    });
  }
}
