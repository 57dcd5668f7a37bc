/*
 * Draws two standing dogs and a sleeping one, which share dogHead for their faces. Its defaults
 * give the yellow dog, and its options recolour the face or leave out pieces such as the folded
 * ear tip and the tongue. Standing dogs are layered as ground, body, gear, then head, and look
 * chooses the gear. The sleeper has no look: it uses dogHead with closed eyes and paints the tail
 * after the head, so the tail lies in front of the face.
 */
import { circle, path } from '../draw/svg';
import { CONTOUR, darker, inked, lighter } from '../figures/limb';
import { put, soft, tube } from '../monsters/shapes';
import { nose, pair } from './faces';
import { bag, collar, goggles, plated, STEEL, scarf, strap, stripes } from './gear';
import { four, ground, part, solid, stroke } from './shapes';

/** Yellow village dog: curled tail, one ear folds. */
const dogHead = ({
  coat = '#d09a4e',
  mask = '#f2e2bd',
  ear = darker(coat, 0.22),
  tip = true,
  iris = '#6b3d1c',
  muzzleDark = '',
  tongue = true,
  sleep = false,
} = {}) =>
  solid([
    part(soft('20,-44! 32,-98! 58,-70 58,-34!'), darker(ear, 0.18), {
      inside: path(soft('30,-46 36,-84 50,-62 50,-38'), '#b9705c'),
    }),
    part(
      soft('-58,2 -54,-36 -24,-60 18,-62 48,-42 58,-10 76,10 84,30 72,52 42,62 8,58 -24,50 -66,36! -52,26! -66,16!'),
      coat,
      {
        top: 5,
        inside:
          path(soft('14,2 34,-8 54,-14 90,0 96,60 40,80 -16,70 -30,48 0,36'), mask) +
          (muzzleDark ? path(soft('28,2 56,-8 96,0 96,60 50,70 26,44 20,20'), muzzleDark) : '') +
          path(soft('-80,-60 -40,-60 -44,0 -34,60 -80,60'), '#0a0510', 'opacity="0.16"'),
      },
    ),
    part(soft('-52,-30! -56,-88 -40,-102 -18,-82! 0,-52!'), ear, {
      top: 3,
      inside: path(soft('-44,-36 -44,-82 -26,-72 -12,-48'), '#c98a72'),
      over: stroke('M-50,-34Q-26,-52 -2,-54', 3, 0),
    }),
  ]) +
  (tip ? solid([part(soft('-58,-84 -46,-108 -26,-100 -2,-70! -26,-72 -44,-66!'), ear, { top: 3 })], 5) : '') +
  pair(4, 46, -12, 11, { iris, sleep }) +
  stroke('M-8,-32q10,-8 20,-3M42,-35q6,-4 13,1', 7, 0.9, lighter(coat, 0.5)) +
  stroke('M66,26Q66,36 56,42Q42,46 32,38M66,32Q74,42 84,34', 3.4, 0.95, CONTOUR) +
  (tongue
    ? path('M52,43Q54,66 66,64Q76,60 72,40Q62,46 52,43Z', '#df6f62', inked(3)) + stroke('M63,46v9', 2, 0.5)
    : '') +
  nose(67, 14, 14);

/**
 * Build of the yellow dog, spread into the argument of four. Leg rows go back, front, back, front,
 * as the head is on the right. Each joint is x, y and width, from the hip down: the first leg
 * narrows from 66 through 36 to 30. The feet of the first two rows end at 640 and those of the
 * last two at 642, which sets the second pair slightly nearer.
 */
const DOG = {
  trunk: '86,520 104,470 154,450 226,458 290,440 344,428 378,466 372,530 336,576 268,574 208,556 150,572 102,560',
  legs: [
    '172,526,66 198,586,36 186,640,30',
    '296,540,52 308,600,34 302,640,30',
    '138,512,94 128,570,54 110,604,34 120,642,32',
    '334,514,76 328,580,42 328,642,34',
  ],
};

/**
 * The outfits replace one another in part: look 1 has a strap and a bag, while above 1 the bag
 * gives way to plate, radio, aerial and goggles. The scarf goes with both. At 0 a plain crease is
 * drawn where the scarf would be.
 */
