/*
 * On each display, asks the day-7 manager for its info and, in the callback, rebuilds the cards
 * and selects one. The map of cards by day is shared by filling, selecting and claiming, and the
 * selected day decides what the lower part shows. Cards must exist before a selection, because
 * select refuses a day without a card.
 */
import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { G2Day7Mgr } from 'g2/activity/day7/Day7Mgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { G2Theme } from 'g2/Theme';
import { addRewardView } from 'g2/view/activity/rewards';
import { Day7ViewUI } from 'ui/activity/day7/Day7ViewUI';
import { Day7ItemView } from './Day7ItemView';

/**
 * Four cards and three gaps take 4 * 155 + 3 * 9 = 647 across, within the minimum width of 667;
 * two rows take 2 * 233 + 17 = 483, within the minimum height of 493.
 */
const CARDS = { width: 155, height: 233, columns: 4, gapX: 9, gapY: 17, minWidth: 667, minHeight: 493 };

/** Rewards for coming back: a card for each day, and below them all rewards of the chosen one. */
export class Day7View extends Day7ViewUI {
  /** Day -> card. */
  private readonly m_itemViews = new Dictionary<number, Day7ItemView>();
  private readonly m_rewardView = addRewardView(this.m_rewardPH);
  private m_selectedDay: number | null = null;

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_desHtml);
    this.m_desHtml.style.fontSize = 24;
    this.m_fetchBtn.on('click', this, this.onFetchBtnClick);
    this.on('display', this, this.onEnter);
  }
  private onEnter(): void {
    G2Day7Mgr.inst().reqInfo(() => {
      this.refreshListView();
      this.autoSelect();
    });
  }

  refreshListView(): void {
    this.ui_prize.visible = true;
    // The map is emptied first, so that a day no longer listed can't be selected through its old
    // card.
    this.m_itemViews.clear();
    fillList(this.m_listView, CARDS, G2DataMgr.inst().getDay7IdList(), day => {
      const card = new Day7ItemView();
      card.setUserData(day);
      card.on('click', this, this.select, [day]);
      this.m_itemViews.set(day, card);
      return card;
    });
  }
  /** Selects the next day to come, even before its turn. */
  autoSelect(): void {
    const info = G2ActivityMgr.inst().getRoleActivityInfo();
    // If the latest claimed day is 2, this picks day 3; once the last day is claimed, the minimum
    // keeps the choice on that day instead of one past the end. Without activity info nothing is
    // selected.
    if (info) this.select(Math.min(info.day7LatestFetchDay + 1, G2DataMgr.inst().getMaxDay7()));
  }
  select(day: number): void {
    if (!this.m_itemViews.get(day)) return Log.error(`Day7View.select():can't find item view of day:${day}`);
    // Keys and values are read in parallel, so index i must mean the same day in both.
    for (const [i, card] of this.m_itemViews.values.entries()) card.setSelect(this.m_itemViews.keys[i] === day);
    this.m_selectedDay = day;
    this.refreshSelectedView();
  }

  refreshSelectedView(): void {
    const day = this.m_selectedDay;
    const row = day === null ? null : G2DataMgr.inst().lookupDay7(day);
    if (!row) return Log.error(`Day7View.refreshSelectedView():can't find day7 config with id:${day}`);
    this.m_desHtml.innerHTML = TEXT(row.Des);
    this.m_rewardView.displayProgram(new InfoRoleProgram(row.Update));
    const status = G2Day7Mgr.inst().getFetchStatus(day);
    // A status other than these two hides both the button and the label.
    this.m_fetchBtn.visible = status === Const.DAY7_FETCH_STATUS_OK;
    this.m_fetchedLabel.visible = status === Const.DAY7_FETCH_STATUS_FETECHED;
  }

  onFetchBtnClick(): void {
    G2Day7Mgr.inst().fetch(() => {
      for (const card of this.m_itemViews.values) card.refreshView(); // the player may have chosen another day by now
      this.refreshSelectedView();
    });
  }
}
