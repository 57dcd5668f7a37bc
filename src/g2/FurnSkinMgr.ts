import { Manager } from './Manager';

/** Looks of furniture. */
export class G2FurnSkinMgr extends Manager {
  init(): void {}
}
