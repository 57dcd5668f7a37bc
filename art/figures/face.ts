/*
 * Draws a bare head and the features on it as SVG strings in the coordinates of the figure. Skull,
 * noses and mouths are fixed shapes, whereas eyes and brows are computed from the numbers of a
 * Look. These two are drawn around the point 0,0 and put in place by eachEye, which mirrors and
 * narrows them for the far side. Nothing here moves a drawing down for women by itself: callers
 * pass the result through onHead.
 */
import { circle, ellipse, group, line, mix, path } from '../draw/svg';
import { limb, patch, SKIN_SHADE, seam, within } from './limb';
import type { Gender } from './parts';

/** Heads look three quarters to the right: the near eye stands at 230, 98, the far one at 256, 98 and is narrower. */

export const skins = ['#c98f62', '#efc6a0', '#dfaa80', '#a3704a', '#80573d'];

/**
 * Serves as the shape of the head and as the edge to which onSkin cuts. The scaling there keeps
 * the point 238,98 in place, since 0.95 × 238 + 11.9 = 238, so marks stop a little short of the
 * contour.
 */
const SKULL: Record<Gender, string> = {
  male: 'M209,90Q207,52 239,52Q268,53 268,84L267,100Q269,107 266,115L263,130Q260,142 249,143H240Q227,141 218,130Q212,121 211,108Z',
  female:
    'M209,90Q207,52 239,52Q268,53 268,84L267,99Q269,107 266,115Q262,132 254,139.4Q246,144 238,141.4Q223,135 215,122Q210,112 210,102Z',
};
const EAR = 'M214,97Q210,89 205.5,93Q203,99 206,106Q208,113 214,112Z';

/** Women wear the same heads a little lower. */
export const onHead = (gender: Gender, drawing: string): string =>
  gender === 'male' || !drawing ? drawing : group('translate(0,2)', drawing);

/** Cuts marks and make-up to the outline of the face. */
export const onSkin = (drawing: string, gender: Gender = 'male'): string =>
  within(SKULL[gender], drawing, 'translate(11.9,4.9) scale(.95)');

export function head(gender: Gender, skin: string): string {
  // Mixed from the skin itself, so that the cheeks suit dark and light skins alike.
  const blush = mix(skin, '#c0392b', 0.45);
  const face =
    path('M200,50H222Q211,84 218,111Q226,132 248,148H200Z', mix(skin, SKIN_SHADE, 0.5), 'opacity=".4"') +
    ellipse(227, 113, 8, 5, blush, 'opacity=".26"') +
    ellipse(262, 112, 5, 4.5, blush, 'opacity=".26"');
  const ear =
    path('M217,98Q212,91 207,95Q205,100 208,106Q210,111 216,110.5Z', mix(skin, SKIN_SHADE, 0.1)) +
    seam('M209,98Q213,97 213,102Q210,103 212,107', 0.6, 2.2, SKIN_SHADE);
  // The skull covers the ear's inner edge. The inner ear comes last and paints over the skull's
  // contour there, which joins ear and cheek.
  return limb(EAR, skin) + limb(SKULL[gender], skin, { inside: face }) + ear;
}

/** A look of the eyes, measured from the middle of the eye, upwards negative. */
export interface Look {
  /** Heights of the lids: at the outer corner, at the inner one, highest, lowest. */
  lids: [outer: number, inner: number, top: number, bottom: number];
  /** Heights of the brow and how thick it is. */
  brow: [outer: number, arch: number, inner: number, thickness: number];
  /**
   * Colour of the iris.
   */
  iris: string;
  /** Size of the iris. */
  r: number;
  /**
   * Adds bags below both eyes; left out, there are none.
   */
  tired?: boolean;
}

