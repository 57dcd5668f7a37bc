import { image, label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** A camp that could stand here. */
export class CampMoveSelectItemUI extends layout(
  View,
  { width: 678, height: 154 },
  {
    ui_bg: image({ ...stretched('p_117'), width: 678, height: 154 }),
    m_pic: image({ x: 19, y: 22, width: 183, height: 110 }),
    ui_picFrame: image({ x: 19, y: 22, ...stretched('p_124'), width: 183, height: 110 }),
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
