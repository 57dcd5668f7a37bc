/*
 * Keeps the state of one battle and files the same unit objects in several tables: by index, by
 * role, by side, among the living and by place. initFromObj fills them from a full message, first
 * units, then buffs, then effects on places; later changes come through the methods that add,
 * remove, kill and revive. The tables don't watch the units, so a change to a unit's life or
 * position has to be matched in the tables that depend on it. Death takes a unit out of the alive
 * tables only.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoBattleBuff } from './InfoBattleBuff';
import { InfoBattleField } from './InfoBattleField';
import { InfoBattlePosEffect } from './InfoBattlePosEffect';
import { InfoBattleUnit } from './InfoBattleUnit';

type Units = Dictionary<number, InfoBattleUnit>;

/** One place of the line, with everything on it. */
interface Place {
  /** The units here. The dead stay where they fell. */
  units?: Units;
  /** Picture -> how many effects show it here. */
  posEffects?: Dictionary<string, number>;
}

/**
 * One shared answer for all places without units. Anything written into it would show up at every
 * such place.
 */
const NO_UNITS: Units = new Dictionary();

/** One side of a battle. */
export class InfoBattleGroup {
  private readonly m_aliveUnits: Units = new Dictionary();

  addUnit(unit: Maybe<InfoBattleUnit>): void {
    if (!unit) return Log.error('InfoBattleGroup.addUnit():null _unitInfo');
    // A dead unit is ignored, not removed: an entry that is already there goes only through
    // deleteAlive.
    if (unit.alive) this.addAlive(unit);
  }
  addAlive(unit: InfoBattleUnit): void {
    this.m_aliveUnits.set(unit.getUnitIdx(), unit);
  }
  deleteAlive(unitIdx: number): void {
    this.m_aliveUnits.remove(unitIdx);
  }
  getAliveUnits(): readonly InfoBattleUnit[] {
    return this.m_aliveUnits.values;
  }
}

/** A battle that is going on, as told by the servers. Only the battle player changes it. */
export class InfoBattle {
  private readonly m_battleFieldInfo = new InfoBattleField();
  private m_elapseSeconds = 0;
  /** All units of the battle: the dead stay, too. */
  private readonly m_unitIdxTable: Units = new Dictionary();
  /** Players only, without their pets. */
  private readonly m_roleTable = new Dictionary<string, InfoBattleUnit>();
  /**
   * The group ID is the index into this list, so only 0 and 1 have a group; getGroup answers null
   * for other IDs.
   */
  private readonly m_groups = [new InfoBattleGroup(), new InfoBattleGroup()];
  private readonly m_aliveTable: Units = new Dictionary();
  /**
   * Entries are made on demand by makesurePosOBJ, so a place that nothing has touched has none.
   */
  private readonly m_posTable = new Dictionary<number, Place>();
  private readonly m_buffTable = new Dictionary<number, InfoBattleBuff>();
  private readonly m_posEffectTable = new Dictionary<number, InfoBattlePosEffect>();

  initFromObj(obj: Maybe<Messages['Battle']>): void {
    if (!obj) return Log.error('InfoBattle.initFromObj():null _pb');
    this.m_battleFieldInfo.initFromObj(obj.battleFieldInfo);
    this.m_elapseSeconds = obj.elapseSeconds;
    for (const unitObj of obj.units) {
      const unit = new InfoBattleUnit();
      unit.initFromObj(unitObj);
      // Filing by index first leaves one object per unit before the other tables are filled.
      // addUnit then finds that very object as `former` and skips the steps for a replacement.
      this.m_unitIdxTable.set(unit.getUnitIdx(), unit);
    }
    // A unit that was told twice has its last data in its first place.
    for (const unit of this.m_unitIdxTable.values) this.addUnit(unit);
    // Buffs have to follow the units, because addBuff hands each one to its unit and logs an error
    // if there is none.
    for (const buffObj of obj.buffs ?? []) {
      const buff = new InfoBattleBuff();
      buff.initFromObj(buffObj);
      this.addBuff(buff);
    }
    for (const effectObj of obj.posEffects ?? []) {
      const effect = new InfoBattlePosEffect();
      effect.initFromObj(effectObj);
      this.addPosEffect(effect);
    }
  }

  getBattleFieldInfo(): InfoBattleField {
    return this.m_battleFieldInfo;
  }
  getElapseSeconds(): number {
    return this.m_elapseSeconds;
  }
  setElapseSeconds(seconds: number): void {
    this.m_elapseSeconds = seconds;
  }
  getMaxPos(): number {
    return this.m_battleFieldInfo.radius;
  }
  getMinPos(): number {
    // With a radius of 5 the places run from -5 to 5.
    return -this.m_battleFieldInfo.radius;
  }
  /** The viewer's own side stands on the left. */
  getBattlePlayerShowDirection(myID: string): number {
    // A viewer who has no unit in the battle gives undefined here and so gets the left-to-right
    // view.
    return this.getRoleUnitInfo(myID)?.getGroupID() === Const.BATTLE_GROUP_2
      ? Const.BATTLE_PLAYER_SHOW_DIRECTION_RIGHT_LEFT
      : Const.BATTLE_PLAYER_SHOW_DIRECTION_LEFT_RIGHT;
  }
  /** Do players fight players? */
  isBattlePVP(): boolean {
    return [
      Const.BATTLE_TYPE_PVP,
      Const.BATTLE_TYPE_QC,
      Const.BATTLE_TYPE_TB_STRONGHOLD,
      Const.BATTLE_TYPE_TB_WILD_TEAM,
    ].some(type => type === this.m_battleFieldInfo.battleType);
  }

