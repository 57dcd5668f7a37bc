import { box, Dialog, layout, panel } from 'engine';
import { closeButton, frame, inset, titleBar } from 'ui/common/parts';

export class NearbyCampDialogUI extends layout(
  Dialog,
  { width: 750, height: 1175 },
  {
    ui_frame: frame(750, 1175),
    ui_titleBar: titleBar(750, '营地入口'),
    ui_closeBtn: closeButton(680),
    ui_ground: inset(14, 77, 722, 1064),
    ui_listPanel: panel(
      { x: 31, y: 97, width: 700, height: 1024, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ width: 690, height: 965 }) },
    ),
  },
) {}
