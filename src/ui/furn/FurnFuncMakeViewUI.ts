/*
 * Lays out a page for making things: a line about free work places stays on top, and the list of
 * orders scrolls below it.
 */
import { box, image, label, layout, panel, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * The size of FurnFuncMakeView_ItemUI, so the free place lines up with the orders above it.
 */
const ROW = { width: 668, height: 154 };

/**
 * The panel starts at y 47 and is 634 high, so it ends at 681, the page's own height.
 */
export class FurnFuncMakeViewUI extends layout(
  View,
  { width: 710, height: 681 },
  {
    m_avaliableLabel: label({
      x: 21,
      width: 668,
      height: 44,
      text: '两个工作位空闲中...',
      fontSize: 22,
      color: textColor.label,
      align: 'center',
      valign: 'middle',
    }),
    ui_listPanel: panel(
      { x: 21, y: 47, width: 685, height: 634, barV: { skin: 'ui/vscroll.png' } },
      {
        m_listView: box(
          { width: 669, height: 634 },
          {
            /** The free place, below the orders. */
            ui_btn: image(
              { skin: 'ui/work_place.png', ...ROW },
              { m_btnMake: actionButton('main', 214, 45, 240, '制作物品') },
            ),
          },
        ),
      },
    ),
  },
) {}
