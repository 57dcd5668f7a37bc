/*
 * Checks the mail and quest dots against real role data, with events fired by hand in place of a
 * server. The tests change the data first and fire the event afterwards, because the quest dot
 * reads the role's data again when it refreshes.
 */
import { stage } from 'engine';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoQuestRecord } from 'g2/info/InfoQuestRecord';
import { InfoRoleMail } from 'g2/info/InfoRoleMail';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { useTables } from 'g2/testing/tables';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { MailRedSpotView } from './MailRedSpotView';
import { QuestRedSpotView } from './QuestRedSpotView';

const hub = G2EventMgr.inst();

beforeEach(() => {
  G2RoleMgr.inst().installMyRolePb({ id: 'r1' } as Messages['Role']);
});
afterEach(() => {
  // The stage and the managers outlive a test, so its views and the spy on the quest manager are
  // removed here.
  stage.destroyChildren();
  vi.restoreAllMocks();
});

it('the mail dot shows while a mail is unread', () => {
  const mail = new InfoRoleMail();
  G2RoleMgr.inst().getMyRoleInfo()!.getRoleMailsInfo().addMail(mail);
  const spot = stage.addChild(new MailRedSpotView());
  expect([spot.visible, spot.m_imgRedSpot.visible, spot.m_imgRedSpotWithNum.visible]).toEqual([true, true, false]);
  mail.setIsRead(true);
  hub.event(G2EventMgr.EVENT_ID_MAIL_READ_STATUS_UPDATE, ['m1', true]);
  expect(spot.visible).toBe(false);
});

it('the quest dot shows while a quest can be handed in, and looks again only when that may have changed', () => {
  useTables({ Quest: [{ ID: 1, Type: Const.QUEST_TYPE_VARIABLE_INT, IntParams: [5] }] }, G2DataMgr.inst());
  const quests = G2RoleMgr.inst().getMyRoleInfo()!.getRoleQuestInfo();
  const quest = Object.assign(new InfoQuestRecord(), { configID: 1 });
  quests.addPending(quest);
  // With a single pending quest a refresh asks for one status, so the number of calls counts the
  // refreshes.
  const statusOf = vi.spyOn(G2QuestMgr.inst(), 'getQuestStatus');
  statusOf.mockImplementation(id => G2QuestMgr.caculateQuestStatus(id, quest.progress));
  const spot = stage.addChild(new QuestRedSpotView());
  const move = (to: number) => {
    const from = quest.progress;
    quest.progress = to;
    hub.event(G2EventMgr.EVENT_ID_QUEST_PROGRESS_UPDATE, [1, from, to]);
    return [spot.visible, statusOf.mock.calls.length];
  };
  // The moves run from left to right. Showing the dot made call 1; the move to 4 stays below the
  // target of 5 and adds none, 4 to 5 makes call 2, and 5 to 6 is done before and after.
  expect([spot.visible, move(4), move(5), move(6)]).toEqual([false, [false, 1], [true, 2], [true, 2]]);
  quests.removePending(1);
  // No pending quest is left to search, so the dot goes out although the progress still stands at
  // 6.
  hub.event(G2EventMgr.EVENT_ID_QUEST_COMMITED, [1, true]);
  expect(spot.visible).toBe(false);
});
