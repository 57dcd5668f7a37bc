/*
 * Shows one part to choose; both buttons lie in the same place, so show one at a time.
 */
import { box, layout, View } from 'engine';
import { partButton, partRow } from './partRow';

export class EmbedSelectItemViewUI extends layout(
  View,
  { width: 685, height: 126 },
  {
    ...partRow,
    ui_iconPH: box({ x: 14, y: 13, width: 100, height: 100 }),
    ui_putonBtn: partButton('装备'),
    ui_takeofBtn: partButton('卸下'),
  },
) {}
