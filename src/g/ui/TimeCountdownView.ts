import { type Callback, call, Label, timer } from 'engine';
import { Common } from 'g/common/Common';

/** The time left until a moment, as text. */
export class TimeCountdownView extends Label {
  private m_toTime = 0;
  private m_timeGetter: (() => number) | null;
  private m_timeupHandler: Callback = null;

  constructor(text = '', timeGetter: (() => number) | null = null) {
    super(text);
    this.m_timeGetter = timeGetter;
    this.on('display', this, () => timer.loop(1000, this, this.countdownTimer));
    this.on('undisplay', this, () => timer.clear(this, this.countdownTimer));
  }

  /** The handler runs once, when the time has come. */
  setToTime(toTime: number, timeupHandler: Callback = null): void {
    this.m_toTime = toTime;
    this.m_timeupHandler = timeupHandler;
    this.refreshView();
  }
  refreshView(): void {
    const now = this.m_timeGetter ? this.m_timeGetter() : Common.getTimestampSec();
    const left = Math.max(0, this.m_toTime - now);
    this.text = Common.formatSeconds(left);
    if (left > 0) return;
    const handler = this.m_timeupHandler;
    this.m_timeupHandler = null; // it may set the next time and handler
    call(handler);
  }
  countdownTimer(): void {
    this.refreshView();
  }
}
