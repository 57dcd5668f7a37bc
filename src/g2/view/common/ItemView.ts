import { Image, type Label } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { fillList } from 'g/ui/fillList';
import { Common } from 'g2/common/Common';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EquipMgr } from 'g2/EquipMgr';
import { G2EventMgr } from 'g2/EventMgr';
import { G2ItemMgr } from 'g2/ItemMgr';
import type { IItem } from 'g2/info/IItem';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ItemViewUI } from 'ui/common/ItemViewUI';

/** Widths of the durability bar: it ends before the padlock. */
const DURABILITY_WIDTH = { free: 90, locked: 69 };
const DOTS = { width: 19, height: 24, columns: 6 };
const DOT_BY_QUALITY: Record<number, string> = {
  [Const.QUALITY_1]: 'ui/icon_pj1.png',
  [Const.QUALITY_2]: 'ui/icon_pj2.png',
  [Const.QUALITY_3]: 'ui/icon_pj3.png',
  [Const.QUALITY_4]: 'ui/icon_pj4.png',
  [Const.QUALITY_5]: 'ui/icon_pj5.png',
};

/**
 * The item cell of the whole client. It shows a stack with all its marks, or a kind of item by its config id. Each
 * redraw reads the record anew. While on stage the cell follows every change of its item but count and durability:
 * those its owner sets.
 */
export class ItemView extends ItemViewUI {
  private m_userData: IItem | number | null = null;

  constructor(
    private readonly m_showDurability = false,
    clickShowDialog = true,
    private readonly m_showEquiped = false,
  ) {
    super();
    if (clickShowDialog) this.on('click', this, this.showDialog);
    const hub = G2EventMgr.inst();
    const ifMine = (itemID: string, redraw: () => void) => this.record?.getID() === itemID && redraw.call(this);
    this.listen(hub, G2EventMgr.EVENT_ID_ITEM_BIND, id => ifMine(id, this.refreshView));
    this.listen(hub, G2EventMgr.EVENT_ID_ITEM_RANK_PROPERTIES_UPDATE, id => ifMine(id, this.refreshView));
    this.listen(hub, G2EventMgr.EVENT_ID_ITEM_LOCK_UPDATE, id => ifMine(id, this.refreshEquipLockView));
    this.listen(hub, G2EventMgr.EVENT_ID_EQUIP_EMBED_SLOT_UPDATE, ids => {
      if (this.record && ids.contain(this.record.getID())) this.refreshEmbedsView();
    });
  }

  /** A record, or a config id. */
  setUserData(data: IItem | number): void {
    this.m_userData = data;
    this.refresh();
  }
  getUserData(): IItem | number | null {
    return this.m_userData;
  }
  private get record(): IItem | null {
    return typeof this.m_userData === 'object' ? this.m_userData : null;
  }

  refresh(): void {
    this.refreshView();
    this.refreshEquipedView();
    this.refreshEquipLockView();
    this.refreshEmbedsView();
  }
  refreshView(): void {
    const { m_userData: data, record } = this;
    if (data === null) return Log.error('ItemView.refreshView():null userData.');
    const configID = record?.getConfigID() ?? (data as number);
    this.name = `item${Const.getItemCfgIDBase(configID)}`;
    this.refreshViewByCfgID(configID);
    this.setCount(record?.getCount());
    this.ui_binding.visible = Const.getItemCfgIDType(configID) === Const.ITEM_CFG_ID_TYPE_BINDING;
    this.refreshDurability(record);
    this.m_damage.visible = !!record && G2ItemMgr.isEquipDamage(record);
    this.setRank(record?.getRank());
  }
  refreshViewByCfgID(configID: number): void {
    const row = G2DataMgr.inst().lookupItem(configID);
    if (!row) return;
    showPicture(this.m_qualityImg, Common.framePathByQuality(row.Quality));
    showPicture(this.m_iconImg, Common.itemIconPath(row.Icon));
  }
  private refreshDurability(record: IItem | null): void {
    const max = (this.m_showDurability && record && this.maxDurability(record)) ?? false;
    this.ui_cantbreak.visible = max !== false && max <= 0;
    this.ui_durability.visible = max !== false && max > 0;
    if (!max || max <= 0) return;
    const ratio = record!.getDurability() / max;
    this.ui_durability_val.text = `${Math.floor(ratio * 100)}%`;
    this.ui_durability_bar.width = this.ui_durability.width * ratio;
  }
  private maxDurability(record: IItem): number | null {
    return G2DataMgr.inst().lookupItemEquip(record.getConfigID())?.MaxDurability ?? null;
  }

  /** Sets the count, also for config ids: the number that a player gets or pays. */
  setCount(count: Maybe<number>): void {
    showText(this.m_txtCount, count && count > 1 ? `${count}` : null);
    this.ui_equipLock.y = this.m_txtCount.visible ? 45 : 74;
  }
  setRank(rank: Maybe<number>): void {
    const icon = rank ? Const.getEquipRankIcon(rank) : null;
    this.ui_rank.visible = !!icon;
    if (icon) this.ui_rank.skin = icon;
  }
  select(selected: boolean): void {
    this.ui_select.visible = selected;
  }

  refreshEquipedView(): void {
    const id = this.m_showEquiped && this.record?.getID();
    this.ui_equiped.visible = !!id && G2EquipMgr.inst().isEquipedInAnyPlan(id);
  }
  refreshEquipLockView(): void {
    const isLocked = !!this.record?.getLock();
    this.ui_equipLock.visible = isLocked;
    this.ui_durability_val.width = DURABILITY_WIDTH[isLocked ? 'locked' : 'free'];
  }
  refreshEmbedsView(): void {
    const embeds = this.record?.getEmbedDic();
    this.ui_embeds.visible = !!embeds;
    if (!embeds?.keys.length && !this.ui_embeds.children.length) return;
    fillList(this.ui_embeds, DOTS, this.record?.getSortedEmbedSlots() ?? [], slot => {
      const dot = new Image();
      dot.skin = dotOf(Math.abs(embeds!.get(slot)!));
      return dot;
    });
  }

  private showDialog(): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.node.tabviewbag.ItemDialog', this.m_userData!);
  }
}

/** Draws only what differs: each change of the bag redraws all its cells, and most of them stay as they were. */
function showPicture(image: Image, path: string): void {
  if (image.skin !== path) image.skin = path;
}

function showText(label: Label, text: string | null): void {
  label.visible = text !== null;
  if (text !== null) label.text = text;
}

function dotOf(partCfgID: number): string {
  const quality = G2DataMgr.inst().lookupItem(partCfgID)?.Quality;
  if (quality === undefined) Log.error(`can't find itemCfg with id:${partCfgID}`);
  else if (!DOT_BY_QUALITY[quality]) Log.error(`can't find imagePath with id:${quality}`);
  return DOT_BY_QUALITY[quality ?? 0] ?? '';
}
