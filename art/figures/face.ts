import { circle, ellipse, group, line, path, rect } from '../draw/svg';
import { blush, type Gender } from './body';
import { CONTOUR, darker, limb } from './limb';

/** Heads and all that sits on them are drawn somewhat larger than they are; this brings them to 70 x 97 at 201, 49. */
export const onHead = (gender: Gender, drawing: string): string =>
  group(`translate(${201 - 201 * 0.921},${(gender === 'male' ? 49 : 51) - 43 * 0.97}) scale(.921,.97)`, drawing);

const SKULL = {
  male: 'M204,88Q201,47 238,46Q274,47 273,86L274,104Q270,125 253,137Q240,142.5 227,137Q209,125 205,106Z',
  female: 'M204,88Q201,47 238,46Q274,47 273,86L273,102Q269,122 253,136Q241,143 229,136Q210,122 205,104Z',
};

/** What is on the skin ends where the face does. */
const onSkin = (drawing: string): string =>
  `<clipPath id="skin"><path d="${SKULL.male}" transform="translate(17,7) scale(.93)"/></clipPath><g clip-path="url(#skin)">${drawing}</g>`;

export const head = (gender: Gender, skin: string): string =>
  limb(SKULL[gender], skin, {
    side: -46,
    inside:
      line('M219,98q12,-7 23,0M251,97q10,-6 18,0', '#000000', 8, `stroke-opacity="${gender === 'male' ? 0.2 : 0.12}"`) +
      circle(222, 112, 9, blush(skin), 'opacity=".35"') +
      circle(266, 111, 7, blush(skin), 'opacity=".35"'),
  });

const DARK = '#17120e';
const round = 'stroke-linecap="round"';
/** Brows over the eyes of one look: a brow goes from its outer end inwards, the other one out again. */
const gaze = (brows: string, width: number, eyes: string) => line(brows, '#2c2017', width, round) + eyes;

/** The near eye and the far one, which is a little narrower. */
const eachEye = (draw: (x: number, w: number) => string) => draw(231, 1) + draw(260.5, 0.92);
const pupils = (rx: number, ry: number) => eachEye((x, w) => ellipse(x, 94, rx * w, ry, DARK));
/** Open eyes with a coloured iris under their lids. `low` lets the lids hang. */
const irises = (colour: string, low = 0) =>
  eachEye((x, w) => {
    const [left, right] = [x - 10 * w, x + 9.5 * w];
    const lid = `M${left},95Q${x - 2},${84 + low * 2} ${right},${93 + low / 2}`;
    return (
      path(`${lid}Q${x + 1},102 ${left},95Z`, '#efe6d2') +
      circle(x + 0.8, 94 + low / 2, 4.6, colour) +
      circle(x + 0.8, 94 + low / 2, 2.4, DARK) +
      line(lid, DARK, 3.4, round)
    );
  });
const lashes =
  line('M221,91Q231,84 241,91M252,91Q260,84 269,91', DARK, 3.4, round) +
  line('M221,91l-4,-3M269,91l3,-3', DARK, 2.4, round);
const wings = line('M221,95l-4,-4M270,93l3,-3.5', DARK, 2.4, round);
const bags = line('M223,103q8,3 15,0M253,103q7,3 13,0', DARK, 2, 'opacity=".4"');

