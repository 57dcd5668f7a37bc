import { Log } from 'g/common/Log';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { G2Theme } from 'g2/Theme';
import { ItemView } from 'g2/view/common/ItemView';
import { EmbedSelectItemViewUI } from 'ui/embed/EmbedSelectItemViewUI';
import { showPartProperties } from './partProperties';

/** The part that is in the slot now, or a stack of the bag. */
export type PartChoice = { type: 0; configID: number } | { type: 1; itemInfo: InfoItem };

/** A part to choose. The argument of its events is the row itself. */
export class EmbedSelectItemView extends EmbedSelectItemViewUI {
  static readonly EVENT_PUTON = 'event_puton';
  static readonly EVENT_TAKEOFF = 'event_takeoff';

  private m_userData: PartChoice | null = null;
  private readonly m_itemView = new ItemView();

  constructor() {
    super();
    this.ui_iconPH.addChild(this.m_itemView).pos(-4, -4);
    G2Theme.initHtmlDivElement(this.ui_name);
    this.ui_putonBtn.on('click', this, this.onPutonBtnClick);
    this.ui_takeofBtn.on('click', this, this.onTakeoffBtnClick);
  }
  setUserData(choice: PartChoice): void {
    this.m_userData = choice;
    this.refreshView();
    this.refreshBtnView();
  }
  getUserData(): PartChoice | null {
    return this.m_userData;
  }
  /** 0 for none. */
  getItemCfgID(): number {
    const choice = this.m_userData;
    if (!choice) {
      Log.error('EmbedSelectItemView.getItemCfgID():null userData');
      return 0;
    }
    return choice.type ? choice.itemInfo.getConfigID() : choice.configID;
  }

  refreshView(): void {
    const part = this.getItemCfgID();
    if (!part) return;
    const isFitted = this.m_userData?.type === 0;
    this.m_itemView.setUserData(part);
    const mark = isFitted ? "<font color='#78b170' style='fontSize:24'>(已改装)</font>" : '';
    this.ui_name.innerHTML = G2ItemMgr.getNameWithQualityHTML(part, 24) + mark;
    showPartProperties(this.ui_properties, part);
  }
  refreshBtnView(): void {
    const isFitted = this.m_userData?.type === 0;
    this.ui_putonBtn.visible = !isFitted;
    this.ui_takeofBtn.visible = isFitted;
  }
  onPutonBtnClick(): void {
    this.event(EmbedSelectItemView.EVENT_PUTON, this);
  }
  onTakeoffBtnClick(): void {
    this.event(EmbedSelectItemView.EVENT_TAKEOFF, this);
  }
}
