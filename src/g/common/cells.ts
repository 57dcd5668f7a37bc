import type { Point } from 'engine';

export interface TableLayout {
  poss: Point[];
  width: number;
  height: number;
}

/** Places equal cells row by row, or all in one row without a number of columns. Nearly every list screen uses it. */
export function tableLayout(
  marginLeft: number,
  marginTop: number,
  marginRight: number,
  marginBottom: number,
  paddingX: number,
  paddingY: number,
  cellW: number,
  cellH: number,
  columns: number | null | undefined,
  itemCount: number,
  minWidth = 0,
  minHeight = 0,
): TableLayout {
  const perRow = columns && columns > 0 ? columns : Number.POSITIVE_INFINITY;
  const poss = Array.from({ length: itemCount }, (_, i) => ({
    x: marginLeft + (i % perRow) * (cellW + paddingX),
    y: marginTop + Math.floor(i / perRow) * (cellH + paddingY),
  }));
  const right = Math.max(0, ...poss.map(cell => cell.x + cellW));
  const bottom = poss.length ? poss[poss.length - 1].y + cellH : 0;
  return { poss, width: Math.max(right + marginRight, minWidth), height: Math.max(bottom + marginBottom, minHeight) };
}
