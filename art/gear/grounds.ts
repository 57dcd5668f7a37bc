import { between, circle, ellipse, line, path, rect, use } from '../draw/svg';
import { mood } from '../places/mood';
import { clouds, haze, rubble, sky } from '../places/nature';
import { pylon, skyline, wires } from '../places/ruins';

/** What lies behind one thing that is looked at: quiet, and light where the thing is. */

const [HOLE, TOOL] = ['#17150f', '#1d1b15'];

/** Tools have their places on the wall; their owner is out. */
export function workshop(w: number, h: number): string {
  const top = h - 64;
  const holes = Array.from({ length: 11 }, (_, x) =>
    Array.from({ length: 7 }, (_, y) => circle(30 + x * 50, 74 + y * 42, 2.4, HOLE)).join(''),
  );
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
  const sun = { x: w * 0.7, y: horizon - 70, r: 34 };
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
