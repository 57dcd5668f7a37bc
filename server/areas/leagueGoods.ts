// Property of leagues: a warehouse that members fill, levels that it pays for, a shop, and the yields of places.
import { LEAGUE_ROLE_CHAIRMAN, WALLET_ID_LC } from 'g2/define/constants';
import type { Area } from '../area';
import { fromPairs } from '../pairs';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { placesOf } from '../territory/wars';
import { need, needRow, stateOf, type World } from '../world';
import { itemOf } from './bag';
import { isLedByPlayer, type League, leaguesIn, membershipOf, needLeague, needRank } from './leagues';

/** The part of the next level's cost that a league has when players first see it. */
const SAVED_UP = 0.7;

const levelOf = ({ lv }: League) => lookup('LeagueLv', lv)!;
const pricesOf = (league: League) => {
  const { UpgradeMaterialIds, UpgradeMaterialCounts } = levelOf(league);
  return UpgradeMaterialIds.map((id, i) => [id, UpgradeMaterialCounts[i]] as const);
};
/** Material -> amount. */
export const stockOf = stateOf(
  (league: League) =>
    new Map(pricesOf(league).map(([id, price]) => [id, league.lv > 1 ? Math.round(price * SAVED_UP) : 0])),
);

/** State that begins anew each day. */
function daily<Owner extends object>() {
  const dayOf = stateOf((_owner: Owner) => ({ day: 0, counts: new Map<number, number>() }));
  return (owner: Owner, { day }: World) => {
    const today = dayOf(owner);
    if (today.day !== day) Object.assign(today, { day, counts: new Map() });
    return today.counts;
  };
}
/** Material -> amount that all members have given today. */
const donatedTo = daily<League>();
const boughtToday = daily<Role>();
const boughtEver = stateOf((_role: Role) => new Map<number, number>());
/** Node -> 1. */
const fetchedBy = daily<Role>();

const add = (counts: Map<number, number>, id: number, count: number) => counts.set(id, (counts.get(id) ?? 0) + count);

/** Gives items to the league. Above the daily limit it takes no more, but the member still earns by it. */
function donate(role: Role, materialID: number, itemID: string, count: number): void {
  const league = needLeague(role);
  const { configId } = itemOf(role, itemID);
  const row = rows('LeagueDonate').find(each => each.MaterialID === materialID && each.ItemID === configId);
  need(row && count > 0);
  const earned = needRow('LeagueMaterial', materialID).RoleLCInc * count;
  carryOut(role, `BAG_UPDATE:${itemID},${-count};UPDATE_WALLET:${WALLET_ID_LC},${earned}`);
  membershipOf(role).totalLC += earned;
  const { DailyDonateMaterialIds, DailyDonateLimits } = levelOf(league);
  const limit = DailyDonateLimits[DailyDonateMaterialIds.indexOf(materialID)] ?? 0;
  const today = donatedTo(league, role.world);
  const room = limit > 0 ? Math.max(0, limit - (today.get(materialID) ?? 0)) : Number.MAX_SAFE_INTEGER;
  const taken = Math.min(room, count * row.Ratio);
  add(today, materialID, taken);
  add(stockOf(league), materialID, taken);
}

const canRise = (league: League) =>
  !!lookup('LeagueLv', league.lv + 1) &&
  pricesOf(league).every(([id, price]) => (stockOf(league).get(id) ?? 0) >= price);
function rise(league: League): void {
  need(canRise(league), 'ERR_LEAGUE_INSUFFICIENT_MATERIAL');
  for (const [id, price] of pricesOf(league)) add(stockOf(league), id, -price);
  league.lv++;
}

/** Pays pairs of material and amount: all of it or, with a `Refusal`, nothing. */
export function payFromLeague(league: League, cost: number[], missing: string): void {
  const stock = stockOf(league);
  const prices = fromPairs(cost);
  need(
    prices.every(([id, price]) => (stock.get(id) ?? 0) >= price),
    missing,
  );
  for (const [id, price] of prices) add(stock, id, -price);
}

function buy(role: Role, shopItemID: number, count: number): number {
  const { ItemID, ItemCount, LCCost, CountLimit, CountReset, UnlockLv } = needRow('LeagueShop', shopItemID);
  need(count > 0 && needLeague(role).lv >= UnlockLv);
  const bought = CountReset ? boughtToday(role, role.world) : boughtEver(role);
  const total = (bought.get(shopItemID) ?? 0) + count;
  need(CountLimit <= 0 || total <= CountLimit, 'ERR_LEAGUE_SHOP_BUY_COUNT_LIMIT');
  carryOut(role, `UPDATE_WALLET:${WALLET_ID_LC},${-LCCost * count};BAG_UPDATE:${ItemID},${ItemCount * count}`);
  bought.set(shopItemID, total);
  return total;
}

function fetch(role: Role, nodeID: number): void {
  need(placesOf(needLeague(role), role.world).includes(nodeID));
  const hours = (role.world.nowSec() - membershipOf(role).since) / 3600;
  need(hours >= rows('Game')[0].LeaguePerkFetchJoinTimeLimit, 'ERR_LEAGUE_PERKFETCH_JOINTIME_LIMIT');
  const fetched = fetchedBy(role, role.world);
  need(!fetched.has(nodeID), 'ERR_LEAGUE_PERKFETCH_ALREADY_FETCHED');
  carryOut(role, needRow('NodeTBattle', nodeID).Reward);
  fetched.set(nodeID, 1);
}

function tellStock(league: League) {
  const stock = stockOf(league);
  return {
    leagueLv: league.lv,
    leagueMaterials: { materialIds: [...stock.keys()], materialCounts: [...stock.values()] },
  };
}

export const leagueGoods: Area = {
  requests: {
    NET_RPC_LEAGUE_WAREHOUSE({ role, world }) {
      const league = needLeague(role);
      const today = donatedTo(league, world);
      const leagueDailyDonates = { materialIds: [...today.keys()], donateAmounts: [...today.values()] };
      return { ...tellStock(league), leagueDailyDonates };
    },
    NET_RPC_LEAGUE_MATERIALS: ({ role }) => tellStock(needLeague(role)),
    NET_RPC_LEAGUE_DONATE: ({ role }, { materialID, itemID, count }) => donate(role, materialID, itemID, count),
    NET_RPC_LEAGUE_UPGRADE({ role }) {
      const league = needRank(role, LEAGUE_ROLE_CHAIRMAN);
      rise(league);
      return { leagueLv: league.lv };
    },

    NET_RPC_LEAGUE_SHOP({ role, world }) {
      const counts = new Map([...boughtEver(role), ...boughtToday(role, world)]);
      const buyCountsInfo = { idArray: [...counts.keys()], countArray: [...counts.values()] };
      return { leagueLv: needLeague(role).lv, buyCountsInfo };
    },
    NET_RPC_LEAGUE_SHOP_BUY: ({ role }, { shopItemID, count }) => ({ newBuyCount: buy(role, shopItemID, count) }),

    NET_RPC_LEAGUE_PERKINFO({ role, world }) {
      const fetched = fetchedBy(role, world);
      const perks = placesOf(needLeague(role), world).map(nodeID => ({ nodeID, fetched: fetched.has(nodeID) }));
      return { perksInfo: { perks } };
    },
    NET_RPC_LEAGUE_PERKFETCH: ({ role }, { nodeID }) => fetch(role, nodeID),
  },

  /** Leagues of strangers rise a level as soon as they can. */
  passTime(world) {
    for (const league of leaguesIn(world).values()) if (!isLedByPlayer(league, world) && canRise(league)) rise(league);
  },
};
