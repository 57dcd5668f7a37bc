import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import type { Messages } from 'g2/define/messages.gen';

/** One league's place in this week's trial. */
export class InfoLeagueSLRecord {
  leagueID = '';
  leagueName = '';
  slWeekScore = 0;

  initFromOBJ(message: Maybe<Messages['LeagueSLRecord']>): void {
    if (!message) return Log.error('InfoLeagueSLRecord.initFromOBJ():null _obj');
    this.leagueID = message.leagueID;
    this.leagueName = message.leagueName;
    this.slWeekScore = message.slWeekScore;
  }

  toString(): string {
    return `联盟ID:${this.leagueID} 联盟名:${this.leagueName} 分数:${this.slWeekScore}`;
  }
}
