/*
 * Lays out one person as a row, with buttons to give, trade and see details.
 */
import { button, image, label, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The callers set these buttons 106 apart. At a width of 100 that leaves 6 between them, and 8
 * after the last one.
 */
const small = (x: number, text: string) => button({ x, y: 16, ...plate('small', 100, text, 48), labelSize: 22 });

/**
 * ui_addr cuts its text off at x 292 (16 + 276), so a long one can't run under the first button at
 * 300.
 */
export class NPCListItemUI extends layout(
  View,
  { width: 620, height: 80 },
  {
    ui_ground: image({ ...stretched('p_117'), width: 620, height: 80 }),
    ui_name: label({ x: 16, y: 12, width: 296, fontSize: 24, bold: true, color: textColor.name }),
    ui_addr: label({ x: 16, y: 46, width: 276, fontSize: 20, color: textColor.quiet, overflow: 'hidden' }),
    ui_giveBtn: small(300, '赠送'),
    ui_transBtn: small(406, '交易'),
    ui_detailBtn: small(512, '详情'),
  },
) {}
