import type { Button, Slider } from 'engine';
import { Common } from 'g/common/Common';

/**
 * How many: a slider and a button at each end choose from 1 to the most there may be, and `show` draws the count. While
 * there is nothing to choose, it is 0 and the controls are closed.
 */
export class CountPicker {
  constructor(
    private readonly slider: Slider,
    private readonly minus: Button,
    private readonly plus: Button,
    private readonly show: (count: number) => void,
  ) {
    slider.on('change', this, () => show(slider.value));
    minus.on('click', this, this.updateCount, [-1]);
    plus.on('click', this, this.updateCount, [1]);
    this.setMax(0);
  }

  get count(): number {
    return this.slider.value;
  }
  /** Back to the first. */
  setMax(max: number): void {
    const { slider, minus, plus } = this;
    const isClosed = max < 1;
    for (const control of [slider, minus, plus]) control.disabled = isClosed;
    slider.alpha = isClosed ? 0.55 : 1; // buttons dim by themselves
    Object.assign(slider, isClosed ? { min: 0, max: 0 } : { min: 1, max });
    this.setCount(slider.min);
  }
  setCount(count: number): void {
    this.slider.value = count;
    this.show(count);
  }
  updateCount(delta: number): void {
    const { value, min, max } = this.slider;
    this.setCount(Common.confineNumber(value + delta, min, max));
  }
}
