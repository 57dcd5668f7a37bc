import { type Button, Dialog } from 'engine';
import { until } from 'engine/testing/time';
import { Const } from 'g2/define/Const';
import { G2RoleMgr } from 'g2/RoleMgr';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { useShippedTexts } from 'g2/testing/tables';
import { expect, it } from 'vitest';
import { strangersOf } from '../../../../server/strangers';
import { EquipSlotTableView } from './EquipSlotTableView';
import { OtherRoleDetailDialog } from './OtherRoleDetailDialog';
import { OtherRoleDialog } from './OtherRoleDialog';

const roles = G2RoleMgr.inst();
const buttonsOf = (card: OtherRoleDialog) => card.ui_btnViews.children as Button[];

it('tells who somebody is and what they have on, weapon by weapon', async () => {
  const { server, told, trials } = await enterGame();
  const [lin, , loner] = strangersOf(server.world);
  for (const request of ['NET_RPC_GET_ROLE_BRIEF', 'NET_RPC_GET_ROLE_DETAIL']) {
    trials.set(request, { change: reply => delete reply.roleInfo, times: 1 }); // gone, as some servers say it
  }
  roles.showOtherRoleDialogByID(lin.id);
  roles.showOtherRoleDetailDialog(lin.id);
  await until(() => told.length === 2);
  expect([told, openDialogs(Dialog)]).toEqual([['该角色不存在', '该角色不存在'], []]);

  roles.showOtherRoleDialogByID(loner.id);
  await until(() => openDialog(OtherRoleDialog));
  const { ui_background, ui_mainLV, ui_leagueName } = openDialog(OtherRoleDialog);
  expect([ui_background, ui_mainLV, ui_leagueName].map(({ text }) => text)).toEqual(['厨师', 'Lv.4', '未加入联盟']);

  roles.showOtherRoleDetailDialog(lin.id);
  await until(() => openDialog(OtherRoleDetailDialog));
  const sheet = openDialog(OtherRoleDetailDialog);
  expect(openDialogs(Dialog)).toEqual([sheet]);
  const inHand = [0, 1, 2].map(() => {
    const type = sheet.m_propertyTableView.getUserData()![1];
    sheet.m_equipSlotTableView.event(EquipSlotTableView.EVENT_WEAPON_SWITCH_BTN_CLICK);
    return type;
  });
  expect(inHand).toEqual([Const.WEAPON_TYPE_BH, Const.WEAPON_TYPE_MELEE, Const.WEAPON_TYPE_BH]);
});

it.each([
  ['those for anybody', null, ['私聊', '详细信息', '加为好友', '加入黑名单', '攻击']],
  ['those that its opener wants', [OtherRoleDialog.BTN_QC, OtherRoleDialog.BTN_JUBAO], ['切磋', '举报']],
  ['none', [], []],
])('has buttons: %s', (_which, ids, labels) => {
  useShippedTexts();
  expect(buttonsOf(new OtherRoleDialog(ids)).map(({ label }) => label)).toEqual(labels);
});
