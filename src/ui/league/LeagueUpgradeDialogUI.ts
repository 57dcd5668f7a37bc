/*
 * Lays out the dialog for raising the league's level. The top part shows the present level, the
 * member limit and an explanation; the part below shows either the needs and gains of the next
 * level or a notice that the top level is reached.
 */
import { box, Dialog, html, label, layout } from 'engine';
import { actionButton, dialogFrame, FOOT, inset, titleText } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * The two facts share a line, at x 45 and x 400, and show dashes until filled.
 */
const fact = { y: 98, fontSize: 24, bold: true, color: textColor.name } as const;
/**
 * Has no y, so each longer text sets its own, and wraps at 640.
 */
const text = { width: 640, fontSize: 20, leading: 8, wordWrap: true } as const;
/**
 * Both lower views use this rectangle, so one must be hidden while the other is shown. It ends at
 * 262 + 544 = 806, above the button at 821. ui_ground repeats 14, 262 and 722 by hand, so change
 * them together.
 */
const pane = { x: 14, y: 262, width: 722, height: 544 } as const;

/** The cost and gains of the next level, or the news that there is none. */
export class LeagueUpgradeDialogUI extends layout(
  Dialog,
  { width: 750, height: 900 },
  {
    ...dialogFrame(750, 900, ''),
    m_nameLabel: titleText(750, '联盟升级', 78, 4),
    ui_infoGround: inset(14, 77, 722, 171),
    ui_lv: label({ x: 45, ...fact, text: '当前联盟等级:--' }),
    ui_maxMember: label({ x: 400, ...fact, text: '当前最大成员:--' }),
    ui_explanation: label({
      x: 45,
      y: 142,
      ...text,
      color: textColor.label,
      text: '说明:\n联盟营地等级即联盟等级,联盟等级会影响联盟最大成员.以及解锁联盟营地中的建筑.',
    }),
    ui_ground: inset(14, 262, 722, 900 - 262 - FOOT),
    ui_upgradeView: box(pane, {
      ui_upgradeCaption: label({
        x: 31,
        y: 22,
        text: '升级需求:',
        fontSize: 24,
        bold: true,
        color: textColor.title,
      }),
      ui_upgradeRequirePH: box({ x: 43, y: 74, width: 635, height: 100 }),
      ui_upgradeTip: label({
        x: 31,
        y: 208,
        ...text,
        color: '#34de1d',
        text: '提示:\n只有会长可以执行联盟升级操作,联盟升级会消耗联盟仓库中的物资.',
      }),
      ui_upgradeDes: html({ x: 31, y: 306, width: 608 }),
    }),
    ui_upgradeMaxView: box(pane, {
      ui_maxText: label({
        y: 200,
        width: pane.width,
        text: '已升级至最大等级',
        fontSize: 30,
        bold: true,
        color: '#ff0400',
        align: 'center',
      }),
    }),
    ui_upgradeBtn: actionButton('main', 275, 821, 200, '升 级'),
  },
) {}
