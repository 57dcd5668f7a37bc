import { icon } from '../draw/icons';
import { disc } from '../draw/materials';
import { one, type Row } from '../draw/picture';
import type { Ink } from '../draw/tokens';

/** Signs on round plates; the icons stand in the order of the names. */
const signs = (icons: string, ink: Ink = 'bone') =>
  one(({ w, index }) => disc(w, 'deep') + icon(w * 0.18, w * 0.16, w * 0.64, icons.split(' ')[index], ink));

/** What marks places on the map of their region. */
export const nodeIcons: Row[] = [
  ['9 101 102 103 104', 64, 64, signs('camping-tent jerrycan school-bag corn road')],
  ['105 106 107', 64, 64, signs('stone-bridge water-tower factory')],
  ['201 202 203 204', 64, 64, signs('trade subway-train first-aid-kit shopping-bag')],
  ['205 206 207 208', 64, 64, signs('fishing-boat cartwheel cargo-ship film-projector')],
  ['301 302 303 304', 64, 64, signs('wood-cabin radio-tower mine-wagon fruit-tree')],
  ['305 306 307 308', 64, 64, signs('bucket-wheel-excavator snowing observatory dam')],
];
export const regionIcons: Row[] = [['1 2 3', 96, 96, signs('farm-tractor modern-city mountains', 'amber')]];
/** Who is to be met there. */
export const peopleIcons: Row[] = [
  ['1 2 3 4 5 6', 40, 40, signs('first-aid-kit bow-arrow trade anvil campfire microphone')],
];
