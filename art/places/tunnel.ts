/*
 * Paints a flooded underpass below a broken bridge, as a string of SVG shapes from back to front.
 * The bridge and the tunnel mouth come before the water, which covers their lower ends, and
 * whatever floats or sinks is added afterwards. `mood.rim` supplies the lit edges and is read
 * while the callback given to `inMood` runs, so the drawing parts stay functions instead of
 * ready-made strings.
 */
import { circle, ellipse, group, line, path, rect } from '../draw/svg';
import { foot } from './homes';
import { inMood, mood } from './mood';
import { clouds, depth, haze, lamp, sky } from './nature';
import { skyline } from './ruins';
import { glimmer, railing, water } from './wilds';

/**
 * The water line. Walls reach a few units below it so that no gap opens above the water. The
 * bridge uses plain numbers and would stay where it is if this changed.
 */
const Y = 452;

/** A lorry that stopped at the edge of the broken bridge. */
const lorry = () =>
  group(
    'translate(496,206) rotate(9)',
    path('M-150,0V-70H-12V0Z', '#7b5238') +
      path('M-150,-70H-12V-62H-150Z', mood.rim) +
      path('M-6,0V-50H24L40,-26V0Z', '#4e6a63') +
      path('M2,-44H21L31,-26H2Z', '#1c2827') +
      [-126, -96, 16].map(x => circle(x, 2, 13, '#111615') + circle(x, 2, 5, '#55605a')).join(''),
  );

/**
 * The railings leave 470 to 620 open for the break. The lorry is drawn before the deck, so the
 * deck hides the lower part of its wheels.
 */
const bridge = () =>
  railing(-10, 470, 206, 30, depth(0.55)) +
  railing(620, 770, 206, 30, depth(0.55)) +
  line('M470,206L486,196L496,214', depth(0.55), 3) +
  lorry() +
  path('M-10,206H770V264H-10Z', depth(0.62)) +
  path('M-10,206H770V214H-10Z', mood.rim, 'opacity=".75"') +
  path('M-10,250H770V264H-10Z', '#000000', 'opacity=".3"') +
  [0, 1, 2, 3, 4, 5]
    .map(i => path(`M${268 + i * 38},222h18l-14,24h-18z`, i % 2 ? '#2a2f2a' : '#c69a3e', 'opacity=".9"'))
    .join('');

/**
 * The dark opening is painted first, then the far exit from 330 to 420, then two side walls that
 * join the mouth's edges to it and give the depth. The marks climb in steps of 24 from 436 to 340,
 * with long ones of 20 and short ones of 12 taking turns.
 */
const portal = () =>
  path(`M-10,264H770V${Y + 6}H-10Z`, depth(0.55)) +
  path(`M138,${Y + 4}V330Q138,284 190,284H560Q612,284 612,330V${Y + 4}Z`, '#0b1211') +
  path(
    'M138,330Q138,284 190,284H560Q612,284 612,330H604Q600,294 560,294H190Q150,294 146,330Z',
    mood.rim,
    'opacity=".35"',
  ) +
  path(`M330,${Y}V396H420V${Y}Z`, '#9caa8c', 'opacity=".55"') +
  path(`M138,330L330,396V${Y}H138Z`, '#17211f') +
  path(`M612,330L420,396V${Y}H612Z`, '#1b2624') +
  path(`M-10,264L96,276V${Y + 2}L-10,560Z`, depth(0.78)) +
  path(`M760,264L654,276V${Y + 2}L760,560Z`, depth(0.72)) +
  path(`M96,276h8V${Y + 2}h-8z`, mood.rim, 'opacity=".5"') +
  // How deep the water stands.
  [0, 1, 2, 3, 4].map(i => rect(112, Y - 16 - i * 24, i % 2 ? 12 : 20, 4, '#d8d3a8', 'opacity=".85"')).join('');

/**
 * The bus turns around its rear lower corner at 92, 548, which lifts the front end of its floor to
 * about 320, 520. The dark band and bright line drawn over it follow that slope and make it look
 * sunk. They are not part of the group, so another angle needs new curves.
 */
