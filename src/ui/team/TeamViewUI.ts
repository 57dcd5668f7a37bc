/*
 * Lays out the team window with places for tabs and views. The view is mouse-through, but its
 * frame takes touches from y 150 to 1092.
 */
import { box, image, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';

export class TeamViewUI extends layout(
  View,
  { width: 750, height: 1110, mouseThrough: true },
  {
    ui_frame: image({ y: 150, width: 750, height: 942, ...stretched('p_010'), touch: 'on' }),
    m_viewStackPH: view({ x: 15, y: 226, width: 720, height: 820, mouseThrough: true }),
    ui_tabPH: box({ x: 24, y: 168 }),
  },
) {}
