import { box, Dialog, label, layout } from 'engine';
import { buttonRow, closeButton, frame, inset, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/** The dialog is as high as the list of goods that come back for the pet. */
export class PetReleaseConfirmDialogUI extends layout(
  Dialog,
  { width: 750, height: 380 },
  {
    ui_bg: frame(750, 380),
    ui_titleBar: titleBar(750, '放生'),
    ui_closeBtn: closeButton(680),
    ui_des: label({
      x: 60,
      y: 84,
      width: 630,
      height: 76,
      text: '--',
      fontSize: 24,
      leading: 5,
      color: textColor.title,
      wordWrap: true,
      valign: 'middle',
    }),
    ui_rewardBg: inset(60, 170, 631, 110),
    ui_bottom: box(
      { y: 289, width: 750, height: 76 },
      buttonRow(750, 10, { ui_confirmBtn: '确 认', ui_cancelBtn: '取 消' }),
    ),
  },
) {}
