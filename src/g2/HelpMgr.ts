import { createView } from 'engine';
import { Manager } from './Manager';
import { G2ViewMgr } from './ViewMgr';

/** Help texts. */
export class G2HelpMgr extends Manager {
  showHelpDialog(helpID: number): void {
    const dialog = createView('g2.view.help.HelpDialog');
    dialog.setUserData(helpID);
    G2ViewMgr.inst().showDialog(dialog);
  }
}
