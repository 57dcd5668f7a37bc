/*
 * Draws a goat, a boar and a donkey as SVG strings by one common plan: ground, body through four,
 * gear for the given look, then the head with its own coordinates. Terms further down paint over
 * those above, both in the whole picture and within a head, where the far ear comes before the
 * skull and the near ear after it. The body calls pass a foot function, which gives these animals
 * hooves. A look of 0 means no gear, 1 the load of a pack animal, and above 1 a more armoured
 * outfit that replaces some of that load.
 */
import { circle, ellipse, path, rect } from '../draw/svg';
import { CONTOUR, darker, inked, within } from '../figures/limb';
import { oval } from '../furniture/shapes';
import { put, soft, tube } from '../monsters/shapes';
import { pair } from './faces';
import { bag, collar, plated, roll, STEEL, scarf, strap } from './gear';
import { four, ground, hoof, joints, type Part, part, solid, stroke } from './shapes';

/** A horn with its rings. */
function curved(text: string, colour: string): Part {
  // Each joint is x, y and width, listed from the root of the horn to its tip.
  const points = joints(text);
  // The last joint is left out because a ring takes its direction from the joint after it. Four
  // joints therefore give three segments and, with the root skipped, five rings.
  const rings = points.slice(0, -1).map(([x, y, w], i) => {
    const [a, b] = points[i + 1];
    // Scales the segment to a length of 0.4 w, so that a ring spans 0.8 of the width at the joint
    // where the segment starts. Two neighbouring joints must not be at the same place, since their
    // distance is the divisor.
    const r = (w * 0.4) / Math.hypot(a - x, b - y);
    // Swapping the differences and turning one sign gives a vector at right angles to the segment.
    // From 34,-56,28 to 34,-98 the distance is 42, so r is 11.2 / 42 and the vector is 11.2, 0: a
    // level ring across an upright piece of horn.
    const [nx, ny] = [(y - b) * r, (a - x) * r];
    const ring = (px: number, py: number) => `M${px + nx},${py + ny}L${px - nx},${py - ny}`;
    // The root joint gets no ring of its own, as the skull or the outline ends there. The ring
    // half way along the segment is drawn in either case, for the example at y = -77 from x = 45.2
    // to 22.8.
    return (i ? ring(x, y) : '') + ring((x + a) / 2, (y + b) / 2);
  });
  // The rings are joined into one path, so a single stroke call gives them one width and one
  // opacity.
  return part(tube(text, true), colour, { top: 4, over: stroke(rings.join(''), 3, 0.6) });
}

/** A goat's eye with a flat pupil, half closed. */
function goatEye(x: number, y: number, r: number, high: number, lid: string): string {
  // The radius r is half the width and high stretches the height, so 9.5 with 1.24 gives a far eye
  // that is narrow but nearly 12 high from its middle. The amber fill reaches 16 up and down and
  // the lid 20 to either side, so r * high should stay within 16 and r within 20. The lid ends a
  // few units above the middle, and the pupil starts at y - 1, just below it. The lash line is
  // outside within because it overhangs the eye by 1 at both ends.
  return (
    ellipse(x, y, r + 2.6, r * high + 2.6, CONTOUR) +
    within(
      oval(x, y, r, r * high),
      rect(x - r, y - 16, r * 2, 32, '#f0bd4a') +
        rect(x - r * 0.6, y - 1, r * 1.5, 7.6, '#120c0a', 'rx="3.4"') +
        circle(x + r * 0.5, y - 0.5, r * 0.2, '#ffffff') +
        path(`M${x - 20},${y - 20}H${x + 20}V${y - 4}Q${x},${y - 7} ${x - 20},${y - 3}Z`, lid),
    ) +
    stroke(`M${x - r - 1},${y - 3}Q${x},${y - 7} ${x + r + 1},${y - 4}`, 3.4, 1, CONTOUR)
  );
}

