/*
 * Turns a hair style and a colour into SVG strings, in two parts so that the head can go between
 * them: behindHead gives what hangs at the back, hair what lies on the forehead and crown. With a
 * hat, underHat takes the place of hair; it calls hair and keeps what lies below the hat's edge.
 * Styles are plain data, and the `front` outline does several jobs: it is filled, casts a shadow
 * on the face and limits the contour below a hat. The piece constants come before the list of
 * styles because that list reads them as it is built.
 */
import { path } from '../draw/svg';
import { onSkin } from './face';
import { CONTOUR, darker, lighter, limb, SKIN_SHADE, seam, within } from './limb';
import type { Gender } from './parts';

export const hairColours = ['#2b211c', '#5a3822', '#94492a', '#c09350', '#b6ad9a'];

/**
 * One outline from behind the ear over the crown to the far temple, then back as a hairline with a sideburn before the
 * ear; `behind` hangs at the back.
 */
export interface HairStyle {
  /**
   * `strands` may be missing, which draws no lines, and `tie` is a band in the ribbon's colour.
   */
  behind?: { outline: string; strands?: string; tie?: string };
  /**
   * May hold one bar, placed where the outer edge ends and the hairline begins. The bar is no SVG
   * command: limb gets it, but wherever the outline is used as a plain path it is taken out first,
   * and that replacement removes just the first bar.
   */
  front: string;
  /** Lines where strands part. */
  strands: string;
  /**
   * An empty string where hair has no gloss, as on a shaved head.
   */
  shine: string;
  /** Further pieces of hair, and what holds it. */
  more?: (colour: string) => string;
}

/** An edge of round bumps from point to point. */
export const curls = (radius: number, points: string): string =>
  points
    .split(' ')
    .map(point => `A${radius},${radius} 0 0 1 ${point}`)
    .join('');

/**
 * Stays the same for every hair colour.
 */
const RIBBON = '#a8452c';
/**
 * Beads hanging from behind the ear, each painted over the lower end of the one before, then a
 * ribbon over the tip of the last bead and a loose tuft below it. The tuft ends at y 238; underHat
 * cuts off whatever hangs lower than 262.
 */
const plait = (colour: string) =>
  [0, 1, 2, 3, 4]
    .map(i => {
      // Beads are 24 high from first to last point but only 20 apart, so neighbours overlap by 4.
      const y = i * 20;
      // The terms with `i` make the plait drift left and get thinner. The first bead spans x 198
      // to 215 at its lower points, 17 wide; for `i` = 4 these are 194 and 207, 13 wide, with the
      // end at y 216, level with the lower edge of the ribbon.
      return limb(
        `M${202 - i * 1.5},${112 + y}Q${190 - i},${122 + y} ${198 - i},${136 + y}Q${214 - i * 2},${134 + y} ${215 - i * 2},${120 + y}Q${212 - i},${110 + y} ${202 - i * 1.5},${112 + y}Z`,
        colour,
        { contour: 4.5, inside: seam(`M${200 - i},${132 + y}Q${204 - i},${120 + y} ${212 - i * 2},${118 + y}`, 0.4) },
      );
    })
    .join('') +
  limb('M193,210H206L208,216H191Z', RIBBON, { contour: 4 }) +
  limb('M193,216L188,236L200,230L208,238L206,216Z', colour, { contour: 4.5 });

/**
 * The arcs turn the same way throughout. Going right over the crown they bulge upwards, and coming
 * back along the hairline they bulge down onto the forehead. The points over the crown are less
 * than 19 apart, twice the radius of 9.5, so the bumps keep that radius. Women have it too, with
 * more curls behind.
 */
const CURLY: HairStyle = {
  front:
    `M204.5,92${curls(9.5, '197,86 193,70 201,55 214,42 231,35 248,34 264,41 274,54 275,70 270,82')}|` +
    `${curls(7, '264,72 254,70 243,68 232,70 223,77')}L220,100L215,100L213.5,88Z`,
  strands: 'M206,78q4,-8 10,-4M218,58q4,-8 11,-3M238,50q4,-7 10,-2M256,60q5,-6 9,0M234,62q4,-5 8,-1',
  shine: 'M222,45q6,-5 12,-5M252,42q6,1 9,6',
};
/**
 * Shared by the bun and the plait, which add their own piece to it; a change here shows in both.
 */
