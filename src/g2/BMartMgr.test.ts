/*
 * Trades on the black market against a test server, from listing and buying to tax, expiry,
 * refusals and failures. `enter` starts a game with a crowbar in the bag; `search` and `mine` turn
 * the market's callbacks into promises. Messages shown to the player gather in `told`, which the
 * tests use both to wait for an answer and to check it. Goods and money from a sale arrive by
 * mail, so they count only after `fetchMail`.
 */
import { pass, until } from 'engine/testing/time';
import { Log } from 'g/common/Log';
import { afterEach, expect, it, vi } from 'vitest';
import { buyFromPlayers } from '../../server/areas/market';
import { extendMonthCard } from '../../server/areas/monthCard';
import { carryOut } from '../../server/programs';
import { G2BagMgr } from './BagMgr';
import { G2BMartMgr } from './BMartMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { endSession } from './game/ending';
import { G2ItemMgr } from './ItemMgr';
import { type InfoBMartItem, InfoBMartQueryFilter } from './info/InfoBMart';
import type { InfoItem } from './info/InfoItem';
import { G2MailMgr } from './MailMgr';
import { G2MonthCardMgr } from './MonthCardMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2SecondPwdMgr } from './SecondPwdMgr';
import { enterGame } from './testing/game';
import { G2ViewMgr } from './ViewMgr';
import { G2WalletMgr } from './WalletMgr';

const market = G2BMartMgr.inst();
const CROWBAR = 200010006;
const caps = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);
const isCovered = () => G2ViewMgr.inst().isLoading;

afterEach(() => void vi.restoreAllMocks());

async function enter(goods = `BAG_UPDATE:${CROWBAR},1`) {
  const game = await enterGame();
  const { world, role } = game.server;
  market.init(`http://${world.gameAddress}/bmart`);
  carryOut(role, goods);
  // The goods cause a message of their own. It is waited for and then dropped, so that the tests
  // count only what they cause.
  await until(() => game.told.length);
  // Empties the array in place, because the game goes on writing to this same one.
  game.told.length = 0;
  return { ...game, world, role, crowbar: G2BagMgr.inst().queryItemByConfigID(CROWBAR)[0] };
}
/**
 * What a trade must keep, in a form that fits both a bag item and a listing. The ids are left out,
 * since a listing has its own.
 */
const like = (item: InfoItem | InfoBMartItem) => [
  item.getConfigID(),
  item.getCount(),
  item.getDurability(),
  item.getRank(),
  ...item.getProperties().keys,
  ...item.getProperties().values,
];
function search(filter: Partial<InfoBMartQueryFilter>): Promise<InfoBMartItem[]> {
  let data: InfoBMartItem[] | undefined;
  // Fields that are not given keep the filter's defaults.
  market.query(Object.assign(new InfoBMartQueryFilter(), filter), result => {
    data = result.data;
  });
  return until(() => data).then(() => data!);
}
async function mine(): Promise<[onSale: InfoBMartItem[], expired: InfoBMartItem[]]> {
  let found: [InfoBMartItem[], InfoBMartItem[]] | undefined;
  market.queryMine(({ items, expiredItems }) => {
    found = [items, expiredItems];
  });
  await until(() => found);
  return found!;
}
const newestMail = () => G2RoleMgr.inst().getMyRoleInfo()!.getRoleMailsInfo().getMailList().at(-1)!;
async function fetchMail(title: string): Promise<void> {
  // The mail comes some time after the sale. Waiting for its title keeps an older mail from being
  // opened instead.
  await until(() => newestMail().getTitle() === title);
  G2MailMgr.inst().fetchAttach(newestMail().getID());
  await until(() => newestMail().getIsAttachFetch());
}

it('has things of all types on several pages, and brings what is bought as it was', async () => {
  const { told } = await enter(`UPDATE_WALLET:1,9000;BAG_UPDATE:${CROWBAR},1`);
  for (let itemType = 1; itemType <= Const.ITEM_TYPE_MAX; itemType++) {
    const found = await search({ itemType });
    // Comparing sets also fails for a type with no listings, as the found set would be empty.
    expect(new Set(found.map(listing => listing.itemType))).toEqual(new Set([itemType]));
  }
  // Page 5 is still full with 10 entries, while page 9 lies past the end.
  expect([(await search({ pageNum: 5 })).length, (await search({ pageNum: 9 })).length]).toEqual([10, 0]);

  const gear = await search({ itemType: Const.ITEM_TYPE_EQUIP });
  const max = (listing: InfoBMartItem) => G2DataMgr.inst().lookupItemEquip(listing.getConfigID())!.MaxDurability;
  // A better rank and some wear make the comparison below meaningful: goods made anew from their
  // config would not match.
  const worn = gear.find(item => item.getRank() > Const.EQUIP_RANK_NORMAL && item.getDurability() < max(item))!;
  const before = caps();
  const codes: number[] = [];
  // A double tap on one listing: both calls succeed and both are reported, but the price is paid
  // once.
  for (let tap = 0; tap < 2; tap++) market.buy(worn.id, null, code => codes.push(code));
  await until(() => codes.length === 2);
  expect([codes, before - caps(), told.filter(line => line.startsWith('购买成功')).length]).toEqual([
    [0, 0],
    worn.price,
    2,
  ]);
  await fetchMail('你在黑市买的东西');
  const got = G2BagMgr.inst().getBMartSellableItems().at(-1)!;
  expect(like(got)).toEqual(like(worn));
  expect((await search({ queryKey: worn.queryKey })).map(({ id }) => id)).not.toContain(worn.id);
});

