import { HttpRequest } from 'engine';
import { pass as passTime, until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { logIn } from 'g2/testing/account';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { expect, it, vi } from 'vitest';
import { G2SMRZMgr } from './SMRZMgr';
import { G2SMRZRegDialog } from './SMRZRegDialog';

const manager = G2SMRZMgr.inst();
const IDENTITY = '11010519491231002X';

function fill(realName: string, identity: string): void {
  const dialog = openDialog(G2SMRZRegDialog);
  Object.assign(dialog.ui_realName, { text: realName });
  Object.assign(dialog.ui_identity, { text: identity });
  passTime(1000); // a tap right after another doesn't count in a new dialog
  tapOn(dialog.ui_regBtn);
}

it('lets everybody pass where no names are asked for, without a question to the service', async () => {
  await logIn();
  const send = vi.spyOn(HttpRequest.prototype, 'send');
  const pass = vi.fn();
  manager.start(pass);
  expect([pass.mock.calls.length, send.mock.calls.length, manager.isSMRZ()]).toEqual([1, 0, false]);
});

it('asks once for a name, which travels encoded and reaches no log', async () => {
  const { told } = await logIn({ needsRealNames: true });
  const send = vi.spyOn(HttpRequest.prototype, 'send');
  const logs = (['error', 'warn', 'info', 'debug', 'log'] as const).map(name => vi.spyOn(console, name));
  const pass = vi.fn();
  const reply = vi.spyOn(manager, 'httpGet');
  manager.start(pass);
  manager.start(pass);
  await until(() => openDialog(G2SMRZRegDialog));
  const [first] = openDialogs(G2SMRZRegDialog);
  reply.mock.calls[1][1](0, null);
  expect(openDialogs(G2SMRZRegDialog)).toEqual([first]);
  fill('Lin', '123');
  fill('Lin', IDENTITY);
  expect(told).toEqual(['身份证号有误', '姓名有误']);
  fill('林远', IDENTITY);
  await until(() => pass.mock.calls.length);
  expect([openDialogs(G2SMRZRegDialog), manager.getSmrzInfo()]).toEqual([
    [],
    expect.objectContaining({ identity: IDENTITY }),
  ]);

  manager.deinit();
  manager.start(pass);
  await until(() => pass.mock.calls.length === 2);
  const info = manager.getSmrzInfo()!;
  expect([info.identity, info.toObj({}).identity]).toEqual([IDENTITY, expect.not.stringMatching(/\d/)]);
  expect(JSON.stringify([send.mock.calls, logs.map(log => log.mock.calls)])).not.toContain(IDENTITY.slice(0, 6));
  manager.deinit();
});

it('keeps out whom the service does not know yet, or cannot tell of', async () => {
  const { servers, told } = await logIn({ needsRealNames: true });
  const pass = vi.fn();
  servers.trials.set('smrz/get', { drop: true, times: 1 });
  manager.start(pass);
  await until(() => told.length);
  manager.start(pass);
  await until(() => openDialog(G2SMRZRegDialog));
  servers.trials.set('smrz/reg', { drop: true, times: 1 });
  fill('林远', IDENTITY);
  await until(() => told.length === 2);
  servers.trials.set('smrz/reg', { error: -100004, times: 1 });
  fill('林远', IDENTITY);
  await until(() => told.length === 3);
  expect(told).toEqual(['未知错误，请稍后再试', '未知错误，请稍后再试', '未满18周岁，无法注册']);
  tapOn(openDialog(G2SMRZRegDialog).ui_latterBtn);
  expect([pass.mock.calls.length, openDialogs(G2SMRZRegDialog), manager.isSMRZ()]).toEqual([0, [], false]);
});
