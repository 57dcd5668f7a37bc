import { createView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import type { InfoEquipPlanSlotUpdateEvent } from 'g2/info/InfoEquipPlanSlotUpdateEvent';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2PetMgr } from 'g2/PetMgr';
import { G2PropertyMgr } from 'g2/PropertyMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { SpecialWeaponDialog } from 'g2/special_weapon/SpecialWeaponDialog';
import { G2ViewMgr } from 'g2/ViewMgr';
import { EquipSlotTableView } from 'g2/view/common/EquipSlotTableView';
import { OutlookView } from 'g2/view/common/OutlookView';
import { PropertyTableView } from 'g2/view/common/PropertyTableView';
import { ThrowItemSelectDialog } from 'g2/view/equip/ThrowItemSelectDialog';
import { showPetOutlook } from 'g2/view/pet/petFigure';
import { G2ZaijuMgr } from 'g2/ZaijuMgr';
import { TabViewEquipUI } from 'ui/node/role/TabViewEquipUI';
import { EquipSelectDialog } from './EquipSelectDialog';

/** The role with all its gear. Only answers and pushes change the page: taps ask. */
export class TabViewEquip extends TabViewEquipUI {
  private readonly m_propertyTable = this.ui_propertyPH.addChild(new PropertyTableView(750, 180, 44, 10, 60));
  private readonly m_zaijuView = this.ui_zaijuPH.addChild(new OutlookView(OutlookView.USAGE_ZAIJU_WITH_ROLE));
  private readonly m_petView = this.ui_petPH.addChild(new OutlookView(OutlookView.USAGE_PET_WITH_ROLE));
  private readonly m_roleView = this.ui_rolePH.addChild(new OutlookView(null, OutlookView.roleDimention));
  readonly m_slotTable = this.ui_slotPH.addChild(new EquipSlotTableView(750, 30, 10, true));
  private readonly m_planBtns = [this.ui_planBtn0, this.ui_planBtn1, this.ui_planBtn2, this.ui_planBtn3];
  /** One dialog for all slots. */
  private readonly m_selectDialog = new EquipSelectDialog();
  private readonly m_throwDialog = new ThrowItemSelectDialog();
  private m_weaponDialog: SpecialWeaponDialog | null = null;

