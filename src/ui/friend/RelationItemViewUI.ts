/*
 * Shows one friend or other relation. The online label has no x and starts hidden, so place it
 * before showing it.
 */
import { box, button, label, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { roleRow } from 'ui/common/roleRow';

export class RelationItemViewUI extends layout(
  View,
  { width: 654, height: 136 },
  {
    ...roleRow(136, 36),
    ui_isOnlineLabel: label({ y: 38, fontSize: 22, visible: false }),
    m_clickArea: box({ x: 4, y: 4, width: 470, height: 128, touch: 'on' }),
    ui_delBtn: button({ x: 501, y: 36, ...plate('other', 139, '删除') }),
  },
) {}
