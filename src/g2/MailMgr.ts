import { Manager } from 'g2/Manager';

/** The mailbox. */
export class G2MailMgr extends Manager {
  init(): void {}

  showMailDialog(): void {}
}
