import { timer } from 'engine';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

/** Milliseconds for the server's order, and for each later step. */
const [ORDER_PATIENCE, STEP_PATIENCE] = [10_000, 60_000];

interface Purchase {
  /** The offer. */
  configID: number;
  /** The channel. */
  c: string;
  /** The step that the purchase waits for. */
  stage: 'order' | 'payment';
}

/**
 * The purchase under way. It covers the screen until it ends, or until there has been no news of it for long. News may
 * be about an earlier purchase: they change nothing unless all their data match this one.
 */
export class PurchaseUnderWay {
  private m_purchase: Purchase | null = null;

  begin(configID: number, c: string): void {
    if (!this.m_purchase) G2ViewMgr.inst().showLoading(TEXT('@C_RECHARGEMRG_PAYING'));
    this.m_purchase = { configID, c, stage: 'order' };
    timer.once(ORDER_PATIENCE, this, this.giveUp);
  }
  /** A step has been made: there is time for the next one. The order says by which channel the player pays. */
  goOn(news: Partial<Purchase>, c = news.c): boolean {
    if (!this.m_purchase || !this.isMeant(news)) return false;
    Object.assign(this.m_purchase, { c, stage: 'payment' });
    timer.once(STEP_PATIENCE, this, this.giveUp);
    return true;
  }
  end(news: Partial<Purchase> = {}): void {
    if (!this.m_purchase || !this.isMeant(news)) return;
    G2ViewMgr.inst().hideLoading();
    this.forget();
  }
  /** Drops the purchase when the whole session ends, with all its overlays. */
  forget(): void {
    this.m_purchase = null;
    timer.clear(this, this.giveUp);
  }

  private isMeant({ configID, c, stage }: Partial<Purchase>): boolean {
    const purchase = this.m_purchase;
    const holds = <Value>(said: Value | undefined, value: Value | undefined) => said === undefined || said === value;
    return holds(configID, purchase?.configID) && holds(c, purchase?.c) && holds(stage, purchase?.stage);
  }
  private giveUp(): void {
    this.end();
    G2ViewMgr.inst().tip(TEXT('@C_RECHARGEMRG_LATE'));
  }
}
