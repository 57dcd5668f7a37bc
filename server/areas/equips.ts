// The gear of roles: plans between which they switch, an item to throw, special weapons.
import {
  EQUIP_SLOT_BAG,
  EQUIP_SLOT_MAIN_WEAPON,
  EQUIP_SLOT_SUB_WEAPON,
  getItemCfgIDBase,
  PROPERTY_BAG_CAP,
} from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { fromPairs } from '../pairs';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, needRow, stateOf } from '../world';
import { editBag, type Item, itemOf, itemsOf, makeItem, removeStacks } from './bag';
import { roleLv } from './knowledge';

type Change = Messages['EquipPlanSlotUpdate'];
const [ON, OFF] = [1, 2];

/** The gear of a new role. */
const FIRST_GEAR = [10003, 10701];
const FIRST_THROWN = 80001;
/** Raw units of durability that each piece loses in a fight. */
const WEAR = 200;
export const WEAPON_SLOTS = [EQUIP_SLOT_MAIN_WEAPON, EQUIP_SLOT_SUB_WEAPON];

const emptyPlan = () => ({
  /** Slot -> item. */
  slots: new Map<number, string>(),
  throwSlot: 0,
  autoThrow: false,
  selectWeapon: EQUIP_SLOT_MAIN_WEAPON,
  selectSpecialWeapon: 0,
  autoSpecialWeapon: false,
});

const equipsOf = stateOf((_role: Role) => {
  const plans = Array.from({ length: rows('Game')[0].EquipPlanMax }, emptyPlan);
  const items = FIRST_GEAR.map(kind => makeItem(kind, 1));
  for (const item of items) plans[0].slots.set(gearRow(item).Slot, item.id);
  plans[0].throwSlot = FIRST_THROWN;
  return {
    /** All gear in any plan. */
    items: new Map(items.map(item => [item.id, item])),
    plans,
    /** The slot that all plans share: the bag on the back. */
    shared: new Map<number, string>(),
    selected: 0,
    specialWeapons: new Set<number>(),
  };
});

export const planOf = (role: Role) => equipsOf(role).plans[equipsOf(role).selected];

export const gearRow = ({ configId }: Pick<Item, 'configId'>) => needRow('ItemEquip', getItemCfgIDBase(configId));

/** A piece of worn gear, or a stack of the bag. */
export const heldItem = (role: Role, id: string): Item => equipsOf(role).items.get(id) ?? itemOf(role, id);

export function wornIn(role: Role, slot: number): Item | undefined {
  return equipsOf(role).items.get(slotsFor(role, slot).get(slot) ?? '');
}
/** All gear of the selected plan, and the bag. */
export function wornNow(role: Role): Item[] {
  const slots = [...planOf(role).slots.keys(), EQUIP_SLOT_BAG];
  return slots.map(slot => wornIn(role, slot)).filter(item => item !== undefined);
}

/** Dresses strangers. */
export function wear(role: Role, kinds: number[]): void {
  for (const item of kinds.map(kind => makeItem(kind, 1))) {
    equipsOf(role).items.set(item.id, item);
    slotsFor(role, gearRow(item).Slot).set(gearRow(item).Slot, item.id);
  }
}

export const isBroken = (item: Item) => gearRow(item).MaxDurability > 0 && item.durability <= 0;

/** Pairs of a piece's bonuses: its own properties, then those of its parts. */
export function givenBy(item: Item | undefined): number[] {
  if (!item || isBroken(item)) return [];
  const parts = fromPairs(item.embeds).map(([, part]) => getItemCfgIDBase(part));
  return [...item.properties, ...parts.flatMap(part => lookup('ItemEmbedPart', part)!.Property)];
}
/** Gear that counts now: of two weapons only the one in hand. */
export function gearInUse(role: Role): Item[] {
  const { selectWeapon } = planOf(role);
  return wornNow(role).filter(item => {
    const { Slot } = gearRow(item);
    return Slot === selectWeapon || !WEAPON_SLOTS.includes(Slot);
  });
}

