/*
 * Builds the snowed-up pass as one string of SVG markup. Each helper returns a fragment, and the
 * scene joins them from back to front, because later markup paints over earlier markup. The scene
 * receives width and height through inMood: full-width layers stretch with w, and the snow fields
 * run down to h so that no strip stays open at the bottom. Nothing is kept between calls, so order
 * in the final list is the only thing that decides what hides what.
 */
import { circle, group, path, rect, use } from '../draw/svg';
import { pane, pool } from './homes';
import { inMood } from './mood';
import { clouds, haze, lamp, sky } from './nature';
import { spruce, spruces } from './wilds';

/**
 * Ground line of the scene, with y growing downwards. The peaks and POLES hold absolute numbers
 * instead, so they stay put when this changes and have to be moved by hand.
 */
const Y = 470;
const SNOW = '#e9e8dc';

/** Two peaks and the gap between them: grey flanks, lit flanks, snow that ends in tongues. */
const peaks = () =>
  path('M-60,480V210L96,62L176,176L228,214L306,330L404,480Z', '#6f858e') +
  path('M96,62L176,176L228,214L306,330L404,480H250L190,330L140,260L118,150Z', '#a9b8b6') +
  path('M96,62L176,176L228,214L262,264L240,262L226,300L200,258L186,286L160,226L146,250L118,150Z', '#fbf3de') +
  path('M96,62L118,150L146,250L112,214L94,262L70,206L40,250L20,214L-14,236L-60,260V210Z', '#c6d0cc') +
  path('M810,480V150L652,30L588,128L540,176L484,300L392,480Z', '#5c727c') +
  path('M652,30L588,128L540,176L484,300L392,480H520L568,330L606,236L640,150Z', '#b3bfba') +
  path('M652,30L588,128L540,176L510,242L536,236L546,282L572,226L590,262L616,196L630,214L640,150Z', '#fff7e0') +
  path('M652,30L640,150L630,214L664,178L684,232L706,176L736,226L760,190L810,230V150Z', '#bccac8');

/**
 * The crest is written once and used twice, so the snow body and its bright rim cannot drift
 * apart. The rim follows the crest to the right, then returns along a lower copy: at the left edge
 * it runs from 500 down to 516, which makes it 16 thick there.
 */
const drifts = (h: number) => {
  const crest = `M-10,${Y + 30}Q180,${Y - 6} 330,${Y + 36}Q420,${Y + 64} 540,${Y + 30}Q680,${Y - 2} 770,${Y + 24}`;
  return (
    path(`M-10,${Y - 10}Q160,${Y - 34} 300,${Y - 8}T620,${Y - 14}T770,${Y - 20}V${h}H-10Z`, '#cfd6d2') +
    path(`${crest}V${h}H-10Z`, '#9fb0b2') +
    path(`${crest}V${Y + 38}Q680,${Y + 10} 540,${Y + 44}Q420,${Y + 78} 330,${Y + 50}Q180,${Y + 8} -10,${Y + 46}Z`, SNOW)
  );
};

/** Only poles still show where the road runs. */
const POLES = [
  [372, 446, 26],
  [352, 462, 36],
  [322, 486, 50],
  [270, 524, 72],
  [438, 448, 26],
  [462, 466, 36],
  [500, 492, 50],
];
/**
 * Each entry is foot x, foot y and height, and all else scales from the height. For [372, 446, 26]
 * the pole is 2.6 wide with its top at 420, and its white bands are 5.2 high, starting at 425.2
 * and 435.6.
 */
const poles = () =>
  POLES.map(
    ([x, y, high]) =>
      rect(x, y - high, high * 0.1, high, '#b04e31') +
      rect(x, y - high * 0.8, high * 0.1, high * 0.2, SNOW) +
      rect(x, y - high * 0.4, high * 0.1, high * 0.2, SNOW),
  ).join('');

/**
 * The origin is the foot of the post, so the tilt of -6 degrees leans the sign to the left without
 * lifting it out of the snow.
 */
