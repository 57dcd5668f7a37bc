/*
 * Lays out the dialog after a battle and the table of deeds that goes with it. The dialog stacks
 * sections for income, outgo and statistics, each with a strip, a caption, a ground and a box for
 * its content. The table is a view with headings, a list and a line of totals, and a separate
 * class gives the layout of one line. Both take their column positions from the same constants, so
 * numbers stand under their headings.
 */
import { box, Dialog, image, label, layout, View } from 'engine';
import { actionButton, listPanel } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * The name is part of the picture's path, so a new section needs a picture named to match.
 */
const strip = (y: number, of: 'income' | 'outgo' | 'static') => image({ y, skin: `ui/result_${of}.png` });
/**
 * The caption is placed by hand over its strip, so move both when a section moves.
 */
const caption = (x: number, y: number, text: string) =>
  label({ x, y, text, fontSize: 22, bold: true, color: textColor.title });
/**
 * Ground of a section's content, 36 high. The income ground ends at 102 + 36 = 138, before the
 * next strip at 150.
 */
const ground = (y: number) => image({ x: 5, y, width: 718, height: 36, ...stretched('p_116') });

/**
 * ui_dlg is anchored at half its height, so a change of height moves the content both up and down.
 * The dimmer is its child and moves along, which is why it starts at a negative y. The statistics
 * ground is written out instead of using ground(), since it needs alpha 0: it keeps its place but
 * draws nothing.
 */
export class BattleResultDialogUI extends layout(
  Dialog,
  { width: 750, height: 1334 },
  {
    ui_dlg: box(
      { x: 11, width: 728, anchorY: 0.5 },
      {
        ui_dimmer: image({ x: -10, y: -281, width: 750, height: 1337, ...stretched('bg_black'), alpha: 0.7 }),
        ui_dlgBG: box({ x: -10, y: -3, width: 749 }),
        ui_crest: image({ x: 204, y: -176, width: 320, height: 178 }),
        ui_titleBg: image({ x: -11, width: 750, height: 62, skin: 'ui/dlg_title.png', sizeGrid: '0,20,0,80' }),
        m_labelResult: label({
          x: 46,
          y: 3,
          width: 635,
          height: 56,
          text: '战斗胜利',
          fontSize: 28,
          bold: true,
          color: '#ffe2a0',
          align: 'center',
          valign: 'middle',
        }),
        ui_incomeLabelBg: strip(66, 'income'),
        ui_incomeLabel: caption(326, 72, '战利品:'),
        ui_income: ground(102),
        ui_incomeView: box({ x: 5, y: 102, width: 718, height: 36 }),
        ui_outcomeLabelBg: strip(150, 'outgo'),
        ui_outcomeLabel: caption(338, 153, '消耗:'),
        ui_outcome: ground(186),
        ui_outcomeView: box({ x: 5, y: 186, width: 723, height: 36 }),
        ui_staticLabelBg: strip(232, 'static'),
        ui_staticLabel: caption(338, 236, '统计:'),
        ui_static: image({ x: 5, y: 270, width: 718, height: 36, ...stretched('p_116'), alpha: 0 }),
        ui_staticView: box({ y: 268, width: 724, height: 36 }),
        ui_waveLabel: label({ x: 9, y: 793, fontSize: 20, color: '#ffffff' }),
        ui_bottom: box(
          { x: 3, y: 830, width: 722, height: 85 },
          { m_confirmBtn: actionButton('main', 286, 12, 150, '确 定') },
        ),
      },
    ),
  },
) {}

/**
 * Left edges of damage dealt, damage taken and healing, in this order. Headings, lines and totals
 * use the same indexes 0 to 2; a greater one gives undefined and with it a broken x.
 */
const COLUMNS = [163, 324, 481] as const;
/**
 * Spread first in the cells below, so that a cell can replace a single value, as share does with
 * the colour.
 */
const cell = { height: 30, fontSize: 18, valign: 'middle', color: '#ffffff' } as const;
/**
 * The dashes stand there until a number is filled in.
 */
const value = (column: number) => label({ ...cell, x: COLUMNS[column], width: 70, text: '------' });
/**
 * The percentage follows its value, which is 70 wide. In column 0 it covers 163 + 70 = 233 to 283
 * and so ends before column 1 at 324; a wider value needs a new offset here.
 */
const share = (column: number) =>
  label({ ...cell, x: COLUMNS[column] + 70, width: 50, text: '---', align: 'right', color: '#6fc04e' });
/**
 * Pale stripe behind a line, made anew for the table's lines and for the totals.
 */
const light = () => image({ width: 700, height: 24, skin: 'ui/white.png', alpha: 0.15 });

/** The deeds of one player: one line of the table. */
export class BattleResultStaticItemViewUI extends layout(
  View,
  { width: 700, height: 30 },
  {
    ui_bg: box({ y: 3, width: 700, height: 24, visible: false }, { ui_light: light() }),
    ui_name: label({ ...cell, x: 30, text: '--' }),
    ui_damageCause: value(0),
    ui_damageCauseP: share(0),
    ui_damageBear: value(1),
    ui_damageBearP: share(1),
    ui_heal: value(2),
    ui_healP: share(2),
  },
) {}

/**
 * Sits at y 17, so that a font of 20 ends above the list, which starts at 48.
 */
const heading = (x: number, text: string) => label({ x, y: 17, text, fontSize: 20, color: textColor.label });
/**
 * Bolder and larger than the cells of a line, but on the same left edge. It has no width, so a
 * long total can run on toward the next column.
 */
const total = (column: number) =>
  label({
    x: COLUMNS[column],
    height: 24,
    text: '------',
    fontSize: 20,
    bold: true,
    color: '#ffffff',
    valign: 'middle',
  });

/**
 * The width of 700 equals that of a line, and neither the list nor the totals are shifted in x.
 * That keeps the columns of all three in step.
 */
export class BattleResultStaticViewUI extends layout(
  View,
  { width: 700, height: 300 },
  {
    ui_headName: heading(30, '玩家'),
    ui_headCause: heading(COLUMNS[0], '产生伤害'),
    ui_headBear: heading(COLUMNS[1], '承受伤害'),
    ui_headHeal: heading(COLUMNS[2], '治疗量'),
    ui_listPanel: listPanel({ y: 48, width: 700, height: 252 }),
    ui_totalView: box(
      { y: 242, width: 700, height: 24 },
      {
        ui_totalLight: light(),
        ui_totalHead: label({ x: 30, height: 24, text: '合计', fontSize: 20, color: '#ffffff', valign: 'middle' }),
        ui_totalDamageCause: total(0),
        ui_totalDamageBear: total(1),
        ui_totalHeal: total(2),
      },
    ),
  },
) {}
