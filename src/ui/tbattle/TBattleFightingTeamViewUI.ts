/*
 * Lays out a team's card: the mark, name and status on top, the members below, and three boxes
 * with numbers on the right. The box for the members starts where the picture of their places
 * does, and lies over it.
 */
import { box, layout, View } from 'engine';
import { inset } from 'ui/common/parts';
import { card, memberPlaces, say, squadMark, whisper } from './parts';

/**
 * Rows start at y 6, 62 and 118. The boxes are 52 high, which leaves 4 between them.
 */
const factY = (row: number) => 6 + row * 56;
const caption = (row: number, text: string) => whisper(546, factY(row) + 14, text);
const value = (row: number) =>
  say(600, factY(row) + 12, '--', { width: 46, align: 'right', fontSize: 22, color: '#f5ecc5' });

export class TBattleFightingTeamViewUI extends layout(
  View,
  { width: 665, height: 177 },
  {
    ui_bg: card(665, 177),
    ui_mark: squadMark(),
    ui_name: say(66, 18, '--的队伍', { width: 250, fontSize: 22, overflow: 'hidden' }),
    ui_statusTitle: whisper(320, 20, '状态:'),
    ui_status: whisper(370, 20, '--', { color: '#f2a900' }),
    ui_places: memberPlaces(14, 68),
    ui_membersPH: box({ x: 14, y: 68, width: 510, height: 94 }),
    ui_scoreBox: inset(538, factY(0), 118, 52),
    ui_moraleBox: inset(538, factY(1), 118, 52),
    ui_lcBox: inset(538, factY(2), 118, 52),
    ui_scoreTitle: caption(0, '积分:'),
    ui_moraleTitle: caption(1, '士气'),
    ui_lcTitle: caption(2, '贡献:'),
    ui_score: value(0),
    ui_morale: value(1),
    ui_totalLC: value(2),
  },
) {}
