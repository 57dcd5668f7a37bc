/*
 * Lays out a squad's card with its mark, title and members. The join and exit buttons share one
 * spot and start hidden; shown together, exit would cover join.
 */
import { box, button, layout, View } from 'engine';
import { plate } from 'ui/common/parts';
import { card, memberPlaces, say, squadMark } from './parts';

export class TBattlePrepareTeamViewUI extends layout(
  View,
  { width: 648, height: 175 },
  {
    ui_bg: card(648, 175),
    ui_mark: squadMark(),
    ui_title: say(70, 16, '1队'),
    ui_places: memberPlaces(18, 66),
    ui_membersPH: box({ x: 18, y: 66, width: 510, height: 94 }),
    ui_joinBtn: button({ x: 534, y: 84, ...plate('small', 104, '加入', 58), visible: false }),
    ui_exitBtn: button({ x: 534, y: 84, ...plate('small', 104, '退出', 58), visible: false }),
  },
) {}
