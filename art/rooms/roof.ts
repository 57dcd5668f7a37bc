/*
 * Paints a rooftop as one SVG string, from the far sky to the dark foot of the picture. roof joins
 * the layers inside the callback for inMood, and each layer covers those before it: the stair
 * house closes the gap in the parapet, and the deck starts at BACK, where the walls end. A style
 * supplies the colours of wall, paint and floor, and may add a layer through more. That layer
 * comes after the shade along BACK and before darkFoot, so it lies over the finished roof but
 * still under the dark foot.
 */
import { ellipse, group, line, mix, path, random, rect, use } from '../draw/svg';
import { bit, cord, glow, part } from '../furniture/shapes';
import { inMood } from '../places/mood';
import { clouds, haze, sky } from '../places/nature';
import { pylon, skyline } from '../places/ruins';
import { BACK, darkFoot, HEIGHT, ivy, lamplight, WIDTH, wallLamp } from './fittings';

export interface Deck {
  /**
   * Used by the parapet as well as the stair house, where it also draws the flaked edge of the
   * paint and the lines on the fish.
   */
  wall: string;
  /**
   * Colours the lower band of the stair house and the fish, both partly transparent, so the wall
   * tints them.
   */
  paint: string;
  floor: string;
  mood: Parameters<typeof inMood>[0];
  /** Things that the owner or the season brought. */
  more?: () => string;
}

/**
 * Runs from far to near. The first haze veils only the far skyline, the second veils both, so the
 * far one looks paler. The sun's x of 676 is repeated as sunX and has to change with it.
 */
const view = () =>
  sky(WIDTH, BACK, 400, { x: 676, y: 300, r: 30 }) +
  clouds(12, WIDTH, 40, 260, 18) +
  skyline(16, WIDTH, 420, 60, 190, 0.14, { wide: 52, unit: 10, sunX: 676 }) +
  haze(WIDTH, 250, 150, 0.5) +
  skyline(31, WIDTH, 430, 30, 120, 0.46, { wide: 70, unit: 12, sunX: 676 }) +
  haze(WIDTH, 330, 100, 0.35);

/** The house over the stairs: its wall is the camp's. */
const stairHouse = ({ wall, paint }: Deck) =>
  path(`M108,104H628V${BACK}H108Z`, wall) +
  path(`M112,330H624V${BACK}H112Z`, paint, 'opacity=".72"') +
  path('M112,330l40,6l30,-8l60,9l50,-7l70,8l60,-9l90,10l112,-8v-6H112z', wall) +
  path(
    'M420,120l60,30l50,-20l40,70l-30,60l-80,-10l-60,-60zM140,240l50,-20l40,40l-20,50l-60,-10z',
    '#000000',
    'opacity=".09"',
  ) +
  // A fish, once painted over the whole wall.
  group(
    'translate(352,268) scale(1.35)',
    path('M-96,0Q-30,-66 62,-14L104,-46Q98,0 104,46L62,14Q-30,66 -96,0Z', paint, 'opacity=".62"') +
      path('M-52,-10a8,8 0 1 1 .1,0zM-28,-30Q-10,0 -28,30', 'none', `stroke="${wall}" stroke-width="5" opacity=".7"`) +
      path(
        'M-8,-24q14,10 0,20M-8,4q14,10 0,20M18,-22q14,10 0,20M18,6q14,10 0,18',
        'none',
        `stroke="${wall}" stroke-width="4" opacity=".6"`,
      ),
  ) +
  line('M250,104L240,150L262,190M470,330L456,372L470,410M600,104L590,140', '#3d3a2c', 2.5, 'opacity=".7"') +
  rect(622, 104, 6, 348, '#f0c583', 'opacity=".45"') +
  // An eave of old doors.
  path('M92,82H644L634,112H102Z', '#4d3a26') +
  path('M92,82H644L642,89H94Z', '#a87b4c') +
  line('M190,84L194,110M300,84V110M420,84V110M540,84L536,110', '#2b2015', 3) +
  path(`M0,${BACK - 10}H750V${BACK}H0Z`, '#000000', 'opacity=".35"');

/** The wall round the roof's edge. */
const parapet = (wall: string) =>
  [0, 628]
    .map(x => {
      // The left piece spans 0 to 108 and the right one 628 to 750. The stair house fills the
      // space from 108 to 628.
      const w = x ? 122 : 108;
      return (
        rect(x, 384, w, 68, mix(wall, '#000000', 0.32)) +
        rect(x, 376, w, 14, mix(wall, '#000000', 0.12)) +
        rect(x, 376, w, 3, '#f0c583', 'opacity=".5"')
      );
    })
    .join('');

