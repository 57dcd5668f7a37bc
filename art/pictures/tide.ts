import { one, type Row } from '../draw/picture';
import { circle, group, path } from '../draw/svg';
import { colour } from '../draw/tokens';
import { within } from '../figures/limb';
import { dead } from '../monsters/dead';
import { monsters } from '../monsters/monsters';

/** Signs of a tide of the dead, on the map and in the news. */

const RIM = '#e0603a';

/**
 * The sign's tail points at a place. The corners on the left are cut so far that a tide's face, which lies over them,
 * hides them.
 */
export const tideSign = one(
  () =>
    path('M18,6H212L218,12V58L206,70H122L110,83L98,70H18L3,55V21Z', colour.void) +
    path('M19.2,9H211L215,13V57L205,67H121L110,79L99,67H19.2L6,53.8V22.2Z', RIM) +
    path('M20.5,12H209L212,15V56L203,64H119L110,74L101,64H20.5L9,52.5V23.5Z', '#5b1a12') +
    path('M20.5,12H209L212,15V20H12.5Z', '#ffffff', 'opacity=".1"'),
);

const face = one(({ w }) => {
  const r = w / 2;
  const inside = `M${r - 31},${r}a31,31 0 1 0 62,0a31,31 0 1 0 -62,0Z`;
  const shoulders = path('M4,74Q8,52 30,50H44Q66,54 70,74Z', '#7a4a3a');
  // A walker's head and shoulders: a whole figure would reach too far out of so small a picture for the renderer.
  const head = shoulders + group(`translate(${r - 2},${r - 2}) scale(.56)`, dead('#8fa277'));
  return (
    circle(r, r, r, colour.void) +
    circle(r, r, r - 3, RIM) +
    circle(r, r, r - 7, '#3a1210') +
    within(inside, circle(r + 16, r - 18, 26, '#f0a04a', 'opacity=".35"') + head)
  );
});

/** The crowd from the back to the front: place of the head, size of the figure. */
const CROWD: [name: string, x: number, y: number, scale: number][] = [
  ['zombie', 148, 40, 0.42],
  ['bloated', 318, 42, 0.42],
  ['runner', 86, 66, 0.44],
  ['walker', 230, 38, 0.48],
  ['zombie_fat', 134, 106, 0.56],
  ['walker', 344, 100, 0.54],
  ['armoured', 236, 106, 0.6],
];
const BEHIND = 4;
const crowd = one(() => {
  const figures = CROWD.map(([name, x, y, scale]) =>
    group(`translate(${x},${y}) scale(${scale}) translate(-250,-100)`, monsters[name]()),
  );
  const dim = [0, 1, 2].map(i => `${'0 '.repeat(i)}.3 ${'0 '.repeat(4 - i)}`).join('');
  return (
    `<filter id="dim"><feColorMatrix values="${dim}0 0 0 1 0"/></filter>` +
    `<g filter="url(#dim)">${figures.slice(0, BEHIND).join('')}</g>${figures.slice(BEHIND).join('')}`
  );
});

export const tide: Row[] = [
  ['dlg_1', 460, 230, crowd],
  ['icon_1', 74, 74, face],
];
