import { html, image, label } from 'engine';
import { actionButton, blocker, dialogFrame, FOOT, inset, listPanel, shade } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** Fog on the upper edge of a dialog, and the lamp that hangs over it. */
export const crest = (y = 0) => image({ y: y - 120, skin: 'ui/mist_crest.png', touch: 'off' });

export const mistFrame = (height: number, title: string) => ({
  ui_crest: crest(),
  ...dialogFrame(750, height, title),
});
/** The button that closes a dialog after reading. */
export const footButton = (height: number, text: string) => actionButton('other', 275, height - FOOT + 15, 200, text);
/** The frame of a dialog for reading, with closers at the head and at the foot. */
export const readingFrame = (height: number, title: string) => {
  const { ui_closeBtn: ui_closeBtn1, ...frame } = mistFrame(height, title);
  return { ...frame, ui_closeBtn1, ui_closeBtn: footButton(height, '关 闭') };
};

/** Covers the stage and takes every tap beside its own content. */
export const cover = (alpha: number) => ({ block: blocker(), ui_shade: shade(alpha) });

/** The ground of a row in a list. */
export const card = (width: number, height: number) => image({ ...stretched('p_106'), width, height });

/** The rim of a buff: square ones lie on a dark rim, round ones don't. */
export const buffRim = (x: number, y: number, size: number) =>
  image({ x, y, width: size, height: size, skin: 'ui/mist_buff_frame.png' });
export const buffIcon = (x: number, y: number, size: number) => image({ x, y, width: size, height: size });
export const buffName = (x: number, y: number, width: number) =>
  label({ x, y, width, text: '精准', fontSize: 24, bold: true, color: textColor.name, overflow: 'hidden' });
export const buffText = (x: number, y: number, width: number, height: number) => html({ x, y, width, height });

/** A dialog with one long list of skills. */
export const skillList = (title: string) => ({
  ...mistFrame(950, title),
  ui_ground: inset(54, 86, 642, 800),
  ui_listPanel: listPanel({ x: 68, y: 100, width: 614, height: 772 }),
});