const warning = () =>
  group(
    `translate(196,${Y + 74}) rotate(-6)`,
    rect(-4, -150, 8, 150, '#3a4a50') +
      path('M-46,-150L0,-226L46,-150Z', '#23343a') +
      path('M-37,-155L0,-216L37,-155Z', '#e3b03e') +
      path('M-4,-196H4L2.5,-174H-2.5ZM-3,-170H3V-164H-3Z', '#23343a') +
      path('M-22,-190Q-6,-232 0,-232Q8,-230 22,-190Q8,-204 0,-200Q-12,-196 -22,-190Z', SNOW),
  );

/**
 * The wheels reach 15 below the group's origin, and the bank painted later buries them. The lamp
 * stands outside the group in scene coordinates: 544 is 430 + 114, the middle of the cab window.
 * Move the group and the lamp must be moved too.
 */
const plough = () =>
  group(
    `translate(430,${Y + 116})`,
    rect(-10, -62, 216, 50, '#b8562f') +
      path('M70,-62V-136Q70,-146 80,-146H146Q156,-146 162,-136L178,-62Z', '#cc6a35') +
      path('M146,-146Q156,-146 162,-136L178,-62H166L148,-140Z', '#ffc98a') +
      pane(84, -134, 60, 48) +
      rect(-10, -104, 80, 42, '#6d5a44') +
      path('M-18,-104Q20,-128 76,-104V-98H-18ZM66,-146Q110,-172 160,-144L158,-138Q110,-150 68,-138Z', SNOW) +
      rect(100, -168, 20, 14, '#ffc247', 'rx="5"') +
      path('M206,-80Q262,-60 250,0H208Q220,-40 200,-74Z', '#3a4a50') +
      path('M206,-80Q262,-60 250,0H240Q246,-50 204,-74Z', '#dfe4dc') +
      [30, 150].map(x => circle(x, -10, 25, '#141d21') + circle(x, -10, 10, '#6f7f80')).join(''),
  ) + lamp(544, Y - 2, 140);

/**
 * Must come after the plough in the scene, since it covers the wheels.
 */
const bank = (h: number) => {
  const crest = `M380,${Y + 116}Q440,${Y + 86} 520,${Y + 104}Q620,${Y + 84} 690,${Y + 100}Q740,${Y + 96} 770,${Y + 110}`;
  return (
    path(`${crest}V${h}H360Z`, '#b7c3c2') +
    path(`${crest}V${Y + 118}Q690,${Y + 104} 620,${Y + 96}Q520,${Y + 116} 440,${Y + 98}Z`, '#fff8e4')
  );
};

/** The road north lies under snow; somebody waits for spring in a snow plough. */
export const snowedPass = inMood('snow', (w, h) =>
  [
    sky(w, h, Y, { x: 392, y: 236, r: 40 }),
    clouds(15, w, 30, 180, 10),
    peaks(),
    haze(w, 250, 220, 0.6),
    spruces(9, w, Y - 8, [46, 92], 0.5, 15, '#dfe4dc'),
    haze(w, Y - 70, 90, 0.4),
    drifts(h),
    poles(),
    warning(),
    plough(),
    bank(h),
    pool(`M500,${Y + 110}L604,${Y + 100}L680,${Y + 170}L440,${Y + 176}Z`, Y + 100, Y + 176, 0.55),
    spruce(76, Y + 150, 250, '#2c3f45', { snow: '#dfe4dc' }),
    spruce(24, Y + 170, 180, '#22343a', { snow: '#cfd8d4' }),
    path(`M-10,640Q120,596 300,640T770,616V${h}H-10Z`, '#3c5058'),
    path('M-10,640Q120,596 300,640T770,616V624Q560,640 300,650Q120,608 -10,652Z', '#8fa3a6'),
    rect(0, h - 130, w, 130, use('shadeUp')),
    rect(0, h - 90, w, 90, use('shadeUp')),
  ].join(''),
);
