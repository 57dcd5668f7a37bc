import { Manager } from 'g2/Manager';

/** Gift packs on sale. */
export class G2GiftpackMgr extends Manager {
  init(): void {}
}
