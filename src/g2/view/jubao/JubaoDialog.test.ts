import { until } from 'engine/testing/time';
import { tapOn } from 'engine/testing/touch';
import { Const } from 'g2/define/Const';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2RPC } from 'g2/RPC';
import { openDialog } from 'g2/testing/dialogs';
import { enterGame } from 'g2/testing/game';
import { OtherRoleDialog } from 'g2/view/common/OtherRoleDialog';
import { expect, it, vi } from 'vitest';
import { strangersOf } from '../../../../server/strangers';
import { JubaoDialog } from './JubaoDialog';

const ALL = Const.MSG_GLOBAL_CHANNEL_ID;

it('reports one of the lines that somebody has said to everybody', async () => {
  const { server, trials, told } = await enterGame();
  const [lin, zhou] = strangersOf(server.world);
  const [senderType, receiverType] = [Const.MSG_PEER_TYPE_ROLE, Const.MSG_PEER_TYPE_CHANNEL];
  const lines: [id: string, senderID: string, receiverID: string, msg: string][] = [
    ['l1', lin.id, ALL, '<b>第一句</b>'],
    ['l2', lin.id, 'node.101', '在附近说的'],
    ['l3', zhou.id, ALL, '别人说的'],
    ['l4', lin.id, ALL, '第二句'],
  ];
  for (const [id, senderID, receiverID, msg] of lines) {
    server.push('NET_PUSH_MSG', { msg: { id, senderID, senderType, receiverType, receiverID, msg } });
  }
  G2RoleMgr.inst().showOtherRoleDialogByID(lin.id, [OtherRoleDialog.BTN_JUBAO]);
  await until(() => openDialog(OtherRoleDialog));
  tapOn(openDialog(OtherRoleDialog).ui_btnViews.children[0]);

  const dialog = openDialog(JubaoDialog);
  const rows = dialog.m_msgItemViews;
  expect(rows.map(row => row.ui_msg.innerHTML)).toEqual(['＜b＞第一句＜/b＞', '第二句']);
  tapOn(dialog.ui_jubaoBtn);
  for (const row of rows) tapOn(row);
  expect(rows.map(row => row.ui_checkPoint.visible)).toEqual([false, true]);

  const ask = vi.spyOn(G2RPC.inst(), 'rpcGate');
  trials.set('NET_RPC_JUBAO', { error: -1, times: 1 });
  tapOn(dialog.ui_jubaoBtn);
  await until(() => told.length === 2);
  expect(openDialog(JubaoDialog)).toBe(dialog);
  tapOn(dialog.ui_jubaoBtn);
  await until(() => !openDialog(JubaoDialog));
  expect(ask.mock.lastCall!.slice(0, 2)).toEqual([G2NetMgr.NET_RPC_JUBAO, { msgID: 'l4' }]);
  expect([told[0], told[2]]).toEqual(['请选择要举报的聊天内容', '举报成功，我们会尽快核实']);
});
