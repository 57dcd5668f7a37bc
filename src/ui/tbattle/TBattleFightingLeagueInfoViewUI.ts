/*
 * Lays out a scrolling list over a strip of the lines picture; the clip keeps only what lies
 * between y 40 and 144.
 */
import { box, image, layout, panel, View } from 'engine';

export class TBattleFightingLeagueInfoViewUI extends layout(
  View,
  { width: 690, height: 880, mouseThrough: true },
  {
    ui_lines: image({ skin: 'ui/tbattle_lines.png', clipRect: { x: 0, y: 40, width: 690, height: 104 } }),
    ui_listPanel: panel(
      { x: 2, y: 118, width: 688, height: 779, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box() },
    ),
  },
) {}
