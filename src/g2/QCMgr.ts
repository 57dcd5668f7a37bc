import type { Callback } from 'engine';
import { Manager } from './Manager';

/** Sparring duels. */
export class G2QCMgr extends Manager {
  init(): void {}

  request(_roleID: string, _complete: Callback = null): void {}
  /** Shows the dialog of a duel again that is still open. */
  autoRecoverDialog(): void {}
}
