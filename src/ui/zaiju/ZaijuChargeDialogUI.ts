import { box, button, Dialog, html, image, label, layout, panel } from 'engine';
import { actionButton, countSlider, dialogFrame, ground, noneText, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const caption = { fontSize: 20, color: textColor.label } as const;
const number = { width: 90, fontSize: 26, bold: true, color: '#f5ecc5', align: 'center' } as const;

/** The tank, with fuel from the bag and its amount below it. */
export class ZaijuChargeDialogUI extends layout(
  Dialog,
  { width: 745, height: 800 },
  {
    ...dialogFrame(745, 800, '载具加油'),
    ui_ground: ground(745, 800, 94),
    ui_name: label({ x: 40, y: 100, fontSize: 26, bold: true, color: textColor.name }),
    ui_gasCount: label({ x: 406, y: 92, ...caption, color: '#f5ecc5' }),
    ui_gasCaption: label({ x: 605, y: 92, width: 100, text: '油量', ...caption, align: 'right' }),
    ui_gasProgress: box(
      { x: 406, y: 122, width: 299, height: 20 },
      {
        ui_gasTrack: image({ ...stretched('progress_101_new'), width: 299, height: 20 }),
        ui_gasProgressBar: image({ x: 2, y: 2, ...stretched('progress_104_bar'), height: 16 }),
      },
    ),
    ui_itemGround: image({ x: 28, y: 158, ...stretched('bg_black'), width: 689, height: 182, alpha: 0.4 }),
    ui_itemPanel: panel(
      { x: 35, y: 172, width: 675, height: 154, barV: { skin: 'ui/vscroll.png' } },
      { ui_itemView: box({ x: 10 }) },
    ),
    ui_noFuel: noneText(28, 158, 689, 182, '背包里没有这辆车能用的燃料'),
    ui_counterView: box(
      { x: 28, y: 356, width: 689, height: 130 },
      {
        ui_btnSub: button({ x: 8, y: 42, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
        ui_split: countSlider(82, 50, 250),
        ui_btnPlus: button({ x: 346, y: 42, skin: 'ui/btn_add.png' }, { ui_plusArea: thumbArea(-8) }),
        ui_countCaption: label({ x: 430, y: 26, width: 90, text: '汽油数量', ...caption, align: 'center' }),
        ui_count: label({ x: 430, y: 58, ...number }),
        ui_arrow: label({ x: 524, y: 56, width: 50, text: '→', fontSize: 30, color: textColor.quiet, align: 'center' }),
        ui_expCaption: label({ x: 578, y: 26, width: 90, text: '油量增加', ...caption, align: 'center' }),
        ui_expInc: label({ x: 578, y: 58, ...number, color: '#78b170' }),
      },
    ),
    ui_desGround: image({ x: 28, y: 500, ...stretched('p_117'), width: 689, height: 190 }),
    ui_desHTML: html({ x: 50, y: 520, width: 645 }),
    ui_chargeBtn: actionButton('main', 252, 721, 240, '加 油'),
  },
) {}
