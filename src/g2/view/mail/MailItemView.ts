import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleMail } from 'g2/info/InfoRoleMail';
import { TEXT_F } from 'g2/lang/LangMgr';
import { MailItemViewUI } from 'ui/mail/MailItemViewUI';

const LONGEST_TITLE = 14;

/** A mail in the list. */
export class MailItemView extends MailItemViewUI {
  private m_userData: InfoRoleMail | null = null;

  constructor() {
    super();
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MAIL_READ_STATUS_UPDATE, this.onEventReadStatusUpdate);
  }
  setUserData(mail: InfoRoleMail): void {
    this.m_userData = mail;
    this.refreshView();
    this.refreshReadStatus();
  }
  getUserData(): InfoRoleMail | null {
    return this.m_userData;
  }

  refreshView(): void {
    const mail = this.m_userData;
    if (!mail) return Log.error('MailItemView.refreshView():null userData');
    const left = mail.getRemainExpireSeconds();
    this.m_titleLabel.text = Common.cutString(mail.getTitle(), LONGEST_TITLE);
    this.ui_senderName.text = TEXT_F('@C_MAILDIALOG_REFRESH', mail.getSenderName());
    this.ui_sendTime.text = TEXT_F('@C_MAILDIALOG_REFRESH2', Common.formatTimestampDate(mail.getCreateTime()));
    this.m_leftTime.text = left < 0 ? '--' : Common.formatSeconds(left);
  }
  refreshReadStatus(): void {
    this.m_titleImage.skin = this.m_userData?.getIsRead() ? 'ui/read.png' : 'ui/unread.png';
  }
  onEventReadStatusUpdate(id: string): void {
    if (id === this.m_userData?.getID()) this.refreshReadStatus();
  }
}
