// Quests: accepted from people or come by themselves each day, moved on by what a role does, handed in for a reward.
import type { Cells } from 'g2/data/rows';
import {
  QUEST_CATEGORY_DAILY,
  QUEST_END_MODE_DELETE,
  QUEST_END_MODE_RESET_AND_LOCK,
  QUEST_TYPE_COLLECT,
  QUEST_TYPE_FIGHT_MONSTER,
  QUEST_TYPE_KILL_MONSTER,
  QUEST_TYPE_KNOWLEDGE_LV,
  QUEST_TYPE_NONE,
  QUEST_TYPE_NPC_RS,
  QUEST_TYPE_VARIABLE_INT,
  TIME_INTERVAL_DAILY,
} from 'g2/define/constants';
import type { Area } from '../area';
import { toPairs } from '../pairs';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, stateOf } from '../world';
import { countItems } from './bag';
import { knowledgeOf } from './knowledge';
import { nodeOf } from './node';
import { friendshipOf } from './npcs';

type Quest = Cells['Quest'];
interface Pending {
  progress: number;
  /** False: handed in, and to be done again when its time comes. */
  active: boolean;
}

const isDaily = ({ Category }: Quest) => Category === QUEST_CATEGORY_DAILY;

/** With these new roles are led by the hand; all others have them behind. */
const LESSONS = [14, 1, 2];

const questsOf = stateOf(({ world }: Role) => ({
  pending: new Map<number, Pending>(
    rows('Quest')
      .filter(isDaily)
      .map(({ ID }) => [ID, { progress: 0, active: true }]),
  ),
  /** How often each was handed in since its counter began anew. */
  counts: new Map<number, number>(LESSONS.map(id => [id, 1])),
  /** Handed in at least once. */
  historys: new Set<number>(LESSONS),
  activityPoint: 0,
  /** Boxes that were opened today, by the points that they take. */
  fetched: new Set<number>(),
  day: world.day,
}));

const questRow = (id: number): Quest => {
  const row = lookup('Quest', id);
  need(row, 'ERR_QUEST_NOT_EXIST');
  return row;
};

/** How far a quest is by what the role has and can; others are moved on by its deeds. */
const PROGRESS: Record<number, (role: Role, quest: Quest) => number> = {
  [QUEST_TYPE_NONE]: () => 1,
  [QUEST_TYPE_COLLECT]: (role, { IntParams: [item, count] }) => Math.min(count, countItems(role, item)),
  [QUEST_TYPE_KNOWLEDGE_LV]: (role, { IntParams: [id, lv] }) => Number((knowledgeOf(role).get(id)?.lv ?? 0) >= lv),
  [QUEST_TYPE_NPC_RS]: (role, { IntParams: [npc, value] }) => Number((friendshipOf(role).get(npc) ?? 0) >= value),
};
function target({ Type, IntParams }: Quest): number {
  if (Type === QUEST_TYPE_VARIABLE_INT) return IntParams[0];
  return [QUEST_TYPE_COLLECT, QUEST_TYPE_KILL_MONSTER, QUEST_TYPE_FIGHT_MONSTER].includes(Type) ? IntParams[1] : 1;
}

function setProgress(role: Role, questCfgID: number, newProgress: number): void {
  const record = questsOf(role).pending.get(questCfgID);
  if (!record?.active || record.progress === newProgress) return;
  role.push('NETCMD_QUEST_PROGRESS_UPDATE_PUSH', { questCfgID, oldProgress: record.progress, newProgress });
  record.progress = newProgress;
}

/** The role has done something that quests of a type count; `times` says how much of it each of them counts. */
function countDeed(role: Role, type: number, times: (quest: Quest) => number): void {
  for (const [id, { progress }] of questsOf(role).pending) {
    const quest = questRow(id);
    if (quest.Type === type) setProgress(role, id, Math.min(target(quest), progress + times(quest)));
  }
}
/** The role has looked around once more where it is. Quests may count only one place. */
export function countExploring(role: Role): void {
  countDeed(role, QUEST_TYPE_VARIABLE_INT, ({ IntParams: [, node] }) => Number(!node || node === nodeOf(role)));
}
/** The role has been through a fight and beaten these monsters. Quests may count only one kind. */
export function countFight(role: Role, hasWon: boolean, monsters: readonly number[]): void {
  const beaten = ({ IntParams: [kind] }: Quest) => monsters.filter(monster => !kind || monster === kind).length;
  countDeed(role, QUEST_TYPE_KILL_MONSTER, beaten);
  if (hasWon) countDeed(role, QUEST_TYPE_FIGHT_MONSTER, quest => Math.min(1, beaten(quest)));
}

/** From the world itself: nobody has to be asked for it. */
export function giveQuest(role: Role, configID: number): void {
  const record = { progress: 0, active: true };
  questsOf(role).pending.set(configID, record);
  role.push('NETCMD_QUEST_ACCEPTED_PUSH', { recordInfo: { configID, ...record } });
}
export function fulfilQuest(role: Role, id: number): void {
  if (questsOf(role).pending.has(id)) setProgress(role, id, target(questRow(id)));
}
export const hasDoneQuest = (role: Role, id: number) => questsOf(role).historys.has(id);
export const hasQuest = (role: Role, id: number) => questsOf(role).pending.has(id) || hasDoneQuest(role, id);
export function beginWithoutQuests(role: Role): void {
  questsOf(role).counts.clear();
  questsOf(role).historys.clear();
}

