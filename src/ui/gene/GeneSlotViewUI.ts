import { image, label, layout, View } from 'engine';

/** One gene on its shelf. It stands around its middle. */
export class GeneSlotViewUI extends layout(
  View,
  { width: 316, height: 160, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_slotBg: image({ x: 188, y: 1, anchorX: 0.5, skin: 'ui/bg_gene_lock.png' }),
    ui_icon: image({ x: 38, y: 10, width: 116, height: 116, touch: 'on' }),
    ui_imgLock: image({ x: 38, y: 10, skin: 'ui/bg_gene_lock_cell.png', visible: false, touch: 'off' }),
    ui_txtName: label({
      x: 150,
      y: 95,
      width: 161,
      height: 24,
      fontSize: 25,
      bold: true,
      color: '#e3d7c7',
      align: 'center',
    }),
  },
) {}
