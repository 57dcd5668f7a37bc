import { createView } from 'engine';
import { Log } from 'g/common/Log';
import type { Reply } from './define/commands';
import { G2EventMgr } from './EventMgr';
import { InfoRoleMail } from './info/InfoRoleMail';
import type { InfoRoleMails } from './info/InfoRoleMails';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** Requests without the overlay: the player goes on reading until the answer comes. */
const MEANWHILE = { overlay: false };

/** The mailbox. The server's pushes change it, except after fetching all attachments at once. */
export class G2MailMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_MAIL_CREATE, this.netpushMailCreate);
    this.onPush(G2NetMgr.NET_PUSH_MAIL_DELETE, this.netpushMailDelete);
    this.onPush(G2NetMgr.NET_PUSH_MAIL_FETCH_STATUS_UPDATE, this.netpushMailFetchStatusUpdate);
    this.onPush(G2NetMgr.NET_PUSH_MAIL_READ_STATUS_UPDATE, this.netpushMailReadStatusUpdate);
  }

  showMailDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.mail.MailDialog'));
  }
  /** The mail counts as read at once here; its marks follow when the server has taken note. */
  showMailDetail(mail: InfoRoleMail): void {
    if (!mail.getIsRead()) {
      this.setReadStatus(mail.getID());
      mail.setIsRead(true);
    }
    G2ViewMgr.inst().showDialogAbout('g2.view.mail.MailDetailDialog', mail, true);
  }

  setReadStatus(id: string): void {
    this.ask(G2NetMgr.NET_RPC_MAIL_SET_READ_STATUS, { id }, null, MEANWHILE);
  }
  fetchAttach(id: string): void {
    this.ask(G2NetMgr.NET_RPC_MAIL_FETCH_ATTACH, { id }, null, MEANWHILE);
  }
  deleteMail(id: string): void {
    this.ask(G2NetMgr.NET_RPC_MAIL_DELETE, { id }, () => G2ViewMgr.inst().tip('删除邮件成功'), MEANWHILE);
  }
  /** Deletes all mails without attachments. */
  batchDel(): void {
    this.ask(G2NetMgr.NET_RPC_MAIL_BATCH_DEL, null, null, MEANWHILE);
  }
  batchFetch(): void {
    this.ask(G2NetMgr.NET_RPC_MAIL_BATCH_FETCH, null, ({ mailIds }) => this.markFetched(mailIds), MEANWHILE);
  }
  /**
   * Marks mails whose attachments were fetched: for these the server sends no pushes. After one that is missing here
   * the rest waits for the next login.
   */
  private markFetched(ids: readonly string[]): void {
    const hub = G2EventMgr.inst();
    for (const id of ids) {
      const mail = this.findMail(id, 'MailMgr.batchFetch():');
      if (!mail) return;
      mail.setIsAttachFetch(true);
      mail.setIsRead(true);
      hub.event(G2EventMgr.EVENT_ID_MAIL_READ_STATUS_UPDATE, [id, true]);
      hub.event(G2EventMgr.EVENT_ID_MAIL_FETCH_STATUS_UPDATE, [id, true]);
    }
  }

  private get mails(): InfoRoleMails | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.getRoleMailsInfo() ?? null;
  }
  private findMail(id: string, asker: string): InfoRoleMail | null {
    const { mails } = this;
    const mail = mails?.getMail(id) ?? null;
    if (!mail) Log.error(asker + (mails ? `can't find role mail info with id:${id}` : 'null roleMailsInfo.'));
    return mail;
  }

  private netpushMailCreate({ mail: message }: Reply<typeof G2NetMgr.NET_PUSH_MAIL_CREATE>): void {
    if (!message) return Log.error('G2MailMgr:null mail');
    const mail = new InfoRoleMail();
    mail.initFromObj(message);
    this.mails?.addMail(mail);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MAIL_CREATE, [mail]);
  }
  private netpushMailDelete({ id, reason }: Reply<typeof G2NetMgr.NET_PUSH_MAIL_DELETE>): void {
    const mail = this.mails?.deleteMail(id);
    if (mail) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MAIL_DELETE, [mail, reason]);
  }
  private netpushMailFetchStatusUpdate(push: Reply<typeof G2NetMgr.NET_PUSH_MAIL_FETCH_STATUS_UPDATE>): void {
    const mail = this.findMail(push.id, 'G2MailMgr:');
    if (!mail) return;
    mail.setIsAttachFetch(push.isAttachFetch);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MAIL_FETCH_STATUS_UPDATE, [push.id, push.isAttachFetch]);
  }
  private netpushMailReadStatusUpdate(push: Reply<typeof G2NetMgr.NET_PUSH_MAIL_READ_STATUS_UPDATE>): void {
    const mail = this.findMail(push.id, 'G2MailMgr:');
    if (!mail) return;
    mail.setIsRead(push.isRead);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MAIL_READ_STATUS_UPDATE, [push.id, push.isRead]);
  }
}
