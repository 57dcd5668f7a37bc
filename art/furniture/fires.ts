/*
 * Builds three pieces of furniture as strings of SVG markup: an open fire, a metal furnace and a
 * drying rack. Each draw function joins its layers in paint order, so whatever comes later in the
 * list covers what came before. The level adds layers through `since`, which calls its callback
 * once the level is reached, while a plain `lv <` test swaps one drawing for another. Small
 * helpers draw the parts that repeat or hang, and the finished pieces leave together in one
 * object, from which the furniture table picks them by key.
 */
import { icon } from '../draw/icons';
import { at, group, path } from '../draw/svg';
import { bit, cord, dark, flames, glow, ink, light, oval, type Piece, part, shadow, since } from './shapes';

/**
 * Centres and radii, measured from the middle of the fire. The two outer stones lie highest (y -4)
 * and the middle ones lowest (y 9), so the row bends towards the viewer. Neighbours overlap a
 * little: the first reaches x -48 and the second starts at x -57. The index also picks the grey,
 * so a new order changes the shades.
 */
const STONES: [x: number, y: number, r: number][] = [
  [-62, -4, 14],
  [-42, 5, 15],
  [-16, 9, 16],
  [14, 9, 15],
  [40, 5, 16],
  [62, -4, 14],
];

/**
 * The handle comes first so that the body covers its lower ends, which meet the body's top edge at
 * y -30. Body and spout are one path and so share one contour. The dark band is wider than the
 * body on purpose, because `part` cuts it to the outline.
 */
const kettle = (x: number, y: number) =>
  at(
    x,
    y,
    cord('M-17,-30Q0,-56 17,-30', '#b9b49c') +
      part('M-20,-30H20L25,-2Q0,6 -25,-2ZM20,-22L34,-32L36,-26L24,-10Z', '#5b8a8c', dark('M-28,-10H28V8H-28Z')) +
      bit('M-11,-37H11V-29H-11Z', '#8fb5b3'),
  );

/**
 * Level 2 brings the tripod with the kettle, level 3 the meat and the log on the right, level 4 a
 * solid ring in place of the loose stones, and level 5 the chopping block on the left. That block
 * sets the left limit: its top reaches local x -111, which is 1 after the shift by 112, just
 * inside the width.
 */
const campfire: Piece = {
  size: [230, 190],
  pivot: [112, 162],
  levels: 5,
  // The order makes the depth. The back of the ring and the crossed logs come before the flames,
  // the front of the ring after them, so the fire stands inside it. Both `lv < 4` tests must
  // change at the same level, or a solid back would meet a loose front. The tripod follows later
  // because its kettle hangs in front of the fire.
  draw: lv =>
    at(
      112,
      150,
      [
        shadow(0, 8, 92, 16),
        glow(0, -26, 110, 0.75),
        since(
          3,
          lv,
          () =>
            part('M66,-14H108V10H66Z', '#8f6238', ink('M70,-6H104M72,2H100')) +
            bit(oval(66, -2, 8, 12), '#c18d55', ink(oval(66, -2, 3, 5), 0.5)),
        ),
        lv < 4
          ? STONES.slice(0, 1)
              .map(([x, y, r]) => part(oval(x, y - 10, r, r * 0.7), '#6f6d62'))
              .join('')
          : part('M-70,-10Q0,-30 70,-10V8Q0,26 -70,8Z', '#474c49', dark('M-72,4H72V28H-72Z')),
        group('rotate(14)', part('M-46,-8H46V4H-46Z', '#6b4729', ink('M-40,-2H36'))),
        group('rotate(-14)', part('M-46,-8H46V4H-46Z', '#85592f', ink('M-36,-2H40'))),
        flames(0, 0, 1.05),
        lv < 4
          ? STONES.map(([x, y, r], i) => part(oval(x, y, r, r * 0.72), i % 2 ? '#8b887a' : '#767468')).join('')
          : part('M-72,-2Q0,20 72,-2L64,16Q0,34 -64,16Z', '#6f756e', ink('M-40,10V22M0,14V28M40,10V22', 0.4, 3)),
        since(
          2,
          lv,
          () => cord('M-78,12L-2,-134L74,12', '#7d5633', 5) + cord('M-2,-130V-104', '#85907f', 2.5) + kettle(-2, -54),
        ),
        since(3, lv, () => icon(68, -50, 40, 'ham-shank', 'food', { contour: 40 })),
        since(
          5,
          lv,
          () =>
            part('M-110,-12H-80V12H-110Z', '#85592f', ink('M-104,-8V8M-94,-4V10M-86,-8V6', 0.3)) +
            part(oval(-95, -13, 16, 6), '#c18d55', ink(oval(-95, -13, 8, 3), 0.5)) +
            cord('M-84,-24h5v-8h-5', '#b9b49c', 2) +
            bit('M-102,-36H-84V-16H-102Z', '#4f7a74'),
        ),
      ].join(''),
    ),
};

