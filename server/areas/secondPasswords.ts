// The second password, which guards actions that can't be undone.
import { SECOND_PWD_RESET_STATUS_RESETTING } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, stateOf } from '../world';

const NO_RESET = 0;

const guardOf = stateOf((_role: Role) => ({
  /** "" when there is none. */
  password: '',
  isUsing: false,
  funcs: [] as number[],
  resetStatus: NO_RESET,
  resetTime: 0,
}));

/** Checks the password before an action that the player may have guarded. */
export function needSecondPassword(role: Role, func: number, password: string | null | undefined): void {
  const { isUsing, funcs } = guardOf(role);
  if (isUsing && funcs.includes(func)) needRight(role, password);
}
function needRight(role: Role, password: string | null | undefined): void {
  const own = guardOf(role).password;
  need(own && own === password, 'ERR_ACCOUNT_SECOND_PWD_ERROR');
}

const told = ({ password, isUsing, resetStatus, resetTime }: ReturnType<typeof guardOf>) => ({
  hasPwd: !!password,
  isUsing,
  resetStatus,
  resetTime,
});
function change(role: Role, changes: Partial<ReturnType<typeof guardOf>>): void {
  const guard = Object.assign(guardOf(role), changes);
  const push: Partial<Messages['NetPack_SecondPwd_Update_PUSH']> = told(guard);
  if (changes.funcs) Object.assign(push, { hasFuncs: true, funcs: changes.funcs });
  role.push('NET_PUSH_SECOND_PWD_UPDATE', push);
}

export const secondPasswords: Area = {
  requests: {
    NET_RPC_SECOND_PWD_ENABLE({ role }, { pwd, funcs }) {
      const { password } = guardOf(role);
      if (!pwd) {
        need(password, 'ERR_ACCOUNT_SECONDPWD_NULL');
        return change(role, { isUsing: true });
      }
      need(!password);
      need(/^[0-9]{6}$/.test(pwd), 'ERR_ACCOUNT_SECONDPWD_FORMAL');
      change(role, { password: pwd, isUsing: true, funcs });
    },
    NET_RPC_SECOND_PWD_DISABLE({ role }, { pwd }) {
      needRight(role, pwd);
      change(role, { isUsing: false });
    },
    NET_RPC_SECOND_PWD_SET_FUNCS({ role }, { pwd, funcs }) {
      needRight(role, pwd);
      change(role, { funcs });
    },
    NET_RPC_SECOND_PWD_MODIFY({ role }, { oldPwd, newPwd }) {
      needRight(role, oldPwd);
      need(/^[0-9]{6}$/.test(newPwd), 'ERR_ACCOUNT_SECONDPWD_FORMAL');
      change(role, { password: newPwd });
    },
    NET_RPC_SECOND_PWD_RESET({ role }) {
      need(guardOf(role).password, 'ERR_ACCOUNT_SECONDPWD_NULL');
      change(role, { resetStatus: SECOND_PWD_RESET_STATUS_RESETTING, resetTime: role.world.nowSec() });
    },
    NET_RPC_SECOND_PWD_CANCEL_RESET({ role }, { pwd }) {
      needRight(role, pwd);
      change(role, { resetStatus: NO_RESET, resetTime: 0 });
    },
    NET_RPC_SECOND_PWD_CACULATE: ({ role }) => endReset(role),
  },

  roleInfo(role) {
    endReset(role);
    return { secondPwds: { ...told(guardOf(role)), funcs: guardOf(role).funcs } };
  },
};

function endReset(role: Role): void {
  const { resetStatus, resetTime } = guardOf(role);
  const end = resetTime + rows('Game')[0].SecondPwdResetWaitTime;
  if (resetStatus !== SECOND_PWD_RESET_STATUS_RESETTING || role.world.nowSec() < end) return;
  change(role, {
    password: '',
    isUsing: false,
    funcs: [],
    resetStatus: NO_RESET,
    resetTime: 0,
  });
}
