import { storage, timer } from 'engine';
import { Common } from 'g/common/Common';
import { GDefine } from 'g/define/GDefine';
import type { AppMsg } from './GAppBridge';

/** Receipts are repeated until the game says that their transactions are done, also after a new start. */
const RECEIPTS_KEY = 'shellStandIn.receipts';
type Receipts = Record<string, string>;
const REPEAT_AFTER = 1000;
const receipts = () => storage.get<Receipts>(RECEIPTS_KEY) ?? {};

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

/** What each channel says of a payment, and of one that the player has cancelled. */
const RESULTS: Record<string, [paid: object, cancelled: object]> = {
  [GDefine.RECHARGE_C_I]: [{ iCode: 0 }, { iCode: 2, iDesc: '已取消购买' }],
  [GDefine.RECHARGE_C_A]: [{ aStatus: '9000' }, { aStatus: '6001', aMemo: '已取消支付' }],
  [GDefine.RECHARGE_C_W]: [{ wErrorCode: 0 }, { wErrorCode: -2 }],
};

/** Asks the person at the browser, in place of a payment service, and has the money arrive. */
function pay({ c, orderID, subject, price, wPayReq, iapID }: AppMsg): void {
  // Who has paid for a product and not got it yet doesn't pay for it again.
  const unfinished = Object.values(receipts()).find(receipt => JSON.parse(receipt).iapID === iapID);
  if (c === GDefine.RECHARGE_C_I && unfinished) return void handIn(unfinished);

  const [paid, cancelled] = RESULTS[c];
  if (!globalThis.confirm(`${subject}\n￥ ${price}\n\n这里不会真的付款。要当作已经付了吗？`))
    return void answer(c, cancelled);
  if (c === GDefine.RECHARGE_C_I) {
    const transactionID = Common.uuid();
    const receipt = JSON.stringify({ orderID, transactionID, iapID });
    storage.set(RECEIPTS_KEY, { ...receipts(), [transactionID]: receipt });
    return void handIn(receipt);
  }
  reportPaid(wPayReq, orderID);
  answer(c, paid);
}
/** Who has taken money tells the game server until that has heard it. */
function reportPaid(url: string, orderID: string): void {
  Common.httpPostJson(url, { orderID }, undefined, (success: boolean) => {
    if (!success) timer.once(REPEAT_AFTER, orderID, reportPaid, [url, orderID]);
  });
}

/** The part of the played shell that takes money. */
export const paymentAnswers = {
  [GDefine.APP_MSG_RECHARGE_SUPPORTS]({ msgID }: AppMsg): AppMsg {
    for (const receipt of Object.values(receipts())) timer.once(REPEAT_AFTER, receipt, handIn, [receipt]);
    const isIOS = globalThis.nativeShell?.os === GDefine.PLATFORM_IOS;
    return { msgID, supports: CHANNELS[isIOS ? 'ios' : 'android'] };
  },
  [GDefine.APP_MSG_RECHARGE_REQ](msg: AppMsg): null {
    pay(msg);
    return null;
  },
  [GDefine.APP_MSG_RECHARGE_IAP_FINISH_TRANSACTIONS_REQ]({ transactionIds }: AppMsg): null {
    const done = transactionIds.split('#');
    storage.set(RECEIPTS_KEY, Object.fromEntries(Object.entries(receipts()).filter(([id]) => !done.includes(id))));
    return null;
  },
};
