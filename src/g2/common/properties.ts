import type { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';

// Texts of properties. A display id names a cell of a list: one property, a value with its maximum, or a value of the
// weapon in hand.

/** Cells that show a value and its maximum. */
const PAIRS: Record<number, [value: number, max: number]> = {
  [Const.PROPERTY_DISPLAY_HP_MAX_HP]: [Const.PROPERTY_HP, Const.PROPERTY_MAX_HP],
  [Const.PROPERTY_DISPLAY_HUG_MAX_HUG]: [Const.PROPERTY_HUG, Const.PROPERTY_MAX_HUG],
  [Const.PROPERTY_DISPLAY_CLE_MAX_CLE]: [Const.PROPERTY_CLE, Const.PROPERTY_MAX_CLE],
  [Const.PROPERTY_DISPLAY_ENG_MAX_ENG]: [Const.PROPERTY_ENG, Const.PROPERTY_MAX_ENG],
};
/** Cells of the weapon in hand: their name, and the battle property that the weapon's type fills. */
const OF_WEAPON: Record<number, [name: string, battleProperty: number]> = {
  [Const.PROPERTY_DISPLAY_EXT_ATK]: ['@C_COMMON_ATK', Const.BATTLE_PROPERTY_ATK],
  [Const.PROPERTY_DISPLAY_EXT_HIT]: ['@C_COMMON_HIT', Const.BATTLE_PROPERTY_HIT],
  [Const.PROPERTY_DISPLAY_EXT_CRIT]: ['@C_COMMON_CRIT', Const.BATTLE_PROPERTY_CRIT],
  [Const.PROPERTY_DISPLAY_EXT_ATK_SPD]: ['@C_COMMON_SPD', Const.BATTLE_PROPERTY_ATK_SPD],
  [Const.PROPERTY_DISPLAY_EXT_ATK_RAG]: ['@C_COMMON_RAG', Const.BATTLE_PROPERTY_ATK_RAG],
};
/** The property that a cell is named after. */
const propertyOf = (displayID: number) => PAIRS[displayID]?.[0] ?? displayID;

/** A text, or the id of one. */
export function getPropertyDisplayName(displayID: number): string {
  return OF_WEAPON[displayID]?.[0] ?? __getPropertyDisplayName(displayID);
}
export function __getPropertyDisplayName(displayID: number): string {
  const property = G2DataMgr.inst().lookupDic('Property', propertyOf(displayID));
  return TEXT(property?.Name ?? '@C_UNKNOW');
}

/** The value as players read it: whole, or in per cent with at most so many decimals. */
export function propertyFormat(propertyID: number, value: number, fixPoint = 2): string {
  const property = G2DataMgr.inst().lookupDic('Property', propertyID);
  if (!property) {
    Log.error(`Common.propertyFormat():can't find property config with id:${propertyID}`);
    return '???';
  }
  if (!property.Percent) return `${Math.floor(value)}`;
  const percent = (value * 100) / G2DataMgr.inst().lookupGame('PercentBase')!;
  const places = 10 ** fixPoint;
  return `${Math.floor(percent * places) / places}%`;
}

/** The help text of a cell; 0 for none. */
export function getPropertyDisplayHelpID(displayID: number): number {
  return displayID ? __getPropertyHelpID(propertyOf(displayID)) : 0;
}
export function __getPropertyHelpID(propertyID: number): number {
  const property = G2DataMgr.inst().lookupDic('Property', propertyID);
  if (property) return property.HelpID;
  Log.error(`Common.__getPropertyHelpID():can't find property config with id:${propertyID}`);
  return 0;
}

type Values = Dictionary<number, number>;

export function propertyFormat1(propertyID: number, values: Values, fixPoint?: number): string {
  return propertyFormat(propertyID, values.get(propertyID) ?? 0, fixPoint);
}
export function getPropertyDisplayValue(displayID: number, values: Values, fixPoint = 1): string {
  const pair = PAIRS[displayID];
  return pair
    ? pair.map(propertyID => propertyFormat1(propertyID, values)).join('/')
    : propertyFormat1(displayID, values, fixPoint);
}
/** Like `getPropertyDisplayValue`, but for a weapon of that type. */
export function getPropertyDisplayValueEx(displayID: number, values: Values, weaponType: number): string {
  const ofWeapon = OF_WEAPON[displayID];
  if (!ofWeapon) return getPropertyDisplayValue(displayID, values);
  return propertyFormat1(Const.pb2Property(weaponType, ofWeapon[1]), values, 1);
}
