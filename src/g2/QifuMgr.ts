import { Manager } from './Manager';

/** Prayers. */
export class G2QifuMgr extends Manager {
  init(): void {}
}
