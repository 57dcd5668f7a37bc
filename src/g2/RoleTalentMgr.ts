import { type Callback, call } from 'engine';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';

/** Talents, bought once. */
export class G2RoleTalentMgr extends Manager {
  init(): void {}

  active(talentID: number, complete: Callback = null): void {
    const onReply = () => {
      G2RoleMgr.inst().getMyRoleInfo()?.roleTalents.put(talentID);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_TALENT_ACTIVE, [talentID]);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_ROLE_TALENT_ACTIVE, { talentID }, onReply, { overlay: false });
  }
}
