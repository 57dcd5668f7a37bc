/*
 * Builds a text report of the host: first the browser's flags, drawn from the engine and from
 * patterns in the user agent, then what the native shell tells about the device, or 'null' outside
 * the shell.
 */
import { host } from 'engine';
import { GDevice } from 'g/device/GDevice';

/** Describes browser, device and screen, a property a line. */
export function reportEnvironment(): string {
  const { userAgent, protocol, hasWebAudio, hasTouch } = host.describe();
  const is = (pattern: RegExp) => pattern.test(userAgent);
  // An iPad can present itself as a Macintosh, so onMac also asks that the host isn't iOS, and
  // onIPad is whatever iOS device names neither iPhone nor iPod.
  const browser = {
    userAgent,
    onIOS: host.isIOS,
    onMac: is(/Macintosh/) && !host.isIOS,
    onMobile: !host.isDesktop,
    onIPhone: is(/iPhone/),
    onIPad: host.isIOS && !is(/iPhone|iPod/),
    onAndroid: host.isAndroid,
    onWP: is(/Windows Phone/),
    onQQBrowser: is(/QQBrowser/),
    onMQQBrowser: is(/MQQBrowser/),
    onSafari: is(/Safari/) && !is(/Chrom|Android/),
    onFirefox: is(/Firefox|FxiOS/),
    onEdge: is(/Edg/),
    onIE: is(/MSIE|Trident/),
    onWeiXin: host.isWeChat,
    onMiniGame: is(/miniProgram/),
    onPC: host.isDesktop,
    httpProtocol: protocol,
    webAudioEnabled: hasWebAudio,
    soundType: hasWebAudio ? 'WebAudioSound' : 'AudioSound',
    enableTouch: hasTouch,
  };
  const lines = Object.entries(browser).map(([name, value]) => `${name}:${value}`);
  const native = host.isNative ? String(GDevice.getDeviceInfo()) : 'null';
  return ['', '', '', '=== browser:===', ...lines, '=== native:===', native].join('\n');
}
