/*
 * Paints a toll station across a road, as a string of SVG shapes from the sky down to the near
 * ground. Posts, roof, booths and barrier are separate functions sharing one horizon and one roof
 * height. They read `mood.rim` when they run, which happens inside the callback given to `inMood`;
 * a constant built on loading would take whatever value it had then.
 */
import { at, circle, ellipse, group, line, path, rect } from '../draw/svg';
import { foot, pane, pool } from './homes';
import { inMood, mood } from './mood';
import { birds, clouds, ground, haze, lamp, sky } from './nature';
import { car, lane, skyline } from './ruins';
import { spruces } from './wilds';

const Y = 440;
/**
 * The roof's upper edge. Its slab is 46 thick, and the signals hang 4 units below that.
 */
const ROOF = 214;

/**
 * A post begins at ROOF + 40, 6 units above the slab's underside, so the roof has to be drawn
 * afterwards to hide the joint. The lit strip takes up the right 6 units of `w`.
 */
const post = (x: number, w: number) =>
  rect(x, ROOF + 40, w, Y + 58 - ROOF - 40, '#5d6a66') +
  rect(x + w - 6, ROOF + 40, 6, Y + 58 - ROOF - 40, mood.rim, 'opacity=".8"');

/** A light over each lane: the left one still burns, green. */
const signal = (x: number, colour: string) =>
  rect(x - 34, ROOF + 50, 68, 28, '#1d2a2c') + rect(x - 28, ROOF + 55, 56, 18, colour);

const roof = () =>
  path(`M-10,${ROOF}H762V${ROOF + 46}H-10Z`, '#3f5558') +
  path(`M-10,${ROOF}H762V${ROOF + 7}H-10Z`, mood.rim) +
  path(`M-10,${ROOF + 34}H762V${ROOF + 46}H-10Z`, '#000000', 'opacity=".28"') +
  signal(128, '#7fc06a') +
  signal(366, '#7c2f1e') +
  signal(618, '#26363a');

/**
 * x is the left wall, and y 0 lies at Y + 70 on the ground. Both kinds of window fill the same 54
 * by 46 space, so `isHome` changes the glass and not the booth's shape.
 */
const booth = (x: number, isHome: boolean) =>
  at(
    x,
    Y + 70,
    ellipse(40, 0, 66, 8, '#000000', 'opacity=".4"') +
      rect(-16, -14, 112, 16, '#8d8a72') +
      rect(-16, -14, 112, 4, mood.rim, 'opacity=".8"') +
      rect(0, -126, 80, 112, '#c99a45') +
      rect(0, -126, 20, 112, '#000000', 'opacity=".24"') +
      rect(-6, -136, 92, 12, '#3d4d4c') +
      (isHome
        ? pane(14, -108, 54, 46)
        : rect(14, -108, 54, 46, '#26383a') + path('M14,-108h28l-20,46h-8z', '#ffffff', 'opacity=".12"')) +
      [0, 1, 2, 3].map(i => path(`M${i * 20},-14l10,-16h10l-10,16z`, '#2b2f2b')).join(''),
  );

/** The bar broke when somebody had no time to pay. */
const barrier = () =>
  group(
    `translate(300,${Y + 44}) rotate(-38)`,
    rect(0, -6, 96, 12, '#e9dcb6') + [0, 1, 2].map(i => path(`M${10 + i * 32},-6h16l-6,12h-16z`, '#b5432a')).join(''),
  ) +
  rect(288, Y + 26, 22, 46, '#8f3d28') +
  group(
    `translate(404,${Y + 112}) rotate(9)`,
    rect(0, -6, 104, 12, '#d8caa4') + [0, 1, 2].map(i => path(`M${14 + i * 32},-6h16l-6,12h-16z`, '#a33c26')).join(''),
  );

/** The road runs on through it, to the old town. */
export const tollGate = inMood('dawn', (w, h) => {
  // The sun, the road's far end (352 to 392) and the lane are centred on x 372. Shift one and the
  // road no longer leads to the light.
  const sun = { x: 372, y: 372, r: 46 };
  // The lamp and the pool of light belong to the booth at 470 but have coordinates of their own.
  // Its window spans 484 to 538, which puts the lamp at 511, so moving that booth means moving
  // both.
  return [
    sky(w, h, Y, sun),
    clouds(17, w, 20, 200, 14),
    birds(5, 500, 110, 160, 70, 7, '#3b4d4e'),
    skyline(44, w, Y, 60, 190, 0.1, { wide: 48, unit: 9, sunX: sun.x }),
    haze(w, Y - 170, 180, 0.6),
    spruces(6, w, Y + 6, [30, 64], 0.36, 18),
    haze(w, Y - 80, 100, 0.4),
    ground(w, h, Y, '#c7ab78'),
    path(`M352,${Y}H392L${w + 120},${h}H-120Z`, '#3c4a4a', 'opacity=".62"'),
    lane(372, Y + 6, 0, [
      [0, 10],
      [20, 40],
      [60, 96],
      [140, 210],
    ]),
    post(40, 24),
    post(236, 24),
    post(484, 24),
    post(690, 24),
    roof(),
    booth(206, false),
    barrier(),
    booth(470, true),
    lamp(511, Y - 16, 130),
    pool(`M484,${Y + 72}H552L600,${Y + 170}H450Z`, Y + 72, Y + 170),
    car(14, Y + 128, 0.94, '#5e6a5e', { lit: mood.rim, glass: '#2c3d40' }),
    circle(676, Y + 118, 20, '#141c1d'),
    circle(676, Y + 118, 9, '#4a5a58'),
    line(`M640,${Y + 140}h80`, '#000000', 6, 'opacity=".25"'),
    foot(18, w, h, { rise: t => 14 + 44 * Math.abs(t - 0.5), weeds: 3 }),
  ].join('');
});
