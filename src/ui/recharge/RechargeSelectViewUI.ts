import { box, button, html, label, layout, panel, View, view } from 'engine';
import { blocker, frame, head, inset, plate, shade, titleText } from 'ui/common/parts';

const WIDTH = 685;
const line = { width: WIDTH, fontSize: 30, align: 'center' } as const;

export class RechargeSelectViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_shade: shade(0.8),
    block_click: blocker(),
    main: box(
      { x: 32, y: 346, width: WIDTH, height: 988, touch: 'on' },
      {
        ui_frame: frame(WIDTH, 988),
        ui_titleBar: head(WIDTH, { ui_title: titleText(WIDTH, '准备支付') }),
        m_closeBtn1: button({ x: WIDTH - 72, y: 6, skin: 'ui/pay_btn_close.png' }),
        m_closeBtn: button({ x: WIDTH - 102, width: 102, height: 102 }),
        m_priceLabel: label({ ...line, y: 116, text: '$100', bold: true, color: '#f5ecc5' }),
        m_nameLabel: label({ ...line, y: 166, text: '大箱瓶盖', color: '#ffffff' }),
        m_desHTML: html({ x: 40, y: 222, width: WIDTH - 80 }),
        ui_ground: inset(8, 408, WIDTH - 16, 402),
        ui_listPanel: panel(
          { y: 414, width: WIDTH, height: 390, barV: { skin: 'ui/vscroll.png' } },
          { m_listView: view({ width: WIDTH, height: 390 }) },
        ),
        m_commitBtn: button({ x: 54, y: 848, ...plate('main', 576, '确认支付 $100', 92), labelSize: 30 }),
      },
    ),
  },
) {}
