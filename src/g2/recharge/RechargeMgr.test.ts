import { pass, until } from 'engine/testing/time';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { installShellStandIn, shellAnswers } from 'g/appbridge/ShellStandIn';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { InfoAccount } from 'g2/account/InfoAccount';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import { G2MonthCardMgr } from 'g2/MonthCardMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { InfoSMRZ } from 'g2/smrz/InfoSMRZ';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RechargeSelectView } from 'g2/view/recharge/RechargeSelectView';
import { G2WalletMgr } from 'g2/WalletMgr';
import { afterEach, expect, it, vi } from 'vitest';
import { itemsOf } from '../../../server/areas/bag';
import { setPaymentMode } from '../../../server/areas/recharge';
import { RechargeMgr } from './RechargeMgr';

const [MONTH_CARD, SMALL, LARGEST] = [1, 11, 16];
/** The bonus of the largest payment, which comes once. */
const CAGE = 60102;
const payment = RechargeMgr.inst();
const caps = () => G2WalletMgr.inst().getValue(Const.WALLET_ID_CAP);
const onIOS = 'ios' as const;

afterEach(() => {
  globalThis.nativeShell = undefined;
  localStorage.clear();
});

/** Opens the shop in the game, in the played shell; `isPaid` is the player's answer there. */
async function openShop(os: 'ios' | 'android' = 'android', isPaid = true) {
  const game = await enterGame();
  const ask = vi.fn(() => isPaid);
  vi.stubGlobal('confirm', ask);
  installShellStandIn(os);
  GAppBridge.init();
  GDevice.init(null);
  await until(() => GDevice.getDeviceInfo()?.runtime === GDefine.RUNTIME_NATIVE);
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_ACCOUNT_INFO, new InfoAccount());
  G2SMRZMgr.inst().setSmrzInfo(new InfoSMRZ());
  await start();
  return { ...game, ask };
}
async function start(): Promise<void> {
  const ready = vi.fn();
  payment.init(ready);
  await until(() => ready.mock.calls.length);
}
const sync = () => new Promise<void>(done => payment.sync(done));
const chooser = () =>
  G2ViewMgr.inst()
    .getLayer(G2ViewMgr.LAYER_SYSTEM)
    .children.find(view => view instanceof RechargeSelectView);

it('brings what was paid for, whichever way the player chose, and what the bag can’t hold by mail', async () => {
  const { server, told, ask } = await openShop();
  server.role.properties.set(Const.PROPERTY_BAG_CAP, itemsOf(server.role).length);
  const before = caps();
  payment.recharge(LARGEST);
  const sheet = chooser()!;
  expect(sheet.m_commitBtn.label).toBe('确认支付 ￥ 648');
  sheet.onItemViewClick(1);
  sheet.onCommitBtnClick();
  expect(G2ViewMgr.inst().isLoading).toBe(true);
  await until(() => told.includes('充值成功'));
  expect([caps() - before, payment.getRechargeCount(LARGEST), payment.getTotalRecharge()]).toEqual([6480, 1, 648]);
  expect(payment.canFetchFirstReward()).toBe(true);
  expect([G2ViewMgr.inst().isLoading, ask.mock.calls.length]).toEqual([false, 1]);
  expect(G2BagMgr.inst().countItemByConfigID(CAGE)).toBe(0);
  const mails = G2RoleMgr.inst().getMyRoleInfo()!.getRoleMailsInfo().getMailList();
  expect(mails.some(mail => mail.getAttach() === `BAG_UPDATE:${CAGE},1`)).toBe(true);

  payment.doRecharge(MONTH_CARD, GDefine.RECHARGE_C_A);
  await until(() => G2MonthCardMgr.inst().getRemainDays() === 30);
});

it('brings nothing when the player thinks better of it', async () => {
  const { told } = await openShop('android', false);
  const before = caps();
  payment.recharge(SMALL);
  chooser()!.onCloseBtnClick();
  expect([chooser(), G2ViewMgr.inst().isLoading]).toEqual([undefined, false]);
  for (const c of [GDefine.RECHARGE_C_A, GDefine.RECHARGE_C_W]) {
    payment.doRecharge(SMALL, c);
    await until(() => !G2ViewMgr.inst().isLoading);
  }
  payment.onRechargeRsp({ msgID: GDefine.APP_MSG_RECHARGE_RSP, c: GDefine.RECHARGE_C_A, aStatus: '4000', aMemo: '' });
  expect([told, caps() - before]).toEqual([['已取消支付', '用户取消支付', '发生错误,支付已取消.'], 0]);
});

it.each([
  ['a receipt', onIOS, GDefine.RECHARGE_C_I, 'NET_CMD_RECHARGE_IAP_PAY_COMPLETE', 'receipts'],
  ['news of a payment', undefined, GDefine.RECHARGE_C_W, 'payment/paid', 'paid'],
])('repeats %s after a new start until the server has heard it, and gets the goods once', async (...row) => {
  const [, os, channel, request, key] = row;
  const { told, trials } = await openShop(os);
  const before = caps();
  trials.set(request, { silent: true, times: 1 });
  payment.doRecharge(SMALL, channel);
  await until(() => !trials.list().length);
  payment.deinit();
  await start();
  pass(1000);
  await until(() => told.includes('充值成功'));
  await until(() => localStorage.getItem(`shellStandIn.${key}`) === '{}');
  expect(caps() - before).toBe(60);
});