/** Mountain goat: horns, beard, sideways ears, a look of contempt. */
export function goat(look: number): string {
  const coat = '#ded3ba';
  // Shared by socks, tail, saddle patch, near ear and the dark side of the face. The near eyelid
  // is derived from it and the far one from coat, because the two eyes lie on differently coloured
  // fur.
  const brown = '#8d6242';
  // The near horn has this colour as it is and the far one a darker shade, which sets it back. The
  // far horn also comes first in the list of the head, so the skull hides its root, while the near
  // horn comes last and stands in front.
  const horn = '#a08a66';
  // Look 1 gives a strap, a bag and a bedroll. Above 1 the plate with the arrow takes their place,
  // with a strap of its own, and a small plate is fixed to the forehead. The collar with its bell
  // belongs to both. The bell is nested in the put of the collar, so it swings along when the
  // collar is moved or turned.
  return (
    ground(186, 244) +
    four({
      coat,
      belly: '#f4ecd8',
      // A function rather than finished markup, because the x of a hoof is known to four and not
      // here. The second number is fixed per animal: 17 here, 19 for the boar and 16 for the
      // donkey.
      foot: (x: number) => hoof(x, 17),
      sock: brown,
      trunk: '90,500 104,446 160,428 230,434 292,420 346,414 380,456 374,520 332,566 262,580 190,574 116,560',
      legs: [
        '164,524,60 190,580,32 180,630,26',
        '300,530,48 310,590,32 304,630,26',
        '132,506,86 128,566,46 108,600,30 118,630,28',
        '338,500,70 334,570,38 334,630,30',
      ],
      tail: [part(soft('112,474! 84,452 58,412! 96,416 126,446!'), brown, { top: 3 })],
      neck: part(tube('334,470,96 378,392,78'), coat),
      marks:
        path(soft('60,420 150,400 220,410 236,470 200,520 140,510 120,560 60,560'), brown) +
        stroke('M250,566l6,12M280,562l6,12M220,566l4,12M306,550l6,12', 3, 0.3),
    }) +
    (look > 1
      ? put(
          228,
          492,
          0,
          plated(
            soft('-66,-62! 66,-62! 78,-50 78,46 64,60! -66,60! -78,46 -78,-50'),
            '#3f6e58',
            '-62,-46 62,-46 -62,46 62,46',
            stroke('M-66,-50H66V48H-66Z', 4, 0.9, '#efe4cb') + path('M-42,-11H-2V-32L42,0L-2,32V11H-42Z', '#efe4cb'),
          ),
        ) + strap('M308,420Q326,490 306,566', '#4a3423', 9)
      : look
        ? strap('M232,430Q244,500 230,580') +
          put(222, 500, 0, bag('#8a6238', 84, 72)) +
          put(220, 426, -2, roll('#7a8a5c', 128, 22))
        : '') +
    (look
      ? put(
          366,
          464,
          14,
          collar('#7a3a29') +
            put(
              12,
              30,
              -10,
              solid([part('M-14,-10Q-14,-20 0,-20Q14,-20 14,-10L20,16H-20Z', '#d9a93e', { top: 3 })], 4) +
                circle(0, 20, 6, '#d9a93e', inked(3.6)),
            ),
        )
      : '') +
    put(
      392,
      364,
      2,
      solid([
        curved('34,-56,28 34,-98,25 10,-130,19 -26,-140,8', darker(horn, 0.2)),
        part(soft('48,-40! 78,-54 100,-38 78,-22 50,-22!'), darker(coat, 0.16)),
        part(soft('32,64! 66,66! 60,100 40,128! 34,100'), '#f4ecd8', {
          over: stroke('M46,74v26M56,74l-4,22', 2.6, 0.4),
        }),
        part(soft('-46,-6 -42,-48 -8,-68 34,-64 54,-36 62,4 82,34 80,60 56,74 24,66 0,40 -28,30'), coat, {
          top: 5,
          inside:
            path(soft('-60,-80 -6,-80 8,-30 -10,10 10,50 -60,60'), brown) +
            path(soft('40,24 70,16 100,40 80,90 30,80 22,50'), '#efe0c8'),
        }),
        part(soft('-34,-36! -72,-52 -100,-30 -74,-12 -36,-12!'), brown, {
          top: 3,
          inside: path(soft('-44,-28 -72,-38 -88,-28 -70,-20'), '#c98a78'),
        }),
        curved('0,-58,32 -8,-104,29 -38,-134,22 -80,-138,9', horn),
      ]) +
        goatEye(4, -18, 13, 1, darker(brown, 0.16)) +
        goatEye(45, -20, 9.5, 1.24, darker(coat, 0.12)) +
        stroke('M56,42l5,5M74,40l3,5', 4.4, 0.95, CONTOUR) +
        stroke('M66,50Q64,60 46,60Q38,60 32,54M66,52Q72,60 80,56', 3.2, 0.9, CONTOUR) +
        (look > 1 ? put(18, -54, -6, plated(soft('-30,-14! 26,-18! 28,4 6,20! -24,8'), STEEL, '-16,-2 16,-6')) : ''),
      1.04,
    )
  );
}

