/*
 * Draws the inside of a den: board wall, plank floor, shelf, two tyre beds, straw and a lamp.
 * Fragments are pushed into one array and joined, so the order of the pushes is the order of
 * painting. A single random sequence feeds wall, floor and straw in turn, and an extra draw early
 * on changes everything after it.
 */
import { circle, ellipse, group, line, mix, path, random, rect, use } from '../draw/svg';

/** Where the floor begins. */
const Y = 470;
/**
 * Picked with i % 3, so a fourth colour would stay unused until that number changes too.
 */
const STRAW = ['#e0b868', '#b98e4c', '#8a6a3a'];

const tyre = (x: number, y: number, scale: number, blanket: string) =>
  group(
    `translate(${x},${y}) scale(${scale})`,
    path('M-84,0V22Q-80,50 0,52Q80,50 84,22V0Z', '#2a2a26') +
      ellipse(0, 0, 84, 28, '#44443d') +
      ellipse(0, 0, 62, 18, '#1d1c19') +
      path('M-58,4Q-40,-22 0,-20Q44,-20 58,4Q30,18 0,18Q-30,18 -58,4Z', blanket) +
      line('M-50,0Q-30,-16 0,-15', '#fff0c0', 4, 'stroke-opacity=".3"'),
  );

/**
 * Goods stand on the board at 212, so y plus height must give 212, as in 172 + 40 or 160 + 52.
 */
const shelf = (w: number) =>
  path(`M20,212H${w - 20}V226H20Z`, '#3f2c1b') +
  path(`M20,212H${w - 20}V215H20Z`, '#c99a5c') +
  rect(40, 172, 46, 40, '#4f7f86') +
  rect(40, 184, 46, 14, '#efe4cb') +
  rect(94, 180, 30, 32, '#b8341f') +
  rect(134, 160, 20, 52, '#8a9a6a') +
  circle(186, 194, 18, '#c9832b') +
  path('M340,212q-6,-40 18,-44q26,4 20,44z', '#6a5236') +
  line('M36,260q30,26 60,0M330,254v46q0,14 14,14t14,-14', '#2a1c10', 6);

const lampshade =
  line('M217,0V186', '#14100b', 5) +
  path('M178,222L202,184H232L256,222Z', '#2f5247') +
  path('M178,222L202,184H208L190,222Z', '#5f8a78') +
  ellipse(217, 223, 37, 10, '#fff3cf');

/** Boards, beds out of tyres, straw and one lamp. */
export function den(w: number, h: number): string {
  const r = random(23);
  const drawing = [rect(0, 0, w, h, '#2c2016')];
  // The step is the width chosen inside the body, so boards of uneven width still meet. Each is
  // drawn 2 narrower, and the dark base shows through as a joint.
  for (let x = 0, wide = 0; x < w; x += wide) {
    wide = 44 + r() * 26;
    drawing.push(rect(x, 0, wide - 2, Y, mix('#6f5538', r() > 0.5 ? '#2c2016' : '#a07a4c', r() * 0.3)));
  }
  // Rows grow by 1.3 towards the viewer and start at 470, 486 and 506.8. The position must advance
  // before the height grows, or gaps would appear.
  for (let y = Y, high = 16; y < h; y += high, high *= 1.3) {
    drawing.push(rect(0, y, w, high - 2, mix('#6a5236', '#2c2016', r() * 0.4)));
  }
  drawing.push(shelf(w), tyre(92, 424, 0.82, '#8a3b26'), tyre(344, 428, 0.9, '#3f6f6c'));
  // Light goes over the beds and shelf but under the straw and the lampshade.
  drawing.push(circle(220, 300, 330, use('lamp'), 'opacity=".62"'));
  drawing.push(ellipse(217, 610, 230, 80, use('lamp'), 'opacity=".4"'));
  for (let i = 0; i < 130; i++) {
    const [x, y, dx, dy] = [r() * w, Y + 60 + r() * 150, 8 + r() * 20, r() * 10 - 5].map(Math.round);
    drawing.push(line(`M${x},${y}l${dx},${dy}`, STRAW[i % 3], 3));
  }
  drawing.push(lampshade, rect(0, 0, w, 120, use('shadeDown')), rect(0, h - 90, w, 90, use('shadeUp')));
  return drawing.join('');
}
