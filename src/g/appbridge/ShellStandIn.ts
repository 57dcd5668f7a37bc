import { type NativeShell, storage, timer } from 'engine';
import { Common } from 'g/common/Common';
import { GDefine } from 'g/define/GDefine';
import type { AppMsg } from './GAppBridge';
import { paymentAnswers } from './PaymentStandIn';

/** The shell's answer to a message; null when it has none. */
type Answer = (msg: AppMsg) => AppMsg | null;

const DEVICE_ID_KEY = 'shellStandIn.deviceID';

function deviceID(): string {
  const known = storage.get<string>(DEVICE_ID_KEY);
  if (known) return known;
  const fresh = Common.uuid();
  storage.set(DEVICE_ID_KEY, fresh);
  return fresh;
}

/** A code for one login. The server reads the person from its beginning. */
const wxCode = () => `${deviceID()}.${Common.uuid()}`;

/**
 * Plays the native phone shell in a browser, for trying functions that a plain browser lacks. One row for each message
 * that it answers; each area adds its own.
 */
export const shellAnswers: Record<string, Answer> = {
  ...paymentAnswers,
  [GDefine.APP_MSG_DEVICE_INFO_REQ]: () => ({
    msgID: GDefine.APP_MSG_DEVICE_INFO_RSP,
    platform: globalThis.nativeShell?.os,
    deviceID: deviceID(),
    channel: 'g2',
    nv: 1,
    zjtdLog: true,
    tcLog: true,
    // WeChat, QQ, Apple, and WeChat by a code to scan.
    otherLogins: '3,4,5,6',
    androidID: '',
    oaid: '',
    enableOpenURI: true,
  }),
  [GDefine.APP_MSG_DEVICE_STATIC]: msg => ({ ...msg, data: { fps: 60, memory: '256 MB' } }),
  [GDefine.APP_MSG_INIT_SDK]: msg => msg,
  // The player always agrees, and is the same person on the same device.
  [GDefine.APP_MSG_WX_SEND_AUTH]: ({ msgID }) => ({ msgID, code: wxCode() }),
  [GDefine.APP_MSG_WX_SHOW_QR_REQ]: () => ({
    msgID: GDefine.APP_MSG_WX_QR_RSP,
    wxErrorCode: 0,
    authCode: wxCode(),
  }),
  [GDefine.APP_MSG_QQ_SEND_AUTH]: ({ msgID, token }) => ({
    msgID,
    token: token || Common.uuid(),
    openId: deviceID(),
    expire: 7776000,
  }),
  [GDefine.APP_MSG_APPLE_SEND_AUTH]: ({ msgID }) => ({
    msgID,
    userID: deviceID(),
    authorizationCode: Common.uuid(),
    identityToken: Common.uuid(),
  }),
  [GDefine.APP_MSG_OPEN_URI]: msg => {
    // Links may come from a mail: in a browser "javascript:" would run.
    if (/^https?:/i.test(msg.uri)) globalThis.open(msg.uri, '_blank', 'noopener');
    return null;
  },
};

/**
 * Makes the page look like the inside of the shell; to be called before anything asks for the runtime. Messages that a
 * shell sends by itself can be sent from the page's console: `nativeShell.receive('{"msgID":"PAUSE"}')`.
 */
export function installShellStandIn(os: 'ios' | 'android' = 'android'): void {
  const standIn: NativeShell = {
    os,
    call(className, method, text) {
      console.debug(`${className}.${method}: ${text}`);
      const msg = JSON.parse(text) as AppMsg;
      const answer = shellAnswers[msg.msgID]?.(msg);
      if (answer) timer.nextFrame(answer, () => standIn.receive?.(JSON.stringify(answer)));
    },
  };
  globalThis.nativeShell = standIn;
}
