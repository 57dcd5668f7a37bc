import { path } from '../draw/svg';
import { onSkin } from './face';
import { limb, patch, seam } from './limb';

/** The skin round the mouth that beards leave free, so that the chosen mouth can be seen. */
const MOUTH = 'M235.5,121.5Q247,117.5 258.5,119.5Q257,130 247,131Q238.5,130 235.5,121.5Z';
const lipLine = seam(MOUTH, 0.5, 3.4);
/** The upper edge of a beard, from the near ear along the lip to the far one. */
const UPPER_EDGE = 'L216,106Q220,118 231,116Q240,111 247,114.5Q255,111 261,115.5L266,106Z';
const JAW = `M268,98Q271,128 261,141Q250,150 237,146Q219,139 212,122L209,101|${UPPER_EDGE}`;

const beard = (outline: string, colour: string, strands: string, contour = 6) =>
  limb(outline, colour, { hole: MOUTH, contour, inside: lipLine + seam(strands, 0.4, 2.6) });

export const stubble = (): string =>
  onSkin(path(JAW.replace('|', '') + MOUTH, '#2a2430', 'opacity=".26" fill-rule="evenodd"'));

/** Beards have the colour of the hair. */
export const beards: ((colour: string) => string)[] = [
  // Moustache
  c =>
    limb('M232,121Q238,113 247.5,115.5Q256,112.5 263,120Q255,122.5 247.5,120.5Q240,124 232,121Z', c, { contour: 2.6 }),
  // Round the mouth
  c =>
    beard('M235,122Q240,114 247.5,115.5Q256,113 260,120Q262,138 254,147Q246,151 240,146Q233,138 235,122Z', c, '', 3.4),
  // Full
  c => beard(JAW, c, 'M218,122l6,10M228,132l5,9M241,136l1,9M253,135l-1,8M262,122l-3,9'),
  // Along the jaw
  c =>
    limb(
      'M268,100Q271,128 261,141Q250,150 237,146Q219,139 212,122L209,103|L215,106Q219,124 230,131Q239,137 249,136Q259,134 262,122L265,106Z',
      c,
      { inside: seam('M216,124l5,5M227,134l4,5M241,139l1,6M254,138l0,6M263,126l-1,5', 0.4, 2.6) },
    ),
  // Bushy
  c =>
    beard(
      `M268,98Q280,126 270,148Q258,165 240,163Q218,157 207,137Q201,120 209,101|${UPPER_EDGE}`,
      c,
      'M214,124l9,16M226,134l7,18M242,138l0,20M256,136l-4,18M266,122l-4,14',
    ),
  // Moustache down to the jaw
  c =>
    limb(
      'M229,140Q229,121 238,115.5Q243,113 247.5,115.5Q252,113 257,115.5Q263,121 261.5,135L256,139Q258.5,124 254.5,121Q247,119 241,122.5Q237,126 237,142Z',
      c,
      { contour: 2.6 },
    ),
  // Long
  c =>
    beard(
      `M268,98Q274,130 264,154Q252,176 241,180Q222,170 213,144Q208,122 209,101|${UPPER_EDGE}`,
      c,
      'M217,124l9,24M230,136l7,28M244,138l-1,30M256,134l-5,26M264,120l-4,14',
    ),
  // Plaited
  c =>
    limb('M236,142L252,142L255,156L250,168L253,180L245,192L237,180L240,168L234,156Z', c, {
      contour: 5,
      inside: seam('M235,150L253,162M254,150L237,162M238,172L252,180', 0.4, 2.6),
    }) +
    patch('M236,164H254V171H236Z', '#b8482e', 4) +
    beard(JAW, c, 'M218,122l6,10M228,132l5,9M241,136l1,9M253,135l-1,8M262,122l-3,9'),
];
