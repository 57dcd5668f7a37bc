import type { InfoRoleZaijus } from './info/InfoRoleZaijus';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** Vehicles. */
export class G2ZaijuMgr extends Manager {
  init(): void {}

  getRoleZaijusInfo(): InfoRoleZaijus | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleZaijusInfo ?? null;
  }
}
