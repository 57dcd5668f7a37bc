/*
 * Lays out the dialog that lists gifts for a person, under a line on the friendship with them.
 */
import { Dialog, layout } from 'engine';
import { actionButton, dialogFrame, inset, listPanel } from 'ui/common/parts';
import { hint, relationshipLine } from './tradeParts';

/**
 * The list ends at y 833 (126 + 707), exactly where the inset does (118 + 715), so the hint at 842
 * stays clear of both.
 */
export class NPCFavoriteDialogUI extends layout(
  Dialog,
  { width: 750, height: 980 },
  {
    ...dialogFrame(750, 980, '--'),
    ...relationshipLine('ui_htmlRs'),
    ui_ground: inset(16, 118, 718, 715),
    ui_listPanel: listPanel({ x: 34, y: 126, width: 698, height: 707 }),
    ui_hint: hint('提示：可以在交互-NPC界面直接进行赠送操作'),
    ui_closeBtn1: actionButton('other', 275, 884, 200, '关 闭'),
  },
) {}
