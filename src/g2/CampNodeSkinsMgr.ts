import { Manager } from './Manager';

/** Looks of rooms. */
export class G2CampNodeSkinsMgr extends Manager {
  init(): void {}
}
