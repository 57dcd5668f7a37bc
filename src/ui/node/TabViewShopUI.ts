import { box, layout, View, view } from 'engine';

export class TabViewShopUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    m_viewStackPH: view({ y: 197, width: 750, height: 970 }),
    ui_tabPH: box({ x: 134, y: 1126, width: 606, height: 56 }),
  },
) {}
