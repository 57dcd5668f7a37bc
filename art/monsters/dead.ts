/*
 * Draws whole figures as layered SVG strings, with no state between calls. Smaller parts such as
 * `claw`, `shoe` and `dead` are drawn around their own origin, then moved, turned and sized by
 * `put`. Each figure hands a list to `pile`, where later entries cover earlier ones: mostly
 * shadow, far arm, legs, trunk, head, near arm. Joints rely on that overlap, so moving an entry
 * can expose a raw limb end. `zombie` stands apart: it draws its own face, hands and feet in the
 * figure's coordinates.
 */
import { circle, ellipse, group, path } from '../draw/svg';
import { CONTOUR, darker, inked, limb, patch, seam, strap } from '../figures/limb';
import { along, BONE, boil, eye, pile, put, shadow, soft, tube, WOUND } from './shapes';

/** The dead: grey green, arms out, pale eyes. All of them look to the right. */

const claw = (c: string) =>
  limb('M0,-12L6,-36Q13,-44 18,-34L20,-10Z', darker(c, 0.12), { contour: 4.5 }) +
  limb(
    'M-10,-13Q8,-17 22,-17L46,-29Q55,-30 53,-22L34,-9L63,-12Q71,-9 65,-3L37,1L60,9Q66,15 57,17L32,12L45,26Q46,34 37,31L17,16Q4,17 -10,13Z',
    c,
    {
      contour: 4.5,
      inside:
        path(
          'M47,-30l10,3l-5,7l-7,-4zM59,-13l12,4l-7,7l-6,-4zM54,8l12,5l-8,5l-6,-4zM38,24l9,5l-5,6l-8,-4z',
          '#3a3226',
        ) + seam('M14,-10l10,-2M16,0h10M14,9l9,3', 0.4, 2.6),
    },
  ) +
  path('M-17,-9.6L-4,-10.4V11L-17,10Z', c);
/**
 * The origin is near the ankle and the sole lies at y = 6, so a standing figure puts it at y 651
 * and touches the ground at about 657. The dark sole strip is drawn wider than the shoe and counts
 * on `limb` to cut `inside` off at the outline.
 */
const shoe = (c: string) =>
  limb('M-28,-48H24Q24,-28 42,-17Q56,-9 54,6H-30Q-33,-24 -28,-48Z', c, {
    top: 2,
    side: -40,
    inside: path('M-40,-3H70V14H-40Z', '#0a0705', 'opacity=".55"') + seam('M10,-30l14,-5M14,-21l15,-5', 0.5),
  });
/**
 * Shares its origin and its ground level of y = 6 with `shoe`, so the two can be swapped at the
 * same `put`. The three short seams part the toes.
 */
const bare = (c: string) =>
  limb('M-22,-46H20Q20,-26 40,-15Q55,-7 52,6H-25Q-28,-22 -22,-46Z', c, {
    side: -36,
    inside: seam('M26,6v-9M36,6v-9M45,5v-7', 0.6, 2.6),
  });
/**
 * Runs from the shoulders at x1,y1 to the head at x2,y2 and narrows from 46 to 38. Callers list it
 * before the trunk and the head, which cover its two ends. The creases follow the same line: from
 * 238,190 to 266,154 the first goes from 234,186 to 260,160.
 */
const neck = (x1: number, y1: number, x2: number, y2: number, c: string) =>
  along(`${x1},${y1},46 ${x2},${y2},38`, darker(c), {
    contour: 5,
    inside: seam(`M${x1 - 4},${y1 - 4}L${x2 - 6},${y2 + 6}M${x1 + 10},${y1 - 4}L${x2 + 6},${y2 + 6}`, 0.4),
  });

/**
 * Hair styles by name, drawn in the coordinates of the head that `dead` builds. The type of its
 * `hair` option comes from these keys, so a new style added here can be chosen at once. Each one
 * takes the hair colour and returns markup.
 */
