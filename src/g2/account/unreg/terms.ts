import { createView } from 'engine';
import { Privacy } from 'g2/account/Privacy';
import { TEXT } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';

const [introduction, loss, goods] = Privacy.DELETION;

/** The most important terms: everything is gone for good. */
export const MAIN_TERMS = [`<font color='#ff4141'>${loss}</font>`, goods].join('<br>');
export const TERMS = [introduction, MAIN_TERMS, '有关游戏账号注销的其他详细规则及注意事项请点击查看'].join('<br><br>');

/** Opens the whole agreement over the dialog that quotes it. */
export function showAgreement(): void {
  const dialog = createView('g2.view.common.HtmlDialog');
  dialog.set(TEXT('@C_UMREGAGREEMENTDIALOG_TITLE'), Privacy.DELECTACCOUNT_PROTOCOL);
  G2ViewMgr.inst().showDialog(dialog, false, null, false);
}
