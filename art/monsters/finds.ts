import { circle, ellipse, line, path, rect, use } from '../draw/svg';
import { CONTOUR, inked, limb, patch, seam, strap } from '../figures/limb';
import { pile, put, soft } from './shapes';

/** Finds of explorers, in the figures' box: they stand where people stand. */

const FOOT = 654;
const ground = (rx: number) => ellipse(238, FOOT, rx, rx * 0.13, use('soft'));

const wheel = (x: number) =>
  circle(x, 612, 42, '#26241f', inked(6)) +
  circle(x, 612, 22, '#8d8a7c', inked(3)) +
  circle(x, 612, 7, '#3a3832') +
  seam(`M${x - 30},594a36,36 0 0 1 26,-18`, 0.3, 4, '#ffffff');

/** An estate car; its boot stands open at the left. */
const car = () =>
  pile(
    ground(222),
    limb('M30,470L66,360L92,352L98,366L64,480Z', '#5f7a78', { top: 3 }),
    limb('M60,372L84,364L66,424L44,430Z', '#2c3a3b', { contour: 3 }),
    limb(
      'M30,478L74,464L124,390Q130,382 142,382H286Q302,382 314,394L362,464L430,482Q446,488 446,506V592L430,606H44L28,592Z',
      '#6f8c88',
      {
        top: 4,
        side: -30,
        inside:
          path('M20,548H460V620H20Z', '#000000', 'opacity=".16"') +
          path(
            'M120,530q30,-18 52,4q20,30 -10,40q-46,8 -42,-44zM330,500q30,-10 44,8l-6,26h-40z',
            '#8f4f2c',
            'opacity=".75"',
          ),
      },
    ),
    // The boot is dark, with a blanket and a can in it.
    limb('M36,486L78,470L82,560H36Z', '#1f211e', { contour: 4 }),
    limb('M40,532Q58,514 80,528V560H40Z', '#a5693a', { contour: 3, top: 2 }),
    limb('M46,500H68V530H46Z', '#b53a26', { contour: 3 }),
    limb('M102,464L146,402H200V464Z', '#2c3a3b', {
      contour: 4,
      inside: path('M150,396H176L136,470H108Z', '#ffffff', 'opacity=".16"'),
    }),
    limb('M214,402H284Q294,402 300,410L338,464H214Z', '#2c3a3b', {
      contour: 4,
      inside:
        path('M240,396H262L230,470H206Z', '#ffffff', 'opacity=".16"') +
        line('M300,408L286,440L310,462M286,440L258,446', '#c9d0cc', 2.5),
    }),
    seam('M206,402V594M96,472L96,560M340,470L346,560Q330,590 322,594', 0.6, 3),
    strap('M222,494h26M112,494h26', '#c9c3aa', 5, 4),
    limb('M414,502L446,510V534L418,528Z', '#f1e4b4', { contour: 4 }),
    limb('M424,566H458V592H424Z', '#8d8a7c', { contour: 4, top: 2 }),
    wheel(118),
    wheel(360),
  );

/** A cabinet for first aid, one door on its last hinge. */
const cabinet = () =>
  pile(
    ground(170),
    limb('M116,250H352V640H116Z', '#c9cdbd', { top: 5, side: -190 }),
    limb('M134,272H334V620H134Z', '#39423f', { contour: 4 }),
    [370, 472, 574].map(y => limb(`M134,${y}H334V${y + 12}H134Z`, '#a8ad9d', { contour: 3 })).join(''),
    limb('M156,324H184V370H156Z', '#8f5a2c', { contour: 3, top: 2 }),
    limb('M160,312H180V326H160Z', '#e6dfc4', { contour: 3 }),
    limb('M194,336H226V370H194Z', '#e9e3cf', {
      contour: 3,
      inside: path('M206,340h8v26h-8zM198,349h24v8h-24z', '#b53a26'),
    }),
    limb('M150,440q28,-16 54,0v32h-54z', '#e9e3cf', { contour: 3, top: 2 }),
    limb('M270,430H290V472H270Z', '#5d8a82', { contour: 3 }),
    limb('M160,544H232V574H160Z', '#a5693a', { contour: 3, top: 2 }),
    put(
      336,
      262,
      9,
      limb('M0,0H104V356H0Z', '#dadccb', { top: 4, side: -70 }) +
        limb('M14,26H90V330H14Z', '#cfd2c1', { contour: 3 }) +
        path('M42,120H62V150H92V170H62V200H42V170H12V150H42Z', '#b53a26', inked(3)) +
        strap('M88,232v34', '#6f7674', 6, 5) +
        path('M20,290q14,-12 26,4l-6,26h-22z', '#8f4f2c', 'opacity=".6"'),
    ),
    limb('M116,250L134,272V620L116,640Z', '#b3b8a7', { contour: 4 }),
    limb('M124,636H152V656H124ZM316,636H344V656H316Z', '#6f7674', { contour: 5 }),
    path('M116,560q20,-16 18,24v50h-18z', '#8f4f2c', 'opacity=".55"'),
  );

