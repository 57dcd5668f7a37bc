/*
 * Lays out a dialog on one knowledge: the shared summary above, a longer html text below.
 */
import { Dialog, html, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { knowledgeParts } from './knowledgeParts';

/**
 * The shared parts start at (49, 91), so the icon stands at (63, 105), within the upper inset.
 */
export class KnowledgeDialogUI extends layout(
  Dialog,
  { width: 750, height: 661 },
  {
    ...dialogFrame(750, 661, '知识信息'),
    ui_closeBtn1: actionButton('other', 275, 582, 200, '关 闭'),
    ui_ground: inset(14, 77, 722, 172),
    ...knowledgeParts(49, 91),
    ui_ground2: inset(14, 263, 722, 298),
    ui_desHtml: html({ x: 58, y: 292, width: 634, height: 210 }),
  },
) {}
