import { icon } from '../draw/icons';
import { disc } from '../draw/materials';
import { one, type Row } from '../draw/picture';
import type { Ink } from '../draw/tokens';
import { nodes, regions, sign } from '../map/signs';

/** Signs on round plates; the icons stand in the order of the names. */
const signs = (icons: string, ink: Ink = 'bone') =>
  one(({ w, index }) => disc(w, 'deep') + icon(w * 0.18, w * 0.16, w * 0.64, icons.split(' ')[index], ink));

type Drawings = Record<number, () => string>;
const cutOuts = (drawings: Drawings, width: number, height: number, above: number): Row[] =>
  Object.entries(drawings).map(([id, draw]) => [id, width, height, one(({ w }) => sign(draw(), w / 2, above))]);

/** What marks places on the map of their region, and regions on that of the world. */
export const nodeIcons = cutOuts(nodes, 120, 128, 54);
export const regionIcons = cutOuts(regions, 123, 176, 99);
/** Who is to be met there. */
export const peopleIcons: Row[] = [
  ['1 2 3 4 5 6', 40, 40, signs('first-aid-kit bow-arrow trade anvil campfire microphone')],
];
