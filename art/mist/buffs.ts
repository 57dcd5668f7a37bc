/*
 * Turns the name of a gain into a picture built from small tables of outline, material and rarity.
 * The table that holds a name settles its shape, and the rarity settles the tint of rim and
 * ground. buffIcon looks the name up, then stacks frame, ground, icon and, on squares, the strokes
 * into one string of SVG.
 */
import { icon } from '../draw/icons';
import { cut, group, line, mix, path, radial, use } from '../draw/svg';
import { type Ink, quality } from '../draw/tokens';
import { within } from '../figures/limb';
import { INK, inked } from './air';

// Gains of a run through the mist: things, beasts and states are square, skills are round; the ground tells how rare
// they are.

/** Outline, material, rarity from 1 to 5. */
type Buff = [sign: string, ink: Ink, rarity: number];
const square: Record<string, Buff> = {
  calm: ['brain', 'cloth', 3],
  ear: ['third-eye', 'red', 4],
  haggle: ['coins', 'food', 2],
  night: ['night-vision', 'plant', 2],
  spore: ['mushrooms-cluster', 'plant', 5],
  heart: ['heart-plus', 'red', 3],
  arm: ['muscle-up', 'food', 1],
  gas: ['poison-gas', 'plant', 4],
  step: ['footsteps', 'bone', 1],
  sleep: ['night-sleep', 'water', 1],
  bow: ['bow-arrow', 'wood', 3],
  blade: ['machete', 'iron', 2],
  mask: ['gas-mask', 'cloth', 4],
  vest: ['kevlar-vest', 'iron', 3],
  boots: ['leather-boot', 'wood', 2],
  gloves: ['', 'amber', 1],
  revolver: ['revolver', 'iron', 3],
  raven: ['raven', 'iron', 4],
  hound: ['sitting-dog', 'food', 2],
  owl: ['owl', 'wood', 5],
};
/**
 * buffIcon tests for a key in this table to choose the circle and to leave out the strokes.
 */
const round: Record<string, Buff> = {
  shot: ['target-shot', 'amber', 3],
  wrap: ['bandage-roll', 'plant', 2],
  dash: ['sprint', 'water', 1],
  slam: ['punch-blast', 'red', 2],
  brace: ['hammer-nails', 'wood', 3],
};
/**
 * The later spread wins, so a name put in both tables would lose its square entry.
 */
export const buffs = { ...square, ...round };

/** Strokes at the foot count the rarity. */
const strokes = (rarity: number) =>
  Array.from({ length: rarity }, (_, i) => `M${92 - i * 9},100l7,-12h5l-7,12z`).join('');

const SQUARE = cut(4, 4, 92, 92, 13, 4);
const ROUND = 'M50,4A46,46 0 0 1 50,96A46,46 0 0 1 50,4Z';

/** A raincoat, torn and mended: no outline shows one. */
const raincoat = () =>
  inked('M37,38L22,62L32,70L37,61L33,84H67L63,61L68,70L78,62L63,38Q50,46 37,38Z', '#e0a534', 3.4) +
  inked('M35,41Q32,17 50,15Q68,17 65,41Q50,51 35,41Z', '#f3c457', 3.4) +
  path('M42,37Q41,25 50,24Q59,25 58,37Q50,42 42,37Z', INK) +
  line('M50,49V83M27,57l9,7M73,57l-9,7', INK, 2.4) +
  inked('M36,68L46,66L47,76L37,77Z', '#5f98a6', 2) +
  inked('M55,54L63,56L61,64L54,62Z', '#b8542e', 2);

/** An icon in a field of 100 x 100. */
export function buffIcon(name: string): string {
  // A name found in neither table throws here, since undefined can't be taken apart.
  const [sign, ink, rarity] = buffs[name];
  const shape = name in round ? ROUND : SQUARE;
  // Rarity counts from 1 and the list from 0: rarity 3 reads quality[2].
  const tone = mix(quality[rarity - 1], '#ffffff', 0.16);
  // Shrinks about the middle, 50,50. At 0.9 the circle's edge moves from 4 to 8.6, at 0.87 to
  // about 10, which leaves a tinted rim and a thin dark line inside it.
  const smaller = (scale: number, fill: string) =>
    group(`translate(50,50) scale(${scale}) translate(-50,-50)`, path(shape, fill));
  // The id carries the rarity because the colours depend on nothing else: two icons of one rarity
  // on a page define the same gradient.
  const ground = radial(`rarity${rarity}`, [
    [0, mix(tone, '#26363a', 0.3)],
    [1, mix(tone, INK, 0.78)],
  ]);
  return (
    ground +
    path(shape, INK, `stroke="${INK}" stroke-width="8" stroke-linejoin="round"`) +
    path(shape, tone) +
    smaller(0.9, INK) +
    smaller(0.87, use(`rarity${rarity}`)) +
    (sign ? icon(18, 16, 64, sign, ink, { contour: 24 }) : raincoat()) +
    (name in round ? '' : within(shape, path(strokes(rarity), tone)))
  );
}
