import { registerView, Tween, type View } from 'engine';
import { Log } from 'g/common/Log';
import { Set } from 'g/common/Set';
import { Tab } from 'g/ui/Tab';
import { ViewStack } from 'g/ui/ViewStack';
import { G2ActivityMgr } from 'g2/activity/ActivityMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GameMgr } from 'g2/GameMgr';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { initDialogTabs } from 'g2/view/common/dialogTabs';
import { RedSpotView } from 'g2/view/red_spot/RedSpotView';
import { putOnTab } from 'g2/view/red_spot/tabSpot';
import { ActivityDialogUI } from 'ui/activity/ActivityDialogUI';
import { Day7View } from './day7/Day7View';
import { FirstRechargeView } from './firstrecharge/FirstRechargeView';
import { GiftcodeView } from './giftcode/GiftcodeView';
import { GiftpackView } from './giftpack/GiftpackView';
import { LVRewardView } from './lvreward/LVRewardView';
import { MonthCardView } from './monthcard/MonthCardView';
import { RepayView } from './repay/RepayView';
import { TotalRechargeView } from './totalrecharge/TotalRechargeView';

const PAGES: Record<number, new () => View> = {
  [Const.ACTIVITY_ID_DAY7]: Day7View,
  [Const.ACTIVITY_ID_MONTHCARD]: MonthCardView,
  [Const.ACTIVITY_ID_FIRSTRECHARGE]: FirstRechargeView,
  [Const.ACTIVITY_ID_REPAY]: RepayView,
  [Const.ACTIVITY_ID_GIFTCODE]: GiftcodeView,
  [Const.ACTIVITY_ID_TOTALRECHARGE]: TotalRechargeView,
  [Const.ACTIVITY_ID_LVREWARD]: LVRewardView,
  [Const.ACTIVITY_ID_GIFTPACK]: GiftpackView,
};

/** The activity centre: a tab and a page for each open activity, asked for anew whenever it opens. */
export class ActivityDialog extends ActivityDialogUI {
  readonly m_tab = this.ui_tabPH.addChild(new Tab());
  readonly m_viewStack = this.ui_stacksPH.addChild(new ViewStack());
  private readonly m_day7RedSpotView = new RedSpotView();
  private readonly m_monthcardRedSpotView = new RedSpotView();
  /** Activities in the order of their tabs. */
  private m_openActivityIDs: Set<number> | null = null;
  private m_isDataAsync = false;
  private m_pendingActivityID: number | null = null;

  constructor() {
    super();
    this.m_day7RedSpotView.setUserData(Const.RED_SPOT_ACTIVITY_DAY7);
    this.m_monthcardRedSpotView.setUserData(Const.RED_SPOT_ACTIVITY_MONTHCARD);
    this.m_viewStack.size(this.ui_stacksPH.width, this.ui_stacksPH.height);
    this.m_tab.selectHandler = this.m_viewStack.setSelectHandler;
    this.m_tab.on('change', this, this.reveal);
    this.ui_tabPH.barH.on('change', this, this.refreshMoreSigns);
    this.ui_closeBtn.on('click', this, this.close);
    this.listen(G2EventMgr.inst(), G2EventMgr.EVENT_ID_DIRECT_SIGNAL, this.onEventDirectSignal);
    this.on('display', this, this.onEnter);
  }

  static makeInnerViewWithActivityID(activityID: number): View | null {
    const Page = PAGES[activityID];
    if (!Page) Log.error(`can't make inner view for activityID:${activityID}`);
    return Page ? new Page() : null;
  }

  /** Before the tabs are there, the wish waits for them. */
  setShowActivity(activityID: number): void {
    if (this.m_isDataAsync) this.showActivity(activityID);
    else this.m_pendingActivityID = activityID;
  }
  showActivity(activityID: number): void {
    const index = this.activityID2TabIndex(activityID);
    if (index !== null) this.m_tab.select(index);
    else G2ViewMgr.inst().tip(TEXT_F('@C_ACTIVITY_SHOW', TEXT(Const.getActivityName(activityID))));
  }
  activityID2TabIndex(activityID: number): number | null {
    if (!this.m_openActivityIDs) Log.error('ActivityDialog.activityID2TabIndex():null this.m_openActivityIDs');
    const index = this.m_openActivityIDs?.array().indexOf(activityID) ?? -1;
    return index < 0 ? null : index;
  }

  private onEnter(): void {
    this.m_isDataAsync = false;
    G2ActivityMgr.inst().sync(() => {
      this.m_isDataAsync = true;
      this.buildTabs();
      this.ui_gcTip.visible = Const.LOCATION === Const.LOCATION_CN && !G2GameMgr.inst().isAplTest();
    });
  }
  private buildTabs(): void {
    this.m_openActivityIDs = new Set();
    this.m_viewStack.clearInnerViews();
    for (const id of G2ActivityMgr.inst().makeVisibleActivityIDS().array()) {
      const page = ActivityDialog.makeInnerViewWithActivityID(id);
      if (!page) continue;
      this.m_openActivityIDs.put(id);
      this.m_viewStack.addInnerView(page);
    }
    const names = this.m_openActivityIDs.array().map(id => TEXT(Const.getActivityName(id)));
    initDialogTabs(this.m_tab, names, Number.POSITIVE_INFINITY);
    this.placeRedSpot(this.m_day7RedSpotView, Const.ACTIVITY_ID_DAY7);
    this.placeRedSpot(this.m_monthcardRedSpotView, Const.ACTIVITY_ID_MONTHCARD);
    this.refreshMoreSigns();

    const pending = this.m_pendingActivityID;
    this.m_pendingActivityID = null;
    if (pending !== null) this.showActivity(pending);
    else if (names.length) this.m_tab.select(0);
  }
  private placeRedSpot(spot: RedSpotView, activityID: number): void {
    const index = this.activityID2TabIndex(activityID);
    if (index === null) spot.removeSelf();
    else putOnTab(this.m_tab, index, spot);
  }

  /** The chosen tab comes to the middle, so that those beside it can be tapped. */
  private reveal(index: number): void {
    const { x, width } = this.m_tab.getBtnBound(index)!;
    const { barH, width: room } = this.ui_tabPH;
    Tween.to(barH, { value: x + (width - room) / 2 }, 160);
  }
  private refreshMoreSigns(): void {
    const { barH } = this.ui_tabPH;
    this.ui_moreLeft.visible = barH.value > 0;
    this.ui_moreRight.visible = barH.value < barH.max;
  }

  private onEventDirectSignal(signal: number): void {
    if (signal === Const.DIRECT_SIGNAL_RECHARGE) this.close();
  }
}
registerView('g2.view.activity.ActivityDialog', ActivityDialog);
