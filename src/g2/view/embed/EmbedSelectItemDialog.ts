import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { fillList } from 'g/ui/fillList';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EmbedMgr } from 'g2/EmbedMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { EmbedSelectItemDialogUI } from 'ui/embed/EmbedSelectItemDialogUI';
import { EmbedSelectItemView, type PartChoice } from './EmbedSelectItemView';
import type { EmbedSlot } from './EmbedSlotItemView';

const ROWS = { gapY: 10, top: 2 };

/** Parts that fit into a slot. */
export class EmbedSelectItemDialog extends EmbedSelectItemDialogUI {
  private m_userData: EmbedSlot | null = null;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_EQUIP_EMBED_SLOT_UPDATE, this.onEventEmbedSlotUpdate);
  }
  setUserData(slot: EmbedSlot): void {
    this.m_userData = slot;
    this.refreshItemViews();
  }
  getUserData(): EmbedSlot | null {
    return this.m_userData;
  }

  refreshItemViews(): void {
    if (!this.m_userData) return Log.error('EmbedSelectItemDialog.refreshItemViews():null userData');
    const { itemInfo, slot } = this.m_userData;
    const row = G2DataMgr.inst().lookupItemEquip(itemInfo.getConfigID());
    if (!row) {
      const id = itemInfo.getConfigID();
      Log.error(`EmbedSelectItemDialog.refreshItemViews():can't find equip item config with id:${id}`);
    }
    const fitted = itemInfo.getEmbedABS(slot);
    const stacks = row ? (G2BagMgr.inst().listEmbedPartItems(row.EmbedTypesSet) ?? []) : [];
    const choices: PartChoice[] = stacks.map(itemInfo => ({ type: 1, itemInfo }));
    if (row && fitted) choices.unshift({ type: 0, configID: fitted });
    this.ui_noParts.visible = !choices.length;
    fillList(this.ui_listView, ROWS, choices, choice => {
      const view = new EmbedSelectItemView();
      view.setUserData(choice);
      view.on(EmbedSelectItemView.EVENT_PUTON, this, this.onEventPuton);
      view.on(EmbedSelectItemView.EVENT_TAKEOFF, this, this.onEventTakeoff);
      return view;
    });
  }
  onEventPuton(row: EmbedSelectItemView): void {
    const choice = row.getUserData();
    if (!this.m_userData || choice?.type !== 1) return Log.error('EmbedSelectItemDialog.onEventPuton():null userData');
    const { itemInfo, slot } = this.m_userData;
    G2EmbedMgr.inst().puton(itemInfo.getID(), slot, choice.itemInfo.getID(), () => this.close());
  }
  onEventTakeoff(): void {
    if (!this.m_userData) return Log.error('EmbedSelectItemDialog.onEventTakeoff():null userData');
    G2EmbedMgr.inst().takeoff(this.m_userData.itemInfo.getID(), this.m_userData.slot);
  }
  onEventEmbedSlotUpdate(items: Set<string>): void {
    if (this.m_userData && items.contain(this.m_userData.itemInfo.getID())) this.refreshItemViews();
  }
}
registerView('g2.view.embed.EmbedSelectItemDialog', EmbedSelectItemDialog);
