import { circle, ellipse, path } from '../draw/svg';
import { CONTOUR, darker, inked } from '../figures/limb';
import { put, soft, tube } from '../monsters/shapes';
import { eye } from './faces';
import { bag, goggles, plated, strap } from './gear';
import { ground, part, solid, stroke } from './shapes';

/** A bottle cap with fourteen teeth and a star. */
function bottleCap(): string {
  const points = Array.from({ length: 28 }, (_, i) => {
    const [angle, r] = [(i / 14) * Math.PI, i % 2 ? 21 : 25];
    return [Math.cos(angle) * r, Math.sin(angle) * r].map(value => value.toFixed(1)).join();
  });
  return (
    path(`M${points.join('L')}Z`, '#c9432b', inked(4.5)) +
    circle(0, 0, 14, '#e8c25a') +
    path('M0,-9L3,-3L9,-2L4,3L6,9L0,5L-6,9L-4,3L-9,-2L-3,-3Z', '#9a3020')
  );
}

/** A goose's foot. */
const web = (x: number): string =>
  solid(
    [
      part(
        soft(`${x - 6},636 ${x + 8},634 ${x + 40},652! ${x + 20},654 ${x + 8},658! ${x - 8},654 ${x - 24},656!`),
        '#e2832b',
        { over: stroke(`M${x + 2},642L${x + 8},654M${x + 4},641L${x + 28},651`, 2.6, 0.6) },
      ),
    ],
    4.5,
  );

/** Crow that collects: bottle cap, then goggles and steel feathers. */
export function crow(look: number): string {
  const c = '#3a424e';
  const d = darker(c, 0.35);
  const sheen = '#6f8aa0';
  const beak = '#5a5348';
  const toe = (x: number) =>
    `M${x},588L${x + 2},636M${x + 2},636L${x - 24},652M${x + 2},636L${x + 8},654M${x + 2},636L${x + 36},650`;
  return (
    ground(150, 250) +
    stroke(toe(236) + toe(292), 17, 1, CONTOUR) +
    stroke(toe(236), 8, 1, '#7d6a4c') +
    stroke(toe(292), 8, 1, '#a58a5c') +
    solid([
      part(soft('176,520! 66,574! 32,612! 80,606! 72,632! 118,616! 118,636! 164,612! 236,580'), d, {
        over: stroke('M80,606L176,560M118,616L190,574', 3, 0.8, CONTOUR),
      }),
      part(soft('128,556 150,482 220,430 296,404 366,424 384,490 352,560 290,600 210,606 150,592'), c, {
        top: 5,
        inside:
          path(soft('320,460 400,440 400,560 300,620 260,600 330,540'), '#4d5866') +
          stroke('M330,500l12,10l10,-8M318,530l12,10l10,-8M346,524l10,8l8,-8', 3, 0.5, sheen),
      }),
    ]) +
    solid(
      [
        part(
          soft(
            '150,486 214,440 288,446 316,494 300,546 250,580 180,600 96,628! 126,594! 84,598! 118,560! 92,556! 130,520',
          ),
          d,
          {
            top: 5,
            inside:
              path(soft('150,480 214,436 292,440 312,486 250,500 190,520 140,530'), '#4a5666') +
              stroke('M126,594Q210,570 268,520M118,560Q190,546 250,500M206,588Q270,560 296,520', 3.4, 0.9, CONTOUR) +
              (look > 1
                ? path(soft('84,598! 200,556 262,524 276,546 214,586 96,628!'), '#b7c2c4') +
                  stroke('M126,594Q210,570 268,530', 3.4, 1, CONTOUR)
                : ''),
          },
        ),
      ],
      4.5,
    ) +
    (look > 1 ? strap('M250,436Q340,470 354,556', '#6d4a2c', 9) + put(290, 560, -8, bag('#8a6238', 64, 52)) : '') +
    put(
      356,
      392,
      0,
      solid([
        part(
          soft('-70,66 -72,20 -84,-4! -64,-14 -72,-44! -44,-44 -34,-72! -10,-60 26,-58 54,-30 60,4 48,40 20,62 -20,80'),
          c,
          {
            top: 5,
            inside:
              path(soft('-90,-80 -44,-70 -52,0 -40,90 -90,90'), '#0a0510', 'opacity="0.22"') +
              stroke('M-52,34l10,10l10,-8M-36,56l10,8l10,-8M-58,8l8,8l8,-6', 3, 0.5, sheen),
          },
        ),
        part('M48,14L112,16Q96,38 44,34Z', darker(beak, 0.3)),
        part('M44,-24Q104,-34 132,24Q92,12 50,22Q38,0 44,-24Z', beak, {
          top: 4,
          over: stroke('M50,20Q92,10 130,23', 3, 1, CONTOUR) + stroke('M70,-8l14,2', 3, 0.8, CONTOUR),
        }),
      ]) +
        eye(20, -8, 15, 16.5, { iris: '#e0a63a', full: true }) +
        stroke('M2,-30Q20,-38 38,-24', 5, 1, darker(c, 0.5)) +
        (look > 1
          ? circle(21, -8, 24, '#cfe6ea', 'opacity="0.2"') +
            circle(21, -8, 24, 'none', inked(10)) +
            circle(21, -8, 24, 'none', 'stroke="#d9a93e" stroke-width="4.6"') +
            stroke('M6,11Q-6,40 -30,48', 5, 1, CONTOUR) +
            stroke('M6,11Q-6,40 -30,48', 2.4, 1, '#d9a93e')
          : ''),
      1.08,
    ) +
    (look
      ? stroke('M296,452Q340,500 392,452', 9, 1, CONTOUR) +
        stroke('M296,452Q340,500 392,452', 4, 1, '#d0ab5c') +
        put(346, 488, 8, bottleCap())
      : '')
  );
}

