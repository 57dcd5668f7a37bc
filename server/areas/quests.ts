// Quests: accepted from people or given each day, moved on by the role's deeds, handed in for a reward.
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
  /** False for a quest that was handed in and comes again when its time has come. */
  active: boolean;
}

const isDaily = ({ Category }: Quest) => Category === QUEST_CATEGORY_DAILY;

/** Quests of the guides for new roles. All others have done them. */
const LESSONS = [14, 1, 2];

const questsOf = stateOf(({ world }: Role) => ({
  pending: new Map<number, Pending>(
    rows('Quest')
      .filter(isDaily)
      .map(({ ID }) => [ID, { progress: 0, active: true }]),
  ),
  /** Quest -> times that it was handed in since its counter began anew. */
  counts: new Map<number, number>(LESSONS.map(id => [id, 1])),
  /** Quests that were handed in at least once. */
  historys: new Set<number>(LESSONS),
  activityPoint: 0,
  /** Boxes opened today, by the points that they need. */
  fetched: new Set<number>(),
  day: world.day,
}));

const questRow = (id: number): Quest => {
  const row = lookup('Quest', id);
  need(row, 'ERR_QUEST_NOT_EXIST');
  return row;
};

/** The progress of quests that depends on the role's state; others are moved on by its deeds. */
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

/** Counts a deed for all quests of a type; `times` is the number that it adds to each. */
function countDeed(role: Role, type: number, times: (quest: Quest) => number): void {
  for (const [id, { progress }] of questsOf(role).pending) {
    const quest = questRow(id);
    if (quest.Type === type) setProgress(role, id, Math.min(target(quest), progress + times(quest)));
  }
}
/** Counts a search at the role's place. Quests may only count one place. */
export function countExploring(role: Role): void {
  countDeed(role, QUEST_TYPE_VARIABLE_INT, ({ IntParams: [, node] }) => Number(!node || node === nodeOf(role)));
}
/** Counts a fight and its beaten monsters. Quests may only count one kind. */
export function countFight(role: Role, hasWon: boolean, monsters: readonly number[]): void {
  const beaten = ({ IntParams: [kind] }: Quest) => monsters.filter(monster => !kind || monster === kind).length;
  countDeed(role, QUEST_TYPE_KILL_MONSTER, beaten);
  if (hasWon) countDeed(role, QUEST_TYPE_FIGHT_MONSTER, quest => Math.min(1, beaten(quest)));
}

/** Gives a quest without a person who offers it. */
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

/** Resets everything that ends with a day; the client does the same after one message. */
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

  /** Moves quests on that depend on the role's state. */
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

    /** Hands quests in one after the other: one may take items that the next one needs. */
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
