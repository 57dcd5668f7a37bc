/*
 * Shows the map and the readouts of a run, and turns events into updates or into views laid over
 * the map. The readouts take their values from the manager rather than from event arguments, so
 * they can be redrawn at any time. The story, end and warning views are created once and put on
 * show when needed, while round notices and buff choices are made anew for each event. Buttons
 * pass their requests to the manager.
 */
import { type Sprite, Tween, timer } from 'engine';
import { Log } from 'g/common/Log';
import type { Set } from 'g/common/Set';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoMist } from 'g2/info/InfoMist';
import { G2ViewMgr } from 'g2/ViewMgr';
import { MistMainViewUI } from 'ui/mist/MistMainViewUI';
import { MistBossWarningView } from './MistBossWarningView';
import { MistEndView } from './MistEndView';
import { G2MistMgr } from './MistMgr';
import { MistNextRoundView } from './MistNextRoundView';
import { MistNodeSelectBuffView } from './MistNodeSelectBuffView';
import { MistStoryView } from './MistStoryView';
import { MistView } from './MistView';

const GROUND = '#22343a';
const FULL_SAN = 100;
const GLIDE_MS = 600;

/** The screen of a run through the mist, over the main scene. */
export class MistMainView extends MistMainViewUI {
  private readonly m_mistView = this.ui_mapPH.addChild(new MistView());
  /**
   * This view and the next two stay off the stage until an event puts them into the story layer.
   */
  private readonly m_mistStoryView = new MistStoryView();
  private readonly m_mistEndView = new MistEndView();
  private readonly m_mistBossWarningView = new MistBossWarningView();

  constructor() {
    super();
    this.ui_ground.graphics.drawRect(0, 0, this.width, this.height, GROUND);
    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_MIST_PLAY_STORY, this.onEventMistPlayStory);
    // The refresh serves as the handler directly, since it needs no arguments from the event.
    this.listen(events, G2EventMgr.EVENT_ID_MIST_SAN_UPDATE, this.refreshSanView);
    this.listen(events, G2EventMgr.EVENT_ID_MIST_EXPLORE_POINT_UPDATE, this.onEventMistExplorePointUpdate);
    this.listen(events, G2EventMgr.EVENT_ID_MIST_NEXT_ROUND, this.onEventMistNextRound);
    this.listen(events, G2EventMgr.EVENT_ID_MIST_SHOW_SELECT_BUFF_VIEW, this.onEventMistShowSelectBuffView);
    this.listen(events, G2EventMgr.EVENT_ID_MIST_CLOSE_STORY, this.onEventMistCloseStory);
    this.listen(events, G2EventMgr.EVENT_ID_MIST_ROLE_PROPERTY_UPDATE, this.onEventMistRolePropertyUpdate);
    this.listen(events, G2EventMgr.EVENT_ID_MIST_END, this.onEventMistEnd);
    this.listen(events, G2EventMgr.EVENT_ID_MIST_SHOW_BOSS_WARNING_VIEW, this.onEventMistShowBossWarningView);
    // The readouts and the place on the map are brought up to date whenever the view comes on
    // stage.
    this.on('display', this, this.onEnter);
    // The warning removes itself when its animation ends, so the map glides to the boss after the
    // warning and not beneath it.
    this.m_mistBossWarningView.on('undisplay', this, this.showBoss);

