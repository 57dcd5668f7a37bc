import { box } from 'engine';
import { rowButton, rowEnd, rowGround } from 'ui/common/chooser';
import { itemName } from 'ui/common/parts';

/** A part, or an empty place for one, with its effect. */
export const partRow = {
  ui_ground: rowGround(685, 126),
  ui_end: rowEnd(535, 150, 126),
  ui_name: itemName(132, 12, 390),
  ui_properties: box({ x: 132, y: 52, width: 395, height: 60 }),
};
/** Each row has two of them in one place, one for each state. */
export const partButton = (label: string) => rowButton(551, 33, label);
