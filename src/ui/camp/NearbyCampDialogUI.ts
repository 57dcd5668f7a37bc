/*
 * Lays out a dialog with a scrolling list of camps nearby.
 */
import { Dialog, layout } from 'engine';
import { dialogFrame, inset, listPanel } from 'ui/common/parts';

/**
 * The 700 wide list holds rows of 690 and 688.
 */
export class NearbyCampDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ...dialogFrame(750, 1175, '营地入口'),
    ui_ground: inset(14, 77, 722, 1064),
    ui_listPanel: listPanel({ x: 31, y: 97, width: 700, height: 1024 }),
  },
) {}
