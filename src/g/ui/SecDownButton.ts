import { Button } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { shell } from 'g/shell';

/** A button that is closed until a given time and shows the seconds left. */
export class SecDownButton extends Button {
  private m_waitting = false;
  private m_getTimestampSecFunc: (() => number) | null;
  private m_endTimestamp = 0;
  /** The label from before the wait. */
  private m_label = '';

  constructor(skin: string, label: string, getTimestampSecFunc: (() => number) | null = null) {
    super(skin, label);
    this.m_getTimestampSecFunc = getTimestampSecFunc;
    this.on('display', this, () => {
      if (this.m_waitting) this.startTick();
    });
    this.on('undisplay', this, this.stopTick);
  }

  /** Waits until that time, in seconds since the epoch. */
  wait(endTimestamp: number | null | undefined): void {
    if (endTimestamp == null) {
      Log.error('SecDownButton.wait():null _endTimestamp');
      return;
    }
    if (this.getTimestampSec() >= endTimestamp) return;
    this.m_endTimestamp = endTimestamp;
    if (!this.m_waitting) {
      this.m_label = this.label;
      this.m_waitting = true;
      this.disabled = true;
      if (this.displayedInStage) this.startTick();
    }
    this.refreshSecondsView();
  }
  caculateEndTimestamp(seconds: number): number {
    return this.getTimestampSec() + seconds;
  }
  reset(): void {
    this.stopTick();
    if (!this.m_waitting) return;
    this.m_waitting = false;
    this.disabled = false;
    this.label = this.m_label;
  }
  getTimestampSec(): number {
    return this.m_getTimestampSecFunc ? this.m_getTimestampSecFunc() : Common.getTimestampSec();
  }
  startTick(): void {
    this.timer.loop(1000, this, this.tick);
  }
  stopTick(): void {
    this.timer.clear(this, this.tick);
  }
  refreshSecondsView(): void {
    const seconds = Math.max(0, this.m_endTimestamp - this.getTimestampSec());
    this.label = `${seconds} ${shell.text('@C_SECEND')}`;
  }
  tick(): void {
    this.refreshSecondsView();
    if (this.getTimestampSec() >= this.m_endTimestamp) this.reset();
  }
}
