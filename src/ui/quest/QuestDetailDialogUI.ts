/*
 * Shows one quest: description and progress on top, the rewards on a shelf below, and a button to
 * close.
 */
import { box, Dialog, html, image, label, layout } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The shelf stays 2 inside the ground at each side and ends at 574, before the ground's 577. The
 * reward title and panel lie on it, from 270 to 496.
 */
export class QuestDetailDialogUI extends layout(
  Dialog,
  { width: 750, height: 692 },
  {
    ...dialogFrame(750, 692, '任务列表'),
    ui_ground: inset(14, 77, 722, 500),
    /** A shelf for the rewards. */
    ui_shelf: image({ x: 16, y: 256, ...stretched('p_117'), width: 718, height: 318 }),
    m_desHTML: html({ x: 55, y: 100, width: 640, height: 91 }),
    m_progress: label({ x: 55, y: 206, text: '进度: 10/10', fontSize: 24, bold: true }),
    ui_rewardTitle: label({ x: 55, y: 270, text: '任务奖励:', fontSize: 24, bold: true, color: textColor.title }),
    m_rewardPanel: box({ x: 55, y: 316, width: 640, height: 180 }),
    ui_closeBtn1: actionButton('other', 275, 598, 200, '关 闭'),
  },
) {}
