import { registerView } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoRoleMail } from 'g2/info/InfoRoleMail';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT_F } from 'g2/lang/LangMgr';
import { G2MailMgr } from 'g2/MailMgr';
import { G2Theme } from 'g2/Theme';
import { confirm } from 'g2/view/common/confirm';
import { RoleChangesView } from 'g2/view/common/RoleChangesView';
import { ROLE_CHANGES_SCHEME_REWARD } from 'g2/view/common/roleChangesSchemes';
import { MailDetailDialogUI } from 'ui/mail/MailDetailDialogUI';

type MailContent =
  { content: string; hasURI: false } | { content: string; hasURI: true; openURIName: string; openURI: string };

const LONGEST_LABEL = 12;

/** One mail with its attachments. */
export class MailDetailDialog extends MailDetailDialogUI {
  private m_userData: InfoRoleMail | null = null;
  private m_openURI = '';
  private readonly m_attachView = new RoleChangesView(700, ROLE_CHANGES_SCHEME_REWARD(5));

  constructor() {
    super();
    this.ui_itemList.addChild(this.m_attachView).pos(20, 8);
    G2Theme.initHtmlDivElement(this.ui_content);
    this.ui_closeBtn.on('click', this, this.onCloseBtnClick);
    this.ui_openURLBtn.on('click', this, () => this.onOpenURIBtnClick(this.m_openURI));
    this.ui_delBtn.on('click', this, this.onDelBtnClick);
    this.ui_fetchBtn.on('click', this, this.onFetchAttachBtnClick);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MAIL_DELETE, this.onEventMailDelete);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_MAIL_FETCH_STATUS_UPDATE, this.onEventMailFetchStatusUpdate);
  }
  setUserData(mail: InfoRoleMail): void {
    this.m_userData = mail;
    this.refreshView();
    this.refreshAttachView();
    this.refreshBtn();
  }
  getUserData(): InfoRoleMail | null {
    return this.m_userData;
  }

  /** Splits "text|label,address". Any other content with such signs is all text. */
  static parseContent(content: Maybe<string>): MailContent {
    const whole = content ?? '';
    const [text, link = '', ...more] = whole.split('|');
    const [openURIName, openURI, ...others] = link.split(',');
    if (openURI === undefined || more.length || others.length) return { content: whole, hasURI: false };
    return { content: text, hasURI: true, openURIName, openURI };
  }

  refreshView(): void {
    const mail = this.m_userData;
    if (!mail) return Log.error('MailDetailDialog.refreshView():null userData');
    this.ui_title.text = TEXT_F('@C_MAILDETAL_REFRESH', mail.getTitle());
    this.ui_from.text = TEXT_F('@C_MAILDETAL_REFRESH2', mail.getSenderName());
    this.ui_time.text = Base.formatTimestamp(mail.getCreateTime());
    const parsed = MailDetailDialog.parseContent(mail.getContent());
    this.ui_content.innerHTML = parsed.content;
    this.ui_openURLBtn.visible = parsed.hasURI;
    if (!parsed.hasURI) return;
    this.ui_openURLBtn.label = Base.cutString(parsed.openURIName, LONGEST_LABEL);
    this.m_openURI = parsed.openURI;
  }
  refreshAttachView(): void {
    const mail = this.m_userData;
    if (!mail) return;
    this.ui_attachView.visible = mail.hasAttach();
    this.ui_fetchedImg.visible = mail.hasAttach() && mail.getIsAttachFetch();
    if (!mail.hasAttach()) return;
    this.m_attachView.displayProgram(new InfoRoleProgram(mail.getAttach()), Const.ROLE_CHANGES_DISPLAY_MODE_REWARD);
    this.ui_itemList.height = this.m_attachView.height;
  }
  refreshBtn(): void {
    const canFetch = this.m_userData?.hasUnfetchedAttach() ?? false;
    this.ui_fetchBtn.visible = canFetch;
    this.ui_delBtn.visible = !canFetch;
  }

  /** The phone also opens links that aren't pages of the web. */
  onOpenURIBtnClick(uri: string): void {
    Common.openURI(uri);
  }
  onFetchAttachBtnClick(): void {
    if (this.m_userData) G2MailMgr.inst().fetchAttach(this.m_userData.getID());
  }
  onDelBtnClick(): void {
    const mail = this.m_userData;
    if (!mail) return;
    const remove = () => G2MailMgr.inst().deleteMail(mail.getID());
    if (mail.hasUnfetchedAttach()) confirm('@C_MAILDETAL_ONDEL2', remove, '@C_MAILDETAL_ONDEL');
    else remove();
  }
  onCloseBtnClick(): void {
    this.close();
  }

  onEventMailDelete(mail: InfoRoleMail): void {
    if (mail.getID() === this.m_userData?.getID()) this.close();
  }
  onEventMailFetchStatusUpdate(id: string): void {
    if (id !== this.m_userData?.getID()) return;
    this.refreshAttachView();
    this.refreshBtn();
  }
}
registerView('g2.view.mail.MailDetailDialog', MailDetailDialog);