/** Roofing felt in broad strips, with boards where one walks. */
const deck = ({ floor }: Deck) => {
  const r = random(21);
  const felt = Array.from({ length: 6 }, (_, i) => {
    // The gaps widen towards the viewer: the lines lie about 0, 20, 51, 92, 143 and 204 below
    // BACK. A seventh would fall at 276.
    const y = BACK + (i * (i + 3) * 276) / 54;
    return line(`M0,${y}H${WIDTH}`, '#000000', 2.5, 'opacity=".28"');
  }).join('');
  // Each x is the joint's foot; its top is drawn in to 0.56 of the distance from 375. A foot at
  // 120 starts at about 232, and the one at 375 stays upright. Feet far outside the picture are
  // needed to fill its upper corners.
  const joints = [-500, -160, 120, 375, 630, 910, 1250]
    .map(x => `M${375 + (x - 375) * 0.56},${BACK}L${x},${HEIGHT}`)
    .join('');
  /** Half the width of the planks at a height. */
  const half = (y: number) => 176 + (y - 540) * 0.5;
  // Planks get deeper and wider towards the viewer. The first runs from 540 to 557 and the next
  // starts at 559, so 2 units of the shadow beneath stay visible. Half the width grows from 176 at
  // 540 to 220 at 628.
  const planks = [540, 559, 580, 603, 628].map((y, i) => {
    const foot = y + 17 + i * 2;
    const edge = `M${366 - half(y)},${y}H${366 + half(y)}L${366 + half(foot)},${foot}H${366 - half(foot)}Z`;
    return path(edge, mix('#8a683f', r() > 0.5 ? '#3a2a1a' : '#b98a55', 0.1 + r() * 0.2));
  });
  return (
    rect(0, BACK, WIDTH, HEIGHT - BACK, floor) +
    felt +
    line(joints, '#000000', 2.5, 'opacity=".2"') +
    ellipse(120, 520, 74, 9, '#e3b273', 'opacity=".4"') +
    ellipse(112, 522, 60, 6, '#56686a', 'opacity=".5"') +
    path('M184,534H548L606,662H126Z', '#000000', 'opacity=".35"') +
    planks.join('')
  );
};

/** A string of bulbs from the eave to a pole at the edge. */
const bulbs = () => {
  // The last two terms leave a sag of 30 * t * (1 - t). The wire goes from 108,96 through 51,158.5
  // to -6,206, which is past the picture's left edge.
  const at = (t: number) => [108 * (1 - t) - 6 * t, 96 + 110 * t - 120 * t * (1 - t) + 150 * t * (1 - t)];
  // Ends at 756,136, past the right edge, and hangs deeper than the left wire: its middle is at
  // 696,163.5.
  const right = (t: number) => [636 + 120 * t, 96 + 40 * t + 190 * t * (1 - t)];
  return [at, right]
    .map(curve => {
      const wire = Array.from({ length: 13 }, (_, i) => curve(i / 12).join(',')).join('L');
      // Bulbs take their places from the same curve as the wire, so they stay on it when the curve
      // changes.
      const lit = [0.18, 0.42, 0.66, 0.9].map(t => {
        const [x, y] = curve(t);
        return glow(x, y + 9, 26, 0.8) + ellipse(x, y + 9, 5, 7, '#ffe9a8') + rect(x - 2.5, y, 5, 5, '#1b1811');
      });
      return line(`M${wire}`, '#14120d', 2.5) + lit.join('');
    })
    .join('');
};

/**
 * Has to come after the parapet, since its body at x 654 to 726 stands in front of the right
 * piece.
 */
const hutch = () =>
  group(
    'translate(654,372)',
    part('M0,-6H72V62H0Z', '#6d8280', line('M0,14H72M0,36H72', '#000000', 2, 'opacity=".3"')) +
      bit('M-6,-16H78V-4H-6Z', '#8f4029') +
      cord('M60,-16V-70M48,-62H72M52,-50H68', '#5b5f58', 2),
  );

/** The top of a house, under the sky. */
export const roof = (style: Deck): string =>
  inMood(style.mood, () =>
    [
      view(),
      pylon(44, 430, 190, '#4b4a40'),
      parapet(style.wall),
      stairHouse(style),
      deck(style),
      lamplight([366, 220], 0.72),
      bulbs(),
      hutch(),
      ivy([
        [598, 112, 92],
        [612, 112, 60],
        [124, 112, 50],
      ]),
      wallLamp(372, 178),
      rect(0, BACK, WIDTH, 20, use('shadeDown'), 'opacity=".4"'),
      style.more?.() ?? '',
      darkFoot(),
    ].join(''),
  )(WIDTH, HEIGHT);
