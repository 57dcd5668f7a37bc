/*
 * Paints the inside of a tent as one SVG string, with a fixed mood and fixed colours. Canvas,
 * boards and earth come first, then rug and lamplight. The view through the door follows the
 * lamplight, which is therefore not laid over the evening outside, and the lantern hangs in front
 * of the boards. TOP, CANVAS and DOOR hold the values that several shapes must agree on.
 */
import { ellipse, group, line, mix, path, polygon, random, rect, use } from '../draw/svg';
import { bit, cord, glow, light, part } from '../furniture/shapes';
import { inMood } from '../places/mood';
import { clouds, fir, haze, sky } from '../places/nature';
import { BACK, darkFoot, HEIGHT, lamplight, rug, WIDTH } from './fittings';

/** All seams of the canvas meet above the pole. */
const TOP = [394, -70];
const CANVAS = '#a3946a';
/**
 * Serves as both the clip and the frame of the view, which fills x 60 to 260 and y 140 to 452. The
 * open flap repeats the left curve from 172,150 to 66,452, so the two change together.
 */
const DOOR = 'M172,150Q128,300 66,452H246Q222,300 190,150Z';

const panels = () => {
  // Twelve feet from -330 to 1122 bound eleven strips. They reach far past the picture because the
  // strips narrow towards TOP.
  const foot = Array.from({ length: 12 }, (_, i) => -330 + i * 132);
  // slice(1) makes x the right foot and foot[i] the left: the first strip spans -330 to -198.
  const strips = foot.slice(1).map((x, i) =>
    polygon(
      [
        [TOP[0], TOP[1]],
        [foot[i], BACK],
        [x, BACK],
      ],
      mix(CANVAS, i % 2 ? '#000000' : '#ffe2ae', 0.07),
    ),
  );
  // The control point lies lower than the middle of the straight line, so each seam bends a little
  // instead of running stiffly to TOP.
  const seams = foot.map(x => `M${TOP[0]},${TOP[1]}Q${(x + TOP[0]) / 2},${BACK * 0.55} ${x},${BACK}`).join('');
  // The plain canvas goes under the strips because the fan is still narrow at the top of the
  // picture and leaves both upper corners bare.
  return (
    rect(0, 0, WIDTH, BACK, CANVAS) +
    strips.join('') +
    line(seams, '#4a4029', 3, 'opacity=".7"') +
    // Mended where a branch went through.
    group(
      'translate(560,150) rotate(-18)',
      rect(0, 0, 58, 46, '#8a5a3c') + line('M-4,-4H62V50H-4Z', '#d8c79c', 2.5, 'stroke-dasharray="6 6"'),
    ) +
    rect(0, 404, WIDTH, 48, mix(CANVAS, '#000000', 0.28)) +
    line(`M0,404H${WIDTH}`, '#4a4029', 3)
  );
};

/** Evening in the camp: other tents, a fire. */
const outside = () =>
  `<clipPath id="door"><path d="${DOOR}"/></clipPath><g clip-path="url(#door)"><svg x="60" y="140" width="200" height="312" viewBox="0 0 200 312">${[
    sky(200, 312, 250, { x: 120, y: 196, r: 13 }),
    clouds(4, 200, 20, 150, 6),
    [20, 52, 150, 182].map((x, i) => fir(i + 3, x, 262, 90 + i * 9, '#24352f')).join(''),
    haze(200, 180, 90, 0.4),
    path('M0,256Q100,246 200,258V312H0Z', '#1d2620'),
    path('M92,258L116,222L142,258Z', '#6f6a4c') + path('M112,258L116,222L122,258Z', '#f6bd5c'),
    ellipse(84, 270, 34, 12, use('lamp')) + path('M78,272q-4,-12 6,-18q8,8 4,18z', '#f6a03c'),
  ].join('')}</svg></g>` +
  line(DOOR, '#5b5034', 7, 'stroke-linejoin="round"') +
  path('M172,150Q128,300 66,452H22Q96,320 140,222Q154,180 172,150Z', '#8c7e58') +
  line('M172,150Q154,180 140,222Q96,320 22,452', '#d8c79c', 2.5, 'opacity=".7"') +
  bit('M96,296L128,306L124,318L92,308Z', '#8f4029');

/** Pallets on end: the only wall there is. */
const boards = () =>
  path('M262,276H526V452H262Z', '#3a2b1c') +
  [0, 1, 2, 3, 4]
    .map(i => rect(264, 280 + i * 33, 260, 28, mix('#86623c', i % 2 ? '#3a2a1a' : '#c2925c', 0.14 + i * 0.03)))
    .join('') +
  [0, 1, 2, 3, 4].map(i => rect(264, 280 + i * 33, 260, 3, '#d9ac72', 'opacity=".5"')).join('') +
  [274, 388, 502].map(x => rect(x, 276, 12, 176, '#5d432a')).join('');

const earth = () => {
  const r = random(8);
  // Straws lie 12 to 272 below BACK and thicken towards the viewer, from about 1.7 to 3.3 wide.
  const straw = Array.from({ length: 150 }, () => {
    const [x, y] = [r() * WIDTH, BACK + 12 + r() * 260];
    return line(
      `M${x},${y}l${10 + r() * 18},${-4 + r() * 8}`,
      r() > 0.5 ? '#a58d56' : '#41341f',
      1.6 + (y - BACK) / 160,
      'opacity=".5"',
    );
  });
  // Bare earth goes down first, or it would cover the straw.
  return rect(0, BACK, WIDTH, HEIGHT - BACK, '#5e4b31') + straw.join('');
};

/**
 * Hangs at x 394, the same as TOP and the centre of the lamplight in tent. The glow is painted
 * before the body, so the metal and glass stay sharp against it.
 */
const lantern = () =>
  line(`M394,0V150`, '#1b1811', 3) +
  glow(394, 184, 112, 0.85) +
  cord('M380,166Q394,140 408,166', '#85907f', 3) +
  part('M374,166H414L420,176H368Z', '#4d5a55') +
  part('M374,176H414V206H374Z', '#ffdf8e', light('M384,178H392V204H384Z', 0.9, '#ffffff')) +
  part('M368,206H420V216H368Z', '#4d5a55');

/** A tent that one can stand in. */
export const tent = (): string =>
  inMood('evening', () =>
    [
      panels(),
      boards(),
      earth(),
      rug(['#5d6f55', '#a99a6a', '#48604f', '#cfc191']),
      lamplight([394, 220], 0.95),
      outside(),
      // The pole stands behind what hangs on the boards.
      lantern(),
      darkFoot(),
    ].join(''),
  )(WIDTH, HEIGHT);
