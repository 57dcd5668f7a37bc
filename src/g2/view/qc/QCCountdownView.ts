/*
 * Counts down to the end of the open challenge by the estimated server time, reading that end anew
 * at each `run`, so one view can serve several challenges.
 */
import type { Callback } from 'engine';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { Common } from 'g2/common/Common';
import { G2QCMgr } from 'g2/QCMgr';

/** The time that the open challenge has left. */
export class QCCountdownView extends TimeCountdownView {
  constructor() {
    super('--:--', () => Common.getEstimateServerTime());
    Object.assign(this, { color: '#FFFFFF', fontSize: 60 });
  }
  run(timeoutHandler: Callback = null): void {
    this.setToTime(G2QCMgr.inst().getExpireTime(), timeoutHandler);
  }
}
