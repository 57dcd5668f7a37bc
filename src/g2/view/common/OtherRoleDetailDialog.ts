import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { InfoOutlook } from 'g2/info/InfoOutlook';
import type { InfoRoleDetail } from 'g2/info/InfoRoleDetail';
import { G2PetMgr } from 'g2/PetMgr';
import { showPetOutlook } from 'g2/view/pet/petFigure';
import { OtherRoleDetailDialogUI } from 'ui/common/OtherRoleDetailDialogUI';
import { EquipSlotTableView } from './EquipSlotTableView';
import { OutlookView } from './OutlookView';
import { PropertyTableView } from './PropertyTableView';

/**
 * All public facts about another player's role. Its weapons can be looked at in turn; the one in hand stays the same.
 */
export class OtherRoleDetailDialog extends OtherRoleDetailDialogUI {
  private m_userData: InfoRoleDetail | null = null;
  private readonly m_zaijuOutlookView = this.ui_zaijuOutlookPH.addChild(
    new OutlookView(OutlookView.USAGE_ZAIJU_WITH_ROLE),
  );
  private readonly m_petOutlookView = this.ui_petOutlookPH.addChild(new OutlookView(OutlookView.USAGE_PET_WITH_ROLE));
  private readonly m_roleOutlookView = this.ui_roleOutlookPH.addChild(new OutlookView(null, OutlookView.roleDimention));
  readonly m_propertyTableView = this.ui_propertyPH.addChild(
    new PropertyTableView(this.ui_propertyPH.width, this.ui_propertyPH.height, 15, 0, 15),
  );
  readonly m_equipSlotTableView = this.m_dlg.addChild(new EquipSlotTableView(this.width, 35, 20).pos(0, 100));

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    const { EVENT_WEAPON_SWITCH_BTN_CLICK } = EquipSlotTableView;
    this.m_equipSlotTableView.on(EVENT_WEAPON_SWITCH_BTN_CLICK, this, this.onEventWeaponSwitchBtnClick);
  }

  setUserData(role: InfoRoleDetail): void {
    this.m_userData = role;
    this.refreshView();
    this.refreshEquipSlotTableView();
    this.refreshPropertTableView();
    this.refreshRoleOutlookView();
    this.refreshPetOutlookView();
    this.refreshZaijuOutlookView();
  }
  getUserData(): InfoRoleDetail | null {
    return this.m_userData;
  }
  checkUserData(): boolean {
    if (!this.m_userData) Log.error('OtherRoleDetailDialog:null userData');
    return !!this.m_userData;
  }

  refreshView(): void {
    if (!this.checkUserData()) return;
    const { leagueName } = this.m_userData!;
    this.ui_roleName.text = this.m_userData!.getName();
    this.ui_leagueName.visible = !!leagueName;
    this.ui_leagueName.text = leagueName;
  }
  refreshEquipSlotTableView(): void {
    if (!this.checkUserData()) return;
    this.m_equipSlotTableView.setEquipSlotData(this.m_userData!);
    this.m_equipSlotTableView.setSelectWeapon(Const.EQUIP_SLOT_SUB_WEAPON);
    this.m_equipSlotTableView.setThrowSlot(this.m_userData!.throwSlot);
  }
  refreshPropertTableView(): void {
    if (!this.checkUserData()) return;
    const weaponType = this.m_equipSlotTableView.getSelectWeaponType() ?? Const.WEAPON_TYPE_BH;
    this.m_propertyTableView.setUserData([this.m_userData!.getPropertyDic(), weaponType]);
  }
  refreshRoleOutlookView(): void {
    if (!this.checkUserData()) return;
    this.m_roleOutlookView.setUserData(this.m_userData!.getOutlook(this.m_equipSlotTableView.getSelectWeapon()));
  }
  refreshPetOutlookView(): void {
    if (!this.checkUserData()) return;
    const { petCfgID, petOutlook } = this.m_userData!;
    this.ui_petOutlookPH.visible = petCfgID > 0;
    if (petCfgID > 0) showPetOutlook(this.m_petOutlookView, G2PetMgr.petOutlook(petCfgID, petOutlook));
  }
  refreshZaijuOutlookView(): void {
    if (!this.checkUserData()) return;
    const { selectZaiju } = this.m_userData!;
    this.ui_zaijuOutlookPH.visible = selectZaiju > 0;
    if (selectZaiju <= 0) return;
    const row = G2DataMgr.inst().lookupZaiju(selectZaiju);
    if (row) this.m_zaijuOutlookView.setUserData(InfoOutlook.ofConfig(row.Outlook));
    else Log.error(`OtherRoleDetailDialog.refreshZaijuOutlookView():can't find zaiju config with id:${selectZaiju}`);
  }

  onEventWeaponSwitchBtnClick(): void {
    const table = this.m_equipSlotTableView;
    table.setSelectWeapon(G2EquipMgr.getNextWeaponSelection(table.getSelectWeapon()));
    this.refreshPropertTableView();
    this.refreshRoleOutlookView();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.view.common.OtherRoleDetailDialog', OtherRoleDetailDialog);
