/*
 * Loads the maze as soon as it is created and lists its endings, with a count of the documents
 * found. Fetching a reward leads back to load, so the rows are rebuilt from the server's new
 * answer.
 */
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { MazeRewardViewUI } from 'ui/maze/MazeRewardViewUI';
import type { InfoRoleMaze } from './InfoRoleMaze';
import { G2MazeMgr } from './MazeMgr';
import { MazeRewardItemView } from './MazeRewardItemView';

/** The endings of the maze with their rewards. */
export class MazeRewardView extends MazeRewardViewUI {
  private m_roleMaze: InfoRoleMaze | null = null;

  constructor() {
    super();
    // m_roleMaze is read at the click, so the dialog gets the latest answer, or null before the
    // first one.
    this.ui_viewBtn.on('click', this, () => G2MazeMgr.inst().showMazeDocumentDialog(this.m_roleMaze));
    this.load();
  }
  private load(): void {
    G2MazeMgr.inst().rpcLoad(maze => {
      this.m_roleMaze = maze;
      this.refreshView(maze);
    });
  }
  private refreshView(maze: InfoRoleMaze): void {
    const row = G2DataMgr.inst().lookupMaze(maze.configID);
    if (!row) Log.error(`MazeRewardView.refreshView():can't find maze config with id:${maze.configID}`);
    else this.ui_unlockLabel.text = `${maze.unlockDocumentIds.size()}/${row.DocumentIds.length}`;
    // Without a config row the list is filled with no items, and the count label keeps its text.
    // Only the index is needed, as each item looks up its own name.
    fillList(this.ui_listView, { gapY: 6 }, row?.EndingNames ?? [], (_name, index) => {
      const item = new MazeRewardItemView();
      item.on(MazeRewardItemView.EVENT_FETCH_BTN_CLICK, this, this.fetch);
      item.setUserData({ index, infoRoleMaze: maze });
      return item;
    });
  }
  private fetch(index: number): void {
    G2MazeMgr.inst().rpcFetchReward(index, () => this.load());
  }
}
