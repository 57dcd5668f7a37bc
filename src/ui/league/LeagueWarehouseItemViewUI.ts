/*
 * Lays out one material of the league's store, with its count, the daily limit for gifts and a
 * button to donate.
 */
import { box, image, label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The dashes show until real values are set. Lines end at 126 + 290 = 416, before the button at
 * 434. ui_dailyDonateLimit puts its size 20 after the spread and so replaces the 24.
 */
const line = { x: 126, width: 290, text: '------', fontSize: 24 } as const;

export class LeagueWarehouseItemViewUI extends layout(
  View,
  { width: 600, height: 120 },
  {
    ui_frame: image({ width: 600, height: 120, ...stretched('p_117') }),
    ui_iconPH: box({ x: 12, y: 10, width: 100, height: 100 }),
    ui_materialName: label({ ...line, y: 12, bold: true, color: textColor.name }),
    ui_materialCount: label({ ...line, y: 44, color: textColor.quiet }),
    ui_dailyDonateLimit: label({ ...line, y: 80, fontSize: 20, color: '#34de1d' }),
    ui_donateBtn: actionButton('other', 434, 28, 148, '捐 献'),
  },
) {}
