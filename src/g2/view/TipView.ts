import { registerView, stage, TimeLine } from 'engine';
import { TipViewUI } from 'ui/TipViewUI';

const MIN_HEIGHT = 100;
const MARGIN = 20;

/** A short message that rises to the middle of the screen, stays and fades, each time that it is put on stage. */
export class TipView extends TipViewUI {
  static readonly DURATION_IN = 700;
  static readonly STAY = 1500;
  static readonly DURATION_OUT = 500;
  static readonly EASE_IN = 'elasticOut';

  private m_timeLine: TimeLine | null = null;

  constructor() {
    super();
    this.on('display', this, this.play);
  }

  setText(text: string): void {
    this.ui_label.text = text;
    const { height } = this.ui_label;
    const isShort = height < MIN_HEIGHT;
    this.ui_label.align = isShort ? 'center' : 'left';
    this.ui_bg.height = isShort ? MIN_HEIGHT : height + 2 * MARGIN;
    this.height = this.ui_bg.height;
    this.ui_label.y = this.height / 2;
  }

  play(): void {
    this.resetTimeline();
    this.alpha = 1;
    const line = new TimeLine();
    line.add(this, { y: stage.designHeight / 2 }, TipView.DURATION_IN, 0, TipView.EASE_IN);
    line.add(this, null, TipView.STAY);
    line.add(this, { alpha: 0 }, TipView.DURATION_OUT);
    line.on('complete', this, this.onTimelineEnd);
    line.play();
    this.m_timeLine = line;
  }
  /** Puts the view below the screen again, and ends the earlier play so that it can't take a new message away. */
  resetTimeline(): void {
    this.m_timeLine?.destroy();
    this.m_timeLine = null;
    this.pos(stage.designWidth / 2, stage.designHeight + this.height / 2);
  }
  onTimelineEnd(): void {
    this.resetTimeline();
    this.removeSelf();
  }
}
registerView('g2.view.TipView', TipView);
