import { box, button, html, image, label, layout, View } from 'engine';
import { actionButton, divider, frame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** The role's stay inside a piece of furniture. The room behind can't be used meanwhile. */
export class FurnEnterStatusViewUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    m_mask: button(
      { y: 385, width: 750, height: 824 },
      { ui_dark: image({ ...stretched('bg_black'), width: 750, height: 824, alpha: 0.6 }) },
    ),
    ui_dlg: box(
      { x: 65, y: 570, width: 620, height: 541 },
      {
        ui_bg: frame(620, 541),
        ui_ground: inset(14, 84, 592, 358),
        m_statusName: label({ y: 26, width: 620, fontSize: 30, bold: true, color: textColor.title, align: 'center' }),
        m_time: label({ y: 104, width: 620, fontSize: 22, color: textColor.accent, align: 'center' }),
        m_desHtml: html({ x: 34, y: 146, width: 552 }),
        ui_decLine: divider(34, 220, 552),
        ui_updatePH: box({ x: 34, y: 236, width: 566 }),
        ui_exitBtn: actionButton('main', 190, 458, 240, '离 开'),
      },
    ),
  },
) {}
