/*
 * Lays out a dialog that lists looks for a room, with a save button in the frame.
 */
import { Dialog, layout } from 'engine';
import { dialogFrame, FOOT, ground, listPanel } from 'ui/common/parts';

/**
 * The list ends at 123 + 655 = 778.
 */
export class CampNodeSkinDialogUI extends layout(
  Dialog,
  { width: 750, height: 924 },
  {
    ...dialogFrame(750, 924, '房间外观', { ui_saveBtn: '保存设置' }),
    ui_ground: ground(750, 924, FOOT),
    ui_listPanel: listPanel({ x: 36, y: 123, width: 677, height: 655 }),
  },
) {}
