import { box, checkBox, label } from 'engine';
import { textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

// Pieces that the dialogs of the second password share.

const ROW = 78;

/** A caption, and the field for six digits beside it. */
export const caption = (row: number, text: string) =>
  label({
    x: 34,
    y: 92 + row * ROW,
    width: 130,
    height: 62,
    text,
    fontSize: 24,
    color: textColor.label,
    valign: 'middle',
  });
export const digitsField = (row: number, prompt: string) =>
  textField({ x: 170, y: 92 + row * ROW, width: 470, prompt, maxChars: 6, password: true });

const funcBox = (x: number, y: number, text: string, selected: boolean) =>
  checkBox({
    x,
    y,
    height: 60,
    skin: 'ui/checkbox_01.png',
    label: text,
    labelSize: 24,
    labelBold: false,
    labelColors: textColor.title,
    selected,
  });
/** The actions that the password can guard. */
export const funcBoxes = (y: number, selected = false) => ({
  ui_funcsTitle: label({ x: 34, y, text: '请选择需要验证二级密码的敏感操作:', fontSize: 22, color: textColor.label }),
  ui_funcs: box(
    { x: 34, y: y + 40, width: 610, height: 130 },
    {
      ui_funcBmart: funcBox(0, 0, '黑市买卖', selected),
      ui_funcPetRelease: funcBox(204, 0, '放生宠物', selected),
      ui_funcFurnDestory: funcBox(408, 0, '拆除家具', selected),
      ui_funcCampNodeDesTory: funcBox(0, 66, '拆除房间', selected),
      ui_funcItemUnlock: funcBox(204, 66, '物品解锁', selected),
    },
  ),
});