const tufts = {
  // The default style. It rises to about y -56 while the skull ends at -47, so it covers the
  // crown's outline.
  comb: (c: string) =>
    limb(
      soft('-31,0! -38,-24 -28,-46 -6,-56 18,-54 34,-40! 14,-42 24,-30! 2,-36 8,-24! -12,-30 -16,-14! -22,-20 -23,4!'),
      c,
      { contour: 5, inside: seam('M-24,-34Q-10,-48 12,-46M-28,-16Q-26,-28 -18,-34', 0.4, 2.6) },
    ),
  // Spikes reach up to y -72, some 25 above the skull, so a figure with this hair needs more room
  // over its head.
  wild: (c: string) =>
    limb(
      soft(
        '-30,4! -50,-6! -36,-18! -56,-34! -34,-38! -40,-62! -14,-52! -4,-72! 10,-52! 32,-60! 30,-38! 18,-32! 8,-40! 0,-28! -10,-36! -16,-12! -24,6!',
      ),
      c,
      { contour: 5 },
    ),
  // Covers only the back of the head. The two loose strands on the crown are drawn in `CONTOUR`,
  // so `hairColour` does not change them.
  patch: (c: string) =>
    limb(soft('-30,2! -39,-14 -32,-34 -18,-42! -22,-28 -14,-18! -24,-10 -22,6!'), c, { contour: 4.5 }) +
    seam('M-2,-47q4,-12 12,-14M8,-47q6,-10 14,-9', 1, 4, CONTOUR),
  // Returns an empty string, so `dead` can call any style without a special case. `armoured` uses
  // it because a helmet takes the place of hair.
  none: () => '',
};

/** A face with its middle at 0, 0. `jaw` opens the mouth, `fury` tilts the brows. */
export function dead(
  skin: string,
  { hair = 'comb' as keyof typeof tufts, hairColour = '#2f2a24', jaw = 0, fury = 1, wound = true } = {},
): string {
  // Moves a point down by `jaw`. It is applied only to points of the lower face, so eyes, nose and
  // upper teeth stay put while the chin drops: with `jaw` 13 the chin goes from y 52 to 65.
  const open = (y: number) => y + jaw;
  // Reaches in to x -26, past the skull's edge at about -30, so the skull painted after it hides
  // the seam between them.
  const ear = limb(soft('-27,-4 -35,-11 -39,1 -35,14 -26,12'), darker(skin, 0.3), { contour: 5 });
  // Built every time but used only when `wound` is set. It goes into the skull's `inside`, and so
  // lies below the hair.
  const scalp =
    path('M4,-40q14,-6 22,4l-4,11l-15,2z', WOUND, 'opacity=".85"') + seam('M8,-34l12,7M13,-38l10,7', 0.9, 2.6, BONE);
  // The shadow's lower edge moves with the jaw and stays 10 below the chin, so an open mouth does
  // not leave a lit strip under it. The second shape, a hollow in the cheek, does not move.
  const shade =
    path(
      soft(`-44,-50! -8,-50 -20,-24 -14,-2 -20,14 -6,34 4,${open(62)}! -44,${open(62)}!`),
      '#101c1a',
      'opacity=".32"',
    ) + path(soft('-12,14 -2,20 -8,36 -16,30'), '#101c1a', 'opacity=".35"');
  // The rear corner of the jaw moves only 0.6 as far as the chin, so the jaw seems to swing on a
  // hinge instead of sliding down. With `jaw` 13 that corner drops 7.8, from y 38 to 45.8.
  const skull = soft(
    `-30,-8 -30,-30 -14,-46 10,-47 28,-35 32,-14 30,2 36,12 32,24 31,${open(38)} 20,${open(53)} 0,${open(52)} -14,${38 + jaw * 0.6} -25,20`,
  );
  // Dark opening first, then tongue, then teeth. The upper row is fixed and the lower row is
  // shifted by the whole `jaw`, so the gap between their tips grows from 5 to 18 when `jaw` is 13.
  // The opening's lower edge takes the same shift and keeps the lower teeth inside it.
  const mouth =
    patch(soft(`-6,22 12,18 31,20 30,${open(34)} 20,${open(45)} 3,${open(43)}`), '#2c0d0c', 3.4) +
    path(soft(`4,${open(38)} 14,${open(32)} 24,${open(36)} 19,${open(43)} 6,${open(42)}`), '#8f3a36') +
    path('M-5,22L-1,30L4,20.5L9,29L14,19L19,28L23,19.4L27,27L30,20.4Q12,17 -5,22Z', BONE) +
    group(`translate(0,${jaw})`, path('M3,43L6,35L10,44L15,37L19,45L24,36L27,40L20,46Z', BONE));
  // A larger y is lower on the picture. With `fury` 1 the left brow runs from -14 at the outside
  // to -7 at the nose, an angry slant. With -0.8 it runs from -5 to -14.2, which lifts the inner
  // ends and makes the face look weary. Near 0 the brows are almost level.
  const brows = `M-19,${-9 - 5 * fury}L3,${-11 + 4 * fury}M14,${-11 + 4 * fury}L31,${-10 - 4 * fury}`;
  // Brows come after the eyes because at high `fury` they cut across them. Hair is last so that it
  // covers the edge of the skull and the top of the ear.
  return pile(
    ear,
    limb(skull, skin, { inside: shade + (wound ? scalp : '') }),
    mouth,
    eye(-6, 0, 11.5, 10.5) + eye(21, 0, 9.5, 10.5),
    seam(brows, 1, 6.5, darker(skin, 0.3)),
    path('M9,7l5,-3l4,10l-4,2l-3,-3l-3,2z', '#171c16'),
    tufts[hair](hairColour),
  );
}

