/*
 * Lays out the player's team: a list that ends at y 688, and below it the team's ID and the button
 * that dismisses the team.
 */
import { label, layout, View } from 'engine';
import { actionButton, inset, listPanel } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

export class MyTeamHasViewUI extends layout(
  View,
  { width: 725, height: 856 },
  {
    ui_ground: inset(0, 0, 720, 832),
    ui_listPanel: listPanel({ x: 33, y: 8, width: 679, height: 680 }),
    m_teamID: label({ x: 40, y: 735, fontSize: 24, bold: true, color: textColor.name }),
    m_dismissBtn: actionButton('other', 488, 716, 199, '解散队伍'),
  },
) {}
