import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { RoleTalentIconViewUI } from 'ui/node/role/RoleTalentIconViewUI';

/** A talent, under a lock until the role has bought it. */
export class RoleTalentIconView extends RoleTalentIconViewUI {
  private m_userData = 0;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_TALENT_ACTIVE, id => {
      if (id === this.m_userData) this.refreshView();
    });
  }
  setUserData(talentID: number): void {
    this.m_userData = talentID;
    this.refreshView();
  }
  refreshView(): void {
    const row = G2DataMgr.inst().lookupRoleTalent(this.m_userData);
    if (!row) return Log.error(`RoleTalentIconView.refreshView():can't find talent config with id:${this.m_userData}`);
    this.ui_icon.skin = `talent/${row.Icon}`;
    this.ui_lock.visible = !G2RoleMgr.inst().getMyRoleInfo()?.roleTalents.contain(row.ID);
  }
}
