import type { Maybe } from 'g/common/Maybe';
import type { InfoRoleBrief } from './info/InfoRoleBrief';
import { Manager } from './Manager';

/** Reports against other players. */
export class G2JubaoMgr extends Manager {
  init(): void {}

  showJubaoDialog(_role: Maybe<InfoRoleBrief>): void {}
}
