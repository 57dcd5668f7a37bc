/*
 * Paints a mast and a hut on a mountain top above banks of cloud. The scene runs inside inMood, so
 * mood holds the dawn colours while the parts are built; parts that read mood.rim are therefore
 * functions, not constants. Ridges and cloud banks alternate, so that a bank covers the lower part
 * of the ridge behind it. Summit, mast, hut and foreground follow in that order, and mast and hut
 * are both placed from the axis X.
 */
import { at, ellipse, group, line, path, random, rect } from '../draw/svg';
import { foot, pane } from './homes';
import { inMood, mood } from './mood';
import { birds, clouds, lamp, sky } from './nature';
import { ridge } from './wilds';

const X = 372;
const STEEL = '#2a3a3f';

/** Clouds below the summit. */
function sea(seed: number, w: number, y: number, opacity: number, colour: string): string {
  // Thirteen puffs, 66 apart before the jitter, make a ragged upper edge, and the rectangle fills
  // 200 units below y. Opacity sits on the group because overlapping puffs would otherwise show as
  // denser patches.
  const r = random(seed);
  const puffs = Array.from({ length: 13 }, (_, i) =>
    ellipse(
      i * 66 - 20 + Math.round(r() * 30),
      y + Math.round(r() * 14),
      54 + Math.round(r() * 44),
      16 + Math.round(r() * 20),
      colour,
    ),
  );
  return `<g opacity="${opacity}">${puffs.join('')}${rect(0, y, w, 200, colour)}</g>`;
}

const summit = (h: number) =>
  path(
    `M-10,${h}V640Q110,596 196,552Q262,516 300,470L340,444H440L470,470Q520,520 600,560Q690,604 760,630V${h}Z`,
    '#4a5c4c',
  ) +
  path('M440,444L470,470Q520,520 600,560Q690,604 760,630V637Q650,604 582,562Q500,518 436,452Z', mood.rim) +
  path(
    'M300,470L340,444H372Q300,520 236,590Q190,640 120,700H-10V640Q110,596 196,552Q262,516 300,470Z',
    '#000000',
    'opacity=".2"',
  ) +
  line('M392,470Q420,520 380,556T430,640T380,728', '#d9c391', 13, 'opacity=".75" stroke-dasharray="14 7"') +
  path('M236,566l34,-26l30,18l-8,24h-50zM520,590l26,-20l30,14l4,20h-56z', '#6d7a68') +
  path('M236,566l34,-26l10,6l-30,26zM520,590l26,-20l10,5l-24,22z', '#e2cf9c');

/** A mast of struts, narrow at its top. */
function lattice(foot: number, high: number, wide: number, rows: number): string {
  // Half the width at height t, from wide at the foot to 0.16 * wide at the top. toFixed returns a
  // string, hence the Number calls below: X + '32.3' would join the digits instead of adding.
  const half = (t: number) => (wide * (1 - t * 0.84)).toFixed(1);
  // One crossed bay per row. With foot 452, high 410, wide 34 and 17 rows, the first runs from y
  // 452 up to 427.9 while its half width shrinks from 34 to 32.3.
  const struts = Array.from({ length: rows }, (_, i) => {
    const [a, b] = [i / rows, (i + 1) / rows];
    const [low, top] = [foot - high * a, foot - high * b].map(y => y.toFixed(1));
    return `M${X - Number(half(a))},${low}L${X + Number(half(b))},${top}H${X - Number(half(b))}L${X + Number(half(a))},${low}`;
  });
  // The 0.16 is what 1 - 0.84 leaves at the top. Change both together, or the legs part from the
  // struts.
  const legs = `M${X - wide},${foot}L${X - wide * 0.16},${foot - high}M${X + wide},${foot}L${X + wide * 0.16},${foot - high}`;
  return line(legs + struts.join(''), STEEL, 4);
}

const dish = (x: number, y: number, turn: number, scale: number, front: boolean) =>
  group(
    `translate(${x},${y}) rotate(${turn}) scale(${scale})`,
    path('M0,-44Q30,0 0,44Q-12,0 0,-44Z', front ? '#e9dcb4' : '#8a9a8c') +
      (front ? path('M0,-44Q30,0 0,44Q14,0 0,-44Z', '#8a9a8c') + line('M12,0H40', STEEL, 4) : ''),
  );

/**
 * The long slanting lines come first and pass behind the lattice, whose top is 452 - 410 = 42,
 * where the upright line starts. The coloured bands widen downwards but stay inside the legs: 14
 * wide at y 70, 48 at y 380.
 */
const mast = () =>
  line(
    `M${X},90L${X - 250},600M${X},210L${X - 170},560M${X},210L${X + 196},566M${X},90L${X + 280},606`,
    '#24343a',
    2.4,
  ) +
  lattice(452, 410, 34, 17) +
  line(`M${X},42V-6M${X - 24},112H${X + 24}M${X - 20},88H${X + 20}M${X - 16},66H${X + 16}`, STEEL, 5) +
  [0, 1, 2, 3, 4, 5]
    .map(i => rect(X - 7 - i * 3.4, 70 + i * 62, 14 + i * 6.8, 22, '#b04e31', 'opacity=".8"'))
    .join('') +
  dish(X + 28, 214, 24, 1, true) +
  dish(X - 26, 286, 200, 0.74, false);

/**
 * The lamp lies outside the shifted part, in picture coordinates. Its centre (440, 440) is the
 * middle of the window, whose local corner (16, -44) becomes (422, 426).
 */
const hut = () =>
  at(
    X + 34,
    470,
    rect(0, -56, 106, 56, '#6b5138') +
      rect(86, -56, 20, 56, '#000000', 'opacity=".25"') +
      path('M-12,-52L10,-92H100L120,-52Z', '#8f4730') +
      path('M100,-92L120,-52H108L92,-92Z', mood.rim) +
      pane(16, -44, 36, 28) +
      rect(62, -42, 20, 42, '#2a2018') +
      rect(78, -118, 12, 26, '#4a3a2c') +
      line('M84,-122q-10,-16 2,-28t0,-30', '#fff4d8', 7, 'opacity=".5" stroke-linecap="round"'),
  ) + lamp(X + 68, 440, 112);

/** A station on a summit still listens. */
export const mastOnSummit = inMood('dawn', (w, h) => {
  const sun = { x: 590, y: 356, r: 50 };
  return [
    sky(w, h, 470, sun),
    clouds(5, w, 40, 250, 12),
    ridge(5, w, 420, 90, 0.1, sun.x),
    sea(2, w, 404, 0.8, '#f6dfb2'),
    ridge(16, w, 470, 130, 0.3, sun.x, 110),
    sea(7, w, 462, 0.75, '#eed5a8'),
    birds(5, 90, 130, 150, 70, 6, '#3b4d4e'),
    summit(h),
    mast(),
    hut(),
    foot(31, w, h, { rise: t => 34 * Math.abs(t - 0.5) + 10 * Math.sin(t * 11), weeds: 3.4, y: 664 }),
  ].join('');
});
