// Buffs of the mist: found, bought and put on.
import {
  MIST_BUFF_TYPE_EQUIP,
  MIST_BUFF_TYPE_PET,
  MIST_BUFF_TYPE_SKILL,
  PROPERTY_HP,
  SKILL_SLOT_MAX,
  SKILL_SLOT_START,
} from 'g2/define/constants';
import { MistConst } from 'g2/mist/MistConst';
import { lookup, rows } from '../tables';
import { need } from '../world';
import { buffRow, levelRow, levelsOf, numbersOf, special } from './numbers';
import { changePoints, draw, type Run, type Spot, setHealth } from './runs';

/**
 * How many buffs an offer holds for a gift and for the merchant; `offer` gives fewer when fewer
 * buffs can still rise.
 */
const [GIFTS, GOODS] = [3, 6];

/**
 * A buff that isn't held counts as level 0, so level + 1 is right for a new buff and for a rise
 * alike.
 */
const lvOf = ({ buffs }: Run, id: number) => buffs.get(id) ?? 0;
const canRise = (run: Run, id: number) => lvOf(run, id) < levelsOf(id).length;
/** Draws different buffs, none of them at its highest level already. */
function offer(run: Run, count: number): number[] {
  // `filter` makes a new list, so taking drawn buffs out of it below leaves the table whole.
  const left = rows('MistBuff').filter(({ ID }) => canRise(run, ID));
  return Array.from({ length: Math.min(count, left.length) }, () => {
    const one = draw(left, ({ Luck }) => Luck);
    left.splice(left.indexOf(one), 1);
    return one.ID;
  });
}

/** The buff that another one replaces: gear in the same place, or the former pet. */
function replacedBy(run: Run, id: number): number | undefined {
  // Other types, skills among them, replace nothing. A buff doesn't replace itself either, or a
  // rise in level would begin again at 1.
  const { Type } = buffRow(id);
  const placeOf = (buff: number) => lookup('ItemEquip', levelRow(buff, 1).EquipCfgID)?.Slot;
  return [...run.buffs.keys()].find(
    other =>
      other !== id &&
      buffRow(other).Type === Type &&
      (Type === MIST_BUFF_TYPE_PET || (Type === MIST_BUFF_TYPE_EQUIP && placeOf(other) === placeOf(id))),
  );
}
/**
 * Puts a buff on, or raises it by one level, and tells the client what changed. The old numbers
 * must be read before the replaced buff goes, or its loss wouldn't show in the comparison.
 */
function gain(run: Run, id: number, showNotifyDialog: boolean): void {
  const { role, buffs } = run;
  const before = numbersOf(run);
  const replaced = replacedBy(run, id);
  if (replaced) {
    buffs.delete(replaced);
    role.push('NET_PUSH_MIST_BUFF_UPDATE', { buffCfgID: replaced, buffLv: 0 });
  }
  const buffLv = lvOf(run, id) + 1;
  buffs.set(id, buffLv);
  role.push('NET_PUSH_MIST_BUFF_UPDATE', { buffCfgID: id, buffLv, showNotifyDialog });
  const now = numbersOf(run);
  // Keys from both sides, so that a property that went with the replaced gear is sent too, as 0.
  // Pets aren't in these numbers, so a new pet ends at the next line.
  const changed = [...new Set([...before.keys(), ...now.keys()])].filter(key => before.get(key) !== now.get(key));
  if (!changed.length) return;
  const properties = changed.flatMap(key => [key, now.get(key) ?? 0]);
  role.push('NET_PUSH_MIST_ROLE_PROPERTY_UPDATE', { properties: [...properties, PROPERTY_HP, run.hp] });
  // Brings health under the new maximum: with 400 left and a maximum that fell to 360, it becomes
  // 360.
  setHealth(run, run.hp);
}

export function giftsAt(run: Run, { id }: Spot): number[] {
  if (!run.gifts.has(id)) run.gifts.set(id, offer(run, GIFTS));
  return run.gifts.get(id)!;
}
export function takeGift(run: Run, spot: Spot, index: number): void {
  // An index outside the offer gives undefined and is refused. The level is checked again because
  // the buff may have risen since the offer was drawn.
  const gift = giftsAt(run, spot)[index];
  need(gift && canRise(run, gift));
  gain(run, gift, true);
}

export function goodsAt(run: Run, { id }: Spot) {
  if (!run.goods.has(id)) {
    run.goods.set(
      id,
      offer(run, GOODS).map(buffCfgID => ({ buffCfgID, purchased: false })),
    );
  }
  return run.goods.get(id)!;
}
export function changeGoods(run: Run, spot: Spot) {
  // Payment comes first: who can't pay keeps the old goods.
  pay(run, rows('Game')[0].MistShopRefreshExplorePointCost);
  run.goods.delete(spot.id);
  return goodsAt(run, spot);
}
export function buy(run: Run, spot: Spot, index: number): void {
  const good = goodsAt(run, spot)[index];
  need(good && !good.purchased && canRise(run, good.buffCfgID));
  // The reduction counts in ten-thousandths: 1500 makes the rate 0.85, and a price of 30 becomes
  // 25.5, rounded down to 25.
  const rate = (10000 - special(run, MistConst.MIST_SP_SHOP_PRICE_REDUCTION)) / 10000;
  pay(run, Math.floor(rate * levelRow(good.buffCfgID, lvOf(run, good.buffCfgID) + 1).ShopPrice));
  good.purchased = true;
  gain(run, good.buffCfgID, false);
}
function pay(run: Run, price: number): void {
  need(run.points >= price);
  changePoints(run, -price);
}

/** A skill is in one slot at a time. */
export function putSkill({ role, buffs, slots }: Run, slot: number, buff: number): void {
  need(slot >= SKILL_SLOT_START && slot <= SKILL_SLOT_MAX);
  need(buffs.has(buff) && buffRow(buff).Type === MIST_BUFF_TYPE_SKILL);
  const data: number[] = [];
  // Empties the other slots that hold this skill. Moving buff 7 from slot 1 to slot 2 sends 1, 0,
  // 2, 7; whatever slot 2 held is overwritten.
  for (const [former, held] of slots) {
    if (held !== buff || former === slot) continue;
    slots.delete(former);
    data.push(former, 0);
  }
  slots.set(slot, buff);
  role.push('NET_PUSH_MIST_SKILLSLOTS_UPDATE', { data: [...data, slot, buff] });
}
