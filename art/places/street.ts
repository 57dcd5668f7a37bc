/*
 * Paints a street with houses on both sides and a blocked road, as a string of SVG shapes from far
 * to near. Pairs of houses grow larger and step outwards towards the viewer, which leaves the
 * middle open around the sun. The ground is drawn after the houses and before whatever stands on
 * it.
 */
import { at, circle, ellipse, path, rect } from '../draw/svg';
import { clouds, ground, haze, lamp, puddle, rubble, sky } from './nature';
import { barrel, block, lane, skyline, wires } from './ruins';

/**
 * The horizon; bus, bags, fire and houses are placed by offsets from it, so they follow when it
 * changes.
 */
const Y = 318;

/** A bus across the road: nobody drives here any more. */
const bus = () =>
  at(
    250,
    Y + 62,
    ellipse(105, 2, 118, 8, '#000000', 'opacity=".5"') +
      path('M0,-12V-76Q0,-86 12,-86H196Q210,-86 212,-72V-12Z', '#6d5a34') +
      path('M0,-76Q0,-86 12,-86H196Q210,-86 211,-76Z', '#d7a860') +
      path('M0,-44H212V-36H0Z', '#7c2f1e') +
      [10, 46, 82, 118, 154].map((x, i) => rect(x, -74, 28, 24, i === 2 ? '#151816' : '#46544d')).join('') +
      rect(188, -72, 18, 52, '#1c201d') +
      [44, 164].map(x => circle(x, -8, 13, '#0c0d0c') + circle(x, -8, 5, '#4c4a42')).join(''),
  );

/**
 * The first six bags form the lower row and the other five lie on it, shifted by half a step. Bag
 * 7 lands at x 468 + 30 + 15 = 513. Bags are 32 wide at steps of 30, so they overlap slightly.
 */
const sandbags = () =>
  Array.from({ length: 11 }, (_, i) =>
    rect(
      468 + (i % 6) * 30 + (i > 5 ? 15 : 0),
      Y + (i > 5 ? 50 : 64),
      32,
      15,
      i % 2 ? '#7a6a48' : '#86754f',
      'rx="7" stroke="#15130f" stroke-width="2"',
    ),
  ).join('');

/**
 * The flames have their own coordinates and do not follow the barrel; move them together.
 */
const fire = () =>
  barrel(196, Y + 84, 0.9, '#7a3b26') +
  path(`M202,${Y + 36}q-6,-16 6,-28q2,10 8,8q0,-16 8,-22q0,16 8,22q6,8 -2,20z`, '#ffb347') +
  path(`M208,${Y + 36}q-2,-10 6,-16q8,6 6,16z`, '#fff0b8') +
  lamp(214, Y + 22, 110);

/** A street to fight in: open floor, nothing bright where the figures stand. */
export function street(w: number, h: number): string {
  const sun = { x: 402, y: 232, r: 40 };
  // The house's left edge decides which way it faces the sun: those at 196, 92 and -40 get 1, the
  // others -1. Bases lie at Y + 30, and the ground from Y + 22 covers the last 8 units.
  const house = (seed: number, x: number, width: number, height: number, t: number) =>
    block(seed, x, Y + 30, width, height, t, x < sun.x ? 1 : -1, 17);
  return [
    sky(w, h, Y, sun),
    clouds(33, w, 30, 210, 16),
    skyline(61, w, Y, 40, 150, 0.08, { wide: 44, unit: 9, sunX: sun.x }),
    haze(w, Y - 140, 150, 0.6),
    house(12, 196, 86, 170, 0.26),
    house(18, 516, 80, 150, 0.26),
    haze(w, Y - 110, 130, 0.45),
    house(9, 92, 120, 252, 0.42),
    house(44, 574, 126, 226, 0.42),
    house(31, -40, 150, 330, 0.6),
    house(7, 672, 130, 340, 0.6),
    wires(90, 92, 690, 120, 60, '#20261f'),
    ground(w, h, Y + 22, '#cfa96c', '#32352e'),
    puddle(390, Y + 66, 120, 9, 0.5),
    lane(401, Y + 26, 0, [
      [0, 12],
      [20, 40],
      [60, 96],
      [130, 190],
      [240, 340],
    ]),
    bus(),
    sandbags(),
    fire(),
    rubble(13, w, h - 110, t => 10 * Math.sin(t * 8) + 26 * Math.abs(t - 0.5), '#1a1e19', {
      step: 34,
      weeds: 2,
      floor: h,
    }),
  ].join('');
}
