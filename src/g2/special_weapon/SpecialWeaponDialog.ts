import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Tab } from 'g/ui/Tab';
import { G2BagMgr } from 'g2/BagMgr';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE } from 'g2/view/common/roleChangesSchemes';
import { SpecialWeaponDialogUI } from 'ui/special_weapon/SpecialWeaponDialogUI';
import { SpecialWeaponSlotView } from './SpecialWeaponSlotView';

/** Unlocks special weapons, and chooses the one to take along. */
export class SpecialWeaponDialog extends SpecialWeaponDialogUI {
  private readonly m_slotTab = new Tab();
  private m_icons: SpecialWeaponSlotView[] = [];
  /** 0 for none. */
  private m_selectWeapon = 0;
  private readonly m_costView = new RoleChangesView(this.ui_unlockByCost.width, ROLE_CHANGES_SCHEME_REQUIRE(5));

  constructor() {
    super();
    this.ui_slotListPanel.addChild(this.m_slotTab);
    this.ui_unlockByCost.addChild(this.m_costView).y = 24;
    G2Theme.initHtmlDivElement(this.ui_des);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_unlockBtn.on('click', this, this.onUnlockBtnClick);
    this.ui_usingBtn.on('click', this, this.onUsingBtnClick);
    this.ui_autoCHK.on('click', this, this.onAutoChkClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SPECIAL_WEAPON_UNLOCK, () => this.refresh());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_AUTO_SPECIAL_WEAPON_UPDATE, this.onAutoSpecialWeaponUpdate);
    this.on('display', this, this.onEnter);
  }
  onEnter(): void {
    this.initSlot();
    this.defaultSelect();
  }

  /** The one in use comes first, then the unlocked ones. The order stays while the dialog is open. */
  initSlot(): void {
    const equips = G2EquipMgr.inst();
    const order = (id: number) =>
      id + (equips.isSpecialWeaponUsing(id) ? 0 : 1_000_000_000) + (equips.isSpecialWeaponUnlock(id) ? 0 : 100_000_000);
    const ids = G2DataMgr.inst()
      .getSpecialWeaponList()
      .sort((a, b) => order(a) - order(b));
    const buttons = ids.map(id => ({ skin: 'ui/tab_110.png', height: 125, userData: id }));
    this.m_icons = ids.map(id => this.makeSlotIcon(id));
    const makeIcon = (id: number) => this.m_icons[ids.indexOf(id)];
    this.m_slotTab.init(buttons, Tab.VERTICAL, 2, null, null, null, null, makeIcon, 0, -5);
    this.m_slotTab.selectHandler = (index: number) => this.onSlotTabSelectHandler(index);
  }
  makeSlotIcon(configID: number): SpecialWeaponSlotView {
    const icon = new SpecialWeaponSlotView();
    icon.setUserData(configID);
    return icon;
  }
  defaultSelect(): void {
    if (!this.m_slotTab.countBtn()) return this.refreshAutoSpecialWeapon();
    this.m_slotTab.select(0, false);
    this.onSlotTabSelectHandler(0);
  }
  onSlotTabSelectHandler(index: number): void {
    this.m_selectWeapon = this.m_slotTab.getBtnUserData(index);
    this.refresh();
  }

  /** For another plan, which may use another weapon. */
  refreshPlan(): void {
    for (const icon of this.m_icons) icon.refreshUsingView();
    this.refresh();
  }
  private refresh(): void {
    this.refreshInfoView();
    this.refreshAutoSpecialWeapon();
  }
  refreshInfoView(): void {
    const row = G2DataMgr.inst().lookupSpecialWeapon(this.m_selectWeapon);
    if (!row)
      return Log.error(`SpecialWeaponDialog.refreshInfoView():no special weapon with id:${this.m_selectWeapon}`);
    this.ui_name.text = row.Name;
    this.ui_des.innerHTML = row.Des;
    this.ui_pic.skin = Common.getSpecialWeaponPicPath(row.Pic);
    const isUnlocked = G2EquipMgr.inst().isSpecialWeaponUnlock(row.ID);
    this.ui_usingBtn.visible = this.ui_consumeLabel.visible = isUnlocked;
    this.ui_unlockBtn.visible = this.ui_costView.visible = !isUnlocked;
    this.ui_unlockByCost.visible = !isUnlocked && !!row.UnlockCost;
    this.ui_lockStatus.text = isUnlocked ? '已解锁' : '未解锁';
    this.ui_lockStatus.color = isUnlocked ? '#00ff33' : '#ff0400';
    this.ui_usingBtn.label = G2EquipMgr.inst().isSpecialWeaponUsing(row.ID) ? '卸 下' : '装 备';
    this.ui_consumeLabel.text = `剩余弹药：${G2BagMgr.inst().countItemByConfigID(row.Ammo, true, true)}`;
    if (row.UnlockCost) this.m_costView.displayProgram(new InfoRoleProgram(row.UnlockCost));
  }
  /** Only the weapon in use can be automatic. */
  refreshAutoSpecialWeapon(): void {
    const equips = G2EquipMgr.inst();
    this.ui_autoCHK.visible = !!this.m_selectWeapon && equips.isSpecialWeaponUsing(this.m_selectWeapon);
    this.ui_autoCHK.selected = equips.getAutoSpecialWeapon();
  }

  onUnlockBtnClick(): void {
    if (!this.m_selectWeapon) return Log.error('SpecialWeaponDialog.onUnlockBtnClick():null selectWeapon');
    G2EquipMgr.inst().rpcUnlockSpecialWeapon(this.m_selectWeapon, () => G2ViewMgr.inst().float('解锁成功'));
  }
  onUsingBtnClick(): void {
    if (!this.m_selectWeapon) return Log.error('SpecialWeaponDialog.onUsingBtnClick():null selectWeapon');
    const equips = G2EquipMgr.inst();
    const next = equips.isSpecialWeaponUsing(this.m_selectWeapon) ? 0 : this.m_selectWeapon;
    equips.rpcSetSpecialWeapon(next, () => this.refresh());
  }
  /** The mark follows the server's answer, not the tap. */
  onAutoChkClick(): void {
    const isAuto = G2EquipMgr.inst().getAutoSpecialWeapon();
    this.ui_autoCHK.selected = isAuto;
    G2EquipMgr.inst().rpcSetAutoSpecialWeapon(!isAuto);
  }
  onAutoSpecialWeaponUpdate(planIndex: number): void {
    if (planIndex === G2EquipMgr.inst().getSelectedPlanIdx()) this.refreshAutoSpecialWeapon();
  }
  onCloseBtnClick(): void {
    this.close();
  }
}
registerView('g2.special_weapon.SpecialWeaponDialog', SpecialWeaponDialog);
