import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoOutlook } from 'g2/info/InfoOutlook';

/** Tables have a column for men and one for women, with their looks in this item. */
interface Worn {
  MaleAvatar: number;
  FemaleAvatar: number;
}

/** All rows of Avatar that a figure is drawn with. */
export function getAvatarIdsFromOutlook(outlook: InfoOutlook): Set<number> {
  const tables = G2DataMgr.inst();
  const gender = outlook.getGender() ?? Const.GENDER_UNKNOWN;
  const isMale = gender === Const.GENDER_MALE;
  const avatars = Set.valueOfArray(outlook.getAvatars());
  const putOn = (worn: Worn) => avatars.put(isMale ? worn.MaleAvatar : worn.FemaleAvatar);

  if (gender !== Const.GENDER_UNKNOWN) {
    Base.AppendSet(avatars, tables.lookupGame(isMale ? 'AvatarMale' : 'AvatarFemale'));
  }
  for (const id of outlook.getNielian().values) {
    const piece = tables.lookupDic('Nielian', id);
    if (piece) avatars.put(piece.Avatar);
  }

  const equips = equipsBySlot(outlook.getEquips());
  for (const slot of shownSlots(outlook.getWeaponSlot())) {
    const dressID = outlook.getDressID(slot);
    if (dressID <= Const.SLOT_DISPLAY_HIDE) continue;
    if (dressID === Const.SLOT_DISPLAY_EQUIP) {
      const equip = equips.get(slot);
      if (equip) putOn(equip);
      continue;
    }
    const dress = tables.lookupDress(dressID);
    if (dress) putOn(dress);
    else logMissing(`():can't find dress config with id:${dressID}`);
  }

  const specialWeapon = outlook.getSpecialWeapon();
  if (specialWeapon) {
    const weapon = tables.lookupSpecialWeapon(specialWeapon);
    if (weapon) putOn(weapon);
    else logMissing(` can't find specialWeaponCfg with configID:${specialWeapon}`);
  }
  return avatars;
}

/** Slot -> item. Of two items for one slot the later one is worn. */
function equipsBySlot(itemCfgIDs: readonly number[]): Map<number, Worn> {
  const equips = new Map<number, Worn>();
  for (const id of itemCfgIDs) {
    const equip = G2DataMgr.inst().lookupItemEquip(id);
    if (equip) equips.set(equip.Slot, equip);
    else logMissing(`():can't find equip config with id:${id}`);
  }
  return equips;
}

/** Slots that show: a figure holds one weapon at most. */
function shownSlots(weaponSlot: number | null): number[] {
  const slots: number[] = [];
  for (let slot = Const.EQUIP_SLOT_UNKNOWN + 1; slot <= Const.EQUIP_SLOT_SHOE; slot++) slots.push(slot);
  if (weaponSlot && weaponSlot > 0) slots.push(weaponSlot);
  return slots;
}

function logMissing(message: string): void {
  Log.error(`Common.getAvatarIdsFromOutlook${message}`);
}
