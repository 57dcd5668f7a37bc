/*
 * Builds the children of a dialog that asks for a new name: a caption, a centred field and one
 * confirm button at the foot.
 */
import { label } from 'engine';
import { textColor } from 'ui/textColor';
import { dialogFrame, FOOT, ground, textField } from './parts';

/**
 * `nameCard` repeats these numbers, so a change of size has to be made there as well.
 */
export const NAME_CARD = { width: 678, height: 300 };

/** Takes a new name of up to `maxChars` characters. */
export const nameCard = (title: string, confirm: string, maxChars = 8) => ({
  ...dialogFrame(678, 300, title, { ui_confirmBtn: confirm }),
  ui_middle: ground(678, 300, FOOT),
  ui_caption: label({ y: 88, width: 678, text: '新的名字', fontSize: 22, color: textColor.label, align: 'center' }),
  ui_nameInput: textField({ x: 139, y: 122, width: 400, align: 'center', prompt: '请输入新的名字', maxChars }),
});
