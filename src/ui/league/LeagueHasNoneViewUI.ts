/*
 * Lays out the page for a player without a league: a scrolling list of leagues, a button for
 * another batch, a search by name and a button to found a league.
 */
import { box, button, image, layout, panel, View } from 'engine';
import { inset, noneText, plate, textField } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { columnTitles, LEAGUES } from './columns';

/**
 * The titles start at x 38, like ui_panel, and use the same LEAGUES table as the rows. Move the
 * panel and the titles together, or the columns no longer line up.
 */
export class LeagueHasNoneViewUI extends layout(
  View,
  { width: 750, height: 1105 },
  {
    ui_frame: image({ y: 150, width: 750, height: 942, ...stretched('p_010') }),
    ui_ground: inset(15, 166, 720, 798),
    ...columnTitles(38, 198, LEAGUES),
    ui_refreshBtn: button({ x: 546, y: 178, ...plate('small', 150, '换一批', 60) }),
    ui_panel: panel(
      { x: 38, y: 248, width: 674, height: 696, barV: { skin: 'ui/vscroll.png' } },
      { ui_list: box({ width: 674, height: 696 }) },
    ),
    ui_noneText: noneText(38, 248, 674, 696, '没有找到联盟。'),
    ui_createLeagueBtn: button({ x: 30, y: 982, ...plate('small', 148, '创建联盟') }),
    ui_input: textField({ x: 192, y: 983, width: 366, prompt: '请输入联盟名称', maxChars: 16 }),
    ui_searchBtn: button({ x: 572, y: 982, ...plate('small', 148, '搜 索') }),
  },
) {}
