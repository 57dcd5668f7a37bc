import { type BreakOptions, breakLines, type Run, type TextBlock, type TextLook } from './lines';
import { fontCss } from './measure';
import { CONTENT, STYLE } from './render';
import { Sprite } from './Sprite';
import { styleClass } from './styles';

/** Base of all nodes with text. The size follows the text at once, and is only computed when asked for. */
export abstract class TextNode extends Sprite {
  private _broken: TextBlock | null = null;

  get textWidth(): number {
    return this._block.width;
  }
  get textHeight(): number {
    return this._block.height;
  }

  protected abstract _runs(): Run[];
  protected abstract _breakOptions(): BreakOptions;

  /** To be called when the text or its look has changed. */
  _textChanged(): void {
    this._resized();
  }

  protected get _block(): TextBlock {
    this._broken ??= breakLines(this._runs(), this._breakOptions());
    return this._broken;
  }
  protected override _contentWidth(): number {
    return this._block.width;
  }
  protected override _contentHeight(): number {
    return this.textHeight;
  }
  protected override _resized(): void {
    this._broken = null;
    this._changed(STYLE | CONTENT);
    super._resized();
  }
}

/** Free space before a text in its box: at the start, in the middle or at the end. Negative when the box is too small. */
export function alignedAt(align: string, box: number, content: number): number {
  if (align === 'center' || align === 'middle') return (box - content) / 2;
  return align === 'right' || align === 'bottom' ? box - content : 0;
}

const classes = new Map<string, string>();

/** The class for a look of text; `extra` is more CSS. */
export function textClass(look: TextLook, extra: string): string {
  const { size, color, bold, italic, underline, stroke, strokeColor } = look;
  const key = [size, color, bold, italic, underline, stroke, strokeColor, extra].join();
  let name = classes.get(key);
  if (!name) classes.set(key, (name = styleClass(lookCss(look) + extra)));
  return name;
}

function lookCss(look: TextLook): string {
  // Lines are broken by whole character widths: newer browsers would squeeze punctuation.
  let css = `font:${fontCss(look)};color:${look.color};text-spacing-trim:space-all;`;
  if (look.underline) css += 'text-decoration:underline;';
  if (look.stroke) css += `text-shadow:${outline(look.stroke / 2, look.strokeColor || '#000000')};`;
  return css;
}

/** Shadows in a ring: the only outline that all phones draw. A thick one needs more of them to stay round. */
function outline(radius: number, color: string): string {
  const count = radius > 2 ? 16 : 8;
  const shadows = Array.from({ length: count }, (_, i) => {
    const angle = (i * 2 * Math.PI) / count;
    return `${(radius * Math.cos(angle)).toFixed(2)}px ${(radius * Math.sin(angle)).toFixed(2)}px 0 ${color}`;
  });
  return shadows.join();
}
