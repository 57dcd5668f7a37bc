import { Manager } from './Manager';

/** The camp where the player comes back to life, and the way there. */
export class G2HomeMgr extends Manager {
  init(): void {}
}
