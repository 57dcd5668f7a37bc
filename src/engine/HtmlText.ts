import { sides } from './geometry';
import { type BreakOptions, type Line, lineHeight, type Run, type TextLook } from './lines';
import { parseMarkup } from './markup';
import { alignedAt, TextNode, textClass } from './TextNode';
import { watch } from './watch';

/** The look of a rich text, wherever its markup names no other. Changes take effect at once. */
export class HtmlStyle {
  fontSize!: number;
  bold!: boolean;
  color!: string;
  /** Extra space between lines. */
  leading!: number;
  stroke!: number;
  strokeColor!: string;
  align!: 'left' | 'center' | 'right';
  valign!: 'top' | 'middle' | 'bottom';
  letterSpacing!: number;
  /** "top,right,bottom,left" */
  padding!: string;
  wordWrap!: boolean;

  constructor(readonly _changed: () => void) {}
}

watch(
  HtmlStyle,
  {
    fontSize: 20,
    bold: false,
    color: '#ffffff',
    leading: 0,
    stroke: 0,
    strokeColor: '#000000',
    align: 'left',
    valign: 'top',
    letterSpacing: 0,
    padding: '0,0,0,0',
    wordWrap: true,
  },
  style => style._changed(),
);

/** Text in several looks, from the small markup of `markup.ts`. */
export class HtmlText extends TextNode {
  readonly style = new HtmlStyle(() => {
    this._parsed = null;
    this._textChanged();
  });
  private _html = '';
  private _parsed: Run[] | null = null;
  private _shown: HTMLElement | null = null;

  get innerHTML(): string {
    return this._html;
  }
  set innerHTML(html: string | null | undefined) {
    this._html = html ?? '';
    this._parsed = null;
    this._textChanged(); // a panel around it reads the new height at once
  }

  /** The larger of the set height and the text's own. */
  override get height(): number {
    return Math.max(super.height, this._contentHeight());
  }
  override set height(height: number) {
    super.height = height;
  }

  protected override _runs(): Run[] {
    this._parsed ??= parseMarkup(this._html, this._look);
    return this._parsed;
  }
  protected override _breakOptions(): BreakOptions {
    const { wordWrap, leading, letterSpacing } = this.style;
    const [, right, , left] = this._padding;
    const maxWidth = wordWrap && this._width > 0 ? Math.max(1, this._width - left - right) : undefined;
    return { maxWidth, leading, letterSpacing };
  }
  protected override _contentWidth(): number {
    const [, right, , left] = this._padding;
    return this.textWidth + left + right;
  }
  protected override _contentHeight(): number {
    const [top, , bottom] = this._padding;
    return this.textHeight + top + bottom;
  }

  protected override _draw(): void {
    super._draw();
    const old = this._shown;
    this._shown = this._toElement();
    this._put(this._shown, old);
  }

  private get _look(): TextLook {
    const { fontSize, bold, color, stroke, strokeColor } = this.style;
    return { size: fontSize, bold, color, stroke, strokeColor };
  }
  private get _padding(): number[] {
    return sides(this.style.padding);
  }

  /**
   * One block with spans where the look changes. Lines only have elements of their own where they need different
   * heights.
   */
  private _toElement(): HTMLElement {
    const { align, valign, leading, fontSize } = this.style;
    const { lines, height } = this._block;
    const [top, right, bottom, left] = this._padding;
    const down = top + alignedAt(valign, this.height - top - bottom, height) - leading / 2;
    const box = document.createElement('div');
    box.className = this._class(this._look, `line-height:${lineHeight(fontSize) + leading}px`);
    box.style.cssText = `text-align:${align};margin:${down}px ${right}px 0 ${left}px`;
    const even = lines.every(line => line.height === lineHeight(fontSize));
    lines.forEach((line, i) => {
      if (even && i > 0) box.append('\n');
      if (even) this._addRuns(box, line, true);
      else this._addRuns(box.appendChild(this._lineElement(line)), line, false);
    });
    return box;
  }

  /** The line's font size is that of its largest run, which sets the base line. */
  private _lineElement(line: Line): HTMLElement {
    const element = document.createElement('div');
    const height = line.height + this.style.leading;
    const largest = Math.max(this.style.fontSize, ...line.runs.map(run => run.size));
    element.style.cssText = `height:${height}px;line-height:${height}px;font-size:${largest}px`;
    return element;
  }

  private _addRuns(element: HTMLElement, line: Line, inherit: boolean): void {
    const { fontSize, color, stroke, strokeColor } = this.style;
    for (const run of line.runs) {
      const plain =
        run.size === fontSize && run.color === color && run.stroke === stroke && run.strokeColor === strokeColor;
      if (inherit && plain) {
        element.append(run.text);
        continue;
      }
      const span = document.createElement('span');
      span.className = this._class(run, 'line-height:0');
      span.textContent = run.text;
      element.append(span);
    }
  }

  private _class(look: TextLook, extra: string): string {
    const { letterSpacing } = this.style;
    return textClass(look, letterSpacing ? `${extra};letter-spacing:${letterSpacing}px` : extra);
  }
}
