/*
 * Draws a fenced yard as one SVG string, from back to front. The sky and the skylines end at 330
 * and 340, above the ground at `Y`, and the fence covers the gap between. The floor comes after
 * the fence and hides the lower ends of its boards. Hut and lantern don't depend on the picture's
 * size, so they are built once as constants.
 */
import { down, ellipse, line, path, random, rect, use } from '../draw/svg';
import { clouds, haze, lamp, sky } from './nature';
import { skyline } from './ruins';

/** Where the ground begins. */
const Y = 366;
/**
 * The fence picks by `(i * 7) % 5`, which gives 0, 2, 4, 1, 3 and starts again, so neighbours
 * differ. The 5 there must match the number of colours here.
 */
const BOARDS = ['#4a4331', '#3f3a2d', '#544733', '#3a3c33', '#5a4429'];

/** Boards of all lengths, their edges lit. */
function fence(w: number): string {
  const r = random(11);
  let boards = '';
  // Each board starts where the last one ended, so there are no gaps; the first begins left of the
  // picture and the last may run past `w`.
  for (let x = -6, i = 0; x < w; i++) {
    const wide = 26 + r() * 20;
    const top = 236 + r() * 22;
    // Every third board, beginning with the first, has a tip 9 higher; the others are nearly flat.
    const point = i % 3 ? top : top - 9;
    const shape = `M${x},${top}L${x + wide / 2},${point}L${x + wide},${top + r() * 8}V${Y + 8}H${x}Z`;
    boards += path(shape, BOARDS[(i * 7) % 5]) + line(`M${x + 1.5},${top}V${Y}`, '#c79a5f', 2, 'stroke-opacity=".35"');
    x += wide;
  }
  const beams = path('M0,282H424V292H0ZM0,338H424V348H0Z', '#2a241b');
  return boards + beams + line(`M0,282H${w}`, '#c79a5f', 2, 'stroke-opacity=".4"');
}

/** A hut out of a pipe, with a blanket. */
const hut =
  path(`M0,${Y + 10}V296Q22,262 62,262Q104,262 118,306V${Y + 10}Z`, '#6a5a3a') +
  path(`M0,${Y + 10}V296Q22,262 62,262L70,270Q30,272 14,306V${Y + 10}Z`, '#94784a') +
  path(`M24,${Y + 10}V316Q34,286 62,286Q92,286 98,318V${Y + 10}Z`, '#1d1812') +
  path(`M26,${Y + 8}q14,-22 34,-16t38,14v6z`, '#8a3b26') +
  line(`M26,${Y + 4}q20,-12 70,4`, '#d9a24e', 3);

/**
 * Hangs at x 62 with its glass from 200 to 218. The scene puts a lamp at (62, 214) just before it,
 * so both must move together.
 */
const lantern =
  line('M0,150Q40,186 62,176', '#14120d', 3) +
  path('M50,190h24l5,10h-34z', '#2e2a22') +
  path('M52,200h20v18h-20z', '#fff0c0') +
  path('M49,218h26v5h-26z', '#2e2a22');

function straw(w: number): string {
  const r = random(23);
  return Array.from({ length: 60 }, () => {
    // Stalks begin 14 to 110 below the ground line, 8 to 22 long across and tilted by 3 at most
    // either way.
    const d = `M${(r() * w).toFixed(0)},${(Y + 14 + r() * 96).toFixed(0)}l${(8 + r() * 14).toFixed(0)},${(r() * 6 - 3).toFixed(0)}`;
    return line(d, r() > 0.5 ? '#d9ae62' : '#8a6a3a', 2.4, 'opacity=".7"');
  }).join('');
}

/** Behind the camp, where its animals live. */
export function yard(w: number, h: number): string {
  const floor = down('yardFloor', [
    [0, '#7d6340'],
    [0.5, '#54432d'],
    [1, '#2a221a'],
  ]);
  return [
    `<defs>${floor}</defs>`,
    sky(w, h, 330, { x: 300, y: 190, r: 40 }),
    clouds(9, w, 40, 190, 8),
    skyline(21, w, 330, 60, 150, 0.2, { wide: 46, sunX: 300, unit: 10 }),
    haze(w, 200, 150, 0.5),
    skyline(14, w, 340, 20, 90, 0.5, { wide: 64, sunX: 300, unit: 11 }),
    rect(0, 0, w, Y, '#10191a', 'opacity=".22"'),
    fence(w),
    rect(0, Y, w, h - Y, use('yardFloor')),
    hut,
    lamp(62, 214, 120),
    lantern,
    straw(w),
    ellipse(w / 2, Y + 62, w * 0.5, 44, use('lamp'), 'opacity=".34"'),
    rect(0, h - 60, w, 60, use('shadeUp')),
    rect(0, 0, w, 70, use('shadeDown')),
  ].join('');
}
