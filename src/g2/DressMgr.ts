import { Manager } from 'g2/Manager';

/** Clothes for looks: unlocked and worn. */
export class G2DressMgr extends Manager {
  init(): void {}
}
