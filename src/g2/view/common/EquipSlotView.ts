import { Const } from 'g2/define/Const';
import type { IItem } from 'g2/info/IItem';
import { EquipSlotViewUI } from 'ui/common/EquipSlotViewUI';
import { ItemView } from './ItemView';

/** The gear in one slot. */
export class EquipSlotView extends EquipSlotViewUI {
  private m_userData: number = Const.EQUIP_SLOT_UNKNOWN;
  private m_itemView: ItemView | null = null;

  setUserData(slot: number): void {
    this.m_userData = slot;
    this.m_cellBg.skin = Const.getEquipSlotPicPath(slot);
  }
  getUserData(): number {
    return this.m_userData;
  }

  setItemInfo(item: IItem | null): void {
    if (item) {
      this.m_itemView ??= this.ui_itemView.addChild(new ItemView(true, false));
      this.m_itemView.setUserData(item);
    }
    if (this.m_itemView) this.m_itemView.visible = !!item;
  }
  /** Lights the item's frame. An empty slot has none. */
  highLight(on: boolean): void {
    this.m_itemView?.select(on);
  }
}
