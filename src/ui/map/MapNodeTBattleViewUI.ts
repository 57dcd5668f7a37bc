import { image, label, layout, View } from 'engine';

/** Lies over a place that leagues fight for. */
export class MapNodeTBattleViewUI extends layout(
  View,
  { width: 180, height: 48, anchorX: 0.5, anchorY: 0.5 },
  {
    ui_plate: image({ skin: 'ui/tbattle_map.png' }),
    ui_status: label({ x: 24, width: 140, height: 48, fontSize: 22, valign: 'middle', color: '#e1a507', stroke: 3 }),
  },
) {}
