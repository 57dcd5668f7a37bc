import { registerView, Tween, timer } from 'engine';
import { LoadingViewUI } from 'ui/common/LoadingViewUI';

/** Milliseconds before the overlay is seen. Most answers come sooner, and the screen needn't flicker for them. */
const PATIENCE = 300;
const FADE = 150;

/**
 * The overlay blocks taps at once, but is seen only when the wait lasts, or when a tap comes to nothing because of it.
 * Waits that follow each other look like one.
 */
export class LoadingView extends LoadingViewUI {
  constructor() {
    super();
    this.on('display', this, this.appear);
    this.on('undisplay', this, () => timer.once(PATIENCE, this, this.hide));
    this.block.on('click', this, this.showAtOnce);
    this.hide();
  }
  setText(text: string): void {
    this.m_textLabel.text = text;
  }

  private appear(): void {
    timer.clear(this, this.hide);
    if (this.alpha === 1) return;
    this.hide();
    Tween.to(this, { alpha: 1 }, FADE, null, null, PATIENCE);
  }
  private showAtOnce(): void {
    Tween.clear(this);
    this.alpha = 1;
  }
  private hide(): void {
    Tween.clear(this);
    this.alpha = 0;
  }
}
registerView('g2.view.common.LoadingView', LoadingView);
