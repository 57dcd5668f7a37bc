import { box, html, layout, panel, View } from 'engine';
import { actionButton, blocker, shade } from 'ui/common/parts';
import { titledFrame } from './parts';

/** The agreement over the whole stage. One of the two rows of buttons shows. */
export class PrivacyViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    mask: shade(),
    block: blocker(),
    ui_panel: box(
      { x: 36, y: 203, width: 678, height: 975 },
      {
        ...titledFrame(975, '隐私保护协议', 110),
        ui_contentPanel: panel(
          { x: 30, y: 91, width: 626, height: 760, barV: { skin: 'ui/vscroll.png' } },
          { ui_content: html({ width: 604, style: { leading: 15 } }) },
        ),
        ui_btns1: box({ y: 881, width: 678, height: 64 }, { ui_agreeBtn: actionButton('main', 219, 0, 240, '同 意') }),
        ui_btns2: box(
          { y: 881, width: 678, height: 64 },
          {
            ui_agreeBtn1: actionButton('main', 89, 0, 240, '同 意'),
            ui_rejectBtn: actionButton('other', 349, 0, 240, '拒 绝'),
          },
        ),
      },
    ),
  },
) {}