/** Owl: sees what comes before it comes. */
export function owl(look: number): string {
  const coat = '#9a6f44';
  const d = darker(coat, 0.3);
  const cream = '#f0dfb8';
  const toe = (x: number) => `M${x},616V640M${x},640L${x - 18},652M${x},640V655M${x},640L${x + 20},652`;
  return (
    ground(130, 250) +
    stroke(toe(226) + toe(288), 17, 1, CONTOUR) +
    stroke(toe(226) + toe(288), 8.5, 1, '#d9a93e') +
    solid([
      part(soft('170,560! 120,630! 150,632! 160,644! 190,634! 240,600'), d),
      part(soft('140,500 156,430 210,392 290,392 344,432 358,510 340,580 290,626 216,626 160,584'), coat, {
        top: 4,
        inside:
          path(soft('226,420 300,410 370,440 370,560 300,640 220,620 206,520'), cream) +
          [
            [244, 470],
            [276, 470],
            [308, 470],
            [336, 470],
            [230, 500],
            [262, 500],
            [294, 500],
            [324, 500],
            [244, 530],
            [276, 530],
            [308, 530],
            [336, 530],
            [262, 560],
            [294, 560],
            [320, 560],
            [276, 590],
            [300, 590],
          ]
            .map(([x, y]) => stroke(`M${x - 8},${y}l8,9l8,-9`, 4.4, 0.85, '#a8743e'))
            .join(''),
      }),
    ]) +
    solid(
      [
        part(
          soft('146,470 186,440 226,462 238,520 216,580 172,620 138,642! 140,612! 116,618! 124,580! 108,578! 126,530'),
          d,
          {
            top: 5,
            inside:
              (look > 1 ? path(soft('100,560! 230,520 230,660! 90,660!'), '#a9b4b2') : '') +
              stroke('M140,612Q190,580 214,520M124,580Q170,556 200,500M130,540Q160,520 182,480', 3.4, 0.9, CONTOUR) +
              stroke('M158,470l10,8M184,462l10,8M172,496l10,8', 4, 0.6, cream),
          },
        ),
      ],
      4.5,
    ) +
    (look ? strap('M196,420Q300,470 346,560', '#6d4a2c', 10) + put(312, 574, -10, bag('#8a6238', 66, 54)) : '') +
    put(
      262,
      350,
      0,
      solid([
        part(soft('-84,20 -80,-30 -92,-92! -44,-66 10,-66 72,-94! 78,-34 84,16 64,62 10,84 -50,66'), coat, {
          top: 5,
          inside:
            path(soft('-54,-4 -40,-40 -8,-40 18,-16 46,-42 78,-34 92,6 70,48 16,66 -36,46'), cream) +
            path(soft('-92,-100! -60,-70 0,-50 18,-14! 40,-50 72,-100! 60,-62 18,-60 -40,-62'), d) +
            stroke('M-70,20l8,10M-64,40l8,10M-72,0l6,10', 4.4, 0.6, cream),
        }),
      ]) +
        [
          [-14, 25],
          [50, 20],
        ]
          .map(
            ([x, r]) =>
              ellipse(x, 2, r + 5, 31, CONTOUR) +
              ellipse(x, 2, r + 1, 27, '#f2a92a') +
              ellipse(x, 12, r * 0.8, 14, '#ffd87e', 'opacity="0.8"') +
              ellipse(x + 4, 3, r * 0.62, 17, '#120c0a') +
              circle(x + 10, -5, r * 0.24, '#fff') +
              circle(x - 3, 12, r * 0.13, '#fff', 'opacity="0.85"'),
          )
          .join('') +
        solid([part('M14,16Q26,8 34,18Q34,38 22,48Q12,36 14,16Z', '#5a4a38', { top: 3 })], 4) +
        (look > 1
          ? put(
              0,
              -56,
              0,
              solid(
                [
                  part('M-86,30Q-84,-34 -8,-38Q70,-36 76,28Q40,2 18,10Q-30,0 -86,30Z', '#6d4a2c', {
                    top: 4,
                    inside: stroke('M-8,-40V14', 3, 0.5),
                  }),
                ],
                5,
              ) + goggles(-24, 30, -6, 19, '#d98a2a', '#33241f'),
            )
          : ''),
      1.06,
    )
  );
}

