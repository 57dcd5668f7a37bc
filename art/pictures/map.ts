import { mark } from '../draw/looks';
import { state } from '../draw/materials';
import { one, type Row, three } from '../draw/picture';
import { circle, cut, ellipse, line, path, radial, rect, use } from '../draw/svg';
import { colour } from '../draw/tokens';
import { within } from '../figures/limb';
import { nodes, regions, sign } from '../map/signs';
import { tideSign } from './tide';

type Drawings = Record<number, () => string>;
const cutOuts = (drawings: Drawings, width: number, height: number, above: number): Row[] =>
  Object.entries(drawings).map(([id, draw]) => [id, width, height, one(({ w }) => sign(draw(), w / 2, above))]);

/** Signs of places on the map of their region, and of regions on that of the world. */
export const nodeIcons = cutOuts(nodes, 120, 128, 54);
export const regionIcons = cutOuts(regions, 123, 176, 99);

const SCRAP = 'M4,6L36,2L70,7L102,3L100,104L69,108L35,103L3,107Z';
/** A scrap of a region's map, folded twice; a pin where one stands. */
const scrap = one(
  () =>
    path(SCRAP, '#000000', 'opacity=".45" transform="translate(1,3)"') +
    within(
      SCRAP,
      rect(0, 0, 104, 112, '#c9b17b') +
        path('M60,0H104V46Q84,58 70,40T60,0ZM0,70Q22,66 26,88T10,112H0Z', '#8f9455') +
        line('M-4,30Q26,34 30,60T62,112', '#6a9a9c', 9) +
        line('M-4,92L44,66L104,82M44,66L56,-4', '#7b6540', 7) +
        line('M-4,92L44,66L104,82M44,66L56,-4', '#eadbb0', 4.6) +
        path('M36,0H70V112H35Z', '#000000', 'opacity=".1"') +
        circle(52, 52, 62, 'none', 'stroke="#3a2c18" stroke-width="20" stroke-opacity=".16"'),
    ) +
    path(
      'M46,24a16,16 0 0 1 16,16q0,11 -16,30q-16,-19 -16,-30a16,16 0 0 1 16,-16z',
      '#a2301f',
      'stroke="#3a120c" stroke-width="2"',
    ) +
    circle(46, 40, 6, '#f1e4c2'),
);
const scrapEdge = one(() => line(SCRAP, '#f4ead0', 1.5, 'opacity=".7"'));

/** The sign beside a road that leads to another region, with the region's name. */
const roadSign = three(
  ({ w, band }) =>
    path('M36,52h10v13H36zM140,52h10v13h-10z', colour.void) +
    path(cut(0, 0, w, 56, 10, 4), colour.void) +
    path(cut(3, 3, w - 6, 50, 9, 3), '#e8dcb6') +
    path(cut(6, 6, w - 12, 44, 8, 2), '#2f5f59') +
    path(cut(6, 6, w - 12, 12, 8, 0), '#ffffff', 'opacity=".1"') +
    path('M17,42L25,14H31L39,42ZM27,17v5h2v-5zM26.6,26v6h2.8v-6zM26,36v4h4v-4z', '#e8dcb6', 'fill-rule="evenodd"') +
    state(w, 56, band),
);

const disc = (r: number) => `M${49 - r},49a${r},${r} 0 1 0 ${2 * r},0a${r},${r} 0 1 0 ${-2 * r},0Z`;
const dusk = one(() => within(disc(44), rect(0, 0, 98, 98, '#5f7274') + circle(72, 24, 40, '#ffe0a0', 'opacity=".4"')));
/** The pointer round the player's own face: an amber ring that ends on the place. */
const pointer = one(
  () =>
    ellipse(49, 128, 49, 17, use('lamp')) +
    path(`M49,143L27,86Q49,98 71,86Z${disc(49)}${disc(39)}`, colour.void, 'fill-rule="evenodd"') +
    path('M49,134L33,91Q49,98 65,91Z', colour.accent) +
    path('M49,134V95.5Q58,94.5 65,91Z', '#a86a08') +
    path(disc(46) + disc(41), colour.accent, 'fill-rule="evenodd"') +
    path('M8,28A46,46 0 0 1 90,28A50,50 0 0 0 8,28Z', '#ffe6a6'),
);

/** Light behind the region where the player is, strongest along the edge of the region's picture. */
const halo = one(({ w, h }) => {
  const light = radial('halo', [
    [0, colour.accentHigh, 0.9],
    [0.5, colour.accentHigh, 0.75],
    [0.72, colour.accent, 0.38],
    [1, colour.accent, 0],
  ]);
  return `<defs>${light}</defs>${ellipse(w / 2, h / 2, w / 2, h / 2, use('halo'))}`;
});

/** Parts of the maps besides their signs. */
export const mapParts: Row[] = [
  ['mini_map_bg mini_map_bg2', 104, 112, scrap],
  ['mini_map_front', 104, 112, scrapEdge],
  ['btn_map_adjacent_region', 186, 65, roadSign],
  ['map_face_bg', 98, 98, dusk],
  ['map_face_front2', 98, 145, pointer],
  ['map_face_zaiju', 36, 36, mark('jeep')],
  ['region_effect', 220, 270, halo],
  ['tide_bg', 220, 84, tideSign],
];
