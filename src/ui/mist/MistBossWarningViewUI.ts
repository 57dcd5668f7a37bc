import { box, image, label, layout, View } from 'engine';
import { cover } from './parts';

const stripe = (x: number, y: number) => image({ x, y, width: 750, skin: 'ui/mist_warning_line.png' });

/** The two stripes of a pair slide together, and show the same: one never sees where they meet. */
export class MistBossWarningViewUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ...cover(0.3),
    ui_contentView: box(
      { y: 582, width: 750, height: 171 },
      {
        ui_band: image({ width: 750, height: 171, skin: 'ui/mist_warning_band.png' }),
        ui_topLine1: stripe(0, 0),
        ui_topLine2: stripe(-750, 0),
        ui_bottomLine1: stripe(0, 149),
        ui_bottomLine2: stripe(750, 149),
        ui_tipLabel: label({
          y: 22,
          height: 127,
          fontSize: 64,
          bold: true,
          italic: true,
          color: '#ff4a30',
          stroke: 3,
          strokeColor: '#4a0a06',
          valign: 'middle',
        }),
      },
    ),
    ui_warningBox: image({ width: 750, height: 1334, skin: 'ui/mist_warning_box.png', touch: 'off' }),
  },
) {}
