/*
 * Draws things worn on the head or before the face as SVG strings, in the same coordinates as the
 * heads in face.ts and without the small shift for women. Most are an outline for limb with seams
 * inside, followed by parts that lie over it, so the order of the strings decides what is in
 * front. Eyewear shares `glasses`, which calls one drawing for the near and the far glass with
 * different widths. The shade that a hat casts is a string of its own, cut to the face.
 */
import { circle, ellipse, path } from '../draw/svg';
import { onSkin } from './face';
import { curls } from './hair';
import { CONTOUR, darker, inked, limb, SKIN_SHADE, seam, strap } from './limb';

/** A hat's shade on the forehead below it. */
export const hatShade = (): string => onSkin(path('M200,60H272V88Q238,76 200,98Z', SKIN_SHADE, 'opacity=".34"'));

/**
 * Crown and peak are one outline; the dark shape inside colours the peak and is trimmed to it. The
 * button is added after the limb, since it sits on the upper edge and would be cut in half inside
 * it.
 */
export const cap = (c: string): string =>
  limb('M201,78Q196,32 240,30Q277,32 277,68L303,77Q309,84 299,89|Q280,78 264,77Q232,70 201,78Z', c, {
    top: 2,
    side: -48,
    inside: seam('M240,30Q252,48 250,74M216,36Q212,54 214,76', 0.3) + path('M268,66L310,78V92L262,78Z', darker(c, 0.3)),
  }) + seam('M236,30h7', 1, 6, CONTOUR);

/**
 * The dome ends in a straight line at y 70. The turned-up band, painted second, runs from about 60
 * to 78 in the middle and hides that line. Its ribs are longer than the band and get trimmed.
 */
export const beanie = (c: string): string =>
  limb('M201,70Q194,28 238,25Q281,27 276,70Z', c, {
    top: 2,
    side: -46,
    inside: seam('M216,36Q210,52 213,68M230,29Q226,48 228,66M247,29Q252,46 250,66M263,37Q269,50 266,68', 0.3),
  }) +
  limb('M198,68Q238,52 279,68V86Q238,70 199,88Z', darker(c, 0.22), {
    inside: seam('M208,62v28M219,58v26M230,56v24M241,56v22M252,57v22M263,59v24M273,60v24', 0.35),
  });

/** A miner's helmet with a lamp. */
export const helmet = (c: string): string =>
  limb('M196,86Q188,26 240,23Q291,26 284,84|Q240,68 196,86Z', c, {
    top: 3,
    side: -52,
    inside: seam('M240,23V72M200,60Q240,44 284,60', 0.4) + seam('M226,36l-10,8M212,48l-4,6', 0.5, 3, '#ffffff'),
  }) +
  seam('M212,82L219,118L236,143', 1, 4, CONTOUR) +
  limb('M252,40H270L280,46V66L268,70H252Z', '#4a4f50', { contour: 5, top: 2 }) +
  ellipse(278, 56, 7, 11, '#ffe6a3', inked(4));

/**
 * A ring around the face: the outline climbs over the head to the far side and, after the bar,
 * returns along the opening, so the face stays uncovered.
 */
export const hood = (c: string): string =>
  limb(
    'M196,152Q178,36 240,26Q298,32 288,140L274,148|Q280,118 272,94Q266,74 244,73Q218,74 215,104Q212,136 220,154Z',
    c,
    { top: 3, side: -56, inside: seam('M240,26Q204,40 202,96M258,34Q278,48 282,84', 0.28) },
  );

/** A fur hat with ear flaps. */
export const furHat = (c: string): string => {
  // The bumps run over the brow, back along its lower edge, then down and up around the near ear
  // flap, so brim and flap are one piece. The far flap is a limb of its own, painted before.
  // Points are about two radii apart; where they are slightly more, as from 220,56 to 234,54, SVG
  // enlarges the arc to fit. The colour `c` reaches only the crown.
  const fur =
    `M202,82${curls(7, '199,70 207,60 220,56 234,54 248,55 262,58 274,64 277,76')}|` +
    `${curls(7, '266,80 254,77 242,75 230,76')}L219,82${curls(7, '217,96 214,110 206,123 194,117 192,104 195,92 202,82')}Z`;
  return (
    limb('M206,68Q202,30 238,27Q276,29 272,68Z', c, { top: 2, side: -46, inside: seam('M238,27V66', 0.35) }) +
    limb('M268,66Q280,84 276,110Q272,118 267,110Z', darker('#b8a07c', 0.2), { contour: 5 }) +
    limb(fur, '#c4ab84', {
      inside: seam('M212,66l4,6M228,62l3,7M246,62l1,7M262,66l-2,7M204,92l4,8M206,108l4,6', 0.35),
    })
  );
};

