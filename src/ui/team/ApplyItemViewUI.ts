/*
 * Lays out a request to join the team. The click area ends at x 465, before the first button at
 * 486, so a tap on a button doesn't land on it.
 */
import { box, button, label, layout, View } from 'engine';
import { roleRow } from 'ui/common/roleRow';
import { textColor } from 'ui/textColor';

export class ApplyItemViewUI extends layout(
  View,
  { width: 654, height: 132 },
  {
    ...roleRow(132, 14),
    ui_wish: label({ x: 152, y: 92, fontSize: 22, color: textColor.quiet, text: '申请加入你的队伍' }),
    ui_clickArea: box({ x: 1, y: 1, width: 464, height: 130, touch: 'on' }),
    m_ignoreBtn: button({ x: 486, y: 28, skin: 'ui/btn_no.png' }),
    m_agreeBtn: button({ x: 570, y: 28, skin: 'ui/btn_yes.png' }),
  },
) {}
