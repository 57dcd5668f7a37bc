/*
 * Shows one row for each league in the array passed to setUserData and closes on either of its two
 * buttons. The dialog keeps no copy of the data, so showing other leagues takes another call.
 */
import { registerView } from 'engine';
import { fillList } from 'g/ui/fillList';
import type { InfoLeagueBrief } from 'g2/info/InfoLeagueBrief';
import { EnrollListDialogUI } from 'ui/tbattle/EnrollListDialogUI';
import { EnrollListItemUI } from 'ui/tbattle/EnrollListItemUI';

const ROWS = { gapY: 5 };

/** The leagues that have declared war on a place, as the server lists them. */
export class EnrollListDialog extends EnrollListDialogUI {
  constructor() {
    super();
    for (const button of [this.ui_closeBtn, this.ui_confirmBtn]) button.on('click', this, this.close);
  }
  setUserData(leagues: readonly InfoLeagueBrief[]): void {
    fillList(this.ui_listView, ROWS, leagues, ({ leagueName, lv, memberCount }) => {
      const row = new EnrollListItemUI();
      row.ui_name.text = leagueName;
      // The level is shown behind a fixed prefix that does not pass through TEXT: a league with lv
      // 7 reads "Lv.7".
      row.ui_lv.text = `Lv.${lv}`;
      row.ui_memberCount.text = String(memberCount);
      return row;
    });
  }
}
registerView('g2.view.tbattle.EnrollListDialog', EnrollListDialog);
