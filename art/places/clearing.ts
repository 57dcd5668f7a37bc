/*
 * Puts a strip of open earth in front of another scene, so that a place without walkable ground
 * gets some. The scene is shifted up and the bank is laid over its lower part, from about EDGE
 * down to the bottom. The bank stacks soil, ruts, a pool of light, grass and stones, coloured from
 * the mood in force while it is built.
 */
import { between, ellipse, group, mix, path, random, use } from '../draw/svg';
import { foot } from './homes';
import { inMood, type MoodName, mood, type Scene } from './mood';
import { depth, rubble } from './nature';

/** Where the bank begins: behind the last row of fighters. */
const EDGE = 352;
const EARTH = '#7d6242';

const STONES = [
  [70, 440, 15],
  [206, 400, 9],
  [560, 412, 11],
  [694, 500, 21],
  [92, 586, 26],
];
/**
 * The radius r sets the whole shape. For 70, 440, 15 the stone spans 55 to 85 and its top reaches
 * 440 - 13.5 = 426.5.
 */
const stone = ([x, y, r]: number[]) =>
  ellipse(x, y + 2, r * 1.3, r * 0.26, '#000000', 'opacity=".35"') +
  path(`M${x - r},${y}L${x - r * 0.7},${y - r * 0.6}L${x + r * 0.2},${y - r * 0.9}L${x + r},${y}Z`, depth(0.66)) +
  path(`M${x - r * 0.7},${y - r * 0.6}L${x + r * 0.2},${y - r * 0.9}L${x + r * 0.1},${y - r * 0.6}Z`, mood.rim);

/** Tufts of dry grass; nearer ones are larger. */
function grass(w: number): string {
  const r = random(23);
  return Array.from({ length: 46 }, () => {
    const [x, t] = [r() * w, r()];
    // The value t is nearness and drives both place and size: 0 gives y 376 and length 7, while
    // 0.5 gives y 506 and length 14.5.
    const [y, l] = [EDGE + 24 + t * 260, 7 + t * 15];
    // The steps add up to l across and 0 down, so the zigzag of three blades ends level with its
    // start and closes along the ground.
    const blades = `M${x - l * 0.5},${y}l${-l * 0.3},${-l}l${l * 0.5},${l * 0.7}l${l * 0.2},${-l * 1.1}l${l * 0.3},${l * 1.1}l${l * 0.6},${-l * 0.8}l${-l * 0.3},${l * 1.1}z`;
    return path(blades, mix(depth(0.5 + t * 0.4), EARTH, 0.2));
  }).join('');
}

/** Two ruts that come from the middle of the edge. */
const ruts = (w: number, h: number) => {
  const rut = (top: number, from: number, to: number) =>
    path(
      `M${w / 2 + top},${EDGE + 4}h7Q${w / 2 + from},${EDGE + 130} ${w / 2 + to + 56},${h}h-56Q${w / 2 + from - 22},${EDGE + 130} ${w / 2 + top},${EDGE + 4}z`,
      mix(EARTH, mood.near, 0.72),
      'opacity=".5"',
    );
  return rut(-22, -70, -270) + rut(18, 92, 190);
};

function bank(w: number, h: number): string {
  const soil = between(
    'soil',
    [0, EDGE, 0, h],
    [
      [0, mix(mix(depth(0.2), EARTH, 0.55), mood.near, 0.1)],
      [0.35, mix(mix(depth(0.5), EARTH, 0.5), mood.near, 0.3)],
      [1, mood.near],
    ],
  );
  // Both outlines of the bank share this curve: 13 at t 0, about -3.2 in the middle and about 18.9
  // at t 1. The second is set 5 lower, which leaves a thin strip of the first colour as an edge.
  const rise = (t: number) => 9 * Math.sin(t * 7) + 26 * Math.abs(t - 0.5);
  return (
    `<defs>${soil}</defs>` +
    rubble(41, w, EDGE, rise, mix(depth(0.6), EARTH, 0.2), { step: 60, weeds: 1.6, floor: h }) +
    rubble(41, w, EDGE + 5, rise, use('soil'), { step: 60, weeds: 0, floor: h }) +
    ruts(w, h) +
    ellipse(w / 2, 450, 330, 70, use('lamp'), 'opacity=".5"') +
    grass(w) +
    STONES.map(stone).join('') +
    foot(35, w, h, { y: 676, weeds: 2.6 })
  );
}

/** Open ground before a place that has none, in water or on a height, so that people can fight there. */
export const clearing = (name: MoodName, scene: Scene, lift: number): Scene =>
  inMood(name, (w, h) => {
    // Built before the scene runs, because the scene may have been wrapped in a mood of its own
    // and the bank reads mood while it is drawn.
    const front = bank(w, h);
    // With a lift of 100, a horizon at 470 appears at 370. The lifted scene must still reach below
    // the bank's edge, or a gap opens between them.
    return group(`translate(0,${-lift})`, scene(w, h)) + front;
  });
