/*
 * Lays out the page for redeeming a gift code: a stretched panel with a caption and an input of at
 * most 13 characters, and a claim button under it. The panel ends at 15 + 777 = 792, so the button
 * at 815 stands clear of it and ends at 875, inside the height of 906.
 */
import { button, image, label, layout, View } from 'engine';
import { textField } from 'ui/common/parts';
import { stretched } from 'ui/skins';

export class GiftcodeViewUI extends layout(
  View,
  { width: 678, height: 906 },
  {
    ui_panel: image({ x: 15, y: 15, ...stretched('p_004'), width: 648, height: 777 }),
    ui_codeLabel: label({ x: 46, y: 372, text: '兑换码:', fontSize: 30, color: '#ffffff' }),
    ui_codeInput: textField({
      x: 163,
      y: 354,
      width: 413,
      height: 68,
      prompt: '请输入兑换码',
      promptColor: '#b5b5b5',
      padding: '0,15,0,15',
      maxChars: 13,
      color: '#ffffff',
    }),
    ui_fetchBtn: button({
      x: 236,
      y: 815,
      width: 206,
      height: 60,
      ...stretched('btn_001'),
      label: '领取礼物',
      labelSize: 24,
      labelColors: '#bbbaa8',
      labelStroke: 4,
      labelStrokeColor: '#000000',
    }),
  },
) {}
