import { host } from 'engine';
import { GAppBridge } from 'g/appbridge/GAppBridge';
import { ClientInfo } from 'g/clientinfo/ClientInfo';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';
import { GDevice } from 'g/device/GDevice';
import { shell } from 'g/shell';
import { G2Config } from 'g2/Config';
import { Const } from 'g2/define/Const';
import { LangMgr, TEXT } from 'g2/lang/LangMgr';
import { deviceText } from './deviceText';

// The way out of the game: links, and notices that the servers can't be reached.

/**
 * Causes: the list of files could not be fetched; the account server refuses this version; no account server answers.
 */
export const NET_ERROR_CAUSE_UPDATE = 1;
export const NET_ERROR_CAUSE_SHAKEHAND_RV_LIMIT = 2;
export const NET_ERROR_CAUSE_NET_FAILED = 3;

const ADVICE = [
  '亲爱的玩家,或因网络原因,您无法连接我们的服务器.',
  '您可以:',
  '1、尝试重启程序.',
  '2、检查网络设置,确保网络畅通.',
  '3、切换网络环境.',
];
const ADVICE_IOS = [
  'IOS10国行用户可能存在首次启动游戏无法获取权限的问题.',
  '您可以尝试以下方式解决:',
  '1、重启游戏.授权后重新进入游戏.',
  '2、对于没有自动进行授权提示的用户,可通过 设置-蜂窝移动网络-使用无线局域网与蜂窝移动的应用 找到《苍垣纪行》 选择选择允许《苍垣纪行》使用数据后重进.',
  '3、若在 《使用无线局域网与蜂窝移动的应用》 未看到苍垣纪行，点击里面的任意应用关掉其使用数据权限，再退出并重新打开《苍垣纪行》，系统将会进行网络授权提示.',
];

/** Shows the notice after which the player can only start the client again. */
export function showNetError(cause: number): void {
  const isIOS = GDevice.getDeviceInfo()?.platform === GDefine.PLATFORM_IOS;
  const lines = [headLine(cause), ...(isIOS ? ADVICE_IOS : ADVICE)];
  const group = G2Config.OFFICIAL_QQ_GROUP;
  if (group && Const.LOCATION === Const.LOCATION_CN) lines.push(`如该问题反复出现请加入QQ群${group}向官方人员询问.`);
  ClientInfo.send(`net error:${cause} ${deviceText()} rv:${Const.RES_VERSION}`);

  const text = (lineEnd: string) => lines.map(line => line + lineEnd).join('');
  if (cause === NET_ERROR_CAUSE_UPDATE) host.alert(text('\n'));
  else shell.showBlockInfoDialog(TEXT('@C_ACCOUNTMGR_ERROR1'), text('<br>'));
}
function headLine(cause: number): string {
  // Without the list of files there is no language file either.
  if (cause === NET_ERROR_CAUSE_UPDATE) return LangMgr.inst().loadedLang ? TEXT('@C_COMMON_NETERROR1') : '初始化失败.';
  return TEXT(cause === NET_ERROR_CAUSE_SHAKEHAND_RV_LIMIT ? '@C_COMMON_NETERROR2' : '@C_COMMON_NETERROR3');
}

/** Opens a link outside the game, or shows it for copying where the device can't. */
export function openURI(uri: string): void {
  const device = GDevice.getDeviceInfo();
  if (!device) Log.error('###### DEV 【openURI】 未能获得deviceInfo.');
  const isSupported = device?.enableOpenURI ?? false;
  Log.info(`openURI:${uri} isSupported:${isSupported}`);
  if (isSupported) GAppBridge.send({ msgID: GDefine.APP_MSG_OPEN_URI, uri });
  else shell.showOpenUriUnsupportDialog(uri);
}
