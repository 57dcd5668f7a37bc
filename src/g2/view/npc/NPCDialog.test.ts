/*
 * Drives the dialog through a started game and server pushes, so that managers, events and layout
 * are tested together. Sizes are compared with those before the display, at 70 for a quest line.
 */
import { until } from 'engine/testing/time';
import { enterGame } from 'g2/testing/game';
import { G2ViewMgr } from 'g2/ViewMgr';
import type { QuestView } from 'g2/view/common/QuestView';
import { expect, it } from 'vitest';
import { NPCDialog } from './NPCDialog';

const SMITH = 4;
const [SCREWDRIVER, PETROL, MESSAGE] = [9, 10, 7];

it('grows with the quests of somebody, those to hand in first, and follows what changes', async () => {
  const { server } = await enterGame();
  const dialog = new NPCDialog();
  dialog.setUserData(SMITH);
  const { ui_frame1: frame, m_viewBtns: buttons, m_questView, m_txtRS } = dialog;
  // Measured before the dialog is shown, as setUserData builds only the buttons and leaves the
  // quest layout untouched.
  const [height, y] = [frame.height, buttons.y];
  G2ViewMgr.inst().showDialog(dialog);
  const lines = () =>
    (m_questView.children as QuestView[]).map(line => [line.m_name.text, line.ui_tagQuestion.visible]);
  const growth = () => [frame.height - height, buttons.y - y];
  expect([lines(), growth(), m_txtRS.text]).toEqual([[], [0, 0], '陌生']);

  server.push('NETCMD_QUEST_COMMIT_PUSH', { configID: SCREWDRIVER, clientShowTip: false });
  server.push('NETCMD_QUEST_ACCEPTED_PUSH', { recordInfo: { configID: MESSAGE, progress: 1, active: true } });
  await until(() => lines().length === 2);
  // The quest to hand in comes first and carries the question mark; two lines make 2 * 70 = 140.
  expect([lines(), growth()]).toEqual([
    [
      ['捎给铁匠的话', true],
      ['一桶汽油', false],
    ],
    [140, 140],
  ]);

  // Accepting the petrol quest takes it off the list of this person, so the dialog shrinks back to
  // one line.
  server.push('NETCMD_QUEST_ACCEPTED_PUSH', { recordInfo: { configID: PETROL, progress: 0, active: true } });
  await until(() => lines().length === 1);
  expect(growth()).toEqual([70, 70]);

  // The update for another person comes first and with a larger value; the smith's name for the
  // friendship must follow from his own 100.
  server.push('NETCMD_NPC_RS_UPDATE_PUSH', { npcId: SMITH + 1, old_rs: 0, rs: 900 });
  server.push('NETCMD_NPC_RS_UPDATE_PUSH', { npcId: SMITH, old_rs: 0, rs: 100 });
  await until(() => m_txtRS.text !== '陌生');
  expect(m_txtRS.text).toBe('认识');
});
