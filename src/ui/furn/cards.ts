import { box, html, image, label } from 'engine';
import { divider } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// Dialogs of furniture in which one of several things is chosen: cards in a grid, the chosen thing below them.

/** The lock lies over what the furniture's level doesn't allow yet. */
export const card = (width: number, height: number) => ({
  m_bg: image({ ...stretched('p_120'), width, height }),
  ui_well: image({ x: 9, y: 10, ...stretched('p_116'), width: width - 18, height: 144 }),
  m_icon: image({ x: 23, y: 32, width: 100, height: 100 }),
  ui_lock: image(
    { x: 9, y: 10, ...stretched('bg_black'), width: width - 18, height: 144, alpha: 0.75, visible: false },
    { ui_padlock: image({ x: 64, y: 72, anchorX: 0.5, anchorY: 0.5, skin: 'ui/lock_102.png' }) },
  ),
  m_name: label({
    x: 4,
    y: 164,
    width: width - 8,
    height: 46,
    text: '物品名称',
    fontSize: 22,
    bold: true,
    color: textColor.name,
    align: 'center',
    valign: 'middle',
    overflow: 'hidden',
  }),
});

/** The chosen thing, above a line. */
export const chosenItem = (y: number) => ({
  ui_itemBack: image({ x: 34, y, ...stretched('bg_black'), width: 112, height: 112, alpha: 0.4 }),
  ui_itemPH: box({ x: 40, y: y + 6, width: 100, height: 100 }),
  m_itemName: label({ x: 164, y, width: 540, fontSize: 26, bold: true, color: textColor.name, overflow: 'hidden' }),
  m_itemDes: html({ x: 164, y: y + 40, width: 540 }),
  ui_line: divider(36, y + 138, 678),
});
