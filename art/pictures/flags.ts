import { icon, outline } from '../draw/icons';
import { one, type Row } from '../draw/picture';
import { at, circle, cut, group, line, mix, path, rect, use } from '../draw/svg';
import { colour, type Ink } from '../draw/tokens';

/** Flags of leagues, signs of ranks and squads. */

type Pattern = 'plain' | 'pale' | 'chief' | 'bars' | 'split' | 'chevron';
type Hem = keyof typeof HEMS;

/** Each flag is known by its colour first, by its sign second: sign, cloth, second cloth, ink, pattern, hem. */
const FLAGS: [sign: string, cloth: string, second: string, ink: string, pattern: Pattern, hem: Hem][] = [
  ['lantern-flame', '#8e3022', '#6b2018', '#f3c568', 'plain', 'tail'],
  ['wolf-head', '#3b4c56', '#2b3942', '#e6ddc4', 'pale', 'torn'],
  ['raven', '#c2ac79', '#9c8556', '#231b15', 'plain', 'point'],
  ['anvil', '#a5562a', '#7b3c1d', '#f2e2b8', 'chevron', 'flat'],
  ['stag-head', '#4f6238', '#3a4a2a', '#ecdba8', 'chief', 'tail'],
  ['wheat', '#bb8a30', '#94681f', '#33230f', 'pale', 'point'],
  ['lighthouse', '#2f6a70', '#21494f', '#f0e0b4', 'bars', 'flat'],
  ['owl', '#5b3c55', '#432b40', '#e9cfa2', 'chief', 'point'],
  ['bull-horns', '#292521', '#3e362d', '#d8653a', 'split', 'torn'],
  ['oak-leaf', '#8a8a4e', '#66683a', '#f4ebc8', 'split', 'tail'],
  ['anchor', '#52798c', '#3b5a69', '#f1e6c6', 'chevron', 'point'],
  ['fox-head', '#cfc4a4', '#aa9b78', '#b04a22', 'bars', 'torn'],
];
const HEMS = {
  tail: 'L100,140L50,112L0,140',
  point: 'L100,112L50,142L0,112',
  flat: 'L100,132L0,132',
  torn: 'L100,128L91,124L86,139L72,126L63,134L52,122L45,138L31,127L22,141L12,126L0,133',
};
const PATTERNS: Record<Pattern, string> = {
  plain: '',
  pale: 'M22,0H78V150H22Z',
  chief: 'M0,0H100V26H0Z',
  bars: 'M0,98H100V108H0ZM0,14H100V24H0Z',
  split: 'M50,0H100V150H50Z',
  chevron: 'M0,150V112L50,82L100,112V150Z',
};
const sign = (name: string, x: number, y: number, size: number, ink: string, more = '') =>
  group(`translate(${x},${y}) scale(${size / 512})`, path(outline(name), ink), more);

/** A flag on its rod. */
const flag = one(({ index }) => {
  const [name, cloth, second, ink, pattern, hem] = FLAGS[index];
  const shape = `M0,0H100${HEMS[hem]}Z`;
  const folds =
    path('M0,0H12Q20,70 8,150H0ZM38,0Q46,70 36,150H50Q58,70 52,0ZM84,0Q90,70 82,150H100V0Z', '#000', 'opacity=".17"') +
    path('M16,0Q23,70 14,150H24Q32,70 26,0ZM62,0Q68,70 62,150H68Q76,70 70,0Z', '#ffe6b0', 'opacity=".13"');
  const y = pattern === 'chief' ? 34 : 24;
  const inside =
    rect(0, 0, 100, 150, cloth) +
    path(PATTERNS[pattern], second) +
    sign(name, 15, y + 3, 70, '#000', 'opacity=".28"') +
    sign(name, 15, y, 70, ink) +
    folds +
    rect(0, 0, 100, 15, use('shadeDown'));
  const rod =
    line('M4,8H116', '#0f0d0b', 14, 'stroke-linecap="round"') +
    line('M4,8H116', '#a5763f', 7, 'stroke-linecap="round"') +
    line('M4,6H116', '#e0b274', 2, 'stroke-linecap="round"');
  return (
    `<clipPath id="cloth"><path d="${shape}"/></clipPath>` +
    at(10, 10, path(shape, colour.void, 'stroke="#0f0d0b" stroke-width="11" stroke-linejoin="round"')) +
    at(10, 10, group('', inside, 'clip-path="url(#cloth)"')) +
    rod +
    [8, 112].map(x => circle(x, 8, 7.5, '#0f0d0b') + circle(x, 8, 4.6, '#c9c2b0')).join('')
  );
});
/** The flag's cloth and sign only, for lists. */
const pennon = one(({ index, w }) => {
  const [name, cloth, , ink] = FLAGS[index];
  return group(
    `scale(${w / 34})`,
    path('M1,1H33V33L17,39L1,33Z', colour.void) +
      path('M2,2H32V32L17,37.5L2,32Z', cloth) +
      path('M2,2H32V7H2Z', '#fff0cf', 'opacity=".22"') +
      sign(name, 4.5, 6, 25, ink),
  );
});

const METALS = [
  ['#ffd87e', '#b47412'],
  ['#dfe2dc', '#7d8584'],
  ['#e0a070', '#8a4a24'],
];
const medal = one(({ index }) => {
  const [lit, dark] = METALS[index];
  return (
    path('M10,30L4,56L16,50L25,58L34,50L46,56L40,30Z', colour.void) +
    path('M12,32L7,53L16,47L25,54L34,47L43,53L38,32Z', '#8e3022') +
    circle(25, 23, 23, colour.void) +
    circle(25, 23, 20.5, dark) +
    path('M4.5,23a20.5,20.5 0 0 1 41,0z', lit) +
    circle(25, 23, 15, mix(lit, dark, 0.45))
  );
});

/** Places of a squad's members; missing members leave theirs empty. */
const memberPlaces = one(({ h }) => {
  const edge = `fill-opacity=".45" stroke="${colour.line}" stroke-width="2" stroke-dasharray="7 6"`;
  return [0, 1, 2, 3, 4].map(i => path(cut(i * 104 + 2, 2, h - 4, h - 4, 10), '#0d0b09', edge)).join('');
});

/**
 * Signs of a squad's status: it waits outside or fights there; in the stronghold it looks for a fight, has one, or
 * rests.
 */
const DOINGS: [sign: string, ink: Ink][] = [
  ['three-friends', 'bone'],
  ['crossed-swords', 'iron'],
  ['hourglass', 'amber'],
  ['tower-flag', 'red'],
  ['campfire', 'food'],
];
const squadMark = one(
  ({ index }) =>
    path('M28,65L17,50H39Z', colour.void) +
    path('M28,62L20,50H36Z', colour.own) +
    circle(28, 28, 28, colour.void) +
    circle(28, 28, 25.5, colour.own) +
    circle(28, 28, 21, colour.void) +
    circle(28, 28, 20, mix(colour.own, '#14110e', 0.74)) +
    icon(9, 9, 38, ...DOINGS[index], { contour: 0 }),
);

const names = (kind: string, count: number) => Array.from({ length: count }, (_, i) => `${kind}_${i + 1}`).join(' ');
export const flags: Row[] = [
  [names('flag', FLAGS.length), 120, 160, flag],
  [names('pennon', FLAGS.length), 51, 60, pennon],
  [names('medal', METALS.length), 50, 58, medal],
  [names('squad', DOINGS.length), 56, 66, squadMark],
  ['member_places', 510, 94, memberPlaces],
];
