/*
 * Console commands for the layer below the game: messages to the native shell, device details, the
 * script error hook, statistics and the performance monitor. Messages go out through `GAppBridge`,
 * and an answer, where one is expected, is printed from a callback after the handler has returned
 * or while it runs. The error hook is shared state on `host`: the hook found at load time is kept
 * so that it can be chained and put back. These commands are not wrapped in `inGame`.
 */
import { type ErrorHook, host, Sprite, timer } from 'engine';
import { type AppMsg, GAppBridge } from 'g/appbridge/GAppBridge';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { type Commands, command, flag, number, optional, text } from 'g2/console/command';
import { reportEnvironment } from 'g2/console/environment';
import { MonitorMgr } from 'g2/console/MonitorMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { UMeng } from 'g2/track/UMeng';
import { ZJTD } from 'g2/track/ZJTD';

type Print = (text: string) => void;

/** The result may be a promise: not every shell has it at once. */
const testNativeClass = (
  entry: string,
  className: string,
  method: string,
  handOver: (result: unknown, print: Print) => void,
) =>
  command('测试平台接口', {}, (_values, _done, output) => {
    const nativeClass = host.nativeClass(className);
    output.print(`进入方法:${entry}`);
    // Prints the class name if the class was found, otherwise the falsy value itself, such as
    // null.
    output.print(`创建test类返回:${nativeClass && className}`);
    output.print(`创建test对象返回:${nativeClass && className}`);
    // The two numbers travel as one JSON string, '[100,200]', and not as separate arguments.
    // Without a class there is nothing to call, and `handOver` does not run.
    if (nativeClass) handOver(nativeClass.call(method, JSON.stringify([100, 200])), text => output.print(text));
  });

/** The game's own report of an error still runs. */
const gameHook = host.onError;
/**
 * Alerts first, then passes the unchanged arguments to the hook that `host` held when this module
 * loaded. A hook installed after that moment is not called from here.
 */
const alertAndReport: ErrorHook = (message, ...place) => {
  host.alert(message);
  gameHook?.(message, ...place);
};

export const device: Commands = {
  'app.send': command(
    '向底层发送消息',
    { msgID: text },
    ({ msgID }) => {
      GAppBridge.send({ msgID });
      return `已向底层发送消息,msgID:${msgID}`;
    },
    { missing: 'invalid params.' },
  ),
  'app.show_wx_qr': command(
    '让底层显示微信二维码',
    { appID: text, nonceStr: text, timeStamp: number, signature: text },
    request => {
      // The parameter names double as the field names of the message, so renaming one in the shape
      // changes what the shell receives.
      const message = { msgID: GDefine.APP_MSG_WX_SHOW_QR_REQ, ...request };
      Log.debug(`#DEV *************** 向底层发送消息:${JSON.stringify(message)}`);
      GAppBridge.send(message);
      return 'done!';
    },
  ),
  'app.test_android': testNativeClass('__testAndroidPlatformApi', 'appbridge.Test', 'add', (result, print) =>
    print(`调用返回:${result}`),
  ),
  'app.test_ios': testNativeClass('__testIosPlatformApi v2', 'Test', 'add:and:', (result, print) => {
    print('调用请求发出');
    // `Promise.resolve` sends a plain value and a promise down the same path, so the result prints
    // after the line above in both cases.
    Promise.resolve(result).then(value => print(`***** 返回值 ***:${value}`));
  }),
  'app.check_permission': command('查询android权限', { permission: text }, ({ permission }, _done, output) => {
    output.print(`开始检查android是否具有权限:${permission}`);
    const request = { msgID: GDefine.APP_MSG_ANDROID_CHECK_PERMISSION_REQ, permission };
    const onAnswer = ({ ret }: AppMsg) => output.print(`结果:${ret}`);
    // The request carries the id of the expected response next to the callback, and the result is
    // printed when `onAnswer` runs.
    GAppBridge.request(request, onAnswer, GDefine.APP_MSG_ANDROID_CHECK_PERMISSION_RSP);
    output.print('已向底层发去询问!');
  }),
  'device.set_id': command('修改设备id，重启前有效', { deviceID: text }, ({ deviceID }) => {
    const info = GDevice.getDeviceInfo();
    if (!info) return 'null device info.';
    // Read before the assignment below, which changes the shared info object in place; afterwards
    // the old id would be gone from the reply.
    const old = info.deviceID;
    info.deviceID = deviceID;
    return `deviceID由${old}更新为${deviceID}`;
  }),
  'device.report_env': command('打印运行环境', {}, reportEnvironment),
  'device.alert_errors': command(
    '弹框显示未捕获的脚本错误',
    { enable: flag },
    ({ enable }) => {
      // Turning the alert off puts back the hook saved at load time, whatever `host.onError` holds
      // by then.
      host.onError = enable ? alertAndReport : gameHook;
      return `alertGlobalError已被设置为:${enable}`;
    },
    { missing: '无效的参数' },
  ),
  'client_info.send': command('向客户端信息服务发送文字', { msg: text }, ({ msg }) => {
    ClientInfo.send(msg);
    return `msg:${msg} sent.`;
  }),
  'umeng.test_01': command('友盟事件test_01', { p1: text }, params => {
    UMeng.logEvent('test_01', params);
    return '调用友盟接口 test_01';
  }),
  'umeng.test_02': command('友盟事件test_02', { p1: text, p2: text }, ({ p1, p2 }) => {
    const params = { p1: number.read(p1), p2: number.read(p2) };
    // One test covers both values, since NaN plus a number is NaN. The words are taken as text so
    // that the reply can show them as typed.
    if (Number.isNaN(params.p1 + params.p2)) return `invalid params:${p1} or ${p2}`;
    UMeng.logEvent('test_02', params);
    return '调用友盟接口 test_02';
  }),
  'zjtd.test_chance': command(
    '测试支付统计的抽样',
    { rechargeCfgID: optional(text, ''), times: optional(text, '0') },
    ({ rechargeCfgID, times }) => {
      const row = G2DataMgr.inst().lookupRecharge(number.read(rechargeCfgID), false);
      if (!row) return `can't find recharge config with id:${rechargeCfgID}`;
      const { Name, ID, MoneySign, Price } = row;
      // Logs one purchase of quantity 1 per pass. If `times` is left out, the default '0' gives no
      // pass, so the command then only checks that the config exists.
      for (let i = 0; i < number.read(times); i++) {
        ZJTD.logPurchase('recharge', Name, String(ID), 1, GDefine.RECHARGE_C_H, MoneySign, Price);
      }
    },
  ),
  'monitor.show': command('显示性能监视', {}, () => {
    MonitorMgr.inst().setHandler('t', () => timer.report());
    // A new Sprite is made each time this handler runs, just to reach the `timer` that sprites
    // expose.
    MonitorMgr.inst().setHandler('st', () => new Sprite().timer.report());
    MonitorMgr.inst().show();
  }),
  'monitor.hide': command('关闭性能监视', {}, () => MonitorMgr.inst().hide()),
};
