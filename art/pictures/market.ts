import { bottle, bread, firstAid, looseCaps, supplyBox } from '../activity/goods';
import * as look from '../draw/looks';
import { type Picture, picture, type Row } from '../draw/picture';
import { circle, cut, ellipse, group, line, path, rect, use } from '../draw/svg';

import * as headwear from '../figures/headwear';
import { CONTOUR, limb, seam, within } from '../figures/limb';
import { weapons } from '../figures/weapons';
import type { Scene } from '../places/mood';
import { bust, type Looks } from './people';

/** A stall under a bridge, where nobody asks where things come from. */

const SHEET = '#27312f';

const DEALER: Looks = {
  Gender: 2,
  Avatars: [],
  Nielian: [1, 1204, 2, 2213, 3, 3201, 4, 4203, 5, 5201],
  Equips: [102, 401, 10501],
};
/** The dealer, with her face at a point. */
const dealer = (x: number, y: number, scale: number) =>
  group(`translate(${x},${y}) scale(${scale}) translate(-238,-98)`, bust(DEALER) + headwear.hood('#3a6265'));

const standing = (x: number, y: number, scale: number, thing: string, turn = 0) =>
  group(`translate(${x},${y}) rotate(${turn}) scale(${scale})`, thing);

/** Corrugated iron in lamp light. */
const wall = (w: number, h: number, light: number) =>
  rect(0, 0, w, h, SHEET) +
  Array.from({ length: Math.ceil(w / 29) }, (_, i) => {
    const x = i * 29;
    return rect(x, 0, 12, h, '#000000', 'opacity=".2"') + rect(x + 13, 0, 3, h, '#cfe0cf', 'opacity=".07"');
  }).join('') +
  ellipse(light, h * 0.55, 330, h, use('lamp'), 'opacity=".6"');

const lantern = (x: number, y: number, scale = 1) =>
  standing(
    x,
    y,
    scale,
    ellipse(0, 0, 40, 8, use('soft')) +
      line('M-15,-58Q0,-84 15,-58', CONTOUR, 7) +
      line('M-15,-58Q0,-84 15,-58', '#c9a04f', 3) +
      limb('M-16,-60H16L21,-48H-21Z', '#3f6a5c', { contour: 3.4 }) +
      limb('M-17,-48H17V-10H-17Z', '#ffd985', {
        contour: 3.4,
        inside: path('M-9,-10q-3,-20 9,-32q12,12 9,32z', '#fff6d8'),
      }) +
      seam('M-7,-48V-10M7,-48V-10', 1, 2.4, CONTOUR) +
      limb('M-22,-10H22L26,0H-26Z', '#3f6a5c', { contour: 3.4 }),
  );

/** Planks from above; they widen towards the player. */
const table = (w: number, h: number) =>
  rect(0, 0, w, h, '#6f4a2c') +
  [0.21, 0.45, 0.74]
    .map(share => seam(`M0,${h * share}H${w}`, 0.5, 2.8) + seam(`M0,${h * share + 3}H${w}`, 0.16, 1.6, '#ffe2ae'))
    .join('') +
  rect(0, 0, w, 20, use('shadeDown')) +
  rect(0, 0, w, 3, CONTOUR);

const BULBS = [
  [70, 27],
  [156, 36],
  [430, 40],
  [612, 30],
];
const bulb = ([x, y]: number[]) =>
  circle(x, y + 9, 30, use('lamp'), 'opacity=".75"') +
  rect(x - 4, y - 3, 8, 7, CONTOUR) +
  ellipse(x, y + 9, 6, 7, '#ffe9a8', `stroke="${CONTOUR}" stroke-width="2.6"`);

const sign = () =>
  seam('M46,62V32M110,58V30', 1, 2.6, '#8d7f66') +
  group(
    'translate(36,62) rotate(-5)',
    limb('M0,0H84V52H0Z', '#b5472c', {
      contour: 4,
      inside: [0, 1, 2]
        .map(i => path(`M${16 + i * 19},11h10l-13,30h-10z`, '#f2d9a0', `opacity="${1 - i * 0.2}"`))
        .join(''),
    }),
  );

