import { randomUUID } from 'node:crypto';
import {
  BATTLE_ACTION_SET_AUTO,
  BATTLE_ATTACK_MASK_BUFF,
  BATTLE_ATTACK_MASK_CRIT,
  BATTLE_ATTACK_MASK_HIT,
  BATTLE_GROUP_1,
  BATTLE_GROUP_2,
  BATTLE_GROUP_NONE,
  BATTLE_PROPERTY_ATK,
  BATTLE_PROPERTY_ATK_RAG,
  BATTLE_PROPERTY_MAX_HP,
  BATTLE_UNIT_TYPE_PET,
  EQUIP_SLOT_MAIN_WEAPON,
  EQUIP_SLOT_SUB_WEAPON,
  PROPERTY_CRIT_RES,
  PROPERTY_DEF,
  PROPERTY_DISPLAY_ADD_ATK,
  PROPERTY_DISPLAY_HER,
  PROPERTY_DISPLAY_HID,
  PROPERTY_DISPLAY_MEL_RES,
  PROPERTY_DISPLAY_RAG_RES,
  PROPERTY_DISPLAY_SIGHT,
  PROPERTY_MIS,
} from 'g2/define/constants';
import { need, Refusal } from '../world';
import { actionKey, autoActionsOf, deedOf, WALKS } from './deeds';
import type { Action, Fighter } from './Fighter';

/** How long an order waits until the fighter is free. */
const WISH_SECONDS = 3;

/** An event as the client reads it, without its time. */
export interface FightEvent {
  EventType: string;
  [member: string]: unknown;
}

/**
 * The percentage by which a blow hits more often: sharp eyes aim farther, hidden fighters are hard to see, steps are
 * heard.
 */
const notice = (by: Fighter, target: Fighter): number =>
  by.isShooter
    ? by.property(PROPERTY_DISPLAY_SIGHT) - target.property(PROPERTY_DISPLAY_HID)
    : -target.property(PROPERTY_DISPLAY_HER);

/**
 * A battle on its line: places, actions under way, hits. Time goes on with `pass`, and every event is told at once.
 * Events for a single player go to that player's listener alone.
 */
export class Fight {
  readonly id = randomUUID();
  readonly radius = 5;
  seconds = 0;
  /** Set at the end; `BATTLE_GROUP_NONE` when time has run out. */
  winner: number | null = null;
  /**
   * For a fight against more and more monsters: the next ones, when all on the second side have been beaten this many
   * times.
   */
  nextWave: ((beaten: number) => Fighter[]) | null = null;
  beatenWaves = 0;
  /** The time at which the last wave was beaten. */
  beatenAt = 0;
  /**
   * A beginner. Everybody else stands still until the beginner hits automatically, because nobody learns under blows.
   */
  learner: Fighter | null = null;
  private lastID = 0;
  private laid: { id: number; configID: number; pos: number[]; until: number; by: Fighter; damage: number }[] = [];

  constructor(
    readonly fighters: Fighter[],
    readonly maxSeconds: number,
    private readonly tell: (event: FightEvent & { Time: number }, only?: Fighter) => void,
    /** Server time in milliseconds at which this many seconds of the fight will have passed. */
    readonly endOf: (seconds: number) => number,
    private readonly random: () => number = Math.random,
  ) {}

  private say(event: FightEvent, only?: Fighter): void {
    this.tell({ ...event, Time: this.seconds }, only);
  }

  // Time

  pass(seconds: number): void {
    if (this.winner !== null) return;
    this.seconds = Math.min(this.seconds + seconds, this.maxSeconds);
    this.endEffects();
    for (const fighter of this.fighters) if (fighter.alive && !this.standsStill(fighter)) this.goOn(fighter);
    this.judge();
  }
  private standsStill(fighter: Fighter): boolean {
    return !!this.learner && fighter !== this.learner;
  }
  private goOn(fighter: Fighter): void {
    const { pending } = fighter;
    if (pending && pending.due <= this.seconds) this.finish(fighter, pending.action);
    if (fighter.pending || !fighter.alive) return;
    const { wish } = fighter;
    const isPossible = (action: Action) => !this.refusal(fighter, action);
    const isWorthwhile = (action: Action) => deedOf(fighter, action).isWorthwhile?.(this, fighter) ?? true;
    const wanted = wish && this.seconds < wish.until && isPossible(wish.action) ? wish.action : null;
    const action = wanted ?? autoActionsOf(fighter).filter(isPossible).find(isWorthwhile);
    if (action) this.begin(fighter, action);
  }
  private judge(): void {
    const stands = (group: number) =>
      this.fighters.some(
        ({ alive, group: own, data }) => alive && own === group && data.base?.type !== BATTLE_UNIT_TYPE_PET,
      );
    const [first, second] = [stands(BATTLE_GROUP_1), stands(BATTLE_GROUP_2)];
    if (first && second && this.seconds < this.maxSeconds) return;
    if (first && !second && this.nextWave && this.seconds < this.maxSeconds) {
      this.beatenAt = this.seconds;
      for (const fighter of this.nextWave(++this.beatenWaves)) this.join(fighter);
      return;
    }
    this.winner = first === second ? BATTLE_GROUP_NONE : first ? BATTLE_GROUP_1 : BATTLE_GROUP_2;
    this.say({ EventType: 'end' });
  }

