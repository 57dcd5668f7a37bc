/*
 * Fills tables of rows, where a row holds one or more names, a width, a height and the look that
 * draws them. A look gets its size and gives back SVG text. Looks made with `three` also get a
 * band, which the buttons pass on to `m.pressable` and the slot compares with `m.PRESSED`. A
 * gradient that belongs to one picture is written into that picture's own text and then named
 * through `use`.
 */
import { icon } from '../draw/icons';
import * as look from '../draw/looks';
import * as m from '../draw/materials';
import { type Look, one, type Row, three } from '../draw/picture';
import { at, between, circle, cut, ellipse, group, line, path, radial, rect, use } from '../draw/svg';
import { colour, type Ink } from '../draw/tokens';
import { fogTile, mistGround } from '../places/mistLand';

/**
 * Shared by the light of the glow and by the plus of a pressed slot, so a new value shows in both.
 */
const RIM = '#a9c2bd';
const ALARM = '#ff3a20';

/**
 * An open stroke that points left: its tip is at x 34, its ends at x 60, and it is even about y
 * 50.
 */
const chevron = 'M60,24L34,50L60,76';
/** A button to turn pages, wide enough for a thumb beside a picture. */
const step = three(({ w, h, band }) => m.pressable(w, h, 'steel', band, 12) + at(0, 4, look.stroked(chevron)(w)));

/** Pictures of the way into the mist. */
export const mist: Row[] = [
  ['mist_step', 76, 84, step],
  ['mist_help', 60, 60, look.iconSign('help')],
];

/** Cold light in the middle of the land, and darkness in its corners. */
const light = one(({ w, h }) => {
  const [warm, dark] = [
    radial('mistWarm', [
      [0, '#ffcf73', 0.3],
      [0.5, '#f4ac14', 0.1],
      [1, '#f4ac14', 0],
    ]),
    radial('mistDark', [
      [0, '#0a1214', 0],
      [0.5, '#0a1214', 0.08],
      [0.8, '#0a1214', 0.5],
      [1, '#0a1214', 0.86],
    ]),
  ];
  // The dark ellipse is larger than the picture because its corners must lie inside it, or they
  // would stay bright. At 375 by 667 a corner gives (187.5/310)² + (333.5/430)², about 0.97, so it
  // is only just covered.
  return (
    warm + dark + ellipse(w / 2, h / 2, 165, 165, use('mistWarm')) + ellipse(w / 2, h / 2, 310, 430, use('mistDark'))
  );
});

/**
 * Starts 4 below `y` to sit within the inset of the same row on the left: 62 gives 66 to 102,
 * beside an inset from 62 to 108.
 */
const gaugeGround = (y: number) => rect(498, y + 4, 244, 36, '#000000', 'opacity=".3"');
/** The readouts: the lamp's oil in the middle is what is left of the rounds. */
const top = one(
  ({ w }) =>
    rect(0, 0, w, 176, use('deep')) +
    rect(0, 0, w, 176, '#1d4048', 'opacity=".22"') +
    rect(0, 0, w, 52, '#000000', 'opacity=".35"') +
    line(`M0,52.5H${w}`, '#dff0ea', 1, 'stroke-opacity=".14"') +
    path('M0,170H312L326,184H444L458,170H750V176H462L448,190H322L308,176H0Z', colour.void) +
    path('M326,183H444L458,169V60H312V169Z', '#0e1517') +
    line('M0,169H312L326,183H444L458,169H750', '#7f9a98', 2, 'stroke-opacity=".8"') +
    m.strokes(18, 15, 24) +
    m.bolt(732, 26) +
    circle(385, 112, 72, use('lamp'), 'opacity=".55"') +
    icon(318, 70, 62, 'old-lantern', 'amber') +
    at(14, 62, m.inset(0, 0, 284, 46, 9)) +
    at(14, 116, m.inset(0, 0, 284, 46, 9)) +
    gaugeGround(62) +
    gaugeGround(116) +
    icon(500, 65, 40, 'hearts', 'red', { contour: 34 }),
);

/** A button of the menu, with its text at the foot. */
const menu = (name: string, tone: m.Tone, ink: Ink, size: number): Look =>
  three(({ w, h, band }) => m.pressable(w, h, tone, band, 14) + icon((w - size) / 2, 50 - size / 2, size, name, ink));

