import { box, image, layout, panel, View, view } from 'engine';
import { stretched } from 'ui/skins';

export class MallViewUI extends layout(
  View,
  { width: 750, height: 970 },
  {
    ui_frame: image({ ...stretched('p_010'), width: 750, height: 970 }),
    ui_depot: image({ x: 16, y: 8, skin: 'recharge/icon/depot.png' }),
    ui_ground: image({ x: 15, y: 92, ...stretched('p_116'), width: 720, height: 800 }),
    m_walletValuePH: box({ x: 514, y: 12, width: 200, height: 63 }),
    m_listPanel: panel(
      { x: 17, y: 94, width: 713, height: 795, barV: { skin: 'ui/vscroll.png' } },
      { m_listView: view({ x: 10, y: 12, width: 713, height: 795 }) },
    ),
  },
) {}
