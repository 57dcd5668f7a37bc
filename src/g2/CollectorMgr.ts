import { Manager } from 'g2/Manager';

/** Rain collectors. */
export class G2CollectorMgr extends Manager {
  init(): void {}
}
