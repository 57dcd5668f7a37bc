import { box, button, Dialog, image, label, layout } from 'engine';
import { grid } from 'ui/skins';

const line = (y: number, text: string) =>
  label({ y, width: 560, text, fontSize: 24, color: '#e3d7c7', align: 'center' });

/** Covers the whole screen: nothing below can be seen clearly or touched. */
export class NetCloseDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  {
    ui_shade: image({ skin: 'ui/bg_black.png', sizeGrid: grid.bg_black, width: 750, height: 1334, alpha: 0.7 }),
    block: button({ width: 750, height: 1334 }),
    ui_middle: box(
      { x: 95, y: 517, width: 560, height: 300 },
      {
        ui_frame: image({ skin: 'ui/p_010.png', sizeGrid: grid.p_010, width: 560, height: 300 }),
        ui_lost: line(74, '您的网络连接已经断开.'),
        ui_hint: line(118, '点击确定将返回登录界面.'),
        ui_confirmBtn: button({
          x: 180,
          y: 204,
          width: 200,
          height: 64,
          skin: 'ui/btn_005.png',
          sizeGrid: grid.btn_005,
          label: '确 定',
          labelSize: 24,
          labelBold: true,
          labelColors: '#dacbb9',
        }),
      },
    ),
  },
) {}
