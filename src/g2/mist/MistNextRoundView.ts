import { G2EventMgr } from 'g2/EventMgr';
import { MistNextRoundViewUI } from 'ui/mist/MistNextRoundViewUI';

/** Announces a new round. The fog opens once the player has tapped this away. */
export class MistNextRoundView extends MistNextRoundViewUI {
  constructor() {
    super();
    this.on('click', this, this.destroy);
    this.on('undisplay', this, () => G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MIST_NEXT_ROUND_VIEW_DESTROY));
  }
}
