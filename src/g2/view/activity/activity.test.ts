import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { fillShell } from 'g/shell';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { G2BagMgr } from 'g2/BagMgr';
import { syncServerTime } from 'g2/common/serverTime';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { registerRedSpots } from 'g2/game/redSpots';
import { G2KnowledgeMgr } from 'g2/KnowledgeMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MonthCardMgr } from 'g2/MonthCardMgr';
import { G2RedSpotMgr } from 'g2/RedSpotMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame, type Game } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';
import { expect, it, vi } from 'vitest';
import { listActivities, switchActivity } from '../../../../server/areas/activities';
import { extendMonthCard } from '../../../../server/areas/monthCard';
import { payment, recharge } from '../../../../server/areas/recharge';
import { carryOut } from '../../../../server/programs';
import { ActivityDialog } from './ActivityDialog';
import type { Day7View } from './day7/Day7View';
import type { FirstRechargeView } from './firstrecharge/FirstRechargeView';
import type { GiftpackItemView } from './giftpack/GiftpackItemView';
import type { GiftpackView } from './giftpack/GiftpackView';
import type { LVRewardItemView } from './lvreward/LVRewardItemView';
import type { LVRewardView } from './lvreward/LVRewardView';
import type { TotalRechargeItemView } from './totalrecharge/TotalRechargeItemView';
import type { TotalRechargeView } from './totalrecharge/TotalRechargeView';

const DAY = 24 * 3600;
const [CAPS_FOR_30, CAPS_FOR_68, RATIONS, MATERIALS, KEEPSAKES] = [12, 13, 21, 24, 26];
const [RAINCOAT, MOTORCYCLE] = [50050, 3];
/** The prize of the seventh day. */
const PRIZE = 10008;
const LABELS = ['七日奖励', '月卡', '首充奖励', '累计充值', '等级奖励', '特惠礼包'];

async function openCentre(activityID: number | null = null): Promise<ActivityDialog> {
  G2ActivityMgr.inst().showActivityDialog(activityID);
  const centre = openDialog(ActivityDialog);
  await until(() => centre.m_tab.countBtn());
  return centre;
}
const page = <Page>({ m_viewStack }: ActivityDialog) => m_viewStack.getInnerView(m_viewStack.selectIndex) as Page;
const labels = ({ m_tab }: ActivityDialog) => LABELS.filter(label => m_tab.getIndexByLabel(label) >= 0);
/** Days pass on the servers and, as they tell it on entering the game, in the client. */
function passDays({ server: { world } }: Game, days: number): void {
  world.clockOffset += days * DAY;
  syncServerTime(world.now());
}
const shows = (id: string) => G2RedSpotMgr.inst().getStatus(id).show;

it('has a tab for each open activity that has a page, and reaches all of them', async () => {
  const { server, told, trials } = await enterGame();
  const centre = await openCentre();
  expect([labels(centre), centre.m_tab.selectedIndex]).toEqual([LABELS, 0]);
  const { barH } = centre.ui_tabPH;
  expect([barH.value, centre.ui_moreLeft.visible, centre.ui_moreRight.visible]).toEqual([0, false, true]);
  centre.m_tab.select(5);
  pass(200);
  expect([barH.value, centre.ui_moreLeft.visible, centre.ui_moreRight.visible]).toEqual([barH.max, true, false]);
  G2ViewMgr.inst().directSignal(Const.DIRECT_SIGNAL_RECHARGE);
  expect(centre.displayedInStage).toBe(false);

  for (const { name } of listActivities(server.world)) if (name !== 'levels') switchActivity(server.world, name);
  const other = await openCentre(Const.ACTIVITY_ID_DAY7);
  expect([labels(other), other.m_tab.selectedIndex, told.at(-1)]).toEqual([['等级奖励'], null, '“七日奖励”还没有开放']);
  other.setShowActivity(Const.ACTIVITY_ID_LVREWARD);
  expect(other.m_tab.selectedIndex).toBe(other.m_tab.getIndexByLabel('等级奖励'));
  other.close();

  trials.set('NET_RPC_ACTIVITY_SYNC', { error: -1 });
  const heard = told.length;
  G2ActivityMgr.inst().showActivityDialog();
  await until(() => told.length > heard);
  expect(openDialog(ActivityDialog).m_tab.countBtn()).toBe(0);
  expect(G2ActivityMgr.inst().isActivityOpen(Const.ACTIVITY_ID_LVREWARD)).toBe(true);
});

