import { Manager } from './Manager';

/** Furniture in the room where the player is. */
export class G2FurnMgr extends Manager {
  init(): void {}
}
