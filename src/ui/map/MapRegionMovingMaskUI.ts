import { label, layout, registerView, View } from 'engine';
import { blocker } from 'ui/common/parts';

declare module 'engine' {
  interface Views {
    'ui.map.MapRegionMovingMaskUI': typeof MapRegionMovingMaskUI;
  }
}

/** Nothing can be touched while the role travels. */
export class MapRegionMovingMaskUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    block: blocker(),
    ui_label: label({ x: 730, y: 70, anchorX: 1, text: '正在移动中...', fontSize: 24, color: '#FFFFFF', stroke: 3 }),
  },
) {}
registerView('ui.map.MapRegionMovingMaskUI', MapRegionMovingMaskUI);
