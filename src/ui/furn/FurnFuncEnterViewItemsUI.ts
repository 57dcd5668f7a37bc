/*
 * Two rows of one size for a place to sleep: one names who lies there and has a button to kick
 * them out, the other offers the free place.
 */
import { image, label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Both rows and their grounds take this size, so one can replace the other without moving its
 * neighbours.
 */
const PLACE = { width: 640, height: 143 };

/** A place that somebody has taken. */
export class FurnFuncEnterView_ItemRoleUI extends layout(View, PLACE, {
  m_bg: image({ ...stretched('p_117'), ...PLACE }),
  m_name: label({
    x: 150,
    width: 329,
    height: 143,
    fontSize: 24,
    bold: true,
    color: textColor.name,
    valign: 'middle',
    overflow: 'hidden',
  }),
  m_kick: actionButton('other', 480, 40, 140, '踢 出'),
}) {}

/** A free place. */
export class FurnFuncEnterView_ItemEmptyUI extends layout(View, PLACE, {
  m_bg: image({ skin: 'ui/work_place.png', ...PLACE }),
  m_btnEnter: actionButton('main', 200, 40, 240, '睡 觉'),
}) {}
