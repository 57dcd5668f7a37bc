import { box, layout, View } from 'engine';
import { say } from './parts';

export const TEAM_COLUMNS = {
  ui_teamName: { x: 12, width: 210, align: 'left' },
  ui_leagueName: { x: 228, width: 150, align: 'left' },
  ui_highestConsWin: { x: 384, width: 90, align: 'center' },
  ui_consWin: { x: 480, width: 90, align: 'center' },
  ui_score: { x: 576, width: 80, align: 'center' },
} as const;
const cell = (column: keyof typeof TEAM_COLUMNS) =>
  say(0, 0, '-', { ...TEAM_COLUMNS[column], height: 30, fontSize: 20, valign: 'middle', overflow: 'hidden' });

export class TBattleSHTeamViewUI extends layout(
  View,
  { width: 678, height: 30 },
  {
    ui_bg: box({ width: 678, height: 30 }),
    ui_teamName: cell('ui_teamName'),
    ui_leagueName: cell('ui_leagueName'),
    ui_highestConsWin: cell('ui_highestConsWin'),
    ui_consWin: cell('ui_consWin'),
    ui_score: cell('ui_score'),
  },
) {}
