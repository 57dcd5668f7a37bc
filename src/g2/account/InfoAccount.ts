import { Log } from 'g/common/Log';

/** An account, as the account server sends it. */
export class InfoAccount {
  id = '';
  /** One of `Const.ACCOUNT_TYPE_*`. */
  type = 0;
  channel = '';
  deviceID = '';
  mobile = '';
  password = '';
  createTime = 0;
  lastLoginTime = 0;
  aplTest = false;
  aplUserID = '';
  /** Issued by the server, for Apple logins without the shell. */
  aplPassword = '';

  initFromObj(obj: Partial<InfoAccount> | null | undefined): void {
    if (!obj) return Log.error('InfoAccount.initFromObj():null _obj');
    for (const name of Object.keys(this) as (keyof InfoAccount)[]) {
      if (obj[name] != null) Object.assign(this, { [name]: obj[name] });
    }
  }
}
