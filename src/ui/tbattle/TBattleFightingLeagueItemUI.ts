/*
 * Lays out one league's row in the standings: a flag and four cells placed by a shared column
 * table.
 */
import { box, image, layout, View } from 'engine';
import { say } from './parts';

/**
 * The headings read this table too, so a change here reaches both.
 */
export const FIGHTING_COLUMNS = {
  ui_name: { x: 48, width: 178, align: 'left' },
  ui_roleCount: { x: 226, width: 84, align: 'center' },
  ui_score: { x: 312, width: 66, align: 'center' },
  ui_morale: { x: 384, width: 290, align: 'left' },
} as const;
/**
 * `say` spreads its options last, so the column's x replaces the 0 given first. Text wider than
 * its column is cut off.
 */
const cell = (column: keyof typeof FIGHTING_COLUMNS, color: string, fontSize = 22) =>
  say(0, 0, '-', { ...FIGHTING_COLUMNS[column], height: 44, fontSize, color, valign: 'middle', overflow: 'hidden' });

export class TBattleFightingLeagueItemUI extends layout(
  View,
  { width: 665, height: 44 },
  {
    ui_bg: box({ width: 665, height: 44 }),
    ui_flag: image({ x: 12, y: 5, width: 29, height: 34 }),
    ui_name: cell('ui_name', '#dad3c2'),
    ui_roleCount: cell('ui_roleCount', '#cabdad'),
    ui_score: cell('ui_score', '#f5ecc5'),
    ui_morale: cell('ui_morale', '#7fd069', 20),
  },
) {}
