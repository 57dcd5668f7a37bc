import { createView, type Sprite, timer } from 'engine';
import { GAudioMgr } from 'g/audio/GAudioMgr';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2AffairMgr } from 'g2/AffairMgr';
import { G2CampMgr } from 'g2/CampMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import { G2HomeMgr } from 'g2/HomeMgr';
import type { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import { G2LeagueMgr } from 'g2/LeagueMgr';
import { TEXT } from 'g2/lang/LangMgr';
import { G2MonsterTideMgr } from 'g2/MonsterTideMgr';
import { G2NodeMgr, type NodeObj } from 'g2/NodeMgr';
import { runNodeGuide } from 'g2/node/nodeGuide';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TBattleMgr } from 'g2/TBattleMgr';
import { G2TimeWeatherMgr } from 'g2/TimeWeatherMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { ExploreBtn } from 'g2/view/affair/ExploreBtn';
import { MiniMapView } from 'g2/view/common/MiniMapView';
import { NodeObjView } from 'g2/view/node/NodeObjView';
import { TBattleBannerView } from 'g2/view/tbattle/TBattleBannerView';
import { TBattleNodeSceneView } from 'g2/view/tbattle/TBattleNodeSceneView';
import { TBattleStrongHoldView } from 'g2/view/tbattle/TBattleStrongHoldView';
import { TeamStatusView } from 'g2/view/team/TeamStatusView';
import { NodeSceneViewUI } from 'ui/node/tabviewnode/NodeSceneViewUI';
import { weatherDrift } from 'ui/node/weatherDrift';
import { NodeCommonView } from './NodeCommonView';
import { QuestRedSpotView } from './QuestRedSpotView';

const SECOND = 1000;

/**
 * The node where the role is: its people, its weather, and the buttons for everything there. Affairs are shown inside
 * it.
 */
export class NodeSceneView extends NodeSceneViewUI {
  /** The tab opens the map when this is tapped. */
  readonly m_miniMapView = new MiniMapView();
  private readonly m_exploreBtn = new ExploreBtn();
  private m_nodeObjViews: NodeObjView[] = [];
  private readonly m_tbattleBannerView = new TBattleBannerView();
  private readonly m_tbattleView = new TBattleNodeSceneView();
  private readonly m_strongHoldView = new TBattleStrongHoldView();

