import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { Manager } from './Manager';
import { G2RoleMgr } from './RoleMgr';

/** Battles of leagues for territory. */
export class G2TBattleMgr extends Manager {
  init(): void {}

  installTBattleBriefs(_message: Messages['TBattles']): void {}
  /** Which league holds which node. */
  installTBattleOccupies(_message: Messages['TBattleOccupies']): void {}

  /** The role's own part: one of `TBATTLE_ROLE_STATUS_...`. */
  getRoleStatus(): number {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleTBattleInfo.status ?? Const.TBATTLE_ROLE_STATUS_NONE;
  }
  /** The phase of a node's battle: one of `TBATTLE_STATUS_...`. */
  lookupStatus(_nodeID: number): number {
    return Const.TBATTLE_STATUS_NONE;
  }
  /** The league that holds a node; null for none. */
  lookupOccupy(_nodeID: number): { nodeID: number; leagueName: string } | null {
    return null;
  }
  /** Shows the dialog again in which the role's team prepares. */
  autoRecoverPrepareDialog(): void {}
}
