import { box, html, label, panel } from 'engine';
import { divider, itemName } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

// Pages of furniture that does something with one piece of gear at a time.

/** The gear to choose from. */
export const gearGrid = () =>
  panel(
    { x: 16, y: 0, width: 678, height: 246, barV: { skin: 'ui/vscroll.png' } },
    { m_equipIconsView: box({ x: 8, width: 660, height: 246 }) },
  );

/** The chosen piece, with costs or yields above y 356. */
export const gearFacts = (caption: string) => ({
  ui_line: divider(10, 0, 690),
  m_selectedEquipIconPH: box({ x: 24, y: 18, width: 100, height: 100 }),
  m_selectEquipName: itemName(146, 12, 505),
  m_selectEquipProperties: box({ x: 146, y: 48, width: 502, height: 73 }),
  m_selectEquipDes: html({ x: 24, y: 132, width: 660, height: 55 }),
  ui_programTitle: label({ x: 24, y: 192, text: caption, fontSize: 20, color: textColor.label }),
});
/** The place of a view with costs or yields. */
export const programPlace = () => box({ x: 8, y: 218, width: 635, height: 131 });

export const warning = (text: string) =>
  label({ y: 362, width: 710, text, fontSize: 20, bold: true, color: '#d8482e', align: 'center' });
