import type { Rec } from 'g2/define/records';
import { Manager } from './Manager';

/** The bag. */
export class G2BagMgr extends Manager {
  init(): void {}

  queryItemInfo(_itemID: string): Rec<'InfoItem'> | null {
    return null;
  }
}
