import { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoBattleUnitStatic } from 'g2/info/InfoBattleUnitStatic';

/** The weapons in a doll's hands, with the special one. Null without any, and for a picture. */
export function weaponParts(unit: InfoBattleUnitStatic, weapon: number): Set<number> | null {
  if (unit.getOutlook().getActualType() !== Const.OUTLOOK_TYPE_AVATAR) return null;
  const tables = G2DataMgr.inst();
  const rows = [
    weapon ? tables.lookupItemEquip(weapon) : null,
    unit.selectSpecialWeapon ? tables.lookupSpecialWeapon(unit.selectSpecialWeapon) : null,
  ];
  const parts = new Set<number>();
  for (const row of rows) {
    const part = unit.getGender() === Const.GENDER_MALE ? row?.MaleAvatar : row?.FemaleAvatar;
    if (part) parts.put(part);
  }
  return parts.isEmpty() ? null : parts;
}
