// Skills of roles, and the plans from which they choose for a fight.
import {
  PROPERTY_SKILL_UNLOCK,
  SKILL_SLOT_MAX,
  SKILL_TYPE_PET,
  SKILL_TYPE_ROLE,
  SKILL_TYPE_ZJ,
} from 'g2/define/constants';
import type { Area } from '../area';
import { grow, type Level } from '../levels';
import { carryOut, totals } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { need, stateOf } from '../world';
import { setProperties } from './body';
import { roleLv } from './knowledge';

interface Plan {
  slots: Map<number, { id: number; lv: number }>;
  autos: Set<number>;
}

const PLANS = 6;
/** The skills of every role, and those in the first slots. */
const [FIRST_SKILLS, FIRST_SLOTS] = [
  [101, 102, 103],
  [101, 102],
];
const EXP_A_USE = 20;

const rowOf = (id: number) => lookup('Skill', id);
const levelOf = (id: number, lv: number) => rows('SkillLv').find(row => row.SkillId === id && row.Lv === lv);
/** A skill and its specialisations are one family. */
const familyOf = (id: number) => rowOf(id)?.ZJParentID || id;

const skillsOf = stateOf((role: Role) => {
  const own = rows('Skill').filter(row => row.Type === SKILL_TYPE_ROLE && row.RoleBackground === role.backgroundId);
  const plans = Array.from({ length: PLANS }, (): Plan => ({ slots: new Map(), autos: new Set() }));
  for (const [i, id] of FIRST_SLOTS.entries()) plans[0].slots.set(i + 1, { id, lv: 1 });
  return {
    learnt: new Map<number, Level>([...FIRST_SKILLS, ...own.map(({ ID }) => ID)].map(id => [id, { lv: 1, exp: 0 }])),
    plans,
    selected: 0,
    brokenThrough: new Set<number>(),
  };
});
const planOf = (role: Role) => skillsOf(role).plans[skillsOf(role).selected];

const openSlots = (lv: number) => rows('Game')[0].SkillSlotsUnlockLv.filter(needed => lv >= needed).length;

/** The skills of the selected plan that a fight can use. */
export function readySkills(role: Role): { slot: number; id: number; lv: number; auto: boolean }[] {
  const { slots, autos } = planOf(role);
  return [...slots]
    .filter(([slot]) => slot <= openSlots(roleLv(role)))
    .sort(([a], [b]) => a - b)
    .map(([slot, { id, lv }]) => {
      const learnt = skillsOf(role).learnt.get(id)!.lv;
      return { slot, id, lv: rowOf(id)?.EquipSelectLv ? lv : learnt, auto: autos.has(slot) };
    });
}

// Learning

function learn(role: Role, id: number, reason = 0): Level {
  const { learnt } = skillsOf(role);
  const known = learnt.get(id);
  if (known) return known;
  const skill = { lv: 1, exp: 0 };
  learnt.set(id, skill);
  role.push('NETCMD_SKILL_CREATE_PUSH', { skillInfo: { id, ...skill }, reason });
  return skill;
}
function setLevel(role: Role, id: number, now: Level, gain: number, reason = 0): void {
  const { learnt } = skillsOf(role);
  const old = learnt.get(id)!;
  learnt.set(id, now);
  role.push('NETCMD_SKILL_LV_EXP_UPDATE_PUSH', {
    skillId: id,
    oldLv: old.lv,
    oldExp: old.exp,
    newLv: now.lv,
    newExp: now.exp,
    totalExpChange: gain,
    reason,
  });
}
/** Trains a skill. At the highest level nothing is gained. */
function train(role: Role, id: number, gain: number, reason = 0): void {
  const old = learn(role, id, reason);
  const now = grow(old, gain, lv => levelOf(id, lv)?.MaxExp ?? 0);
  if (now.lv !== old.lv || now.exp !== old.exp) setLevel(role, id, now, gain, reason);
}
/** Trains skills after a fight, by their number of uses. Specialisations only grow by reading. */
export function practise(role: Role, uses: Map<number, number>): void {
  for (const [id, count] of uses) if (rowOf(id)?.Type !== SKILL_TYPE_ZJ) train(role, id, count * EXP_A_USE);
}

function learntOf(role: Role, id: number): Level {
  const skill = skillsOf(role).learnt.get(id);
  need(skill, 'ERR_SKILL_NOT_EXIST');
  return skill;
}

/** The level of a pet's skills is that of the role. */
export const petSkillLv = (role: Role, id: number) =>
  rowOf(id)?.Type === SKILL_TYPE_PET ? (skillsOf(role).learnt.get(id)?.lv ?? 0) : 0;

// Slots

