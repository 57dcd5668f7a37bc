/*
 * Lays out one item of a shop on the row it shares with the quick trade list, with buttons to buy
 * it or add it to that list.
 */
import { box, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { goodsIcon, goodsName, goodsPrice, goodsRow, rowAction } from './goodsRow';

/**
 * ui_lock spans 336 to 658 and so takes the place of both buttons, but they come later and are
 * drawn over it. Showing the lock therefore means hiding the buttons.
 */
export class NPCShopItemUI extends layout(
  View,
  { width: 680, height: 146 },
  {
    ...goodsRow(),
    m_phIcon: goodsIcon(),
    m_htmlName: goodsName(),
    m_phCost: goodsPrice(),
    ui_lock: box(
      { x: 336, y: 52, visible: false },
      {
        ui_lockGround: image({ ...stretched('bg_black'), width: 322, height: 64, alpha: 0.4 }),
        ui_lockIcon: image({ x: 16, y: 14, skin: 'ui/lock_102.png' }),
        m_labelRsLimit: label({
          x: 60,
          width: 250,
          height: 64,
          fontSize: 20,
          color: textColor.label,
          valign: 'middle',
        }),
      },
    ),
    ui_buyBtn: rowAction('main', 499, '购买'),
    ui_addShopBuyPlanBtn: rowAction('other', 336, '快捷添加'),
  },
) {}
