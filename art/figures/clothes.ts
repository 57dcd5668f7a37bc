/*
 * Turns colours and, where the cut depends on it, the gender into SVG strings, keyed by the place
 * they take on the figure, such as `shirt`, `leftCoat` or `belt`. Garments are built from outlines
 * given to limb, with pockets, seams and patches as `inside`, which is cut to that outline;
 * whatever is appended after a limb lies uncut on top of it. Later strings paint over earlier
 * ones, so the order in a concatenation decides what hides what. Drawings for trunk and arms pass
 * through onBody, while legs, boots, packs and scarves do not.
 */
import { circle, path, rect, use } from '../draw/svg';
import { onBody } from './body';
import { CONTOUR, darker, inked, lighter, limb, patch, SKIN_SHADE, seam, strap } from './limb';
import type { Drawings, Gender } from './parts';

/** Each garment says what it draws at which places of a figure. */

/** The outline of clothes that cover the trunk. `below` leads from the right end of the hem to its left end. */
function trunk(gender: Gender, below = 'Q240,366 176,352'): string {
  // A larger number pulls the control points of both sides inwards: 5 puts them at x 182 and 296,
  // 24 at 201 and 277. The text of `below` is glued straight onto "305,352", so it has to begin
  // with a command letter, and the left side continues from wherever it ends.
  const waist = gender === 'male' ? 5 : 24;
  return (
    `M180,176Q204,164 221,155L240,170L258,155Q280,161 298,174L303,226Q${301 - waist},280 305,352` +
    `${below}Q${177 + waist},280 177,226Z`
  );
}

/**
 * Two flaps that meet at 240,172, just below the neckline of trunk. Callers append it after the
 * trunk's limb, so it covers the neckline and is not cut to it.
 */
const collar = (c: string) =>
  limb(
    'M213,152L224,146L240,172L230,192Q214,176 213,152ZM266,152L255,146L240,172L250,192Q266,176 266,152Z',
    lighter(c, 0.08),
    { contour: 3.5 },
  );

/**
 * Returns the sleeves without onBody; coat applies that. The cuffs lie near y 302 on the left and
 * 288 on the right, far below those of the shirt, which has its own outlines.
 */
const longSleeves = (c: string) => ({
  left: limb('M190,170Q160,176 153,212L143,252Q140,276 145,302|Q160,310 175,302Q177,278 184,258L203,214Z', c, {
    top: 2,
    side: -24,
    inside: seam('M146,254q16,8 34,2M150,262q12,4 22,2M144,292q16,6 32,0', 0.34),
  }),
  right: limb('M289,168Q321,174 330,209L343,245Q348,264 337,288|Q320,280 303,284Q307,264 301,251L283,218Z', c, {
    top: 2,
    side: -40,
    inside: seam('M340,252q-18,-2 -36,4M338,262q-12,-2 -20,2M304,276q16,-6 36,4', 0.34),
  }),
});

/** Rags, for figures without clothes. They disappear under other clothes. */
export function rags(gender: Gender): Drawings {
  const waist = gender === 'male' ? 0 : 24;
  const colour = gender === 'male' ? '#b0a27a' : '#8fa08a';
  // The sides bend like those of trunk, but the neck is cut lower and the hem runs in a zigzag
  // from 305,340 back to 176,354.
  const outline =
    `M188,172L214,158Q218,194 240,198Q260,194 264,158L288,168Q292,214 302,232Q${298 - waist},280 305,340` +
    `L292,356L280,344L266,362L250,350L236,364L220,350L206,360L192,346L176,354Q${180 + waist},280 178,232Q188,214 188,172Z`;
  // A patch with its stitches, worn folds and a dark hole, in that order. The third seam repeats
  // the neckline of `outline`, so the two have to change together.
  const mended =
    patch('M258,262L288,258L291,292L262,295Z', '#8a4a34') +
    seam('M254,268h8M255,284h8M286,266h8M287,284h8', 0.6, 2.6) +
    seam('M190,316Q214,326 230,318M196,250Q208,256 220,252M214,158Q218,194 240,198Q260,194 264,158', 0.3) +
    path('M206,288l14,5l-3,10l10,7l-16,2l-7,-9z', '#000000', 'opacity=".32"') +
    (gender === 'male' ? '' : seam('M198,246Q216,262 238,248Q258,262 284,244', 0.3));
  // Takes the same key as a real shirt, so one set of drawings holds either rags or a shirt there.
  return { shirt: onBody(gender, limb(outline, colour, { top: 2, side: -84, inside: mended })) };
}
/**
 * The twist marks leave a gap between x 222 and 256, where the loose end hangs down over the rope.
 * It uses the same `belt` key as the belt that comes with trousers.
 */