/** A hub cap with five bolts. */
function hubCap(): string {
  const bolts = [0, 1, 2, 3, 4].map(i => {
    // Fifths of a full turn, so 72 degrees apart. The first bolt is at 20, 0 and the second at
    // about 6.2, 19, which goes clockwise because y points down in SVG.
    const angle = (i / 5) * 2 * Math.PI;
    return circle(Math.cos(angle) * 20, Math.sin(angle) * 20, 3.4, CONTOUR);
  });
  // The discs go from large to small, since a larger one drawn later would hide those before it.
  // The bolts come last and sit on the rim of the disc of radius 20, half over its edge.
  return (
    circle(0, 0, 33, CONTOUR) +
    circle(0, 0, 29, '#a9b4b2') +
    circle(0, 0, 20, '#7f8c8c') +
    circle(0, 0, 9, '#d9d8cc', inked(3)) +
    bolts.join('')
  );
}

/** Young wild boar: still striped, already stubborn. */
export function boar(look: number): string {
  const coat = '#8a6244';
  // Used for the three stripes along the flank. Each step down moves the ends inwards and takes 1
  // off the width: the first runs from x = 96 to 330 and is 13 wide, the third from 120 to 306 and
  // is 11 wide.
  const stripe = '#d9b27c';
  // Colours the ridge of bristles, the brows and the short hairs on the cheek. The bristles are
  // passed in the tail list, in front of the tail itself, so whatever depth four gives the tail
  // applies to them too.
  const mane = '#3a2a20';
  return (
    ground(200, 246) +
    four({
      coat,
      belly: '#a07a58',
      foot: (x: number) => hoof(x, 19, '#2a2320'),
      trunk: '62,530 72,458 130,402 214,378 300,380 366,418 392,490 372,566 300,604 176,604 88,584',
      legs: [
        '170,570,60 182,606,38 176,632,30',
        '300,570,54 308,606,38 302,632,30',
        '122,556,92 118,604,50 116,632,36',
        '330,556,84 330,604,48 330,632,36',
      ],
      tail: [
        part(
          soft(
            '60,470! 74,420! 92,428! 112,374! 134,392! 162,338! 184,362! 214,318! 236,350! 268,318! 288,352! 322,334! 340,400! 200,440!',
          ),
          mane,
          { top: 3 },
        ),
        part(tube('80,480,14 44,474,12 30,496,11 40,516,13', true), coat),
      ],
      marks: [
        [0, 0],
        [10, 40],
        [24, 80],
      ]
        .map(([dx, dy], i) =>
          stroke(`M${96 + dx},${460 + dy}Q${200},${404 + dy * 1.05} ${330 - dx},${428 + dy}`, 13 - i, 0.95, stripe),
        )
        .join(''),
    }) +
    (look > 1
      ? put(
          210,
          486,
          0,
          solid(
            [
              part(soft('-104,-58! -30,-84 60,-82 96,-60! 104,20 80,68! -10,78 -90,66! -116,10'), '#34332e', {
                top: 5,
                inside:
                  Array.from({ length: 12 }, (_, i) =>
                    stroke(
                      `M${-110 + i * 20},-100L${-96 + i * 20},-60L${-112 + i * 20},-20L${-96 + i * 20},20L${-110 + i * 20},60L${-100 + i * 20},90`,
                      5,
                      0.55,
                      '#000000',
                    ),
                  ).join('') + path('M-130,-12Q0,-34 130,-12V8Q0,-14 -130,8Z', '#57554c'),
              }),
            ],
            4.5,
          ) + hubCap(),
        )
      : look
        ? strap('M206,382Q226,490 206,602') + put(204, 494, 0, bag('#5f7352', 92, 78))
        : '') +
    (look ? put(356, 522, 6, scarf('#c9832b'), 1.12) : '') +
    put(
      388,
      452,
      0,
      solid([
        part(soft('14,-50! 44,-94 64,-80 58,-36!'), darker(coat, 0.25), {
          inside: path(soft('28,-50 46,-80 54,-46'), '#b9705c'),
        }),
        part(soft('-72,6 -66,-42 -26,-66 22,-62 56,-34 84,-4 96,30 80,58 40,72 -4,70 -46,52'), coat, {
          top: 5,
          inside:
            path(soft('-10,50 30,36 100,40 90,90 -20,90'), '#a98562') +
            path(soft('-90,-70 -46,-70 -52,0 -36,80 -90,80'), '#0a0510', 'opacity="0.18"') +
            stroke('M-30,24l10,8M-40,4l10,8M-20,44l10,6', 4, 0.4, mane),
        }),
        part(soft('70,-6 92,-10 108,14 104,44 84,50 70,24'), '#c98a78', { top: 3 }),
        part(soft('-60,-34! -70,-88 -46,-92 -14,-58!'), darker(coat, 0.12), {
          top: 3,
          inside: path(soft('-54,-44 -58,-76 -28,-56'), '#b9705c'),
        }),
      ]) +
        ellipse(90, 10, 4, 6.4, '#3a1a16') +
        ellipse(92, 32, 4, 6, '#3a1a16') +
        pair(8, 50, -14, 11, { iris: '#5a3418' }) +
        stroke('M-10,-34L20,-27M42,-30L60,-36', 7, 1, mane) +
        stroke('M76,52Q56,64 26,52', 3.4, 0.95, CONTOUR) +
        solid(
          [
            part('M34,58Q28,40 40,24Q54,36 54,56Z', '#f2ead0', { top: 0 }),
            part('M72,54Q72,40 80,32Q88,42 84,52Z', '#f2ead0'),
          ],
          3.6,
        ) +
        (look > 1
          ? put(-4, -62, -8, plated(soft('-38,6! -30,-20 8,-32 46,-12 52,14! 10,4'), STEEL, '-14,-8 24,-10'))
          : ''),
      1.14,
    )
  );
}

