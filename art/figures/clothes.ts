import { circle, line, mix, path, rect } from '../draw/svg';
import { type Gender, trunk } from './body';
import { CONTOUR, darker, limb } from './limb';

/** Pieces of a garment: on the trunk or legs, over the left arm, over the right arm, behind the back. */
export interface Garment {
  front: string;
  left?: string;
  right?: string;
  behind?: string;
}

const fold = (d: string, width = 5) => line(d, '#000000', width, 'stroke-opacity=".32"');
const LONG_LEFT = 'M186,169Q158,180 154,222L146,302Q162,312 180,304L198,232Z';
const LONG_RIGHT = 'M287,165Q321,175 327,218L337,286Q318,278 297,290L284,222Z';
const SHORT_LEFT = 'M186,169Q158,180 154,222L151,250Q172,260 190,252L198,232Z';
const SHORT_RIGHT = 'M287,165Q321,175 327,218L330,240Q312,252 290,246L284,222Z';
const sleeves = (colour: string, long = true) => ({
  left: limb(long ? LONG_LEFT : SHORT_LEFT, colour, { top: 2, side: -16 }),
  right: limb(long ? LONG_RIGHT : SHORT_RIGHT, colour, { top: 2, side: -30 }),
});

export const shirt = (gender: Gender, colour: string): Garment => {
  const checks =
    [190, 212, 234, 256, 278, 300].map(x => `M${x},150V392`).join('') +
    [190, 222, 254, 286, 318, 350].map(y => `M160,${y}H320`).join('');
  const open = path('M222,150L240,182L258,150Z', darker(colour, 0.5)) + fold('M240,182V390', 4);
  return {
    front: limb(trunk(gender, 0.7, 372), colour, {
      side: -84,
      top: 2,
      inside: line(checks, darker(colour, 0.55), 4, 'opacity=".5"') + open,
    }),
    ...sleeves(colour, false),
  };
};

const collar = (colour: string) =>
  limb(
    'M214,150L226,146L241,172L232,186Q216,172 214,150ZM266,150L254,146L241,172L248,186Q264,172 266,150Z',
    darker(colour, 0.1),
    { contour: 4 },
  );
const lining = (colour: string, hem: number) =>
  path(`M222,150L240,176L258,150V${hem}H232Z`, colour) +
  path('M222,150L240,176L258,150V164L244,190H236Z', '#000000', 'opacity=".3"');

export const jacket = (gender: Gender, colour: string, inner = '#a08a60'): Garment => {
  const dark = darker(colour, 0.22);
  const pocket = `stroke="#000000" stroke-opacity=".35" stroke-width="4"`;
  const details =
    lining(inner, 400) +
    fold('M236,180V400') +
    path('M186,290H222V326H186ZM264,290H298V326H264Z', dark, pocket) +
    path('M264,198h30v24h-30z', dark);
  return {
    front: limb(trunk(gender, 0.7, 384), colour, { side: -84, top: 2, inside: details }) + collar(colour),
    ...sleeves(colour),
  };
};

/** A long coat with a belt, open below it. */
export const coat = (gender: Gender, colour: string, inner = '#6d3a2a'): Garment => {
  const dark = darker(colour, 0.3);
  const skirt = 'L324,500Q296,514 266,507L251,386L226,509Q190,516 156,500L174,360';
  const inside =
    lining(inner, 330) +
    fold('M232,180V320M260,180V320', 4) +
    fold('M200,372L184,500M288,372L302,500M266,345L274,400', 5) +
    path('M160,316H320V338H160Z', dark, 'stroke="#000000" stroke-opacity=".5" stroke-width="4"') +
    rect(232, 314, 24, 26, '#b59a5d', `stroke="${CONTOUR}" stroke-width="4"`);
  return {
    front: limb(trunk(gender, 0.9, 360, skirt), colour, { side: -90, top: 2, inside }) + collar(colour),
    ...sleeves(colour),
  };
};

export const vest = (gender: Gender, colour: string): Garment => {
  const d = `M192,166L214,158Q220,196 240,200Q262,196 266,156L286,164L290,236L300,340Q240,354 178,340L186,236Z`;
  const pouches = [184, 222, 262]
    .map(
      x =>
        path(`M${x},284h32v44h-32z`, darker(colour, 0.18), 'stroke="#000000" stroke-opacity=".45" stroke-width="4"') +
        path(`M${x},284h32v12h-32z`, mix(colour, '#ffffff', 0.12)),
    )
    .join('');
  return {
    front: limb(gender === 'male' ? d : d.replace('L290,236', 'L282,244').replace('L186,236', 'L194,244'), colour, {
      side: -66,
      top: 4,
      inside: fold('M180,226H300M180,262H300', 6) + pouches,
    }),
  };
};

