import { registerView } from 'engine';
import { G2Theme } from 'g2/Theme';
import { BlockInfoDialogUI } from 'ui/common/BlockInfoDialogUI';
import { fitContent } from './fitContent';

declare module 'engine' {
  interface Views {
    'g2.view.common.BlockInfoDialog': typeof BlockInfoDialog;
  }
}

/** The client can't go on: nothing can be touched any more until the player starts it again. */
export class BlockInfoDialog extends BlockInfoDialogUI {
  constructor(title: string, contentHtml: string) {
    super();
    this.ui_title.text = title;
    G2Theme.initHtmlDivElement(this.ui_content);
    this.ui_content.innerHTML = contentHtml;
    fitContent(this, 100);
  }
}
registerView('g2.view.common.BlockInfoDialog', BlockInfoDialog);