export const eyes: Record<Gender, string[]> = {
  male: [
    gaze('M220,84L241,83M252,83L270,84', 6, pupils(4.6, 5)),
    gaze('M219,81L241,86M252,86L271,81', 6.5, pupils(4.6, 4.2)),
    gaze('M220,86L240,80M253,80L270,86', 5, irises('#6b4a2a', 3) + bags),
    gaze('M221,83H240M253,83H269', 7.5, line('M223,95H239M253,95H267', DARK, 4.4, round)),
    gaze('M220,81Q231,76 241,81M252,81Q261,76 270,81', 5, irises('#4f7f8c')),
  ],
  female: [
    gaze('M221,82Q231,78 241,82M252,82Q261,78 269,82', 3.8, pupils(4.8, 5.6) + lashes),
    gaze('M220,78L241,83M252,83L270,78', 4.2, irises('#5c7a43') + wings),
    gaze('M221,84L240,78M253,78L269,84', 3.6, irises('#4f7f8c') + wings),
    gaze('M221,82H240M253,82H268', 4.4, irises('#6b4a2a', 4) + wings),
    gaze(
      'M221,79Q231,74 241,79M252,79Q261,74 269,79',
      3.4,
      pupils(5.6, 6.8) + eachEye(x => circle(x + 1.8, 91, 1.8, '#f6eeda')) + lashes,
    ),
  ],
};

const shade = 'opacity=".24"';
export const noses = [
  path('M247,93L255,110L245,112Z', '#000000', shade),
  path('M247,92L259,111L244,114Z', '#000000', shade) + line('M245,113q6,3 12,0', '#000000', 2, 'opacity=".35"'),
  path('M248,99L254,110L246,111Z', '#000000', shade),
  path('M246,88L251,96L250,103L258,112L244,113Z', '#000000', shade),
  path('M247,92L250,102Q259,105 257,111Q251,116 245,111Z', '#000000', shade),
];

const LIPS = '#8a4c3a';
export const mouths: Record<Gender, string[]> = {
  male: [
    line('M236,122q10,3 19,-1', LIPS, 4.5, round),
    line('M235,121q10,8 21,-2', LIPS, 4.5, round),
    line('M236,125q10,-6 19,0', LIPS, 4.5, round),
    line('M237,122L256,120', LIPS, 4, round) + line('M254,121L266,126', '#c9a468', 3, round),
    path('M234,119Q246,123 257,118Q252,130 243,130Q236,128 234,119Z', '#4b1f18') +
      path('M237,120.6Q246,123.6 254,120L253,123Q245,126 238,123.6Z', '#efe6d2'),
  ],
  female: [
    path('M236,121Q241,117 245,119.4Q249,117 254,120.6Q246,128 236,121Z', '#a34a3c'),
    path('M235,120Q245,119 256,118Q248,130 235,120Z', '#a34a3c') + line('M234,119.6L257,117.6', '#5e271f', 2, round),
    path('M236,124Q241,119 245,121Q249,119 254,124Q246,126 236,124Z', '#9a5546'),
    path('M235,121Q241,115 245.5,118.4Q250,115 256,120.6Q246,131 235,121Z', '#8c2a26'),
    line('M238,122q8,3 15,-1', LIPS, 4, round),
  ],
};

/** What beards leave free, so that the chosen mouth stays to be seen. */
const MOUTH = 'M236,119.5Q236,125 246,125.5Q256,124 255.5,118.5Q246,117 236,119.5Z';
const MOUSTACHE = 'M229,118Q236,111 245.5,113.5Q255,111 262,117Q255,120.5 246,118.5Q237,121 229,118Z';
const CIRCLE = 'M230,118Q237,110.5 245.5,113Q254,110.5 261,117Q262,130 255,136Q246,139.5 236,136.5Q229,130 230,118Z';
const FULL =
  'M207,99Q214,117 227,114Q237,109 246,112Q256,109 263,112Q269,110 271,99L271,109Q267,126 251,135.5Q240,139 228,135.5Q211,126 207.5,108Z';
const LONG =
  'M205,103Q210,118 226,114.5Q237,109.5 246,112Q256,109.5 263,112.5Q271,110 273,101Q278,128 268,150Q258,173 241,178Q221,170 211,148Q203,126 205,103Z';

const beard = (outline: string, colour: string, strands = '', hole = MOUTH, edge = darker(colour, 0.55), width = 2.4) =>
  path(outline + hole, colour, 'fill-rule="evenodd"') +
  line(strands + hole, darker(colour, 0.5), 2, round) +
  line(outline, edge, width, 'stroke-linejoin="round"');
