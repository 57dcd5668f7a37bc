/*
 * Asks which qualities of gear to break down at once, one check box for each, and warns that this
 * cannot be undone.
 */
import { checkBox, Dialog, label, layout } from 'engine';
import { dialogFrame, FOOT, ground } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * The boxes stand 230 apart, at x 48, 278 and 508, so a longer label has to fit that step.
 */
const quality = (x: number, text: string, color: string) =>
  checkBox({
    x,
    y: 176,
    height: 60,
    skin: 'ui/checkbox_01.png',
    label: text,
    labelSize: 24,
    labelBold: true,
    labelColors: color,
  });
/**
 * The note is one sentence split by hand over two labels without word wrap; a new text needs a new
 * break.
 */
const note = { x: 48, width: 660, fontSize: 20, color: '#d8482e' } as const;

export class FurnFuncDecomposeAllDialogUI extends layout(
  Dialog,
  { width: 745, height: 510 },
  {
    ...dialogFrame(745, 510, '一键分解', { ui_confirmBtn: '确 定', ui_cancelBtn: '取 消' }),
    ui_ground: ground(745, 510, FOOT),
    ui_heading: label({ x: 48, y: 112, text: '一键分解以下装备:', fontSize: 24, color: textColor.title }),
    ui_whiteEquipsChk: quality(48, '白色装备', '#ffffff'),
    ui_greenEquipsChk: quality(278, '绿色装备', '#4fb744'),
    ui_blueEquipsChk: quality(508, '蓝色装备', '#6f9ccb'),
    ui_note1: label({ ...note, y: 290, text: '提示：当前处于锁定状态下的装备不会被分解，分解后装备无' }),
    ui_note2: label({ ...note, y: 322, text: '法恢复，请谨慎操作。' }),
  },
) {}
