/*
 * Tests the market page against a running game server, from turning pages and searching to buying
 * and selling. enter prepares the game, puts the page on the stage and waits for the first offers.
 * The tests then tap as a player would and compare the rows, the filter and the messages collected
 * in told.
 */
import { call, stage } from 'engine';
import { pass, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2BagMgr } from 'g2/BagMgr';
import { G2BMartMgr } from 'g2/BMartMgr';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { expect, it, vi } from 'vitest';
import { carryOut } from '../../../../server/programs';
import { BMartBuyDialog } from './BMartBuyDialog';
import type { BMartBuyView } from './BMartBuyView';
import { BMartSellDialog } from './BMartSellDialog';
import type { BMartSellView } from './BMartSellView';
import { BMartView } from './BMartView';

const [CROWBAR, PAINKILLERS] = [200010006, 200030008];
const bag = (kind: number) => G2BagMgr.inst().queryItemByConfigID(kind);
/** The screen takes no taps until a request is answered. */
const isAnswered = () => until(() => !G2ViewMgr.inst().isLoading);

async function enter() {
  const game = await enterGame();
  G2BMartMgr.inst().init(`http://${game.server.world.gameAddress}/bmart`);
  carryOut(game.server.role, `UPDATE_WALLET:1,9000;BAG_UPDATE:${CROWBAR},1,${PAINKILLERS},2`);
  // The goods arrive some time after the command. Waiting for the painkillers, the last entry of
  // the command, makes sure that the bag is filled.
  await until(() => bag(PAINKILLERS).length);
  // Messages from entering the game are dropped, so the tests can compare the whole list.
  game.told.length = 0;
  const page = stage.addChild(new BMartView());
  const buying = page.m_viewStack.getInnerView(0) as BMartBuyView;
  const selling = page.m_viewStack.getInnerView(1) as BMartSellView;
  await until(() => buying.m_items.length);
  return { ...game, page, buying, selling };
}

it('turns pages up to the last one, and steps back when that has been sold out', async () => {
  const { told, buying } = await enter();
  buying.onPageBtnClick(-1);
  expect([told, buying.m_filter.pageNum]).toEqual([['已经是第一页了'], 0]);
  const turnTo = async (page: number) => {
    // Takes the page number as the label shows it: from page 1, where pageNum is 0, turning to 2
    // gives 2 - 1 - 0 = 1.
    buying.onPageBtnClick(page - 1 - buying.m_filter.pageNum);
    await until(() => buying.ui_pageNum.text === `第${page}页`);
  };
  let last = 1;
  // A full page has 10 rows, so a shorter one is taken for the last. The test needs offers that
  // don't end on a full page and that fill more than one.
  while (buying.m_items.length === 10) await turnTo(++last);
  const left = buying.m_items.length;
  buying.onPageBtnClick(1);
  await until(() => told.length === 2);
  // The filter counts from 0, so last - 1 is the last page itself: the turn beyond it was taken
  // back and the rows stayed.
  expect([told[1], buying.m_filter.pageNum, buying.m_items.length]).toEqual(['已经是最后一页了', last - 1, left]);

  told.length = 0;
  for (let i = left; i > 0; i--) {
    tapOn(buying.m_items[0].ui_buyBtn);
    pass(1000);
    tapOn(openDialog(BMartBuyDialog).ui_buyBtn);
    // After each purchase one row fewer is left. With the last one gone the view steps back to the
    // page before, which is full and has 10.
    await until(() => !openDialog(BMartBuyDialog) && buying.m_items.length === (i > 1 ? i - 1 : 10));
  }
  // Stepping back after a purchase must not bring the message for turning too far.
  expect([buying.ui_pageNum.text, told.includes('已经是最后一页了')]).toEqual([`第${last - 1}页`, false]);
});

it('searches by type or by text, and keeps the rows when the service fails', async () => {
  const { told, trials, buying } = await enter();
  const query = vi.spyOn(G2BMartMgr.inst(), 'query');
  const asked = () => JSON.stringify(query.mock.lastCall![0]);
  // Filled in before the tab is chosen, to show that a tab search leaves the text out.
  buying.ui_queryKeyInput.text = '罐头';
  buying.ui_tabBtnType.selectedIndex = 3;
  expect(asked()).toBe('{"itemType":3,"queryKey":"","pageNum":0}');
  await isAnswered();
  trials.set('bmart/query', { error: -1 });
  tapOn(buying.ui_searhBtn);
  expect(asked()).toBe('{"itemType":0,"queryKey":"罐头","pageNum":0}');
  // The array is kept to compare identity: render would replace it, so the same array proves that
  // the failed answer was not rendered.
  const rows = buying.m_items;
  await until(() => told.length);
  expect([told, buying.m_items === rows, buying.ui_tabBtnType.selectedIndex]).toEqual([
    ['查询商品时出错了，请稍后再试'],
    true,
    3,
  ]);
  query.mockRestore();
});

it('asks once for a page that comes without its number and without offers', async () => {
  const { buying } = await enter();
  // Answers at once with neither page nor offers. The asked page 0 then stands in for the missing
  // number, so the empty list is shown after one request and nothing steps back.
  const http = vi.spyOn(G2BMartMgr.inst(), 'http').mockImplementation((_api, _req, complete) => {
    call(complete, { errorCode: 0 });
  });
  tapOn(buying.ui_searhBtn);
  expect([http.mock.calls.length, buying.ui_pageNum.text, buying.ui_noneText.visible]).toEqual([1, '第1页', true]);
  http.mockRestore();
});

it('sells what was chosen when the player pressed the button, for the price of that moment', async () => {
  const { told, page, selling } = await enter();
  page.m_tab.select(1);
  await isAnswered();
  tapOn(selling.ui_sellBtn);
  pass(1000);
  const dialog = openDialog(BMartSellDialog);
  const { ui_sellBtn: sell, ui_priceInput: price } = dialog;
  // Nothing is chosen yet, which gives the first of the three messages below.
  tapOn(sell);
  const [crowbar, painkillers] = [CROWBAR, PAINKILLERS].map(kind => bag(kind)[0].id);
  dialog.select(crowbar);
  // One text gives Infinity and the other NaN, so both must be refused.
  for (const text of ['1e999', '十']) {
    price.text = text;
    pass(1000);
    tapOn(sell);
  }
  expect(told).toEqual(['请先选中要出售的物品', '请输入正确的价格', '请输入正确的价格']);

  price.text = ' 120 ';
  pass(1000);
  tapOn(sell);
  expect(openDialog(ConfirmDialog).ui_content.innerHTML).toContain('48小时后');
  // Item and price are changed while the question is open. The sale must still be the crowbar for
  // 120, not the painkillers for 1.
  dialog.select(painkillers);
  price.text = '1';
  pass(1000);
  tapOn(openDialog(ConfirmDialog).ui_yesBtn);
  await until(() => selling.m_itemViews.length);
  expect([bag(CROWBAR).length, selling.m_itemViews[0].ui_price.text]).toEqual([0, '120']);
  // The choice made during the question survives the refresh that follows the sale.
  expect(dialog.getSelectedItemInfo()!.id).toBe(painkillers);
  G2BagMgr.inst().bindItem(painkillers); // from now on nobody else may have them
  // Binding makes the item unfit for sale, so the refreshed list no longer has it and the
  // selection ends.
  await until(() => !dialog.getSelectedItemInfo());
  expect([dialog.ui_noneSelectView.visible, dialog.ui_selectedView.visible]).toEqual([true, false]);
});
