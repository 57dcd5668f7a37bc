import type { Rec } from 'g2/define/records';
import { Manager } from './Manager';

/** Monster tides. */
export class G2MonsterTideMgr extends Manager {
  init(): void {}

  installInfo(_tides: Rec<'InfoMonsterTides'>): void {}
}
