import { Manager } from './Manager';

/** Talks that the server plays. */
export class G2TalkMgr extends Manager {
  init(): void {}
}
