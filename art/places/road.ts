/*
 * Composes the road to the next town from shared scenery helpers and two small drawings of its
 * own. Layers are joined from far to near: sky and skyline, hazy woods, the road with its pylons,
 * then tent, sign, car and rubble. Nearly all heights are offsets from the horizon, and the sun's
 * x is passed on so that the light on buildings and trees agrees with the sky.
 */
import { at, ellipse, group, line, path, rect } from '../draw/svg';
import { birds, clouds, depth, forest, ground, haze, lamp, rubble, sky } from './nature';
import { car, lane, pylon, skyline, wires } from './ruins';

/**
 * The wires do not follow this value. Their ends are plain numbers near the pylons' arms: 462
 * stands beside the upper arm at 670 - 0.82 * 250 = 465. Moving the horizon means changing them as
 * well.
 */
const HORIZON = 640;

/** A small tent lit from inside. */
const tent = (x: number, y: number, scale: number) =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    ellipse(0, 2, 104, 9, '#000000', 'opacity=".5"') +
      path('M-92,0L-6,-96L14,-96L96,0Z', '#3c4335') +
      path('M-92,0L-6,-96L30,0Z', '#5a6146') +
      path('M-58,0L-8,-74L12,0Z', '#f0b455') +
      path('M-8,-74L12,0H-6Z', '#c98432') +
      line('M-92,0L-6,-96L96,0M-6,-96H14', '#1a1d17', 3, 'stroke-linejoin="round"') +
      line('M-6,-96L-112,4M14,-96L116,4', '#1a1d17', 1.6),
  );

/**
 * Here (x, y) is the foot of the post. The upper board points right and the lower one left, and
 * the writing is only dashed strokes, so there is no text to translate.
 */
const signpost = (x: number, y: number) =>
  rect(x - 3, y - 128, 7, 128, '#23261f') +
  path(`M${x - 58},${y - 126}h104l14,13l-14,13h-104z`, '#3f5a4c') +
  path(`M${x - 58},${y - 126}h104l2,3h-106z`, '#d7a96a') +
  path(`M${x + 50},${y - 92}h-88l-14,12l14,12h88z`, '#6b4e31') +
  line(`M${x - 44},${y - 113}h70M${x - 28},${y - 80}h60`, '#d9c79c', 4, 'opacity=".7" stroke-dasharray="16 6 28 6"');

/** The way to the next town: where a player chooses a server. */
export function road(w: number, h: number): string {
  // The disc ends at 618, above the horizon at 640. Inside at() the right-hand forest counts x
  // from w - 170, where sun.x would mark another spot, so it gets 0 instead.
  const sun = { x: 372, y: 560, r: 58 };
  return [
    sky(w, h, HORIZON, sun),
    clouds(14, w, 180, 520, 30),
    birds(6, 440, 330, 220, 90, 8, '#2a3230'),
    skyline(52, w, HORIZON, 26, 120, 0.06, { wide: 40, unit: 9, sunX: sun.x }),
    haze(w, HORIZON - 150, 160, 0.6),
    forest(7, w, HORIZON + 8, 46, 84, 0.3, sun.x),
    haze(w, HORIZON - 80, 100, 0.5),
    ground(w, h, HORIZON, '#b08f5d', '#12150f'),
    path(`M362,${HORIZON}H384L${w + 60},${h}H-40Z`, '#2e312b', 'opacity=".55"'),
    lane(373, HORIZON + 6, 0.01, [
      [0, 10],
      [20, 38],
      [58, 90],
      [122, 176],
      [230, 320],
    ]),
    pylon(600, HORIZON + 30, 250, depth(0.52)),
    pylon(486, HORIZON + 14, 130, depth(0.36)),
    wires(600, 462, 486, 532, 20, depth(0.5), 2),
    wires(600, 462, 780, 360, 40, depth(0.5), 2),
    forest(33, 250, HORIZON + 52, 150, 260, 0.62, sun.x),
    at(w - 170, 0, forest(71, 190, HORIZON + 60, 130, 230, 0.66, 0)),
    lamp(596, HORIZON + 108, 110),
    tent(600, HORIZON + 140, 0.92),
    signpost(206, HORIZON + 172),
    car(30, HORIZON + 214, 0.94, '#4a4034', { lit: '#c99a5d', glass: '#39443f' }),
    rubble(9, w, HORIZON + 330, t => 90 * Math.abs(t - 0.5), '#0f120d', { step: 34, weeds: 2.4 }),
    rubble(29, w, HORIZON + 520, t => 50 * Math.abs(t - 0.4), '#0b0d09', { step: 40, weeds: 2 }),
  ].join('');
}
