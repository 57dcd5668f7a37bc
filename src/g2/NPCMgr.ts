import { Manager } from './Manager';

/** People of the world: who is seen, who likes the player. */
export class G2NPCMgr extends Manager {
  init(): void {}
}
