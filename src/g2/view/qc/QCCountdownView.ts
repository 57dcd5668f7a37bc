import type { Dialog } from 'engine';
import { TimeCountdownView } from 'g/ui/TimeCountdownView';
import { Common } from 'g2/common/Common';
import { TEXT } from 'g2/lang/LangMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

/** The time until the open challenge runs out. */
export class QCCountdownView extends TimeCountdownView {
  constructor() {
    super('--:--', () => Common.getEstimateServerTime());
    Object.assign(this, { color: '#FFFFFF', fontSize: 60 });
  }

  /** The end of the time ends the challenge, and the dialog with it. */
  run(dialog: Dialog, timeoutText: string): void {
    this.setToTime(G2QCMgr.inst().getExpireTime(), () => {
      G2QCMgr.inst().resetInfo();
      G2ViewMgr.inst().tip(TEXT(timeoutText));
      dialog.close();
    });
  }
  /** The server has the last word now on whether the answer came in time. */
  runOn(): void {
    this.setToTime(G2QCMgr.inst().getExpireTime());
  }
}
