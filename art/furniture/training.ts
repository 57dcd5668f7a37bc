/*
 * Draws three pieces of training equipment as SVG strings that grow with the level. The small
 * helpers place weights, a tyre and a glove by coordinates, and the `draw` functions combine them
 * with fixed shapes. There are two ways to react to `lv`: a comparison swaps one look for another,
 * and `since` ties an addition to a level. Both must agree where one part rests on another.
 * Nothing is stored between calls, and the order of the entries decides what covers what.
 */
import { circle, group, path } from '../draw/svg';
import { CONTOUR } from '../figures/limb';
import { bit, box, cord, dark, glow, ink, light, oval, type Piece, part, shadow, since } from './shapes';

/** Weights are road signs: a stop sign, a speed limit. */
const stopSign = (x: number, y: number, r: number) => {
  // Half the length of a side of the octagon. A regular one needs about 0.414 of `r`, so 0.42 is
  // close: with `r` 31 the straight sides measure 26 and the slanting ones about 25.4.
  const k = r * 0.42;
  return part(
    `M${x - k},${y - r}H${x + k}L${x + r},${y - k}V${y + k}L${x + k},${y + r}H${x - k}L${x - r},${y + k}V${y - k}Z`,
    '#a2402a',
    path(box(x - r * 0.6, y - r * 0.16, r * 1.2, r * 0.32), '#e8dfc8'),
  );
};
/**
 * The red ring is a stroke, which spreads to both sides of its circle. With `r` 22 the circle has
 * radius 17.6 and the stroke is 4.84 wide, so the ring covers about 15.2 to 20 and leaves a pale
 * rim outside.
 */
const limitSign = (x: number, y: number, r: number) =>
  part(
    oval(x, y, r),
    '#e8dfc8',
    circle(x, y, r * 0.8, 'none', `stroke="#b53a26" stroke-width="${r * 0.22}"`) +
      path(box(x - r * 0.3, y - r * 0.1, r * 0.6, r * 0.2), '#3a3832'),
  );
/**
 * (x, y) is the middle, so that the tin can sit on the bar. The label is a unit wider than the tin
 * on either side.
 */
const tin = (x: number, y: number) =>
  part(box(x - 11, y - 17, 22, 34), '#7fa9ad', path(box(x - 12, y - 7, 24, 14), '#c9a04f'));

/**
 * `x` is the left end of the grip, not the middle: the whole covers `x - 4` to `x + 38`. `y` is
 * the height of the grip, and the weights reach 10 units below it, so 196 puts them at 206, level
 * with the feet of the bench.
 */
const dumbbell = (x: number, y: number) =>
  cord(`M${x},${y}H${x + 34}`, '#aab0ac', 4) +
  bit(`${box(x - 4, y - 10, 9, 20)}${box(x + 29, y - 10, 9, 20)}`, '#4d5a55');

const press: Piece = {
  size: [290, 230],
  pivot: [145, 206],
  levels: 6,
  // Everything on the bar shares its height, y 96, and comes in pairs about the middle at 145, so
  // the two x values of a pair add up to 290. Below level 3 two wooden props hold the bar; at 3
  // they go, just where the uprights are tied in. Tins give way to stop signs at level 2. The
  // limit signs lie further out and come later, so they overlap the stop signs.
  draw: lv =>
    [
      shadow(145, 208, 130, 13),
      since(3, lv, () => part('M84,62H96V206H84ZM194,62H206V206H194Z', '#5f6b6a', dark('M84,180H206V208H84Z', 0.2))),
      since(
        5,
        lv,
        () =>
          part('M84,24H206V38H84Z', '#6f756e') +
          part('M84,34H96V70H84ZM194,34H206V70H194Z', '#5f6b6a') +
          cord('M145,36V66M132,66H158', '#cdb688', 3),
      ),
      // The bench.
      part('M118,166H130V206H118ZM160,166H172V206H160Z', '#474c49'),
      part(
        'M92,158L110,134H180L198,158V168H92Z',
        lv < 4 ? '#8a5a34' : '#8f4029',
        dark('M90,158H200V170H90Z', 0.3) +
          light('M92,157H198V160H92Z') +
          (lv < 4 ? '' : ink('M128,134L122,158M162,134L168,158')),
      ),
      // The bar.
      lv < 3 ? part('M104,96H114V140H104ZM176,96H186V140H176Z', '#6b4729') : '',
      cord('M22,96H268', '#aab0ac', 5),
      lv < 2 ? tin(42, 96) + tin(248, 96) : stopSign(46, 96, 31) + stopSign(244, 96, 31),
      since(4, lv, () => limitSign(26, 96, 22) + limitSign(264, 96, 22)),
      since(2, lv, () => dumbbell(34, 194)),
      since(4, lv, () => dumbbell(222, 196)),
      since(
        6,
        lv,
        () =>
          glow(145, 14, 56, 0.6) +
          bit('M118,8H172V18H118Z', '#4d5a55') +
          path(box(122, 18, 46, 5), '#fff3cf', `stroke="${CONTOUR}" stroke-width="2"`),
      ),
    ].join(''),
};

/**
 * The hole is not cut out but painted with a brown fill, so whatever lies behind the tyre does not
 * show through it. On the frame the rope ends at y 186 while the tyre's top is at 212 - 29 = 183,
 * and the tyre, drawn second, hides the rope's end.
 */
const tyre = (x: number, y: number) =>
  part(oval(x, y, 25, 29), '#3f403c', ink(oval(x, y, 20, 24), 0.4)) +
  path(oval(x, y, 12, 15), '#5b4b36', `stroke="${CONTOUR}" stroke-width="3.5"`);

