import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';
import { InfoLeaguePerk } from './InfoLeaguePerk';

/** The yields of all places that the league holds. */
export class InfoLeaguePerks {
  /** Node -> yield. */
  readonly perks = new Dictionary<number, InfoLeaguePerk>();

  initFromObj(message: Maybe<Messages['LeaguePerks']>): void {
    if (!message) return Log.error('InfoLeaguePerks.initFromObj():null _obj');
    this.perks.clear();
    for (const each of message.perks ?? []) {
      const perk = new InfoLeaguePerk();
      perk.initFromObj(each);
      this.perks.set(perk.nodeID, perk);
    }
  }

  list(): InfoLeaguePerk[] {
    return [...this.perks.values];
  }
}