export const rope = (gender: Gender): Drawings => ({
  belt: onBody(
    gender,
    patch('M177,330Q240,350 304,330V341Q240,361 177,341Z', '#c2a670') +
      seam('M190,336l5,8M206,340l5,8M222,343l5,7M256,343l5,7M272,340l5,8M288,336l5,8', 0.5, 2.4) +
      patch('M236,340Q228,364 230,384L238,386Q240,364 246,346Z', '#c2a670'),
  ),
});

export function shirt(gender: Gender, colour: string): Drawings {
  // The broad lines skip x 240, which is left to the button seam. The thin light ones run midway
  // between broad ones: 204 between 192 and 216, 201 between 186 and 216. They reach beyond the
  // shirt on purpose, as limb cuts them off.
  const squares =
    seam(
      'M192,150V372M216,150V372M264,150V372M288,150V372M160,186H320M160,216H320M160,246H320M160,276H320M160,306H320M160,336H320',
      0.3,
      7,
    ) + seam('M204,150V372M276,150V372M160,201H320M160,261H320M160,321H320', 0.5, 2.4, '#ffe9c0');
  // One pattern serves both sleeves. The first four strokes cross the left sleeve and the last
  // three the right one; the outline of a sleeve cuts away the strokes meant for the other.
  const sleeveSquares = seam(
    'M120,190L220,214M120,216L220,240M164,160L150,250M184,160L172,250M276,190L350,180M276,216L350,204M306,160L316,250',
    0.3,
    6,
  );
  // The squares come first, so that the shaded throat, the button seam at x 240 and the buttons
  // beside it lie on top of them.
  const front = limb(trunk(gender), colour, {
    top: 2,
    side: -84,
    inside:
      squares +
      path('M221,150L240,184L258,150Z', SKIN_SHADE, 'opacity=".6"') +
      seam('M240,176V360', 0.6) +
      [206, 238, 270, 302, 332].map(y => circle(247, y, 2.4, '#f0e2bd')).join(''),
  });
  return {
    shirt: onBody(gender, front + collar(colour)),
    leftShirt: onBody(
      gender,
      limb('M190,170Q160,176 153,212L147,240|Q168,252 189,246L203,214Z', colour, {
        top: 2,
        side: -20,
        inside: sleeveSquares,
      }),
    ),
    rightShirt: onBody(
      gender,
      limb('M289,168Q321,174 330,209L339,234|Q318,248 294,244L283,218Z', colour, {
        top: 2,
        side: -36,
        inside: sleeveSquares,
      }),
    ),
  };
}

/** A coat, open at the front, over something of another colour. A long one reaches the knees. */
export function coat(gender: Gender, colour: string, under: string, long = false): Drawings {
  const pocket = darker(colour, 0.2);
  // Continues trunk from its right hem at 305,352: down to the knees, up into a slit that ends at
  // 252,388, down again and back to 174,352, where the left side takes over.
  const skirts = 'L324,484Q296,498 268,490L252,388L226,492Q190,498 156,484L174,352';
  // The cloth below goes first, then the shade of the throat over it. Pocket flaps follow the
  // pockets they cover. The last two folds start at y 372, lower than the short hem, so they show
  // on a long coat and are cut away on a short one.
  const details =
    path('M221,150L240,172L258,150V350H232Z', under) +
    path('M216,150H262L250,196H232Z', SKIN_SHADE, 'opacity=".3"') +
    seam('M232,190V346M250,196V346', 0.5) +
    patch('M184,282H220V316H184ZM264,282H300V316H264Z', pocket) +
    patch('M182,278H222V292H182ZM262,278H302V292H262Z', lighter(colour, 0.1)) +
    patch('M262,204h30v20h-30z', pocket) +
    seam('M188,250Q204,258 224,250M190,338q14,4 28,2M198,372L184,488M290,372L304,488', 0.3);
  const { left, right } = longSleeves(colour);
  return {
    coat: onBody(
      gender,
      limb(long ? trunk(gender, skirts) : trunk(gender), colour, { top: 2, side: -84, inside: details }) +
        collar(colour),
    ),
    leftCoat: onBody(gender, left),
    rightCoat: onBody(gender, right),
  };
}

