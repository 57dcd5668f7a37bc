/*
 * Gathers the plates, buttons, tabs, bars and marks of the interface into one table of names,
 * sizes and looks. Looks that are shared come from the imported modules; those needed just here
 * are built above the table from SVG fragments. A drawing receives its width and height, and where
 * a picture has several bands also the band to draw, and returns markup in which later parts cover
 * earlier ones. Many shapes are computed from the size, but some keep fixed coordinates, so check
 * the drawing before changing a size in the table.
 */
import { icon } from '../draw/icons';
import { logo } from '../draw/logo';
import * as look from '../draw/looks';
import * as m from '../draw/materials';
import { type Look, one, type Row, three } from '../draw/picture';
import { at, circle, cut, group, line, path, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';

/** The squares of a code to scan, in 100 x 100. */
const codeSquares = (size: number) =>
  `<path transform="scale(${size / 56}) translate(-10,-10)" fill-rule="evenodd" fill="${colour.title}" d="M14,14h20v20h-20zM18,18v12h12v-12zM40,14h20v20h-20zM44,18v12h12v-12zM14,40h20v20h-20zM18,44v12h12v-12zM40,40h7v7h-7zM53,40h7v7h-7zM47,47h6v6h-6zM40,53h7v7h-7zM53,53h7v7h-7z"/>`;

/**
 * Drawn in the coordinates of the flag, over which the table lays it; it has no position of its
 * own to adjust.
 */
const STAR = 'M19,7l2.4,5l5.4,.6l-4,3.7l1.1,5.4l-4.9,-2.7l-4.9,2.7l1.1,-5.4l-4,-3.7l5.4,-.6z';
/**
 * The accent shape sits 2 inside the dark one, which leaves a rim. The notch on the right, at x =
 * 40 outside and 37.5 inside, must move in both together.
 */
const flag = () =>
  path('M2,2H46L40,16L46,30H2Z', colour.void) +
  path('M4,4H43L37.5,16L43,28H4Z', colour.accent) +
  path('M4,4H43L42,7H4Z', colour.accentHigh);

/**
 * Returns a finished look for a pair of colours. At a width of 24 the dark disc has radius 12 and
 * the coloured one 9, with a small light up and to the left of the middle.
 */
const lamp = (fill: string, light: string) =>
  one(
    ({ w }) =>
      circle(w / 2, w / 2, w / 2, colour.void) +
      circle(w / 2, w / 2, w / 2 - 3, fill) +
      circle(w * 0.41, w * 0.37, w * 0.12, light),
  );

/** A lamp as a sign. It lies on pictures of things, so it has a ground of its own. */
const lanternSign = one(
  ({ w }) =>
    circle(w / 2, w / 2, w / 2, colour.void) +
    circle(w / 2, w / 2, w / 2 - 4, colour.accent) +
    circle(w / 2, w / 2, w / 2 - 8, '#2a2012') +
    icon(w * 0.17, w * 0.15, w * 0.66, 'old-lantern', 'amber', { contour: 0 }),
);

/**
 * Takes a diameter and not a spot, so the caller can place it: the picture of 41 draws a dot of 31
 * moved by 5, which leaves 5 free on all sides.
 */
const redDot = (d: number, light: boolean) =>
  circle(d / 2, d / 2, d / 2, colour.void) +
  circle(d / 2, d / 2, d / 2 - 2.5, '#e23a25') +
  (light ? circle(d * 0.41, d * 0.38, d * 0.12, '#ff9c86') : '');

/** The window through which players see a place: dark rim, one line of light, shade above and below. */
const window = one(({ w, h }) => {
  // The same outline serves twice. Under the even-odd rule it is cut out of the full rectangle,
  // then it is stroked as the line of light. At 120 by 120 it spans 6 to 114, with corners cut at
  // the top left and bottom right.
  const hole = `M6,18L18,6H${w - 6}V${h - 18}L${w - 18},${h - 6}H6Z`;
  return (
    rect(0, 0, w, 30, use('shadeDown'), 'opacity=".6"') +
    rect(0, h - 40, w, 40, use('shadeUp'), 'opacity=".6"') +
    path(`M0,0H${w}V${h}H0Z${hole}`, colour.contour, 'fill-rule="evenodd"') +
    path(hole, 'none', `stroke="${colour.edge}" stroke-opacity=".5" stroke-width="2"`)
  );
});

/** A text field. Its second look is that of a field in use. */
const field: Look = {
  bands: 2,
  // Band 0 is the bare sunken ground; the other band adds an accent outline on top.
  draw: ({ w, h, band }) =>
    m.inset(0, 0, w, h, 10) +
    (band ? path(cut(2, 2, w - 4, h - 4, 9, 3), 'none', `stroke="${colour.accent}" stroke-width="3"`) : ''),
};
/**
 * A stroke of width 1 spreads half a unit to either side of its path. Starting at 0.5 and
 * shortening by 1 keeps it whole: at 24 the path runs from 0.5 to 23.5 and the line fills 0 to 24.
 */
const thinLine = one(({ w, h }) => rect(0.5, 0.5, w - 1, h - 1, 'none', `stroke="${colour.line}"`));
/**
 * At a height of 120 the dark strip covers 116 to 120 and the light one 115 to 117. The light one
 * comes last, otherwise the dark strip would hide half of it.
 */
const banner = one(
  ({ w, h }) =>
    rect(0, 0, w, h, use('deep')) +
    rect(0, 0, w, 52, '#000000', 'opacity=".35"') +
    rect(0, h - 4, w, 4, colour.void) +
    rect(0, h - 5, w, 2, colour.edge, 'opacity=".8"'),
);
/**
 * The counterpart of the banner, with its edge at the top: dark from 0 to 3, then light from 3 to
 * 5.
 */
const foot = one(
  ({ w, h }) =>
    rect(0, 0, w, h, use('deep')) + rect(0, 0, w, 3, colour.void) + rect(0, 3, w, 2, colour.edge, 'opacity=".8"'),
);
/**
 * Both signs are placed from the middle of the button. At 200 wide the icon takes 48 to 92 and the
 * box of the squares 110 to 150.
 */
const codeButton = three(
  ({ w, h, band }) =>
    m.pressable(w, h, 'steel', band) +
    icon(w / 2 - 52, h / 2 - 22, 44, 'conversation', 'plant') +
    at(w / 2 + 10, h / 2 - 20, codeSquares(40)),
);
const toggle = three(({ w, h, band }) => {
  // Just the selected band counts as on; a pressed switch is therefore drawn with its knob at the
  // left.
  const on = band === m.SELECTED;
  // The knob keeps 4 free at the side it rests on. At a width of 110 it covers 4 to 54 when off
  // and 56 to 106 when on.
  const knob = m.plate(50, h - 8, { tone: on ? 'rust' : 'steel', k: 8, x: on ? w - 54 : 4, y: 4 });
  return (
    m.inset(0, 0, w, h, 10) +
    (on ? path(cut(3, 3, w - 6, h - 6, 9, 3), colour.accent, 'opacity=".28"') : '') +
    knob +
    m.state(w, h, band === m.PRESSED ? band : m.NORMAL)
  );
});
/**
 * The sign is chosen anew for each band, and the same spot is passed on, so the button beneath
 * gets the band as well.
 */
const foldSwitch = three(spot =>
  look.sign(look.stroked(spot.band === m.SELECTED ? look.UNFOLD : look.FOLD), 'steel', 0.56).draw(spot),
);
/**
 * The tick is drawn for a square of 34 and scaled from there, stroke included; at a width of 34
 * the factor is 1.
 */
const tick = one(({ w }) => group(`scale(${w / 34})`, line('M8,17l7,8L27,8', colour.accent, 5)));
/**
 * A slider. Its bands are no states but track, filled track and knob. Where the knob stands at an end, nothing shows
 * beyond it.
 */
const slider = three(({ w, h, band }) => {
  const knob = 36;
  // Half of what the knob leaves free: (64 - 36) / 2 = 14, so the knob covers 14 to 50.
  const end = (w - knob) / 2;
  // The accent mark is 3 wide, hence the 1.5 to the left of the middle; it stops 12 short of the
  // top and bottom.
  if (band === 2) return m.plate(knob, h, { k: 8, x: end }) + rect(w / 2 - 1.5, 12, 3, h - 24, colour.accent);
  // A rectangle of 14 in the edge colour with one of 12 laid inside leaves a border of 1 all
  // round.
  const bar = (x: number, width: number, edge: string, face: string) =>
    rect(x, h / 2 - 7, width, 14, edge) + rect(x + 1, h / 2 - 6, width - 2, 12, face);
  // The empty track is as wide as the knob, 14 to 50, and not as the picture. The filled one below
  // starts at 18 and runs to the right edge at 64.
  if (!band) return bar(end, knob, colour.line, colour.void);
  return (
    bar(end + 4, w - end - 4, colour.void, colour.accent) +
    rect(end + 5, h / 2 - 6, w - end - 6, 5, '#ffffff', 'opacity=".22"')
  );
});
const paperTag = one(
  ({ w, h }) =>
    m.plate(w, h, { tone: 'paper', k: 10 }) + path(`M5,70H${w - 5}V${h - 10}L${w - 11},${h - 5}H5Z`, colour.paperInk),
);

/**
 * Stroked dark at 9 and later light at 4.4, which leaves a rim of 2.3 on both sides. The body's
 * dark ground has to come between the two strokes: after the light one it would cover the lower
 * ends of the shackle.
 */
const SHACKLE = 'M6,16V11a9,9 0 0 1 18,0v5';
const padlock = one(
  () =>
    line(SHACKLE, colour.void, 9) +
    path('M1,14H29V34H1Z', colour.void) +
    line(SHACKLE, '#d9cba6', 4.4) +
    path('M3.5,16.5H26.5V31.5H3.5Z', '#c79a3c') +
    path('M3.5,16.5H26.5V20H3.5Z', '#ffd98a') +
    path('M13,21h4v7h-4z', colour.void),
);

/** A frame round a picture. Its cut corners hide those of the picture, on any of the dark grounds. */
const pictureFrame = one(spot => {
  // Two triangles with legs of 15 fill the top left and bottom right corners; the hollow frame is
  // then drawn over them from the same spot, so both share one size.
  const { w, h } = spot;
  return path(`M0,0H15L0,15ZM${w},${h}H${w - 15}L${w},${h - 15}Z`, '#1d1914') + look.hollow().draw(spot);
});

/** A quiet ground for rows that belong together in a dialog. */
const row = one(
  ({ w, h }) => path(cut(0, 0, w, h, 12, 4), '#26211a') + line(`M12,.5H${w - 4}`, '#fff0cf', 1, 'stroke-opacity=".14"'),
);
/** The ground of offers and answers, with an amber lip at the left, where reading begins. */
const choiceStrip = three(
  ({ w, h, band }) =>
    m.pressable(w, h, 'deep', band) +
    path(`M3,13L9,7V${h - 5}H3Z`, colour.accent, band === m.PRESSED ? 'opacity=".6"' : ''),
);

/**
 * Pictures of the account screens, the common dialogs and the engine's own controls: loaded first, so keep it small.
 */
export const ui: Row[] = [
  // Plates to stretch
  ['p_010', 560, 340, look.frame()],
  ['p_009', 500, 500, look.inset(14)],
  ['p_003', 120, 120, look.frame()],
  ['p_004', 120, 120, look.plate()],
  ['p_005', 120, 120, look.lined()],
  ['p_116', 120, 120, look.inset(10)],
  ['p_122', 120, 130, look.frame()],
  ['p_117', 80, 80, row],
  ['p_115', 30, 23, look.strip('deep', 5)],
  ['p_124', 60, 60, pictureFrame],
  ['p_007', 24, 24, thinLine],
  ['line', 8, 8, look.plain(colour.line)],
  ['gray_panel', 60, 60, look.inset()],
  ['common_bg', 60, 60, look.plate('deep')],
  ['bg_black', 60, 60, look.plain('#000000')],
  ['input_001', 60, 60, field],
  ['server_item_bg2', 60, 60, look.plate('steel', 10)],
  ['tip', 160, 160, look.lined()],
  ['mask', 120, 120, window],
  ['select', 80, 80, look.hollow(colour.accent, 4, 10)],

  // Strips
  ['top_banner', 750, 120, banner],
  ['top_banner_102', 750, 72, one(({ w, h }) => m.head(w, h))],
  ['skin_bottom', 750, 137, foot],
  ['dlg_title', 635, 60, one(({ w, h }) => m.head(w, h))],
  ['dlg_title_plain', 635, 60, one(({ w, h }) => m.head(w, h, false))],
  ['skin_title', 390, 45, look.strip()],

  // Buttons
  ['btn_005', 160, 64, look.button('rust')],
  ['btn_007 btn_007_small', 160, 64, look.button()],
  ['btn_005_small', 112, 58, look.button()],
  ['btn_001', 160, 60, look.button('rust')],
  ['btn_104', 150, 64, look.button('rust')],
  ['btn_009', 200, 64, look.button()],
  ['btn_003', 140, 33, look.button('steel', 7)],
  ['btn9', 610, 58, choiceStrip],
  ['btn_qr_login_1', 200, 64, codeButton],
  ['btn_other_login3', 76, 76, look.iconSign('conversation', 'plant')],
  ['btn_other_login4', 76, 76, look.iconSign('penguin', 'water')],
  ['btn_other_login5', 76, 76, look.iconSign('apple-core')],
  ['btn_other_login6', 76, 76, look.sign(codeSquares, 'steel', 0.56)],
  ['dlg_close_btn_1 btn_006 pay_btn_close', 60, 60, look.sign(look.stroked(look.CROSS), 'steel', 0.6)],
  ['btn_add', 60, 60, look.sign(look.stroked(look.PLUS), 'steel', 0.5)],
  ['btn_sub', 60, 60, look.sign(look.stroked(look.MINUS), 'steel', 0.5)],
  ['btn_fold', 40, 40, foldSwitch],
  ['btn_switch', 110, 48, toggle],
  ['checkbox_01 checkbox_02 pay_check', 34, 34, three(spot => look.checkBox(spot.band === m.SELECTED)(spot))],
  ['check_1 check_3', 34, 34, one(look.checkBox())],
  ['check_2 check_4', 34, 34, tick],

  // Tabs
  ['tab_101', 150, 56, look.bannerTab()],
  ['tab_112', 116, 56, look.bannerTab()],
  ['tab_107', 189, 58, look.dialogTab()],
  ['tab_108', 130, 64, look.dialogTab()],
  ['tab_110', 116, 116, look.sideTab()],
  ['tb_login tb_mobile_reg', 310, 62, look.dialogTab()],

  // Bars
  ['vscroll vscroll_1', 8, 60, look.grip()],
  ['hscroll', 60, 8, look.grip()],
  ['hslider', 64, 44, slider],

  // Marks
  ['red_spot', 17, 17, one(({ w }) => redDot(w, true))],
  ['red_spot_with_num', 41, 41, one(({ w }) => at(5, 5, redDot(w - 10, false)))],
  ['lock_101', 15, 19, look.mark('padlock', 'bone', 40)],
  ['lock_102', 30, 35, padlock],
  ['new_2', 48, 32, one(flag)],
  ['first_reward', 48, 32, one(() => flag() + path(STAR, '#3a2408'))],
  ['game_status_1', 24, 24, lamp('#4fae33', '#c9f0b4')],
  ['game_status_2', 24, 24, lamp('#7d4a42', '#b98d84')],
  ['game_status_3', 24, 24, lamp(colour.accent, '#ffe6a3')],
  ['guide_icon', 72, 72, lanternSign],
  ['logo', 470, 130, one(() => logo(26, 5, 0.9))],
  ['age_rating', 82, 106, paperTag],
  ['field_mobile', 32, 32, one(({ w }) => icon(0, 0, w, 'walkie-talkie', 'dim', { contour: 0 }))],
  ['field_code', 32, 32, one(({ w }) => icon(0, 0, w, 'envelope', 'dim', { contour: 0 }))],
  ['field_password', 32, 32, one(({ w }) => icon(0, 0, w, 'padlock', 'dim', { contour: 0 }))],
];
