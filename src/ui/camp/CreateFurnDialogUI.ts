/*
 * Lays out a dialog for building furniture: a tab and a scrolling list to pick from, then the
 * name, description and requirements of the picked piece, and the create button.
 */
import { box, Dialog, html, label, layout } from 'engine';
import { actionButton, allTab, dialogFrame, inset, listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * ui_des has no height; its text has 174 pixels (684 to 858) before it reaches the requirements.
 */
export class CreateFurnDialogUI extends layout(
  Dialog,
  { width: 750, height: 1170 },
  {
    ...dialogFrame(750, 1170, '创建家具'),
    ui_tab: allTab(26, 88),
    ui_gridGround: inset(14, 146, 722, 444),
    ui_listPanel: listPanel({ x: 42, y: 163, width: 670, height: 410 }),
    ui_detailGround: inset(14, 604, 722, 442),
    ui_name: label({ x: 55, y: 632, width: 330, fontSize: 26, bold: true, color: textColor.accent }),
    ui_nodeArea: label({
      x: 325,
      y: 636,
      width: 375,
      fontSize: 20,
      color: textColor.quiet,
      align: 'right',
    }),
    ui_des: html({ x: 55, y: 684, width: 640 }),
    ui_requirePH: box({ x: 55, y: 858, width: 635, height: 160 }),
    ui_createBtn: actionButton('main', 255, 1074, 240, '创 建'),
  },
) {}
