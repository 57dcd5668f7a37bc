/*
 * One slot of a planter, drawn as two layers of the same size: a plant with its name, status, time
 * and buttons, or a free place with a plus. Neither layer starts hidden, so the one that doesn't
 * apply has to be switched off.
 */
import { box, button, image, label, layout, View } from 'engine';
import { actionButton, inset, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The size of the slot and of both layers. m_imgBase stands at x 140, half of this width, and must
 * move if the width changes. The clock sign is a child of m_labelTime and hides with it, but
 * ui_timeGround is a sibling and has to be hidden by itself.
 */
const CELL = { width: 280, height: 305 };

/** The time stands where the button to harvest will be. */
export class FurnFuncPlantView_SlotUI extends layout(View, CELL, {
  m_viewHas: box(CELL, {
    ui_ground: image({ ...stretched('p_117'), ...CELL }),
    m_imgBase: image({ x: 140, y: 172, anchorX: 0.5, anchorY: 0.5, skin: 'ui/plant_base.png' }),
    m_btnClear: button({ x: 212, y: 8, skin: 'ui/btn_del.png' }, { ui_clearArea: thumbArea(-8) }),
    ui_timeGround: inset(20, 234, 240, 60),
    m_labelTime: label(
      {
        x: 20,
        y: 234,
        width: 240,
        height: 60,
        fontSize: 20,
        bold: true,
        color: '#ffffff',
        align: 'center',
        valign: 'middle',
      },
      { ui_timeSign: image({ x: 10, y: 17, skin: 'ui/work_time.png' }) },
    ),
    m_labelName: label({
      x: 14,
      y: 10,
      width: 190,
      fontSize: 24,
      bold: true,
      color: textColor.name,
      overflow: 'hidden',
    }),
    m_labelStatus: label({ x: 14, y: 42, width: 190, fontSize: 20, bold: true }),
    ui_owner: label({ y: 206, width: 280, fontSize: 20, color: textColor.label, align: 'center' }),
    m_btnHarvest: actionButton('other', 20, 232, 240, '收 获'),
  }),
  m_viewNone: box(CELL, {
    ui_free: image({ skin: 'ui/plant_place.png' }),
    ui_plus: image({ x: 60, y: 72, skin: 'ui/plant_plus.png' }),
  }),
}) {}