it('pays the seller what the tax leaves, and gives back after two days what nobody wanted', async () => {
  const { world, role, told, crowbar } = await enter();
  const before = like(crowbar);
  market.launch(crowbar.id, 200, '');
  // The crowbar is already on sale, so this changes nothing, and the message names the first
  // price, 200.
  market.launch(crowbar.id, 150, '');
  await until(() => told.length === 3);
  expect(told).toEqual(['撬棍 -1', '物品已上架', '它已经标价200瓶盖上架了']);
  expect(G2BagMgr.inst().exist(crowbar.id)).toBe(false);
  let [[listing], expired] = await mine();
  expect([like(listing), listing.price, expired]).toEqual([before, 200, []]);

  // The offset is in seconds: 48 hours, after which the listing moves from the first list to the
  // expired ones.
  world.clockOffset += 48 * 3600;
  [[], [listing]] = await mine();
  // Taking back twice is answered with success both times, and the item returns under its old id.
  for (let tap = 0; tap < 2; tap++) market.retrive(listing.id);
  await until(() => told.filter(line => line === '已成功取回黑市商品').length === 2);
  expect(like(G2BagMgr.inst().queryItemInfo(crowbar.id)!)).toEqual(before);
  // The listing was taken back, so its id can no longer be bought.
  market.buy(listing.id);
  await until(() => told.at(-1) === '物品不存在或已被买走');
  expect((await search({})).length).toBe(10);

  extendMonthCard(role, 30);
  const first = listing.id;
  market.launch(crowbar.id, 200);
  await until(() => told.filter(line => line === '物品已上架').length === 2);
  [[listing]] = await mine();
  // The same item gets a new listing id when it is put up again.
  expect(listing.id).not.toBe(first);
  buyFromPlayers(world);
  // Read before the mail is opened, because the money comes with its attachment.
  const caps0 = caps();
  await fetchMail('你的东西卖出去了');
  await until(() => caps() > caps0);
  // The month card halves the tax to 5 %: 200 - 10 = 190. Afterwards the listing is neither on
  // sale nor expired.
  expect([caps() - caps0, await mine()]).toEqual([190, [[], []]]);
});

it('refuses what may not be sold, each with its reason', async () => {
  const { told, crowbar } = await enter();
  // Too low, too high and not whole: each price gets its own message, in this order.
  for (const price of [0, 100000, 12.5]) market.launch(crowbar.id, price);
  await until(() => told.length === 3);
  G2ItemMgr.inst().rpcSetLock(crowbar.id, true);
  // The lock has to reach this item before the launch, or the launch would not be refused for it.
  await until(() => crowbar.lock);
  market.launch(crowbar.id, 5);
  market.buy('gone');
  await until(() => told.length === 5);
  expect(told).toEqual([
    '设置的价格不能低于1 瓶盖',
    '设置的价格不能高于:99999 瓶盖',
    '瓶盖掰不开，价格请填整数',
    '物品已锁定，无法上架黑市',
    '物品不存在或已被买走',
  ]);
});

it('trades only with the second password where that guards the market', async () => {
  const { told, crowbar } = await enter();
  const guard = G2SecondPwdMgr.inst();
  guard.rpcEnable('123456', [Const.SECOND_PWD_FUNC_BMART]);
  await until(() => guard.getRoleSecondPwdInfo()!.isUsing);
  // No password and a wrong one are refused, and the third is right, hence two error messages and
  // one listing.
  for (const password of [null, '654321', '123456']) market.launch(crowbar.id, 5, password);
  await until(() => told.includes('物品已上架'));
  expect(told.filter(line => line === '二级密码错误').length).toBe(2);
});

it('lets the month card halve the tax and add places', async () => {
  await enter();
  const now = () => [market.getTaxRatio(), market.getMaxSellSlot()];
  expect(now()).toEqual([0.1, 8]);
  vi.spyOn(G2MonthCardMgr.inst(), 'getRemainDays').mockReturnValue(3);
  // With days left on the card the tax falls from 0.1 to 0.05 and four places are added to the 8.
  expect(now()).toEqual([0.05, 12]);
  const error = vi.spyOn(Log, 'error').mockImplementation(() => {});
  vi.spyOn(G2DataMgr.inst(), 'lookupGame').mockReturnValue(2);
  // With a configured value of 2 the ratio becomes 0 and one error is logged.
  expect([market.getTaxRatio(), error.mock.calls.length]).toEqual([0, 1]);
});

it('says when the service is down, and forgets what is answered after a logout', async () => {
  const { trials, told } = await enter();
  const complete = vi.fn();
  // The request fails: the player is told and the loading cover goes, but `complete` is not
  // called, as the count further down shows.
  trials.set('bmart/query', { drop: true });
  market.query(new InfoBMartQueryFilter(), complete);
  expect(isCovered()).toBe(true);
  await until(() => told.length);
  expect([told, isCovered()]).toEqual([['黑市系统未响应,请稍后再试.'], false]);

  // This time no answer comes at all, and the session ends while the request is open.
  trials.set('bmart/query', { silent: true });
  market.query(new InfoBMartQueryFilter(), complete);
  endSession();
  // Stands for a cover put up after the logout. The old request may not take it away when its time
  // runs out.
  G2ViewMgr.inst().showLoading();
  // A minute, in milliseconds, for the open request to give up. It must bring no callback and no
  // second message.
  pass(60_000);
  expect([complete.mock.calls.length, told.length, isCovered()]).toEqual([0, 1, true]);
});
