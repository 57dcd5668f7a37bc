import { until } from 'engine/testing/time';
import { expect, it, vi } from 'vitest';
import { countExploring } from '../../server/areas/quests';
import { carryOut } from '../../server/programs';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import { G2EventMgr } from './EventMgr';
import { G2NPCMgr } from './NPCMgr';
import { G2QuestMgr } from './QuestMgr';
import { G2TalkMgr } from './TalkMgr';
import { enterGame } from './testing/game';

const [TEACHER, DOCTOR, TRADER] = [7, 1, 3];
const [PETROL_STATION, SCHOOL] = [101, 102];
const LOOK_AROUND = 3;
const HERBS = 4;

it('takes a quest in a talk, hands it in in another, and opens the next', async () => {
  const { server, told } = await enterGame();
  const quests = G2QuestMgr.inst();
  const talk = vi.spyOn(G2TalkMgr.inst(), 'playTalk').mockImplementation(() => {});
  const choose = (option: number) => talk.mock.lastCall![4]!(LOOK_AROUND, G2TalkMgr.TALK_EVENT_OPTION, `${option}`);
  const played = () => [talk.mock.lastCall![0], talk.mock.lastCall![1]!.values];
  expect(quests.getNPCQuestStatus(TEACHER)).toBe(Const.NPC_QUEST_STATUS_AVALIABLE);
  expect(quests.findIssuer()).toEqual({ npcID: TEACHER, nodeID: SCHOOL });
  expect(quests.isQuestAvaliable(HERBS)).toBe(false);

  quests.playQuestTalk(LOOK_AROUND);
  expect(played()).toEqual(['talks/1003.json', ['我这就回去', '歇会儿再说']]);
  choose(Const.QUEST_TALK_OPTION_REJECT);
  choose(Const.QUEST_TALK_OPTION_ACCEPT);
  await until(() => quests.isPendingExist(LOOK_AROUND));
  expect(quests.getNPCQuestStatus(TEACHER)).toBe(Const.NPC_QUEST_STATUS_NONE);
  expect(quests.findIssuer()?.npcID).not.toBe(TEACHER);
  for (let i = 0; i < 2; i++) countExploring(server.role!);
  await until(() => quests.isQuestComplete(LOOK_AROUND));
  expect(quests.getNPCQuestStatus(TRADER)).toBe(Const.NPC_QUEST_STATUS_COMPLETE);

  quests.playQuestTalk(LOOK_AROUND);
  expect(played()).toEqual(['talks/2003.json', ['都在', '离开']]);
  choose(Const.QUEST_TALK_OPTION_COMMIT);
  await until(() => !quests.isPendingExist(LOOK_AROUND));
  expect(told).toContain('净水 + 2');
  expect(G2NPCMgr.inst().getNPCRS(TRADER)).toBe(40);
  expect([LOOK_AROUND, HERBS].map(id => quests.isQuestAvaliable(id))).toEqual([false, true]);
  expect(quests.findIssuer()).toEqual({ npcID: DOCTOR, nodeID: PETROL_STATION });

  carryOut(server.role!, 'BAG_UPDATE:40010,3');
  quests.accept(HERBS);
  await until(() => quests.isQuestComplete(HERBS));
  quests.commit(HERBS);
  await until(() => !quests.isPendingExist(HERBS));
  expect(told).toContain('药草 -2');
  talk.mockRestore();
});

it('begins a new day in order: quests, points, boxes, then the word of it', async () => {
  const { server } = await enterGame();
  const heard: string[] = [];
  const hear = (name: Parameters<G2EventMgr['on']>[0]) =>
    G2EventMgr.inst().on(name, null, (...args: unknown[]) => heard.push(`${String(name)} ${args}`));
  server.push('NETCMD_QUEST_ACTIVITY_POINT_UPDATE_PUSH', { oldVal: 0, newVal: 40 });
  await until(() => G2QuestMgr.inst().getActivityPoint() === 40);
  hear(G2EventMgr.EVENT_ID_QUEST_ACTIVITY_POINT_UPDATE);
  hear(G2EventMgr.EVENT_ID_QUEST_ACTIVITY_REWARD_FETCHED_CLEAR);
  hear(G2EventMgr.EVENT_ID_QUEST_RESET);
  server.push('NETCMD_QUEST_RESET_PUSH', { timeInterval: Const.TIME_INTERVAL_DAILY });
  await until(() => heard.length > 2);
  expect(heard).toEqual([
    'quest_activity_point_update 40,0',
    'quest_activity_reward_fetched_clear ',
    `quest_reset ${Const.TIME_INTERVAL_DAILY}`,
  ]);
});

it.each([
  [-5, 0, 105, 305],
  [99, 0, 1, 201],
  [100, 1, 200, 200],
  [299, 1, 1, 1],
  [300, 2, 0, 0],
  [900, 2, 0, 0],
])('a friendship of %i is level %i', (value, level, toNext, toTop) => {
  const npcs = G2NPCMgr.inst();
  const tables = vi.spyOn(G2DataMgr.inst(), 'getNPCRsArray').mockReturnValue([0, 100, 300, 600]);
  const friendship = vi.spyOn(npcs, 'getNPCRS').mockReturnValue(value);
  expect([npcs.getNPCRSLevel(1), npcs.getRSToNextLevel(1), npcs.getRSToMaxLevel(1)]).toEqual([level, toNext, toTop]);
  tables.mockRestore();
  friendship.mockRestore();
});
