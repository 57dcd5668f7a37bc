/*
 * Lays out the list of requests to join, with a limit notice and a hint above it and a button to
 * clear it.
 */
import { Dialog, label, layout } from 'engine';
import { actionButton, dialogFrame, FOOT, ground, listPanel, noneText } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Centres the two lines in the dialog: 40 is left on both sides of 670.
 */
const line = { x: 40, width: 670, align: 'center' } as const;

/**
 * ui_listPanel and ui_noneText share one rectangle, so change both together.
 */
export class RequestListDialogUI extends layout(
  Dialog,
  { width: 750, height: 1100 },
  {
    ...dialogFrame(750, 1100, '申请列表'),
    ui_ground: ground(750, 1100, FOOT),
    ui_maxRequestLimit: label({ ...line, y: 102, fontSize: 24, color: '#d8482e' }),
    ui_hint: label({ ...line, y: 144, fontSize: 22, color: textColor.quiet, text: '点击玩家头像可查看详细信息' }),
    ui_listPanel: listPanel({ x: 45, y: 200, width: 670, height: 761 }),
    ui_noneText: noneText(45, 200, 670, 761, '现在没有人申请加入联盟。'),
    ui_clearBtn: actionButton('other', 275, 1021, 200, '清 空'),
  },
) {}