const BRAIDED: HairStyle = {
  front:
    'M204.5,91Q193,70 205,52Q217,35 241,36Q268,36 275,58Q277,72 270,90|Q268,74 248,58Q240,74 222,80Q220,90 220,104L215,101L213.5,88Z',
  strands: 'M248,58Q222,54 206,76M248,58Q264,62 271,78M214,62Q210,74 212,84',
  shine: 'M216,48Q230,40 246,41',
};

/**
 * Strands for long hair at the back, on both sides of the neck. A style whose `behind` covers just
 * the left side loses the line at x 276, as it is cut to the outline.
 */
const FALLING = 'M198,110Q192,140 198,170M212,120V180M276,120Q284,150 280,180';

/** New styles go to the end of their list: stored faces count from its start. */
export const hairStyles: Record<Gender, HairStyle[]> = {
  male: [
    // Short
    {
      front:
        'M204.5,91Q193,72 205,53Q217,36 241,37Q266,33 274,53Q278,68 270,88|L266,77L262,67L253,71L246,64L236,70L229,62Q227,74 221,79L220,101L215,101L213.5,88Z',
      strands: 'M229,62Q233,48 250,44M246,64Q254,58 256,50M210,80Q206,64 216,52M220,78Q216,66 222,56',
      shine: 'M224,46Q236,40 252,41',
    },
    // Shaved
    {
      front: 'M206,90Q201,47 240,46Q275,47 270,85|L266,75Q262,66 252,66L238,68Q227,66 222,76L219.5,99L215,99L213.5,88Z',
      strands: 'M226,56v3M236,53v3M246,53v3M256,56v3M219,64v3M230,62v3M241,60v3M251,60v3M262,63v3M213,74v3M214,84v3',
      shine: '',
    },
    // Tousled
    {
      front:
        'M204.5,92L195,86L202,77L193,66L205,57L201,43L217,45L224,32L237,40L251,30L256,41L273,38L269,50L282,58L273,67L277,79L270,90|L266,79L260,85L256,71L248,81L241,70L233,82L227,71L221,83L220,102L215,101L213.5,88Z',
      strands: 'M233,80Q228,62 234,48M248,80Q246,62 252,48M260,84Q264,66 260,54M216,82Q208,70 214,56',
      shine: 'M222,44L228,38M249,40L254,36M268,46L271,43',
    },
    // Long
    {
      behind: { outline: 'M208,72Q186,112 191,152Q206,168 232,158L236,110Z', strands: FALLING },
      front:
        'M203,136Q188,108 195,76Q203,36 240,36Q275,37 276,74Q281,102 277,122|Q268,112 269,92Q266,72 250,60Q232,66 222,84Q216,102 218,122Q214,134 203,136Z',
      strands: 'M250,60Q222,56 206,88M250,60Q268,64 273,84M209,92Q201,112 207,130',
      shine: 'M212,56Q222,43 240,42',
    },
    // Swept back
    {
      front:
        'M204.5,91Q191,64 207,46Q226,33 252,34Q281,37 278,60Q276,74 270,88|L267,76Q264,64 250,62Q234,61 226,73Q221,84 220,101L215,101L213.5,88Z',
      strands: 'M226,73Q212,70 204,80M228,70Q228,54 254,46M244,62Q250,54 272,52M210,88v6M216,82v10',
      shine: 'M216,47Q230,38 250,40',
    },
    CURLY,
    // Bald
    {
      front: 'M208,98Q198,86 204,70Q211,64 217,72Q222,84 219.5,103L214,102L213,91Z',
      strands: 'M209,76q3,8 2,12',
      shine: '',
    },
  ],
  female: [
    // Tied
    {
      behind: {
        outline: 'M212,56Q172,50 164,102Q160,142 182,166Q180,128 202,104Q214,88 212,56Z',
        strands: 'M200,66Q176,80 174,126M208,74Q186,92 182,136',
        tie: 'M198,58L210,54L213,72L203,76Z',
      },
      front:
        'M204.5,91Q193,70 205,52Q217,35 241,36Q267,36 274,57Q276,72 270,88|Q269,72 257,60Q246,80 224,78Q220,88 221,100Q221,112 217,120Q215,104 213.5,88Z',
      strands: 'M257,60Q232,54 208,70M257,60Q240,44 216,50M222,78Q212,74 207,82',
      shine: 'M220,46Q232,40 250,42',
    },
    // Waves
    {
      behind: {
        outline: 'M200,72Q178,116 176,160Q172,190 190,206Q214,212 232,196H262Q292,204 296,172Q284,140 288,112Z',
        strands: FALLING,
      },
      front:
        'M191,186Q178,164 190,142Q182,120 192,102Q184,60 207,45Q221,34 241,34Q273,35 280,64Q287,84 280,104Q288,124 279,140|Q271,120 270,90Q264,70 249,56Q238,76 222,84Q214,104 220,124Q210,140 215,158Q208,180 191,186Z',
      strands: 'M249,56Q220,56 205,92M249,56Q268,64 274,88M203,100Q196,122 204,140Q196,156 200,172',
      shine: 'M209,56Q220,42 240,41',
    },
    // Down to the chin
    {
      behind: { outline: 'M204,92H274V130Q240,142 206,134Z' },
      front:
        'M211,138Q195,142 190,122Q183,84 198,56Q211,35 240,35Q271,36 280,62Q288,92 282,126Q279,134 271,129|Q274,104 268,82Q250,84 233,68Q225,82 220,94Q219,120 211,138Z',
      strands: 'M233,68Q236,50 256,44M233,68Q210,82 203,120M250,78Q264,66 266,52M277,86Q280,108 276,122',
      shine: 'M207,62Q214,44 234,41',
    },
    // Bun
    { ...BRAIDED, behind: { outline: 'M210,50Q206,34 192,36Q176,40 178,58Q182,74 198,72Q210,68 210,50Z' } },
    // Short
    {
      front:
        'M204.5,92Q191,74 202,54Q214,35 241,35Q269,34 276,58Q279,74 271,93|L267,82L262,88L257,76L246,88L243,76L229,86L226,78L221,90L218.5,110L215,101L213.5,88Z',
      strands: 'M257,76Q254,58 238,48M243,76Q238,60 224,54M226,78Q218,70 208,72',
      shine: 'M218,46Q230,39 248,41',
    },
    { ...BRAIDED, more: plait },
    {
      ...CURLY,
      behind: {
        outline: `M272,84${curls(12, '284,102 284,122 272,138')}L226,150${curls(12, '206,146 192,132 187,112 198,90')}Z`,
        strands: FALLING,
      },
    },
  ],
};

