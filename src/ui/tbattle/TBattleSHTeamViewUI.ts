/*
 * Lays out one team's row in the list of a stronghold: five cells and the flag of the team's
 * league.
 */
import { box, image, layout, View } from 'engine';
import { say } from './parts';

/**
 * The team's name ends at 222 and the league's starts at 256; the flag, from 227 to 251, needs
 * that gap.
 */
export const TEAM_COLUMNS = {
  ui_teamName: { x: 12, width: 210, align: 'left' },
  ui_leagueName: { x: 256, width: 162, align: 'left' },
  ui_highestConsWin: { x: 420, width: 84, align: 'center' },
  ui_consWin: { x: 508, width: 84, align: 'center' },
  ui_score: { x: 596, width: 64, align: 'center' },
} as const;
/**
 * The column's x replaces the 0, and a long name is cut off at its column's edge.
 */
const cell = (column: keyof typeof TEAM_COLUMNS) =>
  say(0, 0, '-', { ...TEAM_COLUMNS[column], height: 30, fontSize: 20, valign: 'middle', overflow: 'hidden' });

export class TBattleSHTeamViewUI extends layout(
  View,
  { width: 678, height: 30 },
  {
    ui_bg: box({ width: 678, height: 30 }),
    ui_teamName: cell('ui_teamName'),
    ui_flag: image({ x: 227, y: 1, width: 24, height: 28 }),
    ui_leagueName: cell('ui_leagueName'),
    ui_highestConsWin: cell('ui_highestConsWin'),
    ui_consWin: cell('ui_consWin'),
    ui_score: cell('ui_score'),
  },
) {}