const band = one(
  ({ w, h }) =>
    rect(0, 0, w, h, '#1b0706', 'opacity=".93"') + ellipse(w / 2, h / 2, 420, 70, '#8f1f14', 'opacity=".35"'),
);
const stripe = one(({ w, h }) => {
  // The bars lean, so the row has to begin outside of the picture. The first stands at -30 to -4
  // at the bottom and reaches -8 to 18 at the top; without it the upper left corner would be bare.
  const bars = Array.from({ length: w / 50 + 2 }, (_, i) =>
    path(`M${i * 50 - 30},${h}L${i * 50 - 8},0H${i * 50 + 18}L${i * 50 - 4},${h}Z`, colour.foe),
  );
  return rect(0, 0, w, h, '#140605') + bars.join('');
});
const alarm = one(({ w, h }) => {
  // Both ends keep the same colour and only the opacity falls. The way is as long as the side of
  // the rectangle it fills, 35 or 40, so the light is gone where the rectangle ends and no hard
  // edge shows.
  const fade = (id: string, way: number[]) =>
    between(id, way, [
      [0, ALARM, 0.85],
      [1, ALARM, 0],
    ]);
  const side = rect(0, 0, 35, h, use('alarmSide'));
  const edge = rect(0, 0, w, 40, use('alarmEdge'));
  // Only the left and the top are drawn; the others are mirrored, and their fades turn with them.
  // At a width of 375, x 0 lands on 375 and x 35 on 340. The thin frame comes last, to lie over
  // the light.
  return (
    fade('alarmSide', [0, 0, 35, 0]) +
    fade('alarmEdge', [0, 0, 0, 40]) +
    side +
    group(`translate(${w},0) scale(-1,1)`, side) +
    edge +
    group(`translate(0,${h}) scale(1,-1)`, edge) +
    path(`M4,20L20,4H${w - 4}V${h - 20}L${w - 20},${h - 4}H4Z`, 'none', 'stroke="#ff6a48" stroke-width="3"')
  );
});

/** The left half of a banner: the right one is its mirror image. */
const wing = one(
  ({ w }) =>
    path(`M20,0H${w}V66H0L26,33Z`, colour.void) +
    path(`M25,4H${w}V62H8L31,33Z`, use('steelEdge')) +
    path(`M29,7H${w}V59H14L35,33Z`, use('steel')) +
    m.strokes(44, 20, 26),
);

const slot = three(({ w, band }) => {
  const r = w / 2;
  const lit = band === m.PRESSED ? RIM : '#93b3ad';
  // For a slot of 116 the ring covers radii 52 to 56, between a disc of 58 and an inner one of 50,
  // which leaves a dark line of 2 on both sides of it.
  return (
    circle(r, r, r, colour.void) +
    circle(r, r, r - 4, 'none', `stroke="${colour.edge}" stroke-width="4"`) +
    circle(r, r, r - 8, '#121e21', 'opacity=".9"') +
    line(`M${r},${r - 20}V${r + 20}M${r - 20},${r}H${r + 20}`, lit, 7)
  );
});
const rim = one(({ w, h }) => path(cut(0, 0, w, h, 16, 5), colour.void));
/** Light behind a figure, so that it stands out of a dark place. */
const glow = one(
  ({ w, h }) =>
    radial('mistGlow', [
      [0, RIM, 0.5],
      [0.6, RIM, 0.18],
      [1, RIM, 0],
    ]) + ellipse(w / 2, h / 2, w / 2, h / 2, use('mistGlow')),
);
const arrow = one(({ w }) => at(-4, 0, look.stroked('M40,24L66,50L40,76', colour.accent)(w)));

/** Pictures of a run. */
export const mistRun: Row[] = [
  ['mist_light', 375, 667, light],
  ['mist_top', 750, 190, top],
  ['mist_san_bar', 125, 7, look.bar('#9a84c4')],
  ['mist_btn_buff', 148, 141, menu('polar-star', 'steel', 'bone', 66)],
  ['mist_btn_property', 148, 141, menu('muscle-up', 'steel', 'bone', 66)],
  ['mist_btn_shop', 148, 141, menu('price-tag', 'steel', 'bone', 66)],
  ['mist_btn_help', 98, 141, menu('help', 'deep', 'dim', 52)],
  ['mist_btn_hide', 98, 141, menu('night-sleep', 'deep', 'dim', 52)],
  ['mist_btn_exit', 98, 141, menu('exit-door', 'deep', 'dim', 52)],
  ['mist_warning_band', 750, 171, band],
  ['mist_warning_line', 750, 22, stripe],
  ['mist_warning_box', 375, 667, alarm],
  ['mist_end_banner', 375, 66, wing],
  ['mist_slot', 116, 116, slot],
  ['mist_buff_frame', 95, 95, rim],
  ['mist_glow', 210, 240, glow],
  ['mist_arrow', 36, 36, arrow],
];

/**
 * The place of a name in this list is the number in it, and `fogTile` gets that place as its
 * index, so the order must stay: fog_5 is drawn from 5.
 */
const FOGS = Array.from({ length: 16 }, (_, open) => `fog_${open}`).join(' ');
/** The land of a run, in squares. */
export const mistLand: Row[] = [
  ['mapCell', 200, 200, one(mistGround)],
  [FOGS, 200, 200, one(({ index }) => fogTile(index))],
];
