import type { Unlock, WithID } from 'g2/data/rows/cells';
import {
  DRESS_UNLOCK_TYPE_CAP,
  DRESS_UNLOCK_TYPE_COST,
  DRESS_UNLOCK_TYPE_TOTAL_RECHARGE,
  WALLET_ID_CAP,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { pay } from './camp/payment';
import { carryOut } from './programs';
import type { Role } from './role';
import { rows } from './tables';
import { need, needRow } from './world';

/**
 * Pays for a look, dress or vehicle that a player unlocks. Items come from the plan, or without one out of the bag.
 * Things that neither caps nor items can pay come in other ways. Returns false when the role owns it already: that was
 * the second of two quick taps.
 */
export function payToUnlock(
  role: Role,
  owned: { has(id: number): boolean },
  { ID, UnlockType, UnlockCap, UnlockCost = '' }: Unlock & WithID,
  plan?: Messages['CissCost'] | null,
): boolean {
  if (owned.has(ID)) return false;
  const isForCaps = UnlockType === DRESS_UNLOCK_TYPE_CAP;
  need(isForCaps || UnlockType === DRESS_UNLOCK_TYPE_COST);
  const cost = isForCaps ? `UPDATE_WALLET:${WALLET_ID_CAP},${-UnlockCap}` : UnlockCost;
  if (plan) pay(role, cost, plan);
  else carryOut(role, cost);
  return true;
}

/** Unlocks clothes and vehicles that belong to a total of payments, when the role reaches it. */
export function unlockByPayments(role: Role, total: number): void {
  const isReached = ({ UnlockType, UnlockTotalRecharge }: Unlock) =>
    UnlockType === DRESS_UNLOCK_TYPE_TOTAL_RECHARGE &&
    needRow('TotalRecharge', UnlockTotalRecharge).TotalRecharge <= total;
  const clothes = rows('Dress').filter(isReached);
  const vehicles = rows('Zaiju').filter(isReached);
  const unlocks = [...clothes.map(({ ID }) => `DRESS_UNLOCK:${ID}`), ...vehicles.map(({ ID }) => `ZAIJU_UNLOCK:${ID}`)];
  carryOut(role, unlocks.join(';'));
}
