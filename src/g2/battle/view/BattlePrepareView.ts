import { registerView } from 'engine';
import { Log } from 'g/common/Log';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Const } from 'g2/define/Const';
import { G2EventMgr } from 'g2/EventMgr';
import type { InfoBattleStub } from 'g2/info/InfoBattleStub';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BattlePrepareViewUI } from 'ui/battle_v1/BattlePrepareViewUI';
import { BattlePrepareSide } from './BattlePrepareSide';

const { ROLE_BATTLE_STATUS_OBSERVER: OBSERVER, ROLE_BATTLE_STATUS_PREPARE: PREPARE } = Const;

/**
 * The lobby, where both sides gather. The player who started the battle and the one who was attacked say when they are
 * ready; others watch, join a side, or leave. The view draws from the manager's record, and its buttons change with the
 * servers' news.
 */
export class BattlePrepareView extends BattlePrepareViewUI {
  private m_isAssRequestSent = false;
  private readonly m_sides = [
    new BattlePrepareSide(Const.BATTLE_GROUP_1, this.m_group1NamesView, this.m_group1OutlooksView),
    new BattlePrepareSide(Const.BATTLE_GROUP_2, this.m_group2NamesView, this.m_group2OutlooksView),
  ];

  constructor() {
    super();
    G2Theme.initHtmlDivElement(this.m_waitLabel);
    this.m_waitLabel.style.align = 'center';
    this.m_requestAssBtn.on('click', this, this.onRequestAssBtnClick);
    this.m_joinGroupBtn.on('click', this, this.onJoinGroupBtnClick);
    this.m_leaveGroupBtn.on('click', this, this.onLeaveGroupBtnClick);
    this.m_exitObserverBtn.on('click', this, this.onExitObserverBtnClick);
    this.ui_readyBtn.on('click', this, this.onReadyBtnClick);

    const hub = G2EventMgr.inst();
    this.listen(hub, G2EventMgr.EVENT_ID_BATTLE_START, this.onEventBattleStart);
    this.listen(hub, G2EventMgr.EVENT_ID_BATTLE_CANCELED, this.onEventBattleCanceled);
    this.listen(hub, G2EventMgr.EVENT_ID_BATTLE_STUB_UPDATE, this.onEventBattleStubUpdate);
    this.listen(hub, G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__JOIN_GROUP, this.onEventNeiguaJoinGroup);
    this.listen(hub, G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__READY, this.onEventNeiguaReady);
    this.listen(hub, G2EventMgr.EVENT_ID_NEIGUA_BATTLE_PREPARE_VIEW__REQUEST_ASS, this.onEventNeiguaRequestAss);
    this.on('display', this, this.onEnter);
    this.on('undisplay', this, this.onExit);
  }
  private onEnter(): void {
    this.m_isAssRequestSent = false;
    this.ui_readyBtn.visible = true;
    this.ui_ready.visible = false;
    this.refreshRemainPrepareSecondsView();
    this.refreshGroupsView();
    this.refreshBtns();
    this.refreshRoleCountView();
    this.startPrepareSecondsTick();
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BATTLE_PREPAIR_VIEW_ENTER);
  }
  private onExit(): void {
    this.stopPrepareSecondsTick();
    const question = Const.CONFIRM_ID_BATTLE_PREPARE_JOIN_GROUP;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_INTERACT_CONFIRM, [question, false]);
  }
  private onEventBattleStart(): void {
    this.removeSelf();
  }
  private onEventBattleCanceled(): void {
    this.removeSelf();
  }
  private stub(asker: string): InfoBattleStub | null {
    const stub = G2BattleMgr_V1.inst().battleStubInfo();
    if (!stub) Log.error(`BattlePrepareView.${asker}():null battleStubInfo`);
    return stub;
  }

  // The countdown

  refreshRemainPrepareSecondsView(): void {
    const seconds = this.stub('refreshRemainPrepareSecondsView')?.getRemainPrepareSeconds();
    if (seconds === undefined) return;
    this.m_waitLabel.innerHTML = TEXT_F('@C_BATTLEPREPAREUNITNAMEVIEW_PREPARESECONDS', seconds);
  }
  startPrepareSecondsTick(): void {
    this.timer.loop(1000, this, this.prepareSecondsTick, [], { catchUp: true });
  }
  stopPrepareSecondsTick(): void {
    this.timer.clear(this, this.prepareSecondsTick);
  }
  prepareSecondsTick(): void {
    this.stub('prepareSecondsTick')?.updateRemainPrepareSeconds(-1);
    this.refreshRemainPrepareSecondsView();
  }
  refreshRoleCountView(): void {
    const count = this.stub('refreshRoleCountView')?.getBattleFieldInfo()?.roleCount;
    if (count !== undefined) {
      this.m_roleCountLabel.text = TEXT_F('@C_BATTLEPREPAREUNITNAMEVIEW_ROLECOUNTVIEW', count);
    }
  }

  // The sides, and the buttons for the player

  clearGroupsView(): void {
    for (const side of this.m_sides) side.clearOneGroupView();
  }
  refreshGroupsView(): void {
    this.clearGroupsView();
    const stub = this.stub('refreshGroupsView');
    for (const [group, side] of this.m_sides.entries()) if (stub) side.refreshOneGroupView(stub.getGroup(group)!);
  }
  /** Whether the player has started the battle, or was attacked. */
  private isParty(stub: InfoBattleStub): boolean {
    const { originAttacker, originDefender } = stub.getBattleFieldInfo() ?? {};
    const me = G2RoleMgr.inst().getMyID();
    return [originAttacker, originDefender].some(
      origin => origin?.type === Const.BATTLE_UNIT_TYPE_ROLE && origin.roleID === me,
    );
  }
  refreshBtns(): void {
    const stub = this.stub('refreshBtns');
    if (!stub) return;
    const isParty = this.isParty(stub);
    const status = G2BattleMgr_V1.inst().getRoleBattleInfo()?.getBattleStatus();
    if (!isParty && status !== OBSERVER && status !== PREPARE) {
      return Log.error(`BattlePrepareView.refreshBtns():invalid battle status:${status}`);
    }
    const isWatching = !isParty && status === OBSERVER;
    this.m_joinGroupBtn.visible = this.m_exitObserverBtn.visible = isWatching;
    this.m_leaveGroupBtn.visible = !isParty && status === PREPARE;
    this.m_requestAssBtn.visible = isParty && !!G2TeamMgr.inst().getTeamInfo();
    this.ui_readyBtn.visible = isParty && !this.ui_ready.visible;
  }
  /** A full side has nobody to wait for. */
  private onEventBattleStubUpdate(): void {
    this.refreshGroupsView();
    this.refreshBtns();
    const stub = this.stub('onEventBattleStubUpdate');
    const own = stub?.getGroupIDWithRoleID(G2RoleMgr.inst().getMyID() ?? '') ?? Const.BATTLE_GROUP_NONE;
    if (!stub || own === Const.BATTLE_GROUP_NONE) return;
    const isFull = stub.getGroup(own)!.countRoleUnits() >= (stub.getBattleFieldInfo()?.roleCount ?? 0);
    if (isFull && this.ui_readyBtn.visible) this.onReadyBtnClick();
  }

  // Buttons

  onJoinGroupBtnClick(): void {
    const cost = this.stub('onJoinGroupBtnClick')?.getBattleFieldInfo()?.joinCostEng;
    if (cost === undefined) return;
    if (cost <= 0) return this.joinGroup();
    const [title, yes, no] = ['@C_BATTLEPREPAREVIEW_JOINGROUP1', '@C_YES', '@C_NO'].map(id => TEXT(id));
    const question = TEXT_F('@C_BATTLEPREPAREVIEW_JOINGROUP2', cost);
    const answer = (selection: boolean) => this.joinGroupConfirmHandler(selection);
    const id = Const.CONFIRM_ID_BATTLE_PREPARE_JOIN_GROUP;
    G2ViewMgr.inst().showConfirmDialog(title, question, yes, no, null, answer, id);
  }
  joinGroupConfirmHandler(selection: boolean): void {
    if (selection) this.joinGroup();
  }
  joinGroup(): void {
    const role = G2BattleMgr_V1.inst().getRoleBattleInfo();
    const status = role?.getBattleStatus();
    if (status !== OBSERVER) return Log.error(`BattlePrepareView.joinGroup():invalid battle status:${status}`);
    G2BattleMgr_V1.inst().joinBattleStubGroup(role!.getBattleInstanceID(), role!.getBattleID());
  }
  onLeaveGroupBtnClick(): void {
    G2BattleMgr_V1.inst().leaveBattleStubGroup();
  }
  onExitObserverBtnClick(): void {
    G2BattleMgr_V1.inst().leaveBattleStubObserver(code => {
      if (code === 0) this.removeSelf();
    });
  }
  onReadyBtnClick(): void {
    G2BattleMgr_V1.inst().ready(() => {
      this.ui_readyBtn.visible = false;
      this.ui_ready.visible = true;
    });
  }
  onRequestAssBtnClick(): void {
    if (this.m_isAssRequestSent) return G2ViewMgr.inst().tip(TEXT('@C_BATTLEPREPAREVIEW_REQUESTASS1'));
    G2TeamMgr.inst().requestAssBattle(() => {
      G2ViewMgr.inst().tip(TEXT('@C_BATTLEPREPAREVIEW_REQUESTASS2'));
      this.m_isAssRequestSent = true;
    });
  }

  // Auto-play presses the same buttons

  private onEventNeiguaJoinGroup(): void {
    if (this.m_joinGroupBtn.visible) this.onJoinGroupBtnClick();
  }
  private onEventNeiguaReady(): void {
    if (this.ui_readyBtn.visible) this.onReadyBtnClick();
  }
  private onEventNeiguaRequestAss(): void {
    if (this.m_requestAssBtn.visible) this.onRequestAssBtnClick();
  }
}
registerView('g2.battle.view.BattlePrepareView', BattlePrepareView);
