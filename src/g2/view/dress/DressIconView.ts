import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { DressIconViewUI } from 'ui/dress/DressIconViewUI';

/** A choice for a slot of the figure: a dress, the gear in it (`SLOT_DISPLAY_EQUIP`), nothing (`SLOT_DISPLAY_HIDE`). */
export interface DressChoice {
  slot: number;
  dressID: number;
}
const NAME_MAX = 10;

/** One choice of the wardrobe, under a lock until it can be worn. */
export class DressIconView extends DressIconViewUI {
  private m_userData: DressChoice | null = null;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ROLE_DRESS_LOCK_STATUS_UPDATE, dressID => {
      if (dressID === this.m_userData?.dressID) this.refreshLockStatusView();
    });
  }
  setUserData(data: DressChoice): void {
    this.m_userData = data;
    this.refreshView();
    this.refreshLockStatusView();
  }
  getUserData(): DressChoice | null {
    return this.m_userData;
  }

  refreshView(): void {
    const data = this.m_userData;
    if (!data?.slot || !data.dressID) return Log.error('DressIconView.refreshView():invalid userData');
    const [icon, ground] = [DressIconView.getIconPath(data), DressIconView.getEquipSlotPicPath(data)];
    this.ui_icon.visible = !!icon;
    this.ui_icon.skin = icon ?? '';
    this.ui_slotBG.visible = !!ground;
    this.ui_slotBG.skin = ground ?? '';
    this.ui_name.text = DressIconView.getName(data);
  }
  refreshLockStatusView(): void {
    const dressID = this.m_userData?.dressID ?? Const.SLOT_DISPLAY_EQUIP;
    this.ui_lock.visible =
      dressID > Const.SLOT_DISPLAY_EQUIP && G2DressMgr.inst().getLockStatus(dressID) === Const.DRESS_LOCKED;
  }
  select(selected: boolean): void {
    this.ui_select.visible = selected;
  }

  static getIconPath({ slot, dressID }: DressChoice): string | null {
    if (dressID <= Const.SLOT_DISPLAY_HIDE) return 'nielian_icon/kong.png';
    if (dressID !== Const.SLOT_DISPLAY_EQUIP) return G2DressMgr.inst().getIconPath(dressID);
    const item = G2EquipMgr.inst().getEquipBySlot(slot);
    if (!item) return null;
    const row = G2DataMgr.inst().lookupItem(item.getConfigID());
    if (row) return Common.itemIconPath(row.Icon);
    Log.error(`DressIconView.getIconPath():can't find item config with id:${item.getConfigID()}`);
    return null;
  }
  static getName({ dressID }: DressChoice): string {
    if (dressID <= Const.SLOT_DISPLAY_HIDE) return TEXT('@C_DRESSICON_GETNAME1');
    if (dressID === Const.SLOT_DISPLAY_EQUIP) return TEXT('@C_DRESSICON_GETNAME2');
    const row = G2DataMgr.inst().lookupDress(dressID);
    if (row) return Base.cutString(TEXT(row.Name), NAME_MAX);
    Log.error(`DressIconView.getName():can't find dress config with id:${dressID}`);
    return `${dressID}?`;
  }
  /** The ground of the slot, behind gear. Other choices have none. */
  static getEquipSlotPicPath({ slot, dressID }: DressChoice): string | null {
    return dressID === Const.SLOT_DISPLAY_EQUIP ? Const.getEquipSlotPicPath(slot) : null;
  }
}
