/*
 * Fills a scrolling list with the buffs of the category held as user data, or shows a text when
 * there are none.
 */
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { MistBuffListViewUI } from 'ui/mist/MistBuffListViewUI';
import { MistBuffListItemView } from './MistBuffListItemView';
import { G2MistMgr } from './MistMgr';
import { ofID } from './ofID';

/** The role's buffs of one category, as of the time when it was chosen. */
export class MistBuffListView extends ofID(MistBuffListViewUI) {
  refreshView(): void {
    // Compared with null rather than tested for truth, so that a category numbered 0 is accepted.
    if (this.m_userData === null) return Log.error('MistBuffListView.refreshView: null userData');
    const ids = G2MistMgr.inst().getBuffsWithCategory(this.m_userData);
    this.ui_noneText.visible = !ids.length;
    fillList(this.ui_listView, { left: 18, top: 20, right: 20, gapY: 10, width: 588, height: 130 }, ids, id => {
      const item = new MistBuffListItemView();
      item.userData = id;
      return item;
    });
    // The panel may still be scrolled down from the category shown before.
    this.ui_listPanel.scrollTo(0, 0);
  }
}
