/** How wide text is. Nothing is read from the page's layout, so texts have their size off stage and in Node too. */
export interface Font {
  size: number;
  bold?: boolean;
  italic?: boolean;
}

/** Phones bring good Chinese fonts: nothing to load and nothing to wait for. */
const FAMILY = '"PingFang SC","Noto Sans CJK SC","Noto Sans SC","Microsoft YaHei",sans-serif';

export function fontCss(font: Font): string {
  return `${font.italic ? 'italic ' : ''}${font.bold ? 'bold ' : ''}${font.size}px ${FAMILY}`;
}

/** A non-breaking blank is a quarter of the font size wide. This character is; the real one is narrower in Chinese fonts. */
export const FIXED_BLANK = '\u2005';

/** Chinese characters and their punctuation, as a class for patterns: each is exactly one font size wide. */
export const WIDE = '\\u2e80-\\u312f\\u3190-\\u9fff\\uf900-\\ufaff\\uff01-\\uff60';
const WIDE_CHARS = new RegExp(`[${WIDE}]+`, 'g');

/** The one seam: width of other characters. Where no canvas can measure (Node), they count half a font size each. */
export const measure = {
  text(text: string, font: Font): number {
    context ??= document.createElement('canvas').getContext('2d');
    if (!context) return countWidth(text, font);
    const css = fontCss(font);
    if (fontInUse !== css) context.font = fontInUse = css;
    return context.measureText(text).width;
  },
};
let context: CanvasRenderingContext2D | null | undefined;
let fontInUse = '';

let drop: number | undefined;

/** How far Chinese characters stand below the middle of their line, in font sizes: fonts differ, buttons show it. */
export function characterDrop(): number {
  if (drop === undefined) {
    measure.text('', { size: 100 });
    const box = context?.measureText('国');
    const middle = (above = 0, below = 0) => (above - below) / 2;
    const line = middle(box?.fontBoundingBoxAscent, box?.fontBoundingBoxDescent);
    drop = (line - middle(box?.actualBoundingBoxAscent, box?.actualBoundingBoxDescent)) / 100;
  }
  return drop;
}

function countWidth(text: string, font: Font): number {
  let width = 0;
  for (const char of text) width += char === FIXED_BLANK ? 1 / 4 : 1 / 2;
  return width * font.size;
}

const known = new Map<string, Map<string, number>>();
const KNOWN_MAX = 5000;
const LONG = 200;

/** Width of a text without line feeds. */
export function textWidth(text: string, font: Font): number {
  const narrow = text.replace(WIDE_CHARS, '');
  const wide = (text.length - narrow.length) * font.size;
  return narrow === '' ? wide : wide + narrowWidth(narrow, font);
}

/** The same words and numbers come again and again. Long texts hardly do, and would fill the memory. */
function narrowWidth(text: string, font: Font): number {
  if (text.length > LONG) return measure.text(text, font);
  const key = `${font.size}${font.bold ? 'b' : ''}${font.italic ? 'i' : ''}`;
  let widths = known.get(key);
  if (!widths) known.set(key, (widths = new Map()));
  let width = widths.get(text);
  if (width === undefined) {
    if (widths.size >= KNOWN_MAX) widths.clear();
    widths.set(text, (width = measure.text(text, font)));
  }
  return width;
}
