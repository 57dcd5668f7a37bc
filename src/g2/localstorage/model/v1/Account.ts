/*
 * Holds the data of one login as private fields and converts it from and to the plain record that
 * is stored. A record enters through initFromOBJ, which passes its members on to init, and leaves
 * through getModelOBJ. Secrets pass through here unchanged, since the document that owns the
 * accounts seals and unseals them.
 */
import { Log } from 'g/common/Log';
import type { StoredAccount } from 'g2/localstorage/ILocalStorage';

/** An account that was used on this device. */
export class Account {
  private m_id = '';
  private m_type = 0;
  private m_deviceID = '';
  /** Only a mobile account has a number and a password. */
  private m_mobile = '';
  private m_password = '';
  private m_aplUserID = '';
  /** Issued by the account server, for logins without the shell. */
  private m_aplPassword = '';

  /** Takes a stored record. */
  initFromOBJ(modelOBJ: StoredAccount | null): void {
    // A null record is logged and leaves the fields at their present values, so the id of a new
    // account stays empty.
    if (modelOBJ == null) return Log.error('Account.initFromOBJ():null _modelOBJ');
    const { id, type, deviceID, mobile, password, aplUserID, aplPassword } = modelOBJ;
    this.init(id, type, deviceID, mobile, password, aplUserID, aplPassword);
  }
  /**
   * Six of the seven arguments are strings, so the type checker can't notice two that are swapped.
   * LocalStorage.addAccount takes its parameters from this signature and passes them on in the
   * same order.
   */
  init(
    id: string,
    type: number,
    deviceID: string,
    mobile: string,
    password: string,
    aplUserID: string,
    aplPassword: string,
  ): void {
    this.m_id = id;
    this.m_type = type;
    this.m_deviceID = deviceID;
    this.m_mobile = mobile;
    this.m_password = password;
    this.m_aplUserID = aplUserID;
    this.m_aplPassword = aplPassword;
  }
  /**
   * The password is still in clear text in this record. Sealing picks secrets by member name, so
   * renaming password or aplPassword here would let them be stored unprotected.
   */
  getModelOBJ(): StoredAccount {
    return {
      id: this.m_id,
      type: this.m_type,
      deviceID: this.m_deviceID,
      mobile: this.m_mobile,
      password: this.m_password,
      aplUserID: this.m_aplUserID,
      aplPassword: this.m_aplPassword,
    };
  }

  getID(): string {
    return this.m_id;
  }
  getType(): number {
    return this.m_type;
  }
  setType(type: number): void {
    this.m_type = type;
  }
  getDeviceID(): string {
    return this.m_deviceID;
  }
  getMobile(): string {
    return this.m_mobile;
  }
  setMobile(mobile: string): void {
    this.m_mobile = mobile;
  }
  getPassword(): string {
    return this.m_password;
  }
  setPassword(password: string): void {
    this.m_password = password;
  }
  getAplUserID(): string {
    return this.m_aplUserID;
  }
  setAplUserID(userID: string): void {
    this.m_aplUserID = userID;
  }
  getAplPassword(): string {
    return this.m_aplPassword;
  }
  setAplPassword(password: string): void {
    this.m_aplPassword = password;
  }
}
