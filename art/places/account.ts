/*
 * Paints a ruined city at dusk as one string of SVG layers, ordered from the sky to the ground at
 * the viewer's feet. Heights are mostly offsets from a shared horizon, and a larger offset lies
 * lower and reads as nearer. Sheets of haze go between the rows of buildings and pale what is
 * already painted, so moving an entry in the list changes its distance as well as what it hides.
 * The figure with the lamp is split over several entries that have to stay aligned.
 */
import { circle, group, line, path, rect } from '../draw/svg';
import { birds, clouds, depth, haze, lamp, rubble, sky } from './nature';
import { block, car, pylon, skyline, wires } from './ruins';

/**
 * Changing this moves buildings, ground and figures together, but not the sun, clouds, birds and
 * wires, whose heights are plain numbers in the scene. The wires would then no longer meet their
 * pylon.
 */
const HORIZON = 578;

/** One of the dead, far away. */
const walker = (x: number, h: number) =>
  group(
    `translate(${x},${HORIZON + 42}) scale(${h / 100})`,
    circle(14, -86, 8, depth(0.72)) +
      path(
        'M-12,-74Q2,-86 14,-78L15,-46L10,-44L16,-2H6L1,-34L-12,0H-20L-10,-44ZM8,-76L34,-66L44,-70L45,-65L34,-60L8,-64ZM10,-70L30,-54L40,-55V-50L28,-48L6,-60Z',
        depth(0.72),
      ),
  );

/** The survivor from behind, lamp in hand; light falls on the right side. */
const wanderer = () =>
  group(
    `translate(212,${HORIZON + 60}) scale(.98)`,
    path('M-20,0L-14,-92L-4,-150H30L40,-92L48,0H24L16,-84L6,0Z', '#10110f') +
      path('M-24,0L-22,-14H7V0ZM22,0V-14H50L54,0Z', '#0a0b0a') +
      path('M-22,-128Q-28,-196 -14,-226Q12,-242 40,-226Q56,-196 48,-128Q14,-112 -22,-128Z', '#1a1c18') +
      path('M40,-226Q60,-214 66,-184L70,-140L58,-122L50,-136L48,-190Z', '#1f211b') +
      path('M-14,-226Q-36,-212 -38,-180L-44,-138L-32,-126L-24,-140L-18,-190Z', '#131512') +
      path('M-18,-214Q13,-228 44,-214L48,-138Q13,-126 -22,-138Z', '#3b3a2a') +
      path('M-18,-214Q13,-228 44,-214L45,-196Q13,-206 -19,-196Z', '#57533a') +
      path('M-6,-176H32V-144H-6Z', '#2b2b20') +
      path('M-6,-176H32V-168H-6Z', '#6d6544') +
      path('M-24,-234Q13,-246 50,-234V-217Q13,-228 -24,-217Z', '#6a4a2a') +
      path('M-24,-234Q13,-246 50,-234V-229Q13,-241 -24,-229Z', '#b98a4f') +
      path('M-4,-262Q-6,-286 14,-287Q33,-286 32,-262Q30,-246 14,-244Q-2,-246 -4,-262Z', '#161713') +
      path('M-8,-262Q14,-272 36,-262L34,-272Q32,-291 14,-292Q-4,-291 -6,-272Z', '#2c2a20') +
      line(
        'M48,-134L51,-214M36,-268Q34,-288 20,-292M68,-140L64,-184Q60,-208 46,-222M47,-14L40,-92',
        '#ffc878',
        3.4,
        'stroke-linecap="round"',
      ) +
      path('M-40,-268L-20,-110L-15,-112L-34,-270ZM-44,-282h8l3,16h-8z', '#0c0d0c'),
  );

/**
 * Drawn in picture coordinates, outside the wanderer's group, so it does not follow when that
 * group is moved or scaled. The lit pane is centred on 282 and HORIZON - 62, the very point at
 * which the scene sets its lamp glow.
 */
const hand = () =>
  line(`M270,${HORIZON - 88}L284,${HORIZON - 84}V${HORIZON - 72}`, '#16180f', 9, 'stroke-linejoin="round"') +
  path(`M276,${HORIZON - 74}h12v4h3v18h-18v-18h3z`, '#20170c') +
  rect(276, HORIZON - 69, 12, 14, '#ffe6a3');

