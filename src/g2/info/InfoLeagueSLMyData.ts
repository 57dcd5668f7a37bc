import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** How the role and its league stand in the weekly trial. */
export class InfoLeagueSLMyData {
  /** Of the league, this week; 0: it has none. */
  rank = 0;
  /** Of the league. */
  slWeekScore = 0;
  /** How often the role has tried this week. */
  slWeekCount = 0;
  slMyScore = 0;
  /** Last week's. */
  prevRank = 0;
  /** Of last week's reward: `LEAGUE_SL_REWARD_STATUS_...`. */
  rewardStatus: number = Const.LEAGUE_SL_REWARD_STATUS_NONE;

  initFromOBJ(message: Maybe<Messages['LeagueSLMyData']>): void {
    if (!message) return Log.error('InfoLeagueSLMyData.initFromOBJ():null _obj');
    this.rank = message.rank;
    this.slWeekScore = message.slWeekScore;
    this.slWeekCount = message.slWeekCount;
    this.slMyScore = message.slMyScore;
    this.prevRank = message.prevRank;
    this.rewardStatus = message.rewardStatus;
  }
}
