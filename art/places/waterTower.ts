/*
 * Builds one SVG string for a scene with a tower, painting from back to front, so the order of the
 * joined pieces decides what covers what. The shaft comes first, the tank hides its upper end, and
 * the ladder lies over both. Shaft and tank are functions and not constants, so `mood.rim` is read
 * when the scene is drawn and not when the module loads.
 */
import { ellipse, line, path, rect } from '../draw/svg';
import { foot, pane, washing } from './homes';
import { inMood, mood } from './mood';
import { birds, clouds, deadTree, depth, ground, haze, lamp, sky } from './nature';
import { barrel, block, car, skyline, wires } from './ruins';
import { railing } from './wilds';

const Y = 500;
/**
 * The tower's middle. Shaft, tank, ladder and the near ends of the wires follow it, while the
 * washing, the car and the block positions are absolute and stay behind if it moves.
 */
const X = 318;
const IRON = '#2b2529';

/**
 * The lit strip on the left and the dark one on the right share the outline's slanting edges, so a
 * change to one path needs the others changed too. Only the third window, at 390, is lit.
 */
const shaft = () =>
  path(`M${X - 40},${Y + 44}L${X - 26},214H${X + 26}L${X + 40},${Y + 44}Z`, '#7d5a50') +
  path(`M${X - 40},${Y + 44}L${X - 26},214H${X - 16}L${X - 26},${Y + 44}Z`, mood.rim) +
  path(`M${X + 12},214H${X + 26}L${X + 40},${Y + 44}H${X + 18}Z`, '#000000', 'opacity=".28"') +
  [270, 330, 390, 450].map((y, i) => rect(X - 6, y, 13, 22, i === 2 ? '#f0b455' : IRON)).join('') +
  ellipse(X, Y + 48, 130, 12, '#000000', 'opacity=".35"') +
  rect(X - 70, Y + 28, 148, 22, '#5a4745') +
  rect(X - 70, Y + 28, 148, 6, mood.rim, 'opacity=".7"');

/** The tank under its roof: the windows were cut into it later. */
const tank = () =>
  path(`M${X - 28},222L${X - 118},112V84H${X + 118}V112L${X + 28},222Z`, '#94665a') +
  path(`M${X - 28},222L${X - 118},112V84H${X - 92}V112L${X - 12},222Z`, mood.rim) +
  path(`M${X + 8},222L${X + 60},112V84H${X + 118}V112L${X + 28},222Z`, '#000000', 'opacity=".26"') +
  path(`M${X - 126},84Q${X - 70},30 ${X},26Q${X + 70},30 ${X + 126},84Z`, '#a5452f') +
  path(`M${X - 126},84Q${X - 70},30 ${X},26L${X - 8},31Q${X - 66},42 ${X - 100},84Z`, '#ffc79a') +
  path(`M${X + 30},84Q${X + 40},46 ${X},26Q${X + 70},30 ${X + 126},84Z`, '#000000', 'opacity=".22"') +
  rect(X - 3, -4, 6, 30, IRON) +
  railing(X - 128, X + 128, 136, 26, IRON, 20) +
  rect(X - 132, 134, 264, 7, IRON) +
  pane(X - 34, 92, 34, 36) +
  pane(X + 14, 92, 34, 36) +
  lamp(X + 4, 110, 120);

const ladder = () => {
  // Rungs run from 152 to 520 in steps of 16 and drift 5.75 to the right on the way, because the
  // rails lean 6 over their length.
  const rungs = Array.from({ length: 24 }, (_, i) => `M${X + 45 + i * 0.25},${152 + i * 16}h16`);
  return line(`M${X + 50},${Y + 44}L${X + 44},141M${X + 66},${Y + 44}L${X + 60},141${rungs.join('')}`, IRON, 3);
};

/** Three thousand people lived in these blocks. */
export const waterTower = inMood('rose', (w, h) => {
  // The sun stands left of the tower, which is why the lit strips are on the left. Those are drawn
  // by hand and don't follow `sun.x`; the skyline does.
  const sun = { x: 206, y: 300, r: 74 };
  return [
    sky(w, h, Y, sun),
    clouds(3, w, 40, 300, 18),
    birds(12, 420, 120, 200, 90, 9, '#3a3440'),
    skyline(51, w, Y, 40, 130, 0.1, { wide: 54, unit: 10, sunX: sun.x }),
    haze(w, Y - 150, 160, 0.6),
    block(6, -30, Y + 20, 132, 210, 0.46, 1, 15),
    block(24, 470, Y + 20, 118, 176, 0.46, -1, 15),
    block(33, 604, Y + 20, 160, 262, 0.52, -1, 16),
    haze(w, Y - 80, 110, 0.42),
    ground(w, h, Y, '#b08468'),
    shaft(),
    tank(),
    ladder(),
    wires(X + 120, 138, 660, 250, 40, '#3a3440', 1),
    washing([
      [478, 186, '#c9bb95'],
      [516, 203, '#a5452f'],
      [556, 220, '#6d8f86'],
    ]),
    wires(X - 120, 138, 60, 300, 30, '#3a3440', 2),
    car(508, Y + 104, 0.95, '#6f4b44', { lit: mood.rim, glass: '#3a3a42' }),
    deadTree(7, 108, Y + 70, 190, depth(0.75)),
    barrel(420, Y + 92, 0.9, '#8a4a34'),
    foot(21, w, h),
  ].join('');
});