/** One of the dead from an office. */
export function walker(): string {
  // Colours are taken by position, so keep both sides in the same order. Holes in the clothes are
  // patches of `skin`, and follow when that colour changes.
  const [skin, shirt, trousers] = ['#93a67c', '#b4ad8e', '#47525c'];
  // Darkens the limbs on the far side so that they recede. Forearm and claw must get the same
  // colour, because `claw` ends in a strip without a contour that blends the wrist into the arm.
  const far = darker(skin, 0.28);
  // The near sleeve is listed after the bare arm and hides where it starts at the shoulder. The
  // tie lies over the shirt but under the head, so the chin covers its knot if they meet. Shoes
  // follow their trouser legs and cover the ends.
  return pile(
    shadow(),
    // Far arm
    along('290,214,46 330,276,38', darker(shirt, 0.3)),
    along('322,262,32 342,300,30 348,344,25', far, { contour: 5 }),
    put(349, 346, 78, claw(far), 0.95),
    // Legs
    along('212,352,66 198,470,52 172,600,46', darker(trousers, 0.32), {
      inside: seam('M174,486q22,8 46,0M160,566q20,6 42,2', 0.34),
    }),
    put(174, 651, 0, bare(far)),
    along('262,350,74 288,470,58 282,608,50', trousers, {
      side: -42,
      inside:
        patch('M262,476l20,-12l12,9l18,-10l2,22l-16,14l-16,-9l-20,9z', skin) +
        seam('M262,560q22,6 46,-4M250,384q16,-4 24,-18', 0.34),
    }),
    put(284, 651, 0, shoe('#4a382b')),
    // Trunk
    neck(238, 190, 266, 154, skin),
    limb(
      soft(
        '182,206 204,170 256,164 292,192 302,262 298,330 304,374! 282,360! 268,388! 246,364! 226,392! 208,366! 182,384! 176,330 168,262',
      ),
      shirt,
      {
        top: 3,
        side: -76,
        inside:
          path('M250,160L272,176L286,214L270,232L256,196Z', darker(skin, 0.12)) +
          patch('M206,300l26,8l-4,26l20,18l-32,-2l-16,14l2,-32z', skin) +
          seam('M210,316q12,6 20,4M208,330q12,6 22,3', 1, 4, BONE) +
          seam('M190,250q10,40 6,76M286,290q-6,30 2,52M236,180Q246,230 240,290', 0.3) +
          path('M272,292q12,14 4,34q-12,6 -14,-10q0,-16 10,-24z', WOUND, 'opacity=".6"'),
      },
    ),
    // Tie and head
    limb('M254,186L276,184L272,204L284,300L268,322L250,300L260,204Z', '#8f2f26', {
      contour: 4.5,
      inside: seam('M262,226l16,10M260,250l20,12M258,276l20,12', 0.35, 5),
    }),
    put(276, 116, 14, dead(skin, { fury: -0.3 })),
    // Near arm
    along('270,266,40 336,272,32 392,254,27', skin, {
      contour: 5,
      top: 2,
      inside: path('M336,262q16,-4 24,5l-8,7l-15,-2z', WOUND, 'opacity=".85"'),
    }),
    put(394, 253, -12, claw(skin)),
    limb(soft('176,214 196,178 230,188 262,232 306,250! 296,264! 316,272! 298,284! 308,302! 256,296 204,256'), shirt, {
      top: 3,
      side: -18,
      inside: seam('M238,238l22,-10M262,286q12,-16 8,-40M284,290q6,-14 4,-30', 0.35),
    }),
  );
}

