// Knowledge of roles. The level of the main knowledge is the role's level.
import type { Area } from '../area';
import { grow, type Level } from '../levels';
import { totals } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, stateOf } from '../world';

/** The main knowledge of the role's background. */
const mainKnowledge = (role: Role) => lookup('Background', role.backgroundId)?.MainKnowledgeID;

export const knowledgeOf = stateOf((role: Role) => {
  const first = mainKnowledge(role);
  return new Map<number, Level>(first ? [[first, { lv: 1, exp: 0 }]] : []);
});

export const roleLv = (role: Role) => knowledgeOf(role).get(mainKnowledge(role) ?? 0)?.lv ?? 1;

const maxExp = (id: number, lv: number) =>
  rows('KnowledgeLv').find(row => row.KnowledgeId === id && row.Lv === lv)?.MaxExp ?? 0;

export function canLearn(role: Role, id: number): boolean {
  const known = knowledgeOf(role);
  const { PreKnowledge = 0, PreKnowledgeLv = 0 } = lookup('Knowledge', id) ?? {};
  return known.has(id) || !PreKnowledge || (known.get(PreKnowledge)?.lv ?? 0) >= PreKnowledgeLv;
}
function learn(role: Role, id: number, gain: number, reason: number): void {
  const known = knowledgeOf(role);
  const before = known.get(id);
  if (!before) role.push('NET_PUSH_KNOWLEDGE_CREATE', { id, lv: 1, exp: 0 });
  const old = before ?? { lv: 1, exp: 0 };
  const now = grow(old, gain, lv => maxExp(id, lv));
  known.set(id, now);
  role.push('NET_PUSH_KNOWLEDGE_LV_EXP_UPDATE', {
    id,
    oldLv: old.lv,
    newLv: now.lv,
    oldExp: old.exp,
    newExp: now.exp,
    expChange: gain,
    reason,
  });
}

export const knowledge: Area = {
  brief: role => ({ knowledgeLvs: [...knowledgeOf(role)].flatMap(([id, { lv }]) => [id, lv]) }),
  roleInfo: role => {
    const known = [...knowledgeOf(role)];
    return {
      knowledges: {
        knowledgeIds: known.map(([id]) => id),
        knowledgeLvs: known.map(([, { lv }]) => lv),
        knowledgeExps: known.map(([, { exp }]) => exp),
      },
    };
  },

  commands: {
    KNOWLEDGE_CHK_LV(role, calls) {
      const isMet = calls.every(([id, lv]) => (knowledgeOf(role).get(Number(id))?.lv ?? 0) >= Number(lv));
      need(isMet, 'ERR_KNOWLEDGE_LV_LIMIT');
      return () => {};
    },
    /** A knowledge can only begin when the ones that it builds on are there. */
    KNOWLEDGE_INC_EXP(role, calls, reason) {
      const gains = [...totals(calls)].map(([id, gain]) => [Number(id), gain]);
      need(
        gains.every(([id]) => canLearn(role, id)),
        'ERR_KNOWLEDGE_LV_LIMIT',
      );
      return () => {
        for (const [id, gain] of gains) learn(role, id, gain, reason);
      };
    },
  },
};
