import { storage, timer } from 'engine';
import { Common } from 'g/common/Common';
import { GDefine } from 'g/define/GDefine';
import type { AppMsg } from './GAppBridge';

/**
 * Messages that are repeated until they have been heard, even after a new start: receipts, until the game says that
 * their transactions are done, and paid orders with the address that waits for the news.
 */
const [RECEIPTS, PAID] = ['shellStandIn.receipts', 'shellStandIn.paid'];
const REPEAT_AFTER = 1000;
const kept = (key: string) => storage.get<Record<string, string>>(key) ?? {};
const keep = (key: string, id: string, text: string) => storage.set(key, { ...kept(key), [id]: text });
const forget = (key: string, done: string[]) =>
  storage.set(key, Object.fromEntries(Object.entries(kept(key)).filter(([id]) => !done.includes(id))));

const CHANNELS = {
  ios: [{ c: GDefine.RECHARGE_C_I, name: '应用商店' }],
  android: [
    { c: GDefine.RECHARGE_C_A, name: '网上钱包' },
    { c: GDefine.RECHARGE_C_W, name: '扫码支付' },
  ],
};

const tell = (msg: AppMsg) => globalThis.nativeShell?.receive?.(JSON.stringify(msg));
const answer = (c: string, result: object) => tell({ msgID: GDefine.APP_MSG_RECHARGE_RSP, c, ...result });
const handIn = (iReceipt: string) => answer(GDefine.RECHARGE_C_I, { iCode: 0, iReceipt });

/** Each channel's messages for a payment, and for one that the player has cancelled. */
const RESULTS: Record<string, [paid: object, cancelled: object]> = {
  [GDefine.RECHARGE_C_I]: [{ iCode: 0 }, { iCode: 2, iDesc: '已取消购买' }],
  [GDefine.RECHARGE_C_A]: [{ aStatus: '9000' }, { aStatus: '6001', aMemo: '已取消支付' }],
  [GDefine.RECHARGE_C_W]: [{ wErrorCode: 0 }, { wErrorCode: -2 }],
  [GDefine.RECHARGE_C_H]: [{}, {}],
};

/** Asks the person at the browser, in place of a payment service, and has the money arrive. */
function pay({ c, orderID, subject, price, wPayReq, iapID }: AppMsg): void {
  // A player who has paid for a product and not got it yet doesn't pay for it again.
  const unfinished = Object.values(kept(RECEIPTS)).find(receipt => JSON.parse(receipt).iapID === iapID);
  if (c === GDefine.RECHARGE_C_I && unfinished) return void handIn(unfinished);

  const [paid, cancelled] = RESULTS[c];
  if (!globalThis.confirm(`${subject}\n￥ ${price}\n\n这里不会真的付款。要当作已经付了吗？`))
    return void answer(c, cancelled);
  if (c === GDefine.RECHARGE_C_I) {
    const transactionID = Common.uuid();
    const receipt = JSON.stringify({ orderID, transactionID, iapID });
    keep(RECEIPTS, transactionID, receipt);
    return void handIn(receipt);
  }
  keep(PAID, orderID, wPayReq);
  reportPaid(orderID, wPayReq);
  answer(c, paid);
}
/** Tells the game server about a payment until that has heard it. */
function reportPaid(orderID: string, url: string): void {
  Common.httpPostJson(url, { orderID }, undefined, (success: boolean) => {
    if (success) forget(PAID, [orderID]);
    else timer.once(REPEAT_AFTER, orderID, reportPaid, [orderID, url]);
  });
}

/** The payment part of the played shell. */
export const paymentAnswers = {
  [GDefine.APP_MSG_RECHARGE_SUPPORTS]({ msgID }: AppMsg): AppMsg {
    for (const receipt of Object.values(kept(RECEIPTS))) timer.once(REPEAT_AFTER, receipt, handIn, [receipt]);
    for (const order of Object.entries(kept(PAID))) timer.once(REPEAT_AFTER, order[0], reportPaid, order);
    const isIOS = globalThis.nativeShell?.os === GDefine.PLATFORM_IOS;
    return { msgID, supports: CHANNELS[isIOS ? 'ios' : 'android'] };
  },
  [GDefine.APP_MSG_RECHARGE_REQ](msg: AppMsg): null {
    pay(msg);
    return null;
  },
  [GDefine.APP_MSG_RECHARGE_IAP_FINISH_TRANSACTIONS_REQ]({ transactionIds }: AppMsg): null {
    forget(RECEIPTS, transactionIds.split('#'));
    return null;
  },
};
