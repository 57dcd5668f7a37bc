import { Manager } from 'g2/Manager';

/** Help texts. */
export class G2HelpMgr extends Manager {
  init(): void {}
}
