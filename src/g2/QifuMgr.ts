import { Manager } from 'g2/Manager';

/** Prayers. */
export class G2QifuMgr extends Manager {
  init(): void {}
}
