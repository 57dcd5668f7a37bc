// A part of `G2LeagueMgr`: the league's property, the gifts of its members, and their gains.
import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { ifStillHere } from 'g2/game/ifStillHere';
import { InfoLeagueDailyDonates } from 'g2/info/InfoLeagueDailyDonates';
import { InfoLeagueMaterials } from 'g2/info/InfoLeagueMaterials';
import { InfoLeaguePerks } from 'g2/info/InfoLeaguePerks';
import { InfoLeagueShopBuyCounts } from 'g2/info/InfoLeagueShopBuyCounts';
import { ask } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WalletMgr } from 'g2/WalletMgr';

const detail = () => G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_LEAGUE_DETAIL);
const buyCounts = () => G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_LEAGUE_SHOP_BUY_COUNTS);

/**
 * Writes into the cached detail object itself. Without a cached detail the level is dropped, and
 * no event goes out from here; `upgrade` sends its own.
 */
function setLv(lv: number): void {
  const league = detail();
  if (league) league.lv = lv;
}

// Warehouse

/** Null until the first answer about the warehouse. */
export function getMaterials(): InfoLeagueMaterials | null {
  return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_LEAGUE_MATERIALS);
}
/**
 * Puts a new object into the cache with every call, so one obtained earlier from `getMaterials`
 * keeps its old counts. The callers send their events afterwards.
 */
function installMaterials(message: Maybe<Messages['LeagueMaterials']>): void {
  const materials = new InfoLeagueMaterials();
  materials.initFromObj(message);
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_LEAGUE_MATERIALS, materials);
}
/** Fetches the content of the warehouse, and today's donations. */
export function syncWarehouse(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_LEAGUE_WAREHOUSE, null, ({ leagueLv, leagueMaterials, leagueDailyDonates }) => {
    // The caches are filled before the event and `complete`, so that whoever reads them in
    // reaction finds the new stock and donations.
    setLv(leagueLv);
    installMaterials(leagueMaterials);
    const donates = new InfoLeagueDailyDonates();
    donates.initFromObj(leagueDailyDonates);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_LEAGUE_DAILY_DONATES, donates);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_WAREHOUSE_SYNC);
    call(complete);
  });
}
/** Fetches the content of the warehouse. */
export function syncMaterials(complete: Callback = null): void {
  // Today's donations are not part of this answer. `getRemainDailyDonate` therefore goes on
  // counting with those of the last `syncWarehouse`.
  ask(G2NetMgr.NET_RPC_LEAGUE_MATERIALS, null, ({ leagueLv, leagueMaterials }) => {
    setLv(leagueLv);
    installMaterials(leagueMaterials);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_MATERIAL_SYNC);
    call(complete);
  });
}

/** `itemID` is the id of a stack in the bag. */
export function donate(leagueMaterialID: number, itemID: string, count: number, complete: Callback): void {
  // `!(count > 0)` also refuses NaN, which `count <= 0` would let through. A refused donation is
  // logged and does not call `complete`.
  if (!leagueMaterialID || !itemID || !(count > 0)) {
    return Log.error(`LeagueMgr.donate():invalid donation:${leagueMaterialID} ${itemID} ${count}`);
  }
  // The answer's content is not used: this function itself changes neither the cached stock nor
  // the day's donations. A caller that needs the new figures runs `syncWarehouse` next.
  ask(G2NetMgr.NET_RPC_LEAGUE_DONATE, { materialID: leagueMaterialID, itemID, count }, () => call(complete));
}
/** The amount that all members have given today. */
export function getDailyDonate(materialID: number): number {
  const donates = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_LEAGUE_DAILY_DONATES);
  if (!donates) Log.error('LeagueMgr.getDailyDonate():null daily donates info.');
  // Before the first `syncWarehouse` this logs an error and counts as nothing given.
  return donates?.getAmount(materialID) ?? 0;
}
/** The amount that the league still takes today; -1 for no limit. Members who give more than that still earn by it. */
export function getRemainDailyDonate(materialID: number): number {
  const league = detail();
  // Without a league detail the answer is 0, "takes nothing", which callers must keep apart from
  // -1, "no limit".
  if (!league) return 0;
  const limit = G2DataMgr.inst().getLeagueDonateDailyLimit(league.lv, materialID);
  // With a limit of 100 and 120 given, the difference of -20 becomes 0, so a full day can't be
  // mistaken for the -1 of a material without limit.
  return limit > 0 ? Math.max(0, limit - getDailyDonate(materialID)) : -1;
}

/** Takes the league to its next level. Its warehouse pays. */
export function upgrade(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_LEAGUE_UPGRADE, null, ({ leagueLv }) => {
    // Has to be read before `setLv` overwrites it. Without a cached detail old and new level are
    // equal, and no event goes out. A rise from 3 to 4 sends [3, 4].
    const oldLv = detail()?.lv ?? leagueLv;
    setLv(leagueLv);
    if (leagueLv !== oldLv) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_LV_UPDATE, [oldLv, leagueLv]);
    call(complete);
  });
}

