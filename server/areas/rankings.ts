// The leaderboard of the leagues' trial.
import { RANKING_LIST_TYPE_PATA } from 'g2/define/constants';
import type { Area } from '../area';
import { brief } from '../brief';
import { need } from '../world';
import { bestRuns, worthOf } from './leagueTrial';

/** The id of the board in the table. */
const TRIAL = 1;
const PLACES = 20;

export const rankings: Area = {
  requests: {
    NET_RPC_RANKINGLIST({ world }, { rankingListID }) {
      need(rankingListID === TRIAL);
      const list = bestRuns(world).map(({ role, run }) => ({
        sortNum: worthOf(run),
        userDataPATA: { roleInfo: brief(role) },
      }));
      list.sort((a, b) => b.sortNum - a.sortNum);
      return { rankingList: { type: RANKING_LIST_TYPE_PATA, list: list.slice(0, PLACES) } };
    },
  },
};
