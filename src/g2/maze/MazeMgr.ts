/*
 * Opens the maze screens and carries their two requests to the server.
 */
import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import { Manager } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { InfoRoleMaze } from './InfoRoleMaze';

/** The maze of a festival. Nothing is kept here: screens load it. */
export class G2MazeMgr extends Manager {
  showMazeDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.maze.MazeDialog'));
  }
  showMazeDocumentDialog(mazeInfo: InfoRoleMaze | null): void {
    const dialog = createView('g2.maze.MazeDocumentDialog');
    // The dialog gets its data before it is shown, so its tabs are already built when it appears.
    dialog.setUserData(mazeInfo);
    G2ViewMgr.inst().showDialog(dialog);
  }

  /**
   * An answer without a maze is logged and complete is not called, so the caller keeps what it
   * had.
   */
  rpcLoad(complete: ((maze: InfoRoleMaze) => unknown) | null): void {
    this.ask(G2NetMgr.NET_RPC_MAZE_LOAD, null, ({ roleMaze }) => {
      if (!roleMaze) return Log.error('MazeMgr.rpcLoad null roleMazeObj.');
      const maze = new InfoRoleMaze();
      maze.initFromObj(roleMaze);
      call(complete, maze);
    });
  }
  /**
   * complete gets no data, so a caller that shows statuses has to load the maze again.
   */
  rpcFetchReward(endingIndex: number, complete: Callback): void {
    this.ask(G2NetMgr.NET_RPC_MAZE_FETCH_REWARD, { endingIndex }, () => call(complete));
  }
}