  // Actions

  /** Begins a player's action, or throws a refusal with the reason. */
  act(fighter: Fighter, action: Action): void {
    need(this.winner === null && fighter.alive);
    // This needs no time: it neither waits for the action under way nor ends it.
    if (action.type === BATTLE_ACTION_SET_AUTO) return this.setAuto(fighter, action.autoKey ?? '', !!action.open);
    const refusal = this.refusal(fighter, action);
    if (refusal) throw refusal;
    // A fighter with automatic actions is hardly ever free: the order comes next.
    if (fighter.pending) fighter.wish = { action, until: this.seconds + WISH_SECONDS };
    else this.begin(fighter, action);
  }
  private refusal(fighter: Fighter, action: Action): Refusal | null {
    try {
      const deed = deedOf(fighter, action);
      const isReady = (fighter.cooldowns.get(actionKey(action)) ?? 0) <= this.seconds;
      need(isReady && (!deed.rests || fighter.restUntil <= this.seconds), 'ERR_BATTLE_SKILL_CD');
      deed.check?.(this, fighter);
      return null;
    } catch (error) {
      if (error instanceof Refusal) return error;
      throw error;
    }
  }
  private begin(fighter: Fighter, action: Action): void {
    const { wait } = deedOf(fighter, action);
    if (action === fighter.wish?.action) fighter.wish = null;
    fighter.pending = { action, since: this.seconds, due: this.seconds + wait };
    this.say({ EventType: 'action_pending', UnitIdx: fighter.idx, Action: action, PendingActionMaxTime: wait });
    if (!wait) this.finish(fighter, action);
  }
  /** Effects come first: a client checks its buttons again with every event except the end. */
  private finish(fighter: Fighter, action: Action): void {
    const deed = deedOf(fighter, action);
    fighter.pending = null;
    const refusal = this.refusal(fighter, action);
    deed.spend?.();
    if (!refusal) deed.run(this, fighter);
    const until = refusal ? 0 : this.seconds + deed.cooldown;
    if (until > this.seconds) fighter.cooldowns.set(actionKey(action), until);
    if (deed.rest) fighter.restUntil = this.seconds + deed.rest;
    const end = until > this.seconds ? this.endOf(until) : 0;
    this.say({
      EventType: 'action_done',
      UnitIdx: fighter.idx,
      Action: action,
      CDExpireTimeS: Math.floor(end / 1000),
      CDExpireTimeMS: end % 1000,
      CDMax: deed.cooldown,
      RaiseGlobalCD: !!deed.rest,
      ErrorCode: refusal?.code ?? 0,
    });
  }

  // Places

  enemiesOf(fighter: Fighter): Fighter[] {
    return this.fighters.filter(({ alive, group }) => alive && group !== fighter.group);
  }
  friendsOf(fighter: Fighter): Fighter[] {
    return this.fighters.filter(({ alive, group }) => alive && group === fighter.group);
  }
  /** Enemies ahead, the nearest first. */
  inReach(fighter: Fighter, reach = fighter.property(BATTLE_PROPERTY_ATK_RAG)): Fighter[] {
    const away = ({ pos }: Fighter) => (pos - fighter.pos) * fighter.ahead;
    return this.enemiesOf(fighter)
      .filter(enemy => away(enemy) >= 0 && away(enemy) <= reach)
      .sort((a, b) => away(a) - away(b));
  }

  // Effects of actions

