/*
 * Plays the league functions of the client against the server's own code, which runs in the same
 * process. A case enters the game, joins a league, sends requests through `G2LeagueMgr` and
 * compares the results with the caches or with the arguments of the callback. It also reaches into
 * the server's state to create conditions that play would bring about slowly, such as a chair, a
 * full bag or a recent entry. Refusals are read from `told`, which is emptied before a step whose
 * messages count.
 */
import { until } from 'engine/testing/time';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import 'g2/battle/view/BattleResultDialog';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoLeagueSLMember } from 'g2/info/InfoLeagueSLMember';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { enterGame } from 'g2/testing/game';
import { answer } from 'g2/testing/home';
import { G2WalletMgr } from 'g2/WalletMgr';
import { expect, it, vi } from 'vitest';
import { itemsOf } from '../../../server/areas/bag';
import { joinLeague, membershipOf, STRANGERS_LEAGUE, takeTheChair } from '../../../server/areas/leagues';
import { battleOf } from '../../../server/battle/battles';
import type { Session } from '../../../server/gateway';
import { carryOut } from '../../../server/programs';

const manager = G2LeagueMgr.inst();
const STEEL = 1;
const BANDAGES = 1;

/**
 * Joins on the server directly, then fetches the detail. Without that detail the client knows no
 * league level, and `getRemainDailyDonate` would return 0.
 */
async function enterAsMember() {
  const game = await enterGame();
  joinLeague(game.server.role);
  await answer(done => manager.syncDetail(done));
  return game;
}
/**
 * `donate` wants the id of a stack in the bag, not the kind of item, so the stack is looked up by
 * its kind. The role must own one, or reading `id` throws.
 */
const stackOf = ({ role }: Session, kind: number) =>
  itemsOf(role).find(({ configId }) => configId === Const.getItemCfgIDBinding(kind))!.id;

it('takes donations, up to a limit a day, and rises by them', async () => {
  const { server, told } = await enterAsMember();
  await answer(done => manager.syncWarehouse(done));
  const [before, room] = [manager.getMaterials()!.getCount(STEEL), manager.getRemainDailyDonate(STEEL)];
  const steel = stackOf(server, 40003);
  // Both counts are refused on the client. Had one got through, the totals below would be off.
  for (const count of [0, Number.NaN]) manager.donate(STEEL, steel, count, null);
  await answer(done => manager.donate(STEEL, steel, 2, done));
  // The answer to a donation carries no figures that the client uses, so the warehouse is fetched
  // again before comparing.
  await answer(done => manager.syncWarehouse(done));
  // Two pieces of steel count as 6 units: the stock rises by 6, and the day's room shrinks by the
  // same 6.
  expect([manager.getMaterials()!.getCount(STEEL), manager.getRemainDailyDonate(STEEL)]).toEqual([
    before + 6,
    room - 6,
  ]);
  expect(manager.getRemainDailyDonate(5)).toBe(-1);

  told.length = 0;
  // The first attempt fails for want of the right, the second, from the chair, for want of
  // materials. `told` is awaited because the refusals show up there.
  manager.upgrade();
  await until(() => told.length);
  takeTheChair(server.role);
  manager.upgrade();
  await until(() => told.length === 2);
  expect(told).toEqual(['你没有权限进行该操作', '联盟物资不足']);

  // Rows of league material, kind of item and number of pieces. The items go into the bag as one
  // flat list, "40003,40,40001,150" and so on, and are then donated row by row.
  const missing = [
    [STEEL, 40003, 40],
    [2, 40001, 150],
    [3, 40006, 60],
    [4, 40009, 8],
  ];
  carryOut(server.role, `BAG_UPDATE:${missing.flatMap(([, item, count]) => [item, count]).join()}`);
  for (const [material, item, count] of missing) {
    await answer(done => manager.donate(material, stackOf(server, item), count, done));
  }
  const raised = vi.fn();
  // Has to listen before the upgrade, for the event goes out before `complete` is called.
  G2EventMgr.inst().once(G2EventMgr.EVENT_ID_LEAGUE_LV_UPDATE, null, raised);
  await answer(done => manager.upgrade(done));
  expect([raised.mock.calls, manager.getDetailInfo()!.lv]).toEqual([[[3, 4]], 4]);
});

