import { Dialog } from 'engine';
import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { moveRole } from 'g2/camp/moveRole';
import { Addr } from 'g2/common/Addr';
import { Const } from 'g2/define/Const';
import { G2NodeMgr } from 'g2/NodeMgr';
import { G2RPC } from 'g2/RPC';
import { openDialog, openDialogs } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { expect, it, vi } from 'vitest';
import type { NearRoleItemView } from './NearRoleItemView';
import { NearRolesDialog } from './NearRolesDialog';

const nodes = G2NodeMgr.inst();
const rows = () => openDialog(NearRolesDialog).ui_listView.children as NearRoleItemView[];
const names = () => rows().map(({ ui_name }) => ui_name.text);
const HERE = ['林晚', '周野', '小棠'];

it('lists who is here, finds others by name, and keeps what it found for this place', async () => {
  const { told } = await enterGame();
  const ask = vi.spyOn(G2RPC.inst(), 'rpcGate');
  nodes.showNearRolesDialog();
  await until(() => openDialog(NearRolesDialog));
  expect(names()).toEqual(HERE);
  const dialog = openDialog(NearRolesDialog);
  tapOn(dialog.ui_findBtn);
  expect([told, ask.mock.calls.length]).toEqual([['请输入角色名'], 1]);
  dialog.m_roleNameInput.text = '南枝';
  tapOn(dialog.ui_findBtn);
  await until(() => names().join() === '南枝');
  dialog.m_roleNameInput.text = '南';
  tapOn(dialog.ui_findBtn);
  await until(() => dialog.ui_noneText.visible);

  nodes.showNearRolesDialog();
  expect([openDialogs(NearRolesDialog).length, names(), ask.mock.calls.length]).toEqual([1, [], 3]);
  tapOn(openDialog(NearRolesDialog).ui_refreshBtn);
  await until(() => names().length === HERE.length);

  tapOn(rows()[0]);
  const [whisper] = openDialog(OtherRoleDialog).ui_btnViews.children;
  tapOn(whisper);
  expect(openDialogs(Dialog)).toEqual([]); // they would lie over the chat
});

it('is for places outside, and keeps nothing that comes too late', async () => {
  await enterGame();
  let answered = false;
  nodes.nearRoles(() => (answered = true));
  moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_CAMP]);
  await until(() => answered);
  expect(nodes.getNearRolesInfo()).toBeNull();
  nodes.showNearRolesDialog();
  expect(openDialogs(NearRolesDialog)).toEqual([]);
});
