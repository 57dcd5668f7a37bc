import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { OpenUriUnsupportDialogUI } from 'ui/common/OpenUriUnsupportDialogUI';

/** Shows a link for copying where the device can't open it. */
export class OpenUriUnsupportDialog extends OpenUriUnsupportDialogUI {
  private m_userData: string | null = null;

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
  }

  override get userData(): string | null {
    return this.m_userData;
  }
  override set userData(link: string | null) {
    this.m_userData = link;
    this.refreshView();
  }

  private refreshView(): void {
    if (!this.m_userData) return Log.error('OpenUriUnsupportCom.refreshView: null userData');
    this.ui_input.text = this.m_userData;
  }
}
registerView('g2.common.OpenUriUnsupportDialog', OpenUriUnsupportDialog);
