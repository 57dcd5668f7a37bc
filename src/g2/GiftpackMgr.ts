import { Manager } from './Manager';

/** Gift packs on sale. */
export class G2GiftpackMgr extends Manager {
  init(): void {}
}
