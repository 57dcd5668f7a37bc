import { box, button, html, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class MallItemViewUI extends layout(
  View,
  { width: 695, height: 145 },
  {
    ui_bg: image({ ...stretched('p_117'), width: 695, height: 145 }),
    m_iconPH: box({ x: 12, y: 20, width: 100, height: 100 }),
    ui_name: html({ x: 126, y: 12, width: 260, style: { bold: true } }),
    /** Room for four lines. */
    m_htmlDes: html({ x: 126, y: 48, width: 260 }),
    ui_buyLimit: label({
      x: 461,
      y: 19,
      width: 228,
      text: '本周剩余购买次数:0',
      fontSize: 18,
      color: '#ffffff',
      stroke: 2,
      strokeColor: '#000000',
      align: 'right',
    }),
    m_pricePH: box({ x: 387, y: 41, width: 150, height: 63 }),
    /** Under a grey button the plate of the price would show. */
    ui_btnGround: image({ x: 533, y: 40, ...stretched('common_bg'), width: 150, height: 64 }),
    m_btnBuy: button({
      x: 533,
      y: 40,
      width: 150,
      height: 64,
      ...stretched('btn_104'),
      label: '购 买',
      labelSize: 30,
      labelBold: true,
      labelColors: '#c8bbab',
      labelStroke: 2,
      labelStrokeColor: '#51411c',
    }),
  },
) {}
