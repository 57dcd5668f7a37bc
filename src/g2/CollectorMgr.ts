import { Manager } from './Manager';

/** Rain collectors. */
export class G2CollectorMgr extends Manager {
  init(): void {}
}
