/*
 * Lays out the bag tab: a frame, an inner ground, the box for the grid set 3 inside that ground's
 * corner, and the tabs over the lower edge.
 */
import { box, image, layout, View } from 'engine';
import { stretched } from 'ui/skins';

export class TabViewBagUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    bg: box(
      { width: 750, height: 1334 },
      {
        ui_frame: image({ y: 463, width: 750, height: 700, ...stretched('p_010') }),
        ui_inner: image({ x: 10, y: 500, width: 730, height: 628, ...stretched('p_009') }),
        m_gridBg: box({ x: 13, y: 503, width: 727, height: 691 }),
        ui_tabPH: box({ x: 202, y: 1126, width: 100, height: 56 }),
      },
    ),
  },
) {}
