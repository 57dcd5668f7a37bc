/*
 * Shows the step from one gene level to the next with its price, or, at the highest level, a text
 * and a close button. The two boxes lie on the same spot and the second starts hidden, so changing
 * over means hiding one and showing the other.
 */
import { box, Dialog, image, label, layout } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { costPlace, foot, geneButton } from './parts';

/**
 * Centred below its icon: the current icon's middle is 114 + 58 = 172, and so is the name's, 72 +
 * 100. For the next level both come to 506. Moving an icon means moving its name.
 */
const name = (x: number) =>
  label({ x, y: 222, width: 200, height: 44, fontSize: 24, bold: true, align: 'center', valign: 'middle' });
/**
 * A centred line across the board, 2 in from each side of its 678.
 */
const line = (y: number, text: string) =>
  label({
    x: 2,
    y,
    width: 674,
    height: 44,
    text,
    fontSize: 24,
    bold: true,
    color: textColor.title,
    align: 'center',
    valign: 'middle',
  });

/** This level and the next one on one board, with the cost of the step. */
export class GeneUpgradeDialogUI extends layout(
  Dialog,
  { width: 750, height: 735 },
  {
    ...dialogFrame(750, 735, '基因进阶'),
    ui_upgradeView: box(
      { x: 36, y: 92 },
      {
        ui_steps: image({ skin: 'ui/gene_steps.png' }),
        ui_curIcon: image({ x: 114, y: 88, width: 116, height: 116 }),
        ui_arrows: image({ x: 315, y: 124, skin: 'ui/icon_gene_arrows.png' }),
        ui_nextIcon: image({ x: 448, y: 88, width: 116, height: 116 }),
        ui_curName: name(72),
        ui_nextName: name(406),
        ui_field: inset(0, 288, 678, 307),
        ui_hint: line(290, '进阶后可获得更高的突变属性上限'),
        ui_costPH: costPlace(59, 348, 560, 115),
        ui_foot: foot(2, 476, 674, 117),
        ui_upgradeBtn: geneButton('main', 241, 490, '进  阶'),
      },
    ),
    ui_maxView: box(
      { x: 36, y: 92, visible: false },
      {
        ui_maxField: inset(0, 0, 678, 595),
        ui_maxText: line(220, '当前基因已满级'),
        ui_maxFoot: foot(2, 476, 674, 117),
        ui_maxCloseBtn: geneButton('main', 241, 490, '关  闭'),
      },
    ),
  },
) {}
