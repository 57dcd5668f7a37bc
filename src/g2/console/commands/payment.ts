/*
 * Console commands for payment, from asking the shell for its channels to ordering, rewards and
 * the store's completion notice. They use three routes: `GAppBridge` to the shell, `RechargeMgr`
 * for orders and rewards, and `G2NetMgr` to the gate. Those that talk to the shell alone stay
 * outside `inGame`.
 */
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { GDefine } from 'g/define/GDefine';
import { G2Config } from 'g2/Config';
import { type Commands, command, inGame, number, numberOr, text } from 'g2/console/command';
import { G2NetMgr } from 'g2/NetMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';

export const payment: Commands = {
  'recharge.supports': command('查询底层支持的支付渠道', {}, (_values, _done, output) => {
    output.print('已发起请求');
    RechargeMgr.inst().fetchSupports((channels: { c: string; name: string }[]) => {
      output.print('收到如下响应:');
      output.print(channels.map(({ c, name }) => `c:${c} name:${name}\n`).join(''));
    });
  }),
  'recharge.finish_transactions': command(
    '通知底层订单已完成，多个id用#分隔',
    { transactionIds: text },
    ({ transactionIds }) => {
      // The ids go out as one string, with the # signs still in it; nothing is split here.
      GAppBridge.send({ msgID: GDefine.APP_MSG_RECHARGE_IAP_FINISH_TRANSACTIONS_REQ, transactionIds });
      return 'finish transactions msg sent.';
    },
  ),
  ...inGame({
    'recharge.start': command(
      '发起支付',
      { channel: text, configID: number },
      ({ channel, configID }) => {
        // The argument order is the reverse of the typed words: channel first on the console,
        // config id first in the call.
        RechargeMgr.inst().testRecharge(configID, channel);
        return 'done!';
      },
      { missing: 'invalid params!', logs: 'missing' },
    ),
    'recharge.total_reward': command('领取累计充值奖励', { configID: number }, ({ configID }, done) =>
      RechargeMgr.inst().totalRechargeFetch(configID, done),
    ),
    'recharge.request': command(
      '直接向服务器请求订单',
      { configID: numberOr('invalid recharge config id:') },
      ({ configID }) => {
        // The channel is fixed here, unlike in `recharge.start`, where it is typed.
        RechargeMgr.inst().requestOrder(configID, GDefine.RECHARGE_C_H);
        return 'request sent';
      },
    ),
    'recharge.iap_notify': command('模拟苹果商店完成支付', {}, () => {
      const receipt = G2Config.CONFIG_TEST_IAP_RECEIPT;
      if (!receipt) return '缺少设置:CONFIG_TEST_IAP_RECEIPT';
      // Hides the imported `command` function within this handler.
      const command = G2NetMgr.NET_CMD_RECHARGE_IAP_PAY_COMPLETE;
      G2NetMgr.inst().send2gate(command, 'NetPack_Recharge_IAP_PayComplete_REQ', { receipt });
      return 'iap pay notify sent.';
    }),
  }),
};
