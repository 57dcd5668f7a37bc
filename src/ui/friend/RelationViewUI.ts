/*
 * Lists relations with their number below. The caption is a child of the number and moves with it:
 * 123 - 90 = 33, the list's left edge.
 */
import { label, layout, View } from 'engine';
import { inset, listPanel, noneText } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

const text = { fontSize: 22, color: textColor.label };

export class RelationViewUI extends layout(
  View,
  { width: 720, height: 855 },
  {
    ui_ground: inset(0, 0, 720, 832),
    ui_listPanel: listPanel({ x: 33, y: 8, width: 655, height: 766 }),
    ui_noneText: noneText(33, 8, 655, 766, ''),
    m_countLabel: label({ x: 123, y: 788, ...text }, { ui_relationLabel: label({ x: -90, ...text, text: '好友数' }) }),
  },
) {}
