import { timer } from 'engine';
import { G2ViewMgr } from 'g2/ViewMgr';

/** Milliseconds that the server has for an answer. */
const PATIENCE = 5000;

/**
 * Covers the screen while the player waits for an answer that is a command of its own. The connection doesn't watch
 * over such requests, so their time limit is here.
 */
export class Overlay {
  private m_isUp = false;

  /** `onSilence` follows when no answer has come. */
  constructor(private readonly onSilence: () => void) {}

  /** `isWatched` is for a request in between that the connection watches over. */
  show(isWatched = false): void {
    this.hide();
    this.m_isUp = true;
    G2ViewMgr.inst().showLoading();
    if (!isWatched) timer.once(PATIENCE, this, this.giveUp);
  }
  hide(): void {
    if (this.isSeen()) G2ViewMgr.inst().hideLoading();
    this.m_isUp = false;
    timer.clear(this, this.giveUp);
  }

  /** A lost connection takes the cover off, and shows a notice of its own. */
  private isSeen(): boolean {
    return this.m_isUp && G2ViewMgr.inst().isLoading;
  }
  private giveUp(): void {
    if (!this.isSeen()) return;
    this.hide();
    this.onSilence();
  }

  static tellSilence(): void {
    G2ViewMgr.inst().tip('服务器没有响应，请重试。');
  }
}
