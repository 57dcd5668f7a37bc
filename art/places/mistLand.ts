import { ellipse, group, line, mix, path } from '../draw/svg';

/** Side of a square of the land. */
const SIDE = 200;
/** Fog, from unknown land to the rim of a clearing. */
const FOG = ['#1b2b31', '#2a4046', '#456066', '#6f8d8f', '#a9c2bd'];
const LEAF = '#22353a';
const TRAIL = '#a9bfae';

const pen = (d: string, colour: string, width: number) =>
  line(d, colour, width, 'stroke-linecap="round" stroke-linejoin="round"');
const short = (n: number) => Math.round(n * 10) / 10;

/** A ragged ring round a node: fog bulges inwards. Four squares cut it into quarters, so that their edges meet. */
function ring(radius: number, count: number, turn: number, wobble: number[]): string {
  const points = Array.from({ length: count }, (_, i) => {
    const angle = ((i + turn) / count) * Math.PI * 2;
    const r = radius * (1 - wobble[i % wobble.length]);
    return [short(r * Math.cos(angle)), short(r * Math.sin(angle))];
  });
  const arcs = points.map(([x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % count];
    const bend = short(Math.hypot(nextX - x, nextY - y) * 0.64);
    return `A${bend},${bend} 0 0 0 ${nextX},${nextY}`;
  });
  return `M${points[0]}${arcs.join('')}Z`;
}
const CLEARING = ring(127, 12, 0, [0, 0.05, 0.01]);
/** Rings of fog. None of them reaches as far as the next node. */
const TIERS = [
  ring(197, 14, 0.3, [0, 0.03, 0.01, 0.04]),
  ring(184, 12, 0.5, [0, 0.04, 0.01]),
  ring(168, 14, 0.15, [0.01, 0, 0.03]),
];
/** Corners in the order of their bits in a picture's name. */
const CORNERS = [
  [0, 0],
  [SIDE, 0],
  [SIDE, SIDE],
  [0, SIDE],
];
const WISPS = 'M24,66q16,-20 40,-12q18,-18 40,-4q22,-6 28,12M92,142q14,-18 36,-10q20,-14 40,4M28,168q10,-12 24,-6';

/** Fog over a square, open round those of its corners that have their bit set. */
export function fogTile(open: number): string {
  const corners = CORNERS.filter((_, i) => open & (1 << i));
  const each = (body: string) => corners.map(([x, y]) => group(`translate(${x},${y})`, body)).join('');
  const hole = `<mask id="fog${open}" maskUnits="userSpaceOnUse" x="-1" y="-1" width="202" height="202">${
    path('M-1,-1H201V201H-1Z', '#ffffff') + each(path(CLEARING, '#000000'))
  }</mask>`;
  const tiers = TIERS.map((tier, i) => {
    const rim = mix(FOG[i + 1], FOG[i + 2], 0.4);
    return each(pen(tier, rim, 5)) + each(path(tier, FOG[i + 1]));
  });
  const fog =
    path('M-1,-1H201V201H-1Z', FOG[0]) + pen(WISPS, '#263a41', 5) + tiers.join('') + each(pen(CLEARING, FOG[4], 7));
  return corners.length ? `${hole}<g mask="url(#fog${open})">${fog}</g>` : fog;
}

const prints = (x: number, y: number, turn: number) =>
  group(
    `translate(${x},${y}) rotate(${turn})`,
    [-64, -30, 4, 38]
      .map((at, i) => {
        const side = i % 2 ? 7 : -7;
        return ellipse(at, side, 9, 4.6, LEAF) + ellipse(at + 13, side, 4, 4.4, LEAF);
      })
      .join(''),
  );
const TRAIL_SHAPE = 'M0,-25Q34,-17 66,-24T134,-21T200,-25V25Q166,18 132,24T66,20T0,25Z';
const trail = (x: number, y: number, turn: number) =>
  group(`translate(${x},${y}) rotate(${turn})`, path(TRAIL_SHAPE, TRAIL));
const leaf = (x: number, y: number, turn: number) =>
  group(`translate(${x},${y}) rotate(${turn})`, path('M-12,0Q0,-9 12,0Q0,9 -12,0Z', LEAF));

/** Leaf litter, and half a trail along every edge, so that trails join the nodes. The map shows it faintly. */
export const mistGround = (): string =>
  path('M0,0H200V200H0Z', '#3f5659') +
  trail(0, 0, 0) +
  trail(0, SIDE, 0) +
  trail(0, 0, 90) +
  trail(SIDE, 0, 90) +
  prints(100, 0, 0) +
  prints(100, SIDE, 0) +
  prints(0, 100, -90) +
  prints(SIDE, 100, -90) +
  leaf(62, 60, 20) +
  leaf(132, 74, -30) +
  leaf(92, 126, 60) +
  leaf(146, 142, 10) +
  leaf(56, 146, -50);
