/*
 * Builds the parts of a small dialog for typing a name of at most 8 characters, under the caller's
 * title.
 */
import { label } from 'engine';
import { dialogFrame, FOOT, ground, textField } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * nameCard writes 678 and 300 out again, so both places must change together.
 */
export const NAME_CARD = { width: 678, height: 300 };

/** Takes a new name. */
export const nameCard = (title: string) => ({
  ...dialogFrame(678, 300, title, { ui_confirmBtn: '确 认' }),
  ui_ground: ground(678, 300, FOOT),
  ui_caption: label({ y: 88, width: 678, text: '新的名字', fontSize: 22, color: textColor.label, align: 'center' }),
  ui_nameInput: textField({ x: 139, y: 122, width: 400, align: 'center', prompt: '请输入新的名字', maxChars: 8 }),
});
