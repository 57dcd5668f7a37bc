interface Striped {
  setBG(colour: string, alpha: number): void;
}
/** Makes every second row darker. */
export function stripe<Row extends Striped>(row: Row, index: number): Row {
  row.setBG('#000000', index % 2 ? 0.4 : 0);
  return row;
}
