/*
 * Shows one ending as a row with its name, reward, door picture and fetch button. setUserData
 * takes the texts and reward from the config row and the status from the server's data, and
 * refreshStatus turns that status into the row's look. A click on the button is passed on as an
 * event with the ending's index, and the parent view does the request.
 */
import { Log } from 'g/common/Log';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { addRewardView, lightRow } from 'g2/view/activity/rewards';
import { MazeRewardItemViewUI } from 'ui/maze/MazeRewardItemViewUI';
import type { InfoRoleMaze } from './InfoRoleMaze';

const { MAZE_ENDING_STATUS_LOCKED, MAZE_ENDING_STATUS_WAIT_REWARD, MAZE_ENDING_STATUS_DONE } = Const;
const KNOWN: number[] = [MAZE_ENDING_STATUS_LOCKED, MAZE_ENDING_STATUS_WAIT_REWARD, MAZE_ENDING_STATUS_DONE];

interface Ending {
  /** The ending's place in the lists of the maze's row. */
  index: number;
  infoRoleMaze: InfoRoleMaze;
}

/** One ending. Its name is a riddle until it has been reached. */
export class MazeRewardItemView extends MazeRewardItemViewUI {
  static readonly EVENT_FETCH_BTN_CLICK = 'FETCH_BTN_CLICK';

  private readonly m_rewardView = addRewardView(this.ui_rewardPH);

  setUserData({ index, infoRoleMaze }: Ending): void {
    const row = G2DataMgr.inst().lookupMaze(infoRoleMaze.configID);
    if (!row)
      return Log.error(`MazeRewardItemView.setUserData():can't find maze config with id:${infoRoleMaze.configID}`);
    this.m_rewardView.displayProgram(new InfoRoleProgram(row.EndingRewards[index]));
    // The same index is used in the row's lists of rewards, variable names and both kinds of
    // display names, so these must stay aligned.
    const status = infoRoleMaze.endingStatus(row.EndingVariableNames[index]);
    const names = status === MAZE_ENDING_STATUS_LOCKED ? row.LockedRewardItemNames : row.EndingNames;
    this.ui_name.text = TEXT(names[index]);
    this.ui_fetchBtn.on('click', this, () => this.event(MazeRewardItemView.EVENT_FETCH_BTN_CLICK, index));
    this.refreshStatus(status);
  }
  private refreshStatus(status: number): void {
    // The status becomes part of the picture's file name below, so an unknown one is logged and
    // the row's look is left as it is.
    if (!KNOWN.includes(status)) return Log.error(`MazeRewardItemView.refreshStatus():invalid status:${status}`);
    const isDone = status === MAZE_ENDING_STATUS_DONE;
    lightRow(this, isDone, status !== MAZE_ENDING_STATUS_LOCKED);
    this.ui_door.skin = `ui/maze_door_${status}.png`;
    // A locked ending shows a disabled button, a waiting one an enabled button, and a finished one
    // none.
    this.ui_fetchBtn.visible = !isDone;
    this.ui_fetchBtn.disabled = status === MAZE_ENDING_STATUS_LOCKED;
  }
}
