import { Manager } from 'g2/Manager';

/** Talks that the server plays. */
export class G2TalkMgr extends Manager {
  init(): void {}
}