/** A frame to climb, to swing and to land softly. */
const frame: Piece = {
  size: [310, 300],
  pivot: [155, 276],
  levels: 6,
  // The crossbeam comes after the pennants and the ladder and covers their upper or lower ends.
  // The pennants stand 34 apart from x 74 and point down to y 36, where the beam from 28 on hides
  // their tips. The rungs end at 72, under the second ladder post, which starts at 68. The rings
  // are one circle stroked twice, 11 wide in the outline colour and 5 wide in yellow, which leaves
  // an edge of 3 inside and outside.
  draw: lv =>
    [
      shadow(155, 278, 142, 13),
      since(6, lv, () =>
        ['#b4552f', '#c79a55', '#4f7a74', '#b4552f', '#c79a55']
          .map((c, i) => bit(`M${74 + i * 34},14h24l-12,22z`, c))
          .join(''),
      ),
      part('M34,34L48,34L40,276H22ZM262,34H276L288,276H270Z', '#6b4729'),
      since(
        3,
        lv,
        () =>
          [76, 112, 148, 184, 220].map(y => cord(`M38,${y}H72`, '#a87443', 6)).join('') +
          part('M68,40H80V276H68Z', '#85592f'),
      ),
      part('M12,28H298V42H12Z', '#a87443', ink('M30,35H280', 0.25)),
      // A rope with knots.
      cord('M112,42V222', '#cdb688', 5) + [90, 136, 182, 222].map(y => bit(oval(112, y, 8, 6), '#b99b66')).join(''),
      since(
        2,
        lv,
        () =>
          cord('M152,42V120M194,42V120', '#cdb688', 3) +
          [152, 194]
            .map(
              x =>
                circle(x, 134, 13, 'none', `stroke="${CONTOUR}" stroke-width="11"`) +
                circle(x, 134, 13, 'none', 'stroke="#d9a94c" stroke-width="5"'),
            )
            .join(''),
      ),
      since(4, lv, () => cord('M238,42V186', '#cdb688', 3) + tyre(238, 212)),
      since(5, lv, () =>
        part(
          'M128,252L140,240H216L228,252V276H128Z',
          '#8f4029',
          dark('M126,252H230V278H126Z', 0.2) + light('M128,251H228V254H128Z') + ink('M160,252V276M196,252V276'),
        ),
      ),
    ].join(''),
};

/**
 * (x, y) lies at the cuff, where the cord ends, and the hand hangs down to about 40 units below
 * it. The cuff's band is painted last, from `y - 2`, and so covers the cord's end.
 */
const glove = (x: number, y: number) =>
  part(
    `M${x - 11},${y}H${x + 9}V${y + 12}Q${x + 18},${y + 22} ${x + 10},${y + 36}Q${x - 4},${y + 44} ${x - 14},${y + 34}Q${x - 18},${y + 20} ${x - 11},${y + 12}Z`,
    '#a2402a',
    path(box(x - 14, y - 2, 26, 9), '#e8dfc8') + ink(`M${x + 8},${y + 18}q-8,4 -8,12`, 0.4),
  );

/** A punching bag on the wall. */
const bag: Piece = {
  size: [136, 306],
  pivot: [62, 85],
  levels: 6,
  // Two changes fall on different levels: the tied sack becomes a straight bag at 2, and the rope
  // becomes a forked chain at 3. The chain ends at (44, 80) and (80, 80), which fits the flat top
  // of the straight bag. What holds the bag is drawn before it, so the bag covers the ends. The
  // strips of tape turn about (62, 170), a point on the bag's axis, and therefore stay centred.
  // The ball at level 6 reaches y 303, just inside the height of 306.
  draw: lv =>
    [
      part('M10,14H24V66H10Z', '#6b4729'),
      cord('M18,58L54,24M14,22H68', '#85907f', 6),
      lv < 3 ? cord('M62,24V72', '#cdb688', 4) : cord('M62,24V54M62,54L44,80M62,54L80,80', '#aab0ac', 3),
      part(
        lv < 2
          ? 'M44,78Q62,66 80,78Q100,110 96,200Q98,262 62,266Q26,262 28,200Q24,110 44,78Z'
          : 'M32,80Q62,70 92,80V252Q62,268 32,252Z',
        lv < 2 ? '#b39a6c' : '#8a4a30',
        (lv < 2
          ? ink('M34,140q28,12 56,0M46,90q14,8 30,0M50,200q10,20 0,40')
          : dark('M74,70H100V270H74Z', 0.18) +
            path('M30,104Q62,116 94,104V116Q62,128 30,116ZM30,220Q62,232 94,220V232Q62,244 30,232Z', '#3f403c')) +
          light('M38,86H44V246H38Z', 0.22),
      ),
      lv < 2 ? cord('M44,82Q62,92 80,82', '#cdb688', 4) : '',
      since(2, lv, () =>
        group(
          'rotate(-14 62 170)',
          path(box(42, 160, 42, 12), '#c9cdbd', 'opacity=".9"') + path(box(42, 176, 42, 10), '#c9cdbd', 'opacity=".7"'),
        ),
      ),
      since(
        5,
        lv,
        () => circle(62, 148, 19, 'none', 'stroke="#e8dfc8" stroke-width="5"') + circle(62, 148, 7, '#e8dfc8'),
      ),
      since(4, lv, () => cord('M104,30V48M104,30H72', '#85907f', 3) + glove(104, 48)),
      since(6, lv, () => cord('M62,266V282', '#aab0ac', 3) + part(oval(62, 290, 13), '#c79a55')),
    ].join(''),
};

export const training = { press, frame, bag };
