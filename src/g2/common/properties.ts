import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT } from 'g2/lang/LangMgr';

// How properties read. A display id names a cell of a list: one property, a value with its maximum, or what the weapon
// in hand gives.

const VALUE_OF_PAIR: Record<number, number> = {
  [Const.PROPERTY_DISPLAY_HP_MAX_HP]: Const.PROPERTY_HP,
  [Const.PROPERTY_DISPLAY_HUG_MAX_HUG]: Const.PROPERTY_HUG,
  [Const.PROPERTY_DISPLAY_CLE_MAX_CLE]: Const.PROPERTY_CLE,
  [Const.PROPERTY_DISPLAY_ENG_MAX_ENG]: Const.PROPERTY_ENG,
};
const WEAPON_NAMES: Record<number, string> = {
  [Const.PROPERTY_DISPLAY_EXT_ATK]: '@C_COMMON_ATK',
  [Const.PROPERTY_DISPLAY_EXT_HIT]: '@C_COMMON_HIT',
  [Const.PROPERTY_DISPLAY_EXT_CRIT]: '@C_COMMON_CRIT',
  [Const.PROPERTY_DISPLAY_EXT_ATK_SPD]: '@C_COMMON_SPD',
  [Const.PROPERTY_DISPLAY_EXT_ATK_RAG]: '@C_COMMON_RAG',
};

/** A text, or the id of one. */
export function getPropertyDisplayName(displayID: number): string {
  return WEAPON_NAMES[displayID] ?? __getPropertyDisplayName(displayID);
}
export function __getPropertyDisplayName(displayID: number): string {
  const property = G2DataMgr.inst().lookupDic('Property', VALUE_OF_PAIR[displayID] ?? displayID);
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
