import { label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { campRow } from './campRow';

/** A camp that could stand here. */
export class CampMoveSelectItemUI extends layout(
  View,
  { width: 678, height: 154 },
  {
    ...campRow(678),
    ui_name: label({
      x: 225,
      width: 275,
      height: 154,
      fontSize: 24,
      bold: true,
      color: textColor.name,
      valign: 'middle',
      overflow: 'hidden',
    }),
    ui_moveBtn: actionButton('other', 511, 45, 148, '搬 家'),
  },
) {}
