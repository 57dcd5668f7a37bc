import { G2EventMgr } from 'g2/EventMgr';
import { Manager } from 'g2/Manager';

/** Expeditions into the mist. */
export class G2MistMgr extends Manager {
  init(): void {}

  showMistMainView(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_SHOW_MAIN_VIEW);
  }
  hideMistMainView(): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_HIDE_MAIN_VIEW);
  }
}
