import { at, circle, ellipse, group, line, mix, path, use } from '../draw/svg';
import { CONTOUR, darker, inked, limb, seam } from '../figures/limb';

/** The beast of the old year, 300 high, its paws on y 0. It hates noise. */

const FUR = '#3f8474';
const DEEP = darker(FUR, 0.3);
const RED = '#bf4528';
const GOLD = '#e0a53a';
const CREAM = '#efe2bd';

const mirrored = (side: number, drawing: string) => group(`scale(${side},1)`, drawing);
const both = (draw: (side: number) => string): string => mirrored(1, draw(1)) + mirrored(-1, draw(-1));
const stripes = (d: string) => seam(d, 0.9, 5, GOLD);

const claws = (x: number, y: number) =>
  [-17, 0, 17]
    .map(dx =>
      limb(`M${x + dx - 8},${y - 6}Q${x + dx},${y - 15} ${x + dx + 8},${y - 6}L${x + dx},${y + 9}Z`, CREAM, {
        contour: 3,
      }),
    )
    .join('');

/** A ring of curls round the face. */
function curls(radius: number, count: number, size: number): string {
  const points = Array.from({ length: count + 1 }, (_, i) => {
    const turn = ((i + 0.5) / count) * Math.PI * 2 - Math.PI / 2;
    return `${(Math.cos(turn) * radius * 1.08).toFixed(1)},${(Math.sin(turn) * radius * 0.94 - 176).toFixed(1)}`;
  });
  return `M${points.join(`A${size},${size} 0 0 1 `)}Z`;
}

const tail = () =>
  limb('M100,-60C180,-60 214,-110 196,-160C190,-180 166,-176 168,-158C176,-120 140,-100 96,-104Z', DEEP, { top: 3 }) +
  limb(
    'M196,-146C224,-166 222,-206 196,-232C196,-212 182,-214 176,-226C164,-206 152,-190 166,-160C174,-146 186,-142 196,-146Z',
    RED,
    {
      top: 3,
      inside: seam('M186,-152Q196,-178 190,-206M178,-160Q182,-180 176,-196', 0.3),
    },
  );
const trunk = () =>
  limb('M-128,-34C-160,-130 -116,-220 0,-220C116,-220 160,-130 128,-34Q122,0 84,0H-84Q-122,0 -128,-34Z', DEEP, {
    top: 4,
    inside: stripes('M-110,-90q10,10 22,8M-116,-64q12,10 26,6M110,-90q-10,10 -22,8M116,-64q-12,10 -26,6'),
  }) +
  limb('M-46,-110H46Q56,-40 30,-8H-30Q-56,-40 -46,-110Z', CREAM, {
    contour: 4,
    inside: seam('M-36,-62Q0,-50 36,-62M-34,-36Q0,-24 34,-36', 0.2, 4),
  });

const forelegs = () =>
  both(
    () =>
      limb(
        'M40,-120C58,-128 92,-116 96,-88C100,-56 100,-36 108,-20Q116,2 98,2H46Q34,0 38,-22C42,-50 40,-90 40,-120Z',
        FUR,
        {
          top: 4,
          inside: stripes('M90,-84q-14,8 -26,4M94,-62q-14,8 -28,4'),
        },
      ) + claws(74, -1),
  );
const hindPaws = () =>
  both(() => limb('M56,-6Q60,-44 96,-44Q134,-42 132,-6Q130,2 120,2H66Q56,2 56,-6Z', FUR, { top: 4 }) + claws(94, -1));

const ears = (isScared: boolean) =>
  both(() =>
    isScared
      ? limb('M88,-238Q150,-246 172,-206Q132,-198 96,-206Z', FUR, {
          top: 3,
          inside: path('M108,-226Q140,-230 156,-210Q130,-208 108,-214Z', '#d98a72'),
        })
      : limb('M76,-258Q104,-318 142,-318Q146,-268 112,-232Z', FUR, {
          top: 3,
          inside: path('M94,-256Q112,-290 132,-300Q130,-264 110,-242Z', '#d98a72'),
        }),
  );
