/*
 * Lays out one row of the league list, with three texts on one line.
 */
import { layout, View } from 'engine';
import { say } from './parts';

/**
 * Offsets from the row's left edge; the dialog's headings add their own margin to them.
 */
export const ENROLL_COLUMNS = { ui_name: 0, ui_lv: 311, ui_memberCount: 559 };

export class EnrollListItemUI extends layout(
  View,
  { width: 633, height: 28 },
  {
    ui_name: say(ENROLL_COLUMNS.ui_name, 0, '联盟名', { fontSize: 22 }),
    ui_lv: say(ENROLL_COLUMNS.ui_lv, 0, 'LV.10', { fontSize: 22 }),
    ui_memberCount: say(ENROLL_COLUMNS.ui_memberCount, 0, '500', { fontSize: 22 }),
  },
) {}
