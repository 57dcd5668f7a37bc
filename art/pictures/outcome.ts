/*
 * Draws the letters, crests, captions, grounds and lights around a fight. The crest is stacked
 * from back to front: rays, weapons, sprigs, lantern. One flag, taken from the index of the
 * picture, runs through `sprig` and `lantern` and chooses between the fresh and the spoiled form
 * of each. Gradients made here stand in the defs of the picture that uses them.
 */
import { icon } from '../draw/icons';
import { bolt } from '../draw/materials';
import { one, type Row } from '../draw/picture';
import { at, between, circle, ellipse, group, line, mix, path, radial, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { CONTOUR, limb, seam, strap } from '../figures/limb';

/** Pictures over the start and the end of a battle. */

const V = 'M16,34L50,124L104,34';
const S = 'M182,86H126L118,122H171L162,162H92';
/** Two letters of strokes, cut by the lamp's light. */
const versus = one(() => {
  // The spans follow the letters. The S runs from y 86 to 162, and a stroke 27 wide adds 13.5
  // above and below, hence 72 to 176. If a letter moves, its span has to move too.
  const light = [
    between(
      'pale',
      [0, 26, 0, 134],
      [
        [0, '#ffffff'],
        [0.5, '#d7e2dc'],
        [1, '#7d9c9f'],
      ],
    ),
    between(
      'amber',
      [0, 72, 0, 176],
      [
        [0, '#ffe9a6'],
        [0.5, colour.accent],
        [1, '#b4521a'],
      ],
    ),
  ];
  // One open path is stroked three times: a shadow 5 lower, a dark stroke of 42 and the coloured
  // one of 27, which leaves an outline of 7.5 on either side.
  const letter = (d: string, fill: string) =>
    line(d, colour.void, 44, 'transform="translate(0,5)"') + line(d, colour.void, 42) + line(d, fill, 27);
  return (
    `<defs>${light.join('')}</defs>` +
    `<g stroke-miterlimit="6">${letter(V, use('pale'))}${letter(S, use('amber'))}</g>` +
    path('M172,0L184,4L24,212L10,208Z', colour.void) +
    path('M174,8L178,10L22,204L16,202Z', '#ffe9a6')
  );
});

const WOOD = '#a5693a';
/**
 * Stands upright about the origin, head up, because `crest` turns it by 52 degrees about that
 * point. The bat is built in the same way and turned by -52, so the two cross at 180,118.
 */
const axe = () =>
  limb('M-8,-128H8V96H-8Z', WOOD, { contour: 5 }) +
  limb('M-12,-134Q34,-150 52,-120Q54,-96 46,-78Q28,-98 -12,-92Z', '#a9b4b4', {
    top: 3,
    inside: path('M36,-150L62,-130V-70L44,-90Z', '#e4e8e2'),
  }) +
  limb('M-14,-132H14V-94H-14Z', '#b53a26', { contour: 5 });
const bat = () =>
  strap('M-18,-104l-18,-8M-17,-76l-18,2M18,-90l18,-6M17,-60l17,2M0,-128v-16', '#c9d0cc', 4.5, 5.5) +
  limb('M-8,96H8L17,-60Q20,-126 0,-132Q-20,-126 -17,-60Z', '#b98350', {
    side: -16,
    inside: rect(-20, 48, 40, 52, '#3a2c22'),
  });

/**
 * Where a pair of leaves sits and the angle of the twig there, from its foot to its tip.
 */
const LEAVES = [
  [52, 4, -12],
  [84, -10, -30],
  [110, -32, -48],
  [128, -60, -66],
  [140, -92, -84],
];
/** A sprig: green for victors; dry, with gaps, for losers. */
function sprig(hasWon: boolean): string {
  const green = hasWon ? '#7f9c48' : '#6b5a3e';
  const leaves = LEAVES.flatMap(([x, y, angle], i) =>
    [-1, 1].map(side => {
      // Takes the same three of the ten leaves each time: one side of the second pair, the other
      // side of the third, and one of the fifth.
      if (!hasWon && (i + side) % 3 === 0) return '';
      const leaf = limb('M0,0Q18,-15 42,0Q18,15 0,0Z', side > 0 ? green : mix(green, '#ffe9a0', 0.22), {
        contour: 4.5,
        inside: seam('M0,0H42', 0.3, 2.5),
      });
      // The two leaves of a pair spread 42 degrees to either side of the twig: the first pair, at
      // -12, points to 30 and -54. Towards the tip they shrink, from full size to 0.76.
      return group(`translate(${x},${y}) rotate(${angle + side * 42}) scale(${1 - i * 0.06})`, leaf);
    }),
  );
  return strap('M14,10Q110,0 142,-96', mix(green, '#000000', 0.3), 4, 5) + leaves.join('');
}

const flame = () =>
  circle(180, 140, 40, '#ffd87e') +
  path('M180,96Q206,132 194,156Q180,172 166,156Q154,132 180,96Z', '#fff4c4') +
  path('M180,124Q192,144 186,156Q180,162 174,156Q168,144 180,124Z', '#ffffff');
const brokenGlass = () =>
  path('M152,100L176,96L164,130L178,146L158,172H146Z', '#8fa39c', 'opacity=".5"') +
  line('M176,96L164,130L178,146L170,172M178,146L208,132', CONTOUR, 4);
const smoke = 'M176,54Q160,34 178,18Q196,4 182,-14Q206,4 192,24Q180,40 190,54Z';

/**
 * The order matters: cap and foot come after the glass and cover its upper and lower edges, at 96
 * and 172. The smoke starts at 54, just above the knob, and is left out while the flame burns.
 */
function lantern(hasWon: boolean): string {
  const metal = hasWon ? '#b8482e' : '#5c4a42';
  return (
    strap('M146,74Q142,4 180,4Q218,4 214,74', '#8d979a', 5.5, 7.5) +
    limb('M148,96H212Q226,134 210,172H150Q134,134 148,96Z', hasWon ? '#f8b73a' : '#39423f', {
      inside: hasWon ? flame() : brokenGlass(),
    }) +
    line('M162,98Q150,134 164,170M198,98Q210,134 196,170', CONTOUR, 4.5) +
    seam('M156,108q-6,20 -1,40', 0.8, 5, '#ffffff') +
    limb('M144,98L152,74H208L216,98Z', metal, { top: 3 }) +
    limb('M164,74Q164,56 180,56Q196,56 196,74Z', metal, { contour: 5 }) +
    limb('M140,170H220L228,200Q180,212 132,200Z', metal, { top: 3, inside: seam('M150,184H210', 0.35, 4) }) +
    (hasWon ? '' : path(smoke, '#b9b7aa', 'opacity=".45"'))
  );
}

function rays(): string {
  const beams = Array.from({ length: 14 }, (_, i) => {
    // The beams are 25.7 degrees apart, and the half step makes one point straight up and one
    // straight down. Long and short ones take turns; with an odd number of beams two short ones
    // would meet where the circle closes.
    const [angle, long] = [((i + 0.5) / 14) * Math.PI * 2, i % 2 ? 230 : 180];
    const end = (turn: number) =>
      `${(180 + Math.cos(angle + turn) * long).toFixed()},${(112 + Math.sin(angle + turn) * long).toFixed()}`;
    return `M180,112L${end(-0.07)}L${end(0.07)}Z`;
  });
  // Light that has faded before the picture ends.
  const light = radial('rays', [
    [0, '#ffd87e', 0.8],
    [0.6, colour.accent, 0],
  ]);
  return `<defs>${light}</defs>${path(beams.join(''), use('rays'))}${circle(180, 112, 150, use('lamp'), 'opacity=".9"')}`;
}

/** The crest of a result: the lantern burns before crossed weapons, or it is out. */
const crest = one(({ index }) => {
  // Relies on the order of names in the row: 'result_won' stands first and so has index 0.
  const hasWon = index === 0;
  // The parts are laid out about x 180, and 180 × 0.83 + 10 is 159.4, the middle of a picture 320
  // wide. The second sprig is the first one mirrored about that line.
  return group(
    'translate(10,13) scale(.83)',
    (hasWon ? rays() : '') +
      group('translate(180,118) rotate(52)', axe()) +
      group('translate(180,118) rotate(-52)', bat()) +
      at(180, 196, sprig(hasWon) + group('scale(-1,1)', sprig(hasWon))) +
      lantern(hasWon),
  );
});

/** The caption over a part of the result: two strokes, and a sign before the words. */
const CAPTIONS = [
  [290, 'knapsack'],
  [302, 'bullets'],
  [302, 'crossed-swords'],
] as const;
const caption = one(({ w, h, index }) => {
  // The entries follow the names of the row: index 1 is 'result_outgo', with bullets at x 302. A
  // fourth name without an entry would throw here.
  const [x, name] = CAPTIONS[index];
  return (
    rect(0, 0, w, h, use('deep')) +
    line(`M0,.5H${w}`, '#fff0cf', 1, 'stroke-opacity=".16"') +
    line(`M0,${h - 0.5}H${w}`, colour.void, 1) +
    path('M18,10h7l-8,16h-7zM31,10h7l-8,16h-7z', colour.accent) +
    icon(x, 4, 28, name, 'amber')
  );
});

/** A steel beam, painted with a warning, closes the lobby off from what lies above it. */
const beam = one(({ w, h }) => {
  // The steel ends 17 above the bottom, and the stripes are 17 high, so they fill just the dark
  // strip below it. Their number is fixed: 20 steps of 40 make 800, enough for a width of 750.
  const stripes = Array.from({ length: 20 }, (_, i) => `M${i * 40 - 10},${h}h20l12,-17h-20z`);
  return (
    rect(0, 0, w, h, colour.void) +
    rect(0, 3, w, h - 20, use('steel')) +
    line(`M0,3.5H${w}`, colour.edge, 1.5) +
    [22, 198, 375, 552, 728].map(x => bolt(x, 3 + (h - 20) / 2)).join('') +
    path(stripes.join(''), '#9a4a26')
  );
});
const lobbyFoot = one(
  ({ w, h }) => rect(0, 0, w, h, use('deep')) + rect(0, 0, w, 2, colour.edge) + rect(0, h - 2, w, 2, colour.void),
);

/** Light on the street where people fight. */
const light = one(({ w, h }) => {
  const soft = radial('soft', [
    [0, '#ffbe6a', 0.36],
    [0.5, '#f0a040', 0.16],
    [1, '#f0a040', 0],
  ]);
  return `<defs>${soft}</defs>${ellipse(w / 2, h / 2, w / 2, h / 2, use('soft'))}`;
});

const deadBand = one(({ w, h }) => {
  const fade = between(
    'band',
    [0, 0, w, 0],
    [
      [0, '#5e1712'],
      [0.5, '#4a130f', 0.75],
      [1, '#2a0d0a', 0],
    ],
  );
  // The second rectangle thickens the lower edge where the band lets light through: an opacity of
  // 0.75 laid twice gives about 0.94. At the solid left end it makes no difference.
  return `<defs>${fade}</defs>${rect(0, 0, w, h, use('band'))}${rect(0, h - 3, w, 3, use('band'))}`;
});
/**
 * Room left around the disc lifts it a little: at 114 with a radius of 54 the centre rises by 2,
 * leaving 1 above and 5 below. With 116 and 58 there is no room, and it stays in the middle.
 */
const disc = (fill: string, r: number) => one(({ w, h }) => circle(w / 2, h / 2 - (w - 2 * r) / 3, r, fill));

export const outcome: Row[] = [
  ['vs', 194, 212, versus],
  ['result_won result_lost', 320, 178, crest],
  ['result_income result_outgo result_static', 728, 36, caption],
  ['lobby_beam', 750, 59, beam],
  ['lobby_foot', 750, 88, lobbyFoot],
  ['battle_light', 750, 420, light],
  ['dead_band', 714, 234, deadBand],
  ['battle_darker', 114, 114, disc('#000000', 54)],
  ['battle_red', 116, 116, disc('#ff0000', 58)],
  ['white', 8, 8, one(({ w, h }) => rect(0, 0, w, h, '#ffffff'))],
];