/** One of the dead in sports clothes, who runs at everybody. */
export function runner(): string {
  // The fourth colour is the stripe, used on the trousers, the jacket and the near sleeve.
  const [skin, jacket, trousers, stripe] = ['#a3a084', '#b0552c', '#3d4348', '#dccfa6'];
  const far = darker(skin, 0.28);
  // The near arm swings back to the left, so its claw is turned by 208 degrees. That alone would
  // put the thumb underneath, and `scale(1,-1)` brings it back on top. Both shoes are listed
  // before their legs here, so the trousers fall over the ankles. The rear shoe is turned by 66
  // degrees to suit a foot that has left the ground.
  return pile(
    shadow(180, 250),
    // Far arm
    along('310,250,48 376,262,40 396,254,38', darker(jacket, 0.32)),
    along('388,256,32 430,226,28 456,190,24', far, { contour: 5 }),
    put(457, 188, -48, claw(far), 0.95),
    // Legs
    put(66, 552, 66, shoe('#5d5a50'), 0.95),
    along('214,402,72 182,500,58 150,540,52 74,546,42', darker(trousers, 0.3), {
      inside: seam('M160,506q14,16 14,40', 0.4),
    }),
    put(316, 651, 0, shoe('#8b8672')),
    along('226,404,80 300,446,66 336,482,60 324,560,48 314,612,44', trousers, {
      side: -30,
      inside:
        seam('M214,396L318,444L352,490L332,612', 0.9, 6, stripe) + seam('M300,486q20,-2 34,-14M302,506q16,4 26,0', 0.4),
    }),
    // Trunk
    neck(300, 226, 334, 196, skin),
    limb(
      soft(
        '164,410! 176,340 208,262 254,208 306,204 334,238 318,302 282,362 268,424! 246,418! 236,440! 212,420! 196,436!',
      ),
      jacket,
      {
        top: 3,
        side: -64,
        inside:
          seam('M292,212Q270,300 222,424', 0.55, 4) +
          seam('M316,230Q300,310 258,410', 0.8, 7, stripe) +
          patch('M198,318l24,-4l2,24l18,12l-28,4l-10,18l-10,-28z', skin) +
          seam('M204,330q10,4 18,1M204,344q10,4 18,1', 1, 4, BONE),
      },
    ),
    limb(soft('232,240 240,196 278,184 300,208 276,222 262,250'), darker(jacket, 0.15), { contour: 5, top: 2 }),
    // Head
    put(350, 160, 16, dead(skin, { hair: 'wild', hairColour: '#54301c', jaw: 13, fury: 1.5 })),
    // Near arm
    along('216,308,40 150,332,32 108,304,27', skin, { contour: 5, top: 2 }),
    put(106, 302, 208, group('scale(1,-1)', claw(skin))),
    limb(soft('246,232 276,218 304,240 292,282 254,330 222,360! 212,340! 194,344! 194,322! 176,312! 206,278'), jacket, {
      top: 3,
      side: -24,
      inside: seam('M286,230Q262,280 200,334', 0.8, 7, stripe) + seam('M226,300q14,4 24,20', 0.35),
    }),
  );
}

/**
 * Makes its bulk from one wide skin-coloured limb. The shirt is only a shape in that limb's
 * `inside`, with a ragged lower edge between y 306 and 352, so the belly below it shows bare. The
 * near sleeve is made in the same way. Hands, feet and head are enlarged by 1.05 to 1.15 to match
 * the body.
 */
