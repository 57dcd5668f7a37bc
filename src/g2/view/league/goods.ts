import type { HtmlText, Label } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';

// Facts about goods of the league's shop, for their rows and for the dialog that buys them.

/** The name of the item, with the number that one purchase brings. */
export function showGoodsName(html: HtmlText, { ItemID, ItemCount }: Row<'LeagueShop'>): void {
  const item = G2DataMgr.inst().lookupItem(ItemID);
  if (!item) return Log.error(`showGoodsName():can't find item config with id:${ItemID}`);
  const color = Const.getColorByQuality(item.Quality);
  html.innerHTML = `<font color='${color}' style='fontSize:24'>${TEXT(item.Name)} X ${ItemCount}</font>`;
}

/** The limit of purchases and how many are left, for goods that have one. */
export function showBuyLimit(label: Label, { ID, CountLimit, CountReset }: Row<'LeagueShop'>): void {
  label.visible = CountLimit > 0;
  const limit = CountReset === 1 ? '@C_LEAGUESHOPBUY_REFRESH2' : '@C_LEAGUESHOPBUY_REFRESH';
  const bought = G2LeagueMgr.inst().getShopBuyCount(ID);
  label.text = TEXT_F(limit, CountLimit) + TEXT_F('@C_LEAGUESHOPBUY_REFRESH3', bought);
}

/** The icon of contribution, which pays here. */
export const contributionIcon = () => G2DataMgr.inst().lookupWallet(Const.WALLET_ID_LC)?.Icon ?? '';
