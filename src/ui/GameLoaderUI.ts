import { box, button, custom, image, label, layout, View } from 'engine';
import { WaitingSign } from 'ui/common/WaitingSign';
import { stretched } from './skins';

/** Dims the whole screen and says what is being done. */
export class GameLoaderUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_fullBtn: button({ width: 750, height: 1334, visible: false }),
    mask: image({
      ...stretched('bg_black'),
      width: 750,
      height: 1334,
      alpha: 0.7,
      touch: 'on',
    }),
    ui_panel: box(
      { x: 145, y: 587, width: 460, height: 160 },
      {
        ui_panelBg: image({ ...stretched('tip'), width: 460, height: 160 }),
        ui_sign: custom(WaitingSign)({ x: 230, y: -72 }),
        m_status: label({
          width: 460,
          height: 160,
          text: '...',
          fontSize: 30,
          align: 'center',
          valign: 'middle',
        }),
        ui_progress: box({ x: 80, y: 118, width: 300, height: 6 }),
      },
    ),
  },
) {}
