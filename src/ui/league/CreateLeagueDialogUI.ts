/*
 * Lays out the dialog that asks for a league's name and shows the price of founding it beside what
 * the player owns. The price and the wallet are filled in from outside.
 */
import { box, Dialog, image, label, layout } from 'engine';
import { dialogFrame, ground, inset, textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Spread before the label's own settings, so a later one wins: ui_inputCaption gets size 24, not
 * 22.
 */
const caption = { fontSize: 22, color: textColor.label } as const;

/**
 * ui_capPriceIcon is centred on y 203, the middle of the price field (158 + 90 / 2). It has no x
 * here, because the width of ui_price before it depends on the text.
 */
export class CreateLeagueDialogUI extends layout(
  Dialog,
  { width: 678, height: 527 },
  {
    ...dialogFrame(678, 527, '创建联盟', { ui_createBtn: '确 认' }),
    ui_ground: ground(678, 527, 94),
    ui_middle: box(
      { x: 64, y: 118, width: 550, height: 280 },
      {
        ui_inputCaption: label({ width: 550, ...caption, text: '联盟名称', fontSize: 24, align: 'center' }),
        ui_input: textField({ y: 50, width: 550, prompt: '请输入联盟名称', maxChars: 16 }),
        ui_priceGround: inset(0, 158, 550, 90),
        ui_priceCaption: label({ x: 24, y: 189, ...caption, text: '创建价格:' }),
        ui_price: label({ x: 126, y: 189, fontSize: 22, color: textColor.name }),
        ui_capPriceIcon: image({ y: 203, anchorY: 0.5, scaleX: 0.5, scaleY: 0.5, skin: 'ui/wallet_1.png' }),
        ui_myWalletCaption: label({ x: 290, y: 189, ...caption, text: '当前拥有:' }),
        ui_myWalletPH: box({ x: 392, y: 180, width: 147, height: 46 }),
      },
    ),
  },
) {}
