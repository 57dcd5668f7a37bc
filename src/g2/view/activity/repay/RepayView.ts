import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { RepayViewUI } from 'ui/activity/repay/RepayViewUI';

/** The page for refunds of earlier payments. No account has a code for one, so it only says so. */
export class RepayView extends RepayViewUI {
  constructor() {
    super();
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
    this.on('display', this, this.asyncData);
  }
  asyncData(): void {
    G2ViewMgr.inst().tip(TEXT('@C_REPAY_ASYNC'));
  }
  onFetchBtnClick(): void {
    G2ViewMgr.inst().tip(TEXT('@C_REPAY_ONFETCH'));
  }
}
