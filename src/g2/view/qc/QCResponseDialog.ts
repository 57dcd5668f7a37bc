import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2QCMgr } from 'g2/QCMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { QCRespondDialogUI } from 'ui/qc/QCRespondDialogUI';
import { QCCountdownView } from './QCCountdownView';

/** A challenge to the role: the player accepts its rules, or refuses. */
export class QCResponseDialog extends QCRespondDialogUI {
  private readonly m_countdownView = this.ui_countdownPH.addChild(new QCCountdownView());

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.ui_rule);
    this.ui_rule.style.color = '#dacbb9';
    this.ui_rule.innerHTML = TEXT('@C_QCRESPONSE_REFRESH1') + G2QCMgr.RULE;
    this.ui_acceptBtn.on('click', this, this.response, [true]);
    this.ui_rejectBtn.on('click', this, this.response, [false]);
    this.on('display', this, this.refreshView);
  }

  refreshView(): void {
    const info = G2QCMgr.inst().getInfo();
    if (info?.qcStatus !== Const.QC_STATUS_RESPONDING) {
      return Log.error(`QCResponseDialog.refreshView():invalid status:${info?.qcStatus}`);
    }
    this.ui_label.text = TEXT_F('@C_QCRESPONSE_REFRESH2', info.qcRoleName);
    this.m_countdownView.run(() => this.onTimeout());
  }
  onTimeout(): void {
    G2QCMgr.inst().resetInfo();
    G2ViewMgr.inst().tip(TEXT('@C_QCRESPONSE_TIMEOUT'));
    this.close();
  }
  /** The server decides whether the answer came in time. */
  response(selection: boolean): void {
    this.m_countdownView.run();
    G2QCMgr.inst().response(selection, () => this.close());
  }
}
registerView('g2.view.qc.QCResponseDialog', QCResponseDialog);