  move(fighter: Fighter, to: number): void {
    const from = fighter.pos;
    fighter.pos = to;
    this.say({ EventType: 'unit_move', UnitIdx: fighter.idx, FromPosID: from, DestPosID: to });
  }
  hit(by: Fighter, targets: Fighter[], factor = 1, { isThrown = false } = {}): void {
    const blows = targets.map(target => ({ target, ...this.blow(by, target, factor, isThrown) }));
    this.strike(by, blows);
  }
  private blow(by: Fighter, target: Fighter, factor: number, isThrown: boolean) {
    const { hit, crit } = by.aim(isThrown);
    const odds = (hit - target.property(PROPERTY_MIS)) / 10000 + notice(by, target) / 100;
    if (this.random() >= odds) return { damage: 0, flags: 0 };
    const isCritical = this.random() < (crit - target.property(PROPERTY_CRIT_RES)) / 10000;
    const resistance = target.property(by.isShooter ? PROPERTY_DISPLAY_RAG_RES : PROPERTY_DISPLAY_MEL_RES);
    const part = factor * (1 + (by.strength - resistance) / 10000);
    const force = by.property(BATTLE_PROPERTY_ATK) * part * (0.9 + this.random() * 0.2) * (isCritical ? 1.5 : 1);
    const added = by.property(PROPERTY_DISPLAY_ADD_ATK);
    const damage = Math.max(1, Math.round(force + added - target.property(PROPERTY_DEF)));
    return { damage, flags: BATTLE_ATTACK_MASK_HIT | (isCritical ? BATTLE_ATTACK_MASK_CRIT : 0) };
  }
  private strike(by: Fighter, blows: { target: Fighter; damage: number; flags: number }[]): void {
    const real = blows.map(({ target, damage }) => Math.min(damage, target.hp));
    for (const [i, { target }] of blows.entries()) {
      target.hp -= real[i];
      target.done.bear += real[i];
      by.done.cause += real[i];
    }
    this.say({
      EventType: 'attack',
      UnitIdx: by.idx,
      Targets: blows.map(({ target }) => target.idx),
      Flgs: blows.map(({ flags }) => flags),
      Damages: blows.map(({ damage }) => damage),
      RealDamages: real.map(damage => -damage),
    });
    for (const { target } of blows) if (target.alive && target.hp <= 0) this.kill(target);
  }
  private kill(fighter: Fighter): void {
    fighter.alive = false;
    fighter.pending = null;
    this.say({ EventType: 'unit_dead', UnitIdx: fighter.idx });
  }
  revive(fighter: Fighter, hp: number, pos: number): void {
    Object.assign(fighter, { alive: true, hp, pos });
    this.say({ EventType: 'unit_revive', UnitIdx: fighter.idx, PosID: pos, HP: hp });
  }
  heal(by: Fighter, targets: Fighter[], amount: number): void {
    const real = targets.map(target => Math.min(amount, target.property(BATTLE_PROPERTY_MAX_HP) - target.hp));
    for (const [i, target] of targets.entries()) {
      target.hp += real[i];
      by.done.heal += real[i];
    }
    const Heals = targets.map(() => amount);
    this.say({ EventType: 'heal', Targets: targets.map(({ idx }) => idx), Heals, RealHeals: real });
  }
  eat(fighter: Fighter, amount: number): void {
    const OldHug = fighter.hug;
    fighter.hug = Math.max(0, OldHug - amount);
    this.say({ EventType: 'hug_update', UnitIdx: fighter.idx, OldHug, NewHug: fighter.hug });
  }
  /** Takes ammunition. Monsters never run out of it. */
  shoot(fighter: Fighter, attacks: number): void {
    const { Ammo = 0, AmmoCost = 0 } = fighter.weapon ?? {};
    if (fighter.role && Ammo) this.use(fighter, Ammo, AmmoCost * attacks);
  }
  use(fighter: Fighter, item: number, count: number): void {
    fighter.items.set(item, fighter.countItem(item) - count);
    fighter.used.set(item, (fighter.used.get(item) ?? 0) + count);
    this.say({ EventType: 'unit_item_consume', UnitIdx: fighter.idx, ItemCfgIDs: [item], ItemConsumes: [count] });
  }
  switchWeapon(fighter: Fighter): void {
    const isMain = fighter.selectWeapon === EQUIP_SLOT_MAIN_WEAPON;
    fighter.selectWeapon = isMain ? EQUIP_SLOT_SUB_WEAPON : EQUIP_SLOT_MAIN_WEAPON;
    this.say({ EventType: 'unit_weapon_switch', UnitIdx: fighter.idx, SelectWeapon: fighter.selectWeapon });
  }
  /** Makes an action automatic, or no longer. Only one direction of walking can be. */
  setAuto(fighter: Fighter, key: string, open: boolean): void {
    if (fighter === this.learner && key === 'attack' && open) this.learner = null;
    const changes: Record<string, boolean> = { [key]: open };
    if (open && WALKS.includes(key)) {
      for (const other of WALKS) if (other !== key && fighter.autoActions.has(other)) changes[other] = false;
    }
    for (const [each, goesOn] of Object.entries(changes)) {
      if (goesOn) fighter.autoActions.add(each);
      else fighter.autoActions.delete(each);
    }
    this.say({ EventType: 'action_auto_update', UnitIdx: fighter.idx, Changes: changes });
  }
  useSpecialWeapon(fighter: Fighter): void {
    fighter.specialWeaponUsed = true;
    const SpecialWeaponCfgID = fighter.data.selectSpecialWeapon;
    this.say({ EventType: 'special_weapon_use', UnitIdx: fighter.idx, SpecialWeaponCfgID });
  }
  capture(by: Fighter, creature: Fighter): void {
    const UnitCfgID = creature.data.base?.int32A ?? 0;
    by.petCaptures.push(UnitCfgID);
    this.say({ EventType: 'pet_capture', UnitIdx: by.idx, UnitCfgID });
    this.kill(creature);
  }
  join(fighter: Fighter): void {
    this.fighters.push(fighter);
    this.say({ EventType: 'new_unit', Unit: fighter.message(this.seconds, null, this.endOf) });
  }

