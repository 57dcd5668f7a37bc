import { timer } from 'engine';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

/** Covers the screen while a payment is under way. It ends with that payment, or when nothing has been heard of it for long. */
export class PaymentOverlay {
  private m_isUp = false;

  get isUp(): boolean {
    return this.m_isUp;
  }
  /** `patience` in milliseconds, until the next step. */
  show(patience: number): void {
    if (!this.m_isUp) G2ViewMgr.inst().showLoading(TEXT('@C_RECHARGEMRG_PAYING'));
    this.m_isUp = true;
    this.wait(patience);
  }
  /** A step has been made: there is time for the next one. */
  renew(patience: number): void {
    if (this.m_isUp) this.wait(patience);
  }
  hide(): void {
    if (this.m_isUp) G2ViewMgr.inst().hideLoading();
    this.forget();
  }
  /** The whole session ends, and all overlays with it. */
  forget(): void {
    this.m_isUp = false;
    timer.clear(this, this.giveUp);
  }

  private wait(patience: number): void {
    timer.once(patience, this, this.giveUp);
  }
  private giveUp(): void {
    this.hide();
    G2ViewMgr.inst().tip(TEXT('@C_RECHARGEMRG_LATE'));
  }
}
