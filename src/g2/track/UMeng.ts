import { GAppBridge } from 'g/appbridge/GAppBridge';
import { GDefine } from 'g/define/GDefine';

/** Sends named events to UMeng through the native shell. */
export class UMeng {
  static readonly EVENT_GAME_STARTUP = 'game_startup';
  static readonly EVENT_SMRZ_OK = 'smrz_ok';
  static readonly EVENT_ACCOUNT_REG = 'account_reg';
  static readonly EVENT_ROLE_CREATE = 'role_create';
  static readonly EVENT_GAME_ENTER = 'game_enter';

  static logEvent(eventID: string, params: object | null = null): void {
    GAppBridge.send({ msgID: GDefine.APP_MSG_UMENG_EVENT, eventID, params });
  }
}
