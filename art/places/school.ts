/*
 * Draws an overgrown school at dusk as a string of SVG, joined from back to front. Sky, skyline
 * and a bare tree lie under layers of haze; the ground is painted next and the building stands
 * over it, followed by flagpole, goal, swing and rubble. The outer function sets the sun and the
 * layers, while the local helpers return finished fragments. The building has fixed coordinates,
 * so only the sky, the ground and the wide layers adapt to the size.
 */
import { at, circle, line, path, rect } from '../draw/svg';
import { birds, clouds, deadTree, depth, ground, haze, lamp, rubble, sky } from './nature';
import { skyline } from './ruins';

/**
 * Horizon line. The house's foot is Y + 36 and follows it, but its roof and windows are absolute,
 * so a new value stretches or shortens the walls.
 */
const Y = 416;

const house = () => {
  // The index floor is 0 for the upper row. Window 1 there, at x 318, is the only lit one, and the
  // lamp at (342,238) sits at its middle, so both must move together. Torn covers appear where i +
  // floor divides by 3: windows 0 and 3 above, 2 and 5 below, never on the lit one.
  const windows = [212, 294].flatMap((y, floor) =>
    [250, 318, 386, 538, 606, 674].map((x, i) => {
      const lit = floor === 0 && i === 1;
      return (
        rect(x, y, 48, 50, lit ? '#f0b455' : '#1b211f') +
        ((i + floor) % 3 === 0 ? path(`M${x},${y}h48l-20,20l8,18l-36,12z`, '#5c6a63', 'opacity=".5"') : '') +
        line(`M${x + 24},${y}v50M${x},${y + 25}h48`, '#3a3a30', 3) +
        rect(x - 3, y + 50, 54, 5, '#8a7a58')
      );
    }),
  );
  // Windows come after the walls and before the porch, whose gable and door would otherwise be
  // hidden.
  return (
    path(`M226,${Y + 36}V180H760V${Y + 36}Z`, '#6a4a34') +
    rect(226, 272, 534, 8, '#8a7a58') +
    path('M216,166H760V184H216Z', '#3a3a30') +
    path('M216,166H760V170H216Z', '#d7a96a', 'opacity=".8"') +
    path(`M226,184h5V${Y + 36}h-5z`, '#c69a62', 'opacity=".6"') +
    windows.join('') +
    path('M446,184L486,132L526,184Z', '#4a3527') +
    circle(486, 166, 13, '#dccfad') +
    line('M486,166V157M486,166l6,4', '#2c241a', 2.6) +
    rect(452, 350, 68, Y + 36 - 350, '#141816') +
    path('M440,340h92v12h-92z', '#3a3a30') +
    path(`M446,376L528,398V410L446,388Z`, '#6b4e31') +
    lamp(342, 238, 90)
  );
};

/**
 * Here (x, y) is the foot of the front left post. The frame is 130 wide and 84 high, and a
 * slanting stay to the left gives it depth.
 */
const goal = (x: number, y: number) =>
  line(`M${x},${y}V${y - 84}H${x + 130}V${y}M${x},${y - 84}l-24,20V${y + 8}`, '#cfc6a8', 5) +
  line(
    `M${x + 10},${y - 80}l96,70M${x + 40},${y - 82}l70,58M${x + 100},${y - 80}l-88,66`,
    '#cfc6a8',
    1.2,
    'opacity=".5"',
  );

/**
 * One seat hangs from both ropes; the single line on the right is what remains of the other.
 */
const swing = (x: number, y: number) =>
  at(
    x,
    y,
    line('M-60,0L-42,-110H42L60,0M-42,-110L-30,0M42,-110L30,0', '#7a3b26', 5) +
      line('M-14,-110L-24,-30M10,-110L0,-30', '#2c241a', 2) +
      path('M-28,-32H4v6h-32z', '#a47a4b') +
      line('M26,-110V-18', '#2c241a', 2),
  );

/** A primary school; grass has taken the playing field. */
export function school(w: number, h: number): string {
  const sun = { x: 122, y: 310, r: 44 };
  return [
    sky(w, h, Y, sun),
    clouds(63, w, 30, 260, 18),
    birds(3, 40, 140, 170, 80, 7, '#2a3230'),
    skyline(21, w, Y, 30, 130, 0.06, { wide: 44, unit: 9, sunX: sun.x }),
    haze(w, Y - 130, 140, 0.6),
    deadTree(44, 196, Y + 20, 220, depth(0.5)),
    haze(w, Y - 90, 110, 0.4),
    ground(w, h, Y, '#a3854f', '#1b1e16'),
    house(),
    line(`M60,${Y + 30}V130`, '#8a7a58', 5),
    path('M62,134h58l-10,12l12,14l-26,-2l-8,10l-26,-6z', '#a2301f'),
    goal(60, Y + 150),
    swing(430, Y + 140),
    rubble(15, w, Y + 248, t => 12 * Math.sin(t * 9) + 34 * Math.abs(t - 0.5), '#11140e', {
      step: 34,
      weeds: 3.4,
      floor: h,
    }),
  ].join('');
}
