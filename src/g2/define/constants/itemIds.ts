import { ITEM_CFG_ID_TYPE_BASE, ITEM_CFG_ID_TYPE_BINDING, ITEM_CFG_ID_TYPE_UNBINGDING } from './item';

// The id of a stack is that of the bound or of the unbound variant of its kind; tables are keyed by the base id. No
// other file knows how the three are told apart.

const VARIANT = 100_000_000;
const BINDING = VARIANT;
const UNBINDING = 2 * VARIANT;

export function getItemCfgIDBase(itemCfgID: number): number {
  return itemCfgID % VARIANT;
}
export function getItemCfgIDBinding(itemCfgID: number): number {
  return BINDING + getItemCfgIDBase(itemCfgID);
}
export function getItemCfgIDUnbinding(itemCfgID: number): number {
  return UNBINDING + getItemCfgIDBase(itemCfgID);
}
export function getItemCfgIDType(itemCfgID: number): number {
  if (itemCfgID >= UNBINDING) return ITEM_CFG_ID_TYPE_UNBINGDING;
  return itemCfgID >= BINDING ? ITEM_CFG_ID_TYPE_BINDING : ITEM_CFG_ID_TYPE_BASE;
}
/** The ids that stacks of this kind bear, bound first. */
export function getItemCfgIDForms(itemCfgID: number): number[] {
  if (getItemCfgIDType(itemCfgID) !== ITEM_CFG_ID_TYPE_BASE) return [itemCfgID];
  return [getItemCfgIDBinding(itemCfgID), getItemCfgIDUnbinding(itemCfgID)];
}