// Shop

export function syncShop(complete: Callback = null): void {
  ask(G2NetMgr.NET_RPC_LEAGUE_SHOP, null, ({ leagueLv, buyCountsInfo }) => {
    setLv(leagueLv);
    // An answer without counts leaves the cached ones in place, and `complete` still runs.
    if (buyCountsInfo) {
      const counts = new InfoLeagueShopBuyCounts();
      counts.initFromObj(buyCountsInfo);
      G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_LEAGUE_SHOP_BUY_COUNTS, counts);
    }
    call(complete);
  });
}
/** The first one is a row of the shop's table. */
export function shopBuy(shopItemId: number, count: number, complete: Callback = null): void {
  if (!shopItemId || !(count > 0)) return Log.error(`LeagueMgr.shopBuy():invalid purchase:${shopItemId} ${count}`);
  ask(G2NetMgr.NET_RPC_LEAGUE_SHOP_BUY, { shopItemID: shopItemId, count }, ({ newBuyCount }) => {
    // The type check lets a count of 0 through, which a plain truth test would skip.
    if (typeof newBuyCount === 'number') updateShopBuyCount(shopItemId, newBuyCount);
    call(complete);
  });
}
/**
 * Sets the total number of purchases instead of adding to it. `syncShop` must have filled the
 * cache before, or the count is logged as an error and dropped.
 */
export function updateShopBuyCount(shopItemCfgID: number, newBuyCount: number): void {
  const counts = buyCounts();
  if (!counts) return Log.error('LeagueMgr.updateShopBuyCount():null buy counts info.');
  counts.setBuyCount(shopItemCfgID, newBuyCount);
  G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_SHOP_BUY_COUNT_UPDATE, [shopItemCfgID]);
}
export function getShopBuyCount(shopItemCfgID: number): number {
  const counts = buyCounts();
  if (!counts) Log.error('LeagueMgr.getShopBuyCount():null buy counts info.');
  return counts?.getBuyCount(shopItemCfgID) ?? 0;
}
/** The number of purchases that the role can make now: none at 0 or below. */
export function getShopAvaliableBuyCount(shopItemCfgID: number): number {
  const row = G2DataMgr.inst().lookupLeagueShop(shopItemCfgID);
  if (!row) {
    Log.error(`LeagueMgr.getShopAvaliableBuyCount():can't find league shop config with id:${shopItemCfgID}`);
    return 0;
  }
  // With 950 contribution and a cost of 100 the role can pay for 9. If the row allows 10 and 3 are
  // bought, 7 remain, and the smaller number, 7, is returned. A limit of 0 or less means that
  // money alone decides.
  const affordable = Math.floor(G2WalletMgr.inst().getValue(Const.WALLET_ID_LC) / row.LCCost);
  if (row.CountLimit <= 0) return affordable;
  return Math.min(affordable, row.CountLimit - getShopBuyCount(shopItemCfgID));
}

// Yields of the places that the league holds

export function perkInfo(complete: Callback = null): void {
  // The perks are not cached but handed to `complete`, so a caller has to ask again after a fetch.
  // If the answer lacks them, an error is logged and `complete` does not run.
  ask(G2NetMgr.NET_RPC_LEAGUE_PERKINFO, null, ({ perksInfo }) => {
    if (!perksInfo) return Log.error('LeagueMgr.perkInfo():null perksInfo.');
    const perks = new InfoLeaguePerks();
    perks.initFromObj(perksInfo);
    call(complete, perks);
  });
}
export function perkFetch(nodeID: number, complete: Callback = null): void {
  if (!nodeID) return Log.error('LeagueMgr.perkFetch():null _nodeID');
  ask(G2NetMgr.NET_RPC_LEAGUE_PERKFETCH, { nodeID }, () => {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_PERK_FETCHED, [nodeID]);
    call(complete);
  });
}

// Dialogs. Those that show the server's data fetch it before they open.

export function showWarehouseDialog(): void {
  // Opens at once and asks afterwards, unlike the upgrade and shop dialogs. The fresh data is
  // announced by EVENT_ID_LEAGUE_WAREHOUSE_SYNC.
  G2ViewMgr.inst().showDialog(createView('g2.view.league.LeagueWarehouseDialog'));
  syncWarehouse();
}
export function showDonateDialog(materialID: number): void {
  G2ViewMgr.inst().showDialog(createView('g2.view.league.LeagueDonateDialog', materialID));
}
export function showUpgradeDialog(): void {
  // The dialog is created inside the callback, after the cache has received the new materials.
  syncMaterials(ifStillHere(() => G2ViewMgr.inst().showDialog(createView('g2.view.league.LeagueUpgradeDialog'))));
}
export function showShopDialog(): void {
  syncShop(ifStillHere(() => G2ViewMgr.inst().showDialog(createView('g2.view.league.LeagueShopDialog'))));
}
