/*
 * Keeps the whole local document in memory: settings, accounts, the latest logins and data by role
 * id. The constructor unseals a stored document and spreads it over dictionaries and fields, and
 * getModelOBJ gathers them again and seals the secrets for writing. Accounts are keyed by their
 * id, while the guest and the latest login are remembered as ids and looked up on demand. Setters
 * change memory alone, so a caller has to take getModelOBJ and write it for a change to last.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { InfoAccount } from 'g2/account/InfoAccount';
import { Const } from 'g2/define/Const';
import type { ILocalStorage, QQLoginData, StoredDocument, Values, WXLoginData } from 'g2/localstorage/ILocalStorage';
import { mapSecrets, seal, unseal } from 'g2/localstorage/secrets';
import { Account } from './Account';

/** The document of devices that never asked for the privacy consent. In memory all secrets are in clear text. */
export class LocalStorage implements ILocalStorage {
  static readonly VERSION: number = 1;

  readonly settingDic = new Dictionary<string, unknown>();
  readonly accountDic = new Dictionary<string, Account>();
  guestAccountID?: string;
  latestLoginAccountID?: string;
  latestLoginGameID?: string;
  readonly redspotsDic = new Dictionary<string, Record<string, number>>();
  readonly roleObjDic = new Dictionary<string, Values>();
  /** Only documents of model 2 have it. */
  privacyAgree?: boolean;
  latestQQLoginData?: QQLoginData | null;
  latestWXLoginData?: WXLoginData;

  constructor(stored: StoredDocument | null = null) {
    // The defaults go in before the stored document is read, so stored values win. With a stored
    // setting of { MUSIC_OPEN: false }, music ends up off and sound stays on.
    this.setSetting('MUSIC_OPEN', true);
    this.setSetting('SOUND_OPEN', true);
    // Unsealing works on a JSON copy, so the caller's document keeps its sealed values.
    if (stored) this.read(mapSecrets(stored, unseal));
  }
  private read(stored: StoredDocument): void {
    copyMembers(stored.setting, this.settingDic);
    for (const record of Array.isArray(stored.accounts) ? stored.accounts : []) {
      const account = new Account();
      account.initFromOBJ(record);
      // initFromOBJ has only logged a null record, and adding the blank account would file it
      // under an empty id. Of two records with the same id, the later one stays.
      if (record != null) this.addAccountModel(account);
    }
    // Set from the document and not derived from the accounts, because addAccountModel, unlike
    // addAccount, leaves the guest id alone.
    this.guestAccountID = stored.guestAccountID;
    this.latestLoginAccountID = stored.latestLoginAccountID;
    this.latestLoginGameID = stored.latestLoginGameID;
    copyMembers(stored.redspots, this.redspotsDic);
    copyMembers(stored.roles, this.roleObjDic);
    this.latestQQLoginData = stored.latestQQLoginData;
    this.latestWXLoginData = stored.latestWXLoginData;
  }

  getVersion(): number {
    return LocalStorage.VERSION;
  }
  getModelOBJ(): StoredDocument {
    const clear: StoredDocument = {
      setting: membersOf(this.settingDic),
      accounts: this.accountDic.values.map(account => account.getModelOBJ()),
      guestAccountID: this.guestAccountID,
      latestLoginAccountID: this.latestLoginAccountID,
      latestLoginGameID: this.latestLoginGameID,
      redspots: membersOf(this.redspotsDic),
      roles: membersOf(this.roleObjDic),
      privacyAgree: this.privacyAgree,
      latestQQLoginData: this.latestQQLoginData,
      latestWXLoginData: this.latestWXLoginData,
    };
    // The JSON round trip in mapSecrets drops members that are undefined, such as privacyAgree in
    // model 1, and detaches the result from the live dictionaries. While no key is set, a secret
    // in clear text is written as an empty string, though it stays usable in memory.
    return mapSecrets(clear, seal);
  }

  getSettingDic(): Dictionary<string, unknown> {
    return this.settingDic;
  }
  /**
   * Only null and undefined give way to the default, so a stored false, 0 or empty string is
   * returned as it is. The cast to T is not checked at run time.
   */
  getSetting<T>(key: string, defaultValue: T): T {
    return (this.settingDic.get(key) as T | null | undefined) ?? defaultValue;
  }
  setSetting(key: string, value: unknown): void {
    this.settingDic.set(key, value);
  }

