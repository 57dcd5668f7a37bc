import { image, label, layout, registerView, View } from 'engine';
import { blocker } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/** Covers the map while the role travels, so that nothing can be touched. */
export class MapRegionMovingMaskUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    block: blocker(),
    ui_plate: image({ x: 540, y: 206, width: 196, height: 48, ...stretched('common_bg') }),
    ui_label: label({
      x: 540,
      y: 206,
      width: 196,
      height: 48,
      text: '正在移动中...',
      fontSize: 24,
      align: 'center',
      valign: 'middle',
      stroke: 3,
    }),
  },
) {}
registerView('ui.map.MapRegionMovingMaskUI', MapRegionMovingMaskUI);
