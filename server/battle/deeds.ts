// What fighters can do: how long it takes, what it needs, and what comes of it.
import {
  BATTLE_ACTION_ATTACK,
  BATTLE_ACTION_MOVE,
  BATTLE_ACTION_SET_AUTO,
  BATTLE_ACTION_SKILL,
  BATTLE_ACTION_SPECIAL_WEAPON,
  BATTLE_ACTION_SWITCH_WEAPON,
  BATTLE_ACTION_THROW,
  BATTLE_BUFF_COND_CANT_ATTACK,
  BATTLE_BUFF_COND_CANT_MOVE,
  BATTLE_BUFF_COND_CANT_SKILL,
  BATTLE_DIRECTION_BACKWARD,
  BATTLE_DIRECTION_FORWARD,
  BATTLE_PROPERTY_ATK_RAG,
  BATTLE_PROPERTY_ATK_SPD,
  BATTLE_PROPERTY_MAX_HP,
  POS_MODE_START_END,
} from 'g2/define/constants';
import { lookup, rows } from '../tables';
import { need, needRow, Refusal } from '../world';
import type { Fight } from './Fight';
import type { Action, Fighter } from './Fighter';

interface Deed {
  /** Seconds until it works, and until it can be done again. */
  wait: number;
  cooldown: number;
  /** Seconds for which the fighter does nothing of the kind that `rests` afterwards. */
  rest?: number;
  rests?: boolean;
  /** Throws a refusal with what is missing. */
  check?: (fight: Fight, me: Fighter) => void;
  /** What it takes, even if nothing comes of it in the end: clients count throws by themselves. */
  spend?: () => void;
  run: (fight: Fight, me: Fighter) => void;
}

const REST = rows('Game')[0]?.BattleGlobalCD ?? 1;
const [HARDER, TRAPPED, DAZED, WARM, SOFTER, NIMBLE] = [1, 2, 3, 4, 5, 6];
const [FIRE, , TRAP] = [1, 2, 3];

const needTarget = (holds: unknown) => need(holds, 'ERR_BATTLE_NO_TARGET');
const needFree = (me: Fighter, condition: number) => need(!me.has(condition), 'ERR_INVALID_PARAMS');

/** As the client names them: both ways of moving share one. */
export function actionKey({ type, slot }: Action): string {
  const names: Record<number, string> = {
    [BATTLE_ACTION_MOVE]: 'move',
    [BATTLE_ACTION_ATTACK]: 'attack',
    [BATTLE_ACTION_SKILL]: `skill.${slot}`,
    [BATTLE_ACTION_THROW]: 'throw',
    [BATTLE_ACTION_SPECIAL_WEAPON]: 'special_weapon',
  };
  return names[type] ?? '';
}

export function deedOf(me: Fighter, action: Action): Deed {
  switch (action.type) {
    case BATTLE_ACTION_MOVE:
      return step(action.direction ?? 0);
    case BATTLE_ACTION_ATTACK:
      return attack(me);
    case BATTLE_ACTION_SKILL:
      return skillDeed(me, action.slot ?? 0);
    case BATTLE_ACTION_THROW:
      return throwing(me, action.hasThrowPos ? (action.throwPos ?? 0) : null);
    case BATTLE_ACTION_SPECIAL_WEAPON:
      return specialWeapon(me);
    case BATTLE_ACTION_SWITCH_WEAPON:
      return { wait: 0.3, cooldown: 0, run: fight => fight.switchWeapon(me) };
    case BATTLE_ACTION_SET_AUTO:
      return { wait: 0, cooldown: 0, run: fight => fight.setAuto(me, action.autoKey ?? '', !!action.open) };
    default:
      throw new Refusal('ERR_INVALID_PARAMS');
  }
}

// Without skill

function step(direction: number): Deed {
  const target = (me: Fighter) => me.pos + (direction === BATTLE_DIRECTION_FORWARD ? me.ahead : -me.ahead);
  return {
    wait: 0.6,
    cooldown: 0,
    check(fight, me) {
      needFree(me, BATTLE_BUFF_COND_CANT_MOVE);
      need(Math.abs(target(me)) <= fight.radius, 'ERR_BATTLE_MOVE_OUT_BOUNDARY');
      const isBlocked = direction === BATTLE_DIRECTION_FORWARD && fight.enemiesOf(me).some(({ pos }) => pos === me.pos);
      need(!isBlocked, 'ERR_BATTLE_MOVE_ENEMY_BLOCK');
    },
    run: (fight, me) => fight.move(me, target(me)),
  };
}

