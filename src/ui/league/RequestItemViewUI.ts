import { button, html, image, layout, View } from 'engine';
import { roleRow } from 'ui/common/roleRow';
import { stretched } from 'ui/skins';

export class RequestItemViewUI extends layout(
  View,
  { width: 646, height: 135 },
  {
    ...roleRow(135, 16),
    // The next row begins a little before this one ends.
    m_bg: image({ ...stretched('p_117'), y: 5, width: 646, height: 125 }),
    ui_desHTML: html({ x: 152, y: 90, width: 300 }),
    m_ignoreBtn: button({ x: 492, y: 37, scaleX: 0.8, scaleY: 0.8, skin: 'ui/btn_no.png' }),
    m_agreeBtn: button({ x: 570, y: 37, scaleX: 0.8, scaleY: 0.8, skin: 'ui/btn_yes.png' }),
  },
) {}