  constructor() {
    super();
    this.m_exploreBtn.anchorX = 0.5;
    this.m_ctrlLayer.addChild(this.m_exploreBtn.pos(this.width / 2, 1000));
    this.m_ctrlLayer.addChild(new NodeCommonView());
    this.m_ctrlLayer.addChild(this.m_miniMapView.pos(640, 752));
    this.m_questRedSpotPH.addChild(new QuestRedSpotView());
    this.ui_teamPH.addChild(new TeamStatusView());
    this.m_strongHoldView.anchorX = 0.5;
    this.m_strongHoldView.pos(this.width / 2, 470);
    const showStrongHold = () => this.addChild(this.m_strongHoldView);
    this.m_tbattleView.on(TBattleNodeSceneView.EVENT_ID_SHOW_STRONGHOLD, this, showStrongHold);

    this.m_questBtn.on('click', this, () => G2ViewMgr.inst().showDialog(createView('g2.view.quest.QuestDialog')));
    this.m_nearRolesBtn.on('click', this, () => G2NodeMgr.inst().showNearRolesDialog());
    this.m_campBtn.on('click', this, () => G2CampMgr.inst().showNearbyCamp());
    this.m_backHomeBtn.on('click', this, () => G2HomeMgr.inst().back());
    this.m_viewMonsterTide.on('click', this, () => G2MonsterTideMgr.inst().showMonsterTideDialog(this.getNodeID()!));
    this.ui_specialAffairBtn.on('click', this, this.onSpecialAffairBtnClick);
    this.ui_LMSLEnterBtn.on('click', this, this.onLMSLEnterBtnClick);
    this.ui_guajiBtn.on('click', this, () =>
      G2ViewMgr.inst().showDialog(createView('g2.view.neigua.NeiguaSettingDialog')),
    );

    const events = G2EventMgr.inst();
    this.listen(events, G2EventMgr.EVENT_ID_ENTER_NODE, this.onArrival);
    this.listen(events, G2EventMgr.EVENT_ID_NODE_BG_MASK, this.onEventNodeBgMask);
    this.listen(events, G2EventMgr.EVENT_ID_MONSTER_TIDE_CREATE, this.onEventMonsterTide);
    this.listen(events, G2EventMgr.EVENT_ID_MONSTER_TIDE_START, this.onEventMonsterTide);
    this.listen(events, G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, this.onEventMonsterTide);
    this.listen(events, G2EventMgr.EVENT_ID_NPC_STATUS_UPDATE, this.refreshObjsView);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_CREATE, this.onEventTBattle);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE, this.onEventTBattle);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_END, this.onEventTBattle);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_ROLE_STATUS_UPDATE, this.refreshTBattle);
    this.listen(events, G2EventMgr.EVENT_ID_TBATTLE_ROLE_EXIT, this.refreshTBattle);
    this.listen(events, G2EventMgr.EVENT_ID_NODE_SA_COMPLETE, this.refreshSpecialAffairAndGuajiBtns);
    this.listen(events, G2EventMgr.EVENT_ID_WEATHER_UPDATE, this.refreshWeatherBgView);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  private onEnter(): void {
    G2AffairMgr.inst().setNodeSceneShowHandler((view: Sprite) => this.m_affairLayer.addChild(view));
    this.onArrival();
    GAudioMgr.playMusic(Const.MUSIC_BG);
  }
  private onExit(): void {
    G2AffairMgr.inst().setNodeSceneShowHandler(null);
    this.stopMonsterTideTimer();
  }

  /** Null while the role is travelling or in a camp. */
  getNodeID(): number | null {
    const roles = G2RoleMgr.inst();
    return roles.getMyRolePosType() === Const.POS_TYPE_NODE ? roles.getMyRoleNodeID() : null;
  }
  private onArrival(): void {
    this.refreshNode();
    runNodeGuide();
  }
  private refreshNode(): void {
    this.refreshView();
    this.refreshSpecialAffairAndGuajiBtns();
    this.refreshLMSLView();
    this.refreshWeatherBgView();
    this.refreshMonsterTide();
    this.refreshTBattle();
    this.m_miniMapView.refreshView();
  }
  refreshView(): void {
    this.refreshBgView();
    this.refreshObjsView();
    this.refreshCampBtn();
  }
  private refreshCampBtn(): void {
    const nodeID = this.getNodeID();
    if (nodeID === null) return Log.error(`NodeView:invalid pos_type:${G2RoleMgr.inst().getMyRolePosType()}`);
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`NodeView:can't find node cfg with id:${nodeID}`);
    this.m_campBtn.visible = !!node.Camp;
  }

  refreshBgView(): void {
    const nodeID = this.getNodeID();
    if (nodeID === null) return;
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`NodeSceneView.refreshBgView():can't find node config with id:${nodeID}`);
    G2ViewMgr.autoReleaseAdd(this, node.Bg);
    this.m_bgImg.skin = node.Bg;
  }
  refreshWeatherBgView(): void {
    const weatherID = G2TimeWeatherMgr.inst().getCurrentWeather();
    const picture = G2DataMgr.inst().getWeatherBg(G2RoleMgr.inst().getMyRoleNodeID(), weatherID);
    this.ui_weatherImg.skin = picture;
    this.ui_weatherImg.drift = weatherDrift[picture] ?? null;
    this.ui_weatherImg.visible = !!picture;
  }
  private onEventNodeBgMask(): void {
    this.m_bgMask.visible = !this.m_bgMask.visible;
  }

  refreshObjsView(): void {
    for (const view of this.m_nodeObjViews) view.destroy();
    this.m_nodeObjViews = [];
    const nodeID = this.getNodeID();
    const posType = G2RoleMgr.inst().getMyRolePosType();
    if (nodeID === null) return Log.error(`NodeSceneView.refreshObjsView():invalid posType:${posType}`);
    for (const object of G2NodeMgr.inst().getNodeObjs(nodeID) ?? []) {
      const view = new NodeObjView();
      view.setUserData(object);
      view.on('click', this, this.onNodeObjClick, [object]);
      this.m_nodeObjViews.push(this.m_nodeObjLayer.addChild(view));
    }
  }
  private onNodeObjClick({ id }: NodeObj): void {
    const row = G2DataMgr.inst().lookupNodeObj(id);
    if (!row || row.ObjType === Const.ENTITY_TYPE_RES || row.ObjType === Const.ENTITY_TYPE_MONSTER) return;
    if (row.ObjType !== Const.ENTITY_TYPE_NPC) return Log.error('onNodeObjClick todo');
    const dialog = createView('g2.view.npc.NPCDialog');
    dialog.setUserData(row.ObjId);
    dialog.anchorX = 0.5;
    dialog.centred = false;
    dialog.pos(this.width / 2, 260);
    G2ViewMgr.inst().showDialog(dialog);
  }

  isSpecialAffairBtnVisible(): boolean {
    const nodeID = this.getNodeID();
    if (nodeID === null || !G2DataMgr.inst().lookupNode(nodeID)?.HasSpecialAffair) return false;
    return G2RoleMgr.inst().getMyRoleInfo()?.isSpecialAffairComplete(nodeID) === false;
  }
  private refreshSpecialAffairAndGuajiBtns(): void {
    const isSpecial = this.isSpecialAffairBtnVisible();
    this.ui_specialAffairBtn.visible = isSpecial;
    this.ui_guajiBtn.visible = !isSpecial && this.isGuajiBtnVisible();
  }
  private isGuajiBtnVisible(): boolean {
    return G2DataMgr.inst().lookupNode(this.getNodeID() ?? 0)?.SupportGJ ?? false;
  }
  private onSpecialAffairBtnClick(): void {
    const nodeID = this.getNodeID();
    if (nodeID === null) return Log.error('NodeSceneView.onSpecialAffairBtnClick():null nodeID.');
    G2ViewMgr.inst().showDialogAbout('g2.view.node.NodeSpecialAffairDialog', nodeID);
  }

  private refreshLMSLView(): void {
    const nodeID = this.getNodeID() ?? 0;
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return Log.error(`NodeSceneView.refreshLMSLView():can't find node config with id:${nodeID}`);
    this.ui_LMSLEnterBtn.visible = node.EnableLeagueSL;
  }
  private onLMSLEnterBtnClick(): void {
    const isInLeague = G2LeagueMgr.inst().getLeagueRole() !== Const.LEAGUE_ROLE_UNKNOWN;
    if (isInLeague) G2ViewMgr.inst().showDialog(createView('g2.view.league.SLMainDialog'));
    else G2ViewMgr.inst().showInfoDialog('提示', '您还没有加入联盟，无法开启强者试炼！', '确定');
  }

  // The battle of leagues for this node

  private onEventTBattle(nodeID: number): void {
    if (nodeID === this.getNodeID()) this.refreshTBattle();
  }
  private refreshTBattle(): void {
    this.refreshTBattleBannerView();
    this.refreshTBattleView();
  }
  /** Everybody sees the preparations, but only fighters see the battle. */
  refreshTBattleBannerView(): void {
    const nodeID = this.getNodeID();
    if (nodeID === null) return Log.error('NodeSceneView.refreshTBattleBannerView():null nodeID.');
    const status = G2TBattleMgr.inst().lookupStatus(nodeID);
    const isOpen = status === Const.TBATTLE_STATUS_ENROLL || status === Const.TBATTLE_STATUS_PREPARE;
    if (!isOpen && !this.isInBattle()) return void this.m_tbattleBannerView.removeSelf();
    this.m_tbattleBannerView.setUserData(nodeID);
    this.ui_tbattleBannerPH.addChild(this.m_tbattleBannerView);
  }
  refreshTBattleView(): void {
    const battles = G2TBattleMgr.inst();
    const status = battles.lookupStatus(this.getNodeID() ?? 0);
    const isJoined = battles.getRoleStatus() === Const.TBATTLE_ROLE_STATUS_JOINED;
    if (status === Const.TBATTLE_STATUS_ENROLL && isJoined) battles.showEnrollDialog();
    const isInBattle = this.isInBattle();
    this.ui_tbattleView.visible = isInBattle;
    if (isInBattle) return void this.ui_tbattleView.addChild(this.m_tbattleView);
    this.m_tbattleView.removeSelf();
    this.m_strongHoldView.removeSelf();
  }
  private isInBattle(): boolean {
    const battles = G2TBattleMgr.inst();
    const isFighting = battles.lookupStatus(this.getNodeID() ?? 0) === Const.TBATTLE_STATUS_FIGHTING;
    return isFighting && battles.getRoleStatus() === Const.TBATTLE_ROLE_STATUS_JOINED;
  }

  // The monster tide at this node

  getMonsterTideInfo(): InfoMonsterTide | null {
    return G2MonsterTideMgr.inst().lookupMonsterTide(this.getNodeID());
  }
  private onEventMonsterTide(tide: InfoMonsterTide): void {
    if (tide.getNodeID() === this.getNodeID()) this.refreshMonsterTide();
  }
  private refreshMonsterTide(): void {
    this.refreshMonsterTideView();
    this.refreshMonsterTideTimeView();
    this.startMonsterTideTimer();
  }
  private startMonsterTideTimer(): void {
    this.stopMonsterTideTimer();
    if (this.isMonsterTideWaiting()) timer.loop(SECOND, this, this.refreshMonsterTideTimeView);
  }
  private stopMonsterTideTimer(): void {
    timer.clear(this, this.refreshMonsterTideTimeView);
  }
  private isMonsterTideWaiting(): boolean {
    return this.getMonsterTideInfo()?.getStatus() === Const.MONSTER_TIDE_STATUS_WAITTING;
  }
  refreshMonsterTideView(): void {
    const tide = this.getMonsterTideInfo();
    this.m_viewMonsterTide.visible = !!tide;
    const level = tide?.lookupConfig();
    if (!level) return;
    const isWaiting = this.isMonsterTideWaiting();
    this.m_labelMonsterTideTime.visible = isWaiting;
    this.ui_statusImg.skin = isWaiting ? 'ui/monster_tide_waiting.png' : 'ui/monster_tide_running.png';
    this.m_labelMonsterTideShort.text = TEXT(isWaiting ? level.WaitStrShort : level.LastStrShort);
  }
  refreshMonsterTideTimeView(): void {
    if (!this.isMonsterTideWaiting()) return;
    this.m_labelMonsterTideTime.text = Common.formatSeconds(this.getMonsterTideInfo()!.getRemainTime());
  }
}
