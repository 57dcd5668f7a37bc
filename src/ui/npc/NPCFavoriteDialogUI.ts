import { box, Dialog, layout, panel } from 'engine';
import { actionButton, dialogFrame, inset } from 'ui/common/parts';
import { hint, relationshipLine } from './tradeParts';

export class NPCFavoriteDialogUI extends layout(
  Dialog,
  { width: 750, height: 980 },
  {
    ...dialogFrame(750, 980, '--'),
    ...relationshipLine('ui_htmlRs'),
    ui_ground: inset(16, 118, 718, 715),
    ui_listPanel: panel(
      { x: 34, y: 126, width: 698, height: 707, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({}) },
    ),
    ui_hint: hint('提示：可以在交互-NPC界面直接进行赠送操作'),
    ui_closeBtn1: actionButton('other', 275, 884, 200, '关 闭'),
  },
) {}