const bus = () =>
  group(
    `translate(92,${Y + 96}) rotate(-7)`,
    path('M0,0V-46Q2,-60 18,-60H206Q220,-60 224,-44L230,0Z', '#b58736') +
      path('M0,-46Q2,-60 18,-60H206Q220,-60 224,-46Z', '#ead08a') +
      [14, 54, 94, 134].map(x => rect(x, -40, 32, 28, '#22302e', 'rx="3"')).join('') +
      path('M176,-40H214L220,-12H176Z', '#22302e') +
      path('M0,-8H230V2H0Z', '#7c2f1e'),
  ) +
  path(`M76,${Y + 96}Q200,${Y + 80} 330,${Y + 66}L336,${Y + 82}Q200,${Y + 100} 76,${Y + 112}Z`, '#1a2725') +
  line(`M82,${Y + 100}Q200,${Y + 84} 330,${Y + 70}`, mood.rim, 3, 'opacity=".7"');

/** The ferryman on his raft of barrels. */
const raft = () =>
  group(
    `translate(470,${Y + 46})`,
    [-74, -40, 40, 74]
      .map(x => ellipse(x, 4, 17, 11, '#7a3b26') + line(`M${x - 14},-1a17,11 0 0 1 28,0`, '#e0a060', 3))
      .join('') +
      path('M-100,-12H102L96,0H-94Z', '#3d2c1b') +
      path('M-100,-18H102V-10H-100Z', '#b9834a') +
      path('M-88,-18L-48,-78L2,-18Z', '#76885a') +
      path('M-48,-78L2,-18H-22Z', '#3a4a34') +
      path('M-60,-18L-48,-52L-36,-18Z', '#20281d') +
      path('M60,-18Q56,-40 66,-54Q74,-62 84,-56Q92,-48 90,-34L104,-30V-18Z', '#3b3022') +
      circle(76, -68, 10, '#3b3022') +
      path('M62,-70Q76,-88 92,-70L96,-67H60Z', '#8f4a30') +
      line('M84,-44L150,-92V-6', '#2a2018', 3) +
      line('M62,-26Q58,-44 68,-56', '#ffd98a', 3) +
      path('M26,-18V-104H32V-18Z', '#2a1f14'),
  ) +
  lamp(499, Y - 62, 136) +
  rect(490, Y - 72, 18, 20, '#ffe6a3', 'stroke="#2a1f14" stroke-width="4"');

/** It dips below the street and is full of water. */
export const tunnel = inMood('rain', (w, h) => {
  const sun = { x: 560, y: 120, r: 26 };
  // The pale strip on the water starts with the same 330 to 420 as the far exit, as its
  // reflection. The raft's lamp hangs at 499, the middle of its pole at 470 + 29, and is placed
  // outside the raft's group, so both must move together. In the foreground's `rise`, the absolute
  // value comes before the power, because a negative number to the power 1.4 is NaN. It gives
  // about 53 at t = 0 and 0 at t = 0.5.
  return [
    sky(w, h, 300, sun),
    clouds(4, w, 20, 190, 16),
    skyline(14, w, 250, 50, 150, 0.06, { wide: 52, unit: 10, sunX: sun.x }),
    haze(w, 90, 170, 0.6),
    skyline(29, w, 258, 20, 120, 0.26, { wide: 60, unit: 11, sunX: sun.x, gap: 1.5 }),
    haze(w, 140, 130, 0.4),
    bridge(),
    portal(),
    water(8, w, Y, h, '#8d9a80', '#14201e'),
    path(`M138,${Y}H612Q606,${Y + 70} 560,${Y + 84}H190Q144,${Y + 70} 138,${Y}Z`, '#0c1413', 'opacity=".62"'),
    path(`M330,${Y}H420L430,${Y + 70}H318Z`, '#9caa8c', 'opacity=".2"'),
    bus(),
    glimmer(486, Y + 62, 140, 30),
    raft(),
    foot(5, w, h, { rise: t => 140 * Math.abs(t - 0.5) ** 1.4, weeds: 1.6, y: 668 }),
  ].join('');
});
