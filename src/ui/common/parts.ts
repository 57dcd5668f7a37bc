import { box, button, html, image, input, label, panel, slider } from 'engine';
import { stretched } from 'ui/skins';
import { textColor } from 'ui/textColor';

// Pieces that many dialogs share.

/** Darkens the whole screen behind a dialog of the stage's size. */
export const shade = (alpha = 0.7) => image({ ...stretched('bg_black'), width: 750, height: 1334, alpha });

/** Takes every tap on the whole screen. */
export const blocker = () => button({ width: 750, height: 1334 });

/** The touch area of a button that is smaller than a thumb. */
export const thumbArea = (x: number, y = 0) => box({ x, y, width: 76, height: 60, touch: 'on' });

/** The steel plate that a dialog is made of. */
export const frame = (width: number, height: number, y = 0) => image({ y, ...stretched('p_003'), width, height });

/** A sunken ground. */
export const inset = (x: number, y: number, width: number, height: number) =>
  image({ x, y, ...stretched('p_116'), width, height });

/** A line between two parts of a screen. A sliced picture as thin as this is lost on narrow phones. */
export const divider = (x: number, y: number, width: number, height = 2) =>
  image({ x, y, width, height, skin: 'ui/line.png' });

/** The title stands beside the strokes that are painted on the head of a dialog. */
export const titleText = (width: number, text: string, x = 74, y = 0) =>
  label({
    x,
    y,
    width: width - 168,
    height: 65,
    text,
    fontSize: 30,
    bold: true,
    color: textColor.title,
    valign: 'middle',
    overflow: 'hidden',
  });
type ImageParts = Parameters<typeof image>;
/** The head of a dialog. It lies inside the frame, whose lit edge shows all round. */
export const head = <Inner extends ImageParts[1]>(width: number, inner: Inner) =>
  // A little higher than its picture, which has no middle to stretch: it grows as a whole.
  image({ x: 4, y: 4, width: width - 8, height: 65, skin: 'ui/dlg_title.png', sizeGrid: '0,20,0,80' }, inner);
export const titleBar = (width: number, title: string) => head(width, { ui_title: titleText(width, title) });

export const closeButton = (x: number) =>
  button({ x, y: 6, skin: 'ui/dlg_close_btn_1.png' }, { ui_closeArea: thumbArea(-12) });

const PLATES = { main: 'btn_005', other: 'btn_007', small: 'btn_005_small' } as const;
/**
 * The looks of buttons with a text, also for those that a screen makes: `Object.assign(new Button(), plate('main', 160,
 * '编辑'))`.
 */
export const plate = (kind: keyof typeof PLATES, width: number, label: string, height = 64) => ({
  width,
  height,
  ...stretched(PLATES[kind]),
  label,
  labelSize: 24,
  labelStroke: 2,
  labelColors: textColor.title,
});
/** A dialog has one main action, in rust; all others are steel. */
export const actionButton = (kind: 'main' | 'other', x: number, y: number, width: number, label: string) =>
  button({ x, y, ...plate(kind, width, label) });

/** Buttons in the middle of a row, by their names, with their labels. The first one is the main action. */
export function buttonRow<Name extends string>(width: number, y: number, labels: Record<Name, string>) {
  const names = Object.keys(labels) as Name[];
  const space = names.length < 3 ? 40 : 14;
  const each = Math.min(200, (width - 28 - space * (names.length - 1)) / names.length);
  const left = (width - names.length * (each + space) + space) / 2;
  const buttons = names.map((name, i) => [
    name,
    actionButton(i ? 'other' : 'main', left + i * (each + space), y, each, labels[name]),
  ]);
  return Object.fromEntries(buttons) as Record<Name, ReturnType<typeof actionButton>>;
}

/** The tab "全部", the only one of its list. */
export const allTab = (x: number, y: number) =>
  button({
    x,
    y,
    skin: 'ui/tab_107.png',
    width: 131,
    height: 58,
    label: '全 部',
    labelSize: 24,
    labelBold: true,
    labelStroke: 1,
    labelColors: textColor.name,
    labelPadding: '5,0,0,0',
    selected: true,
    touch: 'off',
  });

/** Room for a row of buttons at the foot of a dialog. */
export const FOOT = 94;

/** The ground of a dialog's content, from its head down to its foot. */
export const ground = (width: number, height: number, foot = 14) => inset(14, 77, width - 28, height - 77 - foot);

/**
 * A dialog of any size: its frame, the head with title and close button, and buttons at the foot if it has some.
 * `...dialogFrame(678, 500, '改名', { ui_yesBtn: '确定', ui_noBtn: '取消' })` stands before what the dialog shows.
 */
export const dialogFrame = <Name extends string = never>(
  width: number,
  height: number,
  title: string,
  buttons = {} as Record<Name, string>,
) => ({
  ui_frame: frame(width, height),
  ui_titleBar: titleBar(width, title),
  ui_closeBtn: closeButton(width - 70),
  ...buttonRow(width, height - FOOT + 15, buttons),
});

/** The text of a notice, around the middle of its place. It can be scrolled when it is too long for the stage. */
export const longText = (middle: number) =>
  panel(
    { x: 28, y: middle, width: 632, anchorY: 0.5, barV: { skin: 'ui/vscroll.png' } },
    { ui_content: html({ width: 621 }) },
  );

/** A slider for a number from 1 on. Only the track stretches. */
export const countSlider = (x: number, y: number, width: number, max = 1) =>
  slider({ x, y, width, skin: 'ui/hslider.png', sizeGrid: '21,20,21,20', min: 1, max, value: 1 });

/** A list that scrolls: `fillList` fills it. */
export const listPanel = (place: { x?: number; y?: number; width: number; height: number }) =>
  panel({ ...place, barV: { skin: 'ui/vscroll.png' } }, { ui_listView: box() });

/** A text in the middle of a list, for when there is nothing in it. */
export const noneText = (x: number, y: number, width: number, height: number, text: string) =>
  label({
    x,
    y,
    width,
    height,
    text,
    fontSize: 24,
    color: textColor.quiet,
    align: 'center',
    valign: 'middle',
    visible: false,
  });

/** The name of a thing. It is bold, because the colours of qualities are dark. */
export const itemName = (x: number, y: number, width: number) => html({ x, y, width, style: { bold: true } });

type FieldParts = Parameters<typeof input>;
/** A line to type into. */
export const textField = <Inner extends FieldParts[1] = Record<never, never>>(
  props: FieldParts[0],
  inner = {} as Inner,
) => input({ height: 62, ...stretched('input_001'), padding: '0,14,0,18', fontSize: 24, ...props }, inner);

/** A paper note on the wall of the shelter, where there is nothing else to see yet. */
export const note = (title: string, text: string) => {
  const line = { width: 366, align: 'center' } as const;
  return box(
    { x: 56, y: 430, width: 370, height: 170 },
    {
      ui_paper: image({ width: 370, height: 170, ...stretched('talk_6') }),
      ui_noteTitle: label({ ...line, y: 36, text: title, fontSize: 30, bold: true, color: textColor.onPaper }),
      ui_noteText: label({ ...line, y: 94, text, fontSize: 24, color: '#000000' }),
    },
  );
};
