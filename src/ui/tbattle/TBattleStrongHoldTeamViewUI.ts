/*
 * Lays out a stronghold's list of teams: five headings on an inset ground, and a scrolling panel
 * below them that starts empty.
 */
import { box, layout, panel, View } from 'engine';
import { inset } from 'ui/common/parts';
import { whisper } from './parts';
import { TEAM_COLUMNS } from './TBattleSHTeamViewUI';

const heading = (column: keyof typeof TEAM_COLUMNS, text: string) => {
  const { x, width, align } = TEAM_COLUMNS[column];
  // The rows lie in a panel at x 6 and the headings outside it, so the 6 is added here: the score
  // goes from 596 to 602.
  return whisper(x + 6, 14, text, { width, align });
};

export class TBattleStrongHoldTeamViewUI extends layout(
  View,
  { width: 690, height: 414, mouseThrough: true },
  {
    ui_ground: inset(0, 0, 690, 414),
    ui_teamTitle: heading('ui_teamName', '队 伍'),
    ui_leagueTitle: heading('ui_leagueName', '所属联盟'),
    ui_highestTitle: heading('ui_highestConsWin', '最高连胜'),
    ui_consTitle: heading('ui_consWin', '当前连胜'),
    ui_scoreTitle: heading('ui_score', '积分'),
    ui_listPanel: panel(
      { x: 6, y: 50, width: 678, height: 355, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box() },
    ),
  },
) {}
