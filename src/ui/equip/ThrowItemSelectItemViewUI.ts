/*
 * Shows one throwable with its description; the two buttons differ only in text, so show one at a
 * time.
 */
import { html, layout, View } from 'engine';
import { GEAR_ROW, gearButton, gearRow } from 'ui/common/gearRow';

export class ThrowItemSelectItemViewUI extends layout(View, GEAR_ROW, {
  ...gearRow,
  ui_desHTML: html({ x: 130, y: 54, width: 366 }),
  ui_putonBtn: gearButton('装备'),
  ui_takeoffBtn: gearButton('卸下'),
}) {}
