import { type AppMsg, GAppBridge } from 'g/appbridge/GAppBridge';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';

/** Feeds the TC analytics service through the native shell, where the shell wants it. */
export class TC {
  static readonly TYPE_REGISTER = 1;
  static readonly TYPE_PURCHASE = 2;

  static isSupport(): boolean {
    const info = GDevice.getDeviceInfo();
    if (!info) Log.error('TC.isSupport():null deviceInfo');
    return !!info?.tcLog;
  }
  static log(data: Partial<AppMsg> | null): void {
    if (!TC.isSupport()) return;
    if (!data) return Log.error('TC.log():null _data.');
    GAppBridge.send(Object.assign(data, { msgID: GDefine.APP_MSG_TC_LOG }));
  }
  static logReg(method: string): void {
    TC.log({ logType: TC.TYPE_REGISTER, method, isSuccess: true });
  }
  static logPurchase(
    type: string,
    name: string,
    contentID: string,
    contentNumber: number,
    paymentChannel: string,
    realCurrency: string,
    currencyAmount: number,
  ): void {
    TC.log({
      logType: TC.TYPE_PURCHASE,
      type,
      name,
      contentID,
      contentNumber,
      paymentChannel,
      realCurrency,
      currencyAmount,
      isSuccess: true,
    });
  }
}
