import { Manager } from './Manager';

/** Reports against other players. */
export class G2JubaoMgr extends Manager {
  init(): void {}
}