/** A furnace for metal, which keeps the room warm. */
const furnace: Piece = {
  size: [240, 336],
  pivot: [120, 312],
  levels: 4,
  // Everything is shifted right by 52 to leave room for the bellows, which reach x -46 and so end
  // up at 6. The body's axis at x 68 lands on 120, the pivot. The shadow widens from 60 to 110 at
  // level 2, together with the bellows. Level 4 swaps legs for a brick base and the metal body for
  // a brick one, so those two tests belong together. The chimney covers part of the lid, and the
  // grate bars are drawn after the fire so that they stand before it.
  draw: lv =>
    at(
      52,
      0,
      [
        shadow(68, 314, lv < 2 ? 60 : 110, 12),
        since(
          2,
          lv,
          () =>
            // Bellows.
            cord('M-2,268H26', '#85907f', 6) +
            part('M-46,246L-4,262V276L-46,292Z', '#8a5a34', ink('M-36,252V288M-26,256V284M-16,260V280', 0.5, 3)) +
            cord('M-46,250L-30,226', '#7d5633', 5) +
            part('M-40,292H-30V314H-40ZM-14,282H-6V314H-14Z', '#6b4729'),
        ),
        lv < 4
          ? part('M30,280H42V314H30ZM94,280H106V314H94Z', '#2f3331')
          : part(
              'M10,284H126V314H10Z',
              '#7d4a35',
              ink('M10,299H126M34,284V299M66,284V299M98,284V299M50,299V314M82,299V314', 0.45),
            ),
        part(
          'M20,182Q68,196 116,182V284Q68,300 20,284Z',
          lv < 4 ? '#5a5f59' : '#8f5640',
          (lv < 4
            ? path('M20,212Q68,226 116,212M20,262Q68,276 116,262', 'none', 'stroke="#7c8279" stroke-width="5"') +
              path('M22,190q10,24 2,46q-8,14 -4,-40z', '#8a4a2a', 'opacity=".8"')
            : ink(
                'M16,206Q68,220 120,206M16,230Q68,244 120,230M16,256Q68,270 120,256M44,190V212M88,190V212M32,212V236M104,212V236M32,262V284M104,262V284',
                0.45,
              )) + dark('M92,170H130V310H92ZM10,262H130V310H10Z', 0.22),
        ),
        part(oval(68, 182, 50, 13), '#6d736c', dark(oval(68, 184, 40, 8), 0.2)),
        part(
          'M32,10H56V182Q44,188 32,182Z',
          '#474c49',
          light('M36,10H41V190H36Z', 0.3) + dark('M49,10H60V190H49Z', 0.3),
        ),
        bit('M28,78H60V88H28ZM28,132H60V142H28Z', '#6f756e'),
        part('M22,4H66V18H22Z', '#7d5633'),
        // The crucible glows.
        glow(92, 164, 34, 0.8),
        part('M74,156H112L106,184Q93,190 80,184Z', '#4d4f49'),
        path(oval(93, 157, 17, 5), '#ffc14d', 'stroke="#0f0d0b" stroke-width="3"'),
        glow(68, 246, 66, 0.5),
        part(
          'M40,222H96V270H40Z',
          '#2b2320',
          path('M40,270V252q8,-16 14,-8q4,-22 14,-14q6,-10 12,8q8,-6 16,12v22z', '#f08a2c') +
            path('M48,272q2,-18 12,-14q6,-16 14,-2q8,-2 12,16z', '#ffe08a'),
        ),
        cord('M54,224V268M68,224V268M82,224V268', '#3a3832', 2),
        since(
          3,
          lv,
          () =>
            part('M142,288H172L178,314H136Z', '#8f6238', ink('M142,300H176')) +
            part(
              'M126,262H182V272Q172,276 168,288H146Q142,276 126,272Q118,268 126,262Z',
              '#5f6b6a',
              dark('M120,276H184V290H120Z'),
            ) +
            icon(140, 222, 44, 'claw-hammer', 'iron', { contour: 40 }),
        ),
      ].join(''),
    ),
};

