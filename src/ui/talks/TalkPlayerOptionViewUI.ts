/*
 * Lays out one answer of a talk as a button that fills the whole 610 by 58 view.
 */
import { button, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class TalkPlayerOptionViewUI extends layout(
  View,
  { width: 610, height: 58 },
  {
    ui_btn: button({
      width: 610,
      height: 58,
      ...stretched('btn9'),
      labelSize: 30,
      labelBold: true,
      labelColors: '#ecc14c',
    }),
  },
) {}
