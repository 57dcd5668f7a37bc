import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { ItemView } from 'g2/view/common/ItemView';
import { ThrowItemSelectItemViewUI } from 'ui/equip/ThrowItemSelectItemViewUI';
import { markPlans } from './markPlans';

/** One kind of item for throws, by its base id, with the bag's count of it. */
export interface ThrowChoice {
  configID: number;
  count: number;
}

export class ThrowItemSelectItemView extends ThrowItemSelectItemViewUI {
  /** Its argument is the config id. */
  static readonly EVENT_PUTON_CLICK = 'event_equip';
  static readonly EVENT_TAKEOFF_CLICK = 'event_unequip';

  private m_userData: ThrowChoice | null = null;
  private readonly m_iconView = this.m_iconPH.addChild(new ItemView());

  constructor() {
    super();
    this.m_iconView.pos(-4, -4);
    for (const text of [this.m_htmlName, this.ui_desHTML]) G2Theme.initHtmlDivElement(text);
    this.m_htmlName.style.fontSize = 24;
    this.ui_putonBtn.on('click', this, this.onPutonBtnClick);
    this.ui_takeoffBtn.on('click', this, this.onTakeoffBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_THROW_SLOT_UPDATE, this.onEventThrowSlotUpdate);
  }
  setUserData(choice: ThrowChoice): void {
    this.m_userData = choice;
    this.refreshView();
    this.refreshBtnView();
  }
  getUserData(): ThrowChoice | null {
    return this.m_userData;
  }

  refreshView(): void {
    const { configID, count } = this.m_userData!;
    const row = G2DataMgr.inst().lookupItem(configID);
    if (!row) return Log.error(`ThrowItemSelectItemView.refreshView():can't find item config with id:${configID}`);
    this.m_iconView.setUserData(configID);
    this.m_iconView.setCount(count);
    this.m_htmlName.innerHTML = TEXT(row.Name);
    this.ui_desHTML.innerHTML = TEXT(row.Des);
    markPlans(this.ui_planView, G2EquipMgr.inst().getThrowPlans(configID));
  }
  refreshBtnView(): void {
    const isInstalled = this.m_userData!.configID === G2EquipMgr.inst().getThrowSlot();
    this.ui_putonBtn.visible = !isInstalled;
    this.ui_takeoffBtn.visible = isInstalled;
  }
  onPutonBtnClick(): void {
    this.event(ThrowItemSelectItemView.EVENT_PUTON_CLICK, [this.m_userData!.configID]);
  }
  onTakeoffBtnClick(): void {
    this.event(ThrowItemSelectItemView.EVENT_TAKEOFF_CLICK);
  }
  onEventThrowSlotUpdate(_planIdx: number, oldID: number, newID: number): void {
    if ([oldID, newID].includes(this.m_userData!.configID)) this.refreshBtnView();
  }
}
