import { Log } from 'g/common/Log';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import type { InfoNPCShop } from 'g2/info/InfoNPCShop';
import type { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2NPCMgr } from 'g2/NPCMgr';
import { ROLE_CHANGES_SCHEME_TEXT, type RoleChangesScheme } from 'g2/view/common/roleChangesSchemes';

// Offers of people, and their friendship with the buyer.

/** The data of a screen about an offer: the offer, and the purchases made so far. */
export type ShopItem = [npcShopCfgID: number, npcShopInfo: InfoNPCShop];

/** Null for an offer that the tables lack, which is logged. */
export function offerOf(npcShopCfgID: number, asker: string): Row<'NPCShop'> | null {
  const offer = G2DataMgr.inst().lookupNPCShop(npcShopCfgID);
  if (!offer) Log.error(`${asker}can't find npc shop config with id:${npcShopCfgID}`);
  return offer;
}

/** The number of purchases left; -1 without a limit. */
export function remainingBuys({ ID, CountLimit }: Row<'NPCShop'>, shop: InfoNPCShop): number {
  return CountLimit > 0 ? Math.max(0, CountLimit - shop.getBuyCount(ID)) : -1;
}
/** The number of purchases that the player can pay, in a camp also from its stores. */
export function payableTimes(program: InfoRoleProgram): number {
  const isInCamp = G2CampMgr.inst().isInCamp();
  return isInCamp ? G2CampMgr.inst().caculateMaxMakeWithCISS(program) : G2BagMgr.inst().getMaxMake(program);
}
/** The number of purchases possible now. */
export function buyableTimes(offer: Row<'NPCShop'>, shop: InfoNPCShop, cost: InfoRoleProgram): number {
  const remaining = remainingBuys(offer, shop);
  return remaining < 0 ? payableTimes(cost) : Math.min(remaining, payableTimes(cost));
}

const LIMIT_TEXTS: Record<number, string> = {
  [Const.NPC_SHOP_COUNT_RESET_BY_DAY]: '@C_NPCSHOP_DAILYLIMIT',
  [Const.NPC_SHOP_COUNT_RESET_BY_WEEK]: '@C_NPCSHOP_WEEKLIMIT',
};
/** The goods with their number, and behind them the number of purchases left. */
export function goodsLine(offer: Row<'NPCShop'>, shop: InfoNPCShop): string {
  const remaining = remainingBuys(offer, shop);
  const limit = remaining < 0 ? '' : TEXT_F(LIMIT_TEXTS[offer.CountReset] ?? '@C_NPCSHOP_LIMIT', remaining);
  const name = TEXT(G2DataMgr.inst().lookupItemName(offer.ItemID));
  return `${name} X ${offer.ItemCount}&nbsp;&nbsp;<font color='#fddaba'>${limit}</font>`;
}

/** The scheme for a price on its tag: one line for each part. */
export function priceScheme(): RoleChangesScheme {
  const scheme = ROLE_CHANGES_SCHEME_TEXT();
  for (const group of scheme.layout.groups) Object.assign(group, { columns: 1, paddingY: 3 });
  return scheme;
}

/** The friendship with a person, in one of two texts: at the top, or on the way to the next level. */
export function relationshipHtml(npcID: number, atTop: string, below: string): string {
  const level = G2NPCMgr.inst().getNPCRSLevel(npcID);
  const [name, next] = [level, level + 1].map(G2NPCMgr.getNPCRSName);
  if (level >= G2DataMgr.inst().getNPCRsMaxLevel()) return TEXT_F(atTop, name);
  return TEXT_F(below, name, G2NPCMgr.inst().getRSToNextLevel(npcID), next);
}
