import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import type { Messages } from 'g2/define/messages.gen';

/** One mail. Screens keep the record and read its present state. */
export class InfoRoleMail {
  private m_id = '';
  private m_title = '';
  /** Rich text, with or without a link: "text|label,address". */
  private m_content = '';
  private m_senderName = '';
  /** Program text of the attachments; "" for none. */
  private m_attach = '';
  private m_isRead = false;
  private m_isAttachFetch = false;
  private m_createTime = 0;
  /** 0 or less for a mail that stays. */
  expireSeconds = 0;

  initFromObj(message: Maybe<Messages['Mail']>): void {
    if (!message) return Log.error('InfoRoleMail:null _obj');
    this.m_id = message.id;
    this.m_title = message.title;
    this.m_content = message.content;
    this.m_senderName = message.senderName;
    this.m_attach = message.attach;
    this.m_isRead = message.isRead;
    this.m_isAttachFetch = message.isAttachFetch;
    this.m_createTime = message.createTime;
    this.expireSeconds = message.expireSeconds;
  }

  getID(): string {
    return this.m_id;
  }
  getTitle(): string {
    return this.m_title;
  }
  getContent(): string {
    return this.m_content;
  }
  getSenderName(): string {
    return this.m_senderName;
  }
  getAttach(): string {
    return this.m_attach;
  }
  getCreateTime(): number {
    return this.m_createTime;
  }
  getIsRead(): boolean {
    return this.m_isRead;
  }
  setIsRead(isRead: boolean): void {
    this.m_isRead = isRead;
  }
  getIsAttachFetch(): boolean {
    return this.m_isAttachFetch;
  }
  setIsAttachFetch(isFetched: boolean): void {
    this.m_isAttachFetch = isFetched;
  }

  hasAttach(): boolean {
    return !!this.m_attach;
  }
  hasUnfetchedAttach(): boolean {
    return this.hasAttach() && !this.m_isAttachFetch;
  }
  /** -1 for a mail that stays. One that has expired is at 0 until the server deletes it. */
  getRemainExpireSeconds(): number {
    return Common.getRemainSeconds(this.m_createTime, this.expireSeconds);
  }
}
