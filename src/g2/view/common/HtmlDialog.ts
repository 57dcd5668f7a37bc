import { registerView } from 'engine';
import { Common } from 'g2/common/Common';
import { G2Theme } from 'g2/Theme';
import { HtmlDialogUI } from 'ui/common/HtmlDialogUI';

declare module 'engine' {
  interface Views {
    'g2.view.common.HtmlDialog': typeof HtmlDialog;
  }
}

/** A long text with a title, such as an agreement. */
export class HtmlDialog extends HtmlDialogUI {
  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_content);
    Object.assign(this.ui_content.style, { fontSize: 20, leading: 15 });
  }

  set(title: string, contentHtml: string): void {
    this.ui_title.text = title;
    Common.safeSetInnerHTML(this.ui_content, contentHtml);
    this.ui_contentPanel.refresh();
  }
}
registerView('g2.view.common.HtmlDialog', HtmlDialog);
