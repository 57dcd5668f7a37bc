/*
 * Ties a slider, two step buttons and a label to one count, which is stored in the slider alone.
 * setMax opens or closes the controls together with the action, and later changes pass through
 * setCount, which keeps the label in step.
 */
import type { Button, Label, Slider, View } from 'engine';
import { Common } from 'g/common/Common';

interface Controls {
  ui_sliderView: View;
  ui_slider: Slider;
  ui_btnSub: Button;
  ui_btnPlus: Button;
  ui_count: Label;
}

/** How many to trade: from 1 to what can be paid. Until that is known, and when it is nothing, the action is closed. */
export class CountPicker {
  constructor(
    private readonly controls: Controls,
    private readonly action: Button,
  ) {
    const { ui_slider, ui_btnSub, ui_btnPlus } = controls;
    // The slider already holds the new value here, so false leaves it alone and only the label is
    // written.
    ui_slider.on('change', this, () => this.setCount(ui_slider.value, false));
    ui_btnSub.on('click', this, this.updateCount, [-1]);
    ui_btnPlus.on('click', this, this.updateCount, [1]);
    this.setMax(0);
  }

  get count(): number {
    return this.controls.ui_slider.value;
  }
  setMax(max: number): void {
    const { ui_sliderView, ui_slider, ui_count } = this.controls;
    this.action.disabled = ui_sliderView.disabled = max <= 0;
    ui_sliderView.alpha = max > 0 ? 1 : 0.5;
    if (max <= 0) ui_count.text = '0';
    else {
      // The range is set before the count, and a new maximum starts the choice again from 1.
      Object.assign(ui_slider, { min: 1, max });
      this.setCount(1);
    }
  }
  setCount(count: number, setSlider = true): void {
    if (setSlider) this.controls.ui_slider.value = count;
    this.controls.ui_count.text = `${count}`;
  }
  updateCount(delta: number): void {
    const { value, max } = this.controls.ui_slider;
    // At a maximum of 5, plus on 5 stays at 5 and minus on 1 stays at 1.
    this.setCount(Common.confineNumber(value + delta, 1, max));
  }
}
