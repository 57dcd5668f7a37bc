import { Manager } from './Manager';

/** What happens to the player while exploring. */
export class G2AffairMgr extends Manager {
  init(): void {}
}
