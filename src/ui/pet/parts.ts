import { box, button, image, label } from 'engine';
import { countSlider, inset, thumbArea } from 'ui/common/parts';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

const line = { height: 60, fontSize: 22, color: textColor.label, valign: 'middle' } as const;
const bold = { ...line, fontSize: 26, bold: true } as const;

/** The number of the chosen item and its effect: 718 x 142. */
export const countRows = (countCaption: string, gainCaption: string) => ({
  ui_countGround: inset(0, 0, 718, 142),
  ui_countCaption: label({ ...line, x: 20, y: 12, text: countCaption }),
  ui_countField: inset(124, 12, 88, 60),
  ui_count: label({ ...bold, x: 124, y: 12, width: 88, text: '1', color: '#ffffff', align: 'center' }),
  ui_btnSub: button({ x: 232, y: 12, skin: 'ui/btn_sub.png' }, { ui_subArea: thumbArea(-8) }),
  ui_split: countSlider(308, 20, 314),
  ui_btnPlus: button({ x: 638, y: 12, skin: 'ui/btn_add.png' }, { ui_plusArea: thumbArea(-8) }),
  ui_gainCaption: label({ ...line, x: 20, y: 74, text: gainCaption }),
  ui_expInc: label({ ...bold, x: 130, y: 74, text: '---', color: '#78b170' }),
});

/** The items to choose from. */
export const itemGround = (y: number) => inset(16, y, 718, 192);

/** The text on a bar. */
export const barText = (width: number, height: number) =>
  label({ width, height, fontSize: 20, bold: true, color: '#ffffff', stroke: 3, align: 'center', valign: 'middle' });

/** The name of the pet that a dialog is about. */
export const petName = (x: number, y: number) =>
  label({ x, y, height: 48, text: '--', fontSize: 30, bold: true, color: '#ffffff', valign: 'middle' });

/** The name below a skill, a talent or a lock, 100 wide. A tap on it counts as one on the picture above. */
export const nameBelow = (text: string, color = '#ffffff') =>
  label({
    x: -10,
    y: 100,
    width: 120,
    height: 30,
    touch: 'on',
    text,
    fontSize: 20,
    bold: true,
    color,
    align: 'center',
    valign: 'middle',
  });

/** A lit place on the ground for a figure. */
export const niche = (x: number, y: number, width: number, height: number) =>
  image({ x, y, skin: 'ui/pet_niche.png', width, height });

/** The frame around the chosen thing, a little larger than that. */
export const chosenFrame = (width: number, height: number, edge = 12) =>
  image({
    x: -edge,
    y: -edge,
    ...stretched('select'),
    width: width + 2 * edge,
    height: height + 2 * edge,
    visible: false,
  });

/** Text on a darker strip at the foot of a picture. */
export const footStrip = (y: number, width: number, height: number) =>
  image({ y, ...stretched('bg_black'), width, height, alpha: 0.65 });

export const padlock = (x: number, y: number) =>
  image({ x, y, anchorX: 0.5, anchorY: 0.5, skin: 'ui/lock_102.png', visible: false });

export const placeholder = (x: number, y: number, width: number, height: number) => box({ x, y, width, height });