export function bloated(): string {
  const [skin, shirt, trousers] = ['#9bab6e', '#cbbd8b', '#5b4a3c'];
  const far = darker(skin, 0.28);
  // Boils sit directly after the surface they grow on: five after the belly, one after the near
  // arm. Listed any earlier, they would be painted over. The two drips come after the head because
  // they start at its mouth.
  return pile(
    shadow(210, 244),
    // Far arm
    along('330,250,70 392,292,50 424,300,40', far),
    put(428, 300, 8, claw(far), 1.05),
    // Legs
    along('186,470,100 178,560,78 172,612,66', darker(trousers, 0.3), { inside: seam('M150,560q30,10 56,0', 0.4) }),
    put(172, 651, 0, bare(far), 1.1),
    along('300,470,110 312,560,84 308,612,68', trousers, {
      side: -40,
      inside: seam('M280,556q34,10 62,-2', 0.4) + patch('M316,500l30,-8l4,32l-30,6z', '#8a6a3a'),
    }),
    put(308, 651, 0, shoe('#43352a'), 1.15),
    // Belly
    limb(soft('152,244 196,172 262,156 330,184 380,270 402,372 366,464 268,506 166,488 108,404 112,306'), skin, {
      top: 5,
      side: -120,
      inside:
        path(
          soft(
            '90,130! 410,130! 420,316! 372,330! 352,306! 322,344! 290,312! 256,350! 222,318! 186,352! 150,320! 90,340!',
          ),
          shirt,
          inked(5),
        ) +
        path('M90,130H180Q160,240 150,340H90Z', '#000000', 'opacity=".22"') +
        seam('M262,400q-26,10 -40,34M330,392q24,14 30,40M286,366v24M176,392q-14,12 -16,34', 0.3) +
        ellipse(312, 436, 9, 12, '#3a4424') +
        path('M150,470Q270,530 380,452V520H150Z', '#000000', 'opacity=".25"') +
        seam('M236,206q6,30 -4,66M316,206q14,26 10,60', 0.3),
    }),
    boil(236, 396, 15),
    boil(262, 424, 9),
    boil(362, 372, 12),
    boil(166, 440, 11),
    boil(346, 412, 7),
    // Head
    limb(soft('232,178 250,140 304,132 338,160 326,196 280,206'), darker(skin, 0.12), {
      contour: 5,
      inside: seam('M248,182q34,14 74,0', 0.4),
    }),
    put(292, 112, 6, dead(skin, { hair: 'patch', hairColour: '#3a3026', fury: -0.8, jaw: 4 }), 1.06),
    path('M300,160q6,18 2,34q-5,6 -8,-2q0,-16 -2,-30zM318,158q4,10 2,18q-4,3 -6,-2z', '#c9cf62', inked(2.4)),
    // Near arm
    along('176,234,84 200,318,70 262,350,54 330,344,42', skin, {
      top: 3,
      side: -30,
      inside:
        path('M100,160H260L244,276L228,262L214,290L194,270L176,298L158,276L120,300Z', shirt, inked(5)) +
        seam('M212,330q16,-6 22,-22M290,330l4,30', 0.35),
    }),
    boil(246, 346, 8),
    put(336, 343, -6, claw(skin), 1.12),
  );
}

