/*
 * Leaves room for tabs above a page area of 678 x 975, exactly the size of `EmbedModifyViewUI`.
 */
import { box, Dialog, layout } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';

export class EmbedDialogUI extends layout(
  Dialog,
  { width: 750, height: 1170 },
  {
    ...dialogFrame(750, 1170, '装备改装'),
    ui_tabPH: box({ x: 20, y: 84 }),
    ui_ground: inset(14, 142, 722, 994),
    ui_stackPH: box({ x: 36, y: 154, width: 678, height: 975 }),
  },
) {}
