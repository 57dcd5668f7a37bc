import { box, html, image, label, layout, View, view } from 'engine';
import { actionButton, frame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** The map is higher than the stage, and the shade covers all of it. */
export class MapRegionView_GotoUI extends layout(
  View,
  { width: 750, height: 1334, anchorX: 0.5, anchorY: 0.5 },
  {
    m_mask: image({ y: -60, width: 750, height: 1454, ...stretched('bg_black'), alpha: 0.68, touch: 'on' }),
    ui_dlg: box(
      { y: 667, width: 750, height: 486, anchorY: 0.5 },
      {
        ui_frame: frame(750, 486),
        ui_ground: inset(16, 16, 718, 370),
        m_des: html({ x: 300, y: 36, width: 414 }),
        ui_facts: image(
          { x: 300, y: 208, width: 414, height: 62, ...stretched('common_bg') },
          {
            ui_radView: image({ x: 16, y: 16, skin: 'ui/top_rad.png' }),
            ui_radLabel: label({
              x: 58,
              height: 62,
              fontSize: 24,
              bold: true,
              color: textColor.name,
              valign: 'middle',
            }),
            ui_labelTideShort: label({ x: 16, height: 62, fontSize: 24, bold: true, valign: 'middle', visible: false }),
            ui_tbattleOccupy: label({
              x: 150,
              width: 248,
              height: 62,
              fontSize: 20,
              color: '#34de1d',
              align: 'right',
              valign: 'middle',
            }),
          },
        ),
        ui_npcPH: view(
          { x: 44, y: 306, width: 662 },
          { ui_npcLabel: label({ x: 20, y: 15, text: 'NPC:', fontSize: 24, color: textColor.label }) },
        ),
        ui_picPH: view({ x: 12, y: -25 }),
        ui_tide: box({ visible: false }),
        m_gotoBtn: actionButton('main', 165, 402, 200, '前往'),
        m_cancelBtn: actionButton('other', 385, 402, 200, '取消'),
      },
    ),
  },
) {}
