import { G2EventMgr } from 'g2/EventMgr';
import { G2QuestMgr } from 'g2/QuestMgr';
import { QuestActivityRewardBoxUI } from 'ui/quest/QuestActivityRewardBoxUI';

/** A reward on the bar of the day's points. */
export class QuestActivityRewardBoxView extends QuestActivityRewardBoxUI {
  static readonly BOX_UNAVALIABLE = 'ui/box_1.png';
  static readonly BOX_AVALIABLE = 'ui/box_2.png';
  static readonly BOX_CLOSED = 'ui/box_3.png';

  /** The points that the reward needs. */
  private m_userData = 0;

  constructor() {
    super();
    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_ACTIVITY_POINT_UPDATE, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_ACTIVITY_REWARD_FETCHED_CLEAR, this.refreshView);
    this.listen(hub, G2EventMgr.EVENT_ID_QUEST_ACTIVITY_REWARD_FETCHED_UPDATE, (activityPoint: number) => {
      if (activityPoint === this.m_userData) this.refreshView();
    });
  }
  setUserData(activityPoint: number): void {
    this.m_userData = activityPoint;
    this.refreshView();
  }
  refreshView(): void {
    const { BOX_UNAVALIABLE, BOX_AVALIABLE, BOX_CLOSED } = QuestActivityRewardBoxView;
    const quests = G2QuestMgr.inst();
    const isReached = quests.getActivityPoint() >= this.m_userData;
    this.ui_name.text = `${this.m_userData}`;
    this.ui_avaliable.visible = isReached;
    this.ui_unavaliable.visible = !isReached;
    const opened = isReached && quests.isActivityRewardFetched(this.m_userData) ? BOX_CLOSED : BOX_AVALIABLE;
    this.ui_icon.skin = isReached ? opened : BOX_UNAVALIABLE;
  }
}
