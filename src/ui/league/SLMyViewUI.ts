/*
 * Lays out the player's own page of the league trial. From top to bottom it shows a picture, this
 * week's rank and points, last week's reward, the rules, and the button to start with the tries
 * that are left.
 */
import { button, image, label, layout, View, view } from 'engine';
import { actionButton, inset, plate } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Joined with line breaks into one label that has no word wrap, so long rules are broken by hand.
 * The entries without a mark, such as the third, continue the one before; a changed rule must be
 * broken anew to fit.
 */
const RULES = [
  '◆ 联盟等级达到3级后开启试炼，只能与同联盟的其他成员一起组队参与试炼',
  '◆ 试炼开启后，将会与大量的丧尸不停进行战斗，战斗时间最长不超过180秒',
  '，战斗结束根据每个角色造成的伤害与战胜的波数分别结算试炼积分',
  '◆  玩家每周可以参与3次试炼，但只取最高的一次积分作为记录',
  '◆  联盟的总积分等于本联盟下所有成员本周获得的积分之和',
  '◆  角色退出联盟时，角色在当前联盟获得的积分将会清零',
  '◆  每周日晚上12点，根据联盟总积分排行结算联盟奖励，试炼积分为零的联',
  '盟成员无法领取奖励',
];

const fact = (x: number, y: number, text: string, color: string = textColor.title) =>
  label({ x, y, height: 36, text, fontSize: 24, bold: true, color, valign: 'middle' });

/**
 * ui_fetchedImg and ui_fetchBtn take nearly the same spot and both start hidden, so show at most
 * one.
 */
export class SLMyViewUI extends layout(
  View,
  { width: 720, height: 950 },
  {
    ui_waves: image({ x: -4, skin: 'ui/league_trial.png' }),
    ui_weekField: inset(-4, 214, 728, 140),
    ui_flag: image({ x: 12, y: 218, width: 96, height: 128 }),
    ui_leagueRank: fact(130, 226, '联盟当前排名'),
    ui_leaguePoints: fact(130, 266, '联盟当前积分'),
    ui_personPoints: fact(130, 306, '个人当前积分', textColor.lit),
    ui_rankRewardBtn: actionButton('other', 406, 250, 144, '排名奖励'),
    ui_checkRankBtn: actionButton('other', 562, 250, 144, '查看详情'),
    ui_rewardField: inset(-4, 362, 728, 186),
    ui_lastweekRank: fact(18, 372, '联盟上周排名'),
    ui_rewardTitle: label({ x: 18, y: 436, text: '排名奖励', fontSize: 22, color: textColor.label }),
    ui_rewardPH: view({ x: 240, y: 382, width: 100, height: 100 }),
    ui_noneRewardLabel: label({ x: 150, y: 434, fontSize: 24, color: textColor.quiet }),
    ui_fetchedImg: image({ x: 580, y: 390, skin: 'ui/day7_feteched.png', visible: false }),
    ui_fetchBtn: button({ x: 562, y: 402, ...plate('main', 144, '领取'), visible: false }),
    ui_hint: label({
      x: 18,
      y: 508,
      text: '提示：排名奖励将在周日晚上12点刷新，请及时领取',
      fontSize: 20,
      color: textColor.quiet,
    }),
    ui_rulesField: inset(-4, 556, 728, 296),
    ui_rules: label({
      x: 10,
      y: 568,
      text: RULES.join('\n'),
      fontSize: 20,
      leading: 8,
      color: textColor.label,
    }),
    ui_restCount: label({
      x: 18,
      y: 872,
      height: 64,
      fontSize: 24,
      bold: true,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_startBtn: actionButton('main', 466, 872, 240, '开启试炼'),
  },
) {}
