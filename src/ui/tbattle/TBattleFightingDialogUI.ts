/*
 * Lays out the battle dialog: a frame, an inset ground, an exit button, and two empty places, one
 * for tabs and one for the 690 by 905 view below them.
 */
import { Dialog, layout, view } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';

export class TBattleFightingDialogUI extends layout(
  Dialog,
  { width: 750, height: 1200 },
  {
    ...dialogFrame(750, 1200, '领地战'),
    ui_ground: inset(16, 142, 718, 932),
    ui_tabPH: view({ x: 30, y: 84, width: 400, height: 58 }),
    ui_stackPH: view({ x: 30, y: 156, width: 690, height: 905, mouseThrough: true }),
    ui_exitBtn: actionButton('other', 265, 1100, 220, '退出领地战'),
  },
) {}
