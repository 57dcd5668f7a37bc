/*
 * Lays out the shop of a trader: his picture and greeting above, the goods in a framed list below,
 * and buttons to renew the goods or leave at the foot.
 */
import { button, Dialog, image, label, layout } from 'engine';
import { actionButton, frame, inset, listPanel, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const GREETING =
  '看看吧，绝对有你喜欢的。如果没有，那就再等会再来看看。当然，我也可以给你换一批货，但是嘛……你懂的，嘿嘿。';

/**
 * The frame starts at 364 and is 970 high, so it ends on the stage's edge at 1334 and covers the
 * lower half of the 728 high picture. The label padding of ui_refreshBtn keeps its caption clear
 * of the cost icon at 212 and the price at 256.
 */
export class MistNodeShopDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  {
    ui_bgPic: image({ width: 750, height: 728, skin: 'mist/bg_pics/1.jpg' }),
    ui_trader: image({ x: 10, y: 78, skin: 'ui/mist_trader.png' }),
    ui_bubble: image({ x: 326, y: 108, ...stretched('talk_6'), width: 408, height: 206 }),
    ui_greeting: label({
      x: 348,
      y: 126,
      width: 368,
      text: GREETING,
      fontSize: 22,
      leading: 5,
      color: textColor.onPaper,
      wordWrap: true,
    }),
    ui_frame: frame(750, 970, 364),
    ui_ground: inset(14, 380, 722, 846),
    ui_listPanel: listPanel({ x: 22, y: 390, width: 705, height: 827 }),
    ui_refreshBtn: button(
      { x: 36, y: 1244, ...plate('other', 420, '换一批'), labelPadding: '0,110,0,0' },
      {
        ui_costIcon: image({ x: 212, y: 14, skin: 'ui/icon_mist_explore_point.png' }),
        ui_refreshShopsCostLabel: label({
          x: 256,
          height: 64,
          fontSize: 26,
          bold: true,
          color: '#ffffff',
          stroke: 2,
          valign: 'middle',
        }),
      },
    ),
    ui_closeBtn: actionButton('other', 476, 1244, 240, '离开'),
  },
) {}