  // Effects, on fighters and on the ground

  /** Puts an effect on fighters. Some resist. */
  affect(targets: Fighter[], configID: number, seconds: number, odds = 1): void {
    const touched = targets.filter(target => {
      if (this.random() < odds) return true;
      this.say({ EventType: 'unit_resist', UnitIdx: target.idx });
      return false;
    });
    if (!touched.length) return;
    const effects = touched.map(() => ({ id: ++this.lastID, configID, until: this.seconds + seconds }));
    for (const [i, target] of touched.entries()) target.effects.push(effects[i]);
    this.say({
      EventType: 'buff_add',
      Targets: touched.map(({ idx }) => idx),
      BuffIDs: effects.map(({ id }) => id),
      BuffCfgIDs: effects.map(() => configID),
    });
  }
  /** Lays something on the ground that hurts everybody there when the time is over. */
  lay(by: Fighter, configID: number, pos: number[], seconds: number, damage: number): void {
    const id = ++this.lastID;
    this.laid.push({ id, configID, pos, until: this.seconds + seconds, by, damage });
    this.say({ EventType: 'pos_effect_create', PosEffectPB: { id, configID, pos } });
  }
  /** Only the thrower sees the whole place of the throw. */
  showThrow(by: Fighter, Poss: number[], PosMode: number): void {
    this.say({ EventType: 'throw_pos', Poss, PosMode }, by);
  }
  private endEffects(): void {
    const isOver = ({ until }: { until: number }) => until <= this.seconds;
    const BuffIDs = this.fighters.flatMap(({ effects }) => effects.filter(isOver).map(({ id }) => id));
    for (const { effects } of this.fighters)
      effects.splice(0, effects.length, ...effects.filter(each => !isOver(each)));
    if (BuffIDs.length) this.say({ EventType: 'buff_remove', BuffIDs });
    for (const { id, pos, by, damage } of this.laid.filter(isOver)) {
      this.say({ EventType: 'pos_effect_delete', ID: id });
      const caught = this.enemiesOf(by).filter(enemy => pos.includes(enemy.pos));
      const flags = BATTLE_ATTACK_MASK_HIT | BATTLE_ATTACK_MASK_BUFF;
      if (caught.length)
        this.strike(
          by,
          caught.map(target => ({ target, damage, flags })),
        );
    }
    this.laid = this.laid.filter(each => !isOver(each));
  }

  /** The effects on the ground, for a player who enters now. */
  effects() {
    return {
      buffs: this.fighters.flatMap(({ idx, effects }) =>
        effects.map(({ id, configID }) => ({ buffID: id, buffCfgID: configID, unitIdx: idx })),
      ),
      posEffects: this.laid.map(({ id, configID, pos }) => ({ id, configID, pos })),
    };
  }
}
