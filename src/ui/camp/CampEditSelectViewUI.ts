/*
 * Lays out a framed cell with a selection picture and a hint that a new room can be built; both
 * start hidden and are switched on by the user of the view.
 */
import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The view is anchored at its middle, so its x and y give the centre of the cell.
 */
const whole = { width: 312, height: 202 };

/** Lies over a cell of a camp's map while its owner builds. */
export class CampEditSelectViewUI extends layout(
  View,
  { ...whole, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_ground: image({ skin: 'ui/camp_cell.png' }),
    ui_frame: image({ ...whole, ...stretched('p_007') }),
    ui_select: image({ skin: 'ui/camp_cell_select.png', visible: false }),
    ui_newLabel: label({
      ...whole,
      text: '可创建新房间',
      fontSize: 24,
      color: textColor.title,
      align: 'center',
      valign: 'middle',
      stroke: 3,
      visible: false,
    }),
  },
) {}
