/*
 * Lays out the property page of a role: face, then name, profession, ID and league in two columns,
 * and a scrolling panel below. Each entry is a caption, a grey field and a value, and the field
 * must come before its value, or it would cover the text.
 */
import { box, image, label, layout, panel, View } from 'engine';
import { inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const caption = (x: number, y: number, text: string) =>
  label({ x, y, width: 60, height: 44, text, fontSize: 20, color: textColor.quiet, valign: 'middle' });
const field = (x: number, y: number, width: number) => image({ x, y, ...stretched('gray_panel'), width, height: 44 });
/**
 * Takes the same x and width as its field and sets the text 12 in from the left and 8 from the
 * right: field 226 and 214 wide gives a label at 238, 194 wide. m_phRoleName repeats these numbers
 * by hand, so move it along with ui_nameField.
 */
const value = (x: number, y: number, width: number) =>
  label({
    x: x + 12,
    y,
    width: width - 20,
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
    ui_ground: inset(8, 190, 734, 916),
    ui_facePH: box({ x: 28, y: 218, width: 118, height: 118 }),
    ui_nameTitle: caption(168, 228, '名字:'),
    ui_nameField: field(226, 228, 214),
    m_phRoleName: box({ x: 238, y: 228, width: 194, height: 44 }),
    ui_backgroundTitle: caption(462, 228, '职业:'),
    ui_backgroundField: field(520, 228, 206),
    m_roleBackgroundLabel: value(520, 228, 206),
    ui_idTitle: caption(168, 282, 'ID:'),
    ui_idField: field(226, 282, 214),
    ui_idLabel: value(226, 282, 214),
    ui_leagueTitle: caption(462, 282, '联盟:'),
    ui_leagueField: field(520, 282, 206),
    ui_leagueName: value(520, 282, 206),
    ui_scrollPanel: panel(
      { y: 347, width: 750, height: 725, barV: { skin: 'ui/vscroll.png' } },
      { ui_scrollView: box({ width: 750 }) },
    ),
  },
) {}
