import { box, button, Dialog, image, label, layout } from 'engine';
import { closeButton, frame, inset, plate, titleBar } from 'ui/common/parts';
import { costPlace, foot, jarStand } from './parts';

/** The values of a gene, those that a mutation would bring, and its price. The dialog puts them below each other. */
export class GeneMutateDialogUI extends layout(
  Dialog,
  { width: 750, height: 805 },
  {
    ui_bg: frame(750, 805),
    ui_titleBar: titleBar(750, '基因突变'),
    ui_closeBtn: closeButton(680),
    ui_bg2: inset(22, 81, 706, 679),
    ui_infoView: box(
      { x: 36, y: 83 },
      { ...jarStand(), ui_slotName: label({ x: 160, y: 20, fontSize: 24, bold: true }) },
    ),
    ui_propertiesPH: box({ x: 76, y: 278, width: 601, height: 185 }),
    ui_unsaveView: box(
      { x: 36, width: 678, height: 236 },
      { ui_pending: image({ skin: 'ui/gene_pending.png' }), ui_unsavePH: box({ x: 40, y: 62 }) },
    ),
    ui_foot: foot(24, 0, 702, 200),
    ui_costPH: costPlace(75, 0, 600, 150),
    ui_btnsView: box(
      { x: 62, width: 625, height: 77 },
      {
        ui_mutateBtn: button(plate('main', 180, '突变', 77)),
        ui_saveBtn: button({ x: 385, ...plate('main', 180, '保存', 77) }),
      },
    ),
  },
) {}
