import { Manager } from './Manager';
import { G2ViewMgr } from './ViewMgr';

/** Help texts. */
export class G2HelpMgr extends Manager {
  showHelpDialog(helpID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.help.HelpDialog', helpID);
  }
}
