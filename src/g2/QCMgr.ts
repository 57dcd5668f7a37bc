import { Manager } from './Manager';

/** Sparring duels. */
export class G2QCMgr extends Manager {
  init(): void {}

  /** Shows the dialog of a duel again that is still open. */
  autoRecoverDialog(): void {}
}
