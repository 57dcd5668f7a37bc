import { box, button, image, label, layout, View, view } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** Takes every tap, for the screen below plays by itself. */
export class NeiguaViewUI extends layout(
  View,
  { width: 750, height: 1334, touch: 'on' },
  {
    ui_bar: box(
      { y: 1050, width: 750, height: 130 },
      {
        ui_barBg: image({ width: 750, height: 130, ...stretched('bg_black'), alpha: 0.8 }),
        ui_emblem: box(
          { x: 30, y: 20, width: 90, height: 90 },
          {
            ui_emblemBg: image({ skin: 'ui/bg_hook.png' }),
            ui_emblemGlow: image({ skin: 'ui/hook_2.png' }),
            ui_hook: image({ skin: 'ui/hook.png', alpha: 0.52 }),
          },
        ),
        ui_status: label({
          x: 140,
          width: 380,
          height: 130,
          text: '自动挂机中.....',
          fontSize: 26,
          valign: 'middle',
          wordWrap: true,
        }),
        ui_stopBtn: button({ x: 546, y: 33, ...plate('main', 176, '停止挂机') }),
      },
    ),
    ui_msgBtn: button({ x: 670, y: 990, skin: 'ui/btn_chat_blue.png' }),
    ui_msgFullViewPH: view({ width: 750, height: 1334, mouseThrough: true }),
  },
) {}
