import { Manager } from './Manager';

/** Leaderboards. */
export class G2RankingListMgr extends Manager {
  init(): void {}
}
