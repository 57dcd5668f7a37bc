import { Manager } from './Manager';

/** The mailbox. */
export class G2MailMgr extends Manager {
  init(): void {}

  showMailDialog(): void {}
}
