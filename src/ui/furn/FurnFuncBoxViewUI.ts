import { box, image, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** The furniture's content above, the bag below: a tap takes a stack to the other side. */
export class FurnFuncBoxViewUI extends layout(
  View,
  { width: 710, height: 818 },
  {
    m_boxView: box({ x: 25, y: 0, width: 660, height: 354 }),
    ui_line: image({ x: 10, y: 355, width: 690, height: 4, ...stretched('p_007') }),
    m_bagView: box({ x: 25, y: 360, width: 659, height: 293 }),
    ui_samePutBtn: actionButton('main', 235, 658, 240, '相同放入'),
  },
) {}
