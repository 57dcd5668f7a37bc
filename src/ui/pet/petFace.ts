import { image, label, panel } from 'engine';
import { stretched } from 'ui/skins';

/** The face of a pet with its name and the letters of its quality: 100 x 100. */
export const petFace = {
  ui_bg: image({ x: -2, y: -2 }),
  ui_face: panel({ x: 2, y: 2, width: 96, height: 96 }),
  ui_quality: image({ x: 2, y: 2 }),
  ui_strip: image({ x: 2, y: 68, ...stretched('bg_black'), width: 96, height: 30, alpha: 0.7 }),
  ui_name: label({
    x: 1,
    y: 68,
    width: 98,
    height: 30,
    text: '--',
    fontSize: 20,
    color: '#FFFFFF',
    align: 'center',
    valign: 'middle',
  }),
};
