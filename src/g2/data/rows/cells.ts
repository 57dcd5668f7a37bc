// Types of cells in the table files. All are plain JSON values; the names tell a reader which kind of text it is.

/** A language id ("@D_...") or finished text: show it through `TEXT`. */
export type Text = string;
/** A role program: commands joined by ";", as "BAG_UPDATE:40109,5". */
export type Program = string;
/** Logical path of a picture or another file, or its name in the folder that the reader adds. */
export type Path = string;
/** Two numbers: x, y. */
export type Point = number[];
/** A map as one flat list: key, value, key, value ... */
export type Pairs = number[];

/** Any id that can stand in the "ID" column of a table. */
export interface WithID {
  ID: number;
}

/** How something is unlocked: caps, items, total recharge or a condition in words. One of the other cells goes with it. */
export interface Unlock {
  UnlockType: number;
  UnlockCap: number;
  UnlockCost?: Program;
  /** Row of TotalRecharge. */
  UnlockTotalRecharge: number;
  UnlockDes?: Text;
}
