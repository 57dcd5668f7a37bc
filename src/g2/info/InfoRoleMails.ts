/*
 * Keeps the role's mails by id, built from the server's list and then changed one at a time. The
 * getters hand out the stored records themselves, so a mail marked as read through one of them no
 * longer counts in `hasUneadMail`.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleMail } from './InfoRoleMail';

/** The mailbox. */
export class InfoRoleMails {
  private readonly m_mails = new Dictionary<string, InfoRoleMail>();

  initFromObj(messages: Maybe<readonly Messages['Mail'][]>): void {
    // Cleared before the null check: a null list is logged, but also empties the mailbox.
    this.m_mails.clear();
    if (!messages) return Log.error('InfoRoleMails:null _obj');
    for (const message of messages) {
      const mail = new InfoRoleMail();
      mail.initFromObj(message);
      this.addMail(mail);
    }
  }

  addMail(mail: Maybe<InfoRoleMail>): void {
    if (!mail) return Log.error('InfoRoleMails:null _roleMailInfo.');
    this.m_mails.set(mail.getID(), mail);
  }
  getMail(id: string): InfoRoleMail | null {
    return this.m_mails.get(id) ?? null;
  }
  /**
   * Returns the removed mail so that callers can still use it, or null for an unknown id.
   */
  deleteMail(id: string): InfoRoleMail | null {
    const mail = this.getMail(id);
    this.m_mails.remove(id);
    return mail;
  }

  /** The live list: callers that need another order take a copy. */
  getMailList(): readonly InfoRoleMail[] {
    return this.m_mails.values;
  }
  copyMailList(): InfoRoleMail[] {
    return [...this.m_mails.values];
  }
  hasUneadMail(): boolean {
    return this.m_mails.values.some(mail => !mail.getIsRead());
  }
}
