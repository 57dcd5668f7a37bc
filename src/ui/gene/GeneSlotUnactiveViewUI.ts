import { html, label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';
import { costPlace, geneButton, jarStand, slotFields } from './parts';

/** A gene that still sleeps, with the costs of waking it. */
export class GeneSlotUnactiveViewUI extends layout(
  View,
  { width: 678, height: 595 },
  {
    ...slotFields(),
    ...jarStand(),
    ui_slotNameHtml: html({ x: 160, y: 20, width: 500, style: { bold: true } }),
    ui_costTitle: label({
      x: 2,
      y: 206,
      width: 674,
      height: 44,
      text: '激活后获得随机属性',
      fontSize: 24,
      bold: true,
      color: textColor.title,
      align: 'center',
      valign: 'middle',
    }),
    ui_activeCostView: costPlace(34, 286, 609, 136),
    ui_unlockTip: label({
      y: 496,
      width: 678,
      height: 40,
      text: '需要末日生存技巧',
      fontSize: 24,
      bold: true,
      color: '#f0705c',
      align: 'center',
    }),
    ui_activeBtn: geneButton('main', 241, 468, '激   活'),
  },
) {}
