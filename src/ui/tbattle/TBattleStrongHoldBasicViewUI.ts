/*
 * Lays out a stronghold's main page: a log on top, a place for the basic facts below it, and a
 * dark bar with the end time and the team's status. The four status boxes overlap on that bar and
 * all start hidden.
 */
import { box, image, layout, View } from 'engine';
import { inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { say } from './parts';

const RED = '#ff030e';
/**
 * From a box at 426 the text ends at 676, 14 short of the edge. The colour is left out when none
 * is given, as an undefined one would replace the default of `say`.
 */
const status = (text: string, color?: string) =>
  say(0, 0, text, { fontSize: 20, ...(color ? { color } : {}), width: 250, align: 'right' });

export class TBattleStrongHoldBasicViewUI extends layout(
  View,
  { width: 690, height: 414, mouseThrough: true },
  {
    ui_logGround: inset(0, 0, 690, 258),
    ui_logPH: box({ x: 15, y: 14, width: 660, height: 230 }),
    ui_basicPH: box({ x: 6, y: 264, width: 678, height: 100 }),
    ui_bar: image({ ...stretched('bg_black'), y: 374, width: 690, height: 40, alpha: 0.5 }),
    ui_stopTime: say(14, 382, '领地战结束时间:', { fontSize: 20 }),
    ui_statusWild: box({ x: 426, y: 382, visible: false }, { ui_wildText: status('队伍状态:未在据点') }),
    ui_statusRest: box({ x: 500, y: 382, visible: false }, { ui_restText: say(0, 0, '战斗冷却:', { fontSize: 20 }) }),
    ui_statusFight: box({ x: 426, y: 382, visible: false }, { ui_fightText: status('战斗中...', RED) }),
    ui_statusReady: box({ x: 426, y: 382, visible: false }, { ui_readyText: status('匹配战斗中...', RED) }),
  },
) {}