export function dog(look: number): string {
  // It is handed on to dogHead, which works out the ear colour from it. That depends on coat
  // standing before ear in the parameter pattern, because defaults are evaluated from left to
  // right. The sleeping dog has the same colour written out, so a new coat has to be entered there
  // too.
  const coat = '#d09a4e';
  // Belly, socks, tail tip and throat share this. The default mask of dogHead is the same value
  // written separately, so the muzzle does not follow a change here.
  const light = '#f2e2bd';
  // The aerial is drawn before the body, and the radio, placed later at 236,440, covers its foot
  // at 246,450. Its line is stroked twice, 9 wide in the contour colour and then 3.4 wide in the
  // light one, which leaves an outline of 2.8 on either side. The same pair of strokes must keep
  // the same path, or the outline slips off.
  return (
    ground(190, 244) +
    (look > 1
      ? stroke('M246,450Q240,380 214,318', 9, 1, CONTOUR) +
        stroke('M246,450Q240,380 214,318', 3.4, 1, '#c9c4b0') +
        solid([part(soft('216,318! 156,322! 176,340! 160,360! 226,352!'), '#c9432b', { top: 3 })], 4.5)
      : '') +
    four({
      ...DOG,
      coat,
      belly: light,
      bellyAt: 556,
      sock: light,
      tail: [
        part(tube('112,500,50 62,452,46 62,388,44 110,358,38 146,384,28 136,412,16', true), coat, {
          top: 4,
          inside: path('M84,330H170V430H120L110,390Z', light),
        }),
      ],
      neck: part(tube('326,486,104 370,410,92'), coat, {
        inside: path(soft('370,430 430,420 430,540 350,560 360,490'), light),
      }),
    }) +
    (look > 1
      ? put(
          206,
          496,
          -4,
          plated(
            soft('-84,-42! 0,-36 84,-54! 92,12 70,48! 0,42 -70,50! -92,4'),
            STEEL,
            '-72,-28 72,-38 -62,34 62,34',
            stripes(),
          ),
        ) +
        strap('M292,438Q300,520 286,578', '#4a3423') +
        put(
          236,
          440,
          -4,
          solid(
            [
              part('M-40,-24H40V20H-40Z', '#5f7352', {
                top: 4,
                inside:
                  path('M-32,-14h30v22h-30z', '#26301f') + stroke('M-28,-8h22M-28,-2h22M-28,4h22', 2.4, 0.9, '#a9b48a'),
              }),
            ],
            4.5,
          ) +
            (circle(12, -4, 6, '#e0b04a', inked(2.6)) + circle(29, -4, 6, '#c9432b', inked(2.6))),
        )
      : look
        ? strap('M262,452Q272,520 258,572') + put(206, 506, 2, bag('#7d6a42', 88, 76))
        : '') +
    (look ? put(356, 470, 10, scarf('#b8482e')) : stroke('M322,500Q350,522 384,514', 0)) +
    put(392, 388, -2, dogHead({ coat }) + (look > 1 ? goggles(-8, 34, -50, 17) : ''), 1.12)
  );
}

