import { Manager } from 'g2/Manager';

/** What happens to the player while exploring. */
export class G2AffairMgr extends Manager {
  init(): void {}
}
