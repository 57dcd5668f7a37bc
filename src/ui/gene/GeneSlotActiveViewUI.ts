import { box, label, layout, View } from 'engine';
import { geneButton, jarStand, slotFields } from './parts';

/** A gene at work: its values, and the ways to better ones. */
export class GeneSlotActiveViewUI extends layout(
  View,
  { width: 678, height: 595 },
  {
    ...slotFields(),
    ...jarStand(),
    ui_slotName: label({ x: 160, y: 20, fontSize: 24, bold: true }),
    ui_progressPH: box({ x: 94, y: 246, width: 511, height: 145 }),
    ui_upgradeBtn: geneButton('main', 75, 468, '进  阶'),
    ui_mutateBtn: geneButton('other', 402, 468, '突  变'),
  },
) {}
