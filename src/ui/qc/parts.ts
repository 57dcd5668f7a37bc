import { box, label } from 'engine';
import { textColor } from 'ui/textColor';

/** The time that a challenge has left, in the middle of a panel as wide as a dialog. */
export const countdown = (y: number) => ({
  ui_countdownCaption: label({
    x: 214,
    y,
    height: 60,
    text: '倒计时:',
    fontSize: 24,
    color: textColor.label,
    valign: 'middle',
  }),
  ui_countdownPH: box({ x: 320, y, width: 130, height: 60 }),
});
