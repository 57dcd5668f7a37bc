import { button, image, label, layout, View, view } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const inBar = { y: 904, height: 56 };

export class MapPanelUI extends layout(
  View,
  { width: 750, height: 992 },
  {
    ui_ground: view({ width: 750, height: 992 }),
    m_mapLayer: view({ width: 750, height: 992, mouseThrough: true }),
    ui_bar: image({ y: 900, width: 750, height: 64, ...stretched('bg_black'), alpha: 0.6 }),
    ui_nameImg: image(
      { ...inBar, x: 343, width: 142, ...stretched('misc_101') },
      {
        ui_name: label({
          width: 142,
          height: 56,
          text: '郊外小镇',
          fontSize: 24,
          bold: true,
          color: textColor.title,
          align: 'center',
          valign: 'middle',
        }),
      },
    ),
    ui_worldBtn: button({
      ...inBar,
      x: 492,
      width: 180,
      ...stretched('btn_009'),
      label: 'C市',
      labelSize: 24,
      labelBold: true,
      labelColors: textColor.title,
    }),
    m_closeBtn: button({ x: 682, y: 902, skin: 'ui/btn_006.png' }),
    ui_frame: image({ width: 750, height: 992, ...stretched('mask') }),
  },
) {}
