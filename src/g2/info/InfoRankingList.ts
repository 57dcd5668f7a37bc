import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoRoleBrief } from './InfoRoleBrief';

const briefOf = (message: Messages['RoleBrief']): InfoRoleBrief => {
  const brief = new InfoRoleBrief();
  brief.initFromObj(message);
  return brief;
};

/** A team that has finished a dungeon. Its number is the seconds that it took. */
export class InfoRankingUserData_FBJS {
  teamMembers: InfoRoleBrief[] = [];

  initFromObj(message: Maybe<Messages['RankingUserDataFBJS']>): void {
    this.teamMembers = (message?.teamMembers ?? []).map(briefOf);
  }
}

/** A role that has climbed a tower. */
export class InfoRankingUserData_PATA {
  roleInfo: InfoRoleBrief | null = null;

  initFromObj(message: Maybe<Messages['RankingUserDataPATA']>): void {
    if (!message) return Log.error('InfoRankingUserData_PATA:initFromObj():null _obj.');
    if (message.roleInfo) this.roleInfo = briefOf(message.roleInfo);
  }
  /** One number ranks both: more waves come first, then the shorter fight. */
  static getWaveAndTimeFromSortNum(sortNum: number): { wave: number; time: number } {
    return { wave: Math.floor(sortNum / 10000), time: 1000 - (sortNum % 10000) };
  }
}

type UserData = InfoRankingUserData_FBJS | InfoRankingUserData_PATA;

/** One place of a leaderboard. */
export class InfoRankingData<Data = UserData> {
  constructor(
    readonly sortNum: number,
    readonly userData: Data,
  ) {}
}

/** The content of one row of a leaderboard. */
export interface RankedPlace<Data = UserData> {
  /** From 1 on. */
  rank: number;
  data: InfoRankingData<Data>;
}

/** A leaderboard; its first entry has the first place. */
export class InfoRankingList {
  type = 0;
  list: InfoRankingData[] = [];

  initFromObj(message: Maybe<Messages['RankingList']>): void {
    if (!message) return Log.error('InfoRankingList.initFromObj():null _obj');
    this.type = message.type;
    this.list = (message.list ?? []).flatMap(entry => {
      const userData = InfoRankingList.createRankingUserData(message.type, entry);
      return userData ? new InfoRankingData(entry.sortNum, userData) : [];
    });
  }
  /** Null for a kind that this client doesn't know. */
  static createRankingUserData(type: number, entry: Messages['RankingData']): UserData | null {
    if (type === Const.RANKING_LIST_TYPE_FBJS) {
      const team = new InfoRankingUserData_FBJS();
      team.initFromObj(entry.userDataFBJS);
      return team;
    }
    if (type === Const.RANKING_LIST_TYPE_PATA) {
      const climber = new InfoRankingUserData_PATA();
      climber.initFromObj(entry.userDataPATA);
      return climber;
    }
    Log.error(`InfoRankingList.createRankingUserData():invalid _type:${type}`);
    return null;
  }
}
