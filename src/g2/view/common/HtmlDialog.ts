import { registerView } from 'engine';
import { Common } from 'g2/common/Common';
import { HtmlDialogUI } from 'ui/common/HtmlDialogUI';

/** A long text with a title, such as an agreement. */
export class HtmlDialog extends HtmlDialogUI {
  set(title: string, contentHtml: string): void {
    this.ui_title.text = title;
    Common.safeSetInnerHTML(this.ui_content, contentHtml);
  }
}
registerView('g2.view.common.HtmlDialog', HtmlDialog);
