import { pass, until } from 'engine/testing/time';
import { G2BagMgr } from 'g2/BagMgr';
import { endSession } from 'g2/game/ending';
import { G2NPCMgr } from 'g2/NPCMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { carryOut } from '../../../../server/programs';
import { NPCFavoriteGiveDialog } from './NPCFavoriteGiveDialog';
import { NPCShopBuyBatchDialog } from './NPCShopBuyBatchDialog';
import { NPCShopBuyPlanDialog } from './NPCShopBuyPlanDialog';
import type { NPCShopBuyPlanItemView } from './NPCShopBuyPlanItemView';
import { NPCShopDialog } from './NPCShopDialog';
import type { NPCShopItem } from './NPCShopItem';

const TRADER = 3;
const [CANS, SHELLS, BATTERIES] = [301, 302, 305];
const [FISH, SHELL, SCRAP, STEEL, CHARCOAL, COFFEE] = [30001, 50001, 40012, 40003, 40015, 30009];
/** Nobody has this item at the beginning. Once it has come, the others have, too. */
const LAST = 60001;
const held = (item: number) => G2BagMgr.inst().countItemByConfigID(item);

let shown: unknown[];
beforeEach(() => {
  shown = [];
});
async function enter(goods: string) {
  const { server, told } = await enterGame();
  const show = vi.spyOn(G2ViewMgr.inst(), 'showDialog');
  show.mockImplementation(dialog => {
    shown.push(dialog);
    G2ViewMgr.inst().showNode(dialog, G2ViewMgr.LAYER_BATTLE_PLAYER);
  });
  carryOut(server.role!, `${goods};BAG_UPDATE:${LAST},1`);
  await until(() => held(LAST));
  return { server, told };
}
async function opened<Dialog>(Kind: new () => Dialog): Promise<Dialog> {
  await until(() => shown.some(dialog => dialog instanceof Kind));
  return shown.find((dialog): dialog is Dialog => dialog instanceof Kind)!;
}

it('sells as often as the offer, the friendship and the bag allow', async () => {
  await enter(`BAG_UPDATE:${SCRAP},9`);
  const before = [held(FISH), held(SCRAP)];
  G2NPCMgr.inst().showShopDialog(TRADER);
  const shop = await opened(NPCShopDialog);
  const rows = shop.ui_listView.children.slice(0, 7) as NPCShopItem[];
  const buttons = () => rows.map(row => `${+row.ui_buyBtn.visible}${+row.ui_addShopBuyPlanBtn.visible}`).join(' ');
  expect(buttons()).toBe('11 11 11 11 00 00 00');
  expect(rows[4].m_labelRsLimit.text).toBe('亲密度达到认识可购买');

  rows[0].onBuyBtnClick();
  const batch = await opened(NPCShopBuyBatchDialog);
  await until(() => batch.ui_count.text === '1');
  const { ui_btnPlus, ui_btnSub } = batch;
  for (const button of [ui_btnPlus, ui_btnPlus, ui_btnPlus, ui_btnSub, ui_btnPlus]) button.event('click');
  const most = Math.min(3, Math.floor(before[1] / 4));
  expect(batch.ui_count.text).toBe(`${most}`);
  batch.onBuyBtnClick();
  await until(() => held(FISH) === before[0] + 2 * most);
  expect(held(SCRAP)).toBe(before[1] - 4 * most);
  expect(rows[0].m_htmlName.innerHTML).toContain(`今日还可购买${3 - most}次`);
});

describe('buying all that is listed', () => {
  const covered = () => G2ViewMgr.inst().getLayer(G2ViewMgr.LAYER_LOADING).children.length > 0;

  async function begin() {
    const { told } = await enter(`BAG_UPDATE:${STEEL},2,${CHARCOAL},5,${SCRAP},8`);
    for (const id of [SHELLS, BATTERIES, CANS]) G2NPCMgr.inst().addNPCShopBuyPlan(id, null);
    await until(() => G2RoleMgr.inst().getMyRoleInfo()!.npcShopBuyPlan.size() === 3);
    G2NPCMgr.inst().showNPCShopBuyPlanDialog();
    const plan = await opened(NPCShopBuyPlanDialog);
    await until(() => plan.ui_listView.children.length === 3);
    const rows = (plan.ui_listView.children as NPCShopBuyPlanItemView[]).map(row => [
      row.y,
      row.userData!.npcShopCfgID,
    ]);
    const shells = held(SHELL);
    plan.onExchangeBtnClick();
    const trades = () => told.filter(line => line.includes('换'));
    await until(() => trades().length === 1);
    expect(held(SHELL) - shells).toBe(12);
    return { plan, rows, trades };
  }

  it('goes on with the next offer when one fails, also after a talk has closed the list', async () => {
    const { plan, rows, trades } = await begin();
    expect(rows.sort(([a], [b]) => a - b)).toEqual([
      [0, BATTERIES],
      [161, SHELLS],
      [322, CANS],
    ]);
    plan.close();
    for (const step of [2, 3]) {
      expect(covered()).toBe(true);
      pass(NPCShopBuyPlanDialog.exchage_wait_time);
      await until(() => trades().length === step);
    }
    expect(trades()).toEqual([
      '从老乔那里换到了猎枪弹',
      '兑换来自老乔的电池失败:与对方的关系还不够好',
      '从老乔那里换到了鱼罐头',
    ]);
    expect(covered()).toBe(false);
  });

  it('ends with the session', async () => {
    const { trades } = await begin();
    endSession();
    pass(NPCShopBuyPlanDialog.exchage_wait_time);
    expect([trades().length, covered()]).toEqual([1, false]);
  });
});

it('takes gifts up to the top of the friendship', async () => {
  const { server } = await enter(`BAG_UPDATE:${COFFEE},20`);
  carryOut(server.role!, `UPDATE_NPC_RS:${TRADER},970`);
  await until(() => G2NPCMgr.inst().getNPCRS(TRADER) === 970);
  G2NPCMgr.inst().showNPCFavoriteGiveDialog(301);
  const give = await opened(NPCFavoriteGiveDialog);
  await until(() => give.ui_slider.max === 3); // 30 points are missing, one cup brings 12
  give.ui_slider.value = 3;
  give.onGiveBtnClick();
  await until(() => G2NPCMgr.inst().getNPCRS(TRADER) === 1006);
  expect(G2NPCMgr.inst().getRSToMaxLevel(TRADER)).toBe(0);

  shown = [];
  G2NPCMgr.inst().showNPCFavoriteGiveDialog(301);
  const late = await opened(NPCFavoriteGiveDialog);
  await until(() => late.ui_name.text === give.ui_name.text);
  expect([late.ui_count.text, late.ui_sliderView.disabled, late.ui_giveBtn.disabled]).toEqual(['0', true, true]);
});