/** A straw hat for work in the fields. */
export const strawHat = (c: string): string =>
  limb('M206,72Q204,32 238,28Q274,30 274,70Z', c, {
    top: 2,
    side: -46,
    inside:
      seam('M208,48Q238,40 272,48M212,38Q238,30 268,38', 0.22) +
      path('M200,56Q238,46 280,56V72Q238,62 200,72Z', '#8a4a34'),
  }) +
  limb('M186,80Q190,66 214,66Q240,72 268,64Q292,62 299,74Q300,84 284,82Q240,92 200,90Q186,90 186,80Z', c, {
    side: -54,
    inside: seam('M194,80Q240,84 292,74M216,70Q240,76 266,69', 0.26),
  });

/** A headband. Hair shows above and below it. */
export const headband = (c: string): string =>
  limb('M201,76Q236,58 274,74L274,86Q238,70 202,90Z', c, {
    contour: 5,
    inside: seam('M214,76l6,8M250,68l4,8', 0.3),
  }) + limb('M204,80L186,92L190,102L206,90ZM203,84L192,108L201,112L209,92Z', darker(c, 0.15), { contour: 4 });

/** The near glass and the far one, which is narrower. */
const glasses = (near: number, far: number, draw: (x: number, rx: number) => string) =>
  draw(231, near) + draw(257, far);

/**
 * The strap goes first and shows between the glasses, from x 243 to 246.5, as their bridge. The
 * near glass spans 219 to 243, the far one 246.5 to 267.5.
 */
export const goggles = (): string =>
  strap('M205,92Q238,84 272,92', '#5e452c', 6) +
  glasses(
    12,
    10.5,
    (x, rx) => ellipse(x, 96, rx, 12, '#d08a2a', inked(5)) + seam(`M${x - 6},93l7,-5`, 0.9, 3, '#ffe9c0'),
  );

/**
 * The fill is nearly clear, so the eyes drawn before remain visible. Bridge and side piece are
 * added at the end because they touch the rims.
 */
export const spectacles = (): string =>
  glasses(
    11.5,
    9.5,
    (x, rx) =>
      ellipse(x, 99, rx, 11, '#ffe9c0', `fill-opacity=".1" ${inked(3)}`) +
      seam(`M${x - 6},95l6,-5`, 0.9, 2.4, '#ffffff'),
  ) + seam('M241.5,98Q244,95 247.5,98M218.5,97L212,94', 1, 3.4, CONTOUR);

/**
 * Eyepieces and filter lie on the rubber, and the dark disc in the filter is its opening. The
 * glint comes last.
 */
export const gasMask = (): string =>
  limb('M213,86Q240,76 271,86L275,114Q266,142 246,148Q222,142 211,116Z', '#4a5046', { side: -44 }) +
  glasses(
    12,
    10.5,
    (x, rx) => ellipse(x, 98, rx, 12, '#8fb8ac', inked(5)) + seam(`M${x - 5},94l7,-4`, 1, 3, '#eefaf2'),
  ) +
  circle(248, 131, 15, '#6b7161', inked(5)) +
  circle(248, 131, 7, CONTOUR) +
  seam('M238,124q4,-5 9,-5', 0.6, 3, '#eefaf2');

/** A scarf before nose and mouth, knotted behind. */
export const bandana = (c: string): string =>
  limb('M205,104L190,112L193,122L208,118Z', darker(c, 0.2), { contour: 4 }) +
  limb('M207,105Q240,115 273,107L272,126Q262,143 246,156Q224,145 211,127Z', c, {
    side: -44,
    inside: seam('M214,116Q232,127 246,123M270,116Q258,126 250,125M228,138Q240,142 250,136', 0.34),
  });

/**
 * The loops are drawn twice, 5 wide in the contour colour and 2.4 wide in `c`, which leaves a dark
 * edge of 1.3 on either side. They come before the mask, so that its edge covers their ends.
 */
export const faceMask = (c: string): string =>
  seam('M214,115L204,102M216,135L205,121', 1, 5, CONTOUR) +
  seam('M214,115L204,102M216,135L205,121', 1, 2.4, c) +
  limb('M214,114Q242,105 271,112L269,131Q258,146 240,145Q222,141 215,131Z', c, {
    side: -42,
    inside: seam('M216,123Q242,115 270,121M217,131Q242,124 268,129', 0.3),
  });
