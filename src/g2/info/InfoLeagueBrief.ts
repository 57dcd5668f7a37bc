import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** A league as lists show it. */
export class InfoLeagueBrief {
  leagueID = '';
  lv = 0;
  leagueName = '';
  chairmanName = '';
  memberCount = 0;

  initFromObj(message: Maybe<Messages['LeagueBrief']>): void {
    if (!message) return Log.error('InfoLeagueBrief.initFromObj():null _obj');
    this.leagueID = message.leagueID;
    this.lv = message.lv;
    this.leagueName = message.leagueName;
    this.chairmanName = message.chairmanName;
    this.memberCount = message.memberCount;
  }
}