/** Donkey: carries what no car can. */
export function donkey(look: number): string {
  const coat = '#8f8676';
  // Belly, muzzle and the patches round the eyes. The patches are plain ellipses inside the skull,
  // not the ring option of pair, so moving the eyes means moving them as well: they are centred at
  // x = 4 and 46, the eyes at 6 and 46.
  const light = '#e6dcc8';
  // Ties together the tail tuft, the mane down the neck, the shoulder stripe and the forelock. The
  // forelock is last in the list of the head, so it falls over the skull and the root of the near
  // ear.
  const black = '#3a342e';
  // Blanket and straw hat are worn at any look but 0. Look 1 adds two bags; above 1 there are
  // crates with a bedroll, the red sign, one bag and a shoulder plate. The blanket precedes the
  // load, which rests on it: both crates end 18 below the origin of their group, at y = 390, the
  // small one because -10 + 28 is 18 too. The roll is centred over the large crate at -26 and its
  // underside, at -43, overlaps the crate's top at -46, so no gap shows.
  return (
    ground(200, 246) +
    four({
      coat,
      belly: light,
      bellyAt: 544,
      foot: (x: number) => hoof(x, 16, '#2f2a26'),
      trunk: '84,470 96,416 150,396 226,404 290,392 340,384 374,420 370,484 328,532 260,548 186,544 110,526',
      legs: [
        '158,492,56 184,560,30 174,630,24',
        '296,496,46 306,570,30 300,630,24',
        '124,474,82 122,548,42 104,588,28 112,630,26',
        '332,470,66 330,560,34 330,630,28',
      ],
      tail: [
        part(tube('98,430,16 66,462,13 56,516,12'), coat),
        part(soft('48,504 64,500 74,540 56,584! 38,548'), black),
      ],
      neck: part(tube('330,440,100 378,336,76'), coat, { inside: path(tube('286,430,34 340,316,30'), black) }),
      marks: stroke('M300,380Q310,440 300,486', 11, 0.7, black),
    }) +
    (look
      ? solid(
          [
            part(soft('150,392! 226,398 284,388! 294,450 288,502! 222,510 158,504! 146,450'), '#a8472e', {
              top: 4,
              inside: stroke('M140,420H300M140,486H300', 9, 1, '#e0b45a') + stroke('M140,432H300', 4, 1, '#3f6f6c'),
            }),
          ],
          4.5,
        )
      : '') +
    (look > 1
      ? put(
          206,
          372,
          0,
          solid(
            [part('M-66,-46H14V18H-66Z', '#9a6a38', { top: 4, inside: stroke('M-70,-24H20M-70,-2H20', 3, 0.5) })],
            4.5,
          ) +
            put(
              44,
              -10,
              0,
              solid(
                [
                  part('M-26,-34H26V28H-26Z', '#a2381f', {
                    top: 4,
                    inside: stroke('M-18,-22L18,18M18,-22L-18,18', 5, 0.4),
                  }),
                ],
                4.5,
              ),
            ) +
            put(-26, -60, 0, roll('#7a8a5c', 92, 17)),
        ) +
        put(
          252,
          462,
          0,
          plated(
            'M-20,-50H20L50,-20V20L20,50H-20L-50,20V-20Z',
            '#b8341f',
            '',
            stroke('M-18,-44H18L44,-18V18L18,44H-18L-44,18V-18Z', 4, 1, '#f2ead8') +
              path('M-28,-7H28V7H-28Z', '#f2ead8'),
          ),
        ) +
        put(168, 466, 0, bag('#7d6a42', 74, 82)) +
        put(350, 440, 6, plated(soft('-34,-44! 10,-48 38,-18! 34,30 -4,50! -36,20'), STEEL, '-18,-28 20,-20 -2,30'))
      : look
        ? put(196, 462, 0, bag('#7d6a42', 82, 82)) + put(268, 462, 0, bag('#8a6238', 62, 74))
        : '') +
    put(
      396,
      306,
      6,
      solid([
        part(soft('26,-48! 24,-110 44,-146 62,-110 56,-44!'), darker(coat, 0.2), {
          inside: path(soft('36,-56 36,-106 46,-126 52,-100 48,-54'), '#c98a78'),
        }),
        part(soft('-46,-2 -42,-46 -8,-64 34,-60 54,-34 62,6 86,40 84,70 58,84 26,74 0,44 -28,32'), coat, {
          top: 5,
          inside:
            path(soft('26,44 60,24 104,40 96,100 30,96 12,66'), light) +
            path(soft('-60,-70 -24,-70 -26,-10 -10,50 -60,60'), '#0a0510', 'opacity="0.16"') +
            ellipse(4, -14, 22, 21, light) +
            ellipse(46, -17, 15, 19, light),
        }),
        part(soft('-42,-36! -64,-98 -52,-142 -26,-118 -4,-54!'), coat, {
          top: 3,
          inside: path(soft('-36,-50 -50,-98 -46,-122 -30,-104 -16,-56'), '#c98a78'),
        }),
        part(soft('-18,-58! -6,-92! 8,-78! 22,-94! 26,-66! 30,-36! 16,-46! 8,-30! -2,-46!'), black),
      ]) +
        pair(6, 46, -14, 11.5, { iris: '#4a2c18', full: true }) +
        stroke('M-10,-24Q4,-32 18,-23M37,-26Q47,-32 56,-25', 4.5, 1, CONTOUR) +
        ellipse(60, 50, 5, 7, '#4a3a30', 'transform="rotate(-20 60 50)"') +
        ellipse(80, 48, 3.6, 6, '#4a3a30') +
        stroke('M80,68Q62,76 40,64', 3.4, 0.9, CONTOUR) +
        stroke('M36,58q2,6 6,8', 3, 0.8, CONTOUR) +
        (look
          ? put(
              10,
              -58,
              -6,
              solid(
                [
                  part(
                    'M-70,4Q-30,-10 -30,-12Q-26,-42 4,-42Q32,-42 34,-12Q60,-8 74,4Q40,20 0,18Q-40,18 -70,4Z',
                    '#dcb55e',
                    {
                      top: 4,
                      inside:
                        stroke('M-40,-12Q0,0 44,-12', 9, 1, '#a8372a') +
                        stroke('M-60,6Q0,16 64,6M-24,-28Q0,-22 28,-28', 2.4, 0.35),
                    },
                  ),
                ],
                5,
              ),
            )
          : ''),
      1.04,
    )
  );
}
