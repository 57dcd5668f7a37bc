import { Manager } from 'g2/Manager';

/** Furniture in the room where the player is. */
export class G2FurnMgr extends Manager {
  init(): void {}
}
