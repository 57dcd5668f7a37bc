import { Panel, type Point, type Sprite } from 'engine';
import { type CellSize, type ListShape, makeRoom } from 'g/ui/fillList';
import type { InfoItem } from 'g2/info/InfoItem';

export interface PickerCell extends Sprite {
  setUserData(item: InfoItem): void;
  select(selected: boolean): void;
}

/**
 * Items in a grid, at most one of them chosen. Cells are only made when the player scrolls near them: some bags are
 * large.
 */
export class ItemPicker<Cell extends PickerCell> {
  private m_items: readonly InfoItem[] = [];
  private m_places: Point[] = [];
  /** Cells of the first items. */
  private m_cells: Cell[] = [];
  private m_selectedID: string | null = null;
  private readonly m_panel: Panel | null;

  constructor(
    private readonly m_list: Sprite,
    private readonly m_shape: ListShape & CellSize,
    private readonly m_makeCell: () => Cell,
    /** Its argument is the id of the item. */
    private readonly m_onClick: (itemID: string) => void,
  ) {
    this.m_panel = m_list.parent instanceof Panel ? m_list.parent : null;
    this.m_panel?.barV.on('change', this, this.makeCells);
  }

  /** Replaces the items. The choice stays, even if its item is gone. */
  show(items: readonly InfoItem[]): void {
    this.m_list.destroyChildren();
    this.m_cells = [];
    this.m_places = []; // the list may scroll as it gets its new size
    this.m_items = items;
    this.m_places = makeRoom(this.m_list, this.m_shape, items.length);
    this.makeCells();
  }
  /** Makes cells down to a panel's height below the visible part. */
  private makeCells(): void {
    const end = this.m_panel ? this.m_panel.barV.value + 2 * this.m_panel.height : Number.POSITIVE_INFINITY;
    for (let i = this.m_cells.length; this.m_places[i]?.y < end; i++) this.m_cells.push(this.makeCell(i));
  }
  private makeCell(index: number): Cell {
    const item = this.m_items[index];
    const { x, y } = this.m_places[index];
    const cell = this.m_list.addChild(this.m_makeCell());
    cell.pos(x, y);
    cell.setUserData(item);
    cell.select(item.getID() === this.m_selectedID);
    cell.on('click', this, () => this.m_onClick(item.getID()));
    return cell;
  }

  /** Draws anew what can be seen, each item in its place. */
  refresh(): void {
    for (const [i, cell] of this.m_cells.entries()) cell.setUserData(this.m_items[i]);
  }

  /** Chooses an item, or none with null. */
  select(itemID: string | null): void {
    this.m_selectedID = itemID;
    for (const [i, cell] of this.m_cells.entries()) cell.select(this.m_items[i].getID() === itemID);
  }
  get first(): InfoItem | null {
    return this.m_items[0] ?? null;
  }
  has(itemID: string): boolean {
    return this.m_items.some(item => item.getID() === itemID);
  }
  /** Null without a choice, and when the chosen item is no longer on show. */
  get selected(): InfoItem | null {
    return this.m_items.find(item => item.getID() === this.m_selectedID) ?? null;
  }
  /** Null for a cell that the player has not scrolled to yet. */
  getCell(itemID: string): Cell | null {
    return this.m_cells[this.m_items.findIndex(item => item.getID() === itemID)] ?? null;
  }
}