it('takes no money twice, and loses none, when the server has not heard of a payment', async () => {
  const { told, trials, ask } = await openShop(onIOS);
  const before = caps();
  trials.set('NET_CMD_RECHARGE_IAP_PAY_COMPLETE', { silent: true, times: 1 });
  payment.recharge(SMALL);
  await until(() => localStorage.getItem('shellStandIn.receipts')?.includes('orderID'));
  payment.recharge(SMALL);
  await until(() => told.includes('充值成功'));
  expect([caps() - before, ask.mock.calls.length]).toEqual([60, 1]);

  trials.set('payment/paid', { drop: true, times: 1 });
  payment.doRecharge(SMALL, GDefine.RECHARGE_C_W);
  await until(() => {
    pass(10);
    return told.filter(line => line === '充值成功').length === 2;
  });
  expect([caps() - before, ask.mock.calls.length]).toEqual([120, 2]);
});

it('enters the game without a slow shell, and lets players pay when it has told how', async () => {
  await openShop();
  payment.deinit();
  const answer = shellAnswers[GDefine.APP_MSG_RECHARGE_SUPPORTS];
  shellAnswers[GDefine.APP_MSG_RECHARGE_SUPPORTS] = () => null;
  const enter = vi.fn();
  payment.init(enter);
  pass(5000);
  shellAnswers[GDefine.APP_MSG_RECHARGE_SUPPORTS] = answer;
  expect(enter).toHaveBeenCalledOnce();
  globalThis.nativeShell!.receive!(JSON.stringify(answer({ msgID: GDefine.APP_MSG_RECHARGE_SUPPORTS })));
  payment.recharge(SMALL);
  expect([enter.mock.calls.length, !!chooser()]).toEqual([1, true]);
  chooser()!.onCloseBtnClick();
});

it('asks for the money of the latest purchase alone, by the channel that its order names', async () => {
  const { server, told, trials, ask } = await openShop('android', false);
  trials.set('NET_CMD_RECHARGE_START', { silent: true });
  payment.doRecharge(SMALL, GDefine.RECHARGE_C_A);
  pass(10_100);
  payment.doRecharge(LARGEST, GDefine.RECHARGE_C_A);
  told.length = 0;
  server.push('NET_CMD_RECHARGE_START', { configID: SMALL, c: GDefine.RECHARGE_C_A });
  server.push('NET_CMD_RECHARGE_START', { configID: LARGEST, c: GDefine.RECHARGE_C_W });
  await until(() => !G2ViewMgr.inst().isLoading);
  expect([told, ask.mock.calls.length]).toEqual([['用户取消支付'], 1]);
});

it('covers the screen no longer than its own payment, and takes no other overlay away', async () => {
  const { server, told, trials, ask } = await openShop();
  trials.set('NET_CMD_RECHARGE_START', { silent: true });
  payment.doRecharge(SMALL, GDefine.RECHARGE_C_W);
  pass(9900);
  expect(G2ViewMgr.inst().isLoading).toBe(true);
  pass(200);
  expect([G2ViewMgr.inst().isLoading, told]).toEqual([false, ['还没有收到付款结果。付款一旦成功，商品会自动送到。']]);
  server.push('NET_CMD_RECHARGE_START', { configID: SMALL, c: GDefine.RECHARGE_C_W });

  G2ViewMgr.inst().showLoading();
  server.push('NET_PUSH_RECHARGE_FULLFILL', { rechargeConfigID: 999 });
  await until(() => told.includes('充值成功'));
  expect([G2ViewMgr.inst().isLoading, payment.getRechargeCount(999), ask.mock.calls]).toEqual([true, 1, []]);
  G2ViewMgr.inst().hideLoading();

  payment.doRecharge(SMALL, GDefine.RECHARGE_C_W);
  for (const [id, isCovered] of [[999, true] as const, [SMALL, false] as const]) {
    told.length = 0;
    server.push('NET_PUSH_RECHARGE_FULLFILL', { rechargeConfigID: id });
    await until(() => told.includes('充值成功'));
    expect(G2ViewMgr.inst().isLoading).toBe(isCovered);
  }
});

it('says why one can’t pay', async () => {
  const { server, told } = await openShop();
  const dialog = vi.spyOn(G2ViewMgr.inst(), 'showInfoDialog').mockReturnValue();
  const said = () => dialog.mock.lastCall?.[1] ?? '';

  G2SMRZMgr.inst().setSmrzInfo(null);
  payment.recharge(SMALL);
  expect(said()).toBe('当前账号未完成实名认证,无法进行充值.');

  setPaymentMode(server.world, 'guide');
  await sync();
  payment.recharge(SMALL);
  expect(said()).toContain('请在手机上打开');

  G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ACCOUNT_INFO)!.type = Const.ACCOUNT_TYPE_GUEST;
  payment.recharge(SMALL);
  expect(said()).toBe('游客账号无法充值，请先绑定手机');
  expect(told).toEqual([]);
  dialog.mockRestore();
});

it('offers what is on sale, in the order of the table, and a limited pack until it is sold out', async () => {
  const { server } = await openShop();
  const info = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_RECHARGE_INFO)!;
  info.openRechargeIds = [12, 777, 11, 1];
  expect(payment.getOpenRechargeIds(Const.R_CATEGORY_RECHARGE)).toEqual([1, 11, 12]);
  await sync();
  const packs = payment.getOpenRechargeIds(Const.R_CATEGORY_GIFTPACK);
  const limited = packs.find(id => payment.getRemainRechargeCount(id) === 1)!;
  expect(payment.getRemainRechargeCount(SMALL)).toBe(-1);
  server.push('NET_PUSH_RECHARGE_FULLFILL', { rechargeConfigID: limited });
  await until(() => payment.getRemainRechargeCount(limited) === 0);
});
