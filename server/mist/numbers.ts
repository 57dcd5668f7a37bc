// The role's properties in a run, and the other effects of its buffs.
import {
  MIST_BUFF_TYPE_PET,
  PROPERTY_BH_ATK,
  PROPERTY_BH_ATK_RAG,
  PROPERTY_BH_ATK_SPD,
  PROPERTY_BH_ATK_TAR,
  PROPERTY_BH_CRIT,
  PROPERTY_BH_HIT,
  PROPERTY_DEF,
  PROPERTY_MAX_HP,
  PROPERTY_MEL_ATK,
  PROPERTY_MEL_ATK_RAG,
} from 'g2/define/constants';
import { fromPairs } from '../pairs';
import { lookup, rows } from '../tables';
import type { Run } from './runs';

/** Everybody's properties at the start of a run, whoever they are outside. */
const BARE: [number, number][] = [
  [PROPERTY_MAX_HP, 360],
  [PROPERTY_DEF, 2],
  [PROPERTY_BH_ATK, 24],
  [PROPERTY_BH_ATK_SPD, 16],
  [PROPERTY_BH_CRIT, 600],
  [PROPERTY_BH_HIT, 9000],
  [PROPERTY_BH_ATK_RAG, 1],
  [PROPERTY_BH_ATK_TAR, 1],
];

/** The properties of fists, from strength on: speed, luck, aim, reach, and number of targets. */
const FIST_NUMBERS = 6;

export const buffRow = (id: number) => lookup('MistBuff', id)!;
export const levelsOf = (id: number) => rows('MistBuffLv').filter(({ BuffCfgID }) => BuffCfgID === id);
export const levelRow = (id: number, lv: number) => levelsOf(id).find(({ Lv }) => Lv === lv)!;
export const heldLevels = ({ buffs }: Pick<Run, 'buffs'>) => [...buffs].map(([id, lv]) => levelRow(id, lv));

function sum(lists: number[][]): Map<number, number> {
  const sums = new Map<number, number>();
  for (const [id, value] of lists.flatMap(fromPairs<number>)) sums.set(id, (sums.get(id) ?? 0) + value);
  return sums;
}
/**
 * The properties with all buffs, without those of pets. Without a blade they are those of fists, so that the player
 * reads the values that count.
 */
export function numbersOf(run: Pick<Run, 'buffs'>): Map<number, number> {
  const own = heldLevels(run).filter(({ BuffCfgID }) => buffRow(BuffCfgID).Type !== MIST_BUFF_TYPE_PET);
  const numbers = sum([BARE.flat(), ...own.map(({ Properties }) => Properties)]);
  if (numbers.has(PROPERTY_MEL_ATK_RAG)) return numbers;
  for (let i = 0; i < FIST_NUMBERS; i++) numbers.set(PROPERTY_MEL_ATK + i, numbers.get(PROPERTY_BH_ATK + i) ?? 0);
  return numbers;
}
export const special = (run: Run, id: number): number =>
  sum(heldLevels(run).map(({ SpecialProperties }) => SpecialProperties)).get(id) ?? 0;
