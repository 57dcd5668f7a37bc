/*
 * Builds the festival dialog from two pages, the prayers first and the rules second; the order of
 * the pairs is the order of the pages.
 */
import { registerView } from 'engine';
import { showPages } from 'g2/view/activity/festivalTabs';
import { QifuDialogUI } from 'ui/activity/Qifu/QifuDialogUI';
import { Qifu1View } from './Qifu1View';
import { Qifu2View } from './Qifu2View';

/** The Spring Festival. */
export class QifuDialog extends QifuDialogUI {
  constructor() {
    super();
    showPages(this, [
      ['赶年兽', new Qifu1View()],
      ['活动规则', new Qifu2View()],
    ]);
  }
}
registerView('g2.view.activity.qifu.QifuDialog', QifuDialog);
