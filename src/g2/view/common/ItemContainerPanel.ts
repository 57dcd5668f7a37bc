import { Panel, View } from 'engine';
import { fillList } from 'g/ui/fillList';
import { G2BagMgr } from 'g2/BagMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { InfoItem } from 'g2/info/InfoItem';
import { G2Theme } from 'g2/Theme';
import { CellView } from './CellView';
import { ItemView } from './ItemView';

/** Milliseconds for which items keep their places after a tap that changed them, so that the thumb can go on. */
const SETTLE = 3000;

/** The cells of a bag or box. Its stacks fill the first ones, sorted and perhaps of one type alone. */
export class ItemContainerPanel extends Panel {
  static readonly CELL_W = 100;
  static readonly CELL_H = 100;
  /** Its argument is the record of the item. */
  static readonly EVENT_ITEM_CLICK = 'item_click';

  private readonly m_innerView = this.addChild(new View());
  private m_cellViews: CellView[] = [];
  /** Views in the cells, from the first one on. Unused ones are kept for later. */
  private readonly m_itemViews: ItemView[] = [];
  private m_typeFilter: number = Const.ITEM_TYPE_UNKNOWN;
  private m_capcaity: number | null = null;
  private m_items: readonly InfoItem[] | null = null;
  /** The items in the cells, in their order. */
  private m_shownItems: (InfoItem | null)[] = [];
  /** Set where each tap takes an item away: the others keep their places, for the next tap may be on its way to one. */
  emptiesByTaps = false;
  private m_isTapped = false;
  /** The number of cells drawn so far: a large bag has hundreds that nobody scrolls to. */
  private m_filled = 0;

  constructor(
    width: number,
    height: number,
    private readonly m_columns = 6,
    private readonly m_marginX = 14,
    private readonly m_marginY = 14,
    private readonly m_padding = 14,
  ) {
    super();
    this.size(width, height);
    this.m_innerView.size(width, height);
    this.barV.skin = G2Theme.DEFAULT_VSCROLL_SKIN;
    this.barV.on('change', this, this.fillCells);
  }

  setCapacity(capacity: number): void {
    if (capacity === this.m_capcaity) return;
    this.m_capcaity = capacity;
    this.__refreshCapacityView();
    this.refreshItemsView();
  }
  /** The owner's own list: it is read, never changed. */
  setItems(items: readonly InfoItem[]): void {
    this.m_items = items;
    this.refreshItemsView();
    if (this.m_isTapped) this.timer.once(SETTLE, this, this.settle);
  }
  setTypeFilter(itemType: number): void {
    if (itemType === this.m_typeFilter) return;
    this.m_typeFilter = itemType;
    this.settle();
    this.scrollTo(0, 0);
  }
  /** Puts the items in order at once. */
  settle(): void {
    this.m_isTapped = false;
    this.refreshItemsView();
  }

  private __refreshCapacityView(): void {
    this.m_itemViews.length = 0;
    const shape = {
      width: ItemContainerPanel.CELL_W,
      height: ItemContainerPanel.CELL_H,
      columns: this.m_columns,
      gapX: this.m_padding,
      gapY: this.m_padding,
      left: this.m_marginX,
      right: this.m_marginX,
      top: this.m_marginY,
      bottom: this.m_marginY,
      minWidth: this.m_innerView.width,
      minHeight: this.m_innerView.height,
    };
    const cells = Array.from({ length: this.m_capcaity ?? 0 });
    this.m_cellViews = fillList(this.m_innerView, shape, cells, () => new CellView());
  }

  refreshItemsView(): void {
    const items = G2BagMgr.filterItemsByType(this.m_typeFilter, this.m_items ?? []);
    const sorted = items.map(item => ({ item, order: item.sortNum() })).sort((a, b) => a.order - b.order);
    const inOrder = sorted.map(({ item }) => item);
    this.m_shownItems = this.m_isTapped ? inTheirPlaces(this.m_shownItems, inOrder, this.m_cellViews.length) : inOrder;
    this.m_filled = 0;
    this.fillCells();
  }
  /** Fills cells down to a panel's height below the visible part. */
  private fillCells(): void {
    const end = this.barV.value + 2 * this.height;
    for (let i = this.m_filled; this.m_cellViews[i]?.y < end; i++) {
      const item = this.m_shownItems[i];
      if (item) showItem(this.itemViewIn(this.m_cellViews[i], i), item);
      if (this.m_itemViews[i]) this.m_itemViews[i].visible = !!item;
      this.m_filled = i + 1;
    }
  }
  private itemViewIn(cell: CellView, index: number): ItemView {
    const present = this.m_itemViews[index];
    if (present) return present;
    const view = cell.addChild(new ItemView(true, false));
    view.pos((ItemContainerPanel.CELL_W - view.width) / 2, (ItemContainerPanel.CELL_H - view.height) / 2);
    view.on('click', this, () => {
      this.m_isTapped = this.emptiesByTaps;
      this.event(ItemContainerPanel.EVENT_ITEM_CLICK, view.getUserData());
    });
    this.m_itemViews[index] = view;
    return view;
  }
}

/** Items that have gone leave a gap. New ones follow the rest, and fill gaps only when there are no more cells. */
function inTheirPlaces(
  before: readonly (InfoItem | null)[],
  items: readonly InfoItem[],
  cells: number,
): (InfoItem | null)[] {
  const placed = new Set(before.map(item => item?.getID()));
  const shown = before.map(old => items.find(item => item.getID() === old?.getID()) ?? null);
  for (const item of items.filter(item => !placed.has(item.getID()))) {
    const gap = shown.length < cells ? -1 : shown.indexOf(null);
    shown[gap < 0 ? shown.length : gap] = item;
  }
  return shown;
}

/** Items that the tables don't know have no pictures: none of the item before may stay. */
function showItem(view: ItemView, item: InfoItem): void {
  if (!G2DataMgr.inst().lookupItem(item.getConfigID())) view.m_qualityImg.skin = view.m_iconImg.skin = '';
  view.setUserData(item);
}
