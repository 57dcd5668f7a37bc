import type { Unlock } from 'g2/data/rows/cells';
import { DRESS_UNLOCK_TYPE_CAP, DRESS_UNLOCK_TYPE_COST, WALLET_ID_CAP } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import { pay } from './camp/payment';
import { carryOut } from './programs';
import type { Role } from './role';
import { need } from './world';

/**
 * Pays for what a player unlocks: looks, clothes, vehicles. Things come from where the plan says, or without one out of
 * the bag. What is neither for caps nor for things comes by other ways.
 */
export function payToUnlock(
  role: Role,
  { UnlockType, UnlockCap, UnlockCost = '' }: Unlock,
  plan?: Messages['CissCost'] | null,
): void {
  if (UnlockType === DRESS_UNLOCK_TYPE_CAP) return carryOut(role, `UPDATE_WALLET:${WALLET_ID_CAP},${-UnlockCap}`);
  need(UnlockType === DRESS_UNLOCK_TYPE_COST);
  if (plan) pay(role, UnlockCost, plan);
  else carryOut(role, UnlockCost);
}
