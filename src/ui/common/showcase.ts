import { html, image, label, panel } from 'engine';
import { dialogFrame, inset } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// Dialogs about a kind of which there are few: all things in a column at the left, the chosen one beside it, as large
// as it fits.

type Inner = Parameters<typeof image>[1];

/** `picture` lies on the ground, 554 x 420. Buttons stand below y 1006. */
export const showcase = <Picture extends Inner>(width: number, title: string, ground: string, picture: Picture) => ({
  ...dialogFrame(width, 1140, title),
  ui_slotGround: inset(14, 77, 150, 1028),
  ui_slotListPanel: panel({ x: 26, y: 90, width: 132, height: 1002, barV: { skin: 'ui/vscroll.png' } }),
  ui_picGround: image({ x: 172, y: 82, skin: ground, width: 554, height: 420 }, picture),
  ui_strip: image({ ...stretched('bg_black'), x: 172, y: 82, width: 554, height: 52, alpha: 0.6 }),
  ui_name: label({ x: 190, y: 82, height: 52, fontSize: 26, bold: true, color: textColor.title, valign: 'middle' }),
  ui_lockStatus: label({ x: 508, y: 82, width: 200, height: 52, fontSize: 20, align: 'right', valign: 'middle' }),
  ui_desGround: inset(172, 512, 554, 480),
  ui_des: html({ x: 194, y: 532, width: 510 }),
});

/** The conditions of the thing, below its text. */
export const showcaseCost = () =>
  image({ ...stretched('bg_black'), x: 178, y: 742, width: 542, height: 244, alpha: 0.4 });

/** A thing in the column. */
export const showcaseIcon = {
  ui_quality: image({ skin: 'ui/skin_q4.png', width: 100, height: 100 }),
  ui_icon: image({ x: 5, y: 5, width: 90, height: 90 }),
  ui_lock: image(
    { ...stretched('bg_black'), width: 100, height: 100, alpha: 0.7 },
    { ui_padlock: image({ x: 50, y: 50, anchorX: 0.5, anchorY: 0.5, skin: 'ui/lock_102.png' }) },
  ),
  ui_isUsing: image(
    { ...stretched('bg_black'), y: 72, width: 74, height: 28, alpha: 0.9, visible: false },
    {
      ui_usingText: label({
        width: 74,
        height: 28,
        text: '使用中',
        fontSize: 20,
        bold: true,
        color: textColor.accent,
        align: 'center',
        valign: 'middle',
      }),
    },
  ),
};
