import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { SpecialWeaponSlotViewUI } from 'ui/special_weapon/SpecialWeaponSlotViewUI';

/** The icon of a special weapon: locked, or in use. */
export class SpecialWeaponSlotView extends SpecialWeaponSlotViewUI {
  private m_userData = 0;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SPECIAL_WEAPON_UNLOCK, () => this.refreshLockView());
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_SELECT_SPECIAL_WEAPON_UPDATE, () => this.refreshUsingView());
  }
  setUserData(configID: number): void {
    this.m_userData = configID;
    this.refreshView();
    this.refreshLockView();
    this.refreshUsingView();
  }
  getUserData(): number {
    return this.m_userData;
  }
  refreshView(): void {
    const row = G2DataMgr.inst().lookupSpecialWeapon(this.m_userData);
    if (row) this.ui_icon.skin = Common.getSpecialWeaponIconPath(row.Icon);
    else Log.error(`SpecialWeaponSlotView.refreshView():can't find special weapon with id:${this.m_userData}`);
  }
  refreshLockView(): void {
    this.ui_lock.visible = !G2EquipMgr.inst().isSpecialWeaponUnlock(this.m_userData);
  }
  refreshUsingView(): void {
    this.ui_isUsing.visible = G2EquipMgr.inst().isSpecialWeaponUsing(this.m_userData);
  }
}
