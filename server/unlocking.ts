import type { Unlock, WithID } from 'g2/data/rows/cells';
import { DRESS_UNLOCK_TYPE_CAP, DRESS_UNLOCK_TYPE_COST, WALLET_ID_CAP } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { pay } from './camp/payment';
import { carryOut } from './programs';
import type { Role } from './role';
import { need } from './world';

/**
 * Pays for what a player unlocks: looks, clothes, vehicles. Things come from where the plan says, or without one out of
 * the bag. What is neither for caps nor for things comes by other ways. False for what the role owns already: that was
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
