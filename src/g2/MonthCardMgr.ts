import { Manager } from './Manager';

/** The month card and its daily reward. */
export class G2MonthCardMgr extends Manager {
  init(): void {}

  canFetch(): boolean {
    return false;
  }
}