/** One of the dead from the police, in armour. */
export function armoured(): string {
  // `cloth` colours the helmet as well as the clothes, `steel` only the breastplate, and `pad` the
  // guards on knee, elbow and shoulder.
  const [skin, cloth, steel, pad] = ['#8c9c86', '#39444d', '#76838a', '#2b2f31'];
  // Used here only for the hand on the shield, since the far arm is fully sleeved.
  const far = darker(skin, 0.28);
  // The far claw is listed after the shield, not with its arm, so that the fingers lie over the
  // shield while the arm stays behind it. Helmet and visor are joined to the face within one
  // `put`, so they use its coordinates and tilt with it. On the near arm the order is skin,
  // sleeve, then pads, each hiding the edge of the one before.
  return pile(
    shadow(200, 250),
    // Far arm
    along('300,214,62 352,272,50 400,290,42', darker(cloth, 0.3)),
    // Legs
    along('206,356,78 192,470,62 176,606,56', darker(cloth, 0.35)),
    put(176, 651, 0, shoe('#26211d'), 1.12),
    along('272,354,86 296,470,68 294,606,58', cloth, { side: -42, inside: seam('M262,560q26,8 58,-4', 0.4) }),
    put(296, 651, 0, shoe('#322a24'), 1.12),
    limb(soft('264,448 294,436 328,448 332,492 300,512 268,494'), pad, {
      top: 3,
      inside: seam('M272,470q26,-10 56,0', 0.6, 4, '#8c9a9e'),
    }),
    // Trunk
    neck(246, 186, 268, 156, skin),
    limb(soft('162,214 190,172 262,160 312,188 320,270 308,372! 240,386 172,372! 160,290'), cloth, {
      top: 3,
      side: -84,
    }),
    limb(soft('190,190! 224,184 244,198 268,196 296,184! 310,262 302,330! 246,346 186,330! 180,262'), steel, {
      top: 4,
      side: -70,
      inside:
        seam('M184,272Q246,290 308,270M246,200V344', 0.6, 4) +
        seam('M264,222l20,10l-6,14M204,300l16,8', 0.6, 3) +
        path('M262,300h34v18h-34z', '#d9b45a') +
        path('M206,220q16,-8 24,6q0,18 -18,14q-14,-6 -6,-20z', '#5a2a1a', 'opacity=".5"'),
    }),
    patch('M168,346Q244,370 310,344V366Q244,392 168,368Z', '#211c17', 4),
    patch('M184,352h30v34h-30zM262,358h28v32h-28z', '#2e2822', 4),
    // Broken shield
    limb(soft('372,196! 440,186 470,200! 476,330 466,452! 442,474! 430,456! 402,488! 376,470! 368,330'), '#6f8f92', {
      top: 4,
      inside:
        path('M366,190H396L372,490H360ZM420,190H436L402,490H384Z', '#ffffff', 'opacity=".2"') +
        seam('M430,246l-16,22l18,14l-26,34M432,282l26,8M414,268l-22,-6', 0.75, 3, '#1c2a2c') +
        path('M384,318H462V348H384Z', '#27343a') +
        path('M390,326H456V340H390Z', '#d9b45a'),
    }),
    put(400, 292, 20, claw(far), 0.9),
    // Head, helmet and visor
    put(
      272,
      114,
      10,
      dead(skin, { hair: 'none', wound: false }) +
        limb(soft('-40,26! -46,-12 -34,-50 -2,-66 32,-54 46,-18! 30,-24 4,-28 -18,-18 -20,10 -18,30!'), cloth, {
          top: 4,
          side: -46,
          inside: seam('M-30,-44Q0,-62 30,-46', 0.4) + path('M-8,-60h14l6,34h-16z', '#d9b45a'),
        }) +
        limb('M-30,-34Q8,-56 52,-40L64,-28L50,-22L58,-12L40,-16L34,-8L24,-18Q-4,-26 -26,-14Z', '#86aeb0', {
          contour: 5,
          inside: seam('M-14,-34Q14,-46 44,-36', 0.8, 4, '#eefaf6') + seam('M14,-40l6,12l-8,8', 0.7, 3, '#1c2a2c'),
        }) +
        circle(-27, -24, 6, '#d9d8cc', inked(3.4)) +
        seam('M-22,24Q-10,54 16,58', 1, 5, CONTOUR),
    ),
    // Near arm
    along('232,326,40 302,330,34 350,306,29', skin, { contour: 5, top: 2 }),
    put(352, 305, -20, claw(skin), 1.05),
    limb(tube('196,216,78 194,292,60 236,334,52 282,336,46'), cloth, {
      top: 2,
      side: -30,
      inside: seam('M172,280q20,10 44,-2M236,312q-4,20 4,46', 0.4),
    }),
    limb(soft('178,318 196,296 222,306 232,334 216,358 190,346'), pad, { top: 3, contour: 5 }),
    limb(soft('158,238 156,190 192,166 230,184 236,226 214,250 180,256'), pad, {
      top: 4,
      inside: seam('M160,214Q196,196 234,212M164,236Q198,220 232,232', 0.7, 4, '#79878b'),
    }),
    // An arrow that hit it
    strap('M214,196L172,116', '#a5693a', 6),
    path('M176,124l-20,-6l-6,-20l18,4zM170,114l4,-22l18,6l-6,18z', '#d9c79c', inked(4)),
  );
}

/**
 * Lays the body along the ground, with the head at the right and the legs trailing left. The
 * standing foot level of 651 does not apply: the one shoe is turned by 100 degrees, so its sole
 * faces left, away from the body.
 */
