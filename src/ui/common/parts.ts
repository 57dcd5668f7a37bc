import { box, button, image, label } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// Pieces that many dialogs share.

/** Darkens the whole screen behind a dialog of the stage's size. */
export const shade = (alpha = 0.7) => image({ ...stretched('bg_black'), width: 750, height: 1334, alpha });

/** Takes every tap on the whole screen. */
export const blocker = () => button({ width: 750, height: 1334 });

/** In a button that is smaller than a thumb. */
export const thumbArea = (x: number) => box({ x, width: 76, height: 60, touch: 'on' });

/** The steel plate that a dialog is made of. */
export const frame = (width: number, height: number, y = 0) => image({ y, ...stretched('p_010'), width, height });

/** The sunken ground of what a dialog tells. */
export const inset = (x: number, y: number, width: number, height: number) =>
  image({ x, y, ...stretched('p_116'), width, height });

/** The head of a dialog. Its title stands beside the painted strokes, with room for a close button at the end. */
export const titleBar = (width: number, title: string) =>
  image(
    { width, height: 69, skin: 'ui/dlg_title.png' },
    {
      ui_title: label({
        x: 78,
        width: width - 168,
        height: 69,
        text: title,
        fontSize: 30,
        bold: true,
        color: textColor.title,
        valign: 'middle',
        overflow: 'hidden',
      }),
    },
  );

export const closeButton = (x: number) =>
  button({ x, y: 4, skin: 'ui/dlg_close_btn_1.png' }, { ui_closeArea: thumbArea(-12) });

/** A dialog has one main action, in rust; all others are steel. */
export const actionButton = (kind: 'main' | 'other', x: number, y: number, width: number, label: string) =>
  button({
    x,
    y,
    width,
    height: 64,
    ...stretched(kind === 'main' ? 'btn_005' : 'btn_007'),
    label,
    labelSize: 24,
    labelBold: true,
    labelStroke: 2,
    labelColors: textColor.title,
  });

/** A paper note on the wall of the shelter, where there is nothing else to see yet. */
export const note = (title: string, text: string) => {
  const line = { width: 366, align: 'center' } as const;
  return box(
    { x: 56, y: 430, width: 370, height: 170 },
    {
      ui_paper: image({ width: 370, height: 170, ...stretched('talk_6') }),
      ui_noteTitle: label({ ...line, y: 36, text: title, fontSize: 30, bold: true, color: textColor.onPaper }),
      ui_noteText: label({ ...line, y: 94, text, fontSize: 20, color: '#000000' }),
    },
  );
};
