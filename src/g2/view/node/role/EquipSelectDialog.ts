import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { G2ViewMgr } from 'g2/ViewMgr';
import { EquipSelectDialogUI } from 'ui/node/role/EquipSelectDialogUI';
import { EquipSelectItemView } from './EquipSelectItemView';

/** Gear that fits into a slot: first the piece in it, then gear of other plans, then the bag. */
export class EquipSelectDialog extends EquipSelectDialogUI {
  static readonly CELL_WIDTH = 655;
  static readonly CELL_HEIGHT = 140;

  private m_userData: number = Const.EQUIP_SLOT_UNKNOWN;
  private m_itemViews: EquipSelectItemView[] = [];

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.m_cancelBtn.on('click', this, this.close);
  }
  /** The list shows the state at the time of this call. */
  setUserData(slot: number): void {
    this.m_userData = slot;
    this.refreshItemViews();
  }
  getUserData(): number {
    return this.m_userData;
  }

  refreshItemViews(): void {
    const { CELL_WIDTH: width, CELL_HEIGHT: height } = EquipSelectDialog;
    const items = G2EquipMgr.inst().queryEquipList(this.m_userData);
    this.ui_none.visible = !items.length;
    this.m_itemViews = fillList(this.ui_listView, { width, height, gapY: 10, top: 10 }, items, item => {
      const view = new EquipSelectItemView();
      view.setUserData(item);
      view.on(EquipSelectItemView.EVENT_PUTON_CLICK, this, this.onPuton);
      view.on(EquipSelectItemView.EVENT_TAKEOFF_CLICK, this, this.onTakeoff);
      view.on(EquipSelectItemView.EVENT_TAKEOFF_ALL_CLICK, this, this.onTakeoffAll);
      return view;
    });
    this.ui_listPanel.scrollTo(0, 0);
  }

  onPuton(item: InfoItem): void {
    G2EquipMgr.inst().rpcPuton(item.getID(), () => this.close());
  }
  onTakeoff(item: InfoItem): void {
    const row = G2DataMgr.inst().lookupItemEquip(item.getConfigID());
    if (!row) return Log.error(`EquipSelectDialog.onTakeoff():can't find equip config with id:${item.getConfigID()}`);
    G2EquipMgr.inst().rpcTakeoff(row.Slot, this.onceTakenOff());
  }
  onTakeoffAll(itemID: string): void {
    G2EquipMgr.inst().rpcTakeoffAll(itemID, this.onceTakenOff());
  }
  /** When the answer comes, the dialog may be open for another slot. */
  private onceTakenOff(): () => void {
    const asked = this.m_itemViews;
    return () => {
      G2ViewMgr.inst().tip('卸载装备成功');
      if (asked === this.m_itemViews) this.close();
    };
  }
}
