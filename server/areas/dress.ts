// Clothes for looks: which a role has unlocked, and what it shows in their place.
import { DRESS_LOCKED, DRESS_UNLOCKED, SLOT_DISPLAY_EQUIP, SLOT_DISPLAY_HIDE } from 'g2/define/constants';
import type { Area } from '../area';
import { fromPairs, toPairs } from '../pairs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { payToUnlock } from '../unlocking';
import { need, needRow, stateOf } from '../world';
import { planOf, wornNow } from './equips';

const dressOf = stateOf((_role: Role) => ({
  unlocked: new Set<number>(),
  /** Slot -> dress, `SLOT_DISPLAY_EQUIP` or `SLOT_DISPLAY_HIDE`. */
  shown: new Map<number, number>(),
}));

/** The part of a role's wardrobe that others see. */
export function looksOf(role: Role) {
  const { selectWeapon, selectSpecialWeapon } = planOf(role);
  const equipCfgIds = wornNow(role).map(({ configId }) => configId);
  return { equipCfgIds, selectWeapon, specialWeapon: selectSpecialWeapon, dress: toPairs(dressOf(role).shown) };
}

export function showDress(role: Role, dressIDs: readonly number[]): void {
  const { unlocked, shown } = dressOf(role);
  for (const { ID, Slot } of dressIDs.map(id => needRow('Dress', id))) {
    unlocked.add(ID);
    shown.set(Slot, ID);
  }
}

function unlock(role: Role, dressID: number): void {
  const { unlocked } = dressOf(role);
  if (unlocked.has(dressID)) return;
  unlocked.add(dressID);
  role.push('NET_PUSH_DRESS_LOCK_STATUS_UPDATE', {
    dressID,
    oldLockStatus: DRESS_LOCKED,
    newLockStatus: DRESS_UNLOCKED,
  });
}

export const dress: Area = {
  requests: {
    NET_RPC_DRESS_PUTON({ role }, { dress }) {
      const { unlocked, shown } = dressOf(role);
      const choices = fromPairs(dress);
      const isAllowed = ([slot, id]: number[]) =>
        rows('Game')[0].DressSlots.includes(slot) &&
        ([SLOT_DISPLAY_EQUIP, SLOT_DISPLAY_HIDE].includes(id) ||
          (unlocked.has(id) && lookup('Dress', id)?.Slot === slot));
      need(choices.every(isAllowed));
      for (const [slot, id] of choices) shown.set(slot, id);
      role.push('NET_PUSH_DRESS_EQUIPS_UPDATE', { equips: dress });
    },
    NET_RPC_DRESS_UNLOCK({ role }, { dressID }) {
      if (payToUnlock(role, dressOf(role).unlocked, needRow('Dress', dressID))) unlock(role, dressID);
    },
  },

  commands: {
    /** "DRESS_UNLOCK:10010" */
    DRESS_UNLOCK(role, calls) {
      const ids = calls.map(([id]) => needRow('Dress', Number(id)).ID);
      return () => {
        for (const id of ids) unlock(role, id);
      };
    },
  },

  brief: looksOf,
  roleInfo: role => ({
    dress: {
      dressStatus: [...dressOf(role).unlocked].flatMap(id => [id, DRESS_UNLOCKED]),
      dressEquips: toPairs(dressOf(role).shown),
    },
  }),
};
