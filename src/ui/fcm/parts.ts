/*
 * Builds the notice that the timeout dialogs share, and the wrapped text that the info dialog uses
 * too. The notice's `ui_label` starts empty and has to be filled.
 */
import { box, label } from 'engine';
import { buttonRow, FOOT, frame, ground, titleBar } from 'ui/common/parts';
import { textColor } from 'ui/textColor';

/**
 * Frame, ground, text and buttons all follow this height, but the box's y of 487 is fixed, so
 * another height moves its middle away from 667.
 */
const HEIGHT = 360;

/** A notice across the middle of the screen, with one way on, and others in its head. */
export const notice = <Name extends string, Inner extends NonNullable<Parameters<typeof box>[1]>>(
  buttons: Record<Name, string>,
  inHead = {} as Inner,
) => ({
  ui_dlg: box(
    { x: 36, y: 487, width: 678, height: HEIGHT },
    {
      ui_frame: frame(678, HEIGHT),
      ui_titleBar: titleBar(678, '防沉迷保护'),
      ui_ground: ground(678, HEIGHT, FOOT),
      ui_label: lines(34, 77, 610, HEIGHT - 77 - FOOT),
      ...buttonRow(678, HEIGHT - FOOT + 15, buttons),
      ...inHead,
    },
  ),
});
export const lines = (x: number, y: number, width: number, height: number, text = '') =>
  label({
    x,
    y,
    width,
    height,
    text,
    wordWrap: true,
    fontSize: 24,
    leading: 10,
    color: textColor.title,
    valign: 'middle',
  });
