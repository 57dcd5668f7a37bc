import { box, button, Dialog, image, layout } from 'engine';
import { closeButton, frame, head, inset, plate, titleText } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** Laid out for one row of finds; the dialog fits its frames to more. */
export class PetGooutRewardDialogUI extends layout(
  Dialog,
  { width: 676, height: 389 },
  {
    ui_bg1: frame(676, 389),
    ui_titleBar: head(676, { ui_title: titleText(676, '--') }),
    ui_closeBtn: closeButton(606),
    ui_bg2: inset(15, 80, 646, 200),
    ui_bg3: image({ x: 35, y: 100, ...stretched('bg_black'), width: 606, height: 138, alpha: 0.4 }),
    ui_rewardPH: box({ x: 338, y: 105, anchorX: 0.5 }),
    ui_confirmBtn: button({ x: 238, y: 305, ...plate('main', 200, '领取', 60) }),
  },
) {}
