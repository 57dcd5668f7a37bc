import { type BreakOptions, type Line, lineHeight, type Run } from './lines';
import { characterDrop } from './measure';
import { alignedAt, TextNode, textClass } from './TextNode';
import { watch } from './watch';

/** One text in one look. */
export class Label extends TextNode {
  fontSize!: number;
  color!: string;
  bold!: boolean;
  italic!: boolean;
  underline!: boolean;
  align!: 'left' | 'center' | 'right';
  valign!: 'top' | 'middle' | 'bottom';
  /** Extra space between lines. */
  leading!: number;
  /** Whether lines break at the set width. */
  wordWrap!: boolean;
  /** Thickness of the outline; it adds nothing to the size. */
  stroke!: number;
  strokeColor!: string;
  /** "hidden" cuts off everything outside the box. */
  overflow!: 'visible' | 'hidden';
  private _text = '';
  private _shown: Text | null = null;

  constructor(text = '') {
    super();
    this.text = text;
  }

  get text(): string {
    return this._text;
  }
  set text(text: string | number | null | undefined) {
    const next = text == null ? '' : String(text);
    if (next === this._text) return;
    this._text = next;
    this._textChanged();
  }

  /** A text without breaks of its own has a known height: no character has to be measured. */
  override get textHeight(): number {
    if (this.wordWrap || !this._text) return super.textHeight;
    const lines = this._text.split('\n').length;
    return lines * lineHeight(this.fontSize) + (lines - 1) * this.leading;
  }

  protected override _runs(): Run[] {
    return [{ text: this._text, size: this.fontSize, color: this.color, bold: this.bold, italic: this.italic }];
  }
  protected override _breakOptions(): BreakOptions {
    return { maxWidth: this.wordWrap && this._width > 0 ? this._width : undefined, leading: this.leading };
  }
  protected override _clips(): boolean {
    return this.overflow === 'hidden';
  }

  protected override _style(): string {
    const { fontSize, bold, italic, underline, color, stroke, strokeColor, leading } = this;
    const look = { size: fontSize, bold, italic, underline, color, stroke, strokeColor };
    this._element!.className = `n ${textClass(look, `line-height:${lineHeight(fontSize) + leading}px`)}`;
    return super._style() + this._alignStyle();
  }

  /** Padding moves a text down in its box; a text larger than its box takes the box along. */
  private _alignStyle(): string {
    const { align, valign, fontSize, leading } = this;
    let css = align === 'left' ? '' : `text-align:${align};`;
    let down = valign === 'top' ? 0 : alignedAt(valign, this.height, this.textHeight);
    if (valign === 'middle') down -= characterDrop(fontSize, lineHeight(fontSize) + leading);
    // Hardly any character is wider than its size: no need to measure.
    const fits = align === 'left' || this._text.length * fontSize <= this.width;
    let right = fits ? 0 : Math.min(0, alignedAt(align, this.width, this.textWidth));
    if (this._clips()) {
      down = Math.max(0, down);
      right = 0;
    }
    down -= leading / 2; // half of the leading stands above the first line
    if (down) css += down > 0 ? `padding-top:${down}px;` : `margin-top:${down}px;`;
    if (right) css += `margin-left:${right}px;width:${this.textWidth}px;`;
    return css;
  }

  protected override _draw(): void {
    super._draw();
    const text = this.wordWrap ? this._block.lines.map(lineText).join('\n') : this._text;
    if (this._shown) this._shown.data = text;
    else this._put((this._shown = document.createTextNode(text)));
  }
}

const lineText = (line: Line) => line.runs.map(run => run.text).join('');

watch(
  Label,
  {
    fontSize: 20,
    color: '#ffffff',
    bold: false,
    italic: false,
    underline: false,
    align: 'left',
    valign: 'top',
    leading: 0,
    wordWrap: false,
    stroke: 0,
    strokeColor: '#000000',
    overflow: 'visible',
  },
  label => label._textChanged(),
);
