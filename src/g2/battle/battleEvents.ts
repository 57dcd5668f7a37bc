import type { Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { type BattleActionReq, createBattleActionReqFromObj } from 'g2/info/BattleActionReq';
import type { InfoBattle } from 'g2/info/InfoBattle';
import { InfoBattlePosEffect } from 'g2/info/InfoBattlePosEffect';
import { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { BattleEvent } from './BattleEvent';
import { BattleEventType } from './BattleEventType';

type Json = Record<string, any>;

// Parallel lists of an event are as long as the one that `count` or `getTargetCount` counts.

/** The battle is on show. */
export class BattleEventInit extends BattleEvent {
  constructor(private readonly m_battleInfo: InfoBattle) {
    super(BattleEventType.INIT);
    this.setTime(m_battleInfo.getElapseSeconds());
  }
  getBattleInfo(): InfoBattle {
    return this.m_battleInfo;
  }
}

export class __BattleEventEnd extends BattleEvent {
  constructor() {
    super(BattleEventType.END);
  }
}

/** An event of one unit. */
abstract class UnitEvent extends BattleEvent {
  unitIdx = 0;

  getUnitIdx(): number {
    return this.unitIdx;
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.unitIdx = obj.UnitIdx ?? 0;
  }
}

/** A unit has begun an action that takes time. */
export class BattleEventActionPending extends UnitEvent {
  action: BattleActionReq | null = null;
  pendingActionMaxTime = 0;

  constructor() {
    super(BattleEventType.ACTION_PENDING);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.action = createBattleActionReqFromObj(obj.Action);
    this.pendingActionMaxTime = obj.PendingActionMaxTime ?? 0;
  }
}

export class BattleEventActionDone extends UnitEvent {
  action: BattleActionReq | null = null;
  /** Milliseconds on the server's clock; 0 for no cooldown. */
  cdExpireTime = 0;
  cdMax = 0;
  raiseGlobalCD = false;
  errorCode = 0;

  constructor() {
    super(BattleEventType.ACTION_DONE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.action = createBattleActionReqFromObj(obj.Action);
    this.cdExpireTime = Common.mergeTimeMilli(obj.CDExpireTimeS ?? 0, obj.CDExpireTimeMS ?? 0);
    this.cdMax = obj.CDMax ?? 0;
    this.raiseGlobalCD = obj.RaiseGlobalCD ?? false;
    this.errorCode = obj.ErrorCode ?? 0;
  }
}

export class __BattleEventUnitMove extends UnitEvent {
  private m_fromPosID = 0;
  private m_destPosID = 0;

  constructor() {
    super(BattleEventType.UNIT_MOVE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.m_fromPosID = obj.FromPosID ?? 0;
    this.m_destPosID = obj.DestPosID ?? 0;
  }
  getFromPosID(): number {
    return this.m_fromPosID;
  }
  getDestPosID(): number {
    return this.m_destPosID;
  }
}

export class BattleEventAttack extends UnitEvent {
  targets: readonly number[] = [];
  private m_flgs: number[] = [];
  private m_damages: number[] = [];
  private m_realDamages: number[] = [];

  constructor() {
    super(BattleEventType.ATTACK);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.targets = obj.Targets ?? [];
    this.m_flgs = obj.Flgs ?? [];
    this.m_damages = obj.Damages ?? [];
    this.m_realDamages = obj.RealDamages ?? [];
  }
  getTargetCount(): number {
    return this.targets.length;
  }
  getTarget(i: number): number {
    return this.targets[i];
  }
  /** Bits `BATTLE_ATTACK_MASK_...`. */
  getFlg(i: number): number {
    return this.m_flgs[i] ?? 0;
  }
  getDamage(i: number): number {
    return this.m_damages[i] ?? 0;
  }
  /** The change of the target's health: 0 or less. */
  getRealDamage(i: number): number {
    return this.m_realDamages[i] ?? 0;
  }
}

export class BattleEventHeal extends BattleEvent {
  targets: readonly number[] = [];
  private m_heals: number[] = [];
  private m_realHeals: number[] = [];

  constructor() {
    super(BattleEventType.HEAL);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.targets = obj.Targets ?? [];
    this.m_heals = obj.Heals ?? [];
    this.m_realHeals = obj.RealHeals ?? [];
  }
  getTargetCount(): number {
    return this.targets.length;
  }
  getTarget(i: number): number {
    return this.targets[i];
  }
  getHeal(i: number): number {
    return this.m_heals[i] ?? 0;
  }
  getRealHeal(i: number): number {
    return this.m_realHeals[i] ?? 0;
  }
}

export class BattleEventUnitDead extends UnitEvent {
  constructor() {
    super(BattleEventType.UNIT_DEAD);
  }
}

export class BattleEventUnitRevive extends UnitEvent {
  posID = 0;
  hp = 0;

  constructor() {
    super(BattleEventType.UNIT_REVIVE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.posID = obj.PosID ?? 0;
    this.hp = obj.HP ?? 0;
  }
}

export class BattleEventUnitWeaponSwitch extends UnitEvent {
  private m_selectWeapon = 0;

  constructor() {
    super(BattleEventType.UNIT_WEAPON_SWITCH);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.m_selectWeapon = obj.SelectWeapon ?? 0;
  }
  getSelectWeapon(): number {
    return this.m_selectWeapon;
  }
}

export class BattleEventUnitItemConsume extends UnitEvent {
  private m_itemCfgIDs: number[] = [];
  private m_itemConsumes: number[] = [];

  constructor() {
    super(BattleEventType.UNIT_ITEM_CONSUME);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.m_itemCfgIDs = obj.ItemCfgIDs ?? [];
    this.m_itemConsumes = obj.ItemConsumes ?? [];
  }
  count(): number {
    return this.m_itemCfgIDs.length;
  }
  getItemCfgID(i: number): number {
    return this.m_itemCfgIDs[i];
  }
  getItemConsumeCount(i: number): number {
    return this.m_itemConsumes[i] ?? 0;
  }
}

export class BattleEventBuffAdd extends BattleEvent {
  private m_targets: number[] = [];
  private m_buffIDs: number[] = [];
  private m_buffCfgIDs: number[] = [];

  constructor() {
    super(BattleEventType.BUFF_ADD);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.m_targets = obj.Targets ?? [];
    this.m_buffIDs = obj.BuffIDs ?? [];
    this.m_buffCfgIDs = obj.BuffCfgIDs ?? [];
  }
  count(): number {
    return this.m_targets.length;
  }
  getTarget(i: number): number {
    return this.m_targets[i];
  }
  getBuffID(i: number): number {
    return this.m_buffIDs[i];
  }
  getBuffCfgID(i: number): number {
    return this.m_buffCfgIDs[i];
  }
  override toString(): string {
    return this.m_targets
      .map((unit, i) => `角色${unit} 获得buff,buffID:${this.getBuffID(i)} buffCfgID:${this.getBuffCfgID(i)}\n`)
      .join('');
  }
}

export class BattleEventBuffRemove extends BattleEvent {
  private m_buffIDs: number[] = [];

  constructor() {
    super(BattleEventType.BUFF_REMOVE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.m_buffIDs = obj.BuffIDs ?? [];
  }
  count(): number {
    return this.m_buffIDs.length;
  }
  getBuffID(i: number): number {
    return this.m_buffIDs[i];
  }
  override toString(): string {
    return this.m_buffIDs.map(id => `buffID为${id}的buff效果被移除\n`).join('');
  }
}

export class BattleEventHugUpdate extends UnitEvent {
  private m_oldHug = 0;
  private m_newHug = 0;

  constructor() {
    super(BattleEventType.HUG_UPDATE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.m_oldHug = obj.OldHug ?? 0;
    this.m_newHug = obj.NewHug ?? 0;
  }
  getOldHug(): number {
    return this.m_oldHug;
  }
  getNewHug(): number {
    return this.m_newHug;
  }
}

export class BattleEventActionAutoUpdate extends UnitEvent {
  /** Key of an action -> whether it is automatic now. */
  changes: Dictionary<string, boolean> = Common.convertObject2Dictionary(null);

  constructor() {
    super(BattleEventType.ACTION_AUTO_UPDATE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.changes = Common.convertObject2Dictionary(obj.Changes);
  }
}

export class BattleEventUnitResist extends UnitEvent {
  constructor() {
    super(BattleEventType.UNIT_RESIST);
  }
}

export class BattleEventNewUnit extends BattleEvent {
  unitInfo: InfoBattleUnit | null = null;

  constructor() {
    super(BattleEventType.NEW_UNIT);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    if (!obj.Unit) return Log.error('BattleEventNewUnit.initFromObj():null Unit.');
    this.unitInfo = new InfoBattleUnit();
    this.unitInfo.initFromObj(obj.Unit);
  }
}

export class BattleEventPetCapture extends UnitEvent {
  unitCfgID = 0;

  constructor() {
    super(BattleEventType.PET_CAPTURE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.unitCfgID = obj.UnitCfgID ?? 0;
  }
}

export class BattleEventPosEffectCreate extends BattleEvent {
  readonly posEffectInfo = new InfoBattlePosEffect();

  constructor() {
    super(BattleEventType.POS_EFFECT_CREATE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.posEffectInfo.initFromObj(obj.PosEffectPB);
  }
}

export class BattleEventPosEffectDelete extends BattleEvent {
  id = 0;

  constructor() {
    super(BattleEventType.POS_EFFECT_DELETE);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.id = obj.ID ?? 0;
  }
}

/** The player has one throw less. */
export class BattleEventThrowCountUpdate extends BattleEvent {
  oldCount = 0;
  newCount = 0;

  constructor() {
    super(BattleEventType.THROW_COUNT_UPDATE);
  }
}

/** The place where the player's throw has struck. */
export class BattleEventThrowPos extends BattleEvent {
  poss: number[] = [];
  /** `POS_MODE_...` */
  posMode = 0;

  constructor() {
    super(BattleEventType.THROW_POS);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.poss = obj.Poss ?? [];
    this.posMode = obj.PosMode ?? 0;
  }
}

export class BattleEventSpecialWeaponUsed extends UnitEvent {
  specialWeaponCfgID = 0;

  constructor() {
    super(BattleEventType.SPECIAL_WEAPON_USED);
  }
  override initFromObj(obj: Json): void {
    super.initFromObj(obj);
    this.specialWeaponCfgID = obj.SpecialWeaponCfgID ?? 0;
  }
  override toString(): string {
    return `unitIdx:${this.unitIdx} specialWeaponCfgID:${this.specialWeaponCfgID}`;
  }
}

export class BattleEventMySpecialWeaponUsed extends BattleEvent {
  constructor() {
    super(BattleEventType.MY_SPECIAL_WEAPON_USED);
  }
}
