import { box, layout, View } from 'engine';
import { say } from './parts';

export const FIGHTING_COLUMNS = {
  ui_name: { x: 12, width: 180, align: 'left' },
  ui_roleCount: { x: 196, width: 100, align: 'center' },
  ui_score: { x: 300, width: 70, align: 'center' },
  ui_morale: { x: 384, width: 290, align: 'left' },
} as const;
const cell = (column: keyof typeof FIGHTING_COLUMNS, color: string, fontSize = 22) =>
  say(0, 0, '-', { ...FIGHTING_COLUMNS[column], height: 44, fontSize, color, valign: 'middle', overflow: 'hidden' });

export class TBattleFightingLeagueItemUI extends layout(
  View,
  { width: 665, height: 44 },
  {
    ui_bg: box({ width: 665, height: 44 }),
    ui_name: cell('ui_name', '#dad3c2'),
    ui_roleCount: cell('ui_roleCount', '#cabdad'),
    ui_score: cell('ui_score', '#f5ecc5'),
    ui_morale: cell('ui_morale', '#7fd069', 20),
  },
) {}
