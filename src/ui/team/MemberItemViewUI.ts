/*
 * Lays out one member of the team: the shared role row, a name, an address, a leader's sign and
 * the actions.
 */
import { box, button, html, image, label, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { roleRow } from 'ui/common/roleRow';
import { textColor } from 'ui/textColor';

/**
 * The address spreads this first and then sets its own colour.
 */
const text = { y: 92, fontSize: 22, color: textColor.label };
/**
 * Kick and transfer stand at 3 and 71. Exit stands midway at 37 and overlaps both, so it has to be
 * shown without them.
 */
const action = (y: number, name: string) => button({ x: 508, y, ...plate('other', 139, name, 60) });

export class MemberItemViewUI extends layout(
  View,
  { width: 654, height: 135 },
  {
    ...roleRow(135, 14),
    ui_name: html({
      x: 152,
      y: 14,
      width: 346,
      height: 25,
      style: { fontSize: 24, bold: true, stroke: 3, wordWrap: false },
    }),
    ui_addrCaption: label({ ...text, x: 152, text: '位置:' }),
    ui_addr: label({ ...text, x: 208, width: 290, overflow: 'hidden', color: textColor.name }),
    ui_leader: image({ x: 608, y: 12, skin: 'ui/team_leader.png' }),
    ui_clickArea: box({ x: 2, y: 2, width: 486, height: 131, touch: 'on' }),
    m_kickBtn: action(3, '踢出队伍'),
    m_transferLeader: action(71, '转移队长'),
    m_exitBtn: action(37, '离开队伍'),
  },
) {}
