import { type AppMsg, GAppBridge } from 'g/appbridge/GAppBridge';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';

/** Feeds ByteDance's analytics through the native shell, where the shell wants it. */
export class ZJTD {
  static readonly TYPE_REGISTER = 1;
  static readonly TYPE_PURCHASE = 2;
  /** This many of 10000 purchases are reported. */
  static readonly PURCHASE_LOG_RATIO = 5000;

  static isSupport(): boolean {
    const info = GDevice.getDeviceInfo();
    if (!info) Log.error('ZJTD.isSupport():null deviceInfo');
    return !!info?.zjtdLog;
  }
  static log(data: Partial<AppMsg> | null): void {
    if (!ZJTD.isSupport()) return;
    if (!data) return Log.error('Track.log():null _data.');
    GAppBridge.send(Object.assign(data, { msgID: GDefine.APP_MSG_ZJTD_LOG }));
  }
  static logReg(accountType: string): void {
    ZJTD.log({ logType: ZJTD.TYPE_REGISTER, accountType });
  }
  static logPurchase(
    contentType: string,
    contentName: string,
    contentID: string,
    contentNum: number,
    paymentChannel: string,
    currency: string,
    currencyAmount: number,
  ): void {
    if (ZJTD.PURCHASE_LOG_RATIO <= Common.intRandWithRange(1, 10000)) return;
    ZJTD.log({
      logType: ZJTD.TYPE_PURCHASE,
      contentType,
      contentName,
      contentID,
      contentNum,
      paymentChannel,
      currency,
      currency_amount: currencyAmount,
    });
  }
}
