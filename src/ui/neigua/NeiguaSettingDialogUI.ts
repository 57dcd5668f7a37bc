/*
 * Lays out the settings for automatic play: sections for exploring, battle and bag, then a box for
 * options on the events of a place. Check boxes stand in two columns, and settings with a number
 * have a place for its editor on the right.
 */
import { box, checkBox, Dialog, label, layout, view } from 'engine';
import { actionButton, dialogFrame, FOOT, inset } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Check boxes are 56 high, so rows keep a gap of 6.
 */
const ROW = 62;
/**
 * A heading is 40 high and its first row starts right under it: 88 + 40 = 128. The next section
 * begins 18 below the last row: 128 + 2 * 62 + 56 + 18 = 326. Adding a row means moving each later
 * section down by ROW.
 */
const heading = (y: number, text: string) =>
  label({ x: 34, y, height: 40, text, fontSize: 22, color: textColor.label, valign: 'middle' });
const check = (x: number, y: number, text: string) =>
  checkBox({
    x,
    y,
    height: 56,
    skin: 'ui/checkbox_01.png',
    label: text,
    labelSize: 22,
    labelBold: false,
    labelColors: textColor.title,
  });
/** The number of a setting that has one. */
const editorPlace = (y: number) => view({ x: 444, y: y - 1, width: 200, height: 58 });

const [LEFT, MIDDLE] = [34, 350];
/**
 * The ground's lower edge and the foot buttons follow this height; the sections keep their fixed
 * places.
 */
const HEIGHT = 1060;

export class NeiguaSettingDialogUI extends layout(
  Dialog,
  { width: 678, height: HEIGHT },
  {
    ...dialogFrame(678, HEIGHT, '挂机设置'),
    ui_ground: inset(14, 77, 650, HEIGHT - 77 - FOOT),
    ui_exploreHeading: heading(88, '探索'),
    ui_autoExploreCheck: check(LEFT, 128, '自动探索'),
    ui_nightStopExploreCheck: check(MIDDLE, 128, '深夜停止探索'),
    ui_autoRecoverEngChk: check(LEFT, 128 + ROW, '自动恢复精力，精力低于'),
    ui_engThresholdPH: editorPlace(128 + ROW),
    ui_autoRecoverHugCheck: check(LEFT, 128 + 2 * ROW, '自动进食，饱食低于'),
    ui_hugThresholdPH: editorPlace(128 + 2 * ROW),
    ui_battleHeading: heading(326, '战斗'),
    ui_autoApplyTeamReqChk: check(LEFT, 366, '自动支援队友'),
    ui_autoRequestAssChk: check(MIDDLE, 366, '自动请求支援'),
    ui_movebackInBattleChk: check(LEFT, 366 + ROW, '战斗中自动后退'),
    ui_battleWaitCaption: label({
      x: 34,
      y: 366 + 2 * ROW,
      height: 56,
      text: '战斗前等待队友（秒）',
      fontSize: 22,
      color: textColor.title,
      valign: 'middle',
    }),
    ui_battleWaitTimePH: editorPlace(366 + 2 * ROW),
    ui_bagHeading: heading(564, '背包'),
    ui_stopWhileBagFullChk: check(LEFT, 604, '背包满时停止挂机'),
    ui_autoDropWhiteEquipsChk: check(LEFT, 604 + ROW, '丢弃新的白色装备'),
    ui_autoDropGreenEquipsChk: check(MIDDLE, 604 + ROW, '丢弃新的绿色装备'),
    ui_optionsHeading: heading(740, '在这里遇到事件时'),
    ui_nodeOptions: box({ x: 14, y: 780, width: 650, height: 170 }),
    ui_helpBtn: actionButton('other', 119, HEIGHT - FOOT + 15, 200, '说 明'),
    ui_startBtn: actionButton('main', 359, HEIGHT - FOOT + 15, 200, '开始挂机'),
  },
) {}
