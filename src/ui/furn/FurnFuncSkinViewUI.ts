/*
 * A scrolling list of looks above a save button, which is centred: 255 at each side of its 200
 * make 710.
 */
import { box, layout, panel, View } from 'engine';
import { actionButton } from 'ui/common/parts';

export class FurnFuncSkinViewUI extends layout(
  View,
  { width: 710, height: 818 },
  {
    ui_listPanel: panel(
      { x: 17, width: 675, height: 621, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box({ x: 56, width: 575 }) },
    ),
    ui_saveBtn: actionButton('main', 255, 646, 200, '保存设置'),
  },
) {}
