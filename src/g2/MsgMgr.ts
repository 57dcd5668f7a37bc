import { type Callback, call, type Sprite } from 'engine';
import { Manager } from './Manager';

/** Chat. */
export class G2MsgMgr extends Manager {
  init(): void {}

  /** Fetches what was said before the player came. */
  loadCache(complete: Callback): void {
    call(complete);
  }
  /** The chat strip goes to the page that is on show. */
  showMainView(_parent: Sprite, _y: number): void {}
  /** Opens the chat with a line to that player begun. */
  showWisper(_roleName: string): void {}
  /** A line from the game itself, as rich text. */
  pushSystemMsg(_html: string | null): void {}
}
