import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

/** The scores of the role and its league in the weekly trial. */
export class InfoLeagueSLMyData {
  /** The league's rank this week; 0 for none. */
  rank = 0;
  /** The league's score. */
  slWeekScore = 0;
  /** The role's attempts this week. */
  slWeekCount = 0;
  slMyScore = 0;
  /** Last week's rank. */
  prevRank = 0;
  /** The status of last week's reward: `LEAGUE_SL_REWARD_STATUS_...`. */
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
