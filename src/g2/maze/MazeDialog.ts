import { registerView } from 'engine';
import { showPages } from 'g2/view/activity/festivalTabs';
import { MazeDialogUI } from 'ui/maze/MazeDialogUI';
import { MazeInfoView } from './MazeInfoView';
import { MazeRewardView } from './MazeRewardView';

/** The maze in a dialog of its own. During a festival its rewards are one of the festival's pages. */
export class MazeDialog extends MazeDialogUI {
  constructor() {
    super();
    showPages(this, [
      ['探查研究所', new MazeRewardView()],
      ['活动规则', new MazeInfoView()],
    ]);
  }
}
registerView('g2.maze.MazeDialog', MazeDialog);