    this.ui_hideBtn.on('click', this, this.onHideBtnClick);
    this.ui_exitBtn.on('click', this, this.onExitBtnClick);
    this.ui_buffBtn.on('click', this, this.onBuffBtnClick);
    this.ui_rolePropertyBtn.on('click', this, this.onRolePropertyBtnClick);
    this.ui_shopBtn.on('click', this, this.onShopBtnClick);
    this.ui_helpBtn.on('click', this, this.onHelpBtnClick);
  }
  private onEnter(): void {
    this.initMapName();
    this.locateToLastMistNode();
    this.refreshRoundView();
    this.refreshSanView();
    this.refreshExplorePointView();
    this.refreshHpView();
  }
  /** The view also destroys parts that aren't on show now. */
  override destroy(): void {
    for (const view of [this.m_mistStoryView, this.m_mistEndView, this.m_mistBossWarningView]) view.destroy();
    super.destroy();
  }

  // Readouts

  private knownRun(asker: string): InfoMist | null {
    const run = G2MistMgr.inst().mistInfo();
    if (!run) Log.error(`MistMainView.${asker}: null mistInfo`);
    return run;
  }
  initMapName(): void {
    const run = this.knownRun('initMapName');
    if (!run) return;
    const name = G2DataMgr.inst().lookupMistDifficultyName(run.mistCfgID, run.difficulty);
    this.ui_mapNameLabel.text = `难度${run.difficulty}: ${name}`;
  }
  refreshRoundView(): void {
    const run = this.knownRun('refreshRoundView');
    if (!run) return;
    const rounds = G2DataMgr.inst().getMistMaxRound(run.mistCfgID, run.difficulty);
    // Shows the rounds that are left: with a maximum of 19 and round 4, the label says 15.
    this.ui_roundLabel.text = `${rounds - run.round}`;
  }
  refreshHpView(): void {
    const [hp, maxHP] = [Const.PROPERTY_HP, Const.PROPERTY_MAX_HP].map(id => G2MistMgr.inst().property(id));
    // A maximum of 0 gives an empty bar instead of a division by zero, and HP above the maximum
    // can't stretch the bar past its background. 50 of 200 fills a quarter; the label shows the
    // plain numbers.
    const share = maxHP > 0 ? Math.min(1, hp / maxHP) : 0;
    this.ui_hpProgressBar.width = share * this.ui_hpProgressBg.width;
    this.ui_hpLabel.text = `${hp}/${maxHP}`;
  }
  refreshSanView(): void {
    const run = this.knownRun('refreshSanView');
    if (!run) return;
    this.ui_sanLabel.text = `${run.san}%`;
    // A value of 40 fills 0.4 of the background. Nothing is clamped here, so the value has to stay
    // between 0 and 100.
    this.ui_sanProgressBar.width = (run.san / FULL_SAN) * this.ui_sanProgressBg.width;
  }
  refreshExplorePointView(): void {
    const run = this.knownRun('refreshExplorePointView');
    if (run) this.ui_explorePointLabel.text = `${run.explorePoint}`;
  }

  /** Brings the newest node into the middle of the stage. */
  locateToLastMistNode(): void {
    const place = this.m_mistView.getLastNodePixelPos();
    if (!place) return;
    const { x, y } = this.toLocal(this.m_mistView.toStage(place));
    const { width, height } = this.ui_mapPH;
    // Half the panel is subtracted to centre the point: at x 900 in a panel 640 wide, the map
    // scrolls to 580. The scroll waits for the next frame, but the point is worked out now.
    timer.nextFrame(this, () => this.ui_mapPH.scrollTo(x - width / 2, y - height / 2));
  }

  /** Brings the boss into sight. */
  private showBoss(): void {
    // Without a run the node asked for is 0, and the map stays put if no place is found.
    const place = this.m_mistView.getNodePixelPos(G2MistMgr.inst().mistInfo()?.bossNodeID ?? 0);
    if (!place) return;
    const { barH, barV, width, height } = this.ui_mapPH;
    // The scroll bars are moved rather than the map, so that the glide takes 600 ms instead of
    // jumping. A boss at x 1500 in a panel 640 wide gives 1180.
    Tween.to(barH, { value: place.x - width / 2 }, GLIDE_MS);
    Tween.to(barV, { value: place.y - height / 2 }, GLIDE_MS);
  }

  // Events

  /** Puts a view above the earlier ones, unless it is there already. */
  private putIntoStoryLayer(view: Sprite): void {
    if (!view.displayedInStage) this.ui_storyLayer.addChild(view);
  }
  private onEventMistPlayStory(storyCfgID: number, sanCost: number, complete: () => boolean): void {
    this.putIntoStoryLayer(this.m_mistStoryView);
    // The callback is handed on untouched; when it is called is up to the story view.
    this.m_mistStoryView.play(storyCfgID, sanCost, complete);
  }
  private onEventMistCloseStory(): void {
    this.m_mistStoryView.close();
  }
  private onEventMistExplorePointUpdate(_explorePoint: number, difference: number): void {
    this.refreshExplorePointView();
    // Gains are announced, whereas spending just changes the number.
    if (difference > 0) G2ViewMgr.inst().float(`情报点数+${difference}`);
  }
  private onEventMistNextRound(): void {
    this.refreshRoundView();
    // A new notice is added for each round and no reference is kept, so this view never takes it
    // down itself.
    this.addChild(new MistNextRoundView());
  }
  private onEventMistShowSelectBuffView(nodeID: number, buffs: number[]): void {
    const choice = new MistNodeSelectBuffView();
    // The node goes along with its buffs, so the choice view knows which node the pick belongs to.
    choice.userData = { nodeID, buffs };
    this.addChild(choice);
  }
  private onEventMistRolePropertyUpdate(ids: Set<number>): void {
    // One update can carry many properties; the bar depends on these two, and either is enough to
    // redraw it.
    if (ids.contain(Const.PROPERTY_HP) || ids.contain(Const.PROPERTY_MAX_HP)) this.refreshHpView();
  }
  private onEventMistEnd(reason: number): void {
    this.putIntoStoryLayer(this.m_mistEndView);
    // Setting the reason draws the end view, so a repeated event redraws it without adding it
    // twice.
    this.m_mistEndView.userData = reason;
  }
  private onEventMistShowBossWarningView(bossName: string): void {
    this.putIntoStoryLayer(this.m_mistBossWarningView);
    this.m_mistBossWarningView.play(bossName);
  }

  // Buttons

  private onHideBtnClick(): void {
    // Leaves at once, without the question that comes before ending the run for good.
    G2MistMgr.inst().tempExit();
  }
  private onExitBtnClick(): void {
    const question = '是否结束本次探索并离开迷雾禁区？';
    G2ViewMgr.inst().showConfirmDialog('提示', question, '确定', '取消', null, (isSure: boolean) => {
      if (isSure) G2MistMgr.inst().exit();
    });
  }
  /**
   * The manager opens this dialog and those of the buttons below, so this view doesn't depend on
   * their classes.
   */
  private onBuffBtnClick(): void {
    G2MistMgr.inst().showBuffDialog();
  }
  private onRolePropertyBtnClick(): void {
    G2MistMgr.inst().showRolePropertyDialog();
  }
  private onShopBtnClick(): void {
    G2MistMgr.inst().fastShowShopDialog();
  }
  private onHelpBtnClick(): void {
    G2MistMgr.inst().showHelpDialog();
  }
}
