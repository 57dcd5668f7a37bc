/*
 * Passes the entered code to the gift code manager, or shows a tip if the field is empty.
 */
import { registerView } from 'engine';
import { G2GiftCodeMgr } from 'g2/GiftCodeMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { GiftcodeViewUI } from 'ui/activity/giftcode/GiftcodeViewUI';

/** The page where a gift code is entered. */
export class GiftcodeView extends GiftcodeViewUI {
  constructor() {
    super();
    this.ui_fetchBtn.on('click', this, this.onFetchBtnClick);
  }

  onFetchBtnClick(): void {
    const code = this.ui_codeInput.text;
    // Only an empty text is stopped here; the code is passed on as typed, spaces included.
    if (code) G2GiftCodeMgr.inst().consume(code);
    else G2ViewMgr.inst().tip(TEXT('@C_GIFTCODE_ONFETCH'));
  }
}
registerView('g2.view.activity.giftcode.GiftcodeView', GiftcodeView);
