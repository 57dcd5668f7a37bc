/*
 * Joins the pieces of a forest clearing into one SVG string, from the sky to the rubble in front.
 * Bands of forest alternate with haze, and their depth values grow from 0.26 to 0.64 towards the
 * viewer. Hut and fire are drawn in their own coordinates and moved into place by `at`, while
 * their lamps are placed in those of the picture.
 */
import { at, ellipse, line, path, rect } from '../draw/svg';
import { birds, clouds, deadTree, depth, fir, forest, ground, haze, lamp, puddle, rubble, sky } from './nature';
import { barrel } from './ruins';

/**
 * The horizon, from which nearer things are measured downwards. The hut's origin is (430, Y + 96)
 * and its lamp is at (504, Y + 28), which is (74, -68) from there, the middle of the window.
 * Whoever moves the hut must move both.
 */
const Y = 400;

/** A ranger's hut on posts; smoke says that somebody is in. */
const hut = () =>
  at(
    430,
    Y + 96,
    ellipse(110, 4, 170, 12, '#000000', 'opacity=".45"') +
      path('M14,0V-120H206V0Z', '#3d3528') +
      [-100, -80, -60, -40, -20].map(y => rect(14, y, 192, 3, '#241f17')).join('') +
      path('M14,-120h5V0h-5z', '#c69a62', 'opacity=".6"') +
      path('M-14,-108L40,-196H184L234,-108Z', '#2b2c24') +
      path('M-14,-108L40,-196H46L-4,-108Z', '#d7a96a', 'opacity=".8"') +
      [-130, -152, -174]
        .map(y => line(`M${(y + 108) * -0.62 + 2},${y}H${228 + (y + 108) * 0.56}`, '#191a15', 3))
        .join('') +
      path('M150,-196v-34h24v34z', '#4a4437') +
      path('M160,-236q-16,-22 4,-40q16,-18 0,-44q30,16 20,46q-10,20 -12,38z', '#b3a283', 'opacity=".35"') +
      rect(44, -92, 58, 46, '#f0b455') +
      line('M44,-92H102V-46H44ZM73,-92V-46', '#1a1714', 5) +
      rect(134, -92, 44, 92, '#1c1a14') +
      path('M134,-92h44v6h-44z', '#6b4e31') +
      rect(6, -6, 208, 10, '#54402a'),
  ) + lamp(504, Y + 28, 120);

/**
 * `x`, `y` is the foot of the flames. Logs, flame and pale core are laid over each other in this
 * order; the scene adds a lamp 18 higher.
 */
const fire = (x: number, y: number) =>
  at(
    x,
    y,
    path('M-34,4L30,-12L34,-4L-28,12ZM34,6L-28,-12L-32,-4L28,14Z', '#4a3320') +
      path('M-14,0q-8,-22 8,-40q2,14 10,10q0,-18 8,-26q2,20 10,30q8,12 -4,26z', '#ffb347') +
      path('M-4,0q-4,-14 8,-22q10,8 6,22z', '#fff0b8'),
  );

/** A clearing in the northern woods. */
export function woods(w: number, h: number): string {
  // `sun.x` also lights two of the forests. The third is shifted by 560 and gets 0 instead, since
  // it counts in its own coordinates, where the sun is off to the left.
  const sun = { x: 210, y: 300, r: 42 };
  return [
    sky(w, h, Y, sun),
    clouds(44, w, 50, 270, 18),
    birds(12, 300, 110, 200, 80, 7, '#2a3230'),
    path(`M-10,${Y}V330L90,262L170,310L290,214L380,286L470,236L600,318L760,250V${Y}Z`, depth(0.12)),
    path('M290,214L380,286L340,292L300,262L262,300L236,258Z', depth(0.02), 'opacity=".6"'),
    haze(w, Y - 130, 140, 0.6),
    forest(3, w, Y + 4, 50, 90, 0.26, sun.x),
    haze(w, Y - 80, 100, 0.5),
    forest(11, w, Y + 14, 90, 150, 0.44, sun.x),
    haze(w, Y - 70, 100, 0.34),
    ground(w, h, Y + 10, '#8f7d50', '#161a15'),
    puddle(250, Y + 74, 110, 10, 0.5),
    at(560, 0, forest(23, 210, Y + 40, 190, 290, 0.64, 0)),
    hut(),
    fir(91, 44, Y + 70, 330, depth(0.72), 1),
    fir(17, 112, Y + 44, 240, depth(0.62), 1),
    deadTree(8, 356, Y + 60, 180, depth(0.66)),
    fire(300, Y + 150),
    lamp(300, Y + 132, 100),
    barrel(392, Y + 176, 0.95, '#4e5a50'),
    rubble(18, w, Y + 262, t => 18 * Math.sin(t * 7) + 40 * Math.abs(t - 0.5), '#0f130f', {
      step: 30,
      weeds: 3,
      floor: h,
    }),
  ].join('');
}
