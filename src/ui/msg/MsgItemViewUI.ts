import { html, image, label, layout, View } from 'engine';

/** The text leaves room for the channel and the icon over its start. */
export class MsgItemViewUI extends layout(
  View,
  { width: 30, height: 30 },
  {
    ui_msgHTML: html({ height: 30 }),
    ui_categoryLabel: label({ text: '[系统]', fontSize: 20, color: '#ffffff', stroke: 1 }),
    ui_icon: image({ x: 65, y: 10, anchorY: 0.5, visible: false }),
  },
) {}
