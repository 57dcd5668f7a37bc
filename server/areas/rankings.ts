// Leaderboards, from before the player came: the levels of the strangers tell how they did.
import { RANKING_LIST_TYPE_FBJS, RANKING_LIST_TYPE_PATA } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import { brief } from '../brief';
import type { Sent } from '../gateway';
import type { Role } from '../role';
import { strangersOf } from '../strangers';
import { need, type World } from '../world';
import { knowledgeOf } from './knowledge';

type Board = (world: World) => Sent<Messages['RankingList']>;

const levelOf = (role: Role) => Math.max(1, ...[...knowledgeOf(role).values()].map(({ lv }) => lv));

/** Who went with whom, by their places among the strangers. */
const TEAMS = [
  [3, 7, 1, 5, 0],
  [5, 6],
  [1, 0, 4],
  [7, 3],
  [2, 0],
];

/** Teams, the fastest first. One of beginners takes about so many seconds. */
const race =
  (seconds: number): Board =>
  world => {
    const strangers = strangersOf(world);
    const teams = TEAMS.map(team => team.map(i => strangers[i]));
    const timeOf = (team: Role[]) =>
      Math.round((seconds * 40) / (40 + team.reduce((sum, role) => sum + levelOf(role), 0)));
    const list = teams.map(team => ({ sortNum: timeOf(team), userDataFBJS: { teamMembers: team.map(brief) } }));
    return { type: RANKING_LIST_TYPE_FBJS, list: list.sort((a, b) => a.sortNum - b.sortNum) };
  };

/** Climbers, the highest first. Each level is worth so many waves. */
const climb =
  (waves: number): Board =>
  world => {
    const scoreOf = (role: Role) => {
      const wave = Math.ceil(levelOf(role) * waves);
      return wave * 10000 + 1000 - (20 + wave * 9);
    };
    const list = strangersOf(world).map(role => ({
      sortNum: scoreOf(role),
      userDataPATA: { roleInfo: brief(role) },
    }));
    return { type: RANKING_LIST_TYPE_PATA, list: list.sort((a, b) => b.sortNum - a.sortNum) };
  };

/** By their ids in the table. */
const BOARDS = new Map<number, Board>([
  [1, race(420)],
  [2, race(260)],
  [3, climb(1.5)],
  [4, climb(0.7)],
]);

export const rankings: Area = {
  requests: {
    NET_RPC_RANKINGLIST({ world }, { rankingListID }) {
      const board = BOARDS.get(rankingListID);
      need(board);
      return { rankingList: board(world) };
    },
  },
};