  // Accounts

  /** An account with the same id is replaced where it stands. */
  addAccountModel(account: Account | null): void {
    if (!account) return Log.error('LocalStorage.addAccountModel():null _account');
    this.accountDic.set(account.getID(), account);
  }
  addAccount(...record: Parameters<Account['init']>): void {
    const account = new Account();
    account.init(...record);
    this.addAccountModel(account);
    // Adding a guest also makes it the current guest, so getGuestAccount finds it without a
    // further call.
    if (account.getType() === Const.ACCOUNT_TYPE_GUEST) this.guestAccountID = account.getID();
  }
  getGuestAccount(): Account | null {
    return this.lookupAccount(this.guestAccountID);
  }
  /**
   * The account is stored under its id before that id becomes the latest login, so
   * getLatestLoginAccount can find it. A guest who logs in becomes the current guest as well,
   * through addAccount.
   */
  setLatestLogin(account: InfoAccount, gameID: string): void {
    const { id, type, deviceID, mobile, password, aplUserID, aplPassword } = account;
    this.addAccount(id, type, deviceID, mobile, password, aplUserID, aplPassword);
    this.latestLoginAccountID = id;
    this.latestLoginGameID = gameID;
  }
  getLatestLoginAccountID(): string | undefined {
    return this.latestLoginAccountID;
  }
  getLatestLoginGameID(): string | undefined {
    return this.latestLoginGameID;
  }
  getLatestLoginAccount(): Account | null {
    return this.lookupAccount(this.latestLoginAccountID);
  }
  /**
   * Turns an existing account into a mobile one under the same id, so its dictionary key remains
   * valid. An unknown id changes nothing.
   */
  setAccountBind(id: string, mobile: string, password: string): void {
    const account = this.lookupAccount(id);
    account?.setType(Const.ACCOUNT_TYPE_MOBILE);
    account?.setMobile(mobile);
    account?.setPassword(password);
  }
  setAccountPassword(id: string, password: string): void {
    this.lookupAccount(id)?.setPassword(password);
  }
  replaceGuestAccount(id: string, deviceID: string): void {
    // The old guest has to go first: addAccount overwrites guestAccountID, and after that the old
    // entry's key would be lost.
    if (this.guestAccountID != null) this.accountDic.remove(this.guestAccountID);
    this.addAccount(id, Const.ACCOUNT_TYPE_GUEST, deviceID, '', '', '', '');
  }
  /**
   * A missing id and an id without an account both come out as null, so callers have one case to
   * test.
   */
  private lookupAccount(id: string | undefined): Account | null {
    return (id != null && this.accountDic.get(id)) || null;
  }

  // Data of one role, by its id

  getRedSpots(roleID: string): Record<string, number> | undefined {
    return this.redspotsDic.get(roleID);
  }
  setRedSpots(roleID: string, times: Record<string, number>): void {
    this.redspotsDic.set(roleID, times);
  }
  getRoleOBJ(roleID: string): Values | undefined {
    return this.roleObjDic.get(roleID);
  }
  setRoleOBJ(roleID: string, values: Values): void {
    this.roleObjDic.set(roleID, values);
  }

  /**
   * Model 1 counts consent as given and ignores setPrivacyAgree. Model 2 overrides both.
   */
  getPrivacyAgree(): boolean {
    return true;
  }
  setPrivacyAgree(_agree: boolean): void {}

  getLatestQQLoginData(): QQLoginData | null | undefined {
    return this.latestQQLoginData;
  }
  setLatestQQLoginData(data: QQLoginData | null): void {
    this.latestQQLoginData = data;
  }
  getLatestWXLoginData(): WXLoginData | undefined {
    return this.latestWXLoginData;
  }
  setLatestWXLoginData(data: WXLoginData): void {
    this.latestWXLoginData = data;
  }
}

function copyMembers<V>(members: Record<string, V> | undefined, dic: Dictionary<string, V>): void {
  for (const [name, value] of Object.entries(members ?? {})) dic.set(name, value);
}
/**
 * Pairs keys and values by position, which relies on the dictionary listing both in the same
 * order.
 */
function membersOf<V>(dic: Dictionary<string, V>): Record<string, V> {
  return Object.fromEntries(dic.keys.map((key, i) => [key, dic.values[i]]));
}