/**
 * Has to be painted before the head. It is darker than the front hair, which sets it back, and an
 * empty string for styles that have nothing behind.
 */
export const behindHead = ({ behind }: HairStyle, colour: string): string =>
  behind
    ? limb(behind.outline, darker(colour, 0.28), { inside: seam(behind.strands ?? '', 0.35) }) +
      (behind.tie ? limb(behind.tie, RIBBON, { contour: 4 }) : '')
    : '';

/**
 * The first path is the shadow of the hair: the same shape 5 lower and cut to the face, so that a
 * strip of it shows below the hairline once the hair lies on top. Further pieces such as the plait
 * come last and cover the rest.
 */
export const hair = ({ front, strands, shine, more }: HairStyle, colour: string): string =>
  onSkin(path(front.replace('|', ''), SKIN_SHADE, 'opacity=".3" transform="translate(0,5)"')) +
  limb(front, colour, { inside: seam(strands, 0.42, 2.6) + seam(shine, 0.75, 4, lighter(colour, 0.42)) }) +
  (more?.(colour) ?? '');

/** From here on hair comes out below a hat. */
const HAT_EDGE = 'M150,140Q172,92 204,74H274Q304,92 318,140';
/** The hair that shows below a hat. It ends in a contour where it is wider than the hat. */
export const underHat = (style: HairStyle, colour: string): string =>
  within(`${HAT_EDGE}V262H150Z`, hair(style, colour)) +
  within(style.front.replace('|', ''), seam(HAT_EDGE, 1, 9, CONTOUR));
