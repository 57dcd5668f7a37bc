import { type Callback, call, registerView } from 'engine';
import { InfoDialogUI } from 'ui/common/InfoDialogUI';
import { showNoticeText } from './noticeText';

/** A notice. Its button runs the handler, once, with `userParam`; the close button only closes. */
export class InfoDialog extends InfoDialogUI {
  private m_answered = false;

  constructor(
    title: string,
    contentHtml: string,
    yesLabel: string,
    private readonly m_userParam: unknown,
    private readonly m_handler: Callback,
  ) {
    super();
    this.ui_title.text = title;
    this.ui_yesBtn.label = yesLabel;
    this.ui_yesBtn.on('click', this, this.answer);
    this.ui_closeBtn.on('click', this, this.close);
    showNoticeText(this, contentHtml, 100, 156);
    this.fitFrame();
  }

  private fitFrame(): void {
    const { ui_dlg, ui_middle, ui_bottom } = this;
    ui_bottom.y = ui_middle.y + ui_middle.height;
    ui_dlg.height = ui_bottom.y + ui_bottom.height;
    this.ui_frame1.height = ui_dlg.height;
    this.ui_frame2.height = ui_middle.height;
    this.ui_frame3.height = ui_middle.height - 25;
  }

  private answer(): void {
    if (this.m_answered) return;
    this.m_answered = true;
    this.close();
    call(this.m_handler, this.m_userParam);
  }
}
registerView('g2.view.common.InfoDialog', InfoDialog);
