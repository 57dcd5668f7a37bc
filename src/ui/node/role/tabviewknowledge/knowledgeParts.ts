import { image, label } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** Icon, name, level, description and progress of a knowledge, the same in the list and in the dialog. */
export const knowledgeParts = (x: number, y: number) => ({
  ui_icon: image({ x: x + 14, y: y + 14, width: 114, height: 114 }),
  ui_name: label({ x: x + 142, y: y + 20, fontSize: 24, bold: true }),
  ui_lv: label({ x: x + 262, y: y + 22, width: 110, fontSize: 20, align: 'right' }),
  ui_des: label({
    x: x + 142,
    y: y + 62,
    width: 492,
    fontSize: 20,
    color: textColor.label,
    wordWrap: true,
    leading: 6,
  }),
  ui_preKnowledge: label({
    x: x + 336,
    y: y + 22,
    width: 300,
    fontSize: 20,
    bold: true,
    color: textColor.missing,
    align: 'right',
  }),
  ui_expView: image(
    { x: x + 436, y: y + 40, ...stretched('progress_101_new'), width: 200, height: 14 },
    {
      ui_expBar: image({ x: 2, y: 2, ...stretched('progress_104_bar'), width: 196, height: 10 }),
      ui_exp: label({ y: -26, width: 200, fontSize: 18, bold: true, color: textColor.title, align: 'right' }),
    },
  ),
  ui_maxLv: label({
    x: x + 436,
    y: y + 22,
    width: 200,
    text: '已满级',
    fontSize: 20,
    color: textColor.accent,
    align: 'right',
  }),
});
