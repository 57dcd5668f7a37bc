import { type Look, one, type Picture, picture, type Row } from '../draw/picture';
import { circle, line, rect } from '../draw/svg';
import { part, shadow } from '../furniture/shapes';
import { farCity, hills, mist, suburb, trees, tuft } from '../places/aroundCamp';
import { SOIL_HEIGHT, SOIL_WIDTH, soil } from '../places/soil';
import { brickCell, CELL_HEIGHT, CELL_WIDTH, tentCell, woodenCell } from '../rooms/cells';

/** The country behind a camp and the soil under it. */
export const campGrounds = (): Picture[] => [
  picture('stage/yuan2.png', 1048, 1469, farCity()),
  picture('stage/zhong1.png', 1120, 320, suburb()),
  picture('stage/yuan1.png', 1612, 542, hills()),
  picture('stage/wu.png', 2500, 260, mist()),
  picture('stage/shu1.png', 1990, 560, trees()),
  picture('stage/cao1.png', 92, 66, tuft(3, 92, 66, 13)),
  picture('stage/cao2.png', 150, 110, tuft(8, 150, 110, 17)),
  picture('stage/soil.png', SOIL_WIDTH, SOIL_HEIGHT, soil()),
];

const cell = (draw: () => string): [number, number, Look] => [CELL_WIDTH, CELL_HEIGHT, one(draw)];
/** Walls and slabs that surround each room. */
export const campCells: Row[] = [
  ['cell', ...cell(brickCell)],
  ['cell1', ...cell(woodenCell)],
  ['cell_zhangpeng', ...cell(tentCell)],
];

/** A signpost beside the entrance, towards the road. */
const signpost = one(
  () =>
    shadow(42, 76, 30, 4) +
    part('M37,4H47V77H37Z', '#7d5633') +
    part('M74,12H22L4,27L22,42H74Z', '#c9b184') +
    line('M60,27H26M36,18L26,27L36,36', '#8a3a22', 6) +
    part('M14,48H62L74,57L62,66H14Z', '#8f6b42'),
);

/** A key on a dark ground, for it hangs over whatever is in the room. */
const key = one(
  ({ w, h }) =>
    rect(0, 0, w, h, '#0b0a08', 'rx="4" opacity=".75"') +
    circle(9, 13, 5, 'none', 'stroke="#ffd87e" stroke-width="3.4"') +
    line('M14,13H25M20,13v5M24,13v4', '#ffd87e', 3.4),
);

const edge = (w: number, h: number, colour: string, opacity: number) =>
  rect(2, 2, w - 4, h - 4, 'none', `stroke="${colour}" stroke-width="2" stroke-opacity="${opacity}"`);

export const campMarks: Row[] = [
  ['out', 80, 80, signpost],
  ['camp_auth_tip', 28, 26, key],
  ['camp_cell', 312, 202, one(({ w, h }) => edge(w, h, '#f0e2bd', 0.7))],
  [
    'camp_cell_select',
    312,
    202,
    one(({ w, h }) => rect(0, 0, w, h, '#2e86a8', 'opacity=".5"') + edge(w, h, '#bfe9f5', 1)),
  ],
  ['camp_entry', 34, 60, one(({ w, h }) => rect(1.5, 1.5, w - 3, h - 3, 'none', 'stroke="#5fd13a" stroke-width="3"'))],
];
