import { Dialog, HttpRequest } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { logIn } from 'g2/testing/account';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { ConfirmDialog } from 'g2/view/common/ConfirmDialog';
import { InfoDialog } from 'g2/view/common/InfoDialog';
import { expect, it, vi } from 'vitest';
import { joinLeague, membershipOf } from '../../../../server/areas/leagues';
import { ownerOf } from '../../../../server/owners';
import { makeRole } from '../../../../server/role';
import { UnregAgreementDialog } from './UnregAgreementDialog';
import { UnregConfirmDialog } from './UnregConfirmDialog';
import { UnregRoleInfoDialog } from './UnregRoleInfoDialog';
import { UnregSMRZDialog } from './UnregSMRZDialog';

const accounts = G2AccountMgr.inst();
const IDENTITY = '11010519491231002X';

async function agree(): Promise<UnregRoleInfoDialog> {
  accounts.unregShowProtocalDialog();
  const dialog = openDialog(UnregAgreementDialog);
  tapOn(dialog.ui_nextBtn);
  expect(openDialog(UnregAgreementDialog)).toBe(dialog);
  tapOn(dialog.ui_agreementCheck);
  tapOn(dialog.ui_nextBtn);
  await until(() => openDialog(UnregRoleInfoDialog));
  return openDialog(UnregRoleInfoDialog);
}

it('deletes the account of who is alone and tells the real name again, unless the player logs in within a month', async () => {
  const { servers, account, told } = await logIn();
  const role = makeRole(servers.world, '<b>阿苍', 1);
  Object.assign(ownerOf(role), { accountID: account.id, gameID: '2' });
  joinLeague(role);
  G2SMRZMgr.inst().httpReg(account.id, IDENTITY, '林远', () => told.push('registered'));
  await until(() => told.length);

  const blocked = await agree();
  const [row] = blocked.ui_roleListView.children as any[];
  const texts = [row.ui_serverNameLabel, row.ui_roleNameLabel, row.ui_roleLevelLabel, row.ui_roleStuta];
  expect(texts.map(({ text }) => text)).toEqual(['苍垣二区 远山', '<b>阿苍', '1', '请先退出联盟再注销账号']);
  tapOn(blocked.ui_nextBtn);
  openDialog(InfoDialog).close();
  blocked.close();

  membershipOf(role).leagueID = '';
  tapOn((await agree()).ui_nextBtn);
  await until(() => openDialog(UnregSMRZDialog));
  const check = openDialog(UnregSMRZDialog);
  check.ui_inputNameBox.text = '林远';
  check.ui_inputIDBox.text = IDENTITY.toLowerCase();
  tapOn(check.ui_confirmBtn);
  expect(told.at(-1)).toBe('姓名或身份证号与实名信息不符');
  check.ui_inputIDBox.text = IDENTITY;
  tapOn(check.ui_confirmBtn);
  for (let i = 0; i < 2; i++) tapOn(openDialog(UnregConfirmDialog).ui_unregConfirmBtn);
  await until(() => openDialog(InfoDialog));
  expect([openDialogs(InfoDialog).length, openDialogs(UnregConfirmDialog)]).toEqual([1, []]);

  const login = () => accounts.login(G2AccountMgr.makePasswordLoginReq('13800000000', 'secret1'));
  login();
  await until(() => openDialog(ConfirmDialog));
  servers.world.clockOffset += 30 * 24 * 3600;
  openDialog(ConfirmDialog).close();
  openDialog(InfoDialog).close();
  login();
  await until(() => openDialog(InfoDialog));
});

it('shows the roles once, however often the player has agreed meanwhile', async () => {
  const { servers } = await logIn();
  servers.trials.set('account/account_unreg_get_roles', { delay: 50, times: 1 });
  const answers = vi.spyOn(accounts, 'unregGetRoles');
  await Promise.all([agree(), agree()]);
  const last = vi.fn();
  accounts.unregGetRoles(...(answers.mock.calls[0].slice(0, 2) as [string, string]), last);
  await until(() => last.mock.calls.length);
  expect(openDialogs(Dialog)).toHaveLength(1);
});

it('leaves alone who has turned back while the service was being asked', async () => {
  await logIn();
  const dialog = await agree();
  const { send } = HttpRequest.prototype;
  let isAnswered = false;
  vi.spyOn(HttpRequest.prototype, 'send').mockImplementationOnce(function (this: HttpRequest, ...request) {
    this.on('complete', null, () => (isAnswered = true));
    send.apply(this, request);
  });
  tapOn(dialog.ui_nextBtn);
  dialog.close();
  await until(() => isAnswered);
  expect(openDialogs(Dialog)).toEqual([]);
});

it('does not begin while a game server is in maintenance', async () => {
  await logIn({ isRepairing: true });
  accounts.unregShowProtocalDialog();
  expect(openDialogs(Dialog)).toEqual([expect.any(InfoDialog)]);
});
