import { Dialog, html, layout, panel } from 'engine';
import { actionButton, frame, inset } from 'ui/common/parts';
import { relationshipBar } from './tradeParts';

/** A photo covers the left upper part. */
export class NPCInfoDialogUI extends layout(
  Dialog,
  { width: 750, height: 760 },
  {
    ui_frame: frame(750, 760),
    ui_ground: inset(14, 14, 722, 632),
    ui_desPanel: panel(
      { x: 320, y: 50, width: 385, height: 430, barV: { skin: 'ui/vscroll.png' } },
      { m_desLabel: html({ width: 370 }) },
    ),
    ui_relationship: relationshipBar(550),
    ui_closeBtn: actionButton('other', 275, 668, 200, '关闭'),
  },
) {}
