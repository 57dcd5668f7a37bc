import { Manager } from 'g2/Manager';

/** Looks of furniture. */
export class G2FurnSkinMgr extends Manager {
  init(): void {}
}
