/*
 * Lays out one player nearby: the common role row plus a league name, cut where it exceeds 490.
 */
import { label, layout, View } from 'engine';
import { roleRow } from 'ui/common/roleRow';
import { textColor } from 'ui/textColor';

export class NearRoleItemViewUI extends layout(
  View,
  { width: 654, height: 146 },
  {
    ...roleRow(146, 21),
    ui_leagueName: label({ x: 152, y: 94, width: 490, fontSize: 22, color: textColor.label, overflow: 'hidden' }),
  },
) {}
