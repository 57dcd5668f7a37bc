import { type Dialog, type Sprite, stage } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2BagMgr } from 'g2/BagMgr';
import { G2BMartMgr } from 'g2/BMartMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { Const } from 'g2/define/Const';
import { G2FurnMgr } from 'g2/FurnMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { openDialog } from 'g2/testing/dialogs';
import { answer, enterHome, type Home } from 'g2/testing/home';
import { G2ViewMgr } from 'g2/ViewMgr';
import { expect, it, onTestFinished, vi } from 'vitest';
import { setDurability, wornNow } from '../../../server/areas/equips';
import { joinLeague, leagueOf, takeTheChair } from '../../../server/areas/leagues';
import { sow } from '../../../server/areas/planting';
import { payment, recharge } from '../../../server/areas/recharge';
import { addRoom, furnitureOf, homeOf } from '../../../server/camp/camps';
import { playNeighbour } from '../../../server/camp/neighbours';
import type { CommandName } from '../../../server/gateway';
import { carryOut } from '../../../server/programs';
import { FirstRechargeView } from './activity/firstrecharge/FirstRechargeView';
import { BMartBuyDialog } from './bmart/BMartBuyDialog';
import { BMartBuyView } from './bmart/BMartBuyView';
import { BMartSellView } from './bmart/BMartSellView';
import { CampNodeUpgradeDialog } from './camp/CampNodeUpgradeDialog';
import { ConfirmDialog } from './common/ConfirmDialog';
import { FurnFuncCollectorView } from './furn/FurnFuncCollectorView';
import { FurnFuncEnterView } from './furn/FurnFuncEnterView';
import { FurnFuncPlantView } from './furn/FurnFuncPlantView';
import { FurnFuncRepairView } from './furn/FurnFuncRepairView';
import { FurnUpgradeDialog } from './furn/FurnUpgradeDialog';
import { ItemSplitDialog } from './item/ItemSplitDialog';
import { LeagueDonateDialog } from './league/LeagueDonateDialog';
import { LeagueUpgradeDialog } from './league/LeagueUpgradeDialog';
import { MallVeiw } from './mall/MallVeiw';

const [BED, BOX, BENCH, PLANTER, COLLECTOR] = [10, 20, 40, 130, 150];
const [PLANK, BOTTLE, CROWBAR] = [40001, 40295, 200010006];
const HUT = 1;
const WOOD = 2;
const GOODS = [40001, 40002, 40003, 40004, 40005, 40006, 40007, 40008, 40012, BOTTLE].map(
  item => `BAG_UPDATE:${item},200`,
);

const open = <Page extends Dialog>(dialog: Page): Page => {
  G2ViewMgr.inst().showDialog(dialog);
  return dialog;
};
function show<Page extends Sprite>(page: Page): Page {
  onTestFinished(() => page.destroy());
  return stage.addChild(page);
}
/** The page of a new piece of furniture, once something has happened to that. */
async function showFurn<Page extends Sprite & { setUserData(furn: InfoCampFurn): void }>(
  home: Home,
  kind: number,
  page: Page,
  happen: (id: string) => void = () => {},
): Promise<Page> {
  const furn = await home.furnish(kind);
  happen(furn.getID());
  await answer(done => G2FurnMgr.inst().furnInfo(furn.getID(), done));
  page.setUserData(furn);
  return show(page);
}
async function joinStrangers({ server: { role } }: Home): Promise<void> {
  joinLeague(role);
  takeTheChair(role);
  Object.assign(leagueOf(role)!, { lv: 2 });
  await answer(done => G2LeagueMgr.inst().syncDetail(done));
  await answer(done => G2LeagueMgr.inst().syncMaterials(done));
}
const planks = () => G2BagMgr.inst().queryItemByConfigID(Const.getItemCfgIDBinding(PLANK))[0];

