import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { InfoRankingList } from 'g2/info/InfoRankingList';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** The subject of a dialog of leaderboards. */
export interface RankListAbout {
  title: string;
  /** Board ids in the order of the tabs. */
  rankList: readonly number[];
}

/** Leaderboards. The servers keep them; each look fetches them anew. */
export class G2RankingListMgr extends Manager {
  init(): void {}

  showRankListDialog(about: RankListAbout): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.ranklist.RankingListDialog', about);
  }
  /** The callback gets the record, and only after a success. */
  load(rankingListID: Maybe<number>, complete: Callback = null): void {
    if (rankingListID == null) return Log.error('RankingListMgr.load():null _rankingListID.');
    this.ask(G2NetMgr.NET_RPC_RANKINGLIST, { rankingListID }, ({ rankingList }) => {
      const info = new InfoRankingList();
      info.initFromObj(rankingList);
      call(complete, info);
    });
  }
}
