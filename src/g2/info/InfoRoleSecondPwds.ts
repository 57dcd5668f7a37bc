import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import type { Messages } from 'g2/define/messages.gen';

/** The second password, as far as the client knows it: never the password itself. */
export class InfoRoleSecondPwds {
  hasPwd = false;
  isUsing = false;
  /** Of a reset without the old password, which takes days. */
  resetStatus = 0;
  resetTime = 0;
  /** What it guards. */
  funcs = new Set<number>();

  initFromOBJ(message: Maybe<Messages['RoleSecondPwds']>): void {
    if (!message) return Log.error('InfoRoleSecondPwds.initFromOBJ():null _obj.');
    this.hasPwd = message.hasPwd;
    this.isUsing = message.isUsing;
    this.resetStatus = message.resetStatus;
    this.resetTime = message.resetTime;
    this.funcs = Set.valueOfArray(message.funcs);
  }

  /** Takes only what the push carries. */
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