it('gives one reward a day, in their order, to whoever comes back', async () => {
  const game = await enterGame();
  registerRedSpots();
  const held = (id: number) => G2BagMgr.inst().countItemByConfigID(id);
  /** Opens the page, claims what can be claimed, twice if the player is quick, goes on, and tells how it looks then. */
  const claim = async () => {
    const centre = await openCentre();
    const days = page<Day7View>(centre);
    await until(() => days.m_listView.children.length === 7);
    const couldFetch = days.m_fetchBtn.visible;
    const stamps = () => days.m_listView.children.filter((card: any) => card.m_fetchedImg.visible).length;
    const before = stamps();
    if (couldFetch) {
      days.onFetchBtnClick();
      days.onFetchBtnClick();
      days.select(7);
      await until(() => stamps() > before);
    }
    centre.close();
    return [couldFetch, stamps(), shows(Const.RED_SPOT_ACTIVITY_DAY7)];
  };
  expect(shows(Const.RED_SPOT_ACTIVITY_DAY7)).toBe(true);
  const [bread, rifles] = [held(30002), held(PRIZE)];
  expect([await claim(), held(30002)]).toEqual([[true, 1, false], bread + 5]);
  expect(await claim()).toEqual([false, 1, false]);
  for (let day = 2; day <= 7; day++) {
    passDays(game, day === 4 ? 12 : 1); // who stays away loses none
    expect([day, ...(await claim())]).toEqual([day, true, day, false]);
  }
  passDays(game, 1);
  expect([await claim(), held(PRIZE)]).toEqual([[false, 7, false], rifles + 1]);
});

it('gives the reward for a level once the role has reached it', async () => {
  const { server } = await enterGame();
  const lv = () => G2KnowledgeMgr.inst().getMainKnowledgeLv();
  carryOut(server.role, 'KNOWLEDGE_INC_EXP:1,450');
  await until(() => lv() === 3);
  const centre = await openCentre(Const.ACTIVITY_ID_LVREWARD);
  const rows = page<LVRewardView>(centre).ui_listView.children as LVRewardItemView[];
  const looks = () =>
    rows.slice(0, 3).map(({ ui_fetchBtn, ui_fetched }) => (ui_fetched.visible ? 2 : ui_fetchBtn.disabled ? 0 : 1));
  expect([looks(), rows[2].ui_progress.text]).toEqual([[1, 1, 0], '进度: 3/5']);
  tapOn(rows[1].ui_fetchBtn);
  await until(() => looks()[1] === 2);
  expect(looks()).toEqual([1, 2, 0]);
  centre.close();
});

it('keeps the month card: its days add up, and each has a reward', async () => {
  const game = await enterGame();
  registerRedSpots();
  const { role } = game.server;
  const card = G2MonthCardMgr.inst();
  const updated = vi.fn();
  G2EventMgr.inst().on(G2EventMgr.EVENT_ID_MONTHCARD_UPDATE, null, updated);
  const state = () => [card.getRemainDays(), card.canFetch(), shows(Const.RED_SPOT_ACTIVITY_MONTHCARD)];
  expect(state()).toEqual([0, false, false]);
  extendMonthCard(role, 30);
  extendMonthCard(role, 30);
  await until(() => card.getRemainDays() === 60);
  expect(state()).toEqual([60, true, true]);
  await new Promise<void>(done => card.fetch(done));
  expect(state()).toEqual([60, false, false]);
  passDays(game, 1);
  expect(state()).toEqual([59, true, true]);
  passDays(game, 59);
  expect([...state(), card.isInMonthcard()]).toEqual([0, false, false, false]);
  expect(updated).toHaveBeenCalledTimes(2); // a claim is no news
  G2EventMgr.inst().off(G2EventMgr.EVENT_ID_MONTHCARD_UPDATE, null, updated);
});

