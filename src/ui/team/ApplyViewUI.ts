/*
 * Lays out one list panel on an inset ground, with no other controls.
 */
import { layout, View } from 'engine';
import { inset, listPanel } from 'ui/common/parts';

export class ApplyViewUI extends layout(
  View,
  { width: 719, height: 850 },
  {
    ui_ground: inset(0, 0, 720, 832),
    ui_listPanel: listPanel({ x: 33, y: 8, width: 683, height: 790 }),
  },
) {}
