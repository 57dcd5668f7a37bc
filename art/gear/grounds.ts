/*
 * Returns three backgrounds as SVG fragments for a picture of width `w` and height `h`. Each one
 * paints from back to front: wall or sky, then the things on it, then the ground, then light and
 * shade over them. Two of them bring their own gradients in `<defs>`, whose ids must not clash
 * with others in the same document. Fills such as `lamp`, `soft`, `shadeDown` and `shadeUp` are
 * used here but not defined here, so the surrounding picture has to provide them.
 */
import { between, circle, ellipse, line, path, rect, use } from '../draw/svg';
import { mood } from '../places/mood';
import { clouds, haze, rubble, sky } from '../places/nature';
import { pylon, skyline, wires } from '../places/ruins';

/** Quiet grounds for one thing that players look at, light where the thing is. */

const [HOLE, TOOL] = ['#17150f', '#1d1b15'];

/** Tools have their places on the wall; their owner is out. */
export function workshop(w: number, h: number): string {
  // The upper edge of the bench, which is 64 high whatever `h` is.
  const top = h - 64;
  // A grid of 11 by 7 holes at fixed places, from (30, 74) to (530, 326); it does not stretch with
  // `w`. Rows below `top` do no harm, because the bench is painted over them.
  const holes = Array.from({ length: 11 }, (_, x) =>
    Array.from({ length: 7 }, (_, y) => circle(30 + x * 50, 74 + y * 42, 2.4, HOLE)).join(''),
  );
  // Silhouettes at fixed places that leave the wall free between x 200 and 414, where the thing on
  // show stands out.
  const tools =
    line('M70,92V214M58,92H84', TOOL, 13) +
    line('M126,92L118,210M126,88a16,16 0 1 0 1,0', TOOL, 9) +
    path('M176,90H200L196,190L188,214L180,190Z', TOOL) +
    line('M430,90V170M414,90H446', TOOL, 9) +
    path('M474,86H532V104L480,190L470,184Z', TOOL);
  return [
    `<defs>${between(
      'board',
      [0, 0, 0, top],
      [
        [0, '#2b2920'],
        [0.6, '#474131'],
        [1, '#332e23'],
      ],
    )}${between(
      'bench',
      [0, top, 0, h],
      [
        [0, '#6f4f31'],
        [1, '#2a1f15'],
      ],
    )}</defs>`,
    rect(0, 0, w, h, use('board')),
    holes.join(''),
    tools,
    ellipse(w / 2, top - 118, 300, 200, use('lamp'), 'opacity=".5"'),
    rect(0, top, w, h - top, use('bench')),
    rect(0, top, w, 5, '#c08c54'),
    line(`M0,${top + 26}H${w}M0,${top + 46}H${w}`, '#000000', 2, 'opacity=".35"'),
    ellipse(w / 2, top + 26, 210, 16, use('soft')),
    rect(0, 0, w, 90, use('shadeDown')),
  ].join('');
}

/** The road out of town, at the end of the day. */
export function roadside(w: number, h: number): string {
  const horizon = h - 108;
  // One sun serves the whole scene: `sky` takes it whole and `skyline` takes its `x`, so that the
  // light agrees. With `w` 520 it stands at x 364, 70 above the horizon.
  const sun = { x: w * 0.7, y: horizon - 70, r: 34 };
  // The road starts 20 below the horizon and is 88 high for any `h`, since `horizon` itself is `h
  // - 108`. It follows the rubble and covers the lower part of it.
  return [
    sky(w, h, horizon, sun),
    clouds(11, w, 60, 220, 10),
    skyline(31, w, horizon + 4, 30, 130, 0.12, { wide: 46, sunX: sun.x, unit: 10 }),
    haze(w, horizon - 100, 110, 0.55),
    pylon(64, horizon + 6, 190, '#7a6a48'),
    wires(64, horizon - 150, w, horizon - 190, 40, '#7a6a48', 2),
    rubble(9, w, horizon + 8, t => 8 + 6 * Math.sin(t * 7), '#6a5636', { step: 26, floor: h }),
    rect(0, horizon + 20, w, h - horizon - 20, '#3b382f'),
    rect(0, horizon + 20, w, 4, mood.rim, 'opacity=".5"'),
    line(`M-10,${h - 20}H${w}`, '#d8b15e', 7, 'stroke-dasharray="70 46" opacity=".55"'),
    rect(0, h - 50, w, 50, use('shadeUp')),
  ].join('');
}

/** Planks, a rail with what others left behind, and a lamp above the place to stand. */
export function wardrobe(w: number, h: number): string {
  const [floor, rail, middle] = [h - 118, 84, w / 2];
  // Nine joints, 71 apart, reach x 568; in a narrower picture the last ones fall outside.
  const planks = Array.from({ length: 9 }, (_, i) => line(`M${i * 71},0V${floor}`, '#1c1912', 4, 'opacity=".55"'));
  // `x` is the hook, `width` the shoulders, and the hem is 12 wider. `hanger(30, 190, 66)` has
  // shoulders from -3 to 63 at y 120 and a hem from -9 to 69 at 310, so the garment is cut by the
  // picture's left edge. The folds stop 16 units above the hem.
  const hanger = (x: number, length: number, width: number, colour: string) =>
    line(`M${x},${rail}v16`, '#0e0c0a', 4) +
    path(
      `M${x},${rail + 14}l${width / 2},22l6,${length}h${-width - 12}l6,${-length}Z`,
      colour,
      'stroke="#15120d" stroke-width="4" stroke-linejoin="round"',
    ) +
    line(`M${x - width / 5},${rail + 50}v${length - 30}M${x + width / 5},${rail + 50}v${length - 30}`, '#15120d', 3);
  // The light is painted after rail and clothes, so it falls on them too. The floor comes later
  // and cuts the light off at `floor`, and the rug lies on top of the floor.
  return [
    `<defs>${between(
      'planks',
      [0, 0, 0, floor],
      [
        [0, '#2a2820'],
        [0.55, '#4b4435'],
        [1, '#3a3428'],
      ],
    )}${between(
      'boards',
      [0, floor, 0, h],
      [
        [0, '#6a4d32'],
        [1, '#241b13'],
      ],
    )}</defs>`,
    rect(0, 0, w, floor, use('planks')),
    ...planks,
    line(`M0,${rail}H${w}`, '#0e0c0a', 12) + line(`M0,${rail - 1}H${w}`, '#6b6252', 6),
    hanger(30, 190, 66, '#4a4636'),
    hanger(84, 250, 62, '#3f4a46'),
    hanger(w - 34, 230, 66, '#4d3d30'),
    hanger(w - 90, 170, 60, '#454a38'),
    ellipse(middle, 300, 400, 460, use('lamp'), 'opacity=".34"'),
    rect(0, floor, w, h - floor, use('boards')),
    rect(0, floor, w, 5, '#b88a55'),
    line(`M0,${floor + 34}H${w}M0,${floor + 72}H${w}`, '#000000', 2, 'opacity=".35"'),
    ellipse(middle, floor + 58, 210, 42, '#7a3b2c', 'stroke="#1a130d" stroke-width="4"'),
    ellipse(middle, floor + 58, 178, 32, 'none', 'stroke="#c8a067" stroke-width="4" opacity=".7"'),
    rect(0, 0, w, 90, use('shadeDown')),
  ].join('');
}