async function enterShop(): Promise<Game> {
  const game = await enterGame();
  fillShell({ text: TEXT });
  RechargeMgr.inst().init(null);
  return game;
}
/** The player pays for an offer, as the servers see it. */
async function pay({ server }: Game, rechargeConfigID: number): Promise<void> {
  const bought = RechargeMgr.inst().getRechargeCount(rechargeConfigID);
  const reply = recharge.requests!.NET_CMD_RECHARGE_START!(server, { rechargeConfigID, rechargeChannel: 'h' });
  payment.paid({ orderID: (await reply)!.orderInfo!.id! }, server.world);
  await until(() => RechargeMgr.inst().getRechargeCount(rechargeConfigID) > bought);
}

it('thanks for the first payment, and for all of them together', async () => {
  const game = await enterShop();
  await pay(game, RATIONS);
  const centre = await openCentre(Const.ACTIVITY_ID_FIRSTRECHARGE);
  const first = page<FirstRechargeView>(centre);
  expect(first.ui_fetchBtn.disabled).toBe(false);
  first.onFetchBtnClick();
  first.onFetchBtnClick();
  await until(() => first.ui_fetchBtn.disabled);
  expect(labels(centre)).toEqual(LABELS);
  centre.close();

  const again = await openCentre(Const.ACTIVITY_ID_TOTALRECHARGE);
  expect(labels(again)).toEqual(LABELS.filter(label => label !== '首充奖励'));
  const rows = page<TotalRechargeView>(again).ui_listView.children as TotalRechargeItemView[];
  const looks = () =>
    rows.map(row => [row.ui_fetchBtn, row.ui_gotoRecharge, row.ui_fetched].findIndex(each => each.visible));
  expect([looks().slice(0, 2), rows[1].ui_progress.text]).toEqual([[0, 1], '进度: 6/30']);
  tapOn(rows[0].ui_fetchBtn);
  await until(() => looks()[0] === 2);
  tapOn(rows[1].ui_gotoRecharge);
  expect(again.displayedInStage).toBe(false);
});

it('has a raincoat and a motorcycle for who has paid enough', async () => {
  const game = await enterShop();
  const hasRaincoat = () => G2DressMgr.inst().getLockStatus(RAINCOAT) === Const.DRESS_UNLOCKED;
  const hasMotorcycle = () => !!G2ZaijuMgr.inst().getRoleZaijusInfo()?.unlocks.get(MOTORCYCLE);
  await pay(game, CAPS_FOR_30);
  expect([hasRaincoat(), hasMotorcycle()]).toEqual([true, false]);
  await pay(game, CAPS_FOR_68);
  expect([hasRaincoat(), hasMotorcycle()]).toEqual([true, true]);
});

it('sells packs until there are none left, for a week or for good', async () => {
  const game = await enterShop();
  const open = async () => {
    const centre = await openCentre(Const.ACTIVITY_ID_GIFTPACK);
    const packs = page<GiftpackView>(centre);
    await until(() => packs.ui_listView.children.length);
    const rows = packs.ui_listView.children as GiftpackItemView[];
    return { centre, row: (id: number) => rows.find(row => row.getUserData() === id) };
  };
  const { centre, row } = await open();
  const look = ({ ui_buyLimit, ui_buyBtn }: GiftpackItemView) => [
    ui_buyLimit.text,
    ui_buyBtn.label,
    ui_buyBtn.disabled,
  ];
  expect(look(row(RATIONS)!)).toEqual(['本周限购:1', '￥6', false]);
  expect(row(KEEPSAKES)!.ui_expireTime.text).toBe('剩余时间:超过10天');
  await pay(game, RATIONS);
  expect(look(row(RATIONS)!)).toEqual(['本周限购:0', '已售完', true]);
  expect(row(MATERIALS)!.ui_buyLimit.visible).toBe(false);
  centre.close();

  const { ExpireTime } = G2DataMgr.inst().lookupRecharge(KEEPSAKES, false)!;
  passDays(game, Math.ceil((ExpireTime - game.server.world.nowSec()) / DAY));
  const later = await open();
  expect(later.row(KEEPSAKES)).toBeUndefined();
  later.centre.close();
});
