import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** A challenge to a sparring duel that waits for its answer: the role's own, or one that it received. */
export class InfoRoleQC {
  qcStatus: number = Const.QC_STATUS_NONE;
  /** On the server's clock. */
  qcTime = 0;
  /** The other role; "" for none. */
  qcRoleID = '';
  qcRoleName = '';

  initFromObj(message: Maybe<Messages['RoleQC']>): void {
    if (!message) return Log.error('InfoRoleQC.initFromObj():null _obj');
    this.qcStatus = message.qcStatus;
    this.qcTime = message.qcTime;
    this.qcRoleID = message.qcRoleID;
    this.qcRoleName = message.qcRoleName;
  }
  reset(): void {
    this.qcStatus = Const.QC_STATUS_NONE;
    this.qcTime = 0;
    this.qcRoleID = '';
  }
}