/** Retired police dog: black saddle, ears up, tail low. */
export function shepherd(look: number): string {
  // Covers the body and neck. The head gets a slightly lighter brown of its own, passed as both
  // coat and mask, so the pale muzzle patch melts into the face and muzzleDark supplies the dark
  // one.
  const coat = '#b57c41';
  // Used for the tail, nape and saddle. The dark muzzle repeats this value in the call of dogHead,
  // so the two have to be changed together.
  const black = '#2f2a28';
  // The crown of the cap repeats this value as a literal, so vest and cap match as long as both
  // are edited.
  const vest = '#3f4c58';
  // Here the outfits add up: look 1 brings vest, badge and collar, and above 1 the two plates and
  // the cap come on top. The vest follows the body so that it hides part of the saddle, and the
  // badge follows the vest. The cap sits in the same put as the head and therefore tilts with it.
  return (
    ground(196, 244) +
    four({
      coat,
      belly: '#d9ac70',
      bellyAt: 566,
      feet: 1.04,
      trunk: '84,536 96,488 146,452 226,442 290,424 348,418 384,460 382,526 344,582 276,582 208,562 150,580 100,572',
      legs: [
        '166,532,66 200,592,36 182,640,30',
        '300,540,52 312,600,36 306,640,32',
        '136,522,96 130,576,54 104,608,34 118,642,32',
        '338,510,78 332,580,44 332,642,36',
      ],
      tail: [
        part(tube('112,524,44 66,560,50 36,600,44 30,634,20', true), black, {
          top: 3,
          inside: path('M0,590H80V660H0Z', coat, 'opacity="0.8"'),
        }),
      ],
      neck: part(tube('334,470,112 374,396,98'), coat, {
        inside: path(soft('270,380 340,350 352,420 330,480 270,520'), black),
      }),
      marks:
        path(soft('60,430 200,400 330,400 350,450 310,500 250,514 200,506 150,514 110,490 70,500'), black) +
        path(soft('60,430 200,400 330,400 330,428 220,452 140,462 70,480'), '#4b4542', 'opacity="0.8"'),
    }) +
    (look
      ? solid(
          [
            part(soft('186,452! 250,440 306,426! 330,480 318,560! 262,574 206,560! 190,510'), vest, {
              top: 5,
              inside: path('M180,530Q260,556 340,526V590H180Z', '#000000', 'opacity="0.22"'),
            }),
          ],
          4.5,
        ) +
        stroke('M190,516Q256,536 324,512', 3, 0.6, CONTOUR) +
        put(
          256,
          488,
          -6,
          path('M0,-24L21,-15V4Q18,20 0,28Q-18,20 -21,4V-15Z', '#e0b04a', inked(4)) +
            stroke('M0,-12L4,-3L13,-2L6,4L8,13L0,8L-8,13L-6,4L-13,-2L-4,-3Z', 3, 1, '#8a5a1c'),
        )
      : '') +
    (look > 1
      ? put(
          336,
          482,
          8,
          plated(
            soft('-36,-44! 10,-52 44,-26! 42,22 8,50! -34,30!'),
            STEEL,
            '-20,-28 26,-22 4,30',
            path('M-60,-6H60V12H-60Z', '#c9432b'),
          ),
        ) + put(132, 506, -10, plated(soft('-34,-38! 14,-42 42,-16! 34,30! -8,44 -40,18!'), STEEL, '-20,-22 20,20'))
      : '') +
    (look ? put(358, 462, 8, collar('#26221f')) : '') +
    put(
      398,
      374,
      -4,
      dogHead({
        coat: '#c08a4c',
        mask: '#c08a4c',
        ear: '#5b4430',
        tip: false,
        muzzleDark: '#2f2a28',
        iris: '#8a5a1c',
        tongue: false,
      }) +
        (look > 1
          ? put(
              2,
              -52,
              -4,
              solid(
                [
                  part(soft('22,-2! 56,-8 86,4 70,12 30,12!'), '#26303a'),
                  part(soft('-34,12! -36,-10 -10,-28 24,-26 42,-4 40,12! 2,18'), '#3f4c58', {
                    top: 4,
                    inside: path('M-50,2Q0,12 50,2V24H-50Z', '#26303a'),
                  }),
                ],
                4.5,
              ) + put(12, -8, 0, path('M0,-11L10,-6V3Q8,10 0,13Q-8,10 -10,3V-6Z', '#e0b04a', inked(3))),
            )
          : ''),
      1.12,
    )
  );
}

/** Curled up, about 220 x 130, with the middle of the belly line at 0, 0. */
export const asleep = (): string =>
  solid([
    part(soft('-104,-14 -92,-58 -40,-86 24,-82 72,-56 92,-16 76,2 -70,4'), '#d09a4e', {
      top: 5,
      inside: path('M-120,-12Q0,-30 120,-14V20H-120Z', '#000000', 'opacity=".14"'),
      over: stroke('M-30,-6Q-60,-34 -30,-58', 3.4, 0.5, CONTOUR),
    }),
  ]) +
  put(50, -34, 10, dogHead({ sleep: true, tongue: false }), 0.78) +
  solid(
    [
      part(tube('-92,-18,26 -70,0,28 -20,6,28 26,2,20', true), '#d09a4e', {
        top: 3,
        inside: path('M-4,-30H60V30H-4Z', '#f2e2bd'),
      }),
    ],
    5,
  );