export function setDurability(role: Role, item: Item, newDurability: number): void {
  const oldDurability = item.durability;
  item.durability = newDurability;
  role.push('NET_PUSH_ITEM_DURABILITY_UPDATE', { itemID: item.id, oldDurability, newDurability });
}
/** Wears gear down after a fight. */
export function wearDown(role: Role): void {
  for (const item of wornNow(role)) {
    if (item.durability > 0) setDurability(role, item, Math.max(0, item.durability - WEAR));
  }
}

// Putting on and taking off

function slotsFor(role: Role, slot: number, planIdx = equipsOf(role).selected): Map<number, string> {
  const { plans, shared } = equipsOf(role);
  return slot === EQUIP_SLOT_BAG ? shared : plans[planIdx].slots;
}
/** Steps that take a piece out of some of its plans. With the last plan it goes back to the bag. */
function takenOff(role: Role, itemID: string, planIndices: number[]): Change[] {
  const isLeft = plansWith(role, itemID).length > planIndices.length;
  const last = planIndices.length - 1;
  return planIndices.map((planIdx, i) => ({ planIdx, itemID, op: OFF, isEIM: !isLeft && i === last }));
}
function plansWith(role: Role, itemID: string): number[] {
  const { plans, shared, selected } = equipsOf(role);
  if ([...shared.values()].includes(itemID)) return [selected];
  return [...plans.keys()].filter(planIdx => [...plans[planIdx].slots.values()].includes(itemID));
}

const roomIn = (item: Item) => new Map(fromPairs(givenBy(item))).get(PROPERTY_BAG_CAP) ?? 0;

/** Refuses a smaller bag that wouldn't hold everything: the rest would be out of the player's sight. */
function needRoom(role: Role, records: Change[], pieces: Map<string, Item>): void {
  let [lost, stacks] = [0, itemsOf(role).length];
  for (const { itemID, op, isEIM } of records) {
    const sign = op === OFF ? 1 : -1;
    lost += sign * roomIn(pieces.get(itemID)!);
    if (isEIM) stacks += sign;
  }
  const places = (role.properties.get(PROPERTY_BAG_CAP) ?? 0) - lost;
  need(lost <= 0 || stacks <= places, 'ERR_BAG_INSUFFICIENT_SPACE');
}
/**
 * Changes all of it, or nothing when the bag has no room. The client looks for new gear in its bag, so it hears of the
 * gear first.
 */
function change(role: Role, records: Change[]): void {
  const { items } = equipsOf(role);
  const pieces = new Map(records.map(({ itemID }) => [itemID, heldItem(role, itemID)]));
  const moved = records.filter(({ isEIM }) => isEIM);
  needRoom(role, records, pieces);
  const moveItems = editBag(role, 0, stacks => {
    for (const { itemID, op } of moved) {
      if (op === ON) removeStacks(stacks, [itemID]);
      else stacks.push(pieces.get(itemID)!);
    }
  });
  for (const { planIdx, itemID, op, isEIM } of records) {
    const { Slot } = gearRow(pieces.get(itemID)!);
    if (op === ON) slotsFor(role, Slot, planIdx).set(Slot, itemID);
    else slotsFor(role, Slot, planIdx).delete(Slot);
    if (isEIM && op === ON) items.set(itemID, pieces.get(itemID)!);
    else if (isEIM) items.delete(itemID);
  }
  role.push('NET_PUSH_EQUIP_PLAN_SLOT_UPDATE', { records });
  if (moved.length) moveItems();
}

