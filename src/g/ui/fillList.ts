import { Panel, type Point, type Sprite } from 'engine';
import { Common } from 'g/common/Common';

export interface CellSize {
  width: number;
  height: number;
}

/** How the cells of a list stand: in one column unless told otherwise. */
export interface ListShape {
  /** Of the place of each cell, where it isn't the cell's own size. */
  width?: number;
  height?: number;
  /** 0: all cells in one row. */
  columns?: number;
  gapX?: number;
  gapY?: number;
  left?: number;
  top?: number;
  right?: number;
  bottom?: number;
  /** The list is at least that large; in a panel, unless told otherwise, as large as the panel. */
  minWidth?: number;
  minHeight?: number;
}

/**
 * Shows one cell for each entry, in place of those that stood in the list before. The list takes the size of its cells;
 * a panel around it stays scrolled to where it was.
 */
export function fillList<Entry, Cell extends Sprite>(
  list: Sprite,
  shape: ListShape,
  entries: readonly Entry[],
  makeCell: (entry: Entry, index: number) => Cell,
): Cell[] {
  list.destroyChildren();
  const cells = entries.map(makeCell);
  const width = Math.max(...cells.map(cell => cell.width));
  const height = Math.max(...cells.map(cell => cell.height));
  const places = makeRoom(list, { width, height, ...shape }, cells.length);
  cells.forEach((cell, i) => {
    cell.pos(places[i].x, places[i].y);
    list.addChild(cell);
  });
  return cells;
}

/** Gives a list the size of so many cells, and tells where they stand. */
export function makeRoom(list: Sprite, shape: ListShape & CellSize, count: number): Point[] {
  const { columns = 1, gapX = 0, gapY = 0, left = 0, top = 0, right = 0, bottom = 0 } = shape;
  const panel = list.parent instanceof Panel ? list.parent : null;
  // A list that begins a little lower ends with its panel all the same, or few cells would scroll.
  const { minWidth = panel?.width, minHeight = panel ? panel.height - list.y : undefined } = shape;
  const { poss, width, height } = Common.tableLayout(
    left,
    top,
    right,
    bottom,
    gapX,
    gapY,
    shape.width,
    shape.height,
    columns,
    count,
    minWidth,
    minHeight,
  );
  list.size(width, height);
  return poss;
}
