import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { PropertiesView } from 'g2/view/common/PropertiesView';
import { markPlans } from 'g2/view/equip/markPlans';
import { EquipSelectItemViewUI } from 'ui/node/role/EquipSelectItemViewUI';

/** A piece of gear that fits into the slot, or is in it. */
export class EquipSelectItemView extends EquipSelectItemViewUI {
  /** Its argument is the item. */
  static readonly EVENT_PUTON_CLICK = 'event_puton';
  static readonly EVENT_TAKEOFF_CLICK = 'event_takeoff_click';
  /** Its argument is the item's id. */
  static readonly EVENT_TAKEOFF_ALL_CLICK = 'event_takeoff_all_click';

  private m_userData: InfoItem | null = null;
  private readonly m_itemView = this.m_iconPH.addChild(new ItemView(false, false));
  private readonly m_propertiesView = this.ui_propertyPH.addChild(new PropertiesView(2, 5, 2, 366, 88, 182));

  constructor() {
    super();
    this.m_itemView.pos(-4, -4);
    G2Theme.initHtmlDivElement(this.m_htmlName);
    this.m_itemView.on('click', this, this.onIconClick);
    this.ui_wearBtn.on('click', this, this.onWearBtnClick);
    this.ui_takeoffAllBtn.on('click', this, this.onTakeoffAllBtnClick);
    // The item's own dialog, opened from here, can put the piece on as well.
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_EQUIP_PLAN_SLOT_UPDATE, () => this.refreshView(this.m_userData!));
    this.on('display', this, this.onEnter);
  }
  setUserData(item: InfoItem): void {
    this.m_userData = item;
    this.name = `gear${Const.getItemCfgIDBase(item.getConfigID())}`;
    this.refreshView(item);
  }
  getUserData(): InfoItem | null {
    return this.m_userData;
  }
  /** For new players the guide points at the first row. */
  onEnter(): void {
    G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_6_EQUIP_WEAPON, 2);
  }

  refreshView(item: InfoItem): void {
    const row = G2DataMgr.inst().lookupItem(item.getConfigID());
    if (!row) return Log.error(`EquipSelectItemView:can't find item config with id:${item.getConfigID()}`);
    const equips = G2EquipMgr.inst();
    const isWorn = equips.isEquipedInSelectedPlan(item.getID());
    const canLeaveAll = equips.isEquipedInAnyPlan(item.getID());
    this.ui_wearBtn.label = isWorn ? '卸下' : '装备';
    const { y, height } = this.ui_takeoffAllBtn;
    this.ui_wearBtn.y = canLeaveAll ? this.height - y - height : (this.height - height) / 2;
    this.ui_takeoffAllBtn.visible = canLeaveAll;
    markPlans(this.ui_planView, equips.getItemPlans(item.getID()));

    this.m_itemView.setUserData(item);
    const isRanked = item.getRank() > Const.EQUIP_RANK_NORMAL;
    const rank = isRanked ? TEXT(Const.getEquipRankName(item.getRank())) : '';
    this.m_htmlName.innerHTML =
      `<font style='fontSize:24' color='#37a4ff'>${TEXT(row.Name)}</font>` +
      (rank && `<font style='fontSize:18' color='#ff7500'>&nbsp;&nbsp;${rank}</font>`);
    const durability = { name: '耐久:', value: G2ItemMgr.getDurabilityStr(item) };
    this.m_propertiesView.setUserData([item.getProperties(), durability]);
  }

  onIconClick(): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.node.tabviewbag.ItemDialog', this.m_userData!);
  }
  /** Since the row was drawn, another answer may have changed the worn gear. */
  onWearBtnClick(): void {
    const { EVENT_PUTON_CLICK, EVENT_TAKEOFF_CLICK } = EquipSelectItemView;
    const isWorn = G2EquipMgr.inst().isEquipedInSelectedPlan(this.m_userData!.getID());
    this.event(isWorn ? EVENT_TAKEOFF_CLICK : EVENT_PUTON_CLICK, this.m_userData);
  }
  onTakeoffAllBtnClick(): void {
    this.event(EquipSelectItemView.EVENT_TAKEOFF_ALL_CLICK, this.m_userData!.getID());
  }
}
