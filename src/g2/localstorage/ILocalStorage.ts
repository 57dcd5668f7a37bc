import type { Dictionary } from 'engine';
import type { InfoAccount } from 'g2/account/InfoAccount';
import type { Account } from './model/v1/Account';

/** Free values by key. */
export type Values = Record<string, unknown>;

/** The latest WeChat login. Times are whole seconds of the device clock. */
export interface WXLoginData {
  openID?: string;
  accessToken?: string;
  accessTokenTime?: number;
  refreshToken?: string;
  refreshTokenTime?: number;
}

/** The latest QQ login, as the native shell reported it. */
export interface QQLoginData {
  token: string;
  openId: string;
  expire: unknown;
}

/** An account as it is stored. */
export interface StoredAccount {
  id: string;
  type: number;
  deviceID: string;
  mobile: string;
  password: string;
  aplUserID: string;
  aplPassword: string;
}

/** The document as it is stored. Missing members have their defaults. */
export interface StoredDocument {
  setting?: Values;
  accounts?: (StoredAccount | null)[];
  guestAccountID?: string;
  latestLoginAccountID?: string;
  latestLoginGameID?: string;
  redspots?: Record<string, Record<string, number>>;
  roles?: Record<string, Values>;
  privacyAgree?: boolean;
  latestQQLoginData?: QQLoginData | null;
  latestWXLoginData?: WXLoginData;
}

/**
 * Everything that the client keeps on the device. Nothing here saves by itself: call `LocalStorageMgr.save()` after a
 * change.
 */
export interface ILocalStorage {
  getVersion(): number;
  /** The document in the form in which it is stored, secrets protected. */
  getModelOBJ(): StoredDocument;

  /** The settings themselves, not a copy. */
  getSettingDic(): Dictionary<string, unknown>;
  getSetting<T>(key: string, defaultValue: T): T;
  setSetting(key: string, value: unknown): void;

  addAccountModel(account: Account | null): void;
  addAccount(...record: Parameters<Account['init']>): void;
  getGuestAccount(): Account | null;
  setLatestLogin(account: InfoAccount, gameID: string): void;
  getLatestLoginAccountID(): string | undefined;
  getLatestLoginGameID(): string | undefined;
  getLatestLoginAccount(): Account | null;
  setAccountBind(id: string, mobile: string, password: string): void;
  setAccountPassword(id: string, password: string): void;
  replaceGuestAccount(id: string, deviceID: string): void;

  /** The times at which a role last read each red dot. */
  getRedSpots(roleID: string): Record<string, number> | undefined;
  setRedSpots(roleID: string, times: Record<string, number>): void;
  getRoleOBJ(roleID: string): Values | undefined;
  setRoleOBJ(roleID: string, values: Values): void;

  getPrivacyAgree(): boolean;
  setPrivacyAgree(agree: boolean): void;

  getLatestQQLoginData(): QQLoginData | null | undefined;
  setLatestQQLoginData(data: QQLoginData | null): void;
  getLatestWXLoginData(): WXLoginData | undefined;
  setLatestWXLoginData(data: WXLoginData): void;
}
