import { type Callback, call, registerView } from 'engine';
import { G2EventMgr } from 'g2/EventMgr';
import { ConfirmDialogUI } from 'ui/common/ConfirmDialogUI';
import { showNoticeText } from './noticeText';

/**
 * A question, answered once. The handler gets the selection and `userParam`; it isn't called when the player only
 * closes the dialog. A dialog with a confirm id announces itself, and then takes an answer from elsewhere too.
 */
export class ConfirmDialog extends ConfirmDialogUI {
  private m_answered = false;

  constructor(
    title: string,
    contentHtml: string,
    yesLabel: string,
    noLabel: string,
    private readonly m_userParam: unknown,
    private readonly m_handler: Callback,
    private readonly m_confirmID: number | null = null,
  ) {
    super();
    this.ui_title.text = title;
    this.ui_yesBtn.label = yesLabel;
    this.ui_noBtn.label = noLabel;
    this.ui_yesBtn.on('click', this, () => this.answer(true));
    this.ui_noBtn.on('click', this, () => this.answer(false));
    this.ui_closeBtn.on('click', this, this.close);
    showNoticeText(this, contentHtml, 150, 185);
    this.fitFrame();
    if (m_confirmID === null) return;
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_INTERACT_CONFIRM, this.onInteractConfirm);
    this.on('display', this, () => G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CONFIRM_ENTER, m_confirmID));
  }

  private fitFrame(): void {
    const { ui_dlg, ui_middle, ui_bottom } = this;
    ui_bottom.y = ui_middle.y + ui_middle.height;
    ui_dlg.height = ui_bottom.y + ui_bottom.height + 3;
    this.ui_bg.height = ui_dlg.height - 6;
    this.ui_bg2.height = ui_dlg.height - 175;
  }

  private onInteractConfirm(confirmID: number, selection: boolean): void {
    if (confirmID === this.m_confirmID) this.answer(selection);
  }
  private answer(selection: boolean): void {
    if (this.m_answered) return;
    this.m_answered = true;
    this.close();
    call(this.m_handler, selection, this.m_userParam);
  }
}
registerView('g2.view.common.ConfirmDialog', ConfirmDialog);
