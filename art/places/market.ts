/*
 * Draws a street market as one string of SVG. The market function joins its layers from back to
 * front, because what comes later in the string covers what came before: air and ruins, the road
 * on its pillars, stalls and people, hanging lanterns, and rubble in front. Most positions are
 * fixed numbers or offsets from the horizon Y, while w and h stretch the sky, the ground and the
 * road. It sets no mood itself, so the painters from nature use the current one, dusk by default.
 */
import { circle, ellipse, group, line, mix, path, rect } from '../draw/svg';
import { clouds, ground, haze, lamp, puddle, rubble, sky } from './nature';
import { barrel, block, skyline } from './ruins';

const Y = 420;

/**
 * The glow stands outside the group, so its radius is scaled by hand: 64 at size 1, 57.6 at 0.9. x
 * and y name the middle of the body; the cord begins 34 * size higher, which is where the wire
 * belongs.
 */
export const lantern = (x: number, y: number, size = 1): string =>
  lamp(x, y, 64 * size) +
  group(
    `translate(${x},${y}) scale(${size})`,
    line('M0,-34V-16', '#15130f', 2) +
      ellipse(0, 0, 15, 16, '#b8402a') +
      ellipse(0, 0, 8, 15, '#e8793f') +
      ellipse(0, 0, 3.4, 13, '#ffd98a') +
      path('M-8,-18h16v4h-16zM-8,14h16v4h-16z', '#3a1d12') +
      line('M0,18v12', '#c98a2b', 2),
  );

/** A stall: four posts, a striped awning, goods on a board. */
const stall = (x: number, y: number, w: number, cloth: string, goods: string[]): string => {
  // Rounding gives whole stripes that still fill the width: 170 makes 7 of about 24.3, and 160
  // makes 6 of about 26.7. A width below 13 gets no stripes.
  const stripes = Math.round(w / 26);
  const wide = w / stripes;
  const awning = Array.from({ length: stripes }, (_, i) => {
    const left = x + i * wide;
    const colour = i % 2 ? mix(cloth, '#e6d3a4', 0.62) : cloth;
    return path(`M${left},${y - 150}h${wide}v34q${-wide / 2},12 ${-wide},0z`, colour);
  });
  return (
    ellipse(x + w / 2, y + 2, w * 0.62, 9, '#000000', 'opacity=".4"') +
    rect(x + 6, y - 140, 6, 140, '#2a231a') +
    rect(x + w - 12, y - 140, 6, 140, '#2a231a') +
    rect(x, y - 62, w, 62, '#4f3a26') +
    line(`M${x},${y - 40}h${w}M${x},${y - 20}h${w}`, '#2c2016', 3) +
    goods
      .map((colour, i) => {
        // Five goods on a width of 170 lie 28 apart. They are drawn before the board, which then
        // hides their lower edges.
        const at = x + 16 + (i * (w - 30)) / goods.length;
        return circle(at + 8, y - 70, 10, colour) + circle(at + 5, y - 73, 3, mix(colour, '#ffffff', 0.5));
      })
      .join('') +
    rect(x - 4, y - 66, w + 8, 7, '#a47a4b') +
    awning.join('') +
    path(`M${x},${y - 150}h${w}v4h${-w}z`, '#e0b27a', 'opacity=".8"')
  );
};

/**
 * Drawn 100 units tall with the feet at 0,0, so h is the height in the picture and y the ground
 * underfoot. A flip of -1 mirrors the figure, and the arm reaches left.
 */
const person = (x: number, y: number, h: number, coat: string, flip = 1) =>
  group(
    `translate(${x},${y}) scale(${(h / 100) * flip},${h / 100})`,
    path('M-11,0L-9,-44H9L12,0H3L0,-34L-3,0Z', '#1b1d19') +
      path('M-14,-40Q-16,-72 -8,-78H9Q17,-72 14,-40Z', coat) +
      circle(1, -88, 9, '#a8744c') +
      path('M-9,-88Q-9,-100 1,-100Q11,-99 10,-90L2,-92Z', '#241a14') +
      path('M8,-74L26,-56L24,-51L6,-60Z', mix(coat, '#000000', 0.2)),
  );

/** The old town's market under its flyover. */
export function market(w: number, h: number): string {
  const sun = { x: 390, y: 330, r: 40 };
  const pillar = (x: number) =>
    path(`M${x},214h54l-6,${Y + 44 - 214}h-42z`, '#33372f') +
    path(`M${x},214h6l4,${Y + 44 - 214}h-4z`, '#c69a62', 'opacity=".6"');
  return [
    sky(w, h, Y, sun),
    clouds(17, w, 30, 130, 8),
    skyline(77, w, Y, 40, 150, 0.06, { wide: 44, unit: 9, sunX: sun.x }),
    haze(w, Y - 150, 160, 0.6),
    block(14, 300, Y + 6, 70, 130, 0.28, 1, 12),
    block(39, 470, Y + 8, 84, 170, 0.32, -1, 12),
    haze(w, Y - 100, 120, 0.45),
    ground(w, h, Y, '#a0845a', '#1a1c19'),
    pillar(226),
    pillar(560),
    path(`M-10,140L${w + 10},104V190L-10,222Z`, '#2a2d28'),
    path(`M-10,140L${w + 10},104V112L-10,148Z`, '#d7a96a', 'opacity=".7"'),
    line(`M-10,128L${w + 10},92M-10,116L${w + 10},80`, '#2a2d28', 4),
    path(`M-10,222L${w + 10},190V200L-10,232Z`, '#14160f'),
    puddle(390, Y + 96, 100, 9, 0.5),
    stall(36, Y + 76, 170, '#8d3a26', ['#c98a2b', '#a2301f', '#6f8f4a', '#c98a2b', '#8a5a30']),
    stall(566, Y + 84, 160, '#4f6a66', ['#8d9796', '#b59a5d', '#8d9796', '#7a4a26']),
    person(252, Y + 96, 118, '#5d6a4e'),
    person(330, Y + 70, 100, '#8a5a34'),
    person(520, Y + 108, 122, '#4f5f66', -1),
    line(`M40,236Q200,290 390,250T720,226`, '#15130f', 2.4),
    lantern(124, 292, 0.9),
    lantern(270, 304, 1),
    lantern(418, 282, 0.9),
    lantern(600, 276, 1),
    barrel(430, Y + 150, 1, '#7a3b26'),
    rubble(12, w, Y + 250, t => 14 * Math.sin(t * 8) + 34 * Math.abs(t - 0.5), '#101310', {
      step: 34,
      weeds: 1.6,
      floor: h,
    }),
  ].join('');
}
