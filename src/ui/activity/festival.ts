import { box, html, image, label, panel, view } from 'engine';
import { actionButton, dialogFrame, inset, listPanel } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// Dialogs and pages of festivals.

export const festivalFrame = (title: string) => ({
  ...dialogFrame(750, 1175, title),
  ui_ground: inset(15, 133, 720, 1001),
  ui_tabPH: box({ x: 17, y: 78, width: 716, height: 58 }),
  ui_stacksPH: view({ x: 24, y: 137, width: 710, height: 988, mouseThrough: true }),
});

/** A picture, with a text of any length below it. */
export const announcement = (x: number, y: number, height: number) => ({
  ui_banner: image({ x: x + 20, y: y + 18, skin: 'ui/hdhb.png' }),
  ui_textGround: image({ x: x + 9, y: y + 282, ...stretched('bg_black'), width: 693, height, alpha: 0.3 }),
  ui_textPanel: panel(
    { x: x + 26, y: y + 301, width: 671, height: height - 38, barV: { skin: 'ui/vscroll.png' } },
    { ui_desHTML: html({ width: 660 }) },
  ),
});

/** The two buttons of a prayer page, and its rewards below them. */
export const praying = (y: number, labels: [once: string, tenTimes: string], listHeight: number) => ({
  ui_prayOnceBtn: actionButton('main', 20, y, 184, labels[0]),
  ui_prayTenthBtn: actionButton('other', 216, y, 184, labels[1]),
  ui_listPanel: listPanel({ x: 9, y: y + 84, width: 701, height: listHeight }),
});
const remaining = { height: 64, valign: 'middle', bold: true, stroke: 3 } as const;
/** How many are left. Name and number together end at the right edge of the page. */
export const remainingName = (y: number, text: string) =>
  label({ x: 412, y, width: 212, ...remaining, text, fontSize: 24, align: 'right' });
export const remainingCount = (y: number) =>
  label({ x: 632, y, ...remaining, text: '100', fontSize: 30, color: textColor.accent });
