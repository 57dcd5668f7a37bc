import { until } from 'engine/testing/time';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { G2WalletMgr } from 'g2/WalletMgr';
import { expect, it, vi } from 'vitest';
import { joinLeague, leagueOf } from '../../../../server/areas/leagues';
import { carryOut } from '../../../../server/programs';
import type { LeaguePerkItemView } from './LeaguePerkItemView';
import { LeagueShopBuyDialog } from './LeagueShopBuyDialog';
import { LeagueShopDialog } from './LeagueShopDialog';
import type { LeagueShopItemView } from './LeagueShopItemView';
import type { LeagueShopTabView_Perk } from './LeagueShopTabView_Perk';
import type { LeagueShopTabView_Shop } from './LeagueShopTabView_Shop';

const contribution = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_LC);

/** A member of the strangers' league, of level 3, has its shop open. */
async function openShop() {
  const game = await enterGame();
  const role = game.server.role!;
  joinLeague(role);
  const had = contribution();
  carryOut(role, `UPDATE_WALLET:${Const.WALLET_ID_LC},200`);
  await until(() => contribution() === had + 200);
  const shown: unknown[] = [];
  vi.spyOn(G2ViewMgr.inst(), 'showDialog').mockImplementation(dialog => {
    shown.push(dialog);
    G2ViewMgr.inst().showNode(dialog, G2ViewMgr.LAYER_BATTLE_PLAYER);
  });
  const opened = <Dialog>(Kind: new () => Dialog) => shown.find((dialog): dialog is Dialog => dialog instanceof Kind);
  const league = G2LeagueMgr.inst();
  league.syncDetail(() => league.showShopDialog());
  await until(() => opened(LeagueShopDialog));
  const shop = opened(LeagueShopDialog)!;
  const goods = shop.m_viewStack.getInnerView(0) as LeagueShopTabView_Shop;
  const perks = shop.m_viewStack.getInnerView(1) as LeagueShopTabView_Perk;
  return { ...game, role, shop, opened, perks, rows: goods.ui_itemList.children as LeagueShopItemView[] };
}

it('sells to members what their league has reached, up to the limit', async () => {
  const { rows, opened } = await openShop();
  const isOpen = (row: LeagueShopItemView) => row.ui_buyBtn.visible && !row.ui_lvLock.visible;
  expect(rows.map(row => +isOpen(row)).join('')).toBe('111111110');
  expect(rows[8].ui_lvLock.text).toBe('需要联盟等级:4');
  expect(rows.map(row => +row.ui_buyLimit.visible).join('')).toBe('110011111');

  const [, kits] = rows;
  const held = () => G2BagMgr.inst().countItemByConfigID(30007);
  const [heldBefore, hadBefore, price] = [held(), contribution(), Number(kits.ui_price.text)];
  kits.onBuyBtnClick();
  const dialog = opened(LeagueShopBuyDialog)!;
  for (const button of [dialog.ui_btnAdd, dialog.ui_btnAdd, dialog.ui_btnAdd, dialog.ui_btnSub]) button.event('click');
  expect([dialog.ui_buyCount.text, dialog.ui_price.text]).toEqual(['2', `${2 * price}`]);
  dialog.ui_buyBtn.event('click');
  await until(() => kits.ui_buyLimit.text === '每日限购3次，已购买2次');
  expect([held() - heldBefore, hadBefore - contribution()]).toEqual([2, 2 * price]);
  await until(() => dialog.ui_buyCount.text === '1');
  expect(dialog.ui_countSlider.max).toBe(1);
  dialog.ui_buyBtn.event('click');
  await until(() => dialog.ui_cantBuyView.visible);
  expect([dialog.ui_canBuyView.visible, dialog.ui_buyBtn.disabled]).toEqual([false, true]);
});

it('gives each member a share of what the places of the league bring in, once a day', async () => {
  const { shop, perks, told } = await openShop();
  shop.m_tab.select(1);
  const rows = () => perks.ui_itemList.children as LeaguePerkItemView[];
  await until(() => rows().length);
  const [row, other] = rows();
  row.ui_fetchBtn.event('click');
  await until(() => row.ui_fetched.visible);
  expect([row.ui_fetchBtn.visible, other.ui_fetched.visible]).toEqual([false, false]);
  await until(() => told.includes('今天的那份已经领到了。'));

  shop.m_tab.select(0);
  shop.m_tab.select(1);
  await until(() => rows()[0] !== row);
  expect(rows()[0].ui_fetched.visible).toBe(true);
});

it('asks for nothing while the league is too small to hold places', async () => {
  const { shop, perks, role } = await openShop();
  const ask = vi.spyOn(G2LeagueMgr.inst(), 'perkInfo');
  const needed = G2DataMgr.inst().lookupGame('TBattleEnrollLeagueLv')!;
  leagueOf(role)!.lv = needed - 1;
  await new Promise<void>(done => G2LeagueMgr.inst().syncShop(done));
  shop.m_tab.select(1);
  expect(perks.ui_lvLimitLabel.text).toBe(`联盟等级需要达到LV.${needed}`);
  expect([perks.ui_lvLimitView.visible, perks.ui_itemPanel.visible, perks.ui_desHTML.visible]).toEqual([
    true,
    false,
    false,
  ]);
  expect(ask).not.toHaveBeenCalled();
});
