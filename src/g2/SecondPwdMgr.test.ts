import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { expect, it } from 'vitest';
import { Const } from './define/Const';
import { G2ItemMgr } from './ItemMgr';
import { G2SecondPwdMgr } from './SecondPwdMgr';
import { openDialog } from './testing/dialogs';
import { enterGame } from './testing/game';
import { SecondPwdVerifyDialog } from './view/second_pwd/SecondPwdVerifyDialog';

const { SECOND_PWD_FUNC_ITEM_UNLOCK: UNLOCK, SECOND_PWD_FUNC_FURN_DESTROY: DESTROY } = Const;
const manager = G2SecondPwdMgr.inst();
const asked = () => openDialog(SecondPwdVerifyDialog);

it('asks only before what the password guards, and only for six digits', async () => {
  const { told } = await enterGame();
  const info = manager.getRoleSecondPwdInfo()!;
  manager.rpcEnable('123456', [UNLOCK]);
  await until(() => info.isUsing);

  const given: (string | null)[] = [];
  const take = (password: string | null) => void given.push(password);
  manager.verify(take, DESTROY);
  expect([given, asked()]).toEqual([[null], undefined]);

  manager.verify(take, UNLOCK);
  for (const text of ['', '12345a', '123456']) {
    asked()!.ui_secondPwdInput.text = text;
    tapOn(asked()!.ui_confirmBtn);
  }
  expect([given, told, asked()]).toEqual([[null, '123456'], ['请输入二级密码', '二级密码必须是6位数字'], undefined]);
});

it('has the server refuse what is guarded, change what it knows of by pushes alone, and forget after days', async () => {
  const { server, told } = await enterGame();
  const info = manager.getRoleSecondPwdInfo()!;
  const done: string[] = [];
  manager.rpcEnable('123456', [UNLOCK]);
  await until(() => info.hasPwd);
  G2ItemMgr.inst().rpcSetLock('any', false, '000000');
  await until(() => told.includes('二级密码错误'));
  manager.rpcModify('000000', '111111', () => done.push('modified'));
  manager.rpcDisable('123456');
  await until(() => !info.isUsing);
  expect([done, info.hasPwd, info.funcs.contain(UNLOCK)]).toEqual([[], true, true]);

  manager.rpcReset();
  await until(() => info.resetStatus === Const.SECOND_PWD_RESET_STATUS_RESETTING);
  server.world.clockOffset += 4 * 24 * 3600;
  manager.rpcCaculate();
  await until(() => !info.hasPwd);
  expect([info.resetStatus, info.funcs.contain(UNLOCK)]).toEqual([0, false]);
});
