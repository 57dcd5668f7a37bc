import { Manager } from './Manager';

/** Crafting. */
export class G2MakeMgr extends Manager {
  init(): void {}
}
