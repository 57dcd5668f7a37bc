import type { InfoItem } from './info/InfoItem';
import type { InfoRoleEquips } from './info/InfoRoleEquips';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** Worn gear and its plans. */
export class G2EquipMgr extends Manager {
  init(): void {}

  getRoleEquipsInfo(): InfoRoleEquips | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleEquipsInfo ?? null;
  }
  queryItem(itemID: string): InfoItem | null {
    return this.getRoleEquipsInfo()?.equipedItems.get(itemID) ?? null;
  }
  isEquipedInAnyPlan(itemID: string): boolean {
    return this.queryItem(itemID) !== null;
  }
}