/**
 * The point given is the upper left corner. The strip is 12 wide at the top, swells slightly and
 * runs out in a tip at x + 8. With x 100, y 50 and h 50 the tip is at 108,100, and the streak of
 * light runs from y 53 to 88, since it takes 0.7 of the height.
 */
const strip = (x: number, y: number, h: number, colour: string) =>
  bit(
    `M${x},${y}H${x + 12}Q${x + 15},${y + h * 0.6} ${x + 8},${y + h}Q${x - 2},${y + h * 0.7} ${x},${y}Z`,
    colour,
    light(`M${x + 3},${y}h3v${h * 0.7}h-3z`, 0.3, '#ffd9b0'),
  );
/**
 * Here x is the middle, unlike in `strip`. The string ends at y + 10 but the bundle starts at y +
 * 8 and is drawn later, so it hides the string's end. Hung at y 50, the bundle reaches down to
 * about y 97.
 */
const herbs = (x: number, y: number) =>
  cord(`M${x},${y}V${y + 10}`, '#cdb688', 2) +
  bit(
    `M${x - 4},${y + 8}h8l8,34q-12,10 -24,0z`,
    '#6f9145',
    ink(`M${x - 3},${y + 14}l-4,26M${x + 3},${y + 14}l4,26M${x},${y + 14}v28`, 0.4),
  );

/**
 * The piece is laid out around x 125, the pivot, so a pole moved on one side needs the same move
 * on the other: 36 pairs with 214, and 52 with 198.
 */
const rack: Piece = {
  size: [250, 222],
  pivot: [125, 198],
  levels: 3,
  // The darker poles come first and the hide next, so the front poles pass over both. The two
  // strips of level 3 hang below the bar at y 128, which level 2 draws; this works because levels
  // add up. They also keep clear of the hide, which spans x 80 to 170: the left strip ends by 77
  // and the right one starts no further left than 174.
  draw: lv =>
    [
      shadow(125, 200, 112, 12),
      cord('M52,200L76,30M198,200L174,30', '#6b4729', 7),
      since(
        2,
        lv,
        () =>
          cord('M46,128H204', '#85592f', 6) +
          // A hide, stretched to dry.
          part(
            'M92,122Q98,116 106,122L144,122Q152,116 158,122L152,140Q160,156 170,160L158,170Q146,168 140,186H110Q104,168 92,170L80,160Q90,156 98,140Z',
            '#a87443',
            path('M112,134Q125,128 138,134Q146,152 136,172H114Q104,152 112,134Z', '#c79a64', 'opacity=".9"'),
          ),
      ),
      cord('M36,200L88,30M214,200L162,30', '#7d5633', 7),
      cord('M22,46H228', '#85592f', 7),
      cord('M74,38L86,54M86,38L74,54M164,38L176,54M176,38L164,54', '#cdb688', 3),
      strip(100, 50, 50, '#a5453a') + strip(118, 50, 58, '#8e3a2e') + strip(136, 50, 46, '#a5453a'),
      herbs(48, 50) + herbs(202, 50),
      since(
        3,
        lv,
        () =>
          part(
            'M14,40L44,10H206L236,40Z',
            '#b8a684',
            ink('M60,12L40,40M98,12L90,40M152,12L160,40M190,12L210,40', 0.3) + light('M44,10H206V14H40Z'),
          ) +
          bit(
            'M14,40H236L232,48L222,42L212,49L200,42L188,49L176,42L164,49L150,42L138,49L125,42L112,49L100,42L86,49L74,42L62,49L50,42L38,49L28,42L18,48Z',
            '#8f4029',
          ) +
          strip(62, 132, 40, '#8e3a2e') +
          strip(176, 132, 44, '#a5453a'),
      ),
    ].join(''),
};

/**
 * The keys are read by name in the furniture table, so a renamed key has to change there as well.
 */
export const fires = { campfire, furnace, rack };
