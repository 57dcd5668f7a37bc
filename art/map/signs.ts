import { group } from '../draw/svg';
import * as countries from './countries';
import * as mountains from './mountains';
import * as oldTown from './oldTown';
import * as outskirts from './outskirts';
import { slab } from './props';

/** Places as signs on a map. */

/** Places by their IDs. */
export const nodes: Record<number, () => string> = {
  9: outskirts.camp,
  101: outskirts.station,
  102: outskirts.school,
  103: outskirts.farm,
  104: outskirts.tollGate,
  105: outskirts.bridge,
  106: outskirts.waterTower,
  107: outskirts.factory,
  201: oldTown.market,
  202: oldTown.metro,
  203: oldTown.hospital,
  204: oldTown.mall,
  205: oldTown.tunnel,
  206: oldTown.funfair,
  207: oldTown.ferry,
  208: oldTown.cinema,
  301: mountains.cabin,
  302: mountains.weatherStation,
  303: mountains.mine,
  304: mountains.orchard,
  305: mountains.quarry,
  306: mountains.pass,
  307: mountains.observatory,
  308: mountains.dam,
};

export const regions: Record<number, () => string> = {
  1: countries.outskirts,
  2: countries.oldTown,
  3: countries.mountains,
};

/** Cut out of paper: a pale rim, a dark contour, then the place itself, the back corner of its slab at x, y. */
export function sign(place: string, x: number, y: number): string {
  const outline = (colour: string, width: number, more = '') =>
    `<g stroke="${colour}" stroke-width="${width}" ${more}>${place}</g>`;
  return group(
    `translate(${x},${y}) scale(.95)`,
    `<g stroke="#0b0a08" stroke-width="13" opacity=".35" transform="translate(0,4)">${slab('#000000')}</g>` +
      outline('#eadbb0', 11) +
      outline('#15110c', 5.5) +
      outline('#15110c', 0.9, 'stroke-opacity=".75"'),
    'stroke-linejoin="round"',
  );
}
