// Actions of fighters: their times, their conditions and their effects.
import {
  BATTLE_ACTION_ATTACK,
  BATTLE_ACTION_MOVE,
  BATTLE_ACTION_SKILL,
  BATTLE_ACTION_SPECIAL_WEAPON,
  BATTLE_ACTION_SWITCH_WEAPON,
  BATTLE_ACTION_THROW,
  BATTLE_BUFF_COND_CANT_ATTACK,
  BATTLE_BUFF_COND_CANT_MOVE,
  BATTLE_BUFF_COND_CANT_SKILL,
  BATTLE_DIRECTION_BACKWARD,
  BATTLE_DIRECTION_FORWARD,
  BATTLE_PROPERTY_ATK_SPD,
  POS_MODE_START_END,
  PROPERTY_MOV_SPD,
} from 'g2/define/constants';
import { rows } from '../tables';
import { need, needRow, Refusal } from '../world';
import type { Fight } from './Fight';
import type { Action, Fighter } from './Fighter';
import { needAmmo, needsOf, needTarget } from './needs';
import { DAZED, FIRE, SKILLS } from './skills';

interface Deed {
  /** Seconds until the action takes effect, and until it can be repeated. */
  wait: number;
  cooldown: number;
  /** Seconds for which the fighter then does no other action with `rests`. */
  rest?: number;
  rests?: boolean;
  /** Throws a refusal with the missing condition. */
  check?: (fight: Fight, me: Fighter) => void;
  /** False: possible, but no fighter does it automatically now. */
  isWorthwhile?: (fight: Fight, me: Fighter) => boolean;
  /** Takes the cost, even if the action fails in the end: clients count throws by themselves. */
  spend?: () => void;
  run: (fight: Fight, me: Fighter) => void;
}

const REST = rows('Game')[0]?.BattleGlobalCD ?? 1;

const needFree = (me: Fighter, condition: number) => need(!me.has(condition), 'ERR_INVALID_PARAMS');

/** The client's name of an action: both directions of moving share one. */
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
      return step(me, action.direction ?? 0);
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
    default:
      throw new Refusal('ERR_INVALID_PARAMS');
  }
}

// Plain actions

function step(me: Fighter, direction: number): Deed {
  const target = me.pos + (direction === BATTLE_DIRECTION_FORWARD ? me.ahead : -me.ahead);
  return {
    wait: 6 / (10 + me.property(PROPERTY_MOV_SPD)),
    cooldown: 0,
    check(fight) {
      needFree(me, BATTLE_BUFF_COND_CANT_MOVE);
      need(Math.abs(target) <= fight.radius, 'ERR_BATTLE_MOVE_OUT_BOUNDARY');
      const isBlocked = direction === BATTLE_DIRECTION_FORWARD && fight.enemiesOf(me).some(({ pos }) => pos === me.pos);
      need(!isBlocked, 'ERR_BATTLE_MOVE_ENEMY_BLOCK');
    },
    run: fight => fight.move(me, target),
  };
}

/** The speed of the weapon shortens the wait, because the client's button rests for whole seconds. */
function attack(me: Fighter): Deed {
  return {
    wait: Math.max(0.2, 24 / (me.property(BATTLE_PROPERTY_ATK_SPD) || 12) - 0.6),
    cooldown: 1,
    rests: true,
    check(fight) {
      needAmmo(me, 1);
      needFree(me, BATTLE_BUFF_COND_CANT_ATTACK);
      needTarget(fight.inReach(me).length);
    },
    run(fight) {
      fight.shoot(me, 1);
      fight.hit(me, fight.inReach(me).slice(0, 1));
    },
  };
}

function skillDeed(me: Fighter, slot: number): Deed {
  const { skillSlots = [], skills = [] } = me.data;
  const { id = 0, lv = 1 } = skills[skillSlots.indexOf(slot)] ?? {};
  const skill = SKILLS[id]?.(lv);
  need(skill);
  const needs = needsOf(id, lv);
  return {
    wait: 0.6,
    cooldown: 8,
    rest: REST,
    rests: true,
    ...skill,
    check(fight) {
      needFree(me, BATTLE_BUFF_COND_CANT_SKILL);
      needs.check(fight, me);
    },
    run(fight) {
      me.skillUses.set(id, (me.skillUses.get(id) ?? 0) + 1);
      skill.run(fight, me, needs);
    },
  };
}

// Throws and shots

/** The place of a throw without an aim: the nearest enemy in its range. */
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
      if (caught.length) fight.hit(me, caught, row.SkillID === 302 ? 2.5 : 1, { isThrown: true });
      if (row.SkillID === 301) fight.lay(me, FIRE, struck, 3, 18);
    },
  };
}
const around = (pos: number, radius: number, end: number) =>
  Array.from({ length: radius * 2 + 1 }, (_, i) => pos - radius + i).filter(each => Math.abs(each) <= end);

function specialWeapon(me: Fighter): Deed {
  const row = needRow('SpecialWeapon', me.data.selectSpecialWeapon);
  const needs = needsOf(row.SkillIDs[0], 1);
  return {
    wait: 0.8,
    cooldown: 0,
    check(fight) {
      need(!me.specialWeaponUsed, 'ERR_INVALID_PARAMS');
      need(fight.seconds >= row.PrepareTime, 'ERR_BATTLE_SKILL_CD');
      needs.check(fight, me);
    },
    run(fight) {
      if (needs.item) fight.use(me, needs.item, needs.count);
      fight.useSpecialWeapon(me);
      const targets = fight.inReach(me, fight.radius * 2);
      if (targets.length) fight.hit(me, targets, 2);
    },
  };
}

// Automatic actions

const MOVES: Record<string, number> = {
  [`move.${BATTLE_DIRECTION_FORWARD}`]: BATTLE_DIRECTION_FORWARD,
  [`move.${BATTLE_DIRECTION_BACKWARD}`]: BATTLE_DIRECTION_BACKWARD,
};
export const WALKS = Object.keys(MOVES);
function actionOf(key: string): Action {
  if (key in MOVES) return { type: BATTLE_ACTION_MOVE, direction: MOVES[key] };
  if (key.startsWith('skill.')) return { type: BATTLE_ACTION_SKILL, slot: Number(key.slice(6)) };
  if (key === 'throw') return { type: BATTLE_ACTION_THROW, hasThrowPos: false, throwPos: 0 };
  return { type: key === 'attack' ? BATTLE_ACTION_ATTACK : BATTLE_ACTION_SPECIAL_WEAPON };
}

/** The actions that a player has made automatic. Other fighters hit an enemy in reach, or approach one. */
export function autoActionsOf(fighter: Fighter): Action[] {
  if (fighter.role) return [...fighter.autoActions].map(actionOf);
  const skills = (fighter.data.skillSlots ?? []).map((slot): Action => ({ type: BATTLE_ACTION_SKILL, slot }));
  const walk: Action = { type: BATTLE_ACTION_MOVE, direction: BATTLE_DIRECTION_FORWARD };
  return [...skills, { type: BATTLE_ACTION_ATTACK }, ...(isHeldBack(fighter) ? [] : [walk])];
}
/** Pets stay near their owners, as long as those stand. */
function isHeldBack({ partner, leash, pos, ahead }: Fighter): boolean {
  return !!partner?.alive && (pos - partner.pos) * ahead >= leash;
}
