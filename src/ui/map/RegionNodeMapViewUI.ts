import { image, label, layout, View } from 'engine';
import { stretched } from 'ui/skins';

/** Its centre stands where the region lies in the world. */
export class RegionNodeMapViewUI extends layout(
  View,
  { width: 123, height: 176, anchorX: 0.5, anchorY: 0.5 },
  {
    m_effect: image({ x: 61.5, y: 88, anchorX: 0.5, anchorY: 0.5, skin: 'ui/region_effect.png' }),
    m_iconImg: image({ width: 123, height: 176 }),
    m_title: image(
      { x: 61.5, anchorX: 0.5, anchorY: 1, width: 160, height: 48, ...stretched('title'), touch: 'on' },
      { m_nameLabel: label({ width: 160, height: 48, fontSize: 30, stroke: 3, align: 'center', valign: 'middle' }) },
    ),
  },
) {}
