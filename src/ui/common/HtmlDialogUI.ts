import { Dialog, html, image, label, layout, panel } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { inset, titleBar } from './parts';

/** A long text to scroll. A tap beside it closes it. */
export class HtmlDialogUI extends layout(
  Dialog,
  { width: 635, height: 975, closeEffect: false },
  {
    ui_bg: image({ ...stretched('p_010'), width: 635, height: 975, alpha: 0.7 }),
    ui_ground: inset(10, 69, 615, 896),
    ui_top: titleBar(635, '公告'),
    ui_contentPanel: panel(
      { x: 20, y: 80, width: 595, height: 880, barV: { skin: 'ui/vscroll.png' } },
      { ui_content: html({ x: 10, width: 560, style: { leading: 15, padding: '14,0,14,0' } }) },
    ),
    ui_hintBg: image({
      y: 983,
      ...stretched('bg_black'),
      width: 635,
      height: 36,
      alpha: 0.9,
    }),
    ui_hint: label({
      y: 983,
      width: 635,
      height: 36,
      valign: 'middle',
      text: '点击空白处关闭',
      color: textColor.label,
      align: 'center',
      stroke: 3,
    }),
  },
) {}