function useAmmo(fight: Fight, me: Fighter, attacks = 1): void {
  if (me.role && me.weapon?.Ammo) fight.use(me, me.weapon.Ammo, me.weapon.AmmoCost * attacks);
}
function needAmmo(me: Fighter, attacks = 1): void {
  const { Ammo = 0, AmmoCost = 0 } = me.weapon ?? {};
  need(!me.role || !Ammo || (me.items.get(Ammo) ?? 0) >= AmmoCost * attacks, 'ERR_BATTLE_OUTOF_AMMO');
}
function attack(me: Fighter): Deed {
  return {
    wait: 0.4,
    cooldown: 24 / (me.property(BATTLE_PROPERTY_ATK_SPD) || 12),
    rests: true,
    check(fight) {
      needAmmo(me);
      needFree(me, BATTLE_BUFF_COND_CANT_ATTACK);
      needTarget(fight.inReach(me).length);
    },
    run(fight) {
      useAmmo(fight, me);
      fight.hit(me, fight.inReach(me).slice(0, 1));
    },
  };
}

// Skills, by their level: what each needs stands in the table, too, where the client reads it

type Skill = Partial<Deed> & Pick<Deed, 'run'>;
const lowest = (fighters: Fighter[]) =>
  [...fighters].sort((a, b) => a.hp / a.property(BATTLE_PROPERTY_MAX_HP) - b.hp / b.property(BATTLE_PROPERTY_MAX_HP));
/** So many hundredths of a fighter's full health. */
const part = (fighter: Fighter, percent: number) =>
  Math.round((fighter.property(BATTLE_PROPERTY_MAX_HP) * percent) / 100);
/** Dresses wounds; there must be one. */
function heal(
  cooldown: number,
  whom: (fight: Fight, me: Fighter) => Fighter[],
  amount: (one: Fighter) => number,
): Skill {
  const isWounded = (one: Fighter) => one.hp < one.property(BATTLE_PROPERTY_MAX_HP);
  return {
    cooldown,
    check: (fight, me) => needTarget(whom(fight, me).some(isWounded)),
    run(fight, me) {
      for (const one of whom(fight, me).filter(isWounded)) fight.heal(me, [one], amount(one));
    },
  };
}
const worst = (fight: Fight, me: Fighter) => lowest(fight.friendsOf(me)).slice(0, 1);

interface Blow {
  farther?: number;
  attacks?: number;
  /** How many it strikes, from the nearest on. */
  targets?: number;
  with?: (fight: Fight, target: Fighter) => void;
}
function blow(percent: number, { farther = 0, attacks = 1, targets = 1, with: also }: Blow = {}): Skill {
  const struck = (fight: Fight, me: Fighter) =>
    fight.inReach(me, me.property(BATTLE_PROPERTY_ATK_RAG) + farther).slice(0, targets);
  return {
    check(fight, me) {
      needAmmo(me, attacks);
      needTarget(struck(fight, me).length);
    },
    run(fight, me) {
      useAmmo(fight, me, attacks);
      const all = struck(fight, me);
      fight.hit(me, all, percent / 100);
      for (const target of all) if (target.alive) also?.(fight, target);
    },
  };
}
const daze =
  (seconds: number, odds: number): Blow['with'] =>
  (fight, target) =>
    fight.affect([target], DAZED, seconds, odds);

