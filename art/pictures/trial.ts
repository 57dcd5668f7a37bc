/*
 * Draws one wide picture of five gates in a row, with a foe in each and arrows between them. The
 * table of waves drives the layout, and a wave's index sets the colour of its light, its count of
 * strokes and its place in the row.
 */
import { one, type Row } from '../draw/picture';
import { at, cut, group, line, mix, path, radial, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { within } from '../figures/limb';
import { monsters } from '../monsters/monsters';

/** The attackers of a trial, wave after wave: name, place of the feet, scale. */
const WAVES: [name: string, x: number, scale: number][] = [
  ['walker', 60, 0.228],
  ['runner', 62, 0.228],
  ['hound', 68, 0.25],
  ['bloated', 62, 0.218],
  ['armoured', 70, 0.232],
];
const GATE = 'M10,168V34L30,12H102L122,34V168Z';

/** A gate of the trial: the redder its light, the worse the attackers. */
function gate([name, x, scale]: (typeof WAVES)[number], i: number): string {
  // i / 4 runs from 0 at the first gate to 1 at the fifth, so the divisor belongs to a table of
  // five, as do the four arrows below.
  const glow = mix('#a87a3c', '#9a3420', i / 4);
  const light = radial(`gate${i}`, [
    [0, mix(glow, '#ffe2a0', 0.45)],
    [0.45, glow],
    [1, mix(glow, '#120c0a', 0.82)],
  ]);
  // Transforms apply from right to left: the point 245,656 goes to the origin, the negative x
  // scale mirrors the figure, and the feet land at x,160.
  const foe = group(`translate(${x},160) scale(${-scale},${scale}) translate(-245,-656)`, monsters[name]());
  const strokes = Array.from({ length: i + 1 }, (_, k) => path(`M${k * 11 + 4},-1h5l-4,10h-5z`, colour.accent)).join(
    '',
  );
  return (
    light +
    path('M2,172V30L26,4H106L130,30V172Z', colour.void) +
    path('M5,170V31L27,7H105L127,31V170Z', use('steelEdge')) +
    path('M7,170V32L28,9H104L125,32V170Z', use('steel')) +
    within(GATE, rect(0, 0, 132, 178, use(`gate${i}`)) + rect(0, 140, 132, 36, '#15100c', 'fill-opacity=".7"') + foe) +
    at(66 - (i + 1) * 5.5, 168, path(`M-8,-4H${(i + 1) * 11 + 8}L${(i + 1) * 11 + 2},9H-14Z`, colour.void) + strokes)
  );
}

const waves = one(({ w, h }) => {
  // A gate's cell is 132 wide and starts at 20 + i * 139.5, so 152 is where the first one ends and
  // its arrow begins.
  const next = (i: number) => `M${152 + i * 139.5},100l9,9l-9,9`;
  return (
    path(cut(0, 0, w, h, 12, 4), colour.void) +
    path(cut(2, 2, w - 4, h - 4, 11, 3), use('deep')) +
    rect(2, h - 26, w - 14, 24, colour.void, 'fill-opacity=".7"') +
    WAVES.map((wave, i) => at(20 + i * 139.5, 14, gate(wave, i))).join('') +
    [0, 1, 2, 3].map(i => line(next(i), colour.void, 9) + line(next(i), colour.edge, 3.5)).join('')
  );
});

export const trial: Row[] = [['league_trial', 728, 206, waves]];
