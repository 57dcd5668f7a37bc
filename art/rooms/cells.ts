import { at, line, path, rect, use } from '../draw/svg';
import { CONTOUR } from '../figures/limb';

/**
 * Rooms as the map of a camp shows them, cut open like a doll's house. Walls are 22 wide and slabs 20 high, and
 * neighbours share them.
 */
export const [CELL_WIDTH, CELL_HEIGHT] = [331, 220];
const [LEFT, RIGHT, CEILING, FLOOR] = [22, 309, 22, 200];
const WALLS = [2, RIGHT];

/** Walls and slabs round an opening, through which one sees the room. */
const shell = (colour: string, inside: string): string =>
  path(
    `M2,2H329V218H2ZM${LEFT},${CEILING}H${RIGHT}V${FLOOR}H${LEFT}Z`,
    colour,
    `fill-rule="evenodd" stroke="${CONTOUR}" stroke-width="4"`,
  ) +
  inside +
  line(`M${LEFT},${CEILING}H${RIGHT}V${FLOOR}H${LEFT}ZM2,2H329V218H2Z`, CONTOUR, 4) +
  rect(LEFT + 2, CEILING + 2, RIGHT - LEFT - 4, 20, use('shadeDown'), 'opacity=".75"');

/** A slab from wall to wall with a lit edge. */
const slab = (y: number, colour: string, lit: string): string => rect(2, y, 327, 19, colour) + rect(2, y, 327, 4, lit);
const joints = (d: string, opacity = 0.35): string => line(d, '#000000', 2, `opacity="${opacity}"`);

export const brickCell = (): string =>
  shell(
    '#6d5a4a',
    WALLS.map(x =>
      joints(
        Array.from({ length: 22 }, (_, i) => `M${x},${4 + i * 10}h20M${x + (i % 2 ? 7 : 14)},${4 + i * 10}v10`).join(
          '',
        ),
      ),
    ).join('') +
      slab(2, '#8b8474', '#cfc3a0') +
      slab(FLOOR, '#7d7667', '#c2b592') +
      joints([50, 130, 210, 290].map(x => `M${x},7l6,8l-4,7M${x + 30},204l-5,7l6,7`).join('')),
  );

/** Posts under a roof of tin. */
export const woodenCell = (): string =>
  shell(
    '#7a5636',
    WALLS.map(
      x =>
        rect(x, CEILING, 20, 178, '#80593a') +
        rect(x, CEILING, 5, 178, '#d3a066', 'opacity=".7"') +
        joints(`M${x + 11},26V196`, 0.3),
    ).join('') +
      rect(2, 2, 327, 20, '#6f7f7a') +
      Array.from({ length: 27 }, (_, i) => rect(4 + i * 12, 2, 6, 20, i % 5 === 2 ? '#a4623c' : '#93a39a')).join('') +
      rect(2, 2, 327, 4, '#e6dcb6', 'opacity=".8"') +
      slab(FLOOR, '#6b4a30', '#c79358') +
      joints('M60,204V218M140,204V218M230,204V218', 0.4),
  );

/** Canvas between two poles, on sandbags. */
export const tentCell = (): string =>
  shell(
    '#5f6a45',
    WALLS.map(x => rect(x, CEILING, 20, 178, '#6f7b50') + rect(x + 7, 4, 7, 196, '#a87443')).join('') +
      slab(2, '#7d8a58', '#cfcf94') +
      Array.from({ length: 11 }, (_, i) =>
        at(
          LEFT + i * 26.1,
          20,
          path('M0,0h26.1v8q-13,12 -26.1,0z', i % 2 ? '#b9b58a' : '#8a4a32', `stroke="${CONTOUR}" stroke-width="2.5"`),
        ),
      ).join('') +
      Array.from({ length: 10 }, (_, i) =>
        rect(2 + i * 33, 198, 33, 20, i % 2 ? '#a08c60' : '#8d7a52', `rx="8" stroke="${CONTOUR}" stroke-width="2.5"`),
      ).join(''),
  );