/** The tracksuit of a school: two white stripes down each sleeve. */
export function tracksuit(gender: Gender, colour: string): Drawings {
  const white = '#e4e0d2';
  // The sleeves are taken out of the coat to get stripes added; `front` keeps what is left, which
  // is the trunk with its collar.
  const { leftCoat, rightCoat, ...front } = coat(gender, colour, white);
  // Stripes are appended behind a finished sleeve, so nothing cuts them: their lines have to stay
  // within the outlines of longSleeves. They need the same onBody as the sleeves to land on them.
  const stripes = (d: string) => onBody(gender, seam(d, 0.95, 4, white));
  return {
    ...front,
    leftCoat: leftCoat + stripes('M172,186Q160,214 156,240L154,284M180,190Q170,216 166,240L163,284'),
    rightCoat: rightCoat + stripes('M310,186Q320,212 328,240L334,270M302,188Q312,214 319,240L324,270'),
  };
}

/** Armour made of a road sign and old tyres. */
export function armour(gender: Gender, steel = '#8d979a'): Drawings {
  const waist = gender === 'male' ? 0 : 22;
  // Diagonal warning bands, drawn longer than the plate is wide and trimmed by its outline.
  const stripes = path(
    'M180,262L236,206H262L180,290ZM180,322L296,204V232L208,322ZM250,322L298,272V300L276,322Z',
    '#e0a020',
    'opacity=".92"',
  );
  const screws = [
    [202, 192],
    [280, 190],
    [196, 302],
    [284, 302],
  ]
    .map(([x, y]) => circle(x, y, 4, '#d9d8cc', inked(2.4)))
    .join('');
  // Bands, scratches and screws are stacked in this order, so the screws stay whole where a band
  // passes below them. The sides bend inwards by `waist` as in trunk.
  const plate = limb(
    `M194,176L214,182Q240,196 264,182L287,174L294,232Q${294 - waist},270 295,306L282,320H198L182,306Q${184 + waist},270 186,232Z`,
    steel,
    { top: 3, side: -70, inside: stripes + seam('M190,300l14,-6M262,216l18,10M224,300l10,6', 0.35) + screws },
  );
  // The dark tread goes below the light shine; both are cut to the outline of the pad.
  const tyre = (outline: string, tread: string, shine: string) =>
    limb(outline, '#3a3632', { contour: 5, inside: seam(tread, 0.9) + seam(shine, 0.5, 3, '#cabdad') });
  return {
    vest: onBody(gender, plate + strap('M204,162L200,184M276,160L282,182', '#6a4a2c', 9)),
    leftPad: onBody(
      gender,
      tyre(
        'M196,164Q160,166 150,206L152,226Q176,232 196,220Z',
        'M154,206Q176,214 198,202M160,190Q180,198 198,188M172,176Q186,182 197,178',
        'M160,184Q170,172 190,170',
      ),
    ),
    rightPad: onBody(
      gender,
      tyre(
        'M284,162Q320,164 332,204L331,224Q306,230 288,218Z',
        'M286,200Q308,212 332,204M286,186Q306,196 325,188M285,174Q300,180 314,174',
        'M290,170Q308,170 320,184',
      ),
    ),
  };
}

/**
 * The legs overlap between x 224 and 240. trousers paints this one first and darker, so the near
 * leg hides its inner edge. Both reach to about y 600, past the top of the boots at 584, which
 * leaves no gap at the ankle.
 */
const FAR_LEG =
  'M180,338L240,340L237,404Q229,450 222,488Q226,550 221,600Q192,612 161,600Q158,548 168,490Q168,420 180,338Z';
const NEAR_LEG =
  'M224,338L302,338Q313,396 311,440Q308,470 314,500Q324,556 322,602Q292,614 262,602Q262,552 258,506Q252,440 240,398Z';

export function trousers(gender: Gender, colour: string): Drawings {
  // A pouch on the near leg, with a lighter flap painted over its upper end.
  const pocket =
    patch('M280,398L309,394L313,440L284,444Z', darker(colour, 0.14)) +
    patch('M278,394L310,390L311,404L279,408Z', lighter(colour, 0.1));
  // The small dark patch has the colour of the band, so it looks like the opening of the buckle.
  // The belt also covers the straight upper edges of the legs at y 338.
  const belt =
    patch('M177,334Q240,352 304,334V350Q240,368 177,350Z', '#33281d', 4) +
    patch('M231,343H253V362H231Z', '#d0ab5c') +
    patch('M238,349H246V356H238Z', '#33281d', 2);
  return {
    trousers:
      limb(FAR_LEG, darker(colour, 0.28), {
        inside: seam('M176,500q22,8 48,-2M174,512q20,6 38,2M172,596q22,6 44,0', 0.34),
      }) +
      limb(NEAR_LEG, colour, {
        side: -42,
        inside: pocket + seam('M264,506q24,8 50,-4M268,518q18,4 32,0M268,598q24,6 48,-2M246,384Q268,378 276,360', 0.34),
      }),
    belt: onBody(gender, belt),
  };
}

