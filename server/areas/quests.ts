// Quests: accepted from people, moved on by what a role does, handed in for a reward.

import type { Cells } from 'g2/data/rows';
import {
  QUEST_END_MODE_DELETE,
  QUEST_TYPE_COLLECT,
  QUEST_TYPE_KNOWLEDGE_LV,
  QUEST_TYPE_NONE,
  QUEST_TYPE_NPC_RS,
  QUEST_TYPE_VARIABLE_INT,
} from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { Refusal, stateOf } from '../world';
import { countItems } from './bag';
import { knowledgeOf } from './knowledge';
import { nodeOf } from './node';
import { friendshipOf } from './npcs';

type Quest = Cells['Quest'];

const questsOf = stateOf((_role: Role) => ({
  /** Quest -> progress. */
  pending: new Map<number, number>(),
  /** How often each was handed in. */
  done: new Map<number, number>(),
}));

const questRow = (id: number): Quest => {
  const row = rows('Quest').find(({ ID }) => ID === id);
  if (!row) throw new Refusal('ERR_QUEST_NOT_EXIST');
  return row;
};

/** How far a quest is by what the role has and can; others are moved on by its deeds. */
const PROGRESS: Record<number, (role: Role, quest: Quest) => number> = {
  [QUEST_TYPE_NONE]: () => 1,
  [QUEST_TYPE_COLLECT]: (role, { IntParams: [item, count] }) => Math.min(count, countItems(role, item)),
  [QUEST_TYPE_KNOWLEDGE_LV]: (role, { IntParams: [id, lv] }) => Number((knowledgeOf(role).get(id)?.lv ?? 0) >= lv),
  [QUEST_TYPE_NPC_RS]: (role, { IntParams: [npc, value] }) => Number((friendshipOf(role).get(npc) ?? 0) >= value),
};
const target = ({ Type, IntParams }: Quest) =>
  Type === QUEST_TYPE_COLLECT ? IntParams[1] : Type === QUEST_TYPE_VARIABLE_INT ? IntParams[0] : 1;

function setProgress(role: Role, questCfgID: number, newProgress: number): void {
  const { pending } = questsOf(role);
  const oldProgress = pending.get(questCfgID) ?? 0;
  if (newProgress === oldProgress) return;
  pending.set(questCfgID, newProgress);
  role.push('NETCMD_QUEST_PROGRESS_UPDATE_PUSH', { questCfgID, oldProgress, newProgress });
}

/** The role has looked around once more where it is. Quests about that name how often, and in which node. */
export function countExploring(role: Role): void {
  for (const [id, progress] of questsOf(role).pending) {
    const { Type, IntParams } = questRow(id);
    const [times, nodeID] = IntParams;
    if (Type !== QUEST_TYPE_VARIABLE_INT || nodeID !== nodeOf(role)) continue;
    setProgress(role, id, Math.min(times, progress + 1));
  }
}

export const quests: Area = {
  /** Quests about what a role has or can. */
  settle(role) {
    for (const id of questsOf(role).pending.keys()) {
      const quest = questRow(id);
      const progress = PROGRESS[quest.Type]?.(role, quest);
      if (progress !== undefined) setProgress(role, id, progress);
    }
  },

  roleInfo: role => {
    const { pending, done } = questsOf(role);
    return {
      quest: {
        pendings: [...pending].map(([configID, progress]) => ({ configID, progress, active: true })),
        counts: [...done].flat(),
        historys: [...done.keys()],
      },
    };
  },

  requests: {
    NET_RPC_QUEST_ACCEPT({ role }, { questCfgID }) {
      const quest = questRow(questCfgID);
      const { pending, done } = questsOf(role);
      const isOpen = !quest.PreQuestID || done.has(quest.PreQuestID);
      const isLeft = !quest.MaxComplete || (done.get(questCfgID) ?? 0) < quest.MaxComplete;
      if (pending.has(questCfgID) || !isOpen || !isLeft) throw new Refusal('ERR_QUEST_INVALID_STATUS');
      const progress = PROGRESS[quest.Type]?.(role, quest) ?? 0;
      pending.set(questCfgID, progress);
      role.push('NETCMD_QUEST_ACCEPTED_PUSH', { recordInfo: { configID: questCfgID, progress, active: true } });
    },

    NET_RPC_QUEST_COMMIT({ role }, { questCfgID }) {
      const quest = questRow(questCfgID);
      const { pending, done } = questsOf(role);
      if ((pending.get(questCfgID) ?? -1) < target(quest)) throw new Refusal('ERR_QUEST_INVALID_STATUS');
      const [item, count] = quest.IntParams;
      const cost = quest.Type === QUEST_TYPE_COLLECT ? `BAG_UPDATE:${item},${-count};` : '';
      carryOut(role, cost + (quest.CommitReward ?? ''));
      if (quest.EndMode === QUEST_END_MODE_DELETE) pending.delete(questCfgID);
      done.set(questCfgID, (done.get(questCfgID) ?? 0) + 1);
      role.push('NETCMD_QUEST_COMMIT_PUSH', { configID: questCfgID, clientShowTip: true });
    },
  },
};
