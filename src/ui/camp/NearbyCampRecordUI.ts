import { label, layout, View } from 'engine';
import { actionButton } from 'ui/common/parts';
import { textColor } from 'ui/textColor';
import { campRow } from './campRow';

/** One camp in a list. */
export class NearbyCampRecordUI extends layout(
  View,
  { width: 688, height: 154 },
  {
    ...campRow(688),
    m_nameLabel: label({
      x: 225,
      y: 30,
      width: 285,
      text: '营地名字',
      fontSize: 24,
      bold: true,
      color: textColor.name,
      overflow: 'hidden',
    }),
    m_ownerLabel: label({ x: 225, y: 74, width: 285, fontSize: 20, color: textColor.label, overflow: 'hidden' }),
    m_authLabel: label({ x: 225, y: 101, width: 285, text: '无权限', fontSize: 20, color: textColor.quiet }),
    ui_enterBtn: actionButton('other', 521, 45, 148, '进入'),
  },
) {}
