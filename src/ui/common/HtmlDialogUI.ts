import { Dialog, html, image, layout, panel } from 'engine';
import { titleBar, titleText } from 'ui/common/parts';
import { grid } from 'ui/skins';

/** A long text to scroll. A tap beside it closes it. */
export class HtmlDialogUI extends layout(
  Dialog,
  { width: 635, height: 975, closeEffect: false },
  {
    ui_bg: image({ skin: 'ui/p_116.png', sizeGrid: grid.p_116, width: 635, height: 975, alpha: 0.7 }),
    ui_top: titleBar(635),
    ui_title: titleText(635, '公告'),
    ui_contentPanel: panel(
      { x: 20, y: 82, width: 595, height: 880, barV: { skin: 'ui/vscroll.png' } },
      { ui_content: html({ x: 10, width: 560 }) },
    ),
  },
) {}
