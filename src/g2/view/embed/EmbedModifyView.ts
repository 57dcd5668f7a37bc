import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { InfoItem } from 'g2/info/InfoItem';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { ItemPicker } from 'g2/view/common/ItemPicker';
import { ItemView } from 'g2/view/common/ItemView';
import { PropertiesView } from 'g2/view/common/PropertiesView';
import { inWorkOrder } from 'g2/view/common/workOrder';
import { EmbedModifyViewUI } from 'ui/embed/EmbedModifyViewUI';
import { EmbedSlotItemView } from './EmbedSlotItemView';

const ICONS = { width: 100, height: 100, columns: 5, gapX: 30, gapY: 30, left: 6, top: 6, right: 6, bottom: 6 };
const SLOTS = { gapY: 10, top: 2 };

/** Gear with slots, and the parts in them. */
export class EmbedModifyView extends EmbedModifyViewUI {
  private readonly m_propertiesView = new PropertiesView(0, 2, 3, 0, 0, 216, 30);
  private readonly m_picker = new ItemPicker(
    this.m_equipIconsView,
    ICONS,
    () => new ItemView(false, false, true),
    id => this.onEquipIconClick(id),
  );

  /** The piece that is chosen at first. */
  constructor(private m_defaultItem: string | null) {
    super();
    this.ui_properties.addChild(this.m_propertiesView).y = 5;
    for (const text of [this.ui_name, this.ui_des]) G2Theme.initHtmlDivElement(text);
    this.ui_des.style.color = '#d5d5d5';
    this.on('display', this, this.onEnter);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_EQUIP_EMBED_SLOT_UPDATE, this.onEventEquipEmbedSlotUpdate);
  }
  onEnter(): void {
    this.refreshEquipIconViews();
    this.defaultSelect();
  }

  refreshEquipIconViews(): void {
    this.m_picker.show(inWorkOrder(G2ItemMgr.inst().getEmbedableEquips()));
  }
  defaultSelect(): void {
    const wanted = this.m_defaultItem;
    this.m_defaultItem = null;
    if (wanted && this.m_picker.has(wanted)) this.select(wanted);
    else this.select((this.m_picker.selected ?? this.m_picker.first)?.getID() ?? null);
  }
  /** Chooses a piece, or none with null. */
  select(itemID: string | null): void {
    this.m_picker.select(itemID);
    this.refreshSelectItemView();
  }
  getSelectedItemInfo(): InfoItem | null {
    return this.m_picker.selected;
  }
  onEquipIconClick(itemID: string): void {
    if (itemID !== this.getSelectedItemInfo()?.getID()) this.select(itemID);
  }

  refreshSelectItemView(): void {
    const item = this.getSelectedItemInfo();
    this.ui_details.visible = !!item;
    this.ui_empty.visible = !item;
    if (!item) return;
    this.ui_name.innerHTML = G2ItemMgr.getNameWithRankHTML(item, 24);
    const row = G2DataMgr.inst().lookupItem(item.getConfigID());
    if (!row) {
      return Log.error(`EmbedModifyView.refreshSelectItemView():can't find item config with id:${item.getConfigID()}`);
    }
    this.ui_des.innerHTML = TEXT(row.Des);
    this.m_propertiesView.setUserData([item.getProperties()]);
    this.ui_des.y = this.ui_name.y + this.ui_name.height + 5;
    this.ui_properties.y = this.ui_des.y + this.ui_des.height + 5;
    this.refreshSlotViews();
  }
  refreshSlotViews(): void {
    const itemInfo = this.getSelectedItemInfo();
    if (!itemInfo) return;
    const row = G2DataMgr.inst().lookupItemEquip(itemInfo.getConfigID());
    if (!row) {
      Log.error(`EmbedModifyView.refreshSlotViews():can't find item equip config with id:${itemInfo.getConfigID()}`);
    }
    const slots = Array.from({ length: row?.EmbedSlot ?? 0 }, (_, i) => i + 1);
    fillList(this.ui_slotView, SLOTS, slots, slot => {
      const view = new EmbedSlotItemView();
      view.setUserData({ itemInfo, slot });
      return view;
    });
  }
  onEventEquipEmbedSlotUpdate(items: Set<string>): void {
    const id = this.getSelectedItemInfo()?.getID();
    if (id && items.contain(id)) this.refreshSlotViews();
  }
}
