/*
 * Keeps the two sides of a lobby and the seconds left before the battle. A message builds both
 * sides at once through initFromObj; later arrivals and departures go through addUnit and
 * removeUnit, which pass the work to the sides. Each side holds its units by idx plus an index
 * from role id to idx, and both tables must change together for role lookups to stay right.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoBattleField } from './InfoBattleField';
import { type BattleUnitStaticObj, InfoBattleUnitStatic } from './InfoBattleUnitStatic';

/** One side of a lobby. */
export class InfoBattleStubGroup {
  readonly allUnits = new Dictionary<number, InfoBattleUnitStatic>();
  /** Players only: role id -> unit. */
  readonly roles = new Dictionary<string, number>();

  initFromObj(objs: Maybe<BattleUnitStaticObj[]>): void {
    if (!objs) return Log.error('InfoBattleStubGroup.initFromObj():null _objs');
    this.allUnits.clear();
    this.roles.clear();
    // Units from a message go straight to enter, without the duplicate check of addUnit, so a
    // later unit with the same idx replaces the earlier one.
    for (const obj of objs) {
      const unit = new InfoBattleUnitStatic();
      unit.initFromObj(obj);
      this.enter(unit);
    }
  }
  addUnit(unit: Maybe<InfoBattleUnitStatic>): void {
    if (!unit) return Log.error('InfoBattleStubGroup.addUnit():null _unitInfo.');
    if (this.allUnits.get(unit.idx)) {
      return Log.error(`InfoBattleStubGroup.addUnit():unit with idx:${unit.idx} already existed.`);
    }
    this.enter(unit);
  }
  private enter(unit: InfoBattleUnitStatic): void {
    this.allUnits.set(unit.idx, unit);
    // A pet carries the role id of its owner, so without the type check it could take the owner's
    // place in roles.
    if (isRole(unit)) this.roles.set(unit.base.getRoleID()!, unit.idx);
  }
  removeUnit(idx: number): void {
    const unit = this.allUnits.get(idx);
    if (!unit) return;
    this.allUnits.remove(idx);
    const roleID = unit.base.getRoleID()!;
    // Example: a role enters as idx 3 and again as idx 8, so roles points to 8; removing 3 must
    // leave that entry alone.
    if (isRole(unit) && this.roles.get(roleID) === idx) this.roles.remove(roleID); // it may have come back
  }

  getRoleUnit(roleID: string): InfoBattleUnitStatic | null {
    const idx = this.roles.get(roleID);
    if (idx !== undefined) return this.allUnits.get(idx) ?? null;
    Log.error(`InfoBattleStubGroup.getRoleUnit():can't find role with id:${roleID}`);
    return null;
  }
  hasRole(roleID: string): boolean {
    // Compared with undefined and not by truth, because 0 is a possible idx.
    return this.roles.get(roleID) !== undefined;
  }
  countUnits(): number {
    return this.allUnits.keys.length;
  }
  countRoleUnits(): number {
    return this.roles.keys.length;
  }
}

const isRole = (unit: InfoBattleUnitStatic) => unit.getUnitType() === Const.BATTLE_UNIT_TYPE_ROLE;
const isGroup = (group: number) => group === Const.BATTLE_GROUP_1 || group === Const.BATTLE_GROUP_2;

/** A lobby, where the two sides of a battle gather. */
export class InfoBattleStub {
  private m_remainPrepareSeconds = 0;
  private m_battleFieldInfo: InfoBattleField | null = null;
  private m_groups = [new InfoBattleStubGroup(), new InfoBattleStubGroup()];

  initFromObj(obj: Maybe<Messages['BattleStub']>): void {
    if (!obj) return Log.error('InfoBattleStub:null _obj');
    this.m_remainPrepareSeconds = obj.remainPrepareSeconds;
    // A message without battle facts leaves the earlier ones in place.
    if (obj.battleFieldInfo) {
      this.m_battleFieldInfo = new InfoBattleField();
      this.m_battleFieldInfo.initFromObj(obj.battleFieldInfo);
    }
    // The group constants index this array directly, so the order of the two sides matters. Both
    // are new objects after each message, and a group fetched earlier through getGroup is no
    // longer updated.
    this.m_groups = [obj.group1, obj.group2].map(units => {
      const group = new InfoBattleStubGroup();
      if (units) group.initFromObj(units);
      return group;
    });
  }
  getBattleFieldInfo(): InfoBattleField | null {
    return this.m_battleFieldInfo;
  }

  getGroup(groupID: number): InfoBattleStubGroup | null {
    if (isGroup(groupID)) return this.m_groups[groupID];
    Log.error(`InfoBattleStub.getGroup():invalid groupID:${groupID}`);
    return null;
  }
  getGroupIDWithRoleID(roleID: string): number {
    // The array index doubles as the group id; -1 for a role on neither side becomes
    // BATTLE_GROUP_NONE.
    const groupID = this.m_groups.findIndex(group => group.hasRole(roleID));
    return groupID < 0 ? Const.BATTLE_GROUP_NONE : groupID;
  }
  addUnit(unit: Maybe<InfoBattleUnitStatic>, group: number): void {
    if (!unit) return Log.error('InfoBattleStub.addUnit():null _unitInfo.');
    if (!isGroup(group)) return Log.error(`InfoBattleStub.addUnit():invalid _group:${group}`);
    this.m_groups[group].addUnit(unit);
  }
  removeUnit(idx: number): void {
    // The caller need not know the side: a group without this idx ignores the call silently.
    for (const group of this.m_groups) group.removeUnit(idx);
  }

  getRemainPrepareSeconds(): number {
    return this.m_remainPrepareSeconds;
  }
  setRemainPrepareSeconds(seconds: number): void {
    this.m_remainPrepareSeconds = seconds;
  }
  updateRemainPrepareSeconds(delta: number): void {
    // A negative delta counts down and stops at 0: 2 seconds left with a delta of -3 gives 0.
    this.m_remainPrepareSeconds = Math.max(0, this.m_remainPrepareSeconds + delta);
  }
}
