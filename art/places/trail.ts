/*
 * Paints a narrow picture of a path winding into hills, as a string of SVG shapes from back to
 * front. The path lies on the ground, the tracks lie on the path, and the grass is kept off it.
 * The animal and the signpost come after these, and a frame is drawn last so that nothing covers
 * it.
 */
import { outline } from '../draw/icons';
import { at, group, line, path, rect, use } from '../draw/svg';
import { raccoon } from '../pets/wild';
import { clouds, sky } from './nature';

/** Where the land begins. */
const Y = 230;

/** Tracks lead away, smaller and smaller. */
const TRACKS: [x: number, y: number, scale: number, turn: number][] = [
  [96, 30, 0.2, -20],
  [100, 56, 0.28, 20],
  [124, 88, 0.36, 30],
  [134, 128, 0.46, 6],
  [106, 166, 0.54, -16],
  [124, 210, 0.66, -10],
];
/**
 * Transforms work from right to left: the icon is first centred on 0,0, then shrunk and flattened,
 * then turned, then moved into place. Turning it before flattening would skew the print.
 */
const track = ([x, y, scale, turn]: (typeof TRACKS)[number]) =>
  group(
    `translate(${x},${Y + y}) rotate(${turn}) scale(${scale * 0.1},${scale * 0.07}) translate(-256,-256)`,
    path(outline('paw-print'), '#3a2c1a', 'opacity=".8"'),
  );

const signpost =
  path('M-6,40V-150H6V40Z', '#7d5633', 'stroke="#0f0d0b" stroke-width="5"') +
  path('M-30,-140H50L68,-124L50,-108H-30Z', '#b07a44', 'stroke="#0f0d0b" stroke-width="5" stroke-linejoin="round"') +
  path('M36,-96H-24L-40,-81L-24,-66H36Z', '#946436', 'stroke="#0f0d0b" stroke-width="5" stroke-linejoin="round"');

/**
 * Multiplying the index and taking the remainder scatters the tufts the same way each time without
 * a random source. `h` must exceed Y + 60, since a remainder by zero gives NaN.
 */
const tufts = (h: number) =>
  Array.from({ length: 26 }, (_, i) => {
    const x = (i * 53) % 170;
    const y = Y + 40 + ((i * 97) % (h - Y - 60));
    const s = 4 + (y - Y) / 34;
    // With h = 600, tuft 1 gets x 53 and y 367. The left limit there is 42.74, so it would stand
    // on the path and becomes an empty string.
    const isOnWay = x > 40 + (y - Y) * 0.02 && x < 150;
    const d = `M${x},${y}l${-s * 0.5},${-s}l${s * 0.7},${s * 0.7}l${s * 0.2},${-s * 1.3}l${s * 0.4},${s * 1.3}l${s * 0.8},${-s * 0.6}l${-s * 0.4},${s * 0.9}z`;
    return isOnWay ? '' : path(d, '#8a7c4a');
  }).join('');

/** The way into the hills, for a pet that sets out alone. */
export function trail(w: number, h: number): string {
  // The outline runs down the left edge and back up the right. It is 6 units wide at the horizon
  // and reaches 20 past the right side at the bottom.
  const way = `M104,${Y}Q60,${Y + 40} 108,${Y + 86}Q150,${Y + 140} 40,${h}H${w + 20}Q190,${Y + 150} 130,${Y + 84}Q84,${Y + 40} 110,${Y}Z`;
  return [
    sky(w, h, Y, { x: 112, y: 150, r: 26 }),
    clouds(5, w, 20, 130, 5),
    path(`M-10,${Y}L30,${Y - 70}L58,${Y - 34}L92,${Y - 96}L136,${Y - 30}L190,${Y - 60}V${Y}Z`, '#a98a58'),
    path(`M-10,${Y}L20,${Y - 24}L70,${Y - 40}L120,${Y - 12}L190,${Y - 34}V${Y + 6}H-10Z`, '#6a6046'),
    rect(0, Y, w, h - Y, '#4a4330'),
    path(way, '#a88856'),
    TRACKS.map(track).join(''),
    tufts(h),
    group(`translate(80,${h - 34}) scale(.33) translate(-250,-654)`, raccoon(1)),
    at(46, Y + 180, signpost),
    rect(0, h - 30, w, 30, use('shadeUp')),
    line(`M1,1H${w - 1}V${h - 1}H1Z`, '#51483b', 2),
  ].join('');
}
