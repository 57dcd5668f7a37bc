import { one, type Picture, picture, type Row } from '../draw/picture';
import { between, ellipse, line, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { CONTOUR } from '../figures/limb';
import type { Scene } from '../places/mood';
import { hall, maze } from './maze';
import { packs } from './packs';
import { airDrop, firstTrade, growth, homeRoad, lanternNight, prize } from './scenes';

/** Icons of gift packs, beside those of other offers. */
export const packIcons: Row[] = Object.entries(packs).map(([name, draw]) => [`pack_${name}`, 160, 150, one(draw)]);

/** The arrow at the right end of a tab bar that goes on. */
const moreTabs = one(({ w, h }) => {
  const chevron = `M34,${h / 2 - 10}L43,${h / 2}L34,${h / 2 + 10}`;
  const veil = between(
    'veil',
    [0, 0, w, 0],
    [
      [0, '#2f2921', 0],
      [0.75, '#2f2921', 1],
    ],
  );
  return (
    `<defs>${veil}</defs>${rect(0, 0, w, h, use('veil'))}` +
    line(chevron, CONTOUR, 9, 'stroke-linecap="round" stroke-linejoin="round"') +
    line(chevron, '#dad3c2', 4, 'stroke-linecap="round" stroke-linejoin="round"')
  );
});
/** The ground of a row with a reward to fetch: lamp light from its left edge. */
const waiting = one(
  ({ w, h }) => ellipse(0, h / 2, w, h * 0.95, use('lamp'), 'opacity=".34"') + rect(0, 12, 6, h - 12, colour.accent),
);

export const activity: Row[] = [['tab_more', 58, 58, moreTabs], ['reward_light', 330, 153, waiting], ...maze];

const scenes: [path: string, width: number, height: number, Scene][] = [
  ['ui/day7_road.png', 716, 134, homeRoad],
  ['ui/day7_prize.png', 335, 249, prize],
  ['ui/monthcard_bg.jpg', 716, 993, airDrop],
  ['ui/firstrecharge_bg.jpg', 716, 993, firstTrade],
  ['ui/hdhb_4.jpg', 717, 424, lanternNight],
  ['ui/hdhb_5.jpg', 717, 424, hall],
  ['ui/lvreward_growth.png', 716, 98, growth],
];
export const activityScenes = (): Picture[] =>
  scenes.map(([path, width, height, scene]) => picture(path, width, height, scene(width, height)));