export const equips: Area = {
  requests: {
    NET_RPC_EQUIP_SWITCH_PLAN({ role }, { selectedPlan }) {
      need(equipsOf(role).plans[selectedPlan]);
      equipsOf(role).selected = selectedPlan;
    },
    NET_RPC_EQUIP_PUTON({ role }, { itemID }) {
      const { items, selected } = equipsOf(role);
      const { Slot, EquipLvLimit } = gearRow(heldItem(role, itemID));
      need(roleLv(role) >= EquipLvLimit, 'ERR_EQUIP_LV_LIMIT');
      const old = wornIn(role, Slot)?.id;
      if (old === itemID) return;
      change(role, [
        ...(old ? takenOff(role, old, [selected]) : []),
        { planIdx: selected, itemID, op: ON, isEIM: !items.has(itemID) },
      ]);
    },
    NET_RPC_EQUIP_TAKEOFF({ role }, { slot }) {
      const worn = wornIn(role, slot);
      if (worn) change(role, takenOff(role, worn.id, [equipsOf(role).selected]));
    },
    NET_RPC_EQUIP_TAKEOFF_ALL({ role }, { itemID }) {
      const planIndices = plansWith(role, itemID);
      if (planIndices.length) change(role, takenOff(role, itemID, planIndices));
    },

    NET_RPC_EQUIP_SET_SELECT_WEAPON({ role }, { selectWeapon }) {
      need(WEAPON_SLOTS.includes(selectWeapon));
      const oldSelectWeapon = planOf(role).selectWeapon;
      planOf(role).selectWeapon = selectWeapon;
      const planIdx = equipsOf(role).selected;
      role.push('NET_PUSH_EQUIP_PLAN_SELECT_WEAPON_UPDATE', {
        planIdx,
        oldSelectWeapon,
        newSelectWeapon: selectWeapon,
      });
    },
    NET_RPC_EQUIP_SET_THROW_SLOT({ role }, { itemCfgID }) {
      need(!itemCfgID || rows('ItemThrow').some(({ ID }) => ID === itemCfgID));
      planOf(role).throwSlot = itemCfgID;
    },
    NET_RPC_EQUIP_SET_AUTO_THROW({ role }, { autoThrow }) {
      planOf(role).autoThrow = autoThrow;
      role.push('NET_PUSH_EQUIP_PLAN_AUTO_THROW_UPDATE', { planIdx: equipsOf(role).selected, autoThrow });
    },

    NET_RPC_EQUIP_UNLOCK_SPECIAL_WEAPON({ role }, { specialWeaponCfgID }) {
      const { UnlockCost = '' } = needRow('SpecialWeapon', specialWeaponCfgID);
      const { specialWeapons } = equipsOf(role);
      if (specialWeapons.has(specialWeaponCfgID)) return; // the second of two quick taps
      carryOut(role, UnlockCost);
      specialWeapons.add(specialWeaponCfgID);
      role.push('NET_PUSH_EQUIP_SPECIAL_WEAPON_UNLOCK', { specialWeaponCfgID });
    },
    NET_RPC_EQUIP_SET_SPECIAL_WEAPON({ role }, { specialWeaponCfgID }) {
      need(!specialWeaponCfgID || equipsOf(role).specialWeapons.has(specialWeaponCfgID));
      planOf(role).selectSpecialWeapon = specialWeaponCfgID;
    },
    NET_RPC_EQUIP_SET_AUTO_SPECIAL_WEAPON({ role }, { auto }) {
      planOf(role).autoSpecialWeapon = auto;
      role.push('NET_PUSH_EQUIP_PLAN_AUTO_SPECIAL_WEAPON_UPDATE', { planIdx: equipsOf(role).selected, auto });
    },
  },

  commands: {
    /** "CHK_BAG_EQUIP:10002": such a thing lies in the bag or is worn. */
    CHK_BAG_EQUIP(role, calls) {
      const kinds = [...itemsOf(role), ...equipsOf(role).items.values()].map(({ configId }) =>
        getItemCfgIDBase(configId),
      );
      need(
        calls.every(([kind]) => kinds.includes(Number(kind))),
        'ERR_BAG_INSUFFICIENT_ITEM',
      );
      return () => {};
    },
  },

  roleInfo(role) {
    const { items, plans, shared, selected, specialWeapons } = equipsOf(role);
    return {
      selectWeapon: planOf(role).selectWeapon,
      equips: {
        equipedItems: [...items.values()],
        planIndices: [...plans.keys()],
        plans: plans.map(({ slots, ...plan }) => ({ equips: [...slots.values()], ...plan })),
        equipedBag: shared.get(EQUIP_SLOT_BAG) ?? '',
        selectedPlan: selected,
        unlockSpecialWeaponIds: [...specialWeapons],
      },
    };
  },
};
