import { Dictionary, registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2DressMgr } from 'g2/DressMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { OutlookView } from 'g2/view/common/OutlookView';
import { RoleDressDialogUI } from 'ui/dress/RoleDressDialogUI';
import { DressIconView } from './DressIconView';

const ICONS = { columns: 4, gapX: 10, gapY: 10, top: 5, minWidth: 0, minHeight: 0 };

/** The wardrobe: the figure tries clothes on at each tap, and wears them once the player saves. */
export class RoleDressDialog extends RoleDressDialogUI {
  /** Slot -> its choice since the dialog opened. A preview is never saved. */
  private readonly m_cache = new Dictionary<number, { dressID: number; isPreview: boolean }>();
  private m_iconViews: DressIconView[] = [];
  private readonly m_index2SlotTable = new Dictionary<number, number>();
  readonly m_outlookView = new OutlookView(null, OutlookView.roleDimention);

  constructor() {
    super();
    this.installSlotTab();
    this.ui_avatarPanel.addChild(this.m_outlookView).pos(270, 350);
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_saveBtn.on('click', this, this.onSaveBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_DRESS_PREVIEW, this.onEventPreview);
    this.on('display', this, this.onEnter);
  }
  installSlotTab(): void {
    const slots = G2DataMgr.inst().lookupGame('DressSlots');
    if (!slots) return Log.error('RoleDressDialog.installSlotTab():null DressSlots in game config!');
    for (const [index, slot] of slots.entries()) this.m_index2SlotTable.set(index, slot);
    this.ui_slotTab.labels = slots.map(slot => TEXT(Const.getEquipSlotName(slot))).join(',');
    this.ui_slotTab.selectHandler = () => this.slotTabSelectHandler();
  }
  onEnter(): void {
    this.refreshDressListView();
    this.refreshSelectView();
    this.refreshOutlookView();
  }
  slotTabSelectHandler(): void {
    this.refreshDressListView();
    this.ui_dressListPanel.scrollTo(0, 0);
    this.refreshSelectView();
  }

  getSelectedSlot(): number | null {
    return this.m_index2SlotTable.get(this.ui_slotTab.selectedIndex) ?? null;
  }
  getSelectedDressID(slot: number): number | null {
    return this.m_cache.get(slot)?.dressID ?? G2DressMgr.inst().getEquipedDress(slot);
  }

  refreshDressListView(): void {
    const slot = this.getSelectedSlot();
    if (slot === null) return Log.error('RoleDressDialog.refreshDressListView():null selectedSlot');
    const dresses = G2DataMgr.inst().listDressIdBySlot(slot);
    const choices = [Const.SLOT_DISPLAY_HIDE, Const.SLOT_DISPLAY_EQUIP, ...dresses];
    this.m_iconViews = fillList(this.ui_dressListView, ICONS, choices, dressID => {
      const icon = new DressIconView();
      icon.name = `dress${dressID}`;
      icon.setUserData({ slot, dressID });
      icon.on('click', this, this.onIconClick, [dressID]);
      return icon;
    });
  }
  refreshSelectView(): void {
    const slot = this.getSelectedSlot();
    if (slot === null) return;
    const chosen = this.getSelectedDressID(slot);
    for (const icon of this.m_iconViews) icon.select(icon.getUserData()?.dressID === chosen);
  }
  refreshOutlookView(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return;
    const outlook = G2RoleMgr.inst().getMyOutlook(role.getSelectWeapon());
    for (const [i, slot] of this.m_cache.keys.entries()) outlook.setDressID(slot, this.m_cache.values[i].dressID);
    this.m_outlookView.setUserData(outlook);
  }

  setCache(slot: number, dressID: number, isPreview: boolean): void {
    this.m_cache.set(slot, { dressID, isPreview });
    for (const [i, each] of this.m_cache.keys.entries()) {
      const entry = this.m_cache.values[i];
      Log.debug(`RoleDressDialog.setCache():slot:${each} dressID:${entry.dressID} isPreview:${entry.isPreview}`);
    }
    this.refreshOutlookView();
  }
  onIconClick(dressID: number): void {
    const isDress = dressID > Const.SLOT_DISPLAY_EQUIP;
    if (isDress && G2DressMgr.inst().getLockStatus(dressID) === Const.DRESS_LOCKED) {
      return G2DressMgr.inst().showUnlockDialog(dressID);
    }
    this.setCache(this.getSelectedSlot()!, dressID, false);
    this.refreshSelectView();
  }
  onEventPreview(dressID: number): void {
    const row = G2DataMgr.inst().lookupDress(dressID);
    if (!row) return Log.error(`RoleDressDialog.onEventPreview():can't find dress config with id:${dressID}`);
    this.setCache(row.Slot, dressID, true);
  }

  onSaveBtnClick(): void {
    const chosen = new Dictionary<number, number>();
    for (const [i, slot] of this.m_cache.keys.entries()) {
      const { dressID, isPreview } = this.m_cache.values[i];
      if (!isPreview) chosen.set(slot, dressID);
    }
    if (!chosen.keys.length) return;
    G2DressMgr.inst().puton(chosen, () => G2ViewMgr.inst().tip(TEXT('@C_ROLEDRESS_ONSAVE')));
  }
}
registerView('g2.view.dress.RoleDressDialog', RoleDressDialog);
