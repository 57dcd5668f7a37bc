import { image, label, view } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/**
 * Side of the square face. It is centred in the row's height, so a row of 136 leaves (136 - 118) /
 * 2 = 9 above and below.
 */
const FACE = 118;

/** Another player in a list: face, name, former trade and level. `showRole` fills it. */
export function roleRow(height: number, top: number) {
  // Both captions and both values share this, which keeps them on one line: a `top` of 36 puts
  // them at y 75. The values override the colour after the spread.
  const text = { y: top + 39, fontSize: 22, color: textColor.label } as const;
  return {
    m_bg: image({ ...stretched('p_117'), width: 654, height }),
    m_facePH: view({ x: 14, y: (height - FACE) / 2, width: FACE, height: FACE }),
    ui_name: label({ x: 152, y: top, fontSize: 24, bold: true, color: textColor.name }),
    ui_backgroundCaption: label({ ...text, x: 152, text: '职业:' }),
    ui_background: label({ ...text, x: 208, color: textColor.name }),
    ui_mainLVCaption: label({ ...text, x: 322, text: '生存经验:' }),
    ui_mainLV: label({ ...text, x: 422, color: textColor.name }),
  };
}
