/*
 * One property of the role: an icon on a dark box, then name, value and an HTML description on a
 * strip beside it.
 */
import { box, html, image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Puts name and value on one line. The value gets no x here, while the name starts at 119.
 */
const title = { y: 22, fontSize: 24 } as const;

export class RolePropertyDialogItemUI extends layout(
  View,
  { width: 675, height: 135 },
  {
    ui_iconBox: image({ width: 100, height: 135, ...stretched('bg_black'), alpha: 0.5 }),
    ui_textStrip: image({ x: 99, width: 575, height: 135, ...stretched('p_117'), alpha: 0.6 }),
    ui_iconPH: box({ x: 32, y: 44, width: 40, height: 48 }),
    ui_name: label({ x: 119, ...title, text: '生 命:', bold: true, color: textColor.title }),
    ui_val: label({ ...title, text: '100/100', stroke: 2 }),
    ui_des: html({ x: 119, y: 55, width: 547, height: 55 }),
  },
) {}