const SKILLS: Record<number, (lv: number) => Skill> = {
  101: lv => blow(155 + 15 * lv),
  102: lv => blow(150 + 10 * lv, { with: daze(1.5, 0.5) }),
  103: lv =>
    heal(
      14,
      (_fight, me) => [me],
      me => part(me, 17 + 3 * lv),
    ),
  104: lv => ({
    cooldown: 12,
    run(fight, me) {
      const [enemy] = fight.inReach(me, 3);
      const steps = enemy ? Math.abs(enemy.pos - me.pos) - 1 : 3;
      const to = Math.max(-fight.radius, Math.min(fight.radius, me.pos + me.ahead * Math.max(0, steps)));
      if (to !== me.pos) fight.move(me, to);
      fight.affect([me], NIMBLE, 2 + lv);
    },
  }),
  105: lv => ({ cooldown: 10, ...blow(50 + 10 * lv, { attacks: 2 + lv, targets: 3 }) }),
  111: lv => ({
    run(fight, me) {
      const [target] = fight.inReach(me, me.property(BATTLE_PROPERTY_ATK_RAG) + 2);
      fight.lay(me, TRAP, [target.pos], 3, 22 + 8 * lv);
      fight.affect([target], TRAPPED, 3, 0.8);
    },
    check: (fight, me) => needTarget(fight.inReach(me, me.property(BATTLE_PROPERTY_ATK_RAG) + 2).length),
  }),
  112: lv => heal(12, worst, () => 40 + 20 * lv),
  113: lv => ({ cooldown: 16, run: (fight, me) => fight.affect([me], HARDER, 6 + 2 * lv) }),
  114: lv => ({
    cooldown: 20,
    check: (_fight, me) => need(me.hug >= 10 + 10 * lv, 'ERR_BATTLE_INSUFFICIENT_HUG'),
    run(fight, me) {
      fight.eat(me, 10 + 10 * lv);
      fight.heal(me, fight.friendsOf(me), 5 + 15 * lv);
      fight.affect(fight.friendsOf(me), WARM, 8);
    },
  }),
  121: lv => ({
    cooldown: 10 - 2 * lv,
    check: (fight, me) =>
      needTarget(creatures(fight, me).length && me.petCaptures.length < (me.data.petAvaliableSlot ?? 0)),
    run: (fight, me) => fight.capture(me, creatures(fight, me)[0]),
  }),
  122: lv => ({
    cooldown: 25,
    check: (_fight, me) => need(me.partner && !me.partner.alive, 'ERR_INVALID_PARAMS'),
    run: (fight, me) => fight.revive(me.partner!, part(me.partner!, 35 + 15 * lv), me.pos),
  }),
  123: lv => blow(120 + 10 * lv, { with: daze(1, 0.4) }),
  124: lv => ({ cooldown: 16, run: (fight, me) => fight.affect(fight.friendsOf(me), HARDER, 4 + 2 * lv) }),
  125: lv => ({
    check(fight, me) {
      need((me.items.get(40003) ?? 0) > 0, 'ERR_BATTLE_INSUFFICIENT_ITEM');
      needTarget(fight.inReach(me, me.property(BATTLE_PROPERTY_ATK_RAG) + 1).length);
    },
    run(fight, me) {
      fight.use(me, 40003, 1);
      const [target] = fight.inReach(me, me.property(BATTLE_PROPERTY_ATK_RAG) + 1);
      fight.lay(me, TRAP, [target.pos], 2, 16 + 8 * lv);
    },
  }),

  // Specialisations
  201: lv => blow(200 + 20 * lv, { attacks: 2 }),
  202: lv => blow(140 + 15 * lv, { targets: 2 }),
  203: lv => blow(160 + 15 * lv, { farther: 2 }),
  211: lv => blow(110 + 10 * lv, { targets: Number.POSITIVE_INFINITY }),
  212: lv => blow(150 + 10 * lv, { with: (fight, target) => fight.affect([target], SOFTER, 6) }),
  221: lv =>
    heal(
      14,
      (_fight, me) => [me],
      me => part(me, 32 + 4 * lv),
    ),
  222: lv =>
    heal(
      14,
      (fight, me) => [me, ...lowest(fight.friendsOf(me).filter(other => other !== me)).slice(0, 1)],
      one => part(one, 22 + 3 * lv),
    ),
};
const creatures = (fight: Fight, me: Fighter) =>
  fight.inReach(me, 1).filter(({ data }) => lookup('BattleUnit', data.base?.int32A)?.PetDrop);

