/** Constants of runtimes, platforms, payment channels and the messages between the client and the native shell. */
export class GDefine {
  static readonly ORIENTATION_H = 1;
  static readonly ORIENTATION_V = 2;

  static readonly RUNTIME_UNKNOWN = 'unknown';
  /** A browser or web view without the shell. */
  static readonly RUNTIME_H5 = 'h5';
  static readonly RUNTIME_WX = 'wx';
  static readonly RUNTIME_NATIVE = 'native';

  static readonly PLATFORM_UNKNOWN = 'unknown';
  static readonly PLATFORM_PC = 'pc';
  static readonly PLATFORM_ANDROID = 'android';
  static readonly PLATFORM_IOS = 'ios';

  static readonly RECHARGE_C_H = 'h';
  /** In-app purchase. */
  static readonly RECHARGE_C_I = 'i';
  static readonly RECHARGE_C_W = 'w';
  static readonly RECHARGE_C_A = 'a';
  static readonly RECHARGE_C_GG = 'gg';

  static readonly APP_MSG_TEST = 'TEST';
  static readonly APP_MSG_APPBRIDGE_START_REQ = 'APPBRIDGE_START_REQ';
  static readonly APP_MSG_DEVICE_INFO_REQ = 'DEVICE_INFO_REQ';
  static readonly APP_MSG_DEVICE_INFO_RSP = 'DEVICE_INFO_RSP';
  static readonly APP_MSG_PAUSE = 'PAUSE';
  static readonly APP_MSG_RESUME = 'RESUME';
  static readonly APP_MSG_RECHARGE_SUPPORTS = 'RECHARGE_SUPPORTS';
  static readonly APP_MSG_RECHARGE_GOOGLE_CONSUME = 'RECHARGE_GOOGLE_CONSUME';
  static readonly APP_MSG_RECHARGE_GOOGLE_REPORT_HISTORY = 'RECHARGE_GOOGLE_REPORT_HISTORY';
  static readonly APP_MSG_DEVICE_STATIC = 'DEVICE_STATIC';
  static readonly APP_MSG_RECHARGE_REQ = 'RECHARGE_REQ';
  static readonly APP_MSG_RECHARGE_RSP = 'RECHARGE_RSP';
  static readonly APP_MSG_RECHARGE_IAP_INIT_REQ = 'RECHARGE_IAP_INIT_REQ';
  static readonly APP_MSG_RECHARGE_IAP_PRINT_QUEUE_REQ = 'RECHARGE_IAP_PRINT_QUEUE_REQ';
  static readonly APP_MSG_RECHARGE_IAP_FINISH_TRANSACTIONS_REQ = 'RECHARGE_IAP_FINISH_TRANSACTIONS_REQ';
  static readonly APP_MSG_RECHARGE_IAP_TICK = 'RECHARGE_IAP_TICK';
  static readonly APP_MSG_ANDROID_CHECK_PERMISSION_REQ = 'ANDROID_CHECK_PERMISSION_REQ';
  static readonly APP_MSG_ANDROID_CHECK_PERMISSION_RSP = 'ANDROID_CHECK_PERMISSION_RSP';
  static readonly APP_MSG_ZJTD_LOG = 'ZJTD_LOG';
  static readonly APP_MSG_TC_LOG = 'TC_LOG';
  static readonly APP_MSG_UMENG_EVENT = 'UMENG_EVENT';
  static readonly APP_MSG_AGREE_PRIVACY = 'agree_privacy';
  static readonly APP_MSG_WX_SEND_AUTH = 'WX_SEND_AUTH';
  static readonly APP_MSG_QQ_SEND_AUTH = 'QQ_SEND_AUTH';
  static readonly APP_MSG_APPLE_SEND_AUTH = 'APPLE_SEND_AUTH';
  static readonly APP_MSG_GOOGLE_SEND_AUTH = 'GOOGLE_SEND_AUTH';
  static readonly APP_MSG_APPSFLYER_INAPP_EVENT = 'APPSFLYER_INAPP_EVENT';
  static readonly APP_MSG_FIREBASE_LOG_EVENT = 'FIREBASE_LOG_EVENT';
  static readonly APP_MSG_TERMINATE = 'terminate';
  static readonly APP_MSG_INIT_SDK = 'init_sdk';
  static readonly APP_MSG_TAP_GAME_UPDATE = 'tap_game_update';
  static readonly APP_MSG_OPEN_URI = 'OPEN_URI';
  static readonly APP_MSG_WX_SHOW_QR_REQ = 'WX_QR_AUTH_REQ';
  static readonly APP_MSG_WX_QR_RSP = 'WX_QR_RSP';
}
