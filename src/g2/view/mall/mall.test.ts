import { until } from 'engine/testing/time';
import { G2BagMgr } from 'g2/BagMgr';
import { Const } from 'g2/define/Const';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WalletMgr } from 'g2/WalletMgr';
import { expect, it, vi } from 'vitest';
import type { MallItemView } from './MallItemView';
import { MallVeiw } from './MallVeiw';

const caps = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);

async function openMall() {
  const game = await enterGame();
  const page = new MallVeiw();
  const open = async () => {
    G2ViewMgr.inst().showNode(page, G2ViewMgr.LAYER_GAME);
    const [first] = page.m_listView.children;
    await until(() => page.m_listView.children.length && page.m_listView.children[0] !== first);
    return page.m_listView.children as MallItemView[];
  };
  let question = '';
  vi.spyOn(G2ViewMgr.inst(), 'showConfirmDialog').mockImplementation((_title, text, _yes, _no, _param, answer) => {
    question = text;
    (answer as (yes: boolean) => void)(true);
  });
  return { ...game, page, open, rows: await open(), question: () => question };
}

it('sells so much a week, asks before, and begins anew with the next week', async () => {
  const { server, told, page, open, rows, question } = await openMall();
  const boxes = rows.find(row => row.getUserData()!.itemCfgID === 60004)!;
  const other = rows.find(row => row.getUserData()!.buyCountLimit === 0)!;
  const state = () => [boxes.ui_buyLimit.text, boxes.m_btnBuy.label, boxes.m_btnBuy.disabled];
  expect(state()).toEqual(['本周剩余购买次数:3', '购买', false]);
  const [had, held] = [caps(), G2BagMgr.inst().countItemByConfigID(60004)];
  for (const left of [2, 1, 0]) {
    boxes.onBuyBtnClick();
    await until(() => boxes.ui_buyLimit.text.endsWith(`${left}`));
  }
  expect(question()).toBe('花费120瓶盖购买1个补给箱吗？');
  expect([had - caps(), G2BagMgr.inst().countItemByConfigID(60004) - held]).toEqual([360, 3]);
  expect([state(), other.ui_buyLimit.visible]).toEqual([['本周剩余购买次数:0', '已售完', true], false]);
  boxes.onBuyBtnClick();
  await until(() => told.includes('已达到购买次数上限'));

  server.world.clockOffset += 7 * 24 * 3600;
  page.removeSelf();
  const [renewed] = await open();
  expect(renewed.ui_buyLimit.text).toBe('本周剩余购买次数:3');
});

it('keeps its rows when the offers can’t be loaded', async () => {
  const { trials, told, page, rows } = await openMall();
  trials.set('NET_RPC_MALL_INFO', { error: -1 });
  page.removeSelf();
  G2ViewMgr.inst().showNode(page, G2ViewMgr.LAYER_GAME);
  await until(() => told.length);
  expect([page.m_listView.children[0] === rows[0], G2ViewMgr.inst().isLoading]).toEqual([true, false]);
});
