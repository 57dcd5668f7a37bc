/*
 * Lays out a dialog with three headings over a scrolling panel, whose `ui_listView` starts empty.
 * The headings take their offsets from the table that the rows use, so a column is moved in one
 * place.
 */
import { box, Dialog, layout, panel } from 'engine';
import { dialogFrame, ground } from 'ui/common/parts';
import { ENROLL_COLUMNS } from './EnrollListItemUI';
import { whisper } from './parts';

/**
 * The panel starts at LEFT as well: the level heading stands at 23 + 311 = 334, right above its
 * cells.
 */
const [LEFT, TOP] = [23, 86];
const heading = (column: keyof typeof ENROLL_COLUMNS, text: string) =>
  whisper(LEFT + ENROLL_COLUMNS[column], TOP, text, { fontSize: 22 });

export class EnrollListDialogUI extends layout(
  Dialog,
  { width: 678, height: 700 },
  {
    ...dialogFrame(678, 700, '参战联盟列表', { ui_confirmBtn: '确定' }),
    ui_ground: ground(678, 700, 94),
    ui_nameTitle: heading('ui_name', '联盟'),
    ui_lvTitle: heading('ui_lv', '等级'),
    ui_countTitle: heading('ui_memberCount', '成员数'),
    ui_listPanel: panel(
      { x: LEFT, y: TOP + 34, width: 633, height: 488, barV: { skin: 'ui/vscroll.png' } },
      { ui_listView: box() },
    ),
  },
) {}