it('sells for contribution, as often as the role can pay and may', async () => {
  const { told } = await enterAsMember();
  const contribution = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_LC);
  const [had, { LCCost }] = [contribution(), G2DataMgr.inst().lookupLeagueShop(BANDAGES)!];
  await answer(done => manager.syncShop(done));
  expect(manager.getShopAvaliableBuyCount(BANDAGES)).toBe(10);
  await answer(done => manager.shopBuy(BANDAGES, 9, done));
  // The row allows 10 purchases. After 9 of them 1 is left, so the 2 asked for below are refused
  // by the server; the client's `shopBuy` does not check the limit itself.
  expect([manager.getShopBuyCount(BANDAGES), manager.getShopAvaliableBuyCount(BANDAGES)]).toEqual([9, 1]);
  expect(contribution()).toBe(had - 9 * LCCost);
  told.length = 0;
  manager.shopBuy(BANDAGES, 2);
  await until(() => told.length);
  expect(told).toEqual(['已达到购买次数上限']);
});

it('shares out what its places bring in, once a day, with those who have been in it for a while', async () => {
  const { server, told } = await enterAsMember();
  const [perks] = await answer(done => manager.perkInfo(done));
  const [{ nodeID, fetched }] = perks.list();
  expect(fetched).toBe(false);
  await answer(done => manager.perkFetch(nodeID, done));
  // `perks` is a snapshot that the fetch does not change, hence the second request.
  const [later] = await answer(done => manager.perkInfo(done));
  expect(later.list()[0].fetched).toBe(true);
  told.length = 0;
  manager.perkFetch(nodeID);
  await until(() => told.length);
  // Moves the entry to this moment. The perk is already taken, yet the refusal now names the short
  // membership, so the server tests that first.
  membershipOf(server.role).since = server.world.nowSec();
  manager.perkFetch(nodeID);
  await until(() => told.length === 2);
  expect(told).toEqual(['已经领取过了', '加入联盟的时间太短，还不能领取']);
});

it('shows the camps of its members, and puts some first', async () => {
  await enterAsMember();
  const [rooms, none] = await answer(done => manager.memberCamps(done));
  expect([rooms.length, none.keys]).toEqual([4, []]);
  const id = rooms[2].addr.getCampNodeID();
  const [time] = await answer(done => manager.rpcSetTopMemberEntry(id, done));
  // The second result of `memberCamps` holds the members put first, by camp id. Its time must be
  // the one that the server gave when the entry was set.
  const [, tops] = await answer(done => manager.memberCamps(done));
  expect(tops.get(id).time).toBe(time);
});

it('competes with others each week, against ever more monsters', async () => {
  const { server, told } = await enterAsMember();
  const { role, world } = server;
  const [before] = await answer(done => manager.rpcSLMyData(done));
  expect([before.slMyScore, before.slWeekCount, before.rewardStatus]).toEqual([
    0,
    0,
    Const.LEAGUE_SL_REWARD_STATUS_WAIT,
  ]);
  await answer(done => manager.rpcSLFetchReward(done));
  told.length = 0;
  // The first request used up what there was to fetch, so the same request is refused now.
  manager.rpcSLFetchReward();
  await until(() => told.length);
  expect(told).toEqual(['没有可以领取的奖励']);

  // The fight is picked up right after the start is answered, so no waiting time may come before
  // it.
  world.lobbySeconds = 0;
  await answer(done => manager.rpcSLStart(done));
  const { fight } = battleOf(role);
  // Not awaited yet: the fight ends through the `pass` calls below, and the listener must be in
  // place before that.
  const result = answer(done => G2EventMgr.inst().once(G2EventMgr.EVENT_ID_BATTLE_END, null, done));
  // Waves of 1, 1 and 2 monsters. Killing a wave and passing a moment brings the next, whose size
  // the following round checks.
  for (const monsters of [1, 1, 2]) {
    const [enemies] = [fight.enemiesOf(fight.fighters[0])];
    expect(enemies).toHaveLength(monsters);
    for (const enemy of enemies) enemy.alive = false;
    fight.pass(0.1);
  }
  fight.pass(180);
  const [{ wave, battleType }] = await result;
  expect([wave, battleType]).toEqual([3, Const.BATTLE_TYPE_LEAGUE_S]);
  const [after] = await answer(done => manager.rpcSLMyData(done));
  expect([after.slMyScore, after.slWeekCount]).toEqual([45, 1]);
  const [records] = await answer(done => manager.rpcSLRecords(done));
  const [members] = await answer(done => manager.rpcSLMembers(done));
  // Ranks count from 1 and the list from 0, so rank 1 is found at index 0.
  expect(records[after.rank - 1].slWeekScore).toBe(after.slWeekScore);
  expect(members.find(({ roleID }: InfoLeagueSLMember) => roleID === role.id).score).toBe(45);

  await answer(done => manager.exit(done));
  await answer(done => manager.request(STRANGERS_LEAGUE, done));
  world.passTime();
  const [back] = await answer(done => manager.rpcSLMyData(done));
  // The score does not follow the role out of its league: 45 before, 0 now.
  expect(back.slMyScore).toBe(0);
});
