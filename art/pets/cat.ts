/*
 * Builds an SVG cat as one concatenated string, in which later pieces paint over earlier ones, so
 * the order of the terms is the depth order. The body comes first through four, then the gear,
 * then the head, which has coordinates of its own and is moved to the neck by put. The look number
 * picks the outfit: 0 gives a bare cat, any other value adds the neckerchief with its coin, and a
 * value above 1 adds the body plate, strap and crown on top of that.
 */
import { circle, line, path } from '../draw/svg';
import { CONTOUR, darker, inked } from '../figures/limb';
import { put, soft, tube } from '../monsters/shapes';
import { nose, pair } from './faces';
import { plated, strap } from './gear';
import { four, ground, part, solid, stroke } from './shapes';

/**
 * Both head and cat read these three colours, so the face, socks, back bars and tail tip stay in
 * step when one is changed here.
 */
const [coat, stripe, white] = ['#e08f3c', '#a85a20', '#f8ead0'];

/** Ginger cat: round, smug, tail like a question mark. */
const head = () =>
  solid([
    part(soft('14,-46! 46,-98! 64,-34!'), darker(coat, 0.12), { inside: path('M30,-46L46,-82L56,-40Z', '#d98a78') }),
    part(soft('-62,-18! -50,-98! -2,-54!'), coat, { top: 3, inside: path('M-50,-28L-44,-80L-16,-48Z', '#d98a78') }),
    part(
      soft('-66,2 -56,-40 -18,-60 26,-60 58,-36 68,-2 86,10! 70,20 82,34! 56,48 20,56 -22,52 -78,42! -60,28 -84,16!'),
      coat,
      {
        top: 5,
        inside:
          path(soft('10,18 30,2 44,-14 56,4 80,20 76,60 20,70 -6,56 -6,34'), white) +
          stroke('M-12,-58L-8,-34M10,-60L12,-36M32,-58L30,-38M-64,-4L-44,-2M-66,14L-46,12M66,-10L58,-8', 8, 1, stripe) +
          path(soft('-90,-60 -46,-60 -50,0 -38,60 -90,60'), '#0a0510', 'opacity="0.14"'),
      },
    ),
  ]) +
  pair(2, 48, -8, 13.5, { iris: '#86a83c', full: true }) +
  stroke('M-14,-20Q2,-28 18,-17M40,-18Q50,-26 60,-18', 4.5, 1, CONTOUR) +
  stroke('M43,26V31Q36,42 22,35M43,31Q50,40 62,34', 3.2, 0.95, CONTOUR) +
  nose(43, 20, 8.5, '#d0685c') +
  stroke('M6,30L-34,24M8,38L-30,44M72,28L102,22M70,36L98,42', 2.6, 0.9, '#fff6e0');

export function cat(look: number): string {
  // The band of the crown further down has this same grey written out, so changing the plate alone
  // would make the two differ.
  const tin = '#a9b4b2';
  // Each row is x, y, length and angle. A bar is 14 wide at the top, from -6 to 8, and runs to a
  // point at 2, l. With l = 62 the side curves have their control points at 43.4 and 37.2 and the
  // tip is at 62. The angles go from 8 to -8 along the back, so the bars fan out round the middle
  // one.
  const bars = (list: number[][]) =>
    list.map(([x, y, l, a]) => put(x, y, a, path(`M-6,0Q0,${l * 0.7} 2,${l}Q10,${l * 0.6} 8,0Z`, stripe))).join('');
  // The strap follows the plate so that it crosses over it, and the head comes last to cover the
  // edge of the neckerchief. The crown is joined to head() inside the same put, so it follows the
  // head wherever that is moved.
  return (
    ground(180, 244) +
    four({
      coat,
      belly: white,
      bellyAt: 588,
      sock: white,
      feet: 1,
      trunk: '98,556 104,492 152,450 226,444 300,452 356,468 386,516 374,576 324,612 226,620 136,612',
      legs: [
        '176,570,60 192,612,40 184,642,32',
        '296,580,50 302,612,38 298,642,32',
        '140,552,100 132,604,56 126,642,38',
        '334,560,76 332,606,48 332,642,38',
      ],
      tail: [
        part(tube('116,520,42 66,470,38 52,402,36 84,350,34 70,306,30 44,300,20', true), coat, {
          top: 3,
          inside:
            stroke('M30,470L90,452M30,420L86,414M48,376L100,386M60,344L110,340', 13, 1, stripe) +
            path('M20,280H64V330H20Z', white),
        }),
      ],
      marks: bars([
        [150, 444, 62, 8],
        [184, 440, 70, 4],
        [220, 438, 72, 0],
        [256, 440, 68, -4],
        [292, 444, 58, -8],
      ]),
    }) +
    (look > 1
      ? put(
          224,
          516,
          0,
          plated(
            soft('-84,-52! 0,-62 78,-52! 88,14 64,56! -4,62 -72,54! -92,8'),
            tin,
            '-70,-36 66,-36 -60,38 54,38',
            path('M-100,-20H100V22H-100Z', '#2f7f96') +
              put(
                0,
                0,
                0,
                path('M-46,0Q-14,-24 22,0L42,-14V14L22,0Q-14,24 -46,0Z', '#f2e2bd') + circle(-28, -3, 3.4, '#1c2a2c'),
              ),
          ),
        ) + strap('M318,456Q334,520 316,596', '#4a3423', 9)
      : '') +
    (look
      ? put(
          362,
          482,
          6,
          solid([part(soft('-56,-24! -16,-4 46,-10! 50,10! -8,20 -62,0!'), '#3f7a62', { top: 3 })], 4.5) +
            put(
              18,
              24,
              0,
              circle(0, 0, 16, '#e8b23a', inked(4.5)) +
                line('M-14,2H14M0,4V14', CONTOUR, 3.4) +
                circle(-5, -7, 4, '#fff3c0'),
            ),
        )
      : '') +
    put(
      384,
      412,
      0,
      head() +
        (look > 1
          ? put(
              8,
              -58,
              -3,
              solid(
                [
                  part('M-30,12L-36,-26L-20,-10L-10,-38L3,-14L17,-38L25,-10L42,-24L34,12Q0,22 -30,12Z', '#d8b04a', {
                    top: 3,
                    inside: path('M-50,2Q0,12 50,2V24H-50Z', '#a9b4b2') + stroke('M-40,3Q0,12 44,3', 2.4, 0.6),
                  }),
                ],
                4.5,
              ) + circle(3, 8, 5, '#c9432b', inked(2.4)),
            )
          : ''),
      1.2,
    )
  );
}
