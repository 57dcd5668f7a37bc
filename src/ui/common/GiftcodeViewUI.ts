/*
 * Shows a gift code with its name and a description below, all centred on the middle line of the
 * view. The description wraps at 300 units and so grows downwards.
 */
import { label, layout, View } from 'engine';

/**
 * Half of the view's 300 units with a centred anchor, so a text stays in the middle whatever its
 * length.
 */
const line = { x: 150, anchorX: 0.5, color: '#ffffff', stroke: 3, strokeColor: '#000000' } as const;

export class GiftcodeViewUI extends layout(
  View,
  { width: 300, height: 400 },
  {
    ui_code: label({ ...line, y: 15, anchorY: 0.5, text: 'ABCDEFG', fontSize: 30, bold: true }),
    ui_name: label({ ...line, y: 50, anchorY: 0.5, text: 'XX返还1122', fontSize: 24 }),
    ui_des: label({
      x: 150,
      y: 77,
      width: 300,
      anchorX: 0.5,
      text: 'XX返还1122',
      fontSize: 20,
      color: '#cacaca',
      align: 'center',
      wordWrap: true,
    }),
  },
) {}
