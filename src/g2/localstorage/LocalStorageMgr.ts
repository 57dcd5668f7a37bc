import { storage } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CacheMgr } from 'g2/CacheMgr';
import { Const } from 'g2/define/Const';
import type { ILocalStorage, StoredDocument } from './ILocalStorage';
import { mergeDocuments } from './merge';
import { LocalStorage as Model1 } from './model/v1/LocalStorage';
import { LocalStorage as Model2 } from './model/v2/LocalStorage';
import { mapSecrets, seal, unseal } from './secrets';

/** The one document that the client keeps on the device. Callers that change the model call `save()` right after. */
export class LocalStorageMgr {
  static readonly LOCAL_STORAGE_JSON_KEY = 'g2';
  static readonly LOCAL_STORAGE_VERSION_JSON_KEY = 'g2_version';

  private static s_inst: LocalStorageMgr | null = null;

  private m_model: ILocalStorage | null = null;
  private m_firstStart = false;
  /** The document as this page last read or wrote it. */
  private m_known: StoredDocument = {};

  static inst(): LocalStorageMgr {
    LocalStorageMgr.s_inst ??= new LocalStorageMgr();
    return LocalStorageMgr.s_inst;
  }

  /** Reads the document. A device that has one of model 1 keeps that model for ever. */
  init(): void {
    const version = storage.get<number>(LocalStorageMgr.LOCAL_STORAGE_VERSION_JSON_KEY) ?? Model2.VERSION;
    const stored = storage.get<StoredDocument>(LocalStorageMgr.LOCAL_STORAGE_JSON_KEY);
    if (stored === null) this.m_firstStart = true;
    this.m_model = version === Model1.VERSION ? new Model1(stored) : new Model2(stored);
    this.m_known = inClear(this.m_model);
  }

  getModel(): ILocalStorage | null {
    return this.m_model;
  }
  save(): void {
    if (!this.m_model) return Log.error('LocalStorageMgr.save():null model');
    const start = Common.getTimestampMS();
    const now = inClear(this.m_model);
    const present = storage.get<StoredDocument>(LocalStorageMgr.LOCAL_STORAGE_JSON_KEY);
    const stored = mapSecrets(mergeDocuments(present, this.m_known, now), seal);
    this.m_known = now;
    const version = this.m_model.getVersion();
    storage.set(LocalStorageMgr.LOCAL_STORAGE_JSON_KEY, stored);
    storage.set(LocalStorageMgr.LOCAL_STORAGE_VERSION_JSON_KEY, version);
    Log.debug('--------------------------- 写入LocalStorage ---------------------------');
    Log.debug(`消耗时间:${Common.getTimestampMS() - start} ms`);
    Log.debug(`模型版本号:${version}`);
    Log.debug(`写入对象:${JSON.stringify(mapSecrets(stored, () => undefined))}`);
  }

  /** True during the whole first run of an installation. */
  isFirstStart(): boolean {
    return this.m_firstStart;
  }
  hasGuestAccount(): boolean {
    return this.m_model?.getGuestAccount()?.getType() === Const.ACCOUNT_TYPE_GUEST;
  }

  // Values of the role that is in the game

  writeRoleV(key: string, value: unknown): void {
    const roleID = myRoleID();
    if (roleID == null) return Log.error('LocalStorageMgr.writeRoleV():get myID failed');
    if (!this.m_model) return Log.error('LocalStorageMgr.writeRoleV():get model failed.');
    this.m_model.setRoleOBJ(roleID, { ...this.m_model.getRoleOBJ(roleID), [key]: value });
    this.save();
  }
  readRoleV<T>(key: string, defaultValue: T): T;
  readRoleV<T>(key: string): T | null;
  readRoleV(key: string, defaultValue: unknown = null): unknown {
    const roleID = myRoleID();
    if (roleID == null) {
      Log.error('LocalStorageMgr.readRoleV():get myID failed');
      return defaultValue;
    }
    return this.m_model?.getRoleOBJ(roleID)?.[key] ?? defaultValue;
  }
}

/** Compares documents by their secrets in clear text, for the protected forms of one secret always differ. */
const inClear = (model: ILocalStorage) => mapSecrets(model.getModelOBJ(), unseal);

const myRoleID = () => G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MY_ROLE)?.getID();
