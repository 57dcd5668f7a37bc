import { Manager } from 'g2/Manager';

/** Looks of rooms. */
export class G2CampNodeSkinsMgr extends Manager {
  init(): void {}
}
