import { Manager } from 'g2/Manager';

/** Crafting. */
export class G2MakeMgr extends Manager {
  init(): void {}
}