function skillDeed(me: Fighter, slot: number): Deed {
  const { skillSlots = [], skills = [] } = me.data;
  const { id = 0, lv = 1 } = skills[skillSlots.indexOf(slot)] ?? {};
  const skill = SKILLS[id]?.(lv);
  need(skill);
  return {
    wait: 0.6,
    cooldown: 8,
    rest: REST,
    rests: true,
    ...skill,
    check(fight) {
      needFree(me, BATTLE_BUFF_COND_CANT_SKILL);
      skill.check?.(fight, me);
    },
    run(fight) {
      me.skillUses.set(id, (me.skillUses.get(id) ?? 0) + 1);
      skill.run(fight, me);
    },
  };
}

// Things that fly

/** Where a throw without an aim goes: at the nearest enemy that it reaches. */
function throwing(me: Fighter, aim: number | null): Deed {
  const row = needRow('ItemThrow', me.data.throwItemCfgID);
  const targetPos = (fight: Fight) => aim ?? fight.inReach(me, row.ThrowMaxOffset)[0]?.pos;
  return {
    wait: 0.5,
    cooldown: 3,
    rest: REST,
    rests: true,
    check(fight) {
      need(me.throwCount < (me.data.throwMaxCount ?? 0), 'ERR_BATTLE_INSUFFICIENT_ITEM');
      const pos = targetPos(fight);
      needTarget(pos !== undefined && Math.abs(pos - me.pos) <= row.ThrowMaxOffset);
    },
    spend() {
      me.throwCount++;
      me.used.set(row.ID, me.throwCount);
    },
    run(fight) {
      const pos = targetPos(fight)!;
      const struck = around(pos, row.PosRadius, fight.radius);
      fight.showThrow(me, [struck[0], struck[struck.length - 1]], POS_MODE_START_END);
      const caught = fight.enemiesOf(me).filter(enemy => struck.includes(enemy.pos));
      if (row.SkillID === 304) return caught.length ? fight.affect(caught, DAZED, 3, 0.9) : undefined;
      if (caught.length) fight.hit(me, caught, row.SkillID === 302 ? 2.5 : 1);
      if (row.SkillID === 301) fight.lay(me, FIRE, struck, 3, 18);
    },
  };
}
const around = (pos: number, radius: number, end: number) =>
  Array.from({ length: radius * 2 + 1 }, (_, i) => pos - radius + i).filter(each => Math.abs(each) <= end);

function specialWeapon(me: Fighter): Deed {
  const row = needRow('SpecialWeapon', me.data.selectSpecialWeapon);
  return {
    wait: 0.8,
    cooldown: 0,
    check(fight) {
      need(!me.specialWeaponUsed, 'ERR_INVALID_PARAMS');
      need(fight.seconds >= row.PrepareTime, 'ERR_BATTLE_SKILL_CD');
      need(!row.Ammo || (me.items.get(row.Ammo) ?? 0) > 0, 'ERR_BATTLE_OUTOF_AMMO');
    },
    run(fight) {
      if (row.Ammo) fight.use(me, row.Ammo, 1);
      fight.useSpecialWeapon(me);
      const targets = fight.inReach(me, fight.radius * 2);
      if (targets.length) fight.hit(me, targets, 2);
    },
  };
}

// Who acts without being told

const MOVES: Record<string, number> = {
  [`move.${BATTLE_DIRECTION_FORWARD}`]: BATTLE_DIRECTION_FORWARD,
  [`move.${BATTLE_DIRECTION_BACKWARD}`]: BATTLE_DIRECTION_BACKWARD,
};
function actionOf(key: string): Action {
  if (key in MOVES) return { type: BATTLE_ACTION_MOVE, direction: MOVES[key] };
  if (key.startsWith('skill.')) return { type: BATTLE_ACTION_SKILL, slot: Number(key.slice(6)) };
  if (key === 'throw') return { type: BATTLE_ACTION_THROW, hasThrowPos: false, throwPos: 0 };
  return { type: key === 'attack' ? BATTLE_ACTION_ATTACK : BATTLE_ACTION_SPECIAL_WEAPON };
}

/** What a player has left to itself; others hit what they reach, or go there. */
export function autoActionsOf(fighter: Fighter): Action[] {
  if (fighter.role) return [...fighter.autoActions].map(actionOf);
  return [{ type: BATTLE_ACTION_ATTACK }, { type: BATTLE_ACTION_MOVE, direction: BATTLE_DIRECTION_FORWARD }];
}