const BUSH = [
  [118, 560, 74, '#3f5a32'],
  [352, 562, 76, '#3f5a32'],
  [170, 476, 78, '#4b6b38'],
  [304, 470, 82, '#4b6b38'],
  [238, 420, 76, '#567a3e'],
  [236, 550, 92, '#5d8444'],
] as const;
export const clump = (x: number, y: number, r: number) =>
  soft(
    Array.from({ length: 14 }, (_, i) => {
      const [angle, out] = [(i / 14) * Math.PI * 2, i % 2 ? r : r * 0.82];
      return `${(x + Math.cos(angle) * out).toFixed()},${(y + Math.sin(angle) * out * 0.9).toFixed()}`;
    }).join(' '),
  );
const berry = (x: number, y: number) => circle(x, y, 11, '#c9301f', inked(3.5)) + circle(x - 3.5, y - 4, 3, '#ffb49c');
const BERRIES =
  '92,540 130,580 158,520 120,500 176,450 206,488 150,600 214,400 250,440 282,392 300,460 338,440 330,500 262,512 210,540 240,580 286,560 190,594 318,584 362,540 392,576 374,600 276,616 226,626';
const berries = () =>
  pile(
    ground(196),
    strap('M238,656Q232,610 200,560M240,656Q250,600 290,560M236,656V580', '#6b4a2c', 12, 8),
    BUSH.map(([x, y, r, colour]) => limb(clump(x, y, r), colour, { top: 6, side: -r * 0.7 })).join(''),
    seam('M150,470q16,10 14,26M290,440q18,8 18,26M210,520q20,8 22,28M330,560q-18,6 -20,22M110,566q14,4 20,18', 0.35, 4),
    BERRIES.split(' ')
      .map(at => at.split(',').map(Number))
      .map(([x, y]) => berry(x, y))
      .join(''),
  );

const crate = (w: number, h: number) =>
  limb(`M0,0H${w}V${h}H0Z`, '#b07a44', { top: 4, side: -w * 0.72 }) +
  [0.34, 0.67].map(t => seam(`M4,${h * t}H${w - 4}`, 0.6, 3.5)).join('') +
  limb(`M0,0H22V${h}H0Z`, '#c79155', { contour: 4, top: 3 }) +
  limb(`M${w - 22},0H${w}V${h}H${w - 22}Z`, '#9a6838', { contour: 4, top: 3 }) +
  [12, h - 12].map(y => circle(11, y, 3, CONTOUR) + circle(w - 11, y, 3, CONTOUR)).join('');
const crates = () =>
  pile(
    ground(206),
    put(92, 500, 0, crate(190, 150)),
    // The upper one is broken open: tins stand in the straw.
    limb('M150,404L164,372L190,386L214,364L240,384L268,368L290,404Z', '#d9b25e', { contour: 4 }),
    limb('M176,352H210V404H176Z', '#a9b4b4', { contour: 4, inside: rect(170, 366, 50, 22, '#b53a26') }),
    limb('M222,360H256V404H222Z', '#a9b4b4', { contour: 4, inside: rect(216, 374, 50, 20, '#4f7a74') }),
    put(122, 396, -3, crate(196, 108)),
    limb('M196,398L232,392L244,440L226,470L214,442L202,452Z', '#2a1f16', { contour: 4 }),
    put(302, 372, 34, limb('M0,0H22V120L14,112L8,122L0,114Z', '#c79155', { contour: 5, top: 3 })),
    limb(soft('312,654! 296,610 304,556 326,528 374,526 404,552 418,606 404,654!'), '#b9a878', { top: 5, side: -74 }),
    limb('M326,532Q318,508 330,492L350,504L366,488L382,496Q388,512 376,532Z', '#cbbb8c', { contour: 5 }),
    strap('M324,532Q350,542 378,532', '#7a5232', 6, 5),
    patch('M336,586h38v34h-38z', '#8d8f60'),
    seam('M318,568q10,30 4,66M398,572q-8,30 0,64', 0.35, 4),
  );