export function crawler(): string {
  const [skin, shirt, trousers] = ['#94a57f', '#a33f2c', '#4a5a66'];
  const far = darker(skin, 0.28);
  // The near leg has no foot. Its trousers end in a zigzag of dark skin, and the seam after it
  // retraces the same points, so change both together. Crossed seams at low opacity make the
  // checks on shirt and sleeve.
  return pile(
    shadow(230, 250),
    // Far arm
    along('330,566,46 404,580,36 446,540,28', far),
    put(448, 538, -50, claw(far)),
    // Legs
    along('176,596,70 100,592,54 34,616,44', darker(trousers, 0.3)),
    put(26, 616, 100, shoe('#43352a'), 0.9),
    along('190,606,82 110,624,58 62,634,50', trousers, {
      top: 2,
      inside:
        seam('M120,600q-8,20 2,44', 0.4) +
        path('M52,600l14,10l-10,10l16,8l-12,12l14,10H30V600Z', darker(skin, 0.4)) +
        seam('M66,610l-10,10l16,8l-12,12', 0.9, 3),
    }),
    // Trunk
    neck(334, 556, 376, 536, skin),
    limb(soft('168,580 220,540 300,518 356,530 366,574 330,618 250,640 186,646! 196,626! 168,620! 180,600!'), shirt, {
      top: 4,
      inside:
        seam('M214,540L240,650M258,526L288,640M304,514L330,630M180,586L366,552M190,616L350,590', 0.32, 7) +
        path('M160,620Q280,640 370,570V660H160Z', '#000000', 'opacity=".28"') +
        patch('M246,552l30,-10l6,18l20,4l-20,16l-26,2z', skin) +
        seam('M256,558q12,-6 22,-4M260,570q12,-4 22,-4', 1, 4.4, BONE),
    }),
    // Head
    put(404, 506, 2, dead(skin, { hair: 'wild', hairColour: '#3c3a36', jaw: 8, fury: 0.8 }), 1.04),
    // Near arm
    along('340,622,38 392,642,32 430,640,28', skin, { contour: 5, top: 2 }),
    put(434, 638, 4, claw(skin), 1.05),
    limb(soft('294,572 316,548 348,562 364,594 386,610! 374,624! 386,634! 370,646! 372,660! 332,650 302,612'), shirt, {
      top: 3,
      side: -14,
      inside: seam('M296,590L364,574M304,616L376,598M322,540L352,660', 0.32, 7),
    }),
  );
}

