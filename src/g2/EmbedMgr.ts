import { Manager } from './Manager';

/** Parts embedded into weapons. */
export class G2EmbedMgr extends Manager {
  init(): void {}
}
