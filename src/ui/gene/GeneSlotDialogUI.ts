/*
 * A frame around one empty place, as large as the pages for active and sleeping genes.
 */
import { box, Dialog, layout } from 'engine';
import { dialogFrame } from 'ui/common/parts';

export class GeneSlotDialogUI extends layout(
  Dialog,
  { width: 750, height: 740 },
  { ...dialogFrame(750, 740, '基因信息'), ui_viewPH: box({ x: 36, y: 92, width: 678, height: 595 }) },
) {}
