import { Manager } from 'g2/Manager';

/** Reports against other players. */
export class G2JubaoMgr extends Manager {
  init(): void {}
}
