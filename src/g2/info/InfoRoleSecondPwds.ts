import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** The state of the second password. The password itself never comes to the client. */
export class InfoRoleSecondPwds {
  hasPwd = false;
  isUsing = false;
  /** The state of a reset without the old password, which takes days. */
  resetStatus = 0;
  resetTime = 0;
  /** The actions that it guards. */
  funcs = new Set<number>();

  initFromOBJ(message: Maybe<Messages['RoleSecondPwds']>): void {
    if (!message) return Log.error('InfoRoleSecondPwds.initFromOBJ():null _obj.');
    this.hasPwd = message.hasPwd;
    this.isUsing = message.isUsing;
    this.resetStatus = message.resetStatus;
    this.resetTime = message.resetTime;
    this.funcs = Set.valueOfArray(message.funcs);
  }

  /** Takes over the fields that the push has, and keeps the others. */
  onUpdate(push: Maybe<Messages['NetPack_SecondPwd_Update_PUSH']>): void {
    if (!push) return Log.error('InfoRoleSecondPwdsInfo.onUpdate():null _updatePush.');
    this.hasPwd = push.hasPwd ?? this.hasPwd;
    this.isUsing = push.isUsing ?? this.isUsing;
    this.resetStatus = push.resetStatus ?? this.resetStatus;
    this.resetTime = push.resetTime ?? this.resetTime;
    if (!push.hasFuncs) return;
    this.funcs.clear();
    this.funcs.mergeArray(push.funcs);
  }
}
