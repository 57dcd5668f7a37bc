/*
 * Draws an open pit with terraces, a hut, a pond and a stopped digger as one string of SVG. The
 * terraces go from the far, high one to the near, low one, with haze between them for depth, and
 * each covers the surplus depth of the one behind. Seeded generators give the rock its rough edge,
 * so the same seeds give the same pit. The rim colour is read from the shared mood while drawing,
 * not when the module loads, so these helpers belong inside the inMood callback.
 */
import { at, circle, ellipse, line, mix, type Point, path, polygon, random, rect } from '../draw/svg';
import { foot, pane } from './homes';
import { inMood, mood } from './mood';
import { clouds, ground, haze, lamp, sky } from './nature';
import { glimmer, ridge } from './wilds';

const Y = 470;

/** A step of the pit: it bends towards the viewer at both ends. */
function step(seed: number, y: number, h: number, colour: string, bend: number): string {
  // One generator serves the edge first and the cracks after it. An extra draw in between would
  // change the look of everything that follows.
  const r = random(seed);
  const edge = Array.from({ length: 23 }, (_, i): Point => {
    const x = i * 36 - 20;
    // Subtracting the square lifts the ends, as smaller y is higher. With bend 120 the point at x
    // = -20 rises by about 132, while the middle near x = 400 stays at y, give or take 4.
    return [x, y - bend * ((x - 400) / 400) ** 2 + (r() - 0.5) * 8];
  });
  // Running the lower side backwards lets the polygon close without crossing itself. The reverse
  // works on the fresh array from map, so edge keeps its order for later use.
  const lower = (by: number) => edge.map(([x, top]): Point => [x, top + by]).reverse();
  // Every second point gets a thin triangle: with h = 70 it goes 56 down, then 14 back up to the
  // left, and closes.
  const cracks = edge
    .filter((_, i) => i % 2)
    .map(
      ([x, top]) =>
        `M${x},${(top + 14).toFixed()}l${(6 + r() * 8).toFixed()},${h * 0.8}l${(-14 - r() * 8).toFixed()},${-h * 0.2}z`,
    );
  // The extra 160 below the step's height fills the space behind the next terrace, whose edge is
  // not level.
  return (
    polygon([...edge, ...lower(h + 160)], colour) +
    polygon([...edge, ...lower(11)], mix(colour, mood.rim, 0.6)) +
    path(cracks.join(''), '#000000', 'opacity=".16"')
  );
}

/**
 * The hut is drawn from its floor at (96,346), but the lamp uses scene coordinates: 96 + 35 and
 * 346 - 32 give (131,314), the middle of the window.
 */
const siteHut = () => {
  // Each rung moves 14 down and 2.2 right, which keeps it on the leaning rails (18 right over 120
  // down).
  const rungs = [0, 1, 2, 3, 4, 5, 6, 7].map(i => `M${234 + i * 2.2},${384 + i * 14}h18`);
  return (
    path('M40,364L96,352L236,356L264,372L238,408L150,424L70,404Z', '#8a5c3e') +
    path('M40,364L96,352L236,356L264,372L150,380Z', mood.rim, 'opacity=".85"') +
    line(`M232,372L250,492M250,370L268,492${rungs.join('')}`, '#2a1c14', 3.4) +
    at(
      96,
      346,
      rect(0, -58, 118, 58, '#4f6a60') +
        rect(-8, -68, 134, 10, '#2b3a36') +
        rect(-8, -68, 134, 3, mood.rim) +
        pane(14, -46, 42, 28) +
        rect(76, -46, 24, 46, '#26302c') +
        path('M0,0h118v8h-118zM10,8h9v12h-9zM100,8h9v14h-9z', '#2a1c14'),
    ) +
    lamp(131, 314, 120)
  );
};

/**
 * The dark ellipse lies 4 lower than the water, so the bank shows along the near side and not at
 * the back.
 */
const pond = () =>
  ellipse(250, Y + 66, 216, 32, '#3a2a1f') +
  ellipse(250, Y + 62, 210, 29, '#4d8580') +
  ellipse(280, Y + 56, 150, 15, '#9cc4a8', 'opacity=".6"') +
  glimmer(140, Y + 46, 36, 18);

/**
 * The origin is on the ground between the tracks. The boom reaches into negative x, which brings
 * the bucket to about x 300, above the pond.
 */
const digger = () =>
  at(
    540,
    Y + 122,
    ellipse(10, 4, 170, 14, '#000000', 'opacity=".45"') +
      path('M-110,0Q-130,-2 -130,-24T-108,-48H96Q120,-46 120,-24T98,0Z', '#1d1813') +
      [-104, -62, -20, 22, 64, 96].map(x => circle(x, -24, 15, '#4a3c2e') + circle(x, -24, 5, '#1d1813')).join('') +
      path('M-90,-56H110V-124L84,-148H20V-116H-90Z', '#d08a2c') +
      path('M20,-148H84L110,-124H104L80,-142H20Z', '#ffe0a0') +
      path('M40,-56H110V-124L84,-148Q70,-90 40,-56Z', '#000000', 'opacity=".2"') +
      path('M-90,-116V-196H-14L14,-116Z', '#b5722a') +
      path('M-80,-186H-22L0,-122H-80Z', '#26302c') +
      path('M-80,-186H-56L-70,-122H-80Z', '#ffffff', 'opacity=".14"') +
      // Boom, arm, bucket.
      path('M-30,-96L-92,-322L-66,-336L12,-110Z', '#d08a2c') +
      path('M-92,-322L-66,-336L-62,-324L-196,-230L-214,-246Z', '#b5722a') +
      path('M-92,-322L-66,-336L-58,-312L-84,-300Z', '#ffe0a0') +
      path('M-84,-334L-214,-250L-206,-240L-70,-330Z', '#ffd48c') +
      line('M-44,-180L-78,-270M-120,-292L-196,-260', '#e8dcc0', 6.5) +
      path('M-218,-252L-192,-226L-200,-176Q-236,-160 -262,-190L-250,-200L-256,-212L-240,-214Z', '#3a2f26') +
      path('M-218,-252L-192,-226L-196,-214L-222,-240Z', '#ffd48c'),
  );

const boulders = () =>
  path(`M300,${Y + 128}l30,-34l44,-6l26,26l-6,22h-80z`, '#a87450') +
  path(`M300,${Y + 128}l30,-34l44,-6l6,8l-40,8l-24,30z`, '#ffcf96') +
  path(`M396,${Y + 140}l18,-20l28,2l10,20z`, '#855a40');

/** The digger stopped halfway down; green water stands on the ground. */
export const quarry = inMood('rock', (w, h) => {
  const sun = { x: 560, y: 148, r: 46 };
  return [
    sky(w, h, 330, sun),
    clouds(19, w, 20, 180, 12),
    ridge(12, w, 230, 60, 0.1, sun.x, 120),
    haze(w, 140, 110, 0.5),
    step(4, 256, 70, '#c48a58', 120),
    step(7, 324, 70, '#a66e47', 150),
    haze(w, 280, 130, 0.28),
    step(9, 398, 80, '#7d5239', 160),
    siteHut(),
    ground(w, h, Y + 22, '#96653f', '#1e1610'),
    pond(),
    digger(),
    boulders(),
    foot(44, w, h, { rise: t => 14 + 46 * Math.abs(t - 0.5), weeds: 1 }),
  ].join('');
});
