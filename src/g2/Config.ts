import { loader } from 'engine';
import { Log } from 'g/common/Log';
import { loadNeeded } from 'g/common/loadNeeded';

/** Settings of a build. Each can be given another value by the `settings.json` of an installation. */
export class G2Config {
  // Base addresses, each ending with "/". Only an installation knows them.
  static CONFIG_ACCOUNT_URL = '';
  static CONFIG_CLIENT_INFO_URL = '';
  static CONFIG_SMRZ_HOST = '';
  /** More hosts, for when the first can't be reached: "account|client|smrz|account|client|smrz ...". */
  static FALLBACK_HOSTS = '';

  /** Whether files are fetched by the names in "version.json". */
  static CONFIG_VERSION_ENABLE = true;
  /** Seconds; 0 for none. */
  static CONFIG_NET_HEARTBEAT_INTERVAL = 60;
  /** Milliseconds that a request to the game server may wait; 0 for no end. */
  static CONFIG_RPC_TIME_OUT = 5000;
  /** Whether the developers' console is fetched. */
  static CONFIG_ENABLE_DEBUG = false;
  // Values for the console's tests: an app store's receipt of a purchase, a folder with pictures, a WebSocket server.
  static CONFIG_TEST_IAP_RECEIPT = '';
  static CONFIG_TEST_IMAGE_URL = '';
  static CONFIG_TEST_SOCKET_URL = '';
  /** Whether `?shell=1` in the address plays the phone shell, payment included: for developers alone. */
  static CONFIG_PLAYED_SHELL = false;
  /** Empty for the engine's own rate. */
  static CONFIG_FRAME_RATE = '';
  static CONFIG_ENABLE_GUIDE = true;
  static CONFIG_ENABLE_DIRTY_WORD_CHECK = true;
  /** Whether the built-in announcement is shown instead of the account server's. */
  static CONFIG_LOCAL_ANNO = false;
  /** Whether WeChat logins use the tokens of the last one again. */
  static WX_LOGIN_USE_NEW_API = true;

  /** Number of the group where players get help with errors. Empty: messages name none. */
  static OFFICIAL_QQ_GROUP = '';
}

/** Reads `settings.json` from the client's own web server, before anything else asks for a setting. */
export function loadSettings(complete: () => void): void {
  const path = 'settings.json';
  loadNeeded([{ url: path, type: 'json' }], () => {
    const settings = loader.get<Record<string, unknown>>(path);
    if (!settings) Log.error(`${path} is missing or no valid JSON`);
    for (const name of Object.keys(G2Config) as (keyof typeof G2Config)[]) {
      const value = settings?.[name];
      if (typeof value === typeof G2Config[name]) Object.assign(G2Config, { [name]: value });
    }
    complete();
  });
}
