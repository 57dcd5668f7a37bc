/*
 * Paints an observatory on a hill under circling stars. The sky gets no sun here; the light comes
 * from the open dome. Trails and stars are laid on the sky first, so that ridge, hill and building
 * hide their lower parts. The drum, dome and steps are all placed from the axis X and meet at
 * fixed heights, so a change to one height has to be carried over to its neighbours.
 */
import { group, line, path, random, rect } from '../draw/svg';
import { foot } from './homes';
import { inMood, mood } from './mood';
import { haze, lamp, sky } from './nature';
import { ridge, spruce, spruces, stars } from './wilds';

const X = 366;

/** Trails of stars, as on a long exposure. */
function trails(seed: number): string {
  // The rings share the centre (470, 30), as if the sky turned about it. Radii grow by 24 with up
  // to 10 of jitter, so neighbours stay at least 14 apart. Two half circles make a ring, because a
  // single arc that ends where it starts is not drawn.
  const r = random(seed);
  const rings = Array.from({ length: 26 }, (_, i) => {
    const radius = 30 + i * 24 + Math.round(r() * 10);
    const dashes = `${(40 + r() * 130).toFixed()} ${(90 + r() * 260).toFixed()}`;
    const d = `M${470 - radius},30a${radius},${radius} 0 1 0 ${radius * 2},0a${radius},${radius} 0 1 0 ${-radius * 2},0`;
    return line(
      d,
      '#dfe8d0',
      0.8 + r() * 1.3,
      `stroke-dasharray="${dashes}" opacity="${(0.15 + r() * 0.3).toFixed(2)}"`,
    );
  });
  return rings.join('');
}

const hilltop = (h: number) =>
  path(`M-10,${h}V600Q140,570 210,520Q250,488 300,482H440Q500,486 550,524Q620,572 760,596V${h}Z`, '#25393a') +
  path('M210,520Q250,488 300,482H440Q500,486 550,524Q490,498 440,494H300Q250,498 210,520Z', mood.rim, 'opacity=".6"');

const drum = () =>
  rect(X - 150, 330, 300, 154, '#6f7f72') +
  rect(X - 150, 330, 90, 154, '#000000', 'opacity=".22"') +
  rect(X + 120, 330, 30, 154, '#c9d0ac') +
  [X - 118, X - 70, X + 66, X + 110]
    .map(x => path(`M${x - 11},440V390Q${x - 11},376 ${x},376T${x + 11},390V440Z`, '#1b2c2d'))
    .join('') +
  rect(X - 166, 318, 332, 16, '#34494a') +
  rect(X - 166, 318, 332, 4, '#dfe4c0');

/**
 * Drawn upright about its pivot and then turned 24 degrees, so the tube leans to the right. The
 * pivot lies inside the dome and the upper end reaches out.
 */
const telescope = () =>
  group(
    `translate(${X + 8},276) rotate(24)`,
    rect(-17, -150, 34, 194, '#26383a') +
      rect(-22, -172, 44, 22, '#34494a') +
      rect(7, -172, 10, 216, '#e8dcb4') +
      rect(-24, -20, 48, 12, '#c08a3c'),
  );

/**
 * The arc is 308 wide with a radius of 154, so it is exactly half an ellipse. It rises 158 from y
 * 318 to a crown at 160, the height where the slit ends. The glow comes after the slit and the
 * telescope after the glow, which keeps the tube dark against the light.
 */
const dome = () =>
  path(`M${X - 154},318A154,158 0 0 1 ${X + 154},318Z`, '#8fa193') +
  path(`M${X - 154},318A154,158 0 0 1 ${X - 20},161Q${X - 96},220 ${X - 96},318Z`, '#4d6462') +
  path(`M${X + 96},318Q${X + 90},210 ${X + 30},163A154,158 0 0 1 ${X + 154},318Z`, '#d5dabb') +
  line(`M${X - 96},318Q${X - 92},214 ${X - 20},161M${X + 96},318Q${X + 90},210 ${X + 30},163`, '#34494a', 3) +
  // The open slit, lit from inside.
  path(`M${X - 30},318Q${X - 34},210 ${X - 8},160H${X + 50}Q${X + 44},220 ${X + 44},318Z`, '#f4b54e') +
  path(`M${X - 30},318Q${X - 34},210 ${X - 8},160H${X + 8}Q${X - 10},220 ${X - 8},318Z`, '#c9792c') +
  lamp(X + 8, 262, 190) +
  telescope();

/**
 * Six steps of 15 lead from y 484 down to 574. They start 9 further left and grow 18 wider at a
 * time, from 68 to 158, and so stay centred on the door.
 */
const doorAndSteps = () =>
  path(`M${X - 22},484V420Q${X - 22},398 ${X},398T${X + 22},420V484Z`, '#3a2818') +
  path(`M${X - 14},484V422Q${X - 14},406 ${X},406T${X + 14},422V484Z`, '#7c5230') +
  [0, 1, 2, 3, 4, 5]
    .map(
      i =>
        rect(X - 34 - i * 9, 484 + i * 15, 68 + i * 18, 15, i % 2 ? '#5f7168' : '#7f9080') +
        rect(X - 34 - i * 9, 484 + i * 15, 68 + i * 18, 3, '#cdd4b4', 'opacity=".8"'),
    )
    .join('');

/** Somebody counts the stars here, night after night. */
export const observatory = inMood('stars', (w, h) =>
  [
    sky(w, h, 480),
    trails(11),
    stars(12, w, 330, 46),
    ridge(9, w, 470, 90, 0.2, 200, 100),
    haze(w, 390, 110, 0.5),
    spruces(3, w, 500, [40, 86], 0.42, 22),
    haze(w, 440, 80, 0.3),
    hilltop(h),
    drum(),
    dome(),
    doorAndSteps(),
    [
      [48, 640, 290],
      [104, 660, 220],
      [700, 640, 310],
      [636, 664, 210],
      [-6, 660, 240],
    ]
      .map(([x, y, high]) => spruce(x, y, high, '#12211f', { lit: '#3f5a50' }))
      .join(''),
    foot(50, w, h, { rise: t => 10 + 50 * Math.abs(t - 0.5), weeds: 3 }),
  ].join(''),
);
