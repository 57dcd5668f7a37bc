import { type Callback, call } from './events';
import { sides } from './geometry';
import { Image } from './Image';
import { Label } from './Label';
import type { Aim, Sprite } from './Sprite';
import { watch } from './watch';

/** A picture to tap, with a label on it. Without a picture it is a hit area of its size. */
export class Button extends Image {
  /** The click sound of all buttons without one of their own. */
  static clickSound: Callback;
  /** Makes the sign that a request is under way. Buttons show it at their foot. */
  static waitingSign: (() => Sprite) | null = null;

  clickSound: Callback;
  /**
   * The purpose of a tap, where neither label nor picture tells it: the second of two quick taps only counts for the
   * same purpose.
   */
  means = '';
  labelSize!: number;
  /** "normal,pressed,selected,disabled"; a single colour counts for all. */
  labelColors!: string;
  labelBold!: boolean;
  labelStroke!: number;
  labelStrokeColor!: string;
  /** "top,right,bottom,left" */
  labelPadding!: string;
  protected _label: Label | undefined;
  private _pressed = false;
  private _selected = false;
  private _sign: Sprite | null = null;

  constructor(skin: string | null = '', label = '') {
    super(skin);
    this.label = label;
  }

  get label(): string {
    return this._label?.text ?? '';
  }
  set label(text: string | number | null | undefined) {
    if (!this._label) {
      if (text == null || text === '') return;
      this._label = this.addChildAt(new Label(), 0);
      this._restyle();
    }
    this._label.text = text;
    this._placeLabel(this._label);
  }

  get selected(): boolean {
    return this._selected;
  }
  set selected(selected: boolean) {
    this._selected = selected;
    this._restyle();
  }

  override get disabled(): boolean {
    return super.disabled;
  }
  override set disabled(disabled: boolean) {
    super.disabled = disabled;
    this._restyle();
  }

  /** While it waits, the button shows the sign. */
  override get waiting(): number {
    return super.waiting;
  }
  override set waiting(waiting: number) {
    super.waiting = waiting;
    if (!waiting) {
      this._sign?.destroy();
      this._sign = null;
    } else if (!this._sign && Button.waitingSign && !this._isBlank()) {
      const sign = this.addChild(Button.waitingSign());
      sign.scaleX = Math.min(1, (this.width * 0.8) / sign.width);
      sign.anchorX = 0.5;
      this._sign = sign.pos(this.width / 2, this.height - 14);
    }
  }

  override _isControl(): boolean {
    return true;
  }
  override _takesTap(): boolean {
    return true;
  }
  /** Label or picture tell the button's purpose. A button that is drawn anew with the same label is still the same. */
  override _aim(): Aim {
    const words = this.means || this.label;
    return words ? [this.parent, words] : [this, this.skin];
  }
  override _press(down: boolean): void {
    this._pressed = down;
    this._restyle();
  }
  override _tapped(): void {
    call(this.clickSound ?? Button.clickSound);
  }

  /** Brings picture and label to the present state and style. */
  _restyle(): void {
    const state = this.selected ? 2 : this._pressed ? 1 : 0;
    this.band = state;
    const label = this._label;
    if (!label) return;
    const colors = this.labelColors.split(',');
    label.color = colors[this.disabled ? 3 : state] ?? colors[0];
    label.fontSize = this.labelSize;
    label.bold = this.labelBold;
    label.stroke = this.labelStroke;
    label.strokeColor = this.labelStrokeColor;
    this._placeLabel(label);
  }

  protected _placeLabel(label: Label): void {
    const [top, right, bottom, left] = sides(this.labelPadding);
    label.align = 'center';
    label.valign = 'middle';
    label.pos(left, top).size(this.width - left - right, this.height - top - bottom);
  }
  protected override _resized(): void {
    super._resized();
    if (this._label) this._placeLabel(this._label);
  }
  protected override _filter(): string {
    return this.disabled ? `${super._filter()} opacity(0.55)` : super._filter();
  }
}

watch(
  Button,
  {
    labelSize: 24,
    labelColors: '#dacbb9',
    labelBold: true,
    labelStroke: 0,
    labelStrokeColor: '#000000',
    labelPadding: '0,0,0,0',
  },
  button => button._restyle(),
);
