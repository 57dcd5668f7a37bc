/*
 * Lays out the settings of a room: its look at the top, then one row each for level, access and
 * name. The row helpers take a row number and derive every y from it, so the ground, text and
 * button of a row move together.
 */
import { box, Dialog, image, label, layout } from 'engine';
import { actionButton, dialogFrame, inset, textField } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const WIDTH = 750;
/**
 * Rows start at 344, 444 and 544. With grounds 90 high this leaves gaps of 10.
 */
const [FIRST_ROW, ROW] = [344, 100];
const rowY = (row: number) => FIRST_ROW + row * ROW;
const rowGround = (row: number) => image({ x: 14, y: rowY(row), ...stretched('p_117'), width: WIDTH - 28, height: 90 });
/**
 * The default width ends at 38 + 440 = 478, clear of the button at 552.
 */
const rowText = (row: number, width = 440) =>
  label({ x: 38, y: rowY(row), width, height: 90, fontSize: 24, color: textColor.title, valign: 'middle' });
/**
 * Ends at 552 + 160 = 712.
 */
const rowButton = (row: number, text: string) => actionButton('other', 552, rowY(row) + 13, 160, text);

/**
 * m_maxLvLabel and ui_upgradeBtn share the right end of row 0 and neither starts hidden, so show
 * only the one that fits the level.
 */
export class CampNodeSettingDialogUI extends layout(
  Dialog,
  { width: WIDTH, height: 750 },
  {
    ...dialogFrame(WIDTH, 750, '房间设置', { ui_setHomeBtn: '设为复活点', ui_logBtn: '房间日志' }),
    ui_skinGround: inset(14, 77, WIDTH - 28, 253),
    ui_thumbPH: box({ x: 38, y: 101, width: 331, height: 205 }),
    ui_skinName: label({ x: 398, y: 136, width: 316, fontSize: 24, bold: true, color: textColor.name, wordWrap: true }),
    ui_skinBtn: actionButton('other', 398, 220, 180, '更换风格'),

    ui_lvGround: rowGround(0),
    m_lvLabel: rowText(0),
    m_maxLvLabel: label({
      x: 532,
      y: rowY(0),
      width: 180,
      height: 90,
      text: '已是最高等级',
      fontSize: 20,
      color: textColor.quiet,
      align: 'right',
      valign: 'middle',
    }),
    ui_upgradeBtn: rowButton(0, '升 级'),
    ui_authGround: rowGround(1),
    ui_authName: rowText(1),
    ui_authSetBtn: rowButton(1, '设 置'),
    ui_nameGround: rowGround(2),
    ui_nameInput: textField({ x: 38, y: rowY(2) + 14, width: 480, prompt: '给房间起个名字', maxChars: 8 }),
    ui_setNameBtn: rowButton(2, '改 名'),
  },
) {}