const isDone = (role: Role, id: number) => {
  const record = questsOf(role).pending.get(id);
  return !!record?.active && record.progress >= target(questRow(id));
};

function handIn(role: Role, questCfgID: number): void {
  const quest = questRow(questCfgID);
  const own = questsOf(role);
  need(isDone(role, questCfgID), 'ERR_QUEST_INVALID_STATUS');
  const [item, count] = quest.IntParams;
  const cost = quest.Type === QUEST_TYPE_COLLECT ? `BAG_UPDATE:${item},${-count}` : '';
  carryOut(role, [cost, quest.CommitReward, quest.Aftermath].filter(Boolean).join(';'));
  if (quest.EndMode === QUEST_END_MODE_DELETE) own.pending.delete(questCfgID);
  if (quest.EndMode === QUEST_END_MODE_RESET_AND_LOCK) own.pending.set(questCfgID, { progress: 0, active: false });
  own.counts.set(questCfgID, (own.counts.get(questCfgID) ?? 0) + 1);
  own.historys.add(questCfgID);
  role.push('NETCMD_QUEST_COMMIT_PUSH', { configID: questCfgID, clientShowTip: true });
  if (!quest.CommitActivityPoint) return;
  const oldVal = own.activityPoint;
  own.activityPoint += quest.CommitActivityPoint;
  role.push('NETCMD_QUEST_ACTIVITY_POINT_UPDATE_PUSH', { oldVal, newVal: own.activityPoint });
}

/** What ended with yesterday; the client works out the same from one word. */
function beginDay(role: Role): void {
  const own = questsOf(role);
  for (const [id, record] of own.pending) {
    const { ActiveReset, ProgressReset } = questRow(id);
    if (ActiveReset === TIME_INTERVAL_DAILY) record.active = true;
    if (ProgressReset === TIME_INTERVAL_DAILY) record.progress = 0;
  }
  for (const id of own.counts.keys()) if (questRow(id).CounterReset === TIME_INTERVAL_DAILY) own.counts.delete(id);
  own.activityPoint = 0;
  own.fetched.clear();
  own.day = role.world.day;
  role.push('NETCMD_QUEST_RESET_PUSH', { timeInterval: TIME_INTERVAL_DAILY });
}

export const quests: Area = {
  passTime(world) {
    for (const role of world.roles) {
      if (questsOf(role).day === world.day) continue;
      beginDay(role);
      quests.settle?.(role);
    }
  },

  /** Quests about what a role has or can. */
  settle(role) {
    for (const id of questsOf(role).pending.keys()) {
      const quest = questRow(id);
      const progress = PROGRESS[quest.Type]?.(role, quest);
      if (progress !== undefined) setProgress(role, id, progress);
    }
  },

  roleInfo: role => {
    const { pending, counts, historys, activityPoint, fetched } = questsOf(role);
    return {
      quest: {
        pendings: [...pending].map(([configID, record]) => ({ configID, ...record })),
        counts: toPairs(counts),
        historys: [...historys],
        activityPoint,
        fetchedActivityRewards: [...fetched],
      },
    };
  },

  commands: {
    /** "BLACKSCREEN:2" */
    BLACKSCREEN:
      (role, [[id]]) =>
      () =>
        role.push('NET_PUSH_BLACKSCREEN', { blackScreenID: Number(id) }),
  },

  requests: {
    NET_RPC_QUEST_ACCEPT({ role }, { questCfgID }) {
      const quest = questRow(questCfgID);
      const { pending, counts, historys } = questsOf(role);
      const isOpen = !isDaily(quest) && (!quest.PreQuestID || historys.has(quest.PreQuestID));
      const isLeft = !quest.MaxComplete || (counts.get(questCfgID) ?? 0) < quest.MaxComplete;
      need(!pending.has(questCfgID) && isOpen && isLeft, 'ERR_QUEST_INVALID_STATUS');
      const record = { progress: PROGRESS[quest.Type]?.(role, quest) ?? 0, active: true };
      pending.set(questCfgID, record);
      role.push('NETCMD_QUEST_ACCEPTED_PUSH', { recordInfo: { configID: questCfgID, ...record } });
    },

    NET_RPC_QUEST_COMMIT: ({ role }, { questCfgID }) => handIn(role, questCfgID),

    /** One after the other: what one of them takes, the next may lack. */
    NET_RPC_QUEST_COMMIT_ALL_DAILY({ role }) {
      quests.settle?.(role);
      const done = [...questsOf(role).pending.keys()].filter(id => isDaily(questRow(id)) && isDone(role, id));
      need(done.length, 'ERR_QUEST_INVALID_STATUS');
      for (const id of done) {
        if (isDone(role, id)) handIn(role, id);
        quests.settle?.(role);
      }
    },

    NET_RPC_QUEST_FETCH_ACTIVITY_REWARD({ role }, { activityPoint }) {
      const own = questsOf(role);
      const reward = lookup('QuestActivityReward', activityPoint);
      const isOpen = own.activityPoint >= activityPoint && !own.fetched.has(activityPoint);
      need(reward && isOpen);
      carryOut(role, `BAG_UPDATE:${reward.RewardItem},1`);
      own.fetched.add(activityPoint);
    },
  },
};
