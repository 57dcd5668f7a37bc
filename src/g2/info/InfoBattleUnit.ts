/*
 * Keeps the changing state of one fighter beside its fixed facts and derives values from both. A
 * message fills it through initFromObj; afterwards the setters and the effect methods change it.
 * Weapon queries go from the selected slot to the item in the static data and on to its config
 * row, and battleProperty needs the resulting weapon type before it can apply the summed effects.
 * Items, throws and captures live in myData, so their methods must cope with units that have none.
 */
import { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';
import type { Row } from 'g2/data/rows';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { type BattleActionReq, createBattleActionReqFromObj } from './BattleActionReq';
import type { InfoBattleBuff } from './InfoBattleBuff';
import { InfoBattleUnitBuffProperties } from './InfoBattleUnitBuffProperties';
import { InfoBattleUnitMyData } from './InfoBattleUnitMyData';
import { InfoBattleUnitStatic } from './InfoBattleUnitStatic';

/** The present state of a fighter. Only the battle player changes it. */
export class InfoBattleUnit {
  hp = 0;
  alive = false;
  /** 0 or less for none. */
  partnerIdx = 0;
  /** Null for units of others. */
  myData: InfoBattleUnitMyData | null = null;
  private readonly m_staticData = new InfoBattleUnitStatic();
  private m_groupID = 0;
  private m_posID = 0;
  private m_hug = 0;
  private m_actionStatus = 0;
  private m_pendingAction: BattleActionReq | null = null;
  private m_pendingActionPassTime = 0;
  private m_pendingActionMaxTime = 0;
  private m_autoActions: Set<string> = new Set();
  private m_selectWeapon = 0;
  /**
   * Effects by their buffID. They come in through addBuff; initFromObj reads none from the
   * message.
   */
  private readonly m_buffTable = new Dictionary<number, InfoBattleBuff>();
  /** Condition -> number of effects that bring it. */
  private readonly m_buffConds = new Dictionary<number, number>();
  /**
   * Running sums, so a property is read without walking the effects. They stay right only if
   * whatever an effect added is later taken away with the same config row.
   */
  private readonly m_buffProperties = new InfoBattleUnitBuffProperties();

  initFromObj(obj: Maybe<Partial<Messages['BattleUnit']>>): void {
    if (!obj) return Log.error('InfoBattleUnit.initFromObj():null _obj');
    this.m_staticData.initFromObj(obj.staticData ?? {});
    this.m_groupID = obj.groupID ?? 0;
    this.m_posID = obj.posID ?? 0;
    this.hp = obj.hp ?? 0;
    this.m_hug = obj.hug ?? 0;
    this.m_actionStatus = obj.actionStatus ?? 0;
    this.m_pendingAction = obj.pendingAction ? createBattleActionReqFromObj(obj.pendingAction) : null;
    this.m_pendingActionPassTime = obj.pendingActionPassTime ?? 0;
    this.m_pendingActionMaxTime = obj.pendingActionMaxTime ?? 0;
    this.m_autoActions = Common.convertArray2Set(obj.autoActions);
    this.alive = obj.alive ?? false;
    this.m_selectWeapon = obj.selectWeapon ?? 0;
    this.partnerIdx = obj.partnerIdx ?? 0;
    // The message carries this part only for the viewer's own unit; a new object for another's
    // unit keeps myData null.
    if (!obj.myData) return;
    this.myData = new InfoBattleUnitMyData();
    this.myData.initFromObj(obj.myData);
  }

  getStaticDataInfo(): InfoBattleUnitStatic {
    return this.m_staticData;
  }
  getUnitIdx(): number {
    return this.m_staticData.idx;
  }
  getGroupID(): number {
    return this.m_groupID;
  }
  getPosID(): number {
    return this.m_posID;
  }
  setPosID(pos: number): void {
    this.m_posID = pos;
  }
  getAlive(): boolean {
    return this.alive;
  }
  setAlive(alive: boolean): void {
    this.alive = alive;
  }

  // Health and satiety

  getHP(): number {
    return this.hp;
  }
  /** Losses are negative. */
  updateHP(amount: number): void {
    // Added as it is, with no limit at 0 or at the maximum. The alive flag is separate and has to
    // be set through setAlive.
    this.hp += amount;
  }
  getHpRatio(): number {
    // The maximum includes effects and depends on the weapon in hand, so the ratio can change
    // while hp stays the same. A maximum of 0 or less is logged and gives 0 instead of a division
    // by zero.
    const max = this.battleProperty(Const.BATTLE_PROPERTY_MAX_HP);
    if (max > 0) return this.hp / max;
    Log.error(`InfoBattleUnit.getHpRatio():invalid maxHP:${max}`);
    return 0;
  }
  isHpFull(): boolean {
    // Uses >= because hp is not adjusted when the maximum falls, for instance when an effect that
    // raised it ends.
    return this.hp >= this.battleProperty(Const.BATTLE_PROPERTY_MAX_HP);
  }
  getHug(): number {
    return this.m_hug;
  }
  setHug(value: number): void {
    this.m_hug = value;
  }

  // The action under way, and those that run by themselves

  getActionStatus(): number {
    return this.m_actionStatus;
  }
  setActionStatus(status: number): void {
    this.m_actionStatus = status;
  }
  getPendingAction(): BattleActionReq | null {
    return this.m_pendingAction;
  }
  setPendingAction(action: BattleActionReq | null): void {
    this.m_pendingAction = action;
  }
  getPendingActionPassTime(): number {
    return this.m_pendingActionPassTime;
  }
  setPendingActionPassTime(seconds: number): void {
    this.m_pendingActionPassTime = seconds;
  }
  getPendingActionMaxTime(): number {
    return this.m_pendingActionMaxTime;
  }
  setPendingActionMaxTime(seconds: number): void {
    this.m_pendingActionMaxTime = seconds;
  }
  isActionAuto(autoKey: string): boolean {
    return this.m_autoActions.contain(autoKey);
  }
  setActionAuto(autoKey: string, open: boolean): void {
    if (open) this.m_autoActions.put(autoKey);
    else this.m_autoActions.remove(autoKey);
  }

  // Weapon and items

  /** The slot of the weapon in hand; 0 for bare hands. */
  getSelectWeapon(): number {
    return this.m_selectWeapon;
  }
  setSelectWeapon(slot: number): void {
    this.m_selectWeapon = slot;
  }
  getSelectWeaponCfgID(): number {
    // An empty or unknown slot gives 0, which the methods below take as bare hands.
    return this.m_staticData.getWeapon(this.m_selectWeapon);
  }
  getSelectedWeaponDurability(): number {
    return this.m_staticData.getWeaponDurability(this.m_selectWeapon);
  }
  getWeaponType(): number {
    const weapon = this.getSelectWeaponCfgID();
    // Bare hands, an item without a config row and a row without a weapon type all end up as
    // WEAPON_TYPE_BH.
    return (weapon && G2DataMgr.inst().lookupItemEquip(weapon)?.WeaponType) || Const.WEAPON_TYPE_BH;
  }
  /** Rounds for the weapon in hand; -1 if it needs none. */
  getAmmoCount(): number {
    const weapon = this.getSelectWeaponCfgID();
    if (!weapon) return -1;
    const row = G2DataMgr.inst().lookupItemEquip(weapon);
    // A row without Ammo means a weapon that needs no rounds, hence -1; 0 means that it needs them
    // and none are left. A missing row also gives 0, after the log below.
    if (row) return row.Ammo ? this.countItem(row.Ammo) : -1;
    Log.error(`InfoBattleUnit.getAmmoCount():can't find item equip config with id:${weapon}`);
    return 0;
  }
  countItem(itemCfgID: number): number {
    // An item that is not listed and a unit without myData both count as 0; only the second is
    // logged.
    return this.own('countItem')?.items.get(Const.getItemCfgIDBase(itemCfgID)) ?? 0;
  }
  consumeItem(itemCfgID: number, count: number): void {
    const items = this.own('consumeItem')?.items;
    // The count stops at 0: using 5 of 2 leaves 0.
    items?.set(itemCfgID, Math.max(0, (items.get(itemCfgID) ?? 0) - count));
  }
  countPetAvaliableSlot(): number {
    // Slots of the unit less the captures made in this battle, at least 0: 3 slots and 1 capture
    // leave 2. Without myData no capture is known, so the full number of slots comes back.
    return Math.max(0, this.m_staticData.petAvaliableSlot - (this.myData?.countPetCaptures() ?? 0));
  }

  // Throws and the special weapon

  getThrowCount(): number | null {
    // Null says that the count is unknown, as for units of others; 0 says that nothing has been
    // thrown.
    return this.own('getThrowCount')?.throwCount ?? null;
  }
  setThrowCount(count: number): void {
    const own = this.own('setThrowCount');
    if (own) own.throwCount = count;
  }
  getRemainThrowCount(): number {
    const { throwItemCfgID, throwMaxCount } = this.m_staticData;
    // Reads myData directly and not through own, so asking about another's unit gives 0 without a
    // log. With a maximum of 3 and 1 throw made, 2 remain; without a throw item it is 0.
    return this.myData && throwItemCfgID > 0 ? Math.max(0, throwMaxCount - this.myData.throwCount) : 0;
  }
  setSpecialWeaponUsed(): void {
    const own = this.own('setSpecialWeaponUsed');
    if (own) own.specialWeaponUsed = true;
  }

  // Effects

  addBuff(buff: Maybe<InfoBattleBuff>): void {
    // A null buff or a missing config row is logged by rowOf, and the method stops before it
    // touches a table, so the sums never hold half an effect.
    const row = this.rowOf('addBuff', buff);
    if (!buff || !row) return;
    this.m_buffTable.set(buff.getBuffID(), buff);
    this.updateBuffPropertiesWithCfg(row, 1);
    this.updateBuffCondWithCfg(row, 1);
  }
  removeBuff(buff: Maybe<InfoBattleBuff>): void {
    const row = this.rowOf('removeBuff', buff);
    if (!buff || !row) return;
    // Mirrors addBuff with the sign turned, which cancels what the same row added.
    this.updateBuffPropertiesWithCfg(row, -1);
    this.updateBuffCondWithCfg(row, -1);
    this.m_buffTable.remove(buff.getBuffID());
  }
  private rowOf(asker: string, buff: Maybe<InfoBattleBuff>): Row<'BattleBuff'> | null {
    const row = buff ? G2DataMgr.inst().lookupBattleBuff(buff.getBuffCfgID()) : null;
    const why = buff ? `can't find buff config with configId:${buff.getBuffCfgID()}` : 'null _buff';
    if (!row) Log.error(`InfoBattleUnit.${asker}():${why}`);
    return row;
  }
  updateBuffPropertiesWithCfg({ Properties, PropertyModes, PropertyValues }: Row<'BattleBuff'>, sign: number): void {
    if (!Properties || !PropertyModes || !PropertyValues) return;
    // The three lists run in parallel: entry i names a property, how its value counts, and the
    // value. A value of 500 goes in as 500 with sign 1 and as -500 with sign -1.
    for (const [i, id] of Properties.entries()) {
      this.m_buffProperties.updateProperty(id, PropertyModes[i], PropertyValues[i] * sign);
    }
  }
  updateBuffCondWithCfg({ Conds }: Row<'BattleBuff'>, sign: number): void {
    for (const condition of Conds ?? []) this.updateBuffCond(condition, sign === 1 ? 1 : -1);
  }
  updateBuffCond(condition: number, sign: number): void {
    // Counted and not a flag, because several effects can bring the same condition: with two of
    // them the count is 2, and after one ends it is 1, so hasBuffCond still holds.
    this.m_buffConds.set(condition, (this.m_buffConds.get(condition) ?? 0) + sign);
  }
  hasBuffCond(condition: number): boolean {
    return (this.m_buffConds.get(condition) ?? 0) > 0;
  }
  getBuffList(): readonly InfoBattleBuff[] {
    return this.m_buffTable.values;
  }
  /** With all effects, for the weapon in hand. */
  battleProperty(battleProperty: number): number {
    // The weapon type takes part in choosing the property, so the result can differ after
    // setSelectWeapon. Example: a static value of 200 with effects of 500 ten-thousandths and a
    // flat 10 gives 200 * 1.05 + 10 = 220.
    const property = Const.pb2Property(this.getWeaponType(), battleProperty);
    return this.m_buffProperties.property(property, this.m_staticData.getProperty(property));
  }

  private own(asker: string): InfoBattleUnitMyData | null {
    // Logs under the caller's name and still returns null, so callers must handle null themselves.
    if (!this.myData) Log.error(`InfoBattleUnit.${asker}():null myData`);
    return this.myData;
  }
}
