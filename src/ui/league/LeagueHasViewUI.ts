/*
 * Lays out the page of a league the player belongs to: name, level, member count and notice on
 * top, the scrolling member list below, and the buttons at the foot.
 */
import { box, button, image, label, layout, panel, View } from 'engine';
import { actionButton, inset, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { columnTitles, MEMBERS } from './columns';

/**
 * Puts level and member count on one line. The count is aligned right in 190 from x 520, so it
 * ends at 710 however many digits it has.
 */
const fact = { y: 188, fontSize: 22, color: textColor.label } as const;

/**
 * The member titles and ui_memberPanel both start at x 38, and the rows take their places from the
 * same MEMBERS table, so move them together.
 */
export class LeagueHasViewUI extends layout(
  View,
  { width: 750, height: 1115 },
  {
    ui_frame: image({ y: 150, width: 750, height: 942, ...stretched('p_010') }),
    ui_infoGround: inset(15, 166, 720, 174),
    ui_leagueName: label({ x: 38, y: 180, width: 362, fontSize: 30, bold: true, color: textColor.title }),
    ui_lv: label({ ...fact, x: 412 }),
    ui_memberCount: label({ ...fact, x: 520, width: 190, align: 'right' }),
    ui_memo: label({
      x: 38,
      y: 232,
      width: 585,
      height: 92,
      wordWrap: true,
      fontSize: 20,
      leading: -2, // for four lines
      color: textColor.name,
      overflow: 'hidden',
    }),
    ui_memoBtn: button({ x: 670, y: 284, skin: 'ui/btn_edit.png' }, { ui_memoArea: thumbArea(-18, -10) }),
    ui_listGround: inset(15, 344, 720, 622),
    ...columnTitles(38, 360, MEMBERS),
    ui_memberPanel: panel(
      { x: 38, y: 396, width: 680, height: 560, barV: { skin: 'ui/vscroll.png' } },
      { ui_memberList: box({ width: 680, height: 560 }) },
    ),
    ui_exitBtn: actionButton('other', 30, 982, 170, '退出联盟'),
    ui_leagueCampBtn: actionButton('main', 366, 982, 170, '联盟营地'),
    ui_requestListBtn: actionButton('other', 550, 982, 170, '申请列表'),
  },
) {}
