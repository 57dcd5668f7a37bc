import { type Callback, call } from 'engine';
import { Manager } from './Manager';

/** Chat. */
export class G2MsgMgr extends Manager {
  init(): void {}

  /** Fetches what was said before the player came. */
  loadCache(complete: Callback): void {
    call(complete);
  }
  /** A line from the game itself, as rich text. */
  pushSystemMsg(_html: string | null): void {}
}
