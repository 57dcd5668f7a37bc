import { type Callback, call, Dictionary, host, type NativeClass, timer } from 'engine';
import { Log } from 'g/common/Log';
import { GDefine } from 'g/define/GDefine';

/** A message to or from the native shell, known by its `msgID` alone. */
export interface AppMsg {
  msgID: string;
  [field: string]: any;
}

/** The one channel between the client and the native phone shell. In a browser it stays closed and drops everything. */
export class GAppBridge {
  static readonly CLASS_NAME_ANDROID = 'appbridge.AppBridge';
  static readonly METHOD_NAME_ANDROID = 'receive';
  static readonly CLASS_NAME_IOS = 'AppBridge';
  static readonly METHOD_NAME_IOS = 'receive:';

  /** Milliseconds for answers that the shell gives without the player. */
  static readonly PATIENCE = 10_000;

  private static s_platformClass: NativeClass | null = null;
  private static s_handlers: Dictionary<string, NonNullable<Callback>> | null = null;

  static init(): void {
    if (!host.isNative) return;
    GAppBridge.s_platformClass = host.nativeClass(GAppBridge.getClassName());
    GAppBridge.s_handlers = new Dictionary();
    host.onNativeText(GAppBridge.notify);
    GAppBridge.send({ msgID: GDefine.APP_MSG_APPBRIDGE_START_REQ });
  }

  /** Whether there is a shell. */
  static get isOpen(): boolean {
    return !!GAppBridge.s_handlers;
  }

  /** Returns nothing: an answer arrives later, as a message of its own. */
  static send(msg: AppMsg | null): void {
    if (!GAppBridge.s_platformClass) return GAppBridge.log('send', 'null platform class');
    if (!msg) return GAppBridge.log('send', 'null _msg');
    GAppBridge.s_platformClass.call(GAppBridge.getMethodName(), JSON.stringify(msg));
  }

  /** One handler for each id; null takes it away. */
  static setHandler(msgID: string, handler: Callback): void {
    const handlers = GAppBridge.s_handlers;
    if (!handlers) return Log.error(`AppBridge.setHandler():_msgID:${msgID} null s_handler.`);
    if (!msgID) return GAppBridge.log('setHandler', 'null _msgID.');
    if (handler) handlers.set(msgID, handler);
    else handlers.remove(msgID);
  }

  /**
   * Sends a message and runs the handler for the first answer only. With `patience`, in milliseconds, an empty answer
   * comes before one that is late, so that the game goes on; without it the player has all the time to give one.
   */
  static request(msg: AppMsg, handler: Callback, answerID = msg.msgID, patience = 0): void {
    GAppBridge.setHandler(answerID, (answer: AppMsg) => {
      timer.clear(answerID, call);
      GAppBridge.setHandler(answerID, null);
      call(handler, answer);
    });
    if (patience) timer.once(patience, answerID, call, [handler, { msgID: answerID }]);
    GAppBridge.send(msg);
  }

  /** The shell's way in: one JSON text for each message. */
  static notify(jsonStr: string): void {
    let msg: AppMsg | null = null;
    try {
      msg = JSON.parse(jsonStr);
    } catch {
      // Dropped below, like the text "null".
    }
    if (msg == null) return GAppBridge.log('notify', `parse _jsonStr(${jsonStr} return null.`);
    GAppBridge.notifyMsg(msg);
  }
  static notifyMsg(msg: AppMsg): void {
    const handler = GAppBridge.s_handlers?.get(msg.msgID);
    if (!handler) return GAppBridge.log('notify', `can't find handler with msgID:${msg.msgID}`);
    call(handler, msg);
  }

  static getPlatform(): string {
    const { os } = host;
    if (os === GDefine.PLATFORM_IOS || os === GDefine.PLATFORM_ANDROID) return os;
    return Log.fatal(`invalid os:${os}`);
  }
  static getClassName(): string {
    return GAppBridge.isIOS() ? GAppBridge.CLASS_NAME_IOS : GAppBridge.CLASS_NAME_ANDROID;
  }
  static getMethodName(): string {
    return GAppBridge.isIOS() ? GAppBridge.METHOD_NAME_IOS : GAppBridge.METHOD_NAME_ANDROID;
  }
  static log(operation: string, text: string): void {
    console.log(`AppBridge.${operation}():${text}`);
  }

  private static isIOS(): boolean {
    return GAppBridge.getPlatform() === GDefine.PLATFORM_IOS;
  }
}
