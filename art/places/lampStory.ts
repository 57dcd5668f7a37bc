/*
 * Draws four night scenes, each built around lamplight, as SVG strings joined from back to front.
 * Every scene lays its far background first, then the dark shapes, then the lamps, so that light
 * falls over what stands behind it. Three of them end with `shade`, which has to come last to
 * darken everything below it. Gradients and clips are defined inside the scene that uses them, and
 * the id in the definition must match the one given to `use` or `url`.
 */
import { at, between, circle, down, ellipse, group, line, path, radial, rect, use } from '../draw/svg';
import { inMood, mood } from './mood';
import { clouds, depth, forest, haze, lamp, sky } from './nature';
import { skyline } from './ruins';
import { person } from './story';
import { glimmer, ridge, stars, water } from './wilds';

/** Pictures of the search for the man with the lamp. Their lower third stays dark: the captions lie there. */

const LIGHT = '#ffd98a';

/**
 * Covers the lowest 480 units. The same rectangle is laid twice because translucent layers
 * multiply: where one layer lets half of the picture through, two let through a quarter.
 */
const shade = (w: number, h: number) => group(`translate(0,${h - 480})`, rect(0, 0, w, 480, use('shadeUp')).repeat(2));
/**
 * The scale applies before the move, so the body's own 0,0 lands exactly on `x`,`y` at any size.
 * Bodies should therefore be drawn around their foot.
 */
const scaled = (x: number, y: number, scale: number, body: string) =>
  group(`translate(${x},${y}) scale(${scale})`, body);

/**
 * The waterline. The sky ends and the water begins here, and the bridge deck lies about 30 above
 * it.
 */
const RIVER = 650;

/**
 * The tower is 260 tall from `RIVER` - 210, so its foot stands 50 below the waterline and must be
 * drawn after the water. Hangers get shorter with distance: 135.6 long at 40 from the tower, 26.8
 * at 120. Beyond about 139 the length would change sign and they would point down.
 */
const bridgeTower = (x: number) =>
  path(`M${x - 9},${RIVER - 210}h18l6,260h-30z`, depth(0.72)) +
  line(`M${x},${RIVER - 206}Q${x - 70},${RIVER - 70} ${x - 190},${RIVER - 34}`, depth(0.72), 4) +
  line(`M${x},${RIVER - 206}Q${x + 60},${RIVER - 70} ${x + 150},${RIVER - 30}`, depth(0.72), 4) +
  line(
    [-120, -80, -40, 40, 80, 120].map(dx => `M${x + dx},${RIVER - 26}v${-190 + Math.abs(dx) * 1.36}`).join(''),
    depth(0.72),
    1.6,
  );

/**
 * `y` is the foot and the roof's tip is 218 above it. The tank is drawn after the legs because its
 * rounded bottom hangs over their tops.
 */
const waterTower = (x: number, y: number) =>
  line(
    `M${x - 34},${y}L${x - 20},${y - 130}M${x + 34},${y}L${x + 20},${y - 130}M${x},${y}V${y - 130}M${x - 30},${y - 40}L${x + 24},${y - 100}M${x + 30},${y - 40}L${x - 24},${y - 100}`,
    depth(0.6),
    5,
  ) + path(`M${x - 48},${y - 130}v-62l48,-26l48,26v62q-48,22 -96,0z`, depth(0.6));

/** From the roof of the school: one light is under way in the whole valley. */
export const lightOnBridge = inMood('night', (w, h) =>
  [
    sky(w, h, RIVER),
    stars(17, w, 420, 80),
    clouds(23, w, 220, 520, 14),
    ridge(6, w, RIVER - 20, 120, 0.16, 200),
    haze(w, RIVER - 170, 170, 0.5),
    forest(9, w, RIVER + 4, 26, 60, 0.4, 300),
    waterTower(652, RIVER + 4),
    water(4, w, RIVER, h, '#3f6466', '#081012'),
    bridgeTower(250),
    path(`M-10,${RIVER - 30}H392l-8,8l14,6l-10,10H-10Z`, depth(0.8)),
    path(`M520,${RIVER - 26}H760v24H532z`, depth(0.8)),
    glimmer(338, RIVER + 12, 170, 20),
    at(326, RIVER - 30, scaled(0, 0, 0.8, person(0, 0))),
    lamp(338, RIVER - 44, 130),
    path(`M-10,${h}V912H470V${h}Z`, '#060c0e'),
    path('M-10,912H470v12H-10Z', depth(0.5), 'opacity=".7"'),
    line('M380,912V700M352,740h56M360,770h40', '#060c0e', 7),
    scaled(150, 916, 5, person(0, 0)),
    shade(w, h),
  ].join(''),
);

