import { box, label, layout, panel, View } from 'engine';
import { inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const caption = (x: number, y: number, text: string) =>
  label({ x, y, width: 64, height: 44, text, fontSize: 20, color: textColor.quiet, valign: 'middle' });
const value = (x: number, y: number, width: number) =>
  label({
    x,
    y,
    width,
    height: 44,
    fontSize: 20,
    bold: true,
    color: textColor.name,
    valign: 'middle',
    overflow: 'hidden',
  });

export class TabViewPropertyUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_ground: inset(8, 205, 734, 900),
    ui_facePH: box({ x: 28, y: 218, width: 118, height: 118 }),
    ui_nameTitle: caption(168, 228, '名字:'),
    m_phRoleName: box({ x: 232, y: 228, width: 220, height: 44 }),
    ui_backgroundTitle: caption(468, 228, '职业:'),
    m_roleBackgroundLabel: value(532, 228, 190),
    ui_idTitle: caption(168, 282, 'ID:'),
    ui_idLabel: value(232, 282, 220),
    ui_leagueTitle: caption(468, 282, '联盟:'),
    ui_leagueName: value(532, 282, 190),
    ui_scrollPanel: panel(
      { y: 347, width: 750, height: 725, barV: { skin: 'ui/vscroll.png' } },
      { ui_scrollView: box({ width: 750 }) },
    ),
  },
) {}
