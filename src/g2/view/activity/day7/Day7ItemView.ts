/*
 * Draws the card of one day from two sources: the day's table row gives the main item and the
 * name, and the day-7 manager tells whether the reward was claimed. setUserData keeps the day and
 * redraws, so refreshView can be called again later without arguments to pick up a new claim
 * status. The highlight set by setSelect is separate and touches only the background.
 */
import { Log } from 'g/common/Log';
import { G2Day7Mgr } from 'g2/activity/day7/Day7Mgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { ItemView } from 'g2/view/common/ItemView';
import { Day7ItemViewUI } from 'ui/activity/day7/Day7ItemViewUI';
import { textColor } from 'ui/textColor';

/** The card of one day, with its main reward. */
export class Day7ItemView extends Day7ItemViewUI {
  private m_userData: number | null = null;
  private readonly m_itemView = this.ui_itemPH.addChild(new ItemView(false, false));

  setUserData(day: number): void {
    this.m_userData = day;
    this.refreshView();
  }
  setSelect(isSelected: boolean): void {
    this.m_bg.skin = isSelected ? 'ui/p_118.png' : 'ui/p_120.png';
  }

  refreshView(): void {
    const day = this.m_userData;
    const row = day === null ? null : G2DataMgr.inst().lookupDay7(day);
    if (!row) return Log.error(`Day7ItemView.refreshView():can't find day7 config with id:${day}`);
    this.m_dayLabel.text = TEXT_F('@C_DAY7_REFRESH', day);
    // An unknown item ends the redraw here: the day label is already new, while icon, name and
    // claimed look stay as they were.
    if (!G2DataMgr.inst().lookupItem(row.MainItem)) {
      return Log.error(`Day7ItemView.refreshView():can't find item config with id:${row.MainItem}`);
    }
    this.m_itemView.setUserData(row.MainItem);
    this.m_nameLabel.text = TEXT(row.Name);
    const isFetched = G2Day7Mgr.inst().getFetchStatus(day) === Const.DAY7_FETCH_STATUS_FETECHED;
    this.m_fetchedImg.visible = isFetched;
    this.ui_itemPH.alpha = isFetched ? 0.42 : 1;
    this.m_dayLabel.color = this.m_nameLabel.color = isFetched ? textColor.off : textColor.title;
  }
}
