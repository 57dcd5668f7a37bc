import { PROPERTY_BAG_CAP, WALLET_ID_CAP } from 'g2/define/constants';
import { expect } from 'vitest';
import { itemsOf } from '../server/areas/bag';
import { walletOf } from '../server/areas/wallet';
import type { Role } from '../server/role';
import { control, journey, type Player } from './harness';

const capsOf = (role: Role) => walletOf(role).get(WALLET_ID_CAP)!;
const SHOP = control('m_tabBtn4');

/** Taps a button and answers the shell's question whether the money was paid. */
async function pay(player: Player, button: string, isPaid: boolean): Promise<void> {
  const asked = player.page.waitForEvent('dialog');
  const answered = asked.then(question => (isPaid ? question.accept() : question.dismiss()));
  await Promise.all([player.tap(button), answered]); // the question may come before the tap has ended, and holds it up
}

journey('pays for the largest heap of caps with a full bag, after thinking better of it once', async player => {
  await player.enterShell('1');
  const { role } = player;
  role.properties.set(PROPERTY_BAG_CAP, itemsOf(role).length);
  const before = capsOf(role);
  await player.tap(SHOP);
  await player.see('60 瓶盖');
  await player.picture('recharge');
  await player.drag(control('m_listView'), 0, -300);
  await player.tap('购 买');
  await player.picture('recharge channels');
  await player.tap(control('m_closeBtn'));
  await player.miss('准备支付');

  await player.tap('购 买');
  await player.tap('扫码支付');
  await pay(player, '确认支付 ￥ 648', false);
  await player.see('用户取消支付');
  expect(capsOf(role)).toBe(before);

  await player.tap('购 买');
  await pay(player, '确认支付 ￥ 648', true);
  await player.see('充值成功');
  await player.see(`${before + 6480}`);
  await player.picture('recharge done');
  await player.tap(control('m_tabBtn0'));
  await player.tap(control('m_btnMail'));
  await player.see('你买下的东西');
});

journey('pays, and the page is loaded anew before the answer comes', async player => {
  await player.enterShell('ios');
  const { role } = player;
  const before = capsOf(role);
  player.servers.trials.set('NET_CMD_RECHARGE_IAP_PAY_COMPLETE', { silent: true, times: 1 });
  await player.tap(SHOP);
  await player.see('充值不到账时');
  await player.picture('recharge ios');
  await player.drag(control('m_listView'), 0, -300);
  await pay(player, '购 买', true);
  await player.see('正在支付');
  await player.page.reload();
  await player.startGame();
  await player.see('充值成功');
  await expect.poll(() => capsOf(role)).toBe(before + 6480);
});

journey('spends caps in the mall, and redeems a code', async player => {
  await player.enterGame();
  await player.tap(SHOP);
  await player.drag(control('m_listView'), 0, -300);
  await player.tap('购 买');
  await player.see('请在手机上打开');
  await player.picture('recharge guide');
  await player.tap('确认');
  await player.tap('商城');
  await player.see('本周剩余购买次数:3');
  await player.picture('mall');
  await player.drag(control('m_listView'), 0, -600);
  await player.tap('购买');
  await player.picture('mall question');
  await player.tap('是');
  await player.see('本月剩余购买次数:0');
  await player.picture('mall sold out');

  await player.tap(control('m_tabBtn0'));
  await player.tap(control('m_btnSetting'));
  await player.type(control('ui_codeInput'), 'CANGYUAN');
  await player.picture('gift code');
  await player.tap(control('ui_fetchBtn'));
  await player.see('礼物已经通过邮件方式');
});
