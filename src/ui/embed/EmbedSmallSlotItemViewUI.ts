import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Text begins 12 past the 30 wide icon, alike in both states.
 */
const line = { x: 42, height: 30, fontSize: 20, valign: 'middle' } as const;

export class EmbedSmallSlotItemViewUI extends layout(
  View,
  { width: 550, height: 30 },
  {
    ui_bg: image({ ...stretched('bg_black'), x: -4, y: -2, width: 654, height: 34, alpha: 0.28 }),
    ui_emptyPH: box(
      {},
      {
        ui_emptyIcon: image({ ...stretched('p_124'), width: 30, height: 30 }),
        ui_plus: label({ width: 30, height: 30, text: '+', fontSize: 24, color: textColor.quiet, align: 'center' }),
        ui_emptyText: label({ ...line, text: '可进行改装', color: textColor.quiet }),
      },
    ),
    ui_itemPH: box({}, { ui_iconPH: box({ width: 30, height: 30 }), ui_name: label({ ...line, color: '#FFFFFF' }) }),
  },
) {}
