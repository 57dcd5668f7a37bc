import { button } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

/** Several stand below each other, so none of them is the main action. */
export const smallButton = (x: number, y: number, label: string) =>
  button({
    x,
    y,
    width: 118,
    height: 60,
    ...stretched('btn_005_small'),
    label,
    labelSize: 24,
    labelBold: true,
    labelStroke: 2,
    labelColors: textColor.title,
  });
