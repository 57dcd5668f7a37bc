import { circle, group, line, path } from '../draw/svg';
import { blush, type Gender } from './body';
import { darker, limb } from './limb';

/** Heads and all that sits on them are drawn somewhat larger than they are; this brings them to 70 x 97 at 201, 49. */
export const onHead = (gender: Gender, drawing: string): string =>
  group(`translate(${201 - 201 * 0.921},${(gender === 'male' ? 49 : 51) - 43 * 0.97}) scale(.921,.97)`, drawing);

const SKULL = {
  male: 'M204,88Q201,47 238,46Q274,47 273,86L274,104Q270,125 253,137Q240,142.5 227,137Q209,125 205,106Z',
  female: 'M204,88Q201,47 238,46Q274,47 273,86L273,102Q269,122 253,136Q241,143 229,136Q210,122 205,104Z',
};

export const head = (gender: Gender, skin: string): string =>
  limb(SKULL[gender], skin, {
    side: -46,
    inside:
      line('M219,98q12,-7 23,0M251,97q10,-6 18,0', '#000000', 8, 'stroke-opacity=".2"') +
      circle(222, 112, 9, blush(skin), 'opacity=".35"') +
      circle(266, 111, 7, blush(skin), 'opacity=".35"'),
  });

const DARK = '#17120e';
const round = 'stroke-linecap="round"';
/** Brow, lid and eye of one look: `brow` goes from its outer end inwards and out again. */
const gaze = (brow: string, width: number, eyes: string) => line(brow, '#2c2017', width, round) + eyes;
const pupils = (rx: number, ry: number, y = 94) =>
  `<ellipse cx="231" cy="${y}" rx="${rx}" ry="${ry}" fill="${DARK}"/><ellipse cx="260" cy="${y}" rx="${rx * 0.92}" ry="${ry}" fill="${DARK}"/>`;
const whites = (ry: number) =>
  `<ellipse cx="231" cy="94" rx="8" ry="${ry}" fill="#efe6d2"/><ellipse cx="260" cy="94" rx="7.4" ry="${ry}" fill="#efe6d2"/>`;
const lashes =
  line('M221,91Q231,84 241,91M252,91Q260,84 269,91', DARK, 3.4, round) +
  line('M221,91l-4,-3M269,91l3,-3', DARK, 2.4, round);

export const eyes: Record<Gender, string[]> = {
  male: [
    gaze('M220,84L241,83M252,83L270,84', 6, pupils(4.6, 5)),
    gaze('M219,81L241,86M252,86L271,81', 6.5, pupils(4.6, 4.2)),
    gaze(
      'M220,86L240,80M253,80L270,86',
      5,
      whites(5) + pupils(4, 4.6) + line('M223,102q8,3 15,0M253,102q7,3 13,0', DARK, 2, 'opacity=".45"'),
    ),
    gaze('M221,83H240M253,83H269', 7.5, line('M223,95H239M253,95H267', DARK, 4.4, round)),
    gaze('M221,82Q231,77 241,82M252,82Q261,77 270,82', 4.6, whites(6.4) + pupils(4.2, 5)),
  ],
  female: [
    gaze('M221,82Q231,78 241,82M252,82Q261,78 269,82', 3.8, pupils(4.8, 5.6) + lashes),
    gaze('M220,80L241,84M252,84L270,80', 4.2, whites(5.4) + pupils(4.4, 5.2) + lashes),
    gaze('M221,85L240,80M253,80L269,85', 3.6, whites(6) + pupils(4.4, 5.4) + lashes),
    gaze('M221,83H240M253,83H268', 4.4, line('M222,95Q231,99 240,95M253,95Q260,99 268,95', DARK, 3.6, round)),
    gaze(
      'M221,80Q231,74 241,80M252,80Q261,74 269,80',
      3.4,
      whites(7) + pupils(5, 6) + circle(233, 92, 1.6, '#ffffff') + circle(262, 92, 1.6, '#ffffff') + lashes,
    ),
  ],
};

const shade = 'opacity=".24"';
export const noses = [
  path('M247,93L255,110L245,112Z', '#000000', shade),
  path('M247,92L259,111L244,114Z', '#000000', shade) + line('M245,113q6,3 12,0', '#000000', 2, 'opacity=".35"'),
  path('M248,99L254,110L246,111Z', '#000000', shade),
  path('M246,88L251,96L250,103L258,112L244,113Z', '#000000', shade),
  line('M244,110Q250,115 256,109', '#000000', 3, 'opacity=".38" stroke-linecap="round"'),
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

const TRIM = {
  moustache: 'M228,117Q238,111 246,114Q254,111 263,116Q262,121 254,119Q246,117 237,120Q229,122 228,117Z',
  goatee: 'M234,126Q245,123 255,126Q258,136 246,140.5Q234,138 234,126Z',
  full: 'M203,98Q211,117 226,114Q240,108 254,112Q268,114 275,97L275,110Q270,129 252,138.5Q240,142 226,138.5Q208,129 204,108Z',
};
const stubble = path(TRIM.full, '#2c2017', 'opacity=".3"');
const lips = line('M236,122h16', LIPS, 4, round);
export const beards = [
  stubble,
  ...[TRIM.moustache, TRIM.goatee, TRIM.full].map(d => limb(d, '#2e221a', { contour: 3 })),
  limb(TRIM.full, '#7a4526', { contour: 3 }),
  limb(TRIM.full, '#b6ad9a', { contour: 3 }),
  limb(TRIM.moustache, '#b6ad9a', { contour: 3 }) + limb(TRIM.goatee, '#b6ad9a', { contour: 3 }),
].map((drawing, i) => (i >= 3 && i <= 5 ? drawing + lips : drawing));

export const marks = [
  line('M222,72L228,108', '#8e3a2c', 3.4, round) + line('M219,80l7,-2M221,90l7,-2M222,100l7,-2', '#8e3a2c', 2, round),
  [213, 219, 225, 216, 222, 258, 264, 261, 268]
    .map((x, i) => circle(x, [105, 109, 105, 112, 113, 108, 105, 112, 109][i], 1.5, '#7d4526', 'opacity=".75"'))
    .join(''),
  group(
    'rotate(-24 220 108)',
    '<rect x="210" y="104" width="22" height="9" rx="4" fill="#dcc59a" stroke="#0f0d0b" stroke-width="2"/><rect x="217" y="104" width="8" height="9" fill="#c4a878"/>',
  ),
  path('M208,98q10,4 16,14q-8,10 -14,2zM256,126q10,-4 14,-14q2,14 -10,22z', darker('#5a4632'), 'opacity=".5"'),
];