/** The comment beside each look names its expression. */
export const looks: Record<Gender, Look[]> = {
  male: [
    { lids: [1, 1, -8, 7], brow: [-9, -17, -13, 5.5], iris: '#6b4424', r: 5 }, // calm
    { lids: [-1, 1.6, -6.5, 6], brow: [-12, -17, -10, 5], iris: '#4d7a86', r: 4.6 }, // keen
    { lids: [2, 0, -4.5, 7], brow: [-7, -15, -14, 4.5], iris: '#6b4424', r: 5, tired: true },
    { lids: [0, 1.5, -3, 5], brow: [-10, -13, -7, 7.5], iris: '#3b2a20', r: 4.4 }, // hard
    { lids: [1, 1, -10.5, 8.5], brow: [-12, -21, -16, 5], iris: '#5b7a3c', r: 5.6 }, // bright
  ],
  female: [
    { lids: [0, 1, -11, 8.5], brow: [-12, -20, -14, 3.4], iris: '#5b7a3c', r: 6 }, // open
    { lids: [-3, 2, -8, 6.5], brow: [-16, -18, -10, 3.6], iris: '#4d7a86', r: 5.2 }, // like a cat
    { lids: [2, 0, -8.5, 8], brow: [-9, -18, -16, 3], iris: '#7a4a24', r: 5.6 }, // soft
    { lids: [-1, 1, -4.5, 6], brow: [-13, -16, -11, 3.6], iris: '#5b6a72', r: 5 }, // cool
    { lids: [-1, 2, -9, 7], brow: [-15, -16, -8, 5], iris: '#3b2a20', r: 5.4 }, // bold
  ],
};

const NEAR = 1;
/**
 * Negative, so the far eye is mirrored and the outer corner at -8.8 lands on the right, at 256.6 +
 * 8.8 × 0.78, about 263.5. One Look thus describes both eyes.
 */
const FAR = -0.78;
/**
 * Passes the width to `draw`, so that a drawing can undo the scaling or tell the eyes apart.
 */
export const eachEye = (draw: (width: number) => string) =>
  [
    [230, NEAR],
    [256.6, FAR],
  ]
    .map(([x, width]) => group(`translate(${x},98) scale(${width},1)`, draw(width)))
    .join('');

const LID = '#1c110d';

export function eyes(gender: Gender, { lids: [outer, inner, top, bottom], iris, r, tired }: Look): string {
  // `top` is the height of the control points, not one the lid reaches: with corners at 1 and
  // `top` at -8, the middle of the curve lies at (1 - 24 - 24 + 1) / 8 = -5.75. The same holds for
  // `bottom`.
  const lid = `M-8.8,${outer}C-5,${top} 4,${top} 8.6,${inner}`;
  const white = `${lid}C5,${bottom} -4,${bottom} -8.8,${outer}Z`;
  // Two lashes at the outer corner of the near eye, one at the far eye.
  const lashes = (width: number) =>
    seam(width === NEAR ? `M-8.4,${outer}l-4,-3M-6.4,${outer - 3}l-2.6,-3` : `M-8.4,${outer}l-3,-2`, 1, 2, LID);
  // Undoes the scaling of eachEye, as -0.78 × 1 / -0.78 = 1. Otherwise the far iris would be an
  // oval and its shift of 1.6 would point left, making the eyes squint.
  const glance = (width: number) =>
    group(
      `scale(${1 / width},1) translate(1.6,0)`,
      circle(0, 0.5, r, iris) + circle(0, 0.5, r * 0.54, '#140c0a') + circle(1.9, -1.7, 1.6, '#ffffff'),
    );
  // White, iris and the lid's shadow are cut to the opening between the lids. The shadow is the
  // area above the lid moved down by 2, so a narrow strip of it shows. The lid lines follow
  // outside the cut and keep their full width.
  const eye = (width: number) =>
    within(
      white,
      path(white, '#f8f1e2') +
        glance(width) +
        path(`${lid}L8.6,-12H-8.8Z`, '#000000', 'opacity=".18" transform="translate(0,2)"'),
    ) +
    seam(`M-7,${outer + 1.6}C-3,${bottom + 1} 4,${bottom + 1} 7,${inner + 1}`, 0.45, 1.5, '#3a1510') +
    seam(lid, 1, gender === 'male' ? 3.2 : 3.8, LID) +
    (gender === 'male' ? '' : lashes(width));
  // Measured on the figure, not from the middle of an eye, hence added after eachEye.
  const bags = tired ? seam('M223,107q6,3 13,0M252,107q5,2 9,0', 0.4, 2, SKIN_SHADE) : '';
  return eachEye(eye) + bags;
}