  // Units

  /** Adds a unit. Known ones are replaced and keep their effects. */
  addUnit(unit: Maybe<InfoBattleUnit>): void {
    if (!unit) return Log.error('InfoBattle.addUnit():null _unitInfo');
    const { base, idx } = unit.getStaticDataInfo();
    const former = this.getUnitByUnitIdx(idx);
    if (former && former !== unit) {
      // Places are keyed by unit index, so at the same place the new object just overwrites the
      // former one. At another place the old entry has to go, or the unit would stand twice: for a
      // change from 2 to 4 it leaves place 2 here and is filed at 4 below.
      if (former.getPosID() !== unit.getPosID()) this.removePosTable(former, former.getPosID());
      // Has to run before the new object enters m_unitIdxTable: setUnitDead looks the unit up by
      // index, so it still reaches the former one and clears it from its group and the alive
      // table. The lines below only add living units and would leave those entries standing.
      if (!unit.alive) this.setUnitDead(idx);
    }
    // The buffs are also held in m_buffTable, so a replacement gets them back from there, and so
    // does a unit that arrives later than its buff.
    for (const buff of this.m_buffTable.values) if (buff.getUnitIdx() === idx) unit.addBuff(buff);
    this.m_unitIdxTable.set(idx, unit);
    if (base.type === Const.BATTLE_UNIT_TYPE_ROLE) this.m_roleTable.set(base.getRoleID()!, unit);
    this.getGroup(unit.getGroupID())?.addUnit(unit);
    this.setPosTable(unit, unit.getPosID());
    if (unit.alive) this.m_aliveTable.set(idx, unit);
  }
  getRoleUnitInfo(roleID: string): InfoBattleUnit | null {
    return this.m_roleTable.get(roleID) ?? null;
  }
  getAllUnits(): readonly InfoBattleUnit[] {
    return this.m_unitIdxTable.values;
  }
  getAliveUnits(): readonly InfoBattleUnit[] {
    return this.m_aliveTable.values;
  }
  getUnitByUnitIdx(unitIdx: number): InfoBattleUnit | null {
    return this.m_unitIdxTable.get(unitIdx) ?? null;
  }
  getGroup(groupID: number): InfoBattleGroup | null {
    return this.m_groups[groupID] ?? null;
  }
  /**
   * Logs a failed lookup under the name of the calling method; getUnitByUnitIdx does the same
   * lookup silently.
   */
  private find(asker: string, unitIdx: number): InfoBattleUnit | null {
    const unit = this.getUnitByUnitIdx(unitIdx);
    if (!unit) Log.error(`InfoBattle.${asker}():can't find unit info with idx:${unitIdx}`);
    return unit;
  }

  setUnitDead(unitIdx: number): void {
    const unit = this.find('setUnitDead', unitIdx);
    if (!unit) return;
    // The unit stays in m_unitIdxTable, where unitRevive looks for it, and in the table of its
    // place.
    unit.setAlive(false);
    this.getGroup(unit.getGroupID())?.deleteAlive(unitIdx);
    this.m_aliveTable.remove(unitIdx);
  }
  /** The caller files the unit at its new place. */
  unitRevive(unitIdx: number, posID: number, hp: number): void {
    const unit = this.find('unitRevive', unitIdx);
    if (!unit) return;
    unit.hp = hp;
    // This overwrites the position under which m_posTable still holds the unit. A caller that
    // needs the old one for removePosTable must read it before calling unitRevive.
    unit.setPosID(posID);
    this.m_aliveTable.set(unitIdx, unit);
    // The group's addUnit would test unit.alive, which is raised only in the next step, so the
    // unit is filed directly.
    this.getGroup(unit.getGroupID())?.addAlive(unit);
    unit.setAlive(true);
  }

  // Places

