import { type Callback, call } from 'engine';
import type { Rec } from 'g2/define/records';
import { Manager } from './Manager';

/** Auto-play. */
export class G2NeiguaMgr extends Manager {
  init(): void {}

  isRunnig(): boolean {
    return false;
  }
  getRoleNeiguaInfo(): Rec<'InfoRoleNeigua'> | null {
    return null;
  }
  save(_neigua: Rec<'InfoRoleNeigua'> | null, complete: Callback = null): void {
    call(complete);
  }
}
