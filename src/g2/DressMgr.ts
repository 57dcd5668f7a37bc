import { Manager } from './Manager';

/** Clothes for looks: unlocked and worn. */
export class G2DressMgr extends Manager {
  init(): void {}
}
