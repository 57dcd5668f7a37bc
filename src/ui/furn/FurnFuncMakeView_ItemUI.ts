/*
 * One order as a row: icon, name and status at the left, and at the right a column with the time
 * or the fetch button above the delete button.
 */
import { box, button, image, label, layout, View } from 'engine';
import { actionButton, inset, itemName, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';

/**
 * m_timePH and m_fetchBtn share x 512 and nearly the same y, and both start visible, so one has to
 * be hidden while the other shows.
 */
export class FurnFuncMakeView_ItemUI extends layout(
  View,
  { width: 668, height: 154 },
  {
    m_bg: image({ ...stretched('p_117'), width: 668, height: 154 }),
    ui_doneLight: image({ x: 2, y: 2, skin: 'ui/work_done.png' }),
    m_iconPH: box({ x: 22, y: 27, width: 100, height: 100 }),
    m_nameHTML: itemName(142, 24, 370),
    m_statusLabel: label({ x: 142, y: 92, text: '已完成', fontSize: 24, bold: true }),
    /** The time left stands where the button to fetch the item will be. */
    m_timePH: box(
      { x: 512, y: 14, width: 142, height: 60 },
      { ui_timeGround: inset(0, 0, 142, 60), ui_timeSign: image({ x: 8, y: 17, skin: 'ui/work_time.png' }) },
    ),
    m_fetchBtn: actionButton('other', 512, 12, 142, '收取物品'),
    m_delBtn: button({ x: 512, y: 80, ...plate('other', 142, '  删除物品', 60), labelColors: '#8f887c' }),
  },
) {}
