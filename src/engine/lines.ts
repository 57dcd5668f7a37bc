import { type Font, textWidth, WIDE } from './measure';

/** The look of a piece of text. */
export interface TextLook extends Font {
  color: string;
  underline?: boolean;
  stroke?: number;
  strokeColor?: string;
}
export interface Run extends TextLook {
  text: string;
}
export interface Line {
  runs: Run[];
  width: number;
  height: number;
}
export interface TextBlock {
  lines: Line[];
  width: number;
  height: number;
}
export interface BreakOptions {
  /** The greatest width of a line; without it only line feeds break. */
  maxWidth?: number;
  /** Extra space between lines. */
  leading?: number;
  letterSpacing?: number;
}

export function lineHeight(fontSize: number): number {
  return Math.ceil(fontSize * 1.25);
}

/** Lines are broken here and not by the page, so that a text's size is known on the next line of code, on stage or off. */
export function breakLines(runs: readonly Run[], options: BreakOptions = {}): TextBlock {
  const { maxWidth = Number.POSITIVE_INFINITY, leading = 0, letterSpacing = 0 } = options;
  const breaker = new LineBreaker(maxWidth, letterSpacing);
  for (const run of runs) breaker.add(run);
  const lines = breaker.finish();
  return {
    lines,
    width: lines.reduce((widest, line) => Math.max(widest, line.width), 0),
    height: lines.reduce((sum, line) => sum + line.height, 0) + leading * Math.max(0, lines.length - 1),
  };
}

/** The lines of a plain text at that width. */
export function wrapText(text: string, size: number, maxWidth: number): string[] {
  const { lines } = breakLines([{ text, size, color: '' }], { maxWidth });
  return lines.map(line => line.runs.map(run => run.text).join(''));
}

// A line may end behind every Chinese character, elsewhere only at a blank.
const PIECES = new RegExp(`[${WIDE}]| |[^ ${WIDE}]+`, 'g');
const IS_WIDE = new RegExp(`^[${WIDE}]`);
const NEVER_FIRST = /^[,.:;!?%)\]}，。、；：？！％）】》」』〉〕］｝”’…—～]/;
const NEVER_LAST = /[([{（【《「『〈〔［｛“‘]$/;

interface Part {
  run: Run;
  text: string;
  width: number;
}

class LineBreaker {
  private readonly lines: Line[] = [];
  private line: Line = { runs: [], width: 0, height: 0 };
  /** The run that the last part of the line came from: parts of one run stay one text. */
  private source: Run | null = null;
  /** Parts that must stay together on a line. They may come from several runs. */
  private word: Part[] = [];
  private last: Run | null = null;

  constructor(
    private readonly maxWidth: number,
    private readonly spacing: number,
  ) {}

  add(run: Run): void {
    run.text.split('\n').forEach((text, i) => {
      if (i > 0) this.endLine(run);
      if (text === '') return;
      if (this.maxWidth === Number.POSITIVE_INFINITY) this.put({ run, text, width: this.widthOf(text, run) });
      else for (const piece of text.match(PIECES)!) this.addPiece(run, piece);
    });
    if (run.text) this.last = run;
  }

  finish(): Line[] {
    if (this.last) this.endLine(this.last);
    return this.lines;
  }

  private addPiece(run: Run, piece: string): void {
    const before = this.word.at(-1)?.text;
    if (before !== undefined && mayBreak(before, piece)) this.putWord();
    const width = IS_WIDE.test(piece) ? run.size + this.spacing : this.widthOf(piece, run);
    this.word.push({ run, text: piece, width });
  }

  private putWord(): void {
    const word = this.word;
    this.word = [];
    const width = word.reduce((sum, part) => sum + part.width, 0);
    if (this.line.width + width > this.maxWidth && this.line.runs.length) {
      this.dropBlank();
      this.pushLine();
      if (word[0]?.text === ' ') return;
    }
    if (width <= this.maxWidth) word.forEach(this.put, this);
    else for (const part of word) this.putByCharacter(part);
  }

  /** Breaks a word that no line can hold. */
  private putByCharacter({ run, text }: Part): void {
    for (const char of text) {
      const width = this.widthOf(char, run);
      if (this.line.width + width > this.maxWidth && this.line.runs.length) this.pushLine();
      this.put({ run, text: char, width });
    }
  }

  private put({ run, text, width }: Part): void {
    const { line } = this;
    if (this.source === run && line.runs.length) line.runs[line.runs.length - 1].text += text;
    else line.runs.push({ ...run, text });
    this.source = run;
    line.width += width;
    line.height = Math.max(line.height, lineHeight(run.size));
  }

  /** The blank at which a line breaks must not shift centred text. */
  private dropBlank(): void {
    const run = this.line.runs[this.line.runs.length - 1];
    if (!run.text.endsWith(' ')) return;
    run.text = run.text.slice(0, -1);
    this.line.width -= this.widthOf(' ', run);
  }

  private endLine(run: Run): void {
    if (this.word.length) this.putWord();
    this.line.height ||= lineHeight(run.size);
    this.pushLine();
  }

  private pushLine(): void {
    this.lines.push(this.line);
    this.line = { runs: [], width: 0, height: 0 };
  }

  private widthOf(text: string, run: Run): number {
    return textWidth(text, run) + (this.spacing ? this.spacing * [...text].length : 0);
  }
}

function mayBreak(before: string, next: string): boolean {
  if (NEVER_FIRST.test(next) || NEVER_LAST.test(before)) return false;
  return before === ' ' || next === ' ' || IS_WIDE.test(before) || IS_WIDE.test(next);
}