export function boots(colour: string): Drawings {
  // A dark strip from y 647 to 659, wider than the boot: for 160 it spans x 150 to 260, while the
  // boot spans about 158 to 246. The outline trims the rest.
  const sole = (x: number) => rect(x - 10, 647, 110, 12, '#0a0705', 'opacity=".55"');
  return {
    boots:
      limb('M165,584H219V620Q230,630 240,640Q246,650 242,657H160Q158,640 166,618Z', darker(colour, 0.28), {
        inside: sole(160) + seam('M166,598H218M200,618l14,-6M204,628l16,-6', 0.45),
      }) +
      limb('M265,584H320V618Q334,628 346,638Q354,648 350,657H262Q258,638 266,616Z', colour, {
        top: 2,
        side: -44,
        inside: sole(260) + seam('M264,598H322M302,614l14,-6M306,624l16,-6M312,633l16,-6', 0.5),
      }),
  };
}

/**
 * Shared by both kinds of pack and returned under a key of its own, apart from the pack itself.
 */
const straps = (gender: Gender, colour: string) =>
  onBody(gender, strap('M200,166Q208,226 196,300M284,165Q280,220 288,290', darker(colour, 0.1), 9));

/**
 * The lid is painted over the top of the bag. The bag ends at x 214, past the line at 210 where
 * dressIcons mirrors packs, so the two halves of an icon overlap instead of leaving a gap: 214 is
 * mirrored to 206.
 */
export const backpack = (gender: Gender, colour: string): Drawings => ({
  pack:
    limb('M148,190Q142,166 162,164H214V326H154Q140,300 148,190Z', colour, {
      top: 3,
      inside: seam('M138,240H216M172,240V262', 0.45, 5),
    }) +
    limb('M142,148Q178,136 216,148V172H142Z', lighter(colour, 0.3), {
      top: 2,
      inside: seam('M160,144v26M196,144v26', 0.4, 5),
    }),
  straps: straps(gender, colour),
});

/** A trader's tall frame with all wares, and a lamp on a pole. */
export function wares(gender: Gender, colour: string): Drawings {
  // The pole comes first, then the glow, then the hook, housing, glass and flame, so the glow does
  // not wash out the lamp itself.
  const lamp =
    strap('M158,190L122,50L92,58', '#a5693a', 5, 7) +
    circle(92, 92, 64, use('lamp')) +
    seam('M92,58V72', 1, 4, CONTOUR) +
    limb('M80,72H104L108,80V106L102,114H82L76,106V80Z', '#4c4a42', { contour: 5 }) +
    path('M82,82H102V104H82Z', '#ffd87e') +
    path('M88,102Q84,92 92,84Q100,92 96,102Z', '#fff6d8');
  const frame = limb('M134,120Q130,100 152,98H220V330H148Q124,300 134,120Z', colour, {
    top: 3,
    inside: seam('M128,176H220M128,250H220M164,98V330', 0.45, 5) + patch('M138,262H166V312H138Z', darker(colour, 0.2)),
  });
  // The ring at the left end is made of two half arcs, because a single SVG arc that ends where it
  // starts draws nothing.
  const bedroll = limb('M118,88Q114,66 134,64H206Q222,66 222,84Q222,104 206,104H134Q120,104 118,88Z', '#8f4a34', {
    top: 2,
    inside: seam('M150,60V108M192,60V108', 0.5, 6) + seam('M123,84a9,9 0 1 0 18,0a9,9 0 1 0 -18,0', 0.45),
  });
  const pan =
    seam('M128,196L120,226', 1, 9, CONTOUR) +
    circle(118, 246, 23, '#4a4f50', inked(6)) +
    circle(118, 246, 14, '#363b3c') +
    seam('M104,238q4,-9 13,-9', 0.5, 3, '#ffffff');
  // The lamp goes first so that the frame hides the foot of its pole at 158,190. The bedroll then
  // covers the frame's upper edge, and the pan hangs in front of its side.
  return { pack: lamp + frame + bedroll + pan, straps: straps(gender, colour) };
}

/**
 * The loose end is a second limb, painted over the wrapped part so that it seems to come out from
 * it.
 */
export const scarf = (c: string): Drawings => ({
  scarf:
    limb('M205,140Q238,160 272,138L284,160Q242,186 196,164Z', c, {
      top: 2,
      inside: seam('M204,154Q240,172 278,150M222,160l-4,12M256,158l4,12', 0.34),
    }) +
    limb('M204,164L226,172L220,226L212,220L205,230L196,222Z', c, {
      contour: 5,
      side: -10,
      inside: seam('M212,176l-3,38', 0.3),
    }),
});