/**
 * Deck and three legs share one depth, so they merge into a single silhouette. The deck's right
 * end is a zigzag of short relative steps, and the thin lines starting at x = 262 are bent rods
 * that stick out of it.
 */
const flyover = () =>
  path(
    `M-10,${HORIZON + 2}Q120,${HORIZON - 18} 262,${HORIZON - 8}l-7,7l12,5l-10,6l6,6Q120,${HORIZON + 2} -10,${HORIZON + 26}Z`,
    depth(0.74),
  ) +
  [30, 130, 222].map(x => path(`M${x},${HORIZON}h16l-3,70h-10z`, depth(0.74))).join('') +
  line(
    `M262,${HORIZON - 6}L276,${HORIZON - 2}L281,${HORIZON + 8}M260,${HORIZON + 2}L272,${HORIZON + 8}V${HORIZON + 16}`,
    depth(0.74),
    2,
  );

/** Behind the account screens: a city at dusk, and somebody on the way into it. */
export function city(w: number, h: number): string {
  // The skylines are given the same x as the sky, so move the sun here and not in a single layer.
  const sun = { x: 505, y: 418, r: 62 };
  const far = { wide: 46, unit: 9, sunX: sun.x };
  const middle = { wide: 62, unit: 11, sunX: sun.x, gap: 1.05 };
  // Pairs of x and size. A size of 42 scales the figure by 0.42; the feet stay at HORIZON + 42
  // whatever the size.
  const crowd: [number, number][] = [
    [468, 42],
    [520, 38],
    [548, 46],
    [612, 40],
    [420, 36],
  ];
  // Two equal sheets of haze enclose the middle skyline and the leaning block, so the far skyline
  // is veiled twice and those once. The lamp glow comes before the wanderer and lies behind him,
  // while the hand follows and covers him. The plain rectangle from HORIZON + 60 is as tall as the
  // picture and so runs past its lower edge; the last two bands of rubble must come after it or
  // they would vanish. The height function of the second rubble gives 46 at t = 0.3 and about 17
  // at 0.08 and 0.52.
  return [
    sky(w, h, HORIZON, sun),
    clouds(5, w, 150, 430, 26),
    birds(8, 400, 250, 240, 120, 11, '#2a3230'),
    skyline(11, w, HORIZON, 40, 150, 0.06, far),
    haze(w, HORIZON - 170, 190, 0.55),
    skyline(23, w, HORIZON + 10, 60, 250, 0.22, middle),
    group(`rotate(7 330 ${HORIZON})`, block(15, 292, HORIZON + 10, 74, 330, 0.34, 1, 12)),
    haze(w, HORIZON - 170, 190, 0.45),
    block(31, -30, HORIZON + 40, 120, 380, 0.56, 1, 16),
    block(9, 74, HORIZON + 40, 84, 236, 0.5, 1, 15),
    block(44, 640, HORIZON + 40, 130, 330, 0.56, -1, 16),
    block(12, 574, HORIZON + 40, 80, 176, 0.5, -1, 14),
    pylon(560, HORIZON + 24, 210, depth(0.6)),
    wires(535, 438, 760, 348, 40, depth(0.6)),
    wires(585, 438, 330, 488, 30, depth(0.5), 2),
    haze(w, HORIZON - 90, 130, 0.38),
    flyover(),
    ...crowd.map(([x, size]) => walker(x, size)),
    rubble(3, w, HORIZON + 48, t => 12 * Math.sin(t * 5), depth(0.78), { step: 20 }),
    car(560, HORIZON + 74, 0.62, '#2b2d27', { lit: '#b58c55' }),
    rubble(19, w, HORIZON + 96, t => 46 * Math.exp(-(((t - 0.3) / 0.22) ** 2)), '#12150f', { step: 30, weeds: 2 }),
    lamp(282, HORIZON - 62, 120),
    wanderer(),
    hand(),
    rect(0, HORIZON + 60, w, h, '#12150f'),
    rubble(5, w, HORIZON + 190, t => 30 * Math.abs(t - 0.5), '#0f120d', { weeds: 2 }),
    rubble(27, w, HORIZON + 420, t => 60 * Math.abs(t - 0.5), '#0c0e0a', { weeds: 2 }),
  ].join('');
}