function needSlot(role: Role, slot: number): void {
  need(slot >= 1 && slot <= openSlots(roleLv(role)));
}
function tellSlots(role: Role, slotIds: number[]): void {
  const held = slotIds.map(slot => planOf(role).slots.get(slot));
  const [skillIds, skillLvs] = [held.map(skill => skill?.id ?? 0), held.map(skill => skill?.lv ?? 0)];
  role.push('NET_PUSH_SKILL_SLOTS_UPDATE', { slotIds, skillIds, skillLvs });
}

export const skills: Area = {
  requests: {
    /** A family has one place in a plan: a skill in another slot leaves it. */
    NET_RPC_SKILL_EQUIP({ role }, { slotId, skillId, skillLv }) {
      needSlot(role, slotId);
      const learnt = learntOf(role, skillId).lv;
      const lv = skillLv ?? learnt;
      const isForFights = [SKILL_TYPE_ROLE, SKILL_TYPE_ZJ].includes(rowOf(skillId)?.Type ?? 0);
      need(isForFights && lv >= 1 && lv <= learnt);
      const { slots } = planOf(role);
      const isRelated = ([slot, { id }]: [number, { id: number }]) =>
        slot !== slotId && familyOf(id) === familyOf(skillId);
      const left = [...slots].filter(isRelated).map(([slot]) => slot);
      for (const slot of left) slots.delete(slot);
      slots.set(slotId, { id: skillId, lv });
      tellSlots(role, [...left, slotId]);
    },
    NET_RPC_SKILL_UNEQUIP({ role }, { slotId }) {
      needSlot(role, slotId);
      planOf(role).slots.delete(slotId);
      tellSlots(role, [slotId]);
    },
    NET_RPC_SKILL_SELECTPLAN({ role }, { idx }) {
      need(skillsOf(role).plans[idx]);
      skillsOf(role).selected = idx;
    },
    NET_RPC_SKILL_SET_AUTO({ role }, { planIdx, slot, auto }) {
      const plan = skillsOf(role).plans[planIdx];
      need(plan && slot >= 1 && slot <= SKILL_SLOT_MAX);
      if (auto) plan.autos.add(slot);
      else plan.autos.delete(slot);
      role.push('NET_PUSH_SKILL_AUTO_UPDATE', { planIdxs: [planIdx], slots: [slot], autos: [auto] });
    },

    /** A skill at its highest level opens its specialisations, and the role learns all of them. */
    NET_RPC_SKILL_TUPO_REQ({ role }, { skillCfgID }) {
      const { brokenThrough } = skillsOf(role);
      const { lv } = learntOf(role, skillCfgID);
      const cost = rowOf(skillCfgID)?.TupoCost;
      need(cost && !levelOf(skillCfgID, lv + 1) && !brokenThrough.has(skillCfgID));
      carryOut(role, cost);
      brokenThrough.add(skillCfgID);
      for (const { ID, ZJParentID } of rows('Skill')) if (ZJParentID === skillCfgID) learn(role, ID);
    },
    NET_RPC_SKILL_ZJ_UPGRADE_REQ({ role }, { skillCfgID }) {
      const { learnt, brokenThrough } = skillsOf(role);
      need(brokenThrough.has(familyOf(skillCfgID)), 'ERR_SKILL_NOT_EXIST');
      const lv = learnt.get(skillCfgID)?.lv ?? 0;
      const cost = levelOf(skillCfgID, lv + 1)?.ZJUpgradeCost;
      need(cost, 'ERR_SKILL_MAX_LV');
      carryOut(role, cost);
      if (lv) setLevel(role, skillCfgID, { lv: lv + 1, exp: 0 }, 0);
      else learn(role, skillCfgID);
    },
  },

  commands: {
    /** "SKILL_INC_EXP:101,50". A role without the skill learns it first. */
    SKILL_INC_EXP: (role, calls, reason) => () => {
      for (const [id, gain] of totals(calls)) train(role, Number(id), gain, reason);
    },
  },

  roleInfo(role) {
    const { learnt, plans, selected, brokenThrough } = skillsOf(role);
    return {
      skills: {
        skills: [...learnt].map(([id, level]) => ({ id, ...level })),
        skillPlans: plans.map(({ slots, autos }) => ({
          data: [...slots].flatMap(([slot, { id, lv }]) => [slot, id, lv]),
          autoSlots: [...autos],
        })),
        tupos: [...brokenThrough],
        selectPlan: selected,
      },
    };
  },

  /** More slots open with the role's knowledge of surviving. */
  settle: role => setProperties(role, [[PROPERTY_SKILL_UNLOCK, openSlots(roleLv(role))]]),
};