const fullBeard = (colour: string) =>
  beard(FULL, colour, 'M214,116l4,9M224,120l4,10M236,130l2,5M247,130v5M258,127l-2,7M265,117l-3,8');
const longBeard = (colour: string) =>
  beard(LONG, colour, 'M214,124l8,22M226,136l7,24M241,138v28M256,134l-5,24M267,122l-6,20', MOUTH, CONTOUR, 5);
const [BLACK, RED, GREY] = ['#3a2b20', '#7a4526', '#b6ad9a'];
export const beards = [
  path(FULL + MOUTH, '#2c2017', 'opacity=".3" fill-rule="evenodd"'),
  beard(MOUSTACHE, BLACK, '', ''),
  beard(CIRCLE, BLACK),
  fullBeard(BLACK),
  fullBeard(RED),
  fullBeard(GREY),
  beard(CIRCLE, GREY),
  longBeard(BLACK),
  longBeard(GREY),
];

/** On lids and cheeks; the eyes lie below it. */
const paint = (lids: string, opacity: number) =>
  path(
    'M219,91Q231,80 243,90Q231,85.5 219,91ZM250,90Q261,80 272,90Q261,85.5 250,90Z',
    lids,
    `opacity="${opacity}" stroke="${lids}" stroke-width="2.5"`,
  );
export const makeUps = [
  circle(219, 110, 8, '#d0503c', 'opacity=".45"') + circle(267, 109, 7, '#d0503c', 'opacity=".45"'),
  paint('#8a3f5e', 0.85),
  paint('#3f7f86', 0.9),
  path(
    'M214,92Q231,78 245,92Q240,106 229,105Q218,103 214,92ZM249,92Q261,78 274,92Q269,104 261,104Q252,103 249,92Z',
    '#1d1512',
    'opacity=".5"',
  ),
].map(onSkin);

const SOOT = '#2a1d14';
const BLOOD = '#8e3a2c';
export const marks = [
  line('M222,72L228,108', BLOOD, 3.4, round) + line('M219,80l7,-2M221,90l7,-2M222,100l7,-2', BLOOD, 2, round),
  [213, 219, 225, 216, 222, 258, 264, 261, 268]
    .map((x, i) => circle(x, [105, 109, 105, 112, 113, 108, 105, 112, 109][i], 1.5, '#7d4526', 'opacity=".75"'))
    .join(''),
  group(
    'rotate(-24 220 108)',
    rect(210, 104, 22, 9, '#dcc59a', 'rx="4" stroke="#0f0d0b" stroke-width="2"') + rect(217, 104, 8, 9, '#c4a878'),
  ),
  path(
    'M207,102q9,-3 17,4l-4,3l6,4q-6,8 -13,4zM252,128q12,-3 18,-15q1,14 -14,21zM244,62q12,-5 22,4l-9,1l4,5q-11,1 -17,-10z',
    SOOT,
    'opacity=".45"',
  ),
  line('M202,76L222,86M243,84L276,70', CONTOUR, 4) +
    path('M219,84Q231,78 244,85Q245,101 232,106Q218,101 219,84Z', '#2b241d', `stroke="${CONTOUR}" stroke-width="3"`) +
    line('M224,88Q231,85 238,88', '#6b5c48', 2, round),
  path('M211,101L238,103L236,110L213,109ZM252,103L271,100L270,107L254,109Z', SOOT, 'opacity=".85"'),
  line('M211,103L226,107M212,110L225,114M258,107L271,103M258,114L269,110', '#b5402a', 4.5, round),
  line('M208,110L229,117', BLOOD, 3, round) + line('M212,107l-2,7M218,109l-2,7M224,111l-2,7', '#2c1a14', 2, round),
  rect(238, 97, 22, 8, '#dcc59a', 'rx="3" stroke="#0f0d0b" stroke-width="2"') +
    line('M244,98v6M254,98v6', '#b0925f', 2),
].map(onSkin);
