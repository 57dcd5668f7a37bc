import type { BattleCells } from './battle';
import type { CampCells, CampDerived } from './camp';
import type { GameCells } from './game';
import type { ItemCells, ItemDerived } from './item';
import type { LeagueCells, LeagueDerived } from './league';
import type { MistCells, MistDerived } from './mist';
import type { PetCells, PetDerived } from './pet';
import type { RoleCells, RoleDerived } from './role';
import type { ShopCells } from './shop';
import type { StoryCells, StoryDerived } from './story';
import type { SystemCells } from './system';
import type { WorldCells, WorldDerived } from './world';

/** The columns of every table, as its file holds them. An empty text cell is absent. */
export interface Cells
  extends SystemCells,
    WorldCells,
    RoleCells,
    ItemCells,
    CampCells,
    StoryCells,
    BattleCells,
    PetCells,
    MistCells,
    LeagueCells,
    ShopCells {
  Game: GameCells;
}

/** The fields that post-processing adds to rows; there only after `postProcess`. */
export interface Derived
  extends WorldDerived,
    RoleDerived,
    ItemDerived,
    CampDerived,
    StoryDerived,
    PetDerived,
    MistDerived,
    LeagueDerived {}

/** Name of a table in its file. */
export type TableId = keyof Cells;
/** Tables that are kept as a list. */
export type ListId = 'DirtyWord' | 'Guides';
/** Tables whose rows are found by their id: all but the lists and the one row of the game. */
export type DicId = Exclude<TableId, ListId | 'Game'>;

/** A row as its readers see it: `Row<'Node'>`. */
export type Row<T extends TableId> = T extends keyof Derived ? Cells[T] & Derived[T] : Cells[T];
