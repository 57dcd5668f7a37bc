/*
 * Lays out a camp map shown as a panel of its own: a layer for the map over the full area, with a
 * name bar and a close button on top.
 */
import { button, image, label, layout, panel, View } from 'engine';
import { thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The bar is 66 high, the same as TOP in CampMapViewUI, which has the same outer size.
 */
export class CampMapPanelUI extends layout(
  View,
  { width: 750, height: 1054 },
  {
    m_campLayer: panel({ width: 750, height: 1054, mouseThrough: true }),
    ui_namePlate: image({ width: 750, height: 66, ...stretched('bg_playerPos') }),
    m_nameLabel: label({
      x: 30,
      width: 300,
      height: 66,
      text: '营 地',
      fontSize: 30,
      bold: true,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_closeBtn: button({ x: 682, y: 3, skin: 'ui/btn_006.png' }, { ui_closeArea: thumbArea(-12) }),
  },
) {}
