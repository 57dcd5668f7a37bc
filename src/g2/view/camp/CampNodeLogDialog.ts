import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import type { InfoCampNodeLog } from 'g2/info/InfoCampNodeLog';
import { CampNodeLogDialogUI } from 'ui/camp/CampNodeLogDialogUI';
import { CampNodeLogItemView } from './CampNodeLogItemView';

const LINES = { gapY: 10 };

/** Events in a room up to the moment when they were asked for, the latest on top. */
export class CampNodeLogDialog extends CampNodeLogDialogUI {
  constructor() {
    super();
    this.ui_closeBtn.on('click', this, this.close);
    this.ui_closeBtn1.on('click', this, this.close);
  }

  /** The lines come oldest first. */
  setUserData(lines: readonly InfoCampNodeLog[]): void {
    fillList(this.ui_listView, LINES, [...lines].reverse(), line => {
      const view = new CampNodeLogItemView();
      view.setUserData(line);
      return view;
    });
  }
}
registerView('g2.view.camp.CampNodeLogDialog', CampNodeLogDialog);