/** The goose: nobody's friend but yours. */
export function goose(look: number): string {
  const white = '#f1ead8';
  const shade = '#c9bfa6';
  const or = '#e2832b';
  return (
    ground(160, 236) +
    stroke('M196,590L192,640', 22, 1, CONTOUR) +
    stroke('M196,590L192,640', 11, 1, darker(or, 0.25)) +
    web(190) +
    stroke('M256,596L254,640', 23, 1, CONTOUR) +
    stroke('M256,596L254,640', 12, 1, or) +
    web(252) +
    solid([
      part(
        soft(
          '40,452! 76,462 130,452 210,428 290,436 346,486 346,552 296,604 206,618 130,594 84,536 60,494! 34,484! 52,470!',
        ),
        white,
        { top: 0, inside: path(soft('60,520 180,570 300,560 370,500 370,640 60,640'), shade, 'opacity="0.7"') },
      ),
      part(tube('304,512,112 338,430,66 326,344,50 342,290,48'), white, {
        inside: path(tube('262,512,50 306,430,26 298,344,18 316,290,16'), shade, 'opacity="0.8"'),
      }),
    ]) +
    solid(
      [
        part(
          soft('84,478! 150,466 232,460 284,490 276,540 214,574 140,560 112,540! 122,532 88,514! 104,506 64,488!'),
          white,
          {
            inside:
              path(soft('60,500 170,530 290,510 290,590 100,590'), shade, 'opacity="0.6"') +
              stroke('M122,532Q180,540 226,520M104,506Q170,516 220,500M150,556Q210,556 250,530', 3, 0.6),
          },
        ),
      ],
      4,
    ) +
    (look > 1
      ? strap('M214,432Q250,470 284,492M206,612Q262,590 300,552', '#4a3423', 9) +
        put(
          322,
          506,
          8,
          plated(
            soft('-40,-56! 18,-58! 36,-20 30,36 -6,68! -44,30 -50,-20'),
            '#c9432b',
            '-28,-40 14,-42 -8,48',
            path('M-60,-12H60V14H-60Z', '#f2ead8'),
          ),
        )
      : '') +
    (look
      ? put(
          334,
          398,
          0,
          solid(
            [
              part(soft('-38,-18! 0,-8 36,-18! 40,8! 0,18 -42,8!'), '#3f7f8a', {
                top: 3,
                inside: stroke('M-24,-20V20M-8,-14V24M8,-14V24M24,-20V20', 5, 0.9, '#e0b45a'),
              }),
              part('M-34,8L-12,14L-20,74L-46,66Z', '#3f7f8a', {
                inside: stroke('M-46,36L-10,42M-46,52L-12,58', 5, 0.9, '#e0b45a'),
                over: stroke('M-40,66l-2,10M-32,68l-1,10M-24,70v10', 4, 1, '#3f7f8a'),
              }),
            ],
            4.5,
          ),
        )
      : '') +
    put(
      350,
      262,
      0,
      solid([
        part(soft('-38,40 -46,0 -30,-36 6,-46 38,-28 46,4 38,34 8,50'), white, {
          inside: path(soft('-60,-50 -24,-50 -28,0 -14,60 -60,60'), shade, 'opacity="0.8"'),
        }),
        part('M34,16L96,22Q92,38 62,40Q42,38 32,30Z', darker(or, 0.25)),
        part(soft('26,-22 36,-40 54,-36 64,-14 104,4 110,20 88,24 36,22 28,4'), or, {
          top: 4,
          over: stroke('M38,21Q80,14 106,21', 3, 1, CONTOUR) + stroke('M72,-2l10,3', 3.4, 0.8, CONTOUR),
        }),
      ]) +
        eye(8, -8, 11, 12, { iris: '#4a6a8a', full: true }) +
        stroke('M-10,-28L24,-17', 7, 1, CONTOUR) +
        (look > 1
          ? put(
              -6,
              -30,
              -8,
              stroke('M-36,4L-100,-12', 17, 1, CONTOUR) +
                stroke('M-36,4L-100,-12', 8, 1, '#4a3423') +
                solid(
                  [
                    part('M-44,10Q-50,-46 0,-48Q50,-46 46,10Q0,-2 -44,10Z', '#8a9aa0', {
                      top: 5,
                      inside: path('M-60,-10Q0,-24 60,-10V14H-60Z', '#000000', 'opacity="0.18"'),
                    }),
                  ],
                  5,
                ) +
                solid([part('M-52,4Q0,-12 54,4V16Q0,0 -52,16Z', '#a9b8bc', { top: 2 })], 4.5),
            )
          : ''),
      1.16,
    )
  );
}
