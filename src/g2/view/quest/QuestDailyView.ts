import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import { fillList } from 'g/ui/fillList';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { G2Theme } from 'g2/Theme';
import { ItemView } from 'g2/view/common/ItemView';
import { QuestDailyViewUI } from 'ui/quest/QuestDailyViewUI';
import { QuestActivityRewardBoxView } from './QuestActivityRewardBoxView';
import { QuestDailyItemView } from './QuestDailyItemView';

const ROWS = { gapY: 10 };

/** The quests of the day, and the boxes that open with their points. */
export class QuestDailyView extends QuestDailyViewUI {
  /** Points -> box. */
  private readonly m_boxes = new Dictionary<number, QuestActivityRewardBoxView>();
  private readonly m_itemView = new ItemView(false, false);

  constructor() {
    super();
    this.ui_boxItemPH.addChild(this.m_itemView);
    G2Theme.initHtmlDivElement(this.ui_boxDes);
    this.ui_boxClose.on('click', this, this.closeBoxInfo);
    const event = G2EventMgr.EVENT_ID_QUEST_ACTIVITY_POINT_UPDATE;
    this.listen(G2EventMgr.inst(), event, this.onEventQuestActivityPointUpdate);
    this.on('display', this, this.onEnter);
  }
  onEnter(): void {
    this.refreshItemViews();
    this.refreshActivityPointView();
    this.refreshBoxViews();
  }

  refreshItemViews(): void {
    const records = G2QuestMgr.inst().listRecordsByCategory(Const.QUEST_CATEGORY_DAILY);
    records.sort((a, b) => G2QuestMgr.getSortNum(a) - G2QuestMgr.getSortNum(b));
    fillList(this.ui_listView, ROWS, records, record => {
      const row = new QuestDailyItemView();
      row.setUserData(record);
      return row;
    });
  }
  refreshActivityPointView(): void {
    const points = G2QuestMgr.inst().getActivityPoint();
    this.ui_activityPoint.text = `${points}`;
    this.ui_activityPointProgressBar.width = this.placeOnBar(points);
  }
  onEventQuestActivityPointUpdate(): void {
    this.refreshActivityPointView();
  }
  /** The place of a number of points on the bar, from its left end. */
  private placeOnBar(points: number): number {
    const max = G2DataMgr.inst().getMaxActivityPoint();
    return max ? this.ui_activityPointProgress.width * Math.min(1, points / max) : 0;
  }

  refreshBoxViews(): void {
    const bar = this.ui_activityPointProgress;
    for (const box of this.m_boxes.values) box.destroy();
    this.m_boxes.clear();
    for (const activityPoint of G2DataMgr.inst()
      .listQuestActivityIds()
      .sort((a, b) => a - b)) {
      const box = bar.addChild(new QuestActivityRewardBoxView());
      box.setUserData(activityPoint);
      box.anchorX = 0.5;
      box.anchorY = 0.5;
      box.pos(this.placeOnBar(activityPoint), bar.height / 2);
      box.on('click', this, this.onBoxClick, [activityPoint]);
      this.m_boxes.set(activityPoint, box);
    }
  }
  getBoxView(activityPoint: number): QuestActivityRewardBoxView | null {
    return this.m_boxes.get(activityPoint) ?? null;
  }
  onBoxClick(activityPoint: number): void {
    const quests = G2QuestMgr.inst();
    const isReady = quests.getActivityPoint() >= activityPoint && !quests.isActivityRewardFetched(activityPoint);
    if (isReady) quests.fetchActivityReward(activityPoint);
    else this.showBoxInfo(activityPoint);
  }

  showBoxInfo(activityPoint: number): void {
    const box = this.getBoxView(activityPoint);
    if (!box) return Log.error(`QuestDailyView.showBoxInfo():can't find boxView with activityPoint:${activityPoint}`);
    const { ui_boxInfoBG, ui_boxInfoArray } = this;
    const half = ui_boxInfoBG.width / 2;
    ui_boxInfoArray.x = box.x;
    ui_boxInfoBG.x = Math.min(Math.max(box.x, half), this.width - half);
    const reward = G2DataMgr.inst().lookupQuestActivityReward(activityPoint);
    if (!reward) return Log.error(`QuestDailyView.showBoxInfo():can't find reward config with id:${activityPoint}`);
    this.m_itemView.setUserData(reward.RewardItem);
    this.ui_boxDes.innerHTML = TEXT(reward.Des);
    this.setBoxInfoVisible(true);
  }
  closeBoxInfo(): void {
    this.setBoxInfoVisible(false);
  }
  private setBoxInfoVisible(visible: boolean): void {
    for (const part of [this.ui_boxClose, this.ui_boxInfoArray, this.ui_boxInfoBG]) part.visible = visible;
  }
}