export function brows({ brow: [outer, arch, inner, thickness] }: Look, hairColour: string): string {
  // Darkened towards the lid colour, so brows still stand out under fair hair.
  const colour = mix(hairColour, LID, 0.35);
  // Starts as a point at the outer end and grows to full thickness at the inner one. With an inner
  // height of -13 and a thickness of 5.5, the inner end runs from -13 to -7.5.
  const d = `M-12,${outer}Q-4,${arch} 9.5,${inner}V${inner + thickness}Q-3,${arch + thickness} -12,${outer}Z`;
  return eachEye(() => path(d, colour, `stroke="${colour}" stroke-width="1.6" stroke-linejoin="round"`));
}

const NOSE = '#5a2018';
/**
 * The soft shade lies below the line of the nose.
 */
const nose = (edge: string, shade: string) => path(shade, NOSE, 'opacity=".2"') + seam(edge, 0.78, 2.8, NOSE);
export const noses = [
  nose('M249.5,103Q251,107 254.5,110.5Q254.5,114.6 246.5,113.8', 'M247,98L254,111L243.5,113.5Z'),
  nose('M250.5,105.4Q259,107 258.5,111.6Q256,116 250,114.6Q245,116.6 242.5,112.2', 'M247,97L257,114L242,115Z'),
  nose('M250,105Q256.5,107 255,111.5Q252,115 247,113.5', 'M248,104L255,112L244,113Z'),
  nose('M249,98.5L251.5,101.5L249.8,105L256,110.8Q254,115.6 245.5,114.2', 'M246,94L255,112L243,114Z'),
  nose('M249.5,99.5Q256,103 257,111Q254,116 246,114.3', 'M246,92L256,112L242,115Z'),
];

const MOUTH = '#5e2019';
/**
 * Goes with closed mouths; laughing ones reach down to about the same height.
 */
const chin = seam('M242,132.5q5,2 9,-.4', 0.3, 2.4, NOSE);
const closed = (d: string, width = 3) => seam(d, 0.9, width, MOUTH) + chin;
/**
 * The teeth are not cut to the mouth, so their outline has to lie inside it.
 */
const laughing = (d: string, teeth: string) => patch(d, '#5b1a16', 2.6) + path(teeth, '#f8f1e2');
const lips = (d: string, between: string, colour = '#bd5f50') =>
  path(d, colour, `stroke="${mix(colour, '#3a1510', 0.5)}" stroke-width="1.4"`) + seam(between, 0.85, 2, '#5a1e1a');

/**
 * Where something is held between the teeth, its line is drawn twice: 4.6 wide in dark, then 2.4
 * in colour, which leaves a dark edge of 1.1 on either side.
 */
export const mouths: Record<Gender, string[]> = {
  male: [
    closed('M237,125.5Q247,123.4 257,125', 3.2),
    closed('M237.5,124.5Q247.5,129 257,121.5') + seam('M257.6,119.4q2,1.4 1.6,3.6', 0.6, 2, MOUTH),
    closed('M238,128Q247,121.5 257,127'),
    // A blade of grass between the teeth.
    closed('M237.5,124.5Q247,127 257,123') +
      line('M252,125L274,131', '#1c110d', 4.6) +
      line('M252,125L274,131', '#c9b064', 2.4),
    laughing(
      'M235.5,120.5Q247,124.5 259,118.5Q257,132 247,132Q238,131 235.5,120.5Z',
      'M238,122.4Q247,125.6 256.8,120.9L255.5,125.4Q247,129 239.6,126Z',
    ),
  ],
  female: [
    lips(
      'M237.5,122.8Q242.5,120.4 246.8,122Q251,119.8 256,121.2Q252,129.6 246,129.2Q240.5,128.6 237.5,122.8Z',
      'M236.6,122.4Q247,127.2 257.2,120.6',
    ),
    laughing(
      'M236,120Q247,124 258.5,118.5Q257,132.5 247,132.5Q239,131.5 236,120Z',
      'M238.4,122Q247,125 256.4,120.7L255,125Q247,128.4 240,125.6Z',
    ),
    lips(
      'M238,124.4Q243,120.6 247,122.4Q251,120.4 256,123.6Q251,129.8 246.5,129.8Q242,129.8 238,124.4Z',
      'M237.6,124.6Q247,126 256.4,123.8',
    ),
    lips(
      'M239,126Q243,121 247,123.4Q251,121 255.5,125.4Q251,130.6 247,130.4Q242.5,130.6 239,126Z',
      'M238,127Q247,123.8 256.4,126.6',
      '#a23c46',
    ),
    closed('M238.5,124.6Q247,127.4 256,122.6', 2.8),
  ],
};
