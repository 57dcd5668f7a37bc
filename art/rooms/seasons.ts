/*
 * Makes extra layers for the roof, each a function without arguments that returns SVG in the
 * roof's own coordinates. They are painted over the stair house, parapet and deck, so their shapes
 * have to follow those outlines or keep clear of them.
 */
import { at, ellipse, line, path, random } from '../draw/svg';
import { bit, glow, part } from '../furniture/shapes';
import { BACK, WIDTH } from './fittings';

/** Things that an owner or the time of the year brings to a roof. */

/** Beds along the parapet. */
export const garden = (): string => {
  const r = random(4);
  // The seven leaves spread evenly and only their height varies. With size 44 their centres reach
  // 44.88 to each side. The flowers follow, so they lie on top. All bushes draw from one r, so
  // changing a bed's place in the list changes its shape.
  const bush = (x: number, y: number, size: number) =>
    Array.from({ length: 7 }, (_, i) =>
      ellipse(
        x + (i - 3) * size * 0.34,
        y - r() * size * 0.7,
        size * 0.36,
        size * 0.3,
        ['#4d6a35', '#6f8f45', '#86a552'][i % 3],
      ),
    ).join('') +
    Array.from({ length: 5 }, (_, i) =>
      ellipse(x + (r() - 0.5) * size * 2, y - r() * size * 0.8, 4, 4, i % 2 ? '#f0c24a' : '#d8604a'),
    ).join('');
  // Each entry is x, y and size. The box is painted after its bush and hides the lower leaves.
  return [
    [50, 446, 44],
    [690, 446, 40],
    [170, 450, 30],
    [566, 450, 34],
  ]
    .map(
      ([x, y, size]) =>
        bush(x, y - 12, size) +
        bit(`M${x - size * 1.2},${y - 14}H${x + size * 1.2}V${y + 8}H${x - size * 1.2}Z`, '#8a5a34'),
    )
    .join('');
};

/**
 * The caps sit on the eave and on both parapet pieces, whose tops are at y 376; the long drift
 * hides the joint between wall and deck at BACK.
 */
export const snowed = (): string =>
  path(
    'M84,84Q120,66 200,74Q320,60 420,72Q540,62 652,82L648,92Q600,84 560,94Q500,84 440,92Q360,84 300,94Q200,84 92,94Z',
    '#e6ecea',
  ) +
  path('M0,372Q60,362 108,374V384H0ZM628,374Q690,362 750,372V384H628Z', '#e6ecea') +
  path(
    `M0,${BACK - 12}Q50,${BACK - 26} 110,${BACK - 8}Q220,${BACK - 14} 300,${BACK - 2}T520,${BACK - 4}T640,${BACK - 12}T750,${BACK - 16}V${BACK + 22}Q640,${BACK + 8} 520,${BACK + 12}T240,${BACK + 10}T0,${BACK + 24}Z`,
    '#dfe7e6',
  ) +
  [
    [90, 560, 70],
    [660, 540, 84],
    [700, 640, 60],
    [40, 650, 80],
  ]
    .map(([x, y, rx]) => ellipse(x, y, rx, rx * 0.14, '#dfe7e6', 'opacity=".45"'))
    .join('');

/**
 * x and y mark the top of the lantern; its body hangs from 2 to 38 below.
 */
const lantern = (x: number, y: number, colour: string) =>
  at(
    x,
    y,
    glow(0, 20, 58, 0.7) +
      part('M-20,20Q-20,2 0,2T20,20T0,38T-20,20Z', colour) +
      bit('M-8,-2H8V4H-8ZM-8,36H8V42H-8Z', '#3a3832'),
  );
/** Paper lanterns across the whole roof. */
export const lanterns = (): string =>
  line('M0,30Q200,120 380,46Q560,120 750,24', '#14120d', 2.5) +
  lantern(70, 48, '#c4432f') +
  lantern(170, 68, '#d9a24e') +
  lantern(290, 66, '#c4432f') +
  lantern(470, 66, '#c4432f') +
  lantern(580, 70, '#d9a24e') +
  lantern(680, 46, '#c4432f');

export const stars = (): string => {
  const r = random(31);
  return Array.from({ length: 70 }, (_, i) => {
    // Every third star goes beside the stair house, at x below 90 or from 640, and down to y 250.
    // The others stay above y 74, over the eave that begins at 82. Without this split, stars would
    // be painted across the house.
    const side = i % 3;
    const x = side ? r() * WIDTH : r() > 0.5 ? 640 + r() * 110 : r() * 90;
    const y = side ? r() * 74 : r() * 250;
    return ellipse(x, y, 1 + r() * 1.4, 1 + r() * 1.4, '#f2f2d8', `opacity="${0.4 + r() * 0.6}"`);
  }).join('');
};
