import { Manager } from 'g2/Manager';

/** Leaderboards. */
export class G2RankingListMgr extends Manager {
  init(): void {}
}
