/*
 * Lays out the pet tab as a common ground with two layers on it: ui_noneView with hints for when
 * no pet is shown, and ui_hasView with everything about the chosen pet. Neither is hidden here, so
 * choosing between them is left to the code that uses the view. ui_hasView spans the whole tab,
 * the pet list included, and is mouseThrough so that it does not keep taps beside its children
 * from the list. Children are placed relative to their parent: ui_timeSign at -108 stands left of
 * its box, at 50 in the status strip, and moves with that box.
 */
import { box, button, hbox, image, label, layout, panel, View, view } from 'engine';
import { divider, inset, note, plate, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';
import { placeholder } from './parts';

/**
 * One rectangle for the picture and its frame, starting where the 140 wide list ends. The status
 * strip repeats x 140 and width 424 as plain numbers and starts 8 below the yard's end at 686, so
 * it must be moved by hand with the yard.
 */
const yard = { x: 140, y: 206, width: 424, height: 480 } as const;
/**
 * For the status strip and the food amount. Each label sets its own height, within which 'middle'
 * centres the text; ui_activeStatus overrides the size with 24.
 */
const text = { fontSize: 20, bold: true, valign: 'middle' } as const;
/**
 * For text that lies right on the yard picture: the stroke outlines the letters against it. The
 * common height of 40 keeps texts of different sizes in one row on the same middle, such as 28 and
 * 22 in ui_lvRow.
 */
const onPicture = { bold: true, stroke: 3, height: 40, valign: 'middle' } as const;
/**
 * A button in the upper row, with 8 between places: 140 + 208 = 348, then 356; 356 + 208 = 564,
 * then 572. Several buttons share a place, two at 140 and three at 356, as alternatives for
 * different states of the pet, so a change of x or width has to be made to the whole group.
 */
const wide = (x: number, width: number, words: string, visible = true) =>
  button({ x, y: 744, ...plate('other', width, words, 60), visible });
/**
 * A button in the lower row; place counts from 0. The step of 101.7 is the width of 93.5 plus a
 * gap of 8.2, so place 5 starts at 648.5 and ends at 742, level with the right edge of the upper
 * row. A seventh button would need a new step and width.
 */
const low = (place: number, words: string, kind: 'main' | 'other' = 'other') =>
  button({ x: 140 + 101.7 * place, y: 1046, ...plate(kind, 93.5, words, 62) });

/** Pets at the left; the chosen one in its yard, with its values beside it and all buttons below. */
export class TabViewRolePetUI extends layout(
  View,
  { width: 750, height: 1334 },
  {
    ui_bg: inset(0, 191, 750, 929),
    ui_tabBtnListPanel: panel({ y: 194, width: 140, height: 918, barV: { skin: 'ui/vscroll.png' } }),
    ui_yard: image({ ...yard, skin: 'ui/pet_yard.jpg' }),
    ui_yardFrame: image({ ...yard, ...stretched('p_124') }),
    ui_noneView: view(
      { x: 111, y: 50 },
      {
        ui_free: note('这里还空着', '捉到的动物会住在这里。'),
        ui_choose: note('想看看谁？', '在左边选一只宠物。'),
      },
    ),
    ui_hasView: view(
      { width: 750, height: 1334, mouseThrough: true },
      {
        // Figures stand far below the middle of their pictures: from here their feet are on the ground of the yard.
        ui_outlookPH: box({ x: 355, y: 437, scaleX: 0.8, scaleY: 0.8 }),
        ui_nameRow: hbox(
          { x: 158, y: 214, space: 12 },
          {
            ui_name: label({ ...onPicture, fontSize: 30, color: '#ffffff' }),
            ui_changeNameBtn: button({ skin: 'ui/btn_edit.png' }, { ui_nameArea: thumbArea(-8, -10) }),
          },
        ),
        ui_lvRow: hbox(
          { x: 158, y: 262, space: 8 },
          {
            ui_quality: label({ ...onPicture, fontSize: 28, color: '#f0cf8a' }),
            ui_lvCaption: label({ ...onPicture, fontSize: 22, color: textColor.title, text: '等级' }),
            ui_lv: label({ ...onPicture, fontSize: 22, color: '#f5ecc5' }),
          },
        ),
        ui_roleLvLimit: label({ ...onPicture, x: 158, y: 300, fontSize: 20, color: textColor.accent }),
        ui_lockBtn: button({ x: 494, y: 616, width: 60, height: 60, skin: 'ui/pet_unlock_btn.png' }),
        ui_propertiesPH: placeholder(572, 206, 170, 342),
        ui_mgraphPH: placeholder(602, 586, 110, 110),

        ui_status: box(
          { x: 140, y: 694, width: 424, height: 42 },
          {
            ui_statusGround: image({ ...stretched('bg_black'), width: 424, height: 42, alpha: 0.5 }),
            ui_petFight: image({ x: 12, y: 5, skin: 'ui/pet_fight.png' }),
            ui_petSleep: image({ x: 12, y: 5, skin: 'ui/pet_sleep.png' }),
            ui_activeStatus: label({ ...text, x: 54, width: 360, height: 42, fontSize: 24 }),
            ui_timeTitle: label({ ...text, height: 42 }),
            ui_petGooutTimePH: box(
              { x: 158, width: 140, height: 42 },
              { ui_timeSign: image({ x: -108, y: 8, skin: 'ui/work_time.png' }) },
            ),
            ui_goOutPos: label({ ...text, x: 290, width: 124, height: 42, color: '#ffffff', align: 'right' }),
          },
        ),
        ui_switchActiveBtn: wide(140, 208, '休息'),
        ui_switchActiveBtn2: wide(140, 208, '出战'),
        ui_gooutBtn: wide(356, 208, '外出'),
        ui_cancelGooutBtn: wide(356, 208, '取消外出'),
        ui_gooutRewardBtn: wide(356, 208, '看看收获'),
        ui_growthDetailBtn: wide(572, 170, '成长详情'),

        ui_foodGround: inset(140, 812, 424, 64),
        ui_foodSign: image({ x: 150, y: 822, skin: 'ui/pet_food.png' }),
        ui_foodCaption: label({ x: 204, y: 816, height: 30, text: '食槽', fontSize: 20, color: textColor.label }),
        ui_food: label({ ...text, x: 304, y: 816, width: 120, height: 30, color: '#ffffff', align: 'right' }),
        ui_foodProgress: image({ x: 204, y: 847, ...stretched('progress_101_new'), width: 220, height: 16 }),
        ui_foodProgressBar: image({ x: 206, y: 849, ...stretched('progress_hug_bar2'), width: 0, height: 12 }),
        ui_feedBtn: button({ x: 444, y: 815, ...plate('other', 112, '投食', 58) }),
        ui_aiGround: inset(572, 812, 170, 64),
        ui_ai: label({
          x: 572,
          y: 812,
          width: 170,
          height: 64,
          fontSize: 20,
          color: textColor.title,
          align: 'center',
          valign: 'middle',
        }),

        ui_skillGround: inset(140, 884, 602, 152),
        ui_skillPH: box({ x: 150, y: 884 }),
        ui_line: divider(606, 898, 2, 124),
        ui_talentSlotPH: placeholder(624, 892, 100, 100),

        ui_upgradeBtn: low(0, '升级', 'main'),
        ui_evoBtn: low(1, '进化'),
        ui_outlookBtn: low(2, '外观'),
        ui_setAIBtn: low(3, '行动'),
        ui_allSkillBtn: low(4, '技能'),
        ui_releaseBtn: low(5, '放生'),
      },
    ),
  },
) {}
