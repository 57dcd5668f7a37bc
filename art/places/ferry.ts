/*
 * Draws a ferry stranded on a sandbank in evening light, as one SVG string. Hull, decks, funnel
 * and mast share one coordinate system and are tilted together by a single group. Sandbank, rowing
 * boat and lamp stay in page coordinates, so they do not follow when the ship is moved or turned.
 * Water and glimmer are painted first and the sandbank covers them where the ship rests.
 */
import { circle, group, line, path, rect } from '../draw/svg';
import { foot, pane } from './homes';
import { inMood, mood } from './mood';
import { birds, clouds, depth, haze, lamp, sky } from './nature';
import { glimmer, railing, ridge, spruces, water } from './wilds';

const Y = 392;
const TAR = '#241a17';

const sandbank = (h: number) => {
  // Used by both the sand and its bright edge, so the two cannot drift apart. The edge runs back 8
  // to 12 lower, which gives a narrow strip of light.
  const crest = `M150,${Y + 176}Q300,${Y + 132} 520,${Y + 130}Q700,${Y + 134} 770,${Y + 166}`;
  return (
    path(`${crest}V${h}H60Q90,${Y + 206} 150,${Y + 176}Z`, '#6b4a33') +
    path(`${crest}V${Y + 174}Q660,${Y + 146} 520,${Y + 142}Q300,${Y + 144} 150,${Y + 186}Z`, mood.rim, 'opacity=".8"')
  );
};

/**
 * The parts have to meet at shared heights: the hull's top at -108 is the lower edge of the decks,
 * and their top at -168 carries the upper cabin and the funnel.
 */
const hull = () =>
  path('M-270,-86Q-250,-8 -196,12H238Q268,-20 276,-86Z', '#8c3f28') +
  path('M-264,-62Q-250,-8 -196,12H238Q262,-14 272,-62Z', '#4d2a20') +
  path('M-276,-108H282L276,-82H-270Z', '#e3cfa0') +
  path('M-276,-108H-120L-150,-82H-270Z', '#ffe7b0') +
  [-190, -120, -40, 40, 120, 196]
    .map((x, i) =>
      path(
        `M${x},-84q${8 + (i % 3) * 5},34 ${2 + i},${58 + (i % 2) * 18}q-14,-20 -${6 + i},-56z`,
        '#b5612f',
        'opacity=".8"',
      ),
    )
    .join('') +
  [-210, -168, -126]
    .map(x => circle(x, -44, 9, '#1a1413') + line(`M${x - 8},-48a9,9 0 0 1 12,-4`, '#ffbf73', 2.5))
    .join('') +
  path('M90,-20l46,-10l34,16l-10,26h-62z', '#120d0c') +
  line('M100,-14l18,14M150,-18l-8,20', '#8c3f28', 4);

/**
 * Eight cabin windows are 30 wide and 44 apart. The sixth, at 48, is darker than the rest, and two
 * panes of the upper cabin are lit.
 */
const decks = () =>
  rect(-196, -168, 402, 60, '#c9b48a') +
  path('M-196,-168H206V-160H-184V-108H-196Z', '#fff0c4') +
  [-172, -128, -84, -40, 4, 48, 92, 136]
    .map((x, i) => rect(x, -152, 30, 28, i === 5 ? '#0f0c0b' : '#33302c'))
    .join('') +
  railing(-190, 200, -168, 22, '#3a2a24', 26) +
  rect(-128, -232, 168, 64, '#dcc798') +
  rect(-142, -244, 196, 12, '#7e3d2a') +
  rect(-142, -244, 196, 3, '#ffd69a') +
  pane(-116, -222, 44, 36) +
  pane(-64, -222, 44, 36) +
  rect(-10, -222, 38, 36, '#33302c');

const funnelAndMast = () =>
  path('M96,-168L102,-268H160L168,-168Z', '#a4482c') +
  path('M101,-250H161L162,-228H99Z', '#e3cfa0') +
  path('M96,-168L102,-268H114L110,-168Z', '#ffb877') +
  rect(102, -276, 58, 8, TAR) +
  line('M-60,-244V-340', TAR, 6) +
  line('M-92,-312H-28', TAR, 4) +
  line('M-60,-336L-240,-170M-60,-336L110,-272', TAR, 2);

/**
 * The plank is given in page coordinates and the boat in a group of its own, outside the ship's
 * tilt.
 */
const rowingBoat = () =>
  path(`M232,${Y + 130}L246,${Y + 124}L176,${Y + 214}H156Z`, '#a5713f') +
  group(
    `translate(78,${Y + 222})`,
    path('M-50,-18H58L42,8H-34Z', '#5a3826') +
      path('M-50,-18H58L56,-13H-47Z', '#ffbf73') +
      line('M0,-16L52,-44', '#2a1d17', 4),
  );

/** The water fell, the last ferry stayed; its cabins are let. */
export const ferry = inMood('river', (w, h) => {
  const sun = { x: 174, y: 330, r: 56 };
  // The turn of -9 degrees lifts the right end by about 43 and lowers the left by about 42. After
  // it the left lit pane is near 313, 351, which is why the lamp stands at 322, 354 and not at the
  // pane's untilted place.
  return [
    sky(w, h, Y, sun),
    clouds(13, w, 30, 290, 22),
    ridge(8, w, Y + 4, 66, 0.18, sun.x, 96),
    haze(w, Y - 70, 80, 0.6),
    spruces(6, w, Y + 6, [14, 34], 0.42, 40),
    rect(0, Y + 4, w, 20, depth(0.42)),
    water(6, w, Y + 6, h, '#f3b362', '#2a1e1c'),
    glimmer(sun.x, Y + 16, 190, 62, '#ffeab0'),
    sandbank(h),
    group(`translate(438,${Y + 146}) rotate(-9)`, hull() + decks() + funnelAndMast()),
    lamp(322, Y - 38, 140),
    rowingBoat(),
    birds(3, 470, 60, 200, 70, 8, '#3a2a28'),
    foot(35, w, h, { rise: t => 16 + 40 * Math.abs(t - 0.6), weeds: 4.2, y: 668 }),
  ].join('');
});
