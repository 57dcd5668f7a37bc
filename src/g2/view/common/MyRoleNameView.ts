import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { RoleNameView } from './RoleNameView';

/** The name of the player's own role. */
export class MyRoleNameView extends RoleNameView {
  constructor(fontSize?: number) {
    super(fontSize);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_PROPERTY_UPDATE, changes => {
      if (changes.get(Const.PROPERTY_PK)) this.refreshPKView();
    });
    this.on('display', this, () => {
      this.refreshNameView();
      this.refreshPKView();
    });
  }

  private refreshNameView(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('MyRoleNameView.__refreshNameView():null myRoleInfo.');
    this.setName(role.name);
  }
  private refreshPKView(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return Log.error('MyRoleNameView.__refreshPKView():null myRoleInfo.');
    this.setPK(role.getProperty(Const.PROPERTY_PK));
  }
}
