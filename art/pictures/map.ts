import { icon } from '../draw/icons';
import { disc } from '../draw/materials';
import { one, type Row } from '../draw/picture';
import type { Ink } from '../draw/tokens';

/** Signs on round plates; the icons stand in the order of the names. */
const signs = (icons: string, ink: Ink = 'bone') =>
  one(({ w, index }) => disc(w, 'deep') + icon(w * 0.18, w * 0.16, w * 0.64, icons.split(' ')[index], ink));

/** What marks places on the map of their region. */
export const nodeIcons: Row[] = [
  ['101 102 103 104', 64, 64, signs('jerrycan school-bag corn road')],
  ['201 202 203 204', 64, 64, signs('trade subway-train first-aid-kit water-tower')],
  ['301 302 303 304', 64, 64, signs('wood-cabin radio-tower mine-wagon stone-bridge')],
];
export const regionIcons: Row[] = [['1 2 3', 96, 96, signs('farm-tractor modern-city mountains', 'amber')]];
/** Who is to be met there. */
export const peopleIcons: Row[] = [
  ['1 2 3 4 5 6', 40, 40, signs('first-aid-kit bow-arrow trade anvil campfire microphone')],
];
