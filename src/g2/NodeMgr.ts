import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';

/** The node where the role is, and travelling to others. */
export class G2NodeMgr extends Manager {
  init(): void {}

  /** Ends a journey: the role arrives, and its node is loaded. */
  enter(): void {
    this.netNodeLoad();
  }
  netNodeLoad(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ENTER_NODE);
  }
}
