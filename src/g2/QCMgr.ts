import { Manager } from 'g2/Manager';

/** Sparring duels. */
export class G2QCMgr extends Manager {
  init(): void {}
}