/** People who follow: foot, height and lean. */
const WALKERS: [x: number, scale: number, lean: number][] = [
  [46, 3.5, 3],
  [112, 3.9, 0],
  [170, 2.5, -2],
  [224, 3.7, 4],
  [286, 3.3, 9],
  [342, 4, 0],
  [396, 2.3, 2],
  [448, 3.8, -1],
  [510, 3.6, 5],
];

/** Nine people who can't walk fast, and one ahead of them. */
export const tenInTunnel = inMood('underground', (w, h) => {
  // The floor line. Everybody's feet stand 12 below it, so the figures are on the floor and not on
  // its edge.
  const y = 820;
  // The lantern hangs from a rod whose end is written out as x = 640 further down. Move the two
  // together.
  const light = { x: 640, y: y - 92 };
  // Seven ribs, 120 apart, from x = 20 to 740. Each rises straight from the floor to 420 and then
  // bends right until it meets the top of the wall at 250.
  const ribs = Array.from({ length: 7 }, (_, i) => {
    const x = 20 + i * 120;
    return path(`M${x},${y}V420Q${x + 4},300 ${x + 60},250h16Q${x + 24},300 ${x + 22},420V${y}Z`, depth(0.62));
  });
  // The last stop has no opacity left, so the big circle of light shows no edge on the wall.
  const glow = radial('tunnelLight', [
    [0, LIGHT, 0.75],
    [0.35, '#d08a3c', 0.34],
    [1, '#d08a3c', 0],
  ]);
  // Starts in the colour of the backdrop, so the top of the wall at 250 melts into the dark above
  // it.
  const ceiling = down('ceiling', [
    [0, '#070c0c'],
    [1, '#070c0c', 0],
  ]);
  // The glow comes after wall and ribs but before the floor, which cuts off its lower part. The
  // walkers come later still and stay dark against the light.
  return [
    rect(0, 0, w, h, '#070c0c'),
    rect(0, 250, w, y - 250, depth(0.78)),
    Array.from({ length: 15 }, (_, i) => line(`M0,${270 + i * 37}H${w}`, '#0b1211', 3, 'opacity=".6"')).join(''),
    ribs.join(''),
    line(`M0,330H${w}M0,344H${w}`, '#0b1211', 6),
    `<defs>${glow}${ceiling}</defs>`,
    rect(0, 250, w, 200, use('ceiling')),
    circle(light.x, light.y, 470, use('tunnelLight')),
    rect(0, y, w, h, '#0b1110'),
    ellipse(light.x - 40, y + 16, 330, 26, LIGHT, 'opacity=".22"'),
    line(`M0,${y + 34}H${w}M0,${y + 66}H${w}`, '#5c5a48', 4, 'opacity=".6"'),
    WALKERS.map(([x, scale, lean]) =>
      group(`translate(${x},${y + 12}) rotate(${lean}) scale(${scale})`, person(0, 0)),
    ).join(''),
    line(`M316,${y + 12}L310,${y - 68}`, '#0c1314', 5),
    scaled(600, y + 12, 4.1, person(0, 0)),
    line(`M612,${y - 82}L640,${y - 112}V${y - 100}`, '#0c1314', 7),
    rect(light.x - 9, light.y - 12, 18, 26, '#fff3cf', 'stroke="#1a1408" stroke-width="4"'),
    lamp(light.x, light.y, 120),
    shade(w, h),
  ].join('');
});

