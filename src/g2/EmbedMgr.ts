import { Manager } from 'g2/Manager';

/** Parts embedded into weapons. */
export class G2EmbedMgr extends Manager {
  init(): void {}
}
