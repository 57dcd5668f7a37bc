/*
 * Lays out the social tab. The camp's place lies over the tabs, and its mouseThrough lets taps
 * reach them.
 */
import { box, image, layout, View, view } from 'engine';

export class TabViewSocialUI extends layout(
  View,
  { width: 750, height: 1334, mouseThrough: true },
  {
    ui_bg: image({ skin: 'role_list/bg.png', width: 750, height: 1334 }),
    m_viewStackPH: view({ y: 54, width: 750, height: 1092, mouseThrough: true }),
    ui_tabPH: box({ x: 640, y: 1126, width: 100, height: 56 }),
    ui_leagueCampPH: view({ y: 197, width: 750, height: 992, mouseThrough: true }),
  },
) {}
