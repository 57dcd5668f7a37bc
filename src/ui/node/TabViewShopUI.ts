import { box, image, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';

export class TabViewShopUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    /** An empty frame, until the server has told what is on sale. */
    ui_frame: image({ y: 199, ...stretched('p_010'), width: 750, height: 968 }),
    m_viewStackPH: view({ y: 197, width: 750, height: 970 }),
    ui_tabPH: box({ x: 134, y: 1126, width: 606, height: 56 }),
  },
) {}