/** A stem with leaves on both sides; the flower sits on its top. */
const herb = (x: number, y: number, high: number, lean: number, flower: string) => {
  const leaves = [0.2, 0.38, 0.56, 0.74].flatMap((t, i) =>
    [-1, 1].map(side => {
      const [a, b] = [x + lean * t * t, y - high * t];
      const size = (1 - t * 0.55) * 1.5;
      return put(
        a,
        b,
        side > 0 ? -28 : 208,
        limb('M0,0Q20,-20 54,-4Q30,16 0,0Z', i % 2 ? '#6f9a48' : '#5d8640', {
          contour: 4.5,
          inside: seam('M4,0L46,-3', 0.35, 2.5),
        }),
        size,
      );
    }),
  );
  const [a, b] = [x + lean, y - high];
  const head = [0, 72, 144, 216, 288].map(turn =>
    put(a, b, turn, limb('M0,0Q-13,-16 0,-32Q13,-16 0,0Z', flower, { contour: 4.5 })),
  );
  return (
    strap(`M${x},${y}Q${x},${y - high * 0.6} ${a},${b}`, '#4b6b34', 8, 7) +
    leaves.join('') +
    head.join('') +
    circle(a, b, 9, '#f2c14a', inked(4))
  );
};
const stoneShape = (text: string, colour: string) => limb(soft(text), colour, { top: 5, side: -40 });
const herbs = () =>
  pile(
    ground(200),
    stoneShape('64,654! 58,606 92,570 140,576 170,620 172,654!', '#7d7c70'),
    herb(180, 640, 250, -46, '#e9e3cf'),
    herb(306, 642, 270, 44, '#e9e3cf'),
    herb(240, 646, 340, 4, '#d9a8c4'),
    stoneShape('318,654! 322,608 356,578 400,590 420,630 420,654!', '#8d8b7c'),
    stoneShape('168,656! 176,622 210,606 252,616 270,656!', '#99968a'),
    seam('M96,600l16,20l-8,20M372,606l-10,22l14,18', 0.4, 4),
    path('M140,656l10,-34l8,34zM290,656l8,-40l10,40zM424,656l4,-26l10,26z', '#5d8640', inked(4)),
  );

const BOTTLES = ['#b53a26', '#4f7a74', '#d09a3e', '#6f9a48'];
const shelf = (y: number, missing: number[]) =>
  [0, 1, 2, 3]
    .filter(i => !missing.includes(i))
    .map(i => limb(`M${152 + i * 36},${y}V${y - 34}l5,-10h10l5,10V${y}Z`, BOTTLES[(i + y) % 4], { contour: 3 }))
    .join('') + limb(`M142,${y}H296V${y + 9}H142Z`, '#6f7674', { contour: 3 });
/** A vending machine without power. */
const machine = () =>
  pile(
    ground(176),
    limb('M112,216H368V644H112Z', '#8f3527', { top: 5, side: -200 }),
    limb('M112,216H368V268H112Z', '#b9503a', { contour: 4, top: 4 }),
    // Its sign: a bottle with a wave, no words.
    path(
      'M140,242q14,-16 28,0t28,0t28,0t28,0t28,0',
      'none',
      'stroke="#f0e3c0" stroke-width="8" stroke-linecap="round"',
    ),
    limb('M136,286H302V548H136Z', '#1f2a2c', { contour: 5 }),
    shelf(364, [1]),
    shelf(446, [0, 3]),
    shelf(528, [1, 2]),
    path('M136,286H226L160,548H136Z', '#ffffff', 'opacity=".12"'),
    line(
      'M244,392L206,350L214,300M244,392L290,356L302,340M244,392L286,440L280,520M244,392L200,430L140,436M206,350L160,340M286,440L302,446',
      '#dfe8e2',
      3.5,
    ),
    path('M232,380l18,-6l10,18l-12,16l-18,-8z', '#0d0f0f', 'stroke="#dfe8e2" stroke-width="3"'),
    limb('M318,300H352V352H318Z', '#2a2d2a', { contour: 4 }),
    [372, 396, 420].map(y => circle(326, y, 6, '#d9cba6', inked(3)) + circle(344, y, 6, '#d9cba6', inked(3))).join(''),
    limb('M322,446H348V492H322Z', '#a9b4b4', { contour: 4, inside: rect(333, 454, 4, 22, '#14110e') }),
    limb('M140,570H300V618H140Z', '#14110e', { contour: 5 }),
    limb('M140,570H300V590L290,600H150L140,590Z', '#6f7674', { contour: 4, top: 2 }),
    limb('M124,640H158V656H124ZM322,640H356V656H322Z', '#3a2a24', { contour: 5 }),
    path('M112,590q22,-14 24,20v34h-24zM330,560q26,-10 38,10v40q-30,-8 -38,-50z', '#5b2317', 'opacity=".6"'),
  );

/** Finds by the names of their files. */
export const finds: Record<string, () => string> = { car, cabinet, berries, crates, herbs, machine };