/** The most common ones: thin or fat, with arms stretched out. */
export function zombie(fat: boolean): string {
  // Both rows must keep the same order, as the names are taken by position. `fat` changes the
  // colours here and the outline through `wide`.
  const [skin, shirt, trousers, hair] = fat
    ? ['#a79a7c', '#8b8570', '#47392e', '#2f2a24']
    : ['#8fa277', '#7a4a3a', '#434c55', '#2f2a24'];
  // Also used beyond the far limbs: for the neck, the brows and the hole in the shirt.
  const far = darker(skin, 0.3);
  // Pushes out only the front of the body, the back staying where it is. For a fat one the waist
  // moves from x 296 to 326, the belly's curve point from 300 to 339 and the near knee from 300 to
  // 318.
  const wide = fat ? 30 : 0;
  // A piece of path without its own start. It must follow the point 372,256 in the near arm's
  // outline and it ends at 372,284, so that arm and hand share one unbroken contour.
  const hand =
    'Q388,246 400,250L404,238Q410,232 415,239L413,254L440,258Q449,263 441,269L420,270L443,281Q447,290 437,290L414,282L428,297Q428,306 418,303L398,288L372,284';
  // The dark line along the torn sleeve. Its points from 262,250 onwards repeat the ragged edge of
  // the shirt shape in the near arm, so a change to one needs the other.
  const tear = 'M244,204L274,236L262,250L268,266L246,262L240,280L222,268';
  // Drawn around 236,96 in the figure's coordinates, not around 0,0. The group that places it
  // first turns it 8 degrees about that point and then shifts it, so the point lands at 258,136.
  // The neck is part of it and moves along.
  const face = pile(
    limb('M214,120H252V176H208Z', far, { inside: seam('M222,140l4,24M238,140l-2,24', 0.4) }),
    limb('M214,97Q210,89 205.5,93Q203,99 206,106Q208,113 214,112Z', skin),
    limb(
      'M209,90Q207,52 239,52Q268,53 268,84L266,100Q269,108 264,116L266,136Q258,150 246,149Q232,147 221,134Q213,124 211,110Z',
      skin,
      {
        inside:
          path('M200,50H270V72Q236,64 222,84Q214,100 222,116Q228,134 246,152H200Z', '#14201a', 'opacity=".34"') +
          path('M226,58q16,-8 26,2l-5,12l-16,3z', WOUND, 'opacity=".85"') +
          seam('M232,62l10,8', 0.8, 2.6, BONE),
      },
    ),
    patch('M232,121Q247,114 264,118L263,137Q250,144 238,138Z', '#2c0d0c'),
    path(
      'M234,121.5l4,8l4,-10l5,9l4,-10l5,9l5,-8l1,-2Q247,115 234,121.5ZM239,138l4,-8l5,10l4,-9l5,8l4,-7v5Q250,143 239,138Z',
      BONE,
    ),
    eye(229, 98, 11, 9.5) + eye(256, 98, 9, 9.5),
    seam('M216,86L239,92M249,91L266,85', 1, 6, far),
    path('M245,105l5,-3l3,9l-4,2l-2,-3l-3,3z', '#1a2018'),
    limb(
      'M205,100Q192,70 206,52Q222,36 246,39L262,42L258,50L272,58L256,62L259,72L240,63L234,76L224,68L220,84L217,104L213,91Z',
      hair,
      { inside: seam('M236,62Q232,50 240,42M216,74Q210,62 216,50', 0.4) },
    ),
  );
  // Far arm and hand are a single outline, so no wrist needs hiding. The feet follow the legs and
  // overlap them from about y 600, and the trunk then covers the tops of both legs at y 350. The
  // near arm comes last because it crosses the chest.
  return pile(
    shadow(190),
    // Far arm
    limb(
      'M256,208Q316,194 366,212L388,204L394,192Q401,188 404,196L402,210L424,214Q431,220 423,225L404,226L420,238Q420,246 411,244L390,234L366,238L316,236L258,248Z',
      far,
      { contour: 5, inside: seam('M310,214q20,-3 40,1', 0.35) },
    ),
    // Legs
    limb('M178,350L242,350L230,470Q224,560 204,618H156Q156,560 166,490Z', darker(trousers, 0.32), {
      inside: seam('M168,500q20,8 50,-4M164,570q20,8 46,2', 0.35),
    }),
    limb(`M218,350L${296 + wide},350L${300 + wide * 0.6},470Q306,560 322,612L276,622Q262,560 250,490Z`, trousers, {
      side: -40,
      inside: patch('M246,496l28,-10l12,10l20,-12v22l-18,14l-14,-8l-24,10z', skin) + seam('M262,560q20,6 50,-6', 0.35),
    }),
    limb('M154,600L166,612L178,602L190,614L206,602Q206,626 216,636Q224,648 216,656H140Q138,636 152,622Z', far, {
      inside: seam('M190,655v-8M200,655v-8M209,654v-7', 0.6, 2.6),
    }),
    limb('M272,606L320,600Q328,622 346,634Q356,646 350,656H270Z', '#3a2e26', {
      top: 2,
      inside: path('M266,647h90v10h-90z', '#000000', 'opacity=".5"') + seam('M304,616l14,-5M310,626l16,-6', 0.5),
    }),
    // Trunk
    limb(
      `M174,216Q186,168 232,160Q276,160 290,204Q${300 + wide * 1.3},270 ${296 + wide},352L${284 + wide},378L268,362L252,388L236,366L214,390L196,364L172,382L166,290Z`,
      shirt,
      {
        side: -76,
        top: 2,
        inside:
          patch('M206,296l28,10l-6,26l22,22l-34,-4l-18,16l4,-34z', far) +
          seam('M210,312q12,6 22,4M208,326q10,6 20,4', 1, 4, BONE) +
          path('M252,196q22,30 8,72q-18,14 -14,-22q-12,-32 6,-50z', WOUND, 'opacity=".8"') +
          seam('M186,250q10,40 4,80M280,300q-6,30 0,50', 0.3),
      },
    ),
    // Head
    group('translate(22,40) rotate(8 236 96)', face),
    // Near arm, in a torn sleeve
    limb(`M186,200Q214,186 238,208L302,258L372,256${hand}L300,300L206,266Z`, skin, {
      top: 2,
      inside:
        path('M170,170L244,196L276,236L262,250L268,266L246,262L240,280L222,268L200,290Z', shirt) +
        seam(tear, 0.9) +
        seam('M300,284q30,6 62,2M384,262l18,4M386,272l16,8', 0.4) +
        path('M318,262q16,-4 26,4l-8,6l-16,-1z', WOUND, 'opacity=".8"'),
    }),
  );
}