/** Upstairs at the filling station, seen from the road. */
export const litWindow = inMood('night', (w, h) => {
  // Left upper corner of the window. Frame, curtains, sitter, lamp and sill are all offsets from
  // it, so the window moves as a whole, but the house wall doesn't follow.
  const [x, y] = [300, 400];
  // Runs over the full 330 of the window's height and is brightest at the bottom, where the lamp
  // stands.
  const inside = between(
    'room',
    [0, y, 0, y + 330],
    [
      [0, '#a8692c'],
      [0.6, '#e9a94f'],
      [1, '#ffe0a0'],
    ],
  );
  // Clouds and forest get widths of 300 and 240 because the house hides the rest. The halo is
  // drawn before the frame, so it lights only the wall around the window. The frame shows 18 on
  // each side: 280 + 36 = 316 wide.
  return [
    sky(w, h, 820),
    stars(29, w, 600, 90),
    clouds(14, 300, 300, 640, 8),
    forest(3, 240, 830, 60, 120, 0.55, 400),
    haze(w, 720, 120, 0.35),
    rect(0, 828, w, h, '#070d0f'),
    path(`M186,${h}V262L760,190V${h}Z`, '#12211f'),
    Array.from({ length: 24 }, (_, i) => line(`M186,${300 + i * 34}H${w}`, '#0b1615', 3)).join(''),
    path('M150,282L760,204V168L150,250Z', '#4a2a1e'),
    path('M150,250L760,168v7L150,257Z', mood.rim, 'opacity=".5"'),
    `<defs>${inside}</defs>`,
    circle(x + 140, y + 190, 400, use('lamp'), 'opacity=".8"'),
    rect(x - 18, y - 18, 316, 366, '#3a2a1c'),
    rect(x, y, 280, 330, use('room')),
    // Curtains, and who sits up between them.
    path(`M${x},${y}h62q-8,190 -40,330h-22zM${x + 280},${y}h-62q8,190 40,330h22z`, '#8a4a2c', 'opacity=".75"'),
    path(
      `M${x + 58},${y + 330}q4,-96 50,-110q-22,-20 -18,-54q6,-36 40,-36q36,2 38,40q0,32 -18,50q46,16 50,110z`,
      '#1c1712',
    ),
    path(`M${x + 94},${y + 150}q-26,20 -22,76q18,-14 30,-36z`, '#1c1712'),
    line(`M${x + 140},${y}v330M${x},${y + 118}h280`, '#3a2a1c', 9),
    rect(x + 208, y + 268, 30, 42, '#fff6d8', 'stroke="#2a1d10" stroke-width="6"'),
    line(`M${x + 208},${y + 268}q15,-34 30,0`, '#2a1d10', 5),
    lamp(x + 223, y + 288, 170),
    rect(x - 34, y + 330, 348, 22, '#5a3f28'),
    rect(x - 34, y + 330, 348, 5, LIGHT),
    shade(w, h),
  ].join('');
});

/** Lamps in the land below: place and size. */
const FAR_LIGHTS: [x: number, y: number, r: number][] = [
  [176, 700, 34],
  [262, 676, 24],
  [318, 724, 40],
  [402, 668, 26],
  [446, 712, 60],
  [520, 690, 28],
  [584, 716, 32],
];

/** The plain at night, in the eyepiece of the observatory. */
export const farLights = inMood('stars', (w, h) => {
  // Centre and radius of the round view. The clip, the cross marks, the dark rim and the outer
  // ring all use them and must stay in step.
  const [x, y, r] = [w / 2, 560, 330];
  const rim = radial('eyepiece', [
    [0.78, '#000000', 0],
    [1, '#000000', 0.85],
  ]);
  // The group opens and closes in separate entries, and all that lies between them is cut to the
  // circle. The ring comes after the closing tag, since the clip would take away the outer half of
  // its stroke.
  return [
    rect(0, 0, w, h, '#020404'),
    `<defs>${rim}<clipPath id="lens">${circle(x, y, r, '#fff')}</clipPath></defs>`,
    '<g clip-path="url(#lens)">',
    sky(w, h, 680),
    stars(41, w, 600, 190),
    ridge(8, w, 660, 110, 0.2, 500),
    haze(w, 540, 130, 0.4),
    skyline(19, w, 690, 16, 70, 0.5, { wide: 26, unit: 7, sunX: 0 }),
    rect(0, 688, w, h, '#0a1417'),
    skyline(43, w, 800, 20, 90, 0.85, { wide: 40, unit: 10, sunX: 0 }),
    FAR_LIGHTS.map(([a, b, size]) => lamp(a, b, size)).join(''),
    line(`M${x},${y - r}v44M${x},${y + r}v-44M${x - r},${y}h44M${x + r},${y}h-44`, mood.rim, 2, 'opacity=".6"'),
    circle(x, y, r, use('eyepiece')),
    '</g>',
    circle(x, y, r, 'none', `stroke="${depth(0.4)}" stroke-width="3" opacity=".7"`),
  ].join('');
});
