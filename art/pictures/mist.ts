import * as look from '../draw/looks';
import type { Row } from '../draw/picture';

/** Signs of the runs through the mist. */
export const mist: Row[] = [
  ['icon_mist_explore_point', 36, 36, look.mark('walking-boot', 'amber')],
  ['icon_mist_san', 36, 36, look.mark('brain', 'water')],
  ['icon_mist_node_status_1', 36, 36, look.mark('position-marker', 'amber')],
  ['icon_mist_node_status_2', 36, 36, look.mark('check-mark', 'plant')],
];
