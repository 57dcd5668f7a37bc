import { Log } from 'g/common/Log';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoCampFurn } from 'g2/info/InfoCampFurn';
import type { InfoCISSOps } from 'g2/info/InfoCISSOps';
import type { InfoItem } from 'g2/info/InfoItem';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2RepairMgr } from 'g2/RepairMgr';
import { GearDetails } from 'g2/view/common/GearDetails';
import { ItemPicker } from 'g2/view/common/ItemPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REQUIRE_CISS } from 'g2/view/common/roleChangesSchemes';
import { FurnFuncRepairEquipIconViewUI } from 'ui/furn/FurnFuncRepairEquipIconViewUI';
import { FurnFuncRepairUI } from 'ui/furn/FurnFuncRepairUI';
import { GEAR_GRID } from './furnPage';

/** Repairs worn gear and gear in the bag. */
export class FurnFuncRepairView extends FurnFuncRepairUI {
  private m_userData!: InfoCampFurn;
  private m_displays = 0;
  private readonly m_details = new GearDetails(this);
  private readonly m_requireView = new RoleChangesView(null, ROLE_CHANGES_SCHEME_REQUIRE_CISS(5));
  private readonly m_picker = new ItemPicker(
    this.m_equipIconsView,
    GEAR_GRID,
    () => new FurnFuncRepairEquipIconView(),
    id => this.onEquipIconClick(id),
  );

  constructor() {
    super();
    this.m_requirePH.addChild(this.m_requireView).pos(13, this.m_requirePH.height / 2).anchorY = 0.5;
    this.m_repairBtn.on('click', this, this.onRepairBtnClick);
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEM_DURABILITY_UPDATE, this.onEventItemDurabilityUpdate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, this.onEventItemBagUpdate);
    // The dialog of the chosen piece, opened from here, puts it on.
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_EQUIP_PLAN_SLOT_UPDATE, () => this.m_picker.refresh());
  }
  private onEventItemDurabilityUpdate(item: InfoItem): void {
    if (item.getID() === this.m_picker.selected?.getID()) this.refreshSelectView();
  }
  private onEventItemBagUpdate(): void {
    if (this.m_picker.selected) this.refreshSelectView();
  }
  setUserData(furn: InfoCampFurn): void {
    this.m_userData = furn;
  }
  /** When the answer comes, another tab may be on show, or this one for the second time. */
  onEnter(): void {
    const display = ++this.m_displays;
    G2CampMgr.inst().syncCISS(() => {
      if (this.displayedInStage && display === this.m_displays) this.refreshEquipIconViews();
    });
  }

  refreshEquipIconViews(): void {
    const items = G2ItemMgr.inst().getRepairableEquips();
    this.m_picker.show(items);
    if (items.length) this.select(items[0].getID());
  }
  select(itemID: string): void {
    this.m_picker.select(itemID);
    this.refreshSelectView();
  }
  onEquipIconClick(itemID: string): void {
    this.select(itemID);
  }
  refreshSelectView(): void {
    const item = this.m_picker.selected;
    if (!item) return Log.error('FurnFuncRepairView.refreshSelectView():null selected item');
    if (!this.m_details.show(item)) return;
    const cost = this.makeRequireProgram();
    if (cost) this.m_requireView.displayProgram(cost);
    const ratio = G2DataMgr.inst().lookupGame('EquipRepairRatio') ?? 0;
    this.m_repairRationLabel.text = TEXT_F('@C_FURNFUNCREPAIR_REFRESH', Math.floor(ratio * 100));
  }
  makeRequireProgram(): InfoRoleProgram | null {
    const item = this.m_picker.selected;
    const row = item && G2DataMgr.inst().lookupItemEquip(item.getConfigID());
    if (row) return new InfoRoleProgram(row.RepairCost);
    Log.error(`FurnFuncRepairView.makeRequireProgram():null item or equip config:${item?.getConfigID()}`);
    return null;
  }

  onRepairBtnClick(): void {
    const item = this.m_picker.selected;
    const cost = item && this.makeRequireProgram();
    if (!cost) return;
    const [itemID, furnID] = [item.getID(), this.m_userData.getID()];
    const redraw = () => {
      if (this.displayedInStage) this.refreshSelectView();
    };
    G2CampMgr.inst().cissCostProcess(cost, 1, (ops: InfoCISSOps) =>
      G2RepairMgr.inst().repair(itemID, furnID, ops, () => G2CampMgr.inst().syncCISS(redraw)),
    );
  }
}

export class FurnFuncRepairEquipIconView extends FurnFuncRepairEquipIconViewUI {
  private readonly m_itemView = new ItemView(true, false);

  constructor() {
    super();
    this.ui_itemPH.addChild(this.m_itemView);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_ITEM_DURABILITY_UPDATE, this.onItemDurabilityUpdateEvent);
  }
  private onItemDurabilityUpdateEvent(item: InfoItem): void {
    if (item.getID() === this.getUserData()?.getID()) this.m_itemView.refresh();
  }
  setUserData(item: InfoItem): void {
    this.m_itemView.setUserData(item);
    this.m_equipedLabel.visible = G2EquipMgr.inst().isEquipedInAnyPlan(item.getID());
  }
  getUserData(): InfoItem | null {
    return this.m_itemView.getUserData() as InfoItem | null;
  }
  select(selected: boolean): void {
    this.m_itemView.select(selected);
  }
}
