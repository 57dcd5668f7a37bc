/*
 * Lays out one entry of the quick trade list, with buttons to delete or buy it.
 */
import { label, layout, View } from 'engine';
import { textColor } from 'ui/textColor';
import { goodsIcon, goodsName, goodsPrice, goodsRow, rowAction } from './goodsRow';

/**
 * The buttons take 336 to 491 and 499 to 654, with 8 between them; ui_fromLabel spans both.
 */
export class NPCShopBuyPlanItemUI extends layout(
  View,
  { width: 680, height: 146 },
  {
    ...goodsRow(),
    ui_phIcon: goodsIcon(),
    ui_htmlName: goodsName(),
    ui_phCost: goodsPrice(),
    ui_fromLabel: label({ x: 336, y: 118, width: 318, fontSize: 20, color: textColor.quiet, align: 'right' }),
    ui_deleteBtn: rowAction('other', 336, '删除'),
    ui_buyBtn: rowAction('main', 499, '购买'),
  },
) {}
