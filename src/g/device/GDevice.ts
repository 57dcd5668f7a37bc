import { type Callback, call, Dictionary, host } from 'engine';
import { type AppMsg, GAppBridge } from 'g/appbridge/GAppBridge';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { GDefine } from 'g/define/GDefine';
import { shell } from 'g/shell';
import { GDeviceInfo } from './GDeviceInfo';

/** Finds out on which device the client runs. The record exists only after `init` has completed, late in start-up. */
export class GDevice {
  private static s_deviceInfo: GDeviceInfo | null = null;
  private static s_completeHandler: Callback = null;

  static getDeviceInfo(): GDeviceInfo | null {
    return GDevice.s_deviceInfo;
  }

  /**
   * In a browser it completes at once, in the native shell with the shell's answer. A slow shell completes it twice.
   */
  static init(completeHandler: Callback): void {
    GDevice.s_completeHandler = completeHandler;
    const runtime = GDevice.getRuntime();
    if (runtime === GDefine.RUNTIME_NATIVE) {
      const request = { msgID: GDefine.APP_MSG_DEVICE_INFO_REQ };
      const answerID = GDefine.APP_MSG_DEVICE_INFO_RSP;
      GAppBridge.request(request, GDevice.onAppBridgeDeviceInfoRsp, answerID, GAppBridge.PATIENCE);
      Log.debug('向底层(Native)发起请求,查询设备信息');
      return;
    }
    const platform = GDevice.browserPlatform();
    Log.info(`确定platform:${platform}`);
    GDevice.createDeviceInfoAndComplete(runtime, platform, '', 'g2', 0, false, false, '', '', '', false);
  }

  static onAppBridgeDeviceInfoRsp(msg: AppMsg): void {
    GDevice.createDeviceInfoAndComplete(
      GDefine.RUNTIME_NATIVE,
      msg.platform ?? GAppBridge.getPlatform(),
      msg.deviceID ?? '',
      msg.channel,
      msg.nv,
      msg.zjtdLog,
      msg.tcLog,
      msg.otherLogins,
      Common.objSafeGate(msg, 'androidID', ''),
      Common.objSafeGate(msg, 'oaid', ''),
      Common.objSafeGate(msg, 'enableOpenURI', false),
    );
  }

  static createDeviceInfoAndComplete(
    runtime: string,
    platform: string,
    deviceID: string,
    channel: string | null,
    nv: number | null,
    zjtdLog: boolean,
    tcLog: boolean,
    otherLogins: string,
    androidID: string,
    oaid: string,
    enableOpenURI: boolean,
  ): void {
    const info = new GDeviceInfo();
    info.runtime = runtime;
    info.platform = platform;
    info.deviceID = deviceID;
    info.channel = channel ?? '';
    info.nv = nv ?? 0;
    info.rv = shell.resVersion();
    info.zjtdLog = !!zjtdLog;
    info.tcLog = !!tcLog;
    info.setOtherLoginsWithString(otherLogins);
    info.androidID = androidID;
    info.oaid = oaid;
    info.enableOpenURI = enableOpenURI;
    GDevice.s_deviceInfo = info;
    Log.info('--------------- get device info(V:2019.07.29) -----------------');
    Log.info(info.toString());
    call(GDevice.s_completeHandler);
  }

  static getRuntime(): string {
    let runtime: string = GDefine.RUNTIME_H5;
    if (host.isWeChat) runtime = GDefine.RUNTIME_WX;
    else if (host.isNative) runtime = GDefine.RUNTIME_NATIVE;
    Log.info(`获得runtime:${runtime}`);
    return runtime;
  }

  static getOtherLogins(): Set<number> {
    if (GDevice.s_deviceInfo) return GDevice.s_deviceInfo.otherLogins;
    Log.error('Device.getOtherLogins():null device info.');
    return new Set();
  }

  /** Gives the callback an ordered map of the shell's performance figures, by name. */
  static getStatInfo(callback: Callback): void {
    if (GDevice.getRuntime() === GDefine.RUNTIME_H5) {
      const none = new Dictionary<string, string>();
      none.set('msg', '当前运行于h5,没有可用的性能数据.');
      call(callback, none);
      return;
    }
    GAppBridge.request({ msgID: GDefine.APP_MSG_DEVICE_STATIC }, (msg: AppMsg) => {
      const figures = new Dictionary<string, unknown>();
      for (const [name, value] of Object.entries(msg.data ?? {})) figures.set(name, value);
      call(callback, figures);
    });
  }

  private static browserPlatform(): string {
    if (host.isDesktop) return GDefine.PLATFORM_PC;
    if (host.isIOS) return GDefine.PLATFORM_IOS;
    if (host.isAndroid) return GDefine.PLATFORM_ANDROID;
    return GDefine.PLATFORM_UNKNOWN;
  }
}