export const trousers = (colour: string): Garment => {
  const dark = darker(colour);
  const near =
    path('M276,400L304,396L310,444L280,450Z', dark, 'stroke="#000000" stroke-opacity=".45" stroke-width="4"') +
    path(
      'M262,470L308,464L312,508L270,514Z',
      mix(colour, '#c8b98c', 0.22),
      'stroke="#000000" stroke-opacity=".45" stroke-width="4"',
    ) +
    fold('M268,566l44,-6');
  const belt =
    path('M182,352Q240,366 296,352V366Q240,382 182,366Z', '#2c241a', `stroke="${CONTOUR}" stroke-width="5"`) +
    rect(230, 354, 22, 20, '#b59a5d', `stroke="${CONTOUR}" stroke-width="4"`);
  return {
    front:
      limb('M184,356L240,358L230,474L212,622H160L166,486Z', dark, { inside: fold('M160,496l56,-10M166,560l44,4') }) +
      limb('M222,358L294,356L312,470L316,622H264L250,486Z', colour, { side: -34, inside: near }) +
      belt,
  };
};

export const boots = (colour: string): Garment => {
  const sole = line('M140,650H360', '#000000', 10, 'stroke-opacity=".5"');
  return {
    front:
      limb('M154,590H214V628Q224,640 222,657H148Z', darker(colour), { inside: sole }) +
      limb('M260,590H320V624Q346,632 346,657H258Z', colour, {
        top: 2,
        inside: sole + fold('M282,602h34M282,614h34', 4),
      }),
  };
};

export const backpack = (colour: string): Garment => {
  const strap = 'M196,160Q206,230 190,300M284,160Q280,220 290,286';
  return {
    behind:
      limb('M146,176Q140,160 160,156H212V330H152Q138,300 146,176Z', colour, {
        top: 4,
        inside: line('M136,232H216', '#000000', 7, 'stroke-opacity=".4"'),
      }) + limb('M142,142Q178,130 214,142V166H142Z', mix(colour, '#c8b98c', 0.35), { top: 3 }),
    front: line(strap, CONTOUR, 16) + line(strap, darker(colour, 0.15), 9),
  };
};

export const scarf = (colour: string): Garment => ({
  front:
    limb('M198,138Q238,160 278,136L288,162Q240,188 190,164Z', colour, {
      top: 3,
      inside: fold('M200,152Q240,172 282,150', 4),
    }) + limb('M200,160L224,170L216,232L194,226Z', colour, { side: -12 }),
});

/** Things for the head are drawn on it as `onHead` says. */
export const headwear = {
  cap: (c: string) =>
    limb('M198,72Q198,28 240,27Q280,30 280,70L306,76Q310,84 298,86L268,78Q232,70 198,80Z', c, { top: 3, side: -40 }),
  beanie: (c: string) =>
    limb('M197,78Q192,24 238,22Q286,24 280,78Q238,64 197,78Z', c, { top: 3, side: -40 }) +
    limb('M195,76Q238,58 282,76V90Q238,74 195,92Z', darker(c, 0.2)),
  helmet: (c: string) =>
    limb('M192,82Q186,22 240,20Q292,24 286,82Q240,66 192,82Z', c, { top: 4, side: -44 }) +
    circle(262, 46, 13, '#3d423a', `stroke="${CONTOUR}" stroke-width="5"`) +
    circle(264, 46, 7, '#ffe6a3') +
    line('M196,80Q208,116 226,138', CONTOUR, 4),
  hood: (c: string) =>
    limb('M192,147Q178,30 240,22Q300,30 288,140Q280,150 276,120Q284,58 244,54Q206,58 208,108Q208,138 214,150Z', c, {
      top: 4,
      side: -50,
    }),
};

export const goggles = (): string =>
  line('M200,86Q236,78 276,86', CONTOUR, 12) +
  line('M200,86Q236,78 276,86', '#5e452c', 6) +
  [232, 260]
    .map(
      x =>
        circle(x, 92, 12, '#c98a2b', `stroke="${CONTOUR}" stroke-width="5"`) +
        path(`M${x - 6},88l7,-4`, 'none', 'stroke="#ffe9c0" stroke-width="3"'),
    )
    .join('');

export const gasMask = (): string =>
  limb('M214,82Q240,74 272,82L276,112Q266,140 246,146Q222,140 212,114Z', '#3d423a') +
  [
    [230, 12],
    [260, 11],
  ]
    .map(
      ([x, r]) =>
        circle(x, 96, r, '#8fb0a6', `stroke="${CONTOUR}" stroke-width="5"`) + line(`M${x - 5},91l6,-3`, '#e9f4ec', 3),
    )
    .join('') +
  circle(248, 130, 15, '#5b6053', `stroke="${CONTOUR}" stroke-width="5"`) +
  circle(248, 130, 6, CONTOUR);