  makesurePosOBJ(pos: number): Place {
    const place = this.m_posTable.get(pos) ?? {};
    this.m_posTable.set(pos, place);
    return place;
  }
  setPosTable(unit: InfoBattleUnit, pos: number): void {
    const place = this.makesurePosOBJ(pos);
    place.units ??= new Dictionary();
    place.units.set(unit.getUnitIdx(), unit);
  }
  removePosTable(unit: InfoBattleUnit, pos: number): void {
    // The place is passed in rather than read from the unit, so this also works once the unit has
    // a new position.
    this.m_posTable.get(pos)?.units?.remove(unit.getUnitIdx());
  }
  /** For reading only. */
  getUnitsAtPos(pos: number): Units {
    return this.m_posTable.get(pos)?.units ?? NO_UNITS;
  }
  getFirstUnitAtPos(group: number, posID: number): InfoBattleUnit | null {
    // The dead can be found too, since they stay in the table of their place.
    return this.getUnitsAtPos(posID).values.find(unit => unit.getGroupID() === group) ?? null;
  }
  listUnitsAtPosWithGroup(pos: number, groupID: number): InfoBattleUnit[] | null {
    const units = this.getUnitsAtPos(pos).values.filter(unit => unit.getGroupID() === groupID);
    // Null, never an empty list, when the group has nobody here. Dead units are included.
    return units.length ? units : null;
  }

  // Effects on places

  addPosEffect(posEffect: Maybe<InfoBattlePosEffect>): void {
    if (!posEffect) return Log.error('InfoBattle.addPosEffect():null _posEffectInfo');
    this.m_posEffectTable.set(posEffect.id, posEffect);
    this.setPosTableEffect(posEffect);
  }
  removePosEffect(id: number): void {
    const posEffect = this.m_posEffectTable.get(id);
    if (!posEffect) return Log.error(`InfoBattle.removePosEffect():can't find pos effect with id:${id}`);
    this.m_posEffectTable.remove(id);
    this.unsetPosTableEffect(posEffect);
  }
  setPosTableEffect(posEffect: InfoBattlePosEffect): void {
    this.countPosEffect(posEffect, 1);
  }
  unsetPosTableEffect(posEffect: InfoBattlePosEffect): void {
    this.countPosEffect(posEffect, -1);
  }
  /**
   * Changes the counter of the effect's picture by dt at each of its places: an effect on 1, 2 and
   * 3 raises three counters by 1, and its removal lowers them again, provided that its pos list is
   * still the same. Without a config row nothing is counted in either direction.
   */
  private countPosEffect({ configID, pos }: InfoBattlePosEffect, dt: number): void {
    const row = G2DataMgr.inst().lookupBattlePosEffect(configID);
    if (!row) return Log.error(`InfoBattle:can't find pos effect config with id:${configID}`);
    for (const posID of pos ?? []) this.updatePosTableEffect(posID, row.Display, dt);
  }
  updatePosTableEffect(posID: number, display: string, dt: number): void {
    const place = this.makesurePosOBJ(posID);
    place.posEffects ??= new Dictionary();
    // Effects can share a picture. Two at one place count 2; removing one leaves 1 and the picture
    // stays, removing the other gives 0 and drops it. Counts of 0 or less are never stored.
    const count = (place.posEffects.get(display) ?? 0) + dt;
    if (count > 0) place.posEffects.set(display, count);
    else place.posEffects.remove(display);
  }
  /** The pictures at a place; null if there never was one. */
  getPosEffectDisplayByPosID(posID: number): readonly string[] | null {
    // Once the last effect has gone, the list is empty rather than null.
    return this.m_posTable.get(posID)?.posEffects?.keys ?? null;
  }

  // Effects on units

  addBuff(buff: Maybe<InfoBattleBuff>): void {
    if (!buff) return Log.error('InfoBattle.addBuff():null _buffInfo');
    // Stored before the unit is looked up, so a buff with an unknown unit is logged but kept, and
    // addUnit can hand it over later.
    this.m_buffTable.set(buff.getBuffID(), buff);
    this.find('addBuff', buff.getUnitIdx())?.addBuff(buff);
  }
  getBuff(buffID: number): InfoBattleBuff | null {
    return this.m_buffTable.get(buffID) ?? null;
  }
  removeBuff(buffID: Maybe<number>): InfoBattleBuff | null {
    // The loose comparison catches undefined as well as null, while a buff ID of 0 is still looked
    // up.
    const buff = buffID == null ? null : this.getBuff(buffID);
    if (!buff) {
      Log.error(`InfoBattle.removeBuff():can't find buff with id:${buffID}`);
      return null;
    }
    const unit = this.find('removeBuff', buff.getUnitIdx());
    // Without its unit the buff stays in m_buffTable, and the answer is null although the ID was
    // known.
    if (!unit) return null;
    unit.removeBuff(buff);
    this.m_buffTable.remove(buff.getBuffID());
    return buff;
  }

  /** For the developer console. */
  reportPosTable(): string {
    const line = (place: Place) => {
      const names = place.units?.values.map(unit => unit.getStaticDataInfo().getName()) ?? [];
      // Keys and values of a Dictionary run in parallel, so index i pairs a picture with its
      // count.
      const effects = place.posEffects?.keys.map((display, i) => `${display}:${place.posEffects!.values[i]}`) ?? [];
      return `\tunits:${names.join(', ')}\n\tposEffects:${effects.join(', ')}\n\n`;
    };
    return this.m_posTable.keys.map((pos, i) => `#${pos}\n${line(this.m_posTable.values[i])}`).join('');
  }
}