/** Buttons that pay, take or hand over, by the request that each of them sends. */
const BUTTONS: [CommandName, (home: Home) => Promise<Sprite> | Sprite][] = [
  [
    'NET_RPC_EQUIP_REPAIR',
    async home => {
      const [worn] = wornNow(home.server.role);
      setDurability(home.server.role, worn, 0);
      const page = await showFurn(home, BENCH, new FurnFuncRepairView());
      await until(() => page.m_equipIconsView.children.length);
      page.select(worn.id);
      return page.m_repairBtn;
    },
  ],
  [
    'NET_RPC_CAMP_UPGRADE_CAMP_NODE',
    async ({ server }) => {
      const hut = addRoom(homeOf(server.role).camp, HUT, 1, 0);
      G2CampMgr.inst().enterCampNode(hut.id);
      await until(() => G2CampMgr.inst().curCampNodeInfo()?.getID() === hut.id);
      return open(new CampNodeUpgradeDialog()).ui_upgradeBtn;
    },
  ],
  [
    'NET_RPC_FURN_UPGRADE',
    async home => {
      const dialog = new FurnUpgradeDialog();
      dialog.setUserData(await home.furnish(BOX));
      return open(dialog).ui_upgradeBtn;
    },
  ],
  [
    'NET_RPC_PLANT_HARVEST',
    async home => {
      const { role } = home.server;
      const ripen = (id: string) => void (sow(role, furnitureOf(role, id), 0, 1).growTime = 0);
      const page = await showFurn(home, PLANTER, new FurnFuncPlantView(), ripen);
      return (page.m_listView.children[0] as any).m_btnHarvest;
    },
  ],
  [
    'NET_RPC_COLLECTOR_COLLECT',
    async home => {
      const { role } = home.server;
      const rain = (id: string) => void (furnitureOf(role, id).water.amount = 5);
      return (await showFurn(home, COLLECTOR, new FurnFuncCollectorView(), rain)).ui_collectBtn;
    },
  ],
  [
    'NET_RPC_FURN_ENTER',
    async home => ((await showFurn(home, BED, new FurnFuncEnterView())).m_listView.children[0] as any).m_btnEnter,
  ],
  [
    'NET_RPC_FURN_KICK',
    async home => {
      const lieDown = () => playNeighbour(home.server.role, 'lie down');
      const page = await showFurn(home, BED, new FurnFuncEnterView(), lieDown);
      return (page.m_listView.children[0] as any).m_kick;
    },
  ],
  [
    'NET_RPC_BAG_SPLIT_ITEM',
    () => {
      const dialog = new ItemSplitDialog();
      dialog.setUserData(planks());
      return open(dialog).ui_confirmBtn;
    },
  ],
  [
    'NET_RPC_LEAGUE_DONATE',
    async home => {
      await joinStrangers(home);
      return open(new LeagueDonateDialog(WOOD)).ui_donateBtn;
    },
  ],
  [
    'NET_RPC_LEAGUE_UPGRADE',
    async home => {
      await joinStrangers(home);
      return open(new LeagueUpgradeDialog()).ui_upgradeBtn;
    },
  ],
  [
    'NET_RPC_MALL_BUY',
    async () => {
      const rows = show(new MallVeiw()).m_listView.children as any[];
      await until(() => rows.length);
      return rows[0].m_btnBuy;
    },
  ],
  [
    'NET_RPC_RECHARGE_FIRST_REWARD',
    async ({ server }) => {
      const order = { rechargeConfigID: 21, rechargeChannel: 'h' };
      const reply = await recharge.requests!.NET_CMD_RECHARGE_START!(server, order);
      payment.paid({ orderID: reply!.orderInfo!.id! }, server.world);
      await until(() => RechargeMgr.inst().canFetchFirstReward());
      return show(new FirstRechargeView()).ui_fetchBtn;
    },
  ],
  [
    'NET_RPC_BMART_RETRIVE',
    async ({ server: { world } }) => {
      const [crowbar] = G2BagMgr.inst().queryItemByConfigID(CROWBAR);
      G2BMartMgr.inst().launch(crowbar.id, 200);
      await until(() => !G2BagMgr.inst().exist(crowbar.id));
      world.clockOffset += 48 * 3600;
      const page = show(new BMartSellView());
      await until(() => page.m_expireViews.length);
      return page.m_expireViews[0].ui_retriveBtn;
    },
  ],
  [
    'NET_RPC_BMART_BUY',
    async () => {
      const page = show(new BMartBuyView());
      await until(() => page.m_items.length);
      tapOn(page.m_items[0].ui_buyBtn);
      return openDialog(BMartBuyDialog).ui_buyBtn;
    },
  ],
];

it.each(BUTTONS)('%s comes once from several quick taps, and from those before the answer', async (command, find) => {
  const home = await enterHome();
  G2BMartMgr.inst().init(`http://${home.server.world.gameAddress}/bmart`);
  RechargeMgr.inst().init(null);
  carryOut(
    home.server.role,
    `KNOWLEDGE_INC_EXP:1,9999;UPDATE_WALLET:1,9000;BAG_UPDATE:${CROWBAR},1;${GOODS.join(';')}`,
  );
  await until(() => planks()?.getCount() > 100);
  const button = await find(home);
  await until(() => !G2ViewMgr.inst().isLoading);
  const heard = vi.spyOn(home.trials, 'take');
  home.trials.set('*', { late: 50 });
  const tapQuickly = (node: Sprite) => {
    if (!node.width) node.size(80, 40); // no pictures here to give it a size
    for (const pause of [1000, 100, 100]) tapOn(node, pause);
  };
  tapQuickly(button);
  const question = openDialog(ConfirmDialog);
  if (question) tapQuickly(question.ui_yesBtn);
  tapOn(button, 1000);
  await answer(done => G2CampMgr.inst().listOwn(done)); // comes after it
  tapOn(button, 100);
  await answer(done => G2CampMgr.inst().listOwn(done));
  expect(heard.mock.calls.filter(([name]) => name === command)).toHaveLength(1);
});
