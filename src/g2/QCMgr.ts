import { Manager } from './Manager';

/** Sparring duels. */
export class G2QCMgr extends Manager {
  init(): void {}
}
