import type { Sprite } from 'engine';
import { fillList, type ListShape } from 'g/ui/fillList';

/** A list of things to build, make or plant, one of them chosen. */
export class Choice<Cell extends Sprite> {
  /** The id of the chosen thing; 0 while there is none. */
  id = 0;
  private readonly m_cells = new Map<number, Cell>();

  constructor(
    private readonly m_list: Sprite,
    private readonly m_shape: ListShape,
    private readonly m_makeCell: (id: number) => Cell,
    private readonly m_mark: (cell: Cell, isChosen: boolean) => void,
    private readonly m_onChange: () => void,
  ) {}

  /** Chooses the first thing, so that a cost always has its subject on show. */
  show(ids: readonly number[]): void {
    this.m_cells.clear();
    this.id = 0;
    fillList(this.m_list, this.m_shape, ids, id => {
      const cell = this.m_makeCell(id);
      cell.on('click', this, this.select, [id]);
      this.m_cells.set(id, cell);
      return cell;
    });
    if (ids.length) this.select(ids[0]);
  }
  select(id: number): void {
    if (!this.m_cells.has(id)) return;
    this.id = id;
    for (const [each, cell] of this.m_cells) this.m_mark(cell, each === id);
    this.m_onChange();
  }
}
