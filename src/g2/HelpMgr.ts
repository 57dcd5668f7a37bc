import { Manager } from './Manager';

/** Help texts. */
export class G2HelpMgr extends Manager {
  init(): void {}
}
