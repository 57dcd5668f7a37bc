/*
 * Lays out the role tab: background, a layer for the page, and the tabs above that layer.
 */
import { box, image, layout, View, view } from 'engine';

export class TabViewRoleUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: image({ skin: 'ui/big_bg_101.jpg', width: 750, height: 1334 }),
    m_tabLayer: view({ width: 750, height: 1334, mouseThrough: true }),
    ui_tabPH: box({ x: 134, y: 1126, width: 100, height: 56 }),
  },
) {}
