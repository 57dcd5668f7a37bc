/*
 * A small square button with a question mark, and a touch area of its own inside it.
 */
import { button, layout, View } from 'engine';
import { thumbArea } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * The skin's borders of 10 leave a middle of 10 by 10 to stretch in the 30 wide button.
 */
export class HelpBtnUI extends layout(
  View,
  { width: 30, height: 30 },
  {
    m_btn: button(
      {
        width: 30,
        height: 30,
        skin: 'ui/p_115.png',
        sizeGrid: '10,10,10,10',
        label: '?',
        labelSize: 20,
        labelBold: true,
        labelColors: textColor.accent,
      },
      { ui_area: thumbArea(-23) },
    ),
  },
) {}
