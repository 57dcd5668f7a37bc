import { Manager } from 'g2/Manager';

/** The month card and its daily reward. */
export class G2MonthCardMgr extends Manager {
  init(): void {}

  canFetch(): boolean {
    return false;
  }
}
