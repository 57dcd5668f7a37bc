import { box, image } from 'engine';

/** A place for gear: its sign shows until an item covers it. */
export const gearCell = (skin = '') => ({
  m_cellBg: image({ skin, width: 104, height: 104 }),
  ui_itemView: box({ x: -2, y: -2, width: 108, height: 108 }),
});
