import { registerView } from 'engine';
import { BlockInfoDialogUI } from 'ui/common/BlockInfoDialogUI';
import { showNoticeText } from './noticeText';

/** Tells that the client can't go on. Nothing can be touched any more until the player starts it again. */
export class BlockInfoDialog extends BlockInfoDialogUI {
  constructor(title: string, contentHtml: string) {
    super();
    this.ui_title.text = title;
    showNoticeText(this, contentHtml, 100, this.ui_middle.y);
    const { height } = this.ui_middle;
    this.ui_ground.height = height;
    this.ui_frameBg.height = height + 91;
  }
}
registerView('g2.view.common.BlockInfoDialog', BlockInfoDialog);
