import { Dialog, html, image, layout, panel } from 'engine';
import { dialogFrame, ground, listPanel } from 'ui/common/parts';

export class MazeDocumentDialogUI extends layout(
  Dialog,
  { width: 750, height: 900 },
  {
    ...dialogFrame(750, 900, '档案收录'),
    ui_ground: ground(750, 900),
    ui_listPanel: listPanel({ x: 22, y: 84, width: 207, height: 796 }),
    ui_sheet: image({ x: 232, y: 84, skin: 'ui/maze_paper.png' }),
    ui_contentPanel: panel(
      { x: 240, y: 134, width: 493, height: 732, barV: { skin: 'ui/vscroll.png' } },
      {
        ui_contentHTML: html({
          width: 480,
          style: { letterSpacing: 3, leading: 20, padding: '10,10,10,25' },
        }),
      },
    ),
  },
) {}
