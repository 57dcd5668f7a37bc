import { box } from 'engine';
import { rowButton, rowEnd, rowGround } from 'ui/common/chooser';
import { itemName } from 'ui/common/parts';

/** A part, or the place for one, with what it gives. */
export const partRow = {
  ui_ground: rowGround(685, 126),
  ui_end: rowEnd(535, 150, 126),
  ui_name: itemName(132, 12, 390),
  ui_properties: box({ x: 132, y: 52, width: 395, height: 60 }),
};
/** Two of them lie in one place, one for each state of the row. */
export const partButton = (label: string) => rowButton(551, 33, label);
