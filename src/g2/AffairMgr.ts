import { G2EventMgr } from './EventMgr';
import type { InfoAffair } from './info/InfoAffair';
import { Manager } from './Manager';

/** What happens to the player while exploring. */
export class G2AffairMgr extends Manager {
  init(): void {}

  /** Null: the role has met nothing. */
  showAffairView(affair: InfoAffair | null): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_AFFAIR_SHOW, [affair]);
  }
  /** Without an id: whatever is on show. */
  closeAffairView(_affairID: number | null = null): void {}
}
