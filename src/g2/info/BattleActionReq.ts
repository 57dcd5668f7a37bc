/*
 * Turns the actions of a battle unit into plain messages and back. Each class writes itself with
 * toJson, and the type number in that message lets createBattleActionReqFromObj pick the class
 * again, build it empty and have initFromObj fill it. Actions are told apart in two ways: by
 * string keys for cooldown and for running by themselves, and by isEqual, which compares two
 * requests directly. A new kind needs both a class and an entry in KINDS, or its messages come
 * back as null.
 */
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

export type BattleActionObj = Messages['BattleAction'];

/** An action of a unit in a battle, as the player asks for it and as the server tells of it. */
export abstract class BattleActionReq {
  abstract getType(): number;
  /** Names the action's cooldown; "" for none. */
  getCDKey(): string {
    return '';
  }
  /** Names the action among those that run by themselves; "" if it can't. */
  getAutoKey(): string {
    // A class that overrides only getCDKey uses the same string for both keys: a skill in slot 2
    // gives "skill.2" twice.
    return this.getCDKey();
  }
  isEqual(other: Maybe<BattleActionReq>): boolean {
    // A null `other` gives undefined, which equals no type number. Only types are compared, so a
    // class whose fields make a difference has to override this.
    return other?.getType() === this.getType();
  }
  toJson(): BattleActionObj {
    return { type: this.getType() };
  }
  initFromObj(_obj: Maybe<BattleActionObj>): boolean {
    // Classes without fields inherit this, so they accept even a null message.
    return true;
  }
}

export class BattleActionMoveReq extends BattleActionReq {
  direction = 0;

  getType(): number {
    return Const.BATTLE_ACTION_MOVE;
  }
  override getCDKey(): string {
    return 'move';
  }
  override getAutoKey(): string {
    // Moves share the one cooldown "move", but each direction runs by itself under its own key,
    // such as "move.1" for direction 1.
    return `move.${this.direction}`;
  }
  override isEqual(other: Maybe<BattleActionReq>): boolean {
    return other instanceof BattleActionMoveReq && other.direction === this.direction;
  }
  override toJson(): BattleActionObj {
    return { ...super.toJson(), direction: this.direction };
  }
  override initFromObj(obj: Maybe<BattleActionObj>): boolean {
    // A refused message leaves the direction as it was.
    if (!obj) return refuse('BattleActionMoveReq:null _obj');
    this.direction = obj.direction ?? 0;
    return true;
  }
}

export class BattleActionSkillReq extends BattleActionReq {
  slot = 0;

  getType(): number {
    return Const.BATTLE_ACTION_SKILL;
  }
  override getCDKey(): string {
    return `skill.${this.slot}`;
  }
  override isEqual(other: Maybe<BattleActionReq>): boolean {
    return other instanceof BattleActionSkillReq && other.slot === this.slot;
  }
  override toJson(): BattleActionObj {
    return { ...super.toJson(), slot: this.slot };
  }
  override initFromObj(obj: Maybe<BattleActionObj>): boolean {
    if (!obj) return refuse('BattleActionSkillReq:null _obj');
    this.slot = obj.slot ?? 0;
    return true;
  }
}

export class BattleActionAttackReq extends BattleActionReq {
  getType(): number {
    return Const.BATTLE_ACTION_ATTACK;
  }
  override getCDKey(): string {
    return 'attack';
  }
}

export class BattleActionSwitchWeaponReq extends BattleActionReq {
  getType(): number {
    return Const.BATTLE_ACTION_SWITCH_WEAPON;
  }
}

/** Lets an action run by itself, or stops that. */
export class BattleActionSetAutoReq extends BattleActionReq {
  autoKey = '';
  open = false;

  getType(): number {
    return Const.BATTLE_ACTION_SET_AUTO;
  }
  override isEqual(other: Maybe<BattleActionReq>): boolean {
    // Switching a key on and switching it off are different actions, so both fields count.
    return other instanceof BattleActionSetAutoReq && other.autoKey === this.autoKey && other.open === this.open;
  }
  override toJson(): BattleActionObj {
    return { ...super.toJson(), autoKey: this.autoKey, open: this.open };
  }
  override initFromObj(obj: Maybe<BattleActionObj>): boolean {
    if (!obj) return refuse('BattleActionSetAutoReq:null _obj');
    this.autoKey = obj.autoKey ?? '';
    this.open = obj.open ?? false;
    return true;
  }
}

/** All throws are the same action, wherever they go. */
export class BattleActionThrowReq extends BattleActionReq {
  /**
   * Kept apart from throwPos because 0 is also a position: setThrowPos(0) gives true and 0,
   * setThrowPos(null) gives false and 0.
   */
  hasThrowPos = false;
  throwPos = 0;

  getType(): number {
    return Const.BATTLE_ACTION_THROW;
  }
  override getCDKey(): string {
    return 'throw';
  }
  setThrowPos(pos: number | null): void {
    this.hasThrowPos = pos !== null;
    this.throwPos = pos ?? 0;
  }
  override toJson(): BattleActionObj {
    return { ...super.toJson(), hasThrowPos: this.hasThrowPos, throwPos: this.throwPos };
  }
  override initFromObj(obj: Maybe<BattleActionObj>): boolean {
    // A null message is no failure here, unlike for moves and skills: it clears an earlier
    // position and still returns true.
    this.hasThrowPos = obj?.hasThrowPos ?? false;
    this.throwPos = obj?.throwPos ?? 0;
    return true;
  }
}

export class BattleActionSpecialWeaponReq extends BattleActionReq {
  getType(): number {
    return Const.BATTLE_ACTION_SPECIAL_WEAPON;
  }
  override getCDKey(): string {
    return 'special_weapon';
  }
}

/**
 * Built while the module loads, so it must stay below the classes it names: a class can't be read
 * before its declaration has run.
 */
const KINDS = new Map<number, new () => BattleActionReq>([
  [Const.BATTLE_ACTION_MOVE, BattleActionMoveReq],
  [Const.BATTLE_ACTION_ATTACK, BattleActionAttackReq],
  [Const.BATTLE_ACTION_SWITCH_WEAPON, BattleActionSwitchWeaponReq],
  [Const.BATTLE_ACTION_SKILL, BattleActionSkillReq],
  [Const.BATTLE_ACTION_SET_AUTO, BattleActionSetAutoReq],
  [Const.BATTLE_ACTION_THROW, BattleActionThrowReq],
  [Const.BATTLE_ACTION_SPECIAL_WEAPON, BattleActionSpecialWeaponReq],
]);

export function createBattleActionReqFromObj(obj: Maybe<BattleActionObj>): BattleActionReq | null {
  // A null message and an unknown type end in the same branch; for null the log says
  // "type:undefined".
  const Kind = obj && KINDS.get(obj.type);
  if (!Kind) {
    Log.error(`createBattleActionReqFronObj():invalid type:${obj?.type}`);
    return null;
  }
  const action = new Kind();
  // The result can be ignored: these classes refuse only null, and obj is known to be present by
  // now.
  action.initFromObj(obj);
  return action;
}

function refuse(why: string): false {
  Log.error(why);
  return false;
}