const head = () =>
  limb(curls(136, 15, 33), RED, { top: 5, inside: line(curls(106, 15, 26), '#000000', 4, 'opacity=".25"') }) +
  limb(curls(107, 13, 29), GOLD, { contour: 4, top: 4 }) +
  limb(
    'M-96,-196C-98,-254 -56,-270 0,-270C56,-270 98,-254 96,-196C106,-156 90,-104 42,-96H-42C-90,-104 -106,-156 -96,-196Z',
    FUR,
    {
      top: 5,
      inside:
        path('M-100,-150Q-60,-180 0,-168Q60,-180 100,-150V-80H-100Z', mix(FUR, CREAM, 0.35)) +
        both(() => circle(76, -150, 15, '#d8694c', 'opacity=".55"')),
    },
  ) +
  limb('M-17,-256C-18,-296 -6,-330 16,-352C18,-320 26,-290 18,-256Q0,-246 -17,-256Z', CREAM, {
    contour: 5,
    top: 3,
    inside: seam('M-17,-276Q2,-268 20,-278M-14,-296Q2,-290 19,-298M-8,-316Q4,-312 16,-318', 0.35, 3.4),
  });

const TEETH =
  'M-72,-148L-62,-112L-50,-140L-40,-122L-30,-136L-20,-122L-10,-134L0,-122L10,-134L20,-122L30,-136L40,-122L50,-140L62,-112L72,-148Z';
const roar = () =>
  limb('M-76,-146Q0,-122 76,-146Q78,-98 36,-92Q0,-86 -36,-92Q-78,-98 -76,-146Z', '#5b1a16', {
    contour: 5,
    inside:
      path('M-30,-84Q0,-116 30,-84Z', '#d9665c') +
      path(TEETH, '#f8f1e2') +
      path('M-52,-88L-44,-110L-34,-88ZM52,-88L44,-110L34,-88Z', '#f8f1e2'),
  });
const chatter = () =>
  limb(
    'M-44,-128Q-24,-142 0,-134Q24,-142 44,-128Q50,-104 28,-102Q14,-110 0,-104Q-14,-110 -28,-102Q-50,-104 -44,-128Z',
    '#5b1a16',
    { contour: 4, inside: seam('M-42,-124l8,9l8,-11l9,11l9,-12l8,12l9,-12l9,12l8,-11l8,9', 1, 7, '#f8f1e2') },
  );
const nose = () =>
  limb('M-30,-166Q0,-186 30,-166Q28,-142 0,-140Q-28,-142 -30,-166Z', '#b8402a', {
    contour: 4.5,
    top: 3,
    inside: ellipse(-12, -152, 5, 4, CONTOUR) + ellipse(12, -152, 5, 4, CONTOUR),
  });

/** The beast's mood shows in its eyes and brows. Both eyes look the same way, and have their light on the same side. */
const eyes = (isScared: boolean) =>
  both(side => {
    const [rx, ry, white] = isScared ? [27, 29, '#f8f1e2'] : [25, 22, '#ffe27a'];
    const [y, r, shine] = isScared ? [-204, 6, 2] : [-197, 11, 3.6];
    return (
      ellipse(46, -200, rx, ry, white, inked(5)) +
      mirrored(side, circle(46 * side, y, r, '#140c0a') + circle(46 * side + 4, y - 4, shine, '#ffffff')) +
      group(
        `rotate(${isScared ? 22 : -22} 46 -226)`,
        limb('M14,-224Q14,-244 32,-242Q40,-256 56,-248Q72,-254 78,-240Q92,-236 86,-222Q48,-234 14,-224Z', CREAM, {
          contour: 4,
          top: 2,
        }),
      )
    );
  });

const armsOverHead = () =>
  both(
    () =>
      limb(
        'M112,-60C160,-92 170,-190 128,-248C116,-272 70,-276 62,-254C58,-238 74,-232 88,-226C116,-190 108,-130 82,-98Z',
        FUR,
        {
          top: 4,
          inside: stripes('M132,-120q-16,0 -28,-8M136,-146q-16,0 -26,-8'),
        },
      ) + seam('M74,-262q-4,10 2,18M92,-266q-4,12 2,22', 0.5, 4),
  );
const sweat = () =>
  [
    [-138, -262],
    [146, -250],
    [-120, -300],
  ]
    .map(([x, y]) => at(x, y, path('M0,0q9,14 0,19q-9,-5 0,-19z', '#bfe3ea', inked(3))))
    .join('');

export const nian = (isScared: boolean): string =>
  ellipse(0, 0, 190, 24, use('soft')) +
  tail() +
  trunk() +
  (isScared ? hindPaws() : forelegs()) +
  ears(isScared) +
  head() +
  (isScared ? chatter() : roar()) +
  nose() +
  eyes(isScared) +
  (isScared ? armsOverHead() + sweat() : '');
