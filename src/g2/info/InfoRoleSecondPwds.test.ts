/*
 * Checks that a partial push changes just the fields it carries. Absent fields keep their old
 * values, but false and 0 count as present, and the list of funcs is taken only when hasFuncs is
 * set.
 */
import type { Messages } from 'g2/define/messages.gen';
import { expect, it } from 'vitest';
import { InfoRoleSecondPwds } from './InfoRoleSecondPwds';

type Push = Partial<Messages['NetPack_SecondPwd_Update_PUSH']>;

it.each<[push: Push, expected: unknown[]]>([
  [{ resetStatus: 1 }, [true, true, 1, 5, [1, 2]]],
  [{ isUsing: false, resetTime: 0 }, [true, false, 0, 0, [1, 2]]],
  [{ funcs: [3] }, [true, true, 0, 5, [1, 2]]],
  [{ hasFuncs: true, funcs: [3] }, [true, true, 0, 5, [3]]],
  [{ hasFuncs: true }, [true, true, 0, 5, []]],
])('takes only what the push %j carries', (push, expected) => {
  const info = new InfoRoleSecondPwds();
  info.initFromOBJ({ hasPwd: true, isUsing: true, resetStatus: 0, resetTime: 5, funcs: [1, 2] });
  // The push is spread last, so a row can override the two defaults.
  info.onUpdate({ hasFuncs: false, funcs: [], ...push });
  expect([info.hasPwd, info.isUsing, info.resetStatus, info.resetTime, info.funcs.array()]).toEqual(expected);
});
