import { Button } from './Button';
import { type Callback, call } from './events';
import { View } from './View';
import { watch } from './watch';

/** Style settings that the buttons take over. */
const LOOK = [
  'skin',
  'labelSize',
  'labelColors',
  'labelBold',
  'labelStroke',
  'labelStrokeColor',
  'labelPadding',
] as const;

/** A row or column of buttons of which one is selected. A tap on that one selects nothing; it fires `reselect`. */
export class TabStrip extends View {
  /** Look of the buttons, as in `Button`. */
  skin!: string;
  labelSize!: number;
  labelColors!: string;
  labelBold!: boolean;
  labelStroke!: number;
  labelStrokeColor!: string;
  labelPadding!: string;
  /** Space between two buttons. */
  space!: number;
  direction!: 'horizontal' | 'vertical';
  /** Its argument is the index, after every change by taps or code. */
  selectHandler: Callback;
  private _labels: string[] = [];
  private _selectedIndex = 0;

  get labels(): string[] {
    return this._labels;
  }
  /** Texts with commas between them, or a list. */
  set labels(labels: string | readonly string[]) {
    this._labels = labelList(labels);
    this.destroyChildren();
    this._labels.forEach((label, index) => {
      const button = this.addChild(new Button('', label));
      button.on('click', this, this._tapOn, [index]);
    });
    this._arrange();
  }

  get selectedIndex(): number {
    return this._selectedIndex;
  }
  set selectedIndex(index: number) {
    this._select(index);
  }

  _arrange(): void {
    let end = 0;
    this._buttons.forEach((button, index) => {
      for (const name of LOOK) if (button[name] !== this[name]) Object.assign(button, { [name]: this[name] });
      button.selected = index === this._selectedIndex;
      if (index > 0) end += this.space;
      if (this.direction === 'vertical') button.pos(0, end);
      else button.pos(end, 0);
      end += this.direction === 'vertical' ? button.height : button.width;
    });
    this._resized();
  }

  protected override _contentWidth(): number {
    return Math.max(0, ...this._buttons.map(button => button.x + button.width));
  }
  protected override _contentHeight(): number {
    return Math.max(0, ...this._buttons.map(button => button.y + button.height));
  }

  private get _buttons(): Button[] {
    return this.children as Button[];
  }

  private _tapOn(index: number): void {
    if (index === this._selectedIndex) this.event('reselect', index);
    else this._select(index);
  }
  private _select(index: number): void {
    if (index === this._selectedIndex) return;
    this._selectedIndex = index;
    this._arrange();
    call(this.selectHandler, index);
  }
}

watch(
  TabStrip,
  {
    skin: '',
    labelSize: 24,
    labelColors: '#939075,#939075,#dad3c2,#726c62',
    labelBold: true,
    labelStroke: 0,
    labelStrokeColor: '#000000',
    labelPadding: '0,0,0,0',
    space: 0,
    direction: 'horizontal',
  },
  strip => strip._arrange(),
);

export function labelList(labels: string | readonly string[]): string[] {
  if (typeof labels !== 'string') return [...labels];
  return labels === '' ? [] : labels.split(',');
}
