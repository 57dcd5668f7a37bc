import type { Button, Slider } from 'engine';
import { Common } from 'g/common/Common';

/** Opacity of a control that changes nothing now. */
const DIM = 0.55;

/**
 * Picks a number by a slider and a button at each end, from 1 to the highest possible; `show` draws it. While there is
 * nothing to count, it is 0 and the controls are closed.
 */
export class CountPicker {
  constructor(
    private readonly slider: Slider,
    private readonly minus: Button,
    private readonly plus: Button,
    private readonly show: (count: number) => void,
  ) {
    slider.on('change', this, () => this.showCount());
    minus.on('click', this, this.updateCount, [-1]);
    plus.on('click', this, this.updateCount, [1]);
    this.setMax(0);
  }

  get count(): number {
    return this.slider.value;
  }
  /** Sets the highest number, and goes back to the first one. */
  setMax(max: number): void {
    const { slider, minus, plus } = this;
    const isClosed = max < 1;
    for (const control of [slider, minus, plus]) control.disabled = isClosed;
    slider.alpha = max <= 1 ? DIM : 1;
    Object.assign(slider, isClosed ? { min: 0, max: 0 } : { min: 1, max });
    this.setCount(slider.min);
  }
  setCount(count: number): void {
    this.slider.value = count;
    this.showCount();
  }
  /** A button at its end of the way looks closed, but still takes taps. */
  private showCount(): void {
    const { slider, minus, plus } = this;
    const dim = (button: Button, end: number) => {
      button.gray = slider.value === end;
      button.alpha = button.gray && !button.disabled ? DIM : 1; // closed buttons dim by themselves
    };
    dim(minus, slider.min);
    dim(plus, slider.max);
    this.show(slider.value);
  }
  updateCount(delta: number): void {
    const { value, min, max } = this.slider;
    this.setCount(Common.confineNumber(value + delta, min, max));
  }
}
