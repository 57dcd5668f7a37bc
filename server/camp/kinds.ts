// The tables' facts about a piece of furniture at its level.
import { lookup, rows } from '../tables';
import type { Furniture } from './camps';

type Piece = Pick<Furniture, 'kind' | 'lv'>;
type Cell =
  | 'FuncParamEnter'
  | 'FuncParamBox'
  | 'FuncParamMake'
  | 'FuncParamPlant'
  | 'FuncParamCollector'
  | 'FuncParamPetContainer';

export const kindRow = (kind: number) => lookup('CampFurn', kind);
const levelsOf = (kind: number) => rows('CampFurnLv').filter(({ FurnId }) => FurnId === kind);
export const levelRow = ({ kind, lv }: Piece) => levelsOf(kind).find(({ Lv }) => Lv === lv);

/** One value of a cell such as "Cap@=>10<=@IsGlobal@=>false". */
const valueIn = (cell: string | undefined, key: string) =>
  cell
    ?.split('<=@')
    .map(field => field.split('@=>'))
    .find(([name]) => name.trim() === key)?.[1]
    .trim() ?? '';

export const textOf = (furn: Piece, cell: Cell, key: string) => valueIn(levelRow(furn)?.[cell], key);
export const numberOf = (furn: Piece, cell: Cell, key: string) => Number(textOf(furn, cell, key));

/** Recipes or plants: each level adds its own. */
export const unlockedBy = ({ kind, lv }: Piece, cell: Cell, key: string) =>
  levelsOf(kind)
    .filter(({ Lv }) => Lv <= lv)
    .flatMap(row => valueIn(row[cell], key).split(';').filter(Boolean).map(Number));
