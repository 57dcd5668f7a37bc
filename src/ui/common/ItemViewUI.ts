/*
 * Draws one item in a cell of 108 units. The quality picture and the icon lie at the bottom and
 * get no skin here, so the user of the cell has to set them. The marks follow in drawing order, so
 * a later one covers an earlier one where they meet. A mark with children is hidden at its
 * outermost node, and showing that node shows the whole mark.
 */
import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/** All marks are hidden until an item has them. */
const off = { visible: false } as const;
/**
 * White with a black edge, so that the text can be read on bright and dark icons alike.
 */
const outlined = { color: '#FFFFFF', stroke: 3, strokeColor: '#000000' } as const;

/**
 * The selection picture runs from -6 to 113 and so stands out from the cell on each side. Cells in
 * a grid need a gap for it, or it covers their neighbours.
 */
export class ItemViewUI extends layout(
  View,
  { width: 108, height: 108 },
  {
    m_qualityImg: image({ x: 54, y: 54, width: 108, height: 108, anchorX: 0.5, anchorY: 0.5 }),
    m_iconImg: image({ x: 4, y: 4, width: 100, height: 100 }),
    m_damage: image({ ...off, x: 5, y: 5, skin: 'ui/equip_damage.png' }),
    m_txtCount: label({ ...off, ...outlined, x: 9, y: 77, width: 90, fontSize: 19, align: 'right' }),
    ui_binding: image({ ...off, x: 12, y: 11, skin: 'ui/item_binding.png' }),
    ui_durability: image(
      { ...off, x: 8, y: 90, skin: 'ui/progress_102.png' },
      {
        ui_durability_bar: image({ y: 2, skin: 'ui/progress_102_bar.png' }),
        ui_durability_val: label({ ...outlined, y: -20, width: 90, fontSize: 16, align: 'right' }),
      },
    ),
    ui_cantbreak: label({ ...off, ...outlined, y: 80, width: 108, text: '无法破坏', fontSize: 14, align: 'center' }),
    ui_rank: image({ ...off, x: 69, y: 9, width: 22, height: 21 }),
    ui_equiped: box(
      { ...off, x: 1, y: 73, width: 106, height: 27 },
      {
        ui_equipedBg: image({ ...stretched('bg_black'), width: 106, height: 27, alpha: 0.5 }),
        ui_equipedText: label({
          width: 106,
          height: 27,
          text: '已装备',
          fontSize: 20,
          color: '#FFFFFF',
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
    ui_equipLock: image({ ...off, x: 79, y: 74, skin: 'ui/lock_101.png' }),
    ui_select: image({ ...off, ...stretched('select'), x: -6, y: -6, width: 119, height: 119 }),
    /** One dot for each part, across the lower edge. */
    ui_embeds: box({ ...off, x: 56, y: 108, anchorX: 0.5, anchorY: 0.5 }),
  },
) {}
