import { box, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';

/** What the furniture holds above, the bag below: a tap takes a stack to the other side. */
export class FurnFuncBoxViewUI extends layout(
  View,
  { width: 710, height: 681 },
  {
    m_boxView: box({ x: 25, y: 0, width: 660, height: 300 }),
    m_bagView: box({ x: 25, y: 312, width: 660, height: 286 }),
    ui_samePutBtn: actionButton('main', 235, 611, 240, '相同放入'),
  },
) {}
