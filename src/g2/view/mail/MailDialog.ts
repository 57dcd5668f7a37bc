import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleMail } from 'g2/info/InfoRoleMail';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MailMgr } from 'g2/MailMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MailDialogUI } from 'ui/mail/MailDialogUI';
import { MailItemView } from './MailItemView';

const QUESTION = ['@C_MAILDIALOG_ONBATCH', '@C_MAILDIALOG_ONBATCH2', '@C_YES', '@C_NO'];
const ROWS = { gapY: 10 };

/** The mailbox, latest mails first. */
export class MailDialog extends MailDialogUI {
  m_mailItemViews: MailItemView[] = [];

  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_batchFetchBtn.on('click', this, this.onBatchFetchBtnClick);
    this.ui_batchDelBtn.on('click', this, this.onBatchDelBtnClick);
    this.on('display', this, this.refreshMailItemViews);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MAIL_CREATE, this.onEventMailCreate);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MAIL_DELETE, this.onEventMailDelete);
  }

  clearMailItemViews(): void {
    this.ui_listView.destroyChildren();
    this.m_mailItemViews = [];
  }
  refreshMailItemViews(): void {
    this.clearMailItemViews();
    const mails = G2RoleMgr.inst().getMyRoleInfo()?.getRoleMailsInfo().copyMailList();
    if (!mails) return Log.error('MailView:null role mails info');
    mails.sort((a, b) => b.getCreateTime() - a.getCreateTime());
    this.m_mailItemViews = fillList(this.ui_listView, ROWS, mails, mail => {
      const row = new MailItemView();
      row.setUserData(mail);
      row.on('click', this, this.onMailItemClick, [mail]);
      return row;
    });
    this.ui_listView.visible = mails.length > 0;
    this.ui_noneLabel.visible = !mails.length;
  }

  onMailItemClick(mail: InfoRoleMail): void {
    G2MailMgr.inst().showMailDetail(mail);
  }
  onBatchFetchBtnClick(): void {
    G2MailMgr.inst().batchFetch();
  }
  onBatchDelBtnClick(): void {
    const [title, question, yes, no] = QUESTION.map(id => TEXT(id));
    const answer = (selection: boolean) => this.onBatchDelBtnConfirm(selection);
    G2ViewMgr.inst().showConfirmDialog(title, question, yes, no, null, answer);
  }
  onBatchDelBtnConfirm(selection: boolean): void {
    if (selection) G2MailMgr.inst().batchDel();
  }
  onCloseBtnClick(): void {
    this.close();
  }
  onEventMailCreate(): void {
    this.refreshMailItemViews();
  }
  onEventMailDelete(): void {
    this.refreshMailItemViews();
  }
}
registerView('g2.view.mail.MailDialog', MailDialog);
