import { type Callback, call } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { G2BagMgr } from './BagMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2ItemMgr } from './ItemMgr';
import { EquipPlanSlotUpdateRecord } from './info/EquipPlanSlotUpdateRecord';
import { InfoEquipPlan } from './info/InfoEquipPlan';
import { InfoEquipPlanSlotUpdateEvent } from './info/InfoEquipPlanSlotUpdateEvent';
import type { InfoItem } from './info/InfoItem';
import type { InfoRoleEquips } from './info/InfoRoleEquips';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';

const EMPTY_PLAN = new InfoEquipPlan();

/** Worn gear and its plans. Slots change with the server's pushes alone. */
export class G2EquipMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_EQUIP_PLAN_SLOT_UPDATE, this.onPlanSlotUpdate);
    this.onPush(G2NetMgr.NET_PUSH_EQUIP_PLAN_AUTO_THROW_UPDATE, ({ planIdx, autoThrow }) => {
      const plan = this.getPlan(planIdx, true);
      if (!plan) return;
      plan.autoThrow = autoThrow;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_EQUIP_PLAN_AUTO_THROW_UPDATE, [planIdx, autoThrow]);
    });
    this.onPush(G2NetMgr.NET_PUSH_EQUIP_PLAN_SELECT_WEAPON_UPDATE, ({ planIdx, oldSelectWeapon, newSelectWeapon }) => {
      const plan = this.getPlan(planIdx, true);
      if (!plan) return;
      plan.selectWeapon = newSelectWeapon;
      const event = G2EventMgr.EVENT_ID_EQUIP_PLAN_SELECT_WEAPON_UPDATE;
      G2EventMgr.inst().event(event, [planIdx, oldSelectWeapon, newSelectWeapon]);
    });
    this.onPush(G2NetMgr.NET_PUSH_EQUIP_SPECIAL_WEAPON_UNLOCK, ({ specialWeaponCfgID }) => {
      const equips = this.getRoleEquipsInfo();
      if (!equips) return Log.error('EquipMgr:null roleEquipsInfo.');
      equips.unlockSpecialWeaponIds.put(specialWeaponCfgID);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SPECIAL_WEAPON_UNLOCK, [specialWeaponCfgID]);
    });
    this.onPush(G2NetMgr.NET_PUSH_EQUIP_PLAN_AUTO_SPECIAL_WEAPON_UPDATE, ({ planIdx, auto }) => {
      const plan = this.getPlan(planIdx);
      if (!plan) return Log.error(`EquipMgr:can't find plan with planIdx:${planIdx}`);
      plan.autoSpecialWeapon = auto;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_AUTO_SPECIAL_WEAPON_UPDATE, [planIdx, auto]);
    });
  }

  private onPlanSlotUpdate(push: Messages['NetPack_Equip_PlanSlotUpdate_PUSH']): void {
    const update = new InfoEquipPlanSlotUpdateEvent();
    update.initFromOBJ(push);
    for (const record of update.records) this.applyPlanSlotUpdateRecord(record);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_EQUIP_PLAN_SLOT_UPDATE, update);
  }
  private applyPlanSlotUpdateRecord({ planIdx, itemID, op, isEIM }: EquipPlanSlotUpdateRecord): void {
    const equips = this.getRoleEquipsInfo();
    const item = G2ItemMgr.inst().queryItem(itemID);
    const slot = item && slotOf(item);
    if (!equips || !item || !slot) return Log.error(`EquipMgr:can't apply the change of a slot, itemID:${itemID}`);
    const isTakenOff = op === EquipPlanSlotUpdateRecord.EQUIP_SLOT_OP_TAKEOFF;
    if (slot === Const.EQUIP_SLOT_BAG) equips.equipedBag = isTakenOff ? '' : itemID;
    else if (isTakenOff) this.getPlan(planIdx, true)?.slots.remove(slot);
    else this.getPlan(planIdx, true)?.slots.set(slot, itemID);
    if (isEIM && isTakenOff) {
      equips.equipedItems.remove(itemID);
      G2BagMgr.inst().getItemBagInfo()?.addItem(item); // at once, and as the same record, because screens keep it
    } else if (isEIM) equips.equipedItems.set(itemID, item);
  }

  // Records

  getRoleEquipsInfo(): InfoRoleEquips | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleEquipsInfo ?? null;
  }
  queryItem(itemID: string): InfoItem | null {
    return this.getRoleEquipsInfo()?.equipedItems.get(itemID) ?? null;
  }
  getEquipItems(): InfoItem[] {
    return [...(this.getRoleEquipsInfo()?.equipedItems.values ?? [])];
  }
  getSelectedPlanIdx(): number {
    return this.getRoleEquipsInfo()?.selectedPlan ?? 0;
  }
  /** Plans that the server hasn't told of are empty. `autoCreate` keeps a record for one of them. */
  getPlan(planIdx: number, autoCreate = false): InfoEquipPlan | null {
    const equips = this.getRoleEquipsInfo();
    if (!equips) Log.error('EquipMgr.getPlan():null roleEquipsInfo.');
    const plan = equips?.plans.get(planIdx) ?? null;
    if (plan || !equips || !autoCreate) return plan;
    const created = new InfoEquipPlan();
    equips.plans.set(planIdx, created);
    return created;
  }
  getSelectedPlan(autoCreate = false): InfoEquipPlan | null {
    return this.getPlan(this.getSelectedPlanIdx(), autoCreate);
  }
  private get selectedPlan(): Readonly<InfoEquipPlan> {
    return this.getSelectedPlan() ?? EMPTY_PLAN;
  }
  private get planIndices(): number[] {
    return [...Array(G2DataMgr.inst().lookupGame('EquipPlanMax') ?? 0).keys()];
  }

  // Worn gear

  getEquipBySlot(slot: number): InfoItem | null {
    return this.getRoleEquipsInfo()?.getEquipBySlot(slot) ?? null;
  }
  isEquipedInAnyPlan(itemID: string): boolean {
    return this.queryItem(itemID) !== null;
  }
  isEquipedInSelectedPlan(itemID: string): boolean {
    const item = this.queryItem(itemID);
    const slot = item && slotOf(item);
    return !!slot && this.getEquipBySlot(slot)?.getID() === itemID;
  }
  /** Plans that have the item on; all of them for a bag. */
  getItemPlans(itemID: string): Set<number> {
    const item = this.queryItem(itemID);
    const slot = item && slotOf(item);
    if (!slot) return Common.EMPTY_SET;
    const isOn = (planIdx: number) =>
      slot === Const.EQUIP_SLOT_BAG || this.getPlan(planIdx)?.slots.get(slot) === itemID;
    return Set.valueOfArray(this.planIndices.filter(isOn));
  }
  /** Gear that fits into a slot: first the piece in it, then gear of other plans, then the bag. */
  queryEquipList(slot: number, out: InfoItem[] | null = null): InfoItem[] {
    if (!Const.checkEquipSlot(slot)) return Common.EMPTY_ANY_ARRAY;
    const list = out ?? [];
    const worn = this.getEquipBySlot(slot);
    if (worn) list.push(worn);
    list.push(...this.getEquipItems().filter(item => item !== worn && slotOf(item) === slot));
    G2BagMgr.inst().queryBySlot(slot, list);
    return list;
  }

  // Weapons

  /** The slot after this one, for the button that switches weapons. */
  static getNextWeaponSelection(slot: number): number {
    return slot === Const.EQUIP_SLOT_MAIN_WEAPON ? Const.EQUIP_SLOT_SUB_WEAPON : Const.EQUIP_SLOT_MAIN_WEAPON;
  }
  getSelectWeaponSlot(): number {
    return this.selectedPlan.selectWeapon;
  }
  getSelectedWeaponInfo(): InfoItem | null {
    return this.getEquipBySlot(this.getSelectWeaponSlot());
  }
  /** Bare hands without a weapon. */
  getCurEquipPlanSelectWeaponType(): number | null {
    const weapon = this.getSelectedWeaponInfo();
    return weapon ? (rowOf(weapon)?.WeaponType ?? null) : Const.WEAPON_TYPE_BH;
  }
  /** 0 for a weapon that needs none. */
  getAmmoConfigIDOfSelectedAmmo(): number {
    const weapon = this.getSelectedWeaponInfo();
    return (weapon && rowOf(weapon)?.Ammo) || 0;
  }
  isSelectWeaponOutofAmmo(): boolean {
    const ammo = this.getAmmoConfigIDOfSelectedAmmo();
    return ammo > 0 && G2BagMgr.inst().countItemByConfigID(ammo) <= 0;
  }

  // Throwables, by base id

  getThrowSlot(): number {
    return this.selectedPlan.throwSlot;
  }
  getAutoThrow(): boolean {
    return this.selectedPlan.autoThrow;
  }
  getThrowPlans(configID: number): Set<number> {
    return Set.valueOfArray(this.planIndices.filter(planIdx => this.getPlan(planIdx)?.throwSlot === configID));
  }
  /** The number that can be thrown in one fight. */
  getThrowItemBattleCount(configID: number): number {
    const kind = Const.getItemCfgIDBase(configID);
    const row = G2DataMgr.inst().lookupItemThrow(kind);
    if (!row) {
      Log.error(`EquipMgr.getThrowItemBattleCount():can't find throw config with id:${kind}`);
      return 0;
    }
    const held = G2BagMgr.inst().countItemByConfigID(kind, true);
    return row.BattleMaxCount > 0 ? Math.min(held, row.BattleMaxCount) : held;
  }
  setThrowSlot(configID: number): void {
    const plan = this.getSelectedPlan(true);
    if (!plan || plan.throwSlot === configID) return;
    const old = plan.throwSlot;
    plan.throwSlot = configID;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_THROW_SLOT_UPDATE, [this.getSelectedPlanIdx(), old, configID]);
  }

  // Special weapons

  /** 0 for none. The plan gets a record here, for without one it would miss the server's news about special weapons. */
  getSelectSpecialWeapon(): number {
    return this.getSelectedPlan(true)?.selectSpecialWeapon ?? 0;
  }
  getAutoSpecialWeapon(): boolean {
    return this.selectedPlan.autoSpecialWeapon;
  }
  isSpecialWeaponUnlock(specialWeaponCfgID: number): boolean {
    return this.getRoleEquipsInfo()?.unlockSpecialWeaponIds.contain(specialWeaponCfgID) ?? false;
  }
  isSpecialWeaponUsing(specialWeaponCfgID: number): boolean {
    return this.selectedPlan.selectSpecialWeapon === specialWeaponCfgID;
  }
  setSpecialWeapon(specialWeaponCfgID: number): void {
    const plan = this.getSelectedPlan(true);
    if (!plan) return;
    plan.selectSpecialWeapon = specialWeaponCfgID;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SELECT_SPECIAL_WEAPON_UPDATE, specialWeaponCfgID);
  }

  // Requests, all about the selected plan

  /** No event tells of the switch: the caller draws its screen anew. */
  rpcSwitchPlan(selectedPlan: number, complete: Callback = null): void {
    const onReply = () => {
      const equips = this.getRoleEquipsInfo();
      if (equips) equips.selectedPlan = selectedPlan;
      else Log.error('EquipMgr.rpcSwitchPlan():null roleEquipsInfo.');
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_EQUIP_SWITCH_PLAN, { selectedPlan }, onReply, { overlay: false });
  }
  rpcPuton(itemID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_PUTON, { itemID }, () => call(complete));
  }
  rpcTakeoff(slot: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_TAKEOFF, { slot }, () => call(complete));
  }
  /** Takes an item out of every plan. */
  rpcTakeoffAll(itemID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_TAKEOFF_ALL, { itemID }, () => call(complete), { overlay: false });
  }
  rpcSetSelectWeapon(selectWeapon: number, complete: Callback = null): void {
    const request = { selectWeapon };
    this.ask(G2NetMgr.NET_RPC_EQUIP_SET_SELECT_WEAPON, request, () => call(complete), { overlay: false });
  }
  /** 0 empties the slot. Nothing is sent for the item that is in it already. */
  rpcSetThrowSlot(configID: number, complete: Callback = null): void {
    const itemCfgID = Const.getItemCfgIDBase(configID);
    if (itemCfgID === this.getThrowSlot()) return;
    const onReply = () => {
      this.setThrowSlot(itemCfgID);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_EQUIP_SET_THROW_SLOT, { itemCfgID }, onReply);
  }
  rpcSetAutoThrow(autoThrow: boolean, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_SET_AUTO_THROW, { autoThrow }, () => call(complete), { overlay: false });
  }
  rpcUnlockSpecialWeapon(specialWeaponCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_UNLOCK_SPECIAL_WEAPON, { specialWeaponCfgID }, () => call(complete));
  }
  /** 0 takes the weapon off. */
  rpcSetSpecialWeapon(specialWeaponCfgID: number, complete: Callback = null): void {
    const onReply = () => {
      this.setSpecialWeapon(specialWeaponCfgID);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_EQUIP_SET_SPECIAL_WEAPON, { specialWeaponCfgID }, onReply);
  }
  rpcSetAutoSpecialWeapon(auto: boolean, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_EQUIP_SET_AUTO_SPECIAL_WEAPON, { auto }, () => call(complete), { overlay: false });
  }
}

function rowOf(item: InfoItem) {
  const row = G2DataMgr.inst().lookupItemEquip(item.getConfigID());
  if (!row) Log.error(`EquipMgr:can't find equip config with id:${item.getConfigID()}`);
  return row;
}
const slotOf = (item: InfoItem) => rowOf(item)?.Slot ?? null;
