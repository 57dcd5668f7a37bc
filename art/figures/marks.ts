/*
 * Draws details for a face as two lists of ready SVG strings: one of marks such as scars,
 * freckles, plasters and paint, one of make-up. Marks stand in the coordinates of the whole
 * figure, while lid shapes are drawn around a point of their own and go through `eachEye`. The
 * entries carry no names, so a place in its list is all that tells one from another here.
 */
import { circle, group, line, path, rect } from '../draw/svg';
import { eachEye } from './face';
import { inked, patch, seam } from './limb';

/** Scars, freckles and paint. All of them end where the skin does. */

const SCAR = '#a83a2c';
/**
 * Shared by the smudges, the bands of the eye patch and the black below the eyes: a new tone
 * changes all three.
 */
const SOOT = '#2a1d14';
const PLASTER = '#ecd3a4';
const plaster = (x: number, y: number, angle: number, scale = 1) =>
  group(
    `translate(${x},${y}) rotate(${angle}) scale(${scale})`,
    rect(-12, -4.5, 24, 9, PLASTER, `rx="3" ${inked(2)}`) + rect(-4, -3.5, 8, 7, '#c9a878'),
  );

/**
 * Within an entry, what is added later lies on top: the scar's thin dark line needs the broad pale
 * one below it, and the eye patch covers the inner ends of its bands.
 */
export const marks: string[] = [
  // Over the eye
  seam('M222,78L233,109', 0.95, 3.4, '#f3c3a6') + seam('M224,78L235,109', 0.6, 1.6, '#7a2a20'),
  // Freckles
  [
    [219, 109],
    [224, 112],
    [229, 109.5],
    [233, 113],
    [226, 116],
    [258, 111],
    [262, 108.5],
    [260, 115],
  ]
    .map(([x, y]) => circle(x, y, 1.5, '#8a3f20', 'opacity=".75"'))
    .join(''),
  plaster(225, 114, -20),
  path(
    'M211,108q10,-3 17,5l-3,3l5,4q-7,7 -13,2zM250,136q12,-4 15,-16q2,15 -13,20zM243,72q12,-5 21,4l-9,1l3,5q-11,0 -15,-10z',
    SOOT,
    'opacity=".4"',
  ),
  // Eye patch
  line('M208,80L222,90M240,88L270,72', SOOT, 4) +
    patch('M217,92Q229,82 243,90Q244,104 231,110Q217,106 217,92Z', '#2b241d', 3) +
    seam('M222,94Q230,88 238,92', 1, 2, '#6b5c48'),
  // Black below the eyes
  path('M213,107L240,109L238,116L215,114ZM251,109L267,107L266,114L252,116Z', SOOT, 'opacity=".85"'),
  // War paint
  line('M213,107L228,111M214,114L227,117M257,111L267,108M258,117L266,114', '#b5402a', 4, 'stroke-linecap="round"'),
  // Across the cheek
  seam('M219,108L236,117', 0.95, 3.6, SCAR) + seam('M223,106l-1.5,7M229,108.5l-1.5,7', 0.8, 1.8, '#5a1a14'),
  plaster(250.5, 107, 6, 0.72),
];

/** Make-up of the lids, below the eyes' own lines. */
const lids = (colour: string, opacity: number) =>
  eachEye(() => path('M-11,1Q-5,-24 11,-4Q9,5 0,4Q-7,4 -11,1Z', colour, `opacity="${opacity}"`));
/**
 * The blush stands at fixed points of the figure and does not pass through `eachEye`, so it has to
 * be moved by hand if the face moves.
 */
export const makeUps: string[] = [
  circle(224, 113, 8, '#d0503c', 'opacity=".42"') + circle(263, 111, 6, '#d0503c', 'opacity=".42"'),
  lids('#8a3f6e', 0.8),
  lids('#2f7f86', 0.85),
  eachEye(() => path('M-14,1Q-5,-23 12,-4Q11,9 0,10Q-10,9 -14,1Z', '#1d1512', 'opacity=".55"')),
];
