import { Log } from 'g/common/Log';
import { G2EmbedMgr } from 'g2/EmbedMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { EmbedSlotItemViewUI } from 'ui/embed/EmbedSlotItemViewUI';
import { showPartProperties } from './partProperties';

/** One slot of a piece of gear, with a record that stays up to date. */
export interface EmbedSlot {
  itemInfo: InfoItem;
  /** Slots count from 1. */
  slot: number;
}

/** The part in a slot. A tap on it offers others that fit. */
export class EmbedSlotItemView extends EmbedSlotItemViewUI {
  private m_userData: EmbedSlot | null = null;
  private readonly m_itemView = new ItemView(false, false);

  constructor() {
    super();
    this.ui_icon.addChild(this.m_itemView).pos(-4, -4);
    for (const text of [this.ui_name, this.ui_hint]) G2Theme.initHtmlDivElement(text);
    this.ui_hint.style.color = '#78b170';
    this.ui_name.style.fontSize = 24;
    this.ui_icon.on('click', this, this.onIconClick);
    this.ui_takeoffBtn.on('click', this, this.onTakeoffBtnClick);
  }
  setUserData(slot: EmbedSlot): void {
    this.m_userData = slot;
    this.refreshView();
  }
  getUserData(): EmbedSlot | null {
    return this.m_userData;
  }

  refreshView(): void {
    if (!this.m_userData) return Log.error('EmbedSlotItemView.refreshView():null userData');
    const part = this.m_userData.itemInfo.getEmbedABS(this.m_userData.slot);
    for (const view of [this.m_itemView, this.ui_properties, this.ui_end, this.ui_takeoffBtn]) view.visible = !!part;
    for (const view of [this.ui_empty, this.ui_hint]) view.visible = !part;
    this.ui_hint.innerHTML = TEXT('@C_EMBEDSLOT_REFRESH');
    this.ui_name.innerHTML = part ? G2ItemMgr.getNameWithQualityHTML(part, 24) : TEXT('@C_EMBEDSLOT_REFRESH2');
    if (!part) return;
    this.m_itemView.setUserData(part);
    showPartProperties(this.ui_properties, part);
  }

  onIconClick(): void {
    if (!this.m_userData) return Log.error('EmbedSlotItemView.onIconClick():null userData');
    G2ViewMgr.inst().showDialogAbout('g2.view.embed.EmbedSelectItemDialog', this.m_userData);
  }
  onTakeoffBtnClick(): void {
    if (!this.m_userData) return Log.error('EmbedSlotItemView.onTakeoffBtnClick():null userData');
    G2EmbedMgr.inst().takeoff(this.m_userData.itemInfo.getID(), this.m_userData.slot);
  }
}
