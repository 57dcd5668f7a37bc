// Widths of texts. Nothing is read from the page's layout, so texts have their size off stage and in Node too.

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

/** Null in Node, where no canvas can measure. */
let context: CanvasRenderingContext2D | null | undefined;
let fontInUse = '';

function measure(text: string, font: Font): TextMetrics | undefined {
  if (context === undefined) context = makeContext();
  if (!context) return undefined;
  const css = fontCss(font);
  if (fontInUse !== css) context.font = fontInUse = css;
  return context.measureText(text);
}

/** A canvas that measures as the stage draws. */
function makeContext(): CanvasRenderingContext2D | null {
  const made = document.createElement('canvas').getContext('2d');
  if (made) made.textRendering = 'geometricPrecision';
  return made;
}

const characters = new Map<number, TextMetrics | undefined>();

/** The measures of a Chinese character, as the page draws it. */
function character(size: number): TextMetrics | undefined {
  if (!characters.has(size)) characters.set(size, measure('国', { size }));
  return characters.get(size);
}

/**
 * Pixels by which Chinese characters stand below the middle of their line: fonts differ, and pages round each size in
 * their own way.
 */
export function characterDrop(size: number, lineHeight: number): number {
  const font = character(size);
  const large = character(100);
  if (!font?.fontBoundingBoxAscent || !large) return 0; // Node, old web views
  const { fontBoundingBoxAscent: ascent, fontBoundingBoxDescent: descent } = font;
  const baseLine = Math.floor((lineHeight - ascent - descent) / 2) + ascent;
  const middle = (large.actualBoundingBoxAscent - large.actualBoundingBoxDescent) / 2 / 100;
  return baseLine - middle * size - lineHeight / 2;
}

/** Width of characters that are not Chinese. Where nothing can measure them, they count half a font size each. */
function measureNarrow(text: string, font: Font): number {
  const shown = measure(text, font);
  if (shown) return shown.width;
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

/**
 * Widths are kept, for the same words and numbers come again and again. Long texts hardly do, and would fill the
 * memory.
 */
function narrowWidth(text: string, font: Font): number {
  if (text.length > LONG) return measureNarrow(text, font);
  const key = `${font.size}${font.bold ? 'b' : ''}${font.italic ? 'i' : ''}`;
  let widths = known.get(key);
  if (!widths) known.set(key, (widths = new Map()));
  let width = widths.get(text);
  if (width === undefined) {
    if (widths.size >= KNOWN_MAX) widths.clear();
    widths.set(text, (width = measureNarrow(text, font)));
  }
  return width;
}
