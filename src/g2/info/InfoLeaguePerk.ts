import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** The daily yield of one place that the league holds. */
export class InfoLeaguePerk {
  nodeID = 0;
  /** Whether the role has had its share of today. */
  fetched = false;

  initFromObj(message: Maybe<Messages['LeaguePerk']>): void {
    if (!message) return Log.error('InfoLeaguePerk.initFromObj():null _obj');
    this.nodeID = message.nodeID;
    this.fetched = message.fetched;
  }
}
