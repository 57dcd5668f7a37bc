import type { Sprite } from 'engine';
import { fillList, type ListShape } from 'g/ui/fillList';
import type { InfoItem } from 'g2/info/InfoItem';

export interface PickerCell extends Sprite {
  setUserData(item: InfoItem): void;
  select(selected: boolean): void;
}

/** Items in a grid, at most one of them chosen. */
export class ItemPicker<Cell extends PickerCell> {
  private m_cells = new Map<string, { item: InfoItem; cell: Cell }>();
  private m_selectedID: string | null = null;

  constructor(
    private readonly m_list: Sprite,
    private readonly m_shape: ListShape,
    private readonly m_makeCell: () => Cell,
    /** Gets the id of the item. */
    private readonly m_onClick: (itemID: string) => void,
  ) {}

  /** In place of those before; the choice stays, even if its item is gone. */
  show(items: readonly InfoItem[]): void {
    this.m_cells = new Map();
    fillList(this.m_list, this.m_shape, items, item => {
      const cell = this.m_makeCell();
      cell.setUserData(item);
      cell.on('click', this, () => this.m_onClick(item.getID()));
      this.m_cells.set(item.getID(), { item, cell });
      return cell;
    });
    this.select(this.m_selectedID);
  }
  /** Null for none. */
  select(itemID: string | null): void {
    this.m_selectedID = itemID;
    for (const [id, { cell }] of this.m_cells) cell.select(id === itemID);
  }
  get first(): InfoItem | null {
    return this.m_cells.values().next().value?.item ?? null;
  }
  has(itemID: string): boolean {
    return this.m_cells.has(itemID);
  }
  /** Null without a choice, and when the chosen item is shown no more. */
  get selected(): InfoItem | null {
    return this.m_cells.get(this.m_selectedID ?? '')?.item ?? null;
  }
  getCell(itemID: string): Cell | null {
    return this.m_cells.get(itemID)?.cell ?? null;
  }
}
