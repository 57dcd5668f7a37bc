import { box, button, Dialog, image, label, layout, panel } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { closeButton, frame, inset, plate } from './parts';

/** Laid out for one row of rewards; the dialog fits its frames to what it shows. */
export class GiftDialogUI extends layout(
  Dialog,
  { width: 676, height: 389 },
  {
    ui_bg1: frame(676, 389),
    ui_bg2: inset(15, 87, 646, 200),
    ui_bg3: image({
      x: 35,
      y: 118,
      ...stretched('bg_black'),
      width: 607,
      height: 138,
      alpha: 0.4,
    }),
    ui_rewardPH: box(
      { x: 15, y: 89, width: 645, height: 95, anchorX: 0.5 },
      { ui_rewardPanel: panel({ width: 645, height: 95, barV: { skin: 'ui/vscroll.png' } }) },
    ),
    ui_head: box(
      { width: 677, height: 69 },
      {
        ui_headBg: image({ x: 4, y: 4, skin: 'ui/dlg_title_plain.png', sizeGrid: '0,20,0,20', width: 668, height: 65 }),
        ui_title: label({ x: 35, y: 19, width: 480, text: '--', fontSize: 30, bold: true, color: textColor.title }),
        ui_closeBtn: closeButton(608),
      },
    ),
    ui_confirmBtn: button({ x: 264, y: 305, ...plate('main', 150, '确 认', 60) }),
  },
) {}
