import { Panel, type Point, type Sprite } from 'engine';
import { Common } from 'g/common/Common';

export interface CellSize {
  width: number;
  height: number;
}

/** The arrangement of a list's cells: one column unless it says otherwise. */
export interface ListShape {
  /** Size of each cell's place, where it isn't the cell's own. */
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
  /** The least size of the list. In a panel it is the panel's size unless this says otherwise. */
  minWidth?: number;
  minHeight?: number;
}

/**
 * Shows one cell for each entry, in place of the former ones. The list takes the size of its cells; a panel around it
 * keeps its scroll place.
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

/** Gives a list the size of this many cells, and returns their places. */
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
