import { box, image, label } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** One look among those of a room or a piece of furniture, 245 x 150: chosen, or still locked. */
export const skinCell = {
  ui_skinPH: box({ width: 245, height: 150 }),
  ui_nameLabel: label({
    x: 14,
    y: 114,
    width: 220,
    text: '--',
    fontSize: 20,
    bold: true,
    color: textColor.title,
    stroke: 3,
    overflow: 'hidden',
  }),
  ui_lock: image({ x: 122, y: 75, anchorX: 0.5, anchorY: 0.5, skin: 'ui/lock_102.png', visible: false }),
  ui_select: image({ x: -10, y: -8, ...stretched('select'), width: 266, height: 167, visible: false }),
};