/** The stall over the search field, which lies on the counter. */
const stall: Scene = (w, h) => {
  const y = 168;
  return [
    wall(w, y, 270),
    line(`M-10,10Q180,62 360,30T${w + 10},12`, '#0b0a08', 3.4),
    ...BULBS.map(bulb),
    sign(),
    seam('M470,28L452,70M560,22L566,62', 1, 2.6, '#8d7f66'),
    group('translate(508,82) rotate(18) scale(.72) translate(-345,-290)', weapons.rifle),
    seam('M650,22L646,62M678,20L684,62', 1, 2.6, '#8d7f66'),
    group('translate(664,84) scale(.86) translate(-240,-112)', headwear.gasMask()),
    dealer(222, 84, 0.98),
    rect(0, 0, w, 18, use('shadeDown')),
    rect(0, y - 3, w, h - y + 3, CONTOUR),
    rect(0, y, w, 12, '#c08a50'),
    rect(0, y + 12, w, h - y, '#5f3f27'),
    rect(0, y + 12, w, 10, '#000000', 'opacity=".35"'),
    seam(`M0,${y + 46}H${w}`, 0.4, 2.6),
    ellipse(346, y - 28, 110, 90, use('lamp'), 'opacity=".9"'),
    lantern(346, y + 4),
    standing(40, y + 5, 0.75, firstAid()),
    standing(86, y + 5, 0.72, bottle()),
    standing(112, y + 5, 0.66, bottle()),
    standing(412, y + 5, 0.66, bread(), -8),
    standing(440, y + 5, 0.66, bread(), 6),
    group(`translate(520,${y - 72}) scale(.38)`, supplyBox()),
    looseCaps([474, y, 8], [494, y + 2, 8], [484, y - 6, 8], [632, y + 2, 8]),
  ].join('');
};

/** The counter at the foot of the player's own offers. */
const counter: Scene = (w, h) =>
  table(w, h) +
  ellipse(380, 40, 150, 90, use('lamp'), 'opacity=".6"') +
  lantern(382, 84, 0.86) +
  looseCaps([426, 82, 10], [446, 86, 10], [436, 74, 10], [466, 82, 8]);

/** The dealer says what the market takes; the price is written on a tag. */
const bargain: Scene = (w, h) => {
  const paper = cut(180, 24, 526, 122, 16, 4);
  return (
    rect(0, 0, w, h, '#2c2720') +
    within(
      `M0,0H${w}V${h - 14}L${w - 14},${h}H0Z`,
      [
        wall(w, 190, 120),
        dealer(96, 96, 1.06),
        rect(0, 0, w, 16, use('shadeDown')),
        group('translate(0,186)', table(w, h - 186)),
        ellipse(640, 250, 150, 90, use('lamp'), 'opacity=".7"'),
        lantern(640, 292),
        group('translate(4,6)', path(paper, '#000000', 'opacity=".4"')),
        path(`${paper}M182,76L164,92L182,108Z`, use('paper'), 'stroke="#6b5a3c" stroke-width="2"'),
        group(
          'translate(22,206)',
          path('M6,60L36,8H536V106H36Z', '#000000', 'opacity=".4"') +
            path('M0,52L32,0H532V104H32Z', CONTOUR) +
            path('M4,52L34,4H528V100H34Z', use('paper')) +
            circle(24, 52, 7, CONTOUR, 'stroke="#b89a62" stroke-width="3"'),
        ),
      ].join(''),
    )
  );
};

const turned = (d: string) => look.sign(look.stroked(d), 'steel', 0.5);
export const market: Row[] = [
  ['tab_bmart', 130, 52, look.dialogTab()],
  ['btn_page_pre', 60, 58, turned('M64,20L34,50L64,80')],
  ['btn_page_next', 60, 58, turned('M36,20L66,50L36,80')],
];

const scenes: [path: string, width: number, height: number, Scene][] = [
  ['ui/bmart_stall.jpg', 713, 238, stall],
  ['ui/bmart_table.jpg', 713, 106, counter],
  ['ui/bmart_dealer.jpg', 714, 342, bargain],
];
export const marketScenes = (): Picture[] =>
  scenes.map(([path, width, height, scene]) => picture(path, width, height, scene(width, height)));
