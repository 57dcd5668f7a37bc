import { Manager } from 'g2/Manager';

/** Rewards of the first seven days. */
export class G2Day7Mgr extends Manager {
  canFetch(): boolean {
    return false;
  }
}
