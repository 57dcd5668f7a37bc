/*
 * Lays out a dialog that lists camps to move, with a cancel button below.
 */
import { Dialog, layout } from 'engine';
import { actionButton, dialogFrame, FOOT, ground, listPanel } from 'ui/common/parts';

/**
 * The button is centred by hand: 275 + 200 + 275 = 750.
 */
export class CampMoveSelectDialogUI extends layout(
  Dialog,
  { width: 750, height: 926 },
  {
    ...dialogFrame(750, 926, '搬家'),
    ui_ground: ground(750, 926, FOOT),
    ui_listPanel: listPanel({ x: 36, y: 99, width: 680, height: 711 }),
    ui_cancelBtn: actionButton('other', 275, 847, 200, '取 消'),
  },
) {}
