/*
 * Paints a river at dusk with a broken bridge, as layers joined from the sky to the near bank.
 * Distant skyline and forest are each followed by haze, then come water, bridge and boat, and
 * finally the dark bank that overlaps them. One sun position is handed to sky, skyline and forest
 * and also centres the glitter on the water.
 */
import { at, circle, line, path } from '../draw/svg';
import { birds, clouds, depth, fir, forest, ground, haze, lamp, rubble, sky } from './nature';
import { barrel, car, skyline } from './ruins';

/**
 * The level at which the water begins. The bridge keeps fixed heights, with its deck at 330, so it
 * does not move along when this changes.
 */
const Y = 400;

/** One tower of the bridge with its cables; the deck ends in the air. */
const half = () =>
  path('M-10,330L372,330L360,340L378,346L366,352L372,360H-10Z', '#2c302b') +
  path('M-10,330L372,330L370,334H-10Z', '#d7a96a', 'opacity=".8"') +
  line('M372,344l22,14M368,352l20,26M374,336l26,2', '#2c302b', 3) +
  path('M196,130h16l6,330h-28z', '#363a33') +
  path('M196,130h5l-4,330h-6z', '#c69a62', 'opacity=".6"') +
  path('M188,200h32v10h-32zM186,290h36v10h-36z', '#2c302b') +
  line('M204,134Q110,250 -10,286M204,134Q280,230 360,322', '#2c302b', 4) +
  line([20, 60, 100, 140, 170].map(x => `M${x},330V${286 - x * 0.55 - (x / 40) ** 2}`).join(''), '#2c302b', 1.8) +
  line([240, 270, 300, 330].map(x => `M${x},330V${134 + (x - 204) * 1.12}`).join(''), '#2c302b', 1.8);

/**
 * The glow is added outside the shifted group and therefore repeats the offset of the small light,
 * 26 and -34. For the boat at 540,518 both fall on 566,484.
 */
const boat = (x: number, y: number) =>
  at(
    x,
    y,
    path('M-70,-16H74L54,8H-50Z', '#5e452c') +
      path('M-70,-16H74L72,-11H-68Z', '#c69a62') +
      line('M-10,-16V-70M-10,-70L26,-40', '#2a231a', 4) +
      path('M-66,12h128l-14,4h-98z', '#e3b273', 'opacity=".25"') +
      circle(26, -34, 5, '#ffe6a3'),
  ) + lamp(x + 26, y - 34, 80);

/** A river and the bridge that no longer crosses it. */
export function bridge(w: number, h: number): string {
  const sun = { x: 520, y: 316, r: 50 };
  // The remainders scatter the strokes without random numbers. At a width of 750 the fifth one
  // starts at 788 - 750 = 38, on y = 433.6, and is 34 long.
  const waves = Array.from({ length: 34 }, (_, i) => {
    const y = Y + 12 + i * 5.4;
    const x = (i * 197) % w;
    return `M${x},${y}h${26 + ((i * 37) % 70)}`;
  });
  // The strokes are longest around the sixth and shrink towards both ends, with remainders to
  // roughen them. Each is centred under the sun, give or take 6.
  const glitter = Array.from({ length: 18 }, (_, i) => {
    const wide = 46 - Math.abs(i - 5) * 3 + ((i * 29) % 22);
    return `M${sun.x - wide / 2 + ((i * 17) % 13) - 6},${Y + 6 + i * 8}h${wide}`;
  });
  // The stump at the right edge, drawn just after the half bridge, repeats its colours and leaves
  // the gap open from about 400 to 640. Firs, bank, car and barrel come after the boat and would
  // hide it where they meet; the last rubble is given h as its floor.
  return [
    sky(w, h, Y, sun),
    clouds(51, w, 40, 280, 20),
    birds(9, 400, 130, 240, 90, 9, '#2a3230'),
    skyline(33, w, Y, 30, 120, 0.05, { wide: 40, unit: 9, sunX: sun.x }),
    haze(w, Y - 130, 140, 0.65),
    forest(5, w, Y + 2, 30, 56, 0.24, sun.x),
    haze(w, Y - 60, 74, 0.5),
    ground(w, h, Y, '#b89a6c', '#1c2b2b'),
    line(waves.join(''), '#e0b27a', 2, 'opacity=".3"'),
    line(glitter.join(''), '#ffe0a0', 4, 'opacity=".7" stroke-linecap="round"'),
    half(),
    path(`M640,352L760,346V372H652L660,364Z`, '#363a33'),
    path('M690,372h22v70h-22z', '#30342e'),
    boat(540, Y + 118),
    fir(12, 26, Y + 190, 300, depth(0.74)),
    fir(23, 92, Y + 176, 210, depth(0.7)),
    path(`M-10,${Y + 150}Q160,${Y + 128} 300,${Y + 176}T760,${Y + 214}V${h}H-10Z`, '#1d211b'),
    car(118, Y + 176, 0.9, '#5c4c38', { lit: '#d9a763' }),
    barrel(360, Y + 206, 1, '#7a3b26'),
    rubble(37, w, Y + 262, t => 18 * Math.sin(t * 7) + 36 * Math.abs(t - 0.5), '#0f120e', {
      step: 32,
      weeds: 2.6,
      floor: h,
    }),
  ].join('');
}
