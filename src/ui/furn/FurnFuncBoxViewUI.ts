import { box, layout, View } from 'engine';
import { actionButton, divider } from 'ui/common/parts';

/** The furniture's content above, the bag below: a tap takes a stack to the other side. */
export class FurnFuncBoxViewUI extends layout(
  View,
  { width: 710, height: 818 },
  {
    m_boxView: box({ x: 25, y: 0, width: 660, height: 354 }),
    ui_line: divider(10, 355, 690),
    m_bagView: box({ x: 25, y: 360, width: 659, height: 293 }),
    ui_samePutBtn: actionButton('main', 235, 658, 240, '相同放入'),
  },
) {}
