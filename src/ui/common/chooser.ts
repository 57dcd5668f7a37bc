import { button, image } from 'engine';
import { dialogFrame, inset, listPanel, plate } from 'ui/common/parts';
import { stretched } from 'ui/skins';

// Dialogs in which one thing is chosen from rows that lie below each other: gear, skills, parts.

/**
 * The dialog, with a list of this size: `...chooser(750, 850, '选择技能', { width: 702, height: 698 })`. Buttons below
 * the list need a foot.
 */
export const chooser = (
  width: number,
  height: number,
  title: string,
  list: { width: number; height: number },
  foot = 34,
) => ({
  ...dialogFrame(width, height, title),
  ui_ground: inset(16, 77, width - 32, height - 77 - foot),
  ui_listPanel: listPanel({ x: Math.round((width - list.width) / 2), y: 98, ...list }),
});

export const rowGround = (width: number, height: number) => image({ ...stretched('p_117'), width, height });

/** The shaded end of a row, behind its button. */
export const rowEnd = (x: number, width: number, height: number) =>
  image({ x, ...stretched('bg_black'), width, height, alpha: 0.3 });

/** Each row has one, so none of them is the main action. */
export const rowButton = (x: number, y: number, label: string) => button({ x, y, ...plate('small', 118, label, 60) });