  constructor() {
    super();
    const table = this.m_slotTable;
    table.on(EquipSlotTableView.EVENT_SLOT_CLICK, this, this.onSlotClick);
    table.on(EquipSlotTableView.EVENT_WEAPON_SWITCH_BTN_CLICK, this, this.onWeaponSwitchBtnClick);
    table.on(EquipSlotTableView.EVENT_THROW_SLOT_CLICK, this, () => G2ViewMgr.inst().showDialog(this.m_throwDialog));
    this.ui_specialWeaponBtn.on('click', this, () => {
      this.m_weaponDialog = new SpecialWeaponDialog();
      G2ViewMgr.inst().showDialog(this.m_weaponDialog);
    });
    this.ui_zaijuBtn.on('click', this, () => G2ViewMgr.inst().showDialog(createView('g2.view.zaiju.ZaiJuDialog')));
    this.ui_dressBtn.on('click', this, () => G2DressMgr.inst().showRoleDressDialog());
    for (const [index, button] of this.m_planBtns.entries()) button.on('click', this, this.onPlanBtnClick, [index]);
    this.ui_autoThrowCHK.x = table.getThrowSlotCenterX();
    this.ui_autoThrowCHK.on('click', this, this.onAutoThrowClick);

    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_PROPERTY_UPDATE, () => this.refreshPropertyTable());
    this.listen(hub, G2EventMgr.EVENT_ID_EQUIP_PLAN_SLOT_UPDATE, this.onEventPlanSlotUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_EQUIP_PLAN_SELECT_WEAPON_UPDATE, () => this.refreshWorn());
    this.listen(hub, G2EventMgr.EVENT_ID_ROLE_DRESS_EQUIPS_UPDATE, () => this.refreshRoleView());
    this.listen(hub, G2EventMgr.EVENT_ID_SELECT_SPECIAL_WEAPON_UPDATE, () => this.refreshRoleView());
    this.listen(hub, G2EventMgr.EVENT_ID_ZAIJU_SELECT, () => this.refreshZaijuView());
    this.listen(hub, G2EventMgr.EVENT_ID_THROW_SLOT_UPDATE, () => this.refreshThrowSlot());
    this.listen(hub, G2EventMgr.EVENT_ID_EQUIP_PLAN_AUTO_THROW_UPDATE, () => this.refreshAutoThrow());
    this.on('display', this, this.onEnter);
  }
  override destroy(): void {
    this.m_selectDialog.destroy();
    this.m_throwDialog.destroy();
    super.destroy();
  }

  onEnter(): void {
    this.refreshPlan();
    this.refreshPetOutlookView();
    this.refreshZaijuView();
    const guides = G2GuideMgr.inst();
    guides.passStep(G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON, 1);
    if (guides.passStep(G2GuideMgr.GUIDE_ID_7_EQUIP_SKILL_A, 1)) guides.startGuide(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL);
  }

  /** All that is different in another plan. The answer may be late: dialogs opened meanwhile show what the last one held. */
  refreshPlan(): void {
    for (const list of [this.m_selectDialog, this.m_throwDialog]) if (list.displayedInStage) list.refreshItemViews();
    if (this.m_weaponDialog?.displayedInStage) this.m_weaponDialog.refreshPlan();
    const plan = G2EquipMgr.inst().getSelectedPlanIdx();
    for (const [index, button] of this.m_planBtns.entries()) {
      button.scaleX = button.scaleY = index === plan ? 1.2 : 1;
      button.alpha = index === plan ? 1 : 0.3;
    }
    this.refreshWorn();
    this.refreshThrowSlot();
    this.refreshAutoThrow();
  }
  /** Shows the worn gear and the values that follow from it. */
  refreshWorn(): void {
    const equips = G2EquipMgr.inst().getRoleEquipsInfo();
    if (!equips) return Log.error('TabViewEquip.refreshWorn():null roleEquipsInfo.');
    this.m_slotTable.setEquipSlotData(equips);
    this.m_slotTable.setSelectWeapon(G2EquipMgr.inst().getSelectWeaponSlot());
    this.refreshRoleView();
    this.refreshPropertyTable();
  }
  refreshRoleView(): void {
    this.m_roleView.setUserData(G2RoleMgr.inst().getMyOutlook(G2EquipMgr.inst().getSelectWeaponSlot()));
  }
  refreshPropertyTable(): void {
    const weaponType = G2EquipMgr.inst().getCurEquipPlanSelectWeaponType() ?? Const.WEAPON_TYPE_BH;
    this.m_propertyTable.setUserData([G2PropertyMgr.inst().getPropertyDic(), weaponType]);
  }
  refreshThrowSlot(): void {
    this.m_slotTable.setThrowSlot(G2EquipMgr.inst().getThrowSlot());
  }
  refreshAutoThrow(): void {
    this.ui_autoThrowCHK.selected = G2EquipMgr.inst().getAutoThrow();
  }
  refreshPetOutlookView(): void {
    const pet = G2PetMgr.inst().getActivePet();
    this.m_petView.visible = !!pet;
    if (pet) showPetOutlook(this.m_petView, G2PetMgr.inst().petOutlookWithInfo(pet));
  }
  refreshZaijuView(): void {
    const zaijus = G2ZaijuMgr.inst().getRoleZaijusInfo();
    if (!zaijus) return Log.error('null roleZaijusInfo.');
    this.m_zaijuView.visible = zaijus.selected > 0;
    if (zaijus.selected <= 0) return;
    const row = G2DataMgr.inst().lookupZaiju(zaijus.selected);
    if (!row) return Log.error(`TabViewEquip.refreshZaijuView():can't find zaiju config with id:${zaijus.selected}`);
    this.m_zaijuView.setUserData(InfoOutlook.ofConfig(row.Outlook));
  }

  onEventPlanSlotUpdate(update: InfoEquipPlanSlotUpdateEvent): void {
    if (!update.isPlanExist(G2EquipMgr.inst().getSelectedPlanIdx())) return;
    this.refreshWorn();
    G2GuideMgr.inst().run((guides, _guide, running, step) => {
      if (running === G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON && step === 3 && guides.wearsWeapon()) {
        guides.startGuide(G2GuideMgr.GUIDE_ID_8_EQUIP_SKILL);
      }
    });
  }

  onPlanBtnClick(index: number): void {
    if (index === G2EquipMgr.inst().getSelectedPlanIdx()) return;
    G2EquipMgr.inst().rpcSwitchPlan(index, () => {
      G2ViewMgr.inst().tip('切换装备方案成功');
      this.refreshPlan();
    });
  }
  onWeaponSwitchBtnClick(): void {
    const equips = G2EquipMgr.inst();
    equips.rpcSetSelectWeapon(G2EquipMgr.getNextWeaponSelection(equips.getSelectWeaponSlot()));
  }
  onSlotClick(slot: number): void {
    if (this.m_selectDialog.parent) return;
    this.m_selectDialog.setUserData(slot);
    G2ViewMgr.inst().showDialog(this.m_selectDialog);
  }
  /** The tick follows the server's answer, not the tap. */
  onAutoThrowClick(): void {
    this.refreshAutoThrow();
    const isWanted = !G2EquipMgr.inst().getAutoThrow();
    const refusal = isWanted ? this.whyNotAuto(G2EquipMgr.inst().getThrowSlot()) : null;
    if (refusal === null) G2EquipMgr.inst().rpcSetAutoThrow(isWanted);
    else G2ViewMgr.inst().tip(refusal);
  }
  /** The reason why an item can't be thrown automatically; null if it can. */
  private whyNotAuto(configID: number): string | null {
    if (configID <= 0) return TEXT('@C_TABVIEWEQUIP_AUTOTHROW1');
    const row = G2DataMgr.inst().lookupItemThrow(configID);
    if (!row) {
      Log.error(`can't find throw config with id:${configID}`);
      return '';
    }
    if (row.TouchMode === Const.THROW_TOUCH_MODE_CLICK_LONG_AUTO) return null;
    return TEXT_F('@C_TABVIEWEQUIP_AUTOTHROW2', G2DataMgr.inst().lookupItemName(configID));
  }
}
