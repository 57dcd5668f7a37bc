/*
 * Shows a countdown while a challenge waits for its answer. Each display starts the countdown if
 * the manager says that a request is open; then either the response event or the timeout closes
 * the dialog.
 */
import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { QCRequestDialogUI } from 'ui/qc/QCRequestDialogUI';
import { QCCountdownView } from './QCCountdownView';

/** Waits for the answer to the role's challenge. Only the answer or the end of the time closes it. */
export class QCRequestDialog extends QCRequestDialogUI {
  /**
   * Field values are set after the parent constructor has run, so the placeholder already exists
   * here.
   */
  private readonly m_countdownView = this.ui_countdownPH.addChild(new QCCountdownView());

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_QC_RESPONSE, this.onEventQCResponse);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const status = G2QCMgr.inst().getInfo()?.qcStatus;
    // With no open request, the countdown is not started and only the error is logged.
    if (status !== Const.QC_STATUS_REQUESTING)
      return Log.error(`QCRequestDialog.refreshView():invalid status:${status}`);
    this.m_countdownView.run(() => this.onTimeout());
  }
  onTimeout(): void {
    // Clears the challenge at the manager before closing, since no answer came that could have
    // settled it.
    G2QCMgr.inst().resetInfo();
    G2ViewMgr.inst().tip(TEXT('@C_QCREQUEST_TIMEOUT'));
    this.close();
  }
  onEventQCResponse(): void {
    this.close();
  }
}
// Makes the class known to the engine under this name.
registerView('g2.view.qc.QCRequestDialog', QCRequestDialog);
