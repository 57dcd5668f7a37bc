/*
 * Lays out a dialog with a room's log in a scrolling list and a close button below.
 */
import { Dialog, layout } from 'engine';
import { actionButton, dialogFrame, FOOT, ground, listPanel } from 'ui/common/parts';

/**
 * The list is 622 wide, as is each log row.
 */
export class CampNodeLogDialogUI extends layout(
  Dialog,
  { width: 678, height: 1100 },
  {
    ...dialogFrame(678, 1100, '房间日志'),
    ui_ground: ground(678, 1100, FOOT),
    ui_listPanel: listPanel({ x: 34, y: 99, width: 622, height: 885 }),
    ui_closeBtn1: actionButton('other', 239, 1021, 200, '关 闭'),
  },
) {}
