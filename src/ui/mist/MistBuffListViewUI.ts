import { layout, View } from 'engine';
import { inset, listPanel } from 'ui/common/parts';

export class MistBuffListViewUI extends layout(
  View,
  { width: 680, height: 915 },
  { ui_ground: inset(0, 0, 680, 915), ui_listPanel: listPanel({ x: 30, y: 30, width: 625, height: 855 }) },
) {}
