import { type Callback, call, createView, type Sprite, timer, type Views } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Addr } from 'g2/common/Addr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import { G2Errors } from 'g2/define/Errors';
import type { Messages } from 'g2/define/messages.gen';
import { G2EventMgr } from 'g2/EventMgr';
import { G2GuideMgr } from 'g2/GuideMgr';
import { commonResponse } from 'g2/game/responses';
import { type BattleActionReq, createBattleActionReqFromObj } from 'g2/info/BattleActionReq';
import { InfoBattle } from 'g2/info/InfoBattle';
import { InfoBattleResult } from 'g2/info/InfoBattleResult';
import { InfoBattleStub } from 'g2/info/InfoBattleStub';
import type { InfoBattleUnit } from 'g2/info/InfoBattleUnit';
import { InfoBattleUnitStatic } from 'g2/info/InfoBattleUnitStatic';
import type { InfoRoleBattle } from 'g2/info/InfoRoleBattle';
import { Manager } from 'g2/Manager';
import { G2MsgMgr } from 'g2/MsgMgr';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2TeamMgr } from 'g2/TeamMgr';
import { G2ViewMgr } from 'g2/ViewMgr';
import { BattleEventDispatcherFactory } from './InstanceBattleEventDispatcher';
import { parseJson } from './parseJson';

type BattlePlayer = InstanceType<Views['g2.battle.view.BattlePlayer']>;
type BattlePrepareView = InstanceType<Views['g2.battle.view.BattlePrepareView']>;
type BattleResultDialog = InstanceType<Views['g2.battle.view.BattleResultDialog']>;

const { ROLE_BATTLE_STATUS_IDEL: IDEL, ROLE_BATTLE_STATUS_OBSERVER: OBSERVER } = Const;
const { ROLE_BATTLE_STATUS_PREPARE: PREPARE, ROLE_BATTLE_STATUS_FIGHTING: FIGHTING } = Const;

/** Battles, from the lobby to the result. The servers lead them; the role's battle record follows their messages. */
export class G2BattleMgr_V1 extends Manager {
  private static s_battlePlayer: BattlePlayer | null = null;

  private m_battleStubInfo: InfoBattleStub | null = null;
  private m_battlePrepareView: BattlePrepareView | null = null;
  private m_resultDialog: BattleResultDialog | null = null;
  /** The number of own battles that have gathered or begun. */
  private m_turns = 0;
  /** Ids of battles that were called off. */
  private readonly m_calledOff = new Set<string>();
  /** News that the player gets once the battle is over. */
  private m_news: (() => void)[] = [];

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_BATTLE_PREPARE, this.onNetPushBattlePrepare);
    this.onPush(G2NetMgr.NET_PUSH_BATTLE_START, this.onBattleStartPush);
    this.onPush(G2NetMgr.NET_PUSH_BATTLE_CANCELED, this.netHandlerBattleCanceledPush);
    this.onPush(G2NetMgr.NET_PUSH_BATTLE_END, this.onNetpushBattleEnd);
    this.onPush(G2NetMgr.NET_CMD_BATTLE_ACTION_RSP, this.onBattleActionReqRsp);
    this.onPush(G2NetMgr.NET_PUSH_BATTLE_STUB_UPDATE, this.netPushBattleStubUpdate);
  }
  override deinit(): void {
    super.deinit();
    this.closeBattlePlayer();
    G2BattleMgr_V1.s_battlePlayer?.destroy();
    G2BattleMgr_V1.s_battlePlayer = null;
    this.m_battlePrepareView?.destroy();
    this.m_battlePrepareView = this.m_battleStubInfo = this.m_resultDialog = null;
    this.m_news = [];
    this.m_calledOff.clear();
    timer.clearAll(this);
  }

  // The role's part in the battle

  getRoleBattleInfo(): InfoRoleBattle | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.getRoleBattleInfo() ?? null;
  }
  private ownBattleID(): string {
    return this.getRoleBattleInfo()?.getBattleID() ?? '';
  }
  private setRoleBattle(status: number, battleID?: string, instanceID?: number): void {
    const role = this.getRoleBattleInfo();
    role?.setBattleStatus(status);
    if (battleID !== undefined) role?.setBattleID(battleID);
    if (instanceID !== undefined) role?.setBattleInstanceID(instanceID);
  }
  /**
   * For answers about a lobby. The push that ends the lobby may overtake them, and then they describe an old state. The
   * role's status alone doesn't show that: a role that asked to watch is idle before and after.
   */
  private ifNothingHappened<Answer extends unknown[]>(battleID: string, step: (...answer: Answer) => unknown) {
    const turns = this.m_turns;
    return (...answer: Answer) => this.m_turns === turns && !this.m_calledOff.has(battleID) && step(...answer);
  }

  // Pushes of the servers

  private onNetPushBattlePrepare({ battleStubInfo }: Messages['NetPack_BattlePrepare_PUSH']): void {
    if (!battleStubInfo) return Log.error('BattleMgr_V1.onNetPushBattlePrepare():null battleStubPb');
    const stub = stubOf(battleStubInfo);
    const field = stub.getBattleFieldInfo();
    if (!field) return;
    this.m_turns++;
    this.setRoleBattle(PREPARE, field.battleID, field.battleInstanceID);
    if (field.prepareSeconds > 0) this.openLobby(stub);
  }

  private onBattleStartPush({ newBattleStatus }: Messages['NetPack_BattleStart_PUSH']): void {
    this.m_turns++;
    if (newBattleStatus === IDEL) this.setRoleBattle(IDEL, '', 0);
    else this.setRoleBattle(newBattleStatus);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BATTLE_START);
    if (newBattleStatus === FIGHTING) this.enterBattle(true);
  }

  private netHandlerBattleCanceledPush({ battleID }: Messages['NetPack_Battle_Canceled_PUSH']): void {
    const asker = 'BattleMgr_V1.netHandlerBattleCanceledPush():';
    this.m_calledOff.add(battleID);
    const role = this.getRoleBattleInfo();
    const status = role?.getBattleStatus();
    const isWaiting = status === OBSERVER || status === PREPARE;
    const isMine = isWaiting && role!.getBattleID() === battleID;
    if (isMine) this.setRoleBattle(IDEL, '', 0);
    else if (!this.isLobbyDisplay(battleID)) {
      return Log.error(asker + (isWaiting ? 'dismatch battleID' : `invalid battleStatus:${status}`));
    }
    for (const member of G2TeamMgr.inst().getTeamInfo()?.getMembers() ?? []) {
      if (member.getAssInfo()?.getBattleID() === battleID) member.setAssInfo(null);
    }
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BATTLE_CANCELED);
  }

  private onNetpushBattleEnd({ resultInfo }: Messages['NetPack_Battle_End_PUSH']): void {
    if (!resultInfo) return Log.error("BattleMgr_V1.onNetpushBattleEnd():can't find resultInfo in pushPb.");
    const result = new InfoBattleResult();
    result.initFromObj(resultInfo);
    this.setRoleBattle(IDEL, '', 0);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BATTLE_END, result);
    this.showBattleResultDialog(result);
    G2GuideMgr.inst().run((guides, _guide, running) => {
      if (running === G2GuideMgr.GUIDE_ID_12_BATTLE) guides.hideGuide();
    });
  }

  private netPushBattleStubUpdate({ updates }: Messages['NetPack_BattleStub_Update_PUSH']): void {
    const stub = this.m_battleStubInfo;
    if (!stub) return;
    const { joinUnits = [], joinGroups = [], leaveGroups = [] } = updates ?? {};
    for (const [i, group] of joinGroups.entries()) {
      if (!joinUnits[i]) continue;
      const unit = new InfoBattleUnitStatic();
      unit.initFromObj(joinUnits[i]);
      stub.addUnit(unit, group);
    }
    for (const idx of leaveGroups) stub.removeUnit(idx);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_BATTLE_STUB_UPDATE);
  }

  // The battle

  /**
   * Nothing may wait between the answer and the first event, or events would be lost. A new fight may come without a
   * lobby, while the player reads another screen.
   */
  enterBattle(isNew = false): void {
    const asker = 'BattleMgr.enterBattle():';
    this.ask(
      G2NetMgr.NET_RPC_BATTLE_ENTER,
      null,
      reply => {
        if (commonResponse(G2NetMgr.NET_RPC_BATTLE_ENTER, reply)) return;
        const role = this.getRoleBattleInfo();
        const status = role?.getBattleStatus();
        if (status !== FIGHTING) return Log.error(`${asker}invalid role battle status:${status}`);
        const { battleInfo } = reply ?? {};
        if (!battleInfo || (battleInfo.battleFieldInfo?.battleID ?? '') !== role!.getBattleID()) {
          return Log.error(`${asker}dismatch battleID.`);
        }
        if (isNew) this.clearView();
        this.playBattle(battleInfo);
      },
      { overlay: false, silent: true },
    );
  }
  private playBattle(battleInfo: Messages['Battle']): void {
    const battle = new InfoBattle();
    battle.initFromObj(battleInfo);
    this.m_resultDialog?.close(); // the result of an earlier battle would take this one off the screen
    const player = G2BattleMgr_V1.getBattlePlayerInst();
    player.setEnableControl(true);
    player.setShowDirection(battle.getBattlePlayerShowDirection(G2RoleMgr.inst().getMyID() ?? ''));
    player.play(BattleEventDispatcherFactory.createInstantDispatcher(battle));
  }

  actionReq(action: Maybe<BattleActionReq>): void {
    if (!action) return Log.error('BattleMgr:null _actionReq');
    const json = JSON.stringify(action.toJson());
    G2NetMgr.inst().send2gate(G2NetMgr.NET_CMD_BATTLE_ACTION_REQ, 'NetPack_Battle_Action_REQ', { actionReq: { json } });
    Log.debug(`post action req:${json}`);
  }
  /** Tells only whether the action was accepted. Its effects come with the battle's events. */
  private onBattleActionReqRsp({ errorCode, actionReq }: Messages['NetPack_Battle_Action_RSP']): void {
    const action = actionReq ? createBattleActionReqFromObj(parseJson(actionReq.json)) : null;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ACTION_RSP, [errorCode, action]);
  }
  /** The fight begins with a push, like any other. */
  attackOtherRole(roleID: string): void {
    this.ask(G2NetMgr.NET_RPC_BATTLE_ATTACK_OTHER_ROLE, { roleID }, null, { overlay: false });
  }

  /** Takes the role back into the battle that it was in before. */
  autoRecoverBattle(): void {
    timer.nextFrame(this, this.tellNews); // a challenge that opens again closes all other dialogs
    const role = this.getRoleBattleInfo();
    if (!role) return Log.error('BattleMgr_V1.autoRecoverBattle():null battleInfo');
    const status = role.getBattleStatus();
    if (status === FIGHTING) this.enterBattle();
    if (status === OBSERVER || status === PREPARE) this.getBattleStub(role.getBattleInstanceID(), role.getBattleID());
  }

  // The lobby

  battleStubInfo(): InfoBattleStub | null {
    return this.m_battleStubInfo;
  }
  installBattleStub(stub: InfoBattleStub): void {
    this.m_battleStubInfo = stub;
  }
  private openLobby(stub: InfoBattleStub): void {
    this.installBattleStub(stub);
    this.showBattlePrepareView();
  }

  joinBattleStubObserver(instanceID: number, battleID: string, group: number): void {
    const watch = this.ifNothingHappened(battleID, (stub: InfoBattleStub) => {
      this.setRoleBattle(OBSERVER, battleID, instanceID);
      this.openLobby(stub);
    });
    this.ask(
      G2NetMgr.NET_RPC_BATTLE_STUB_JOIN_OBSERVER,
      { instanceID, battleID, group },
      reply => {
        const place = reply?.error === G2Errors.ERR_BATTLE_JOIN_OBSERVER_WRONG_ADDR && placeOf(reply.adr);
        if (place) return G2ViewMgr.inst().tip(`需要先移动到 ${place.toWorldRegionNodeStr()} 才能加入战斗.`);
        if (G2NetMgr.detectError(reply)) return;
        watch(stubOf(reply?.battleStubInfo));
      },
      { silent: true },
    );
  }
  getBattleStub(instanceID: number, battleID: string): void {
    const open = this.ifNothingHappened(battleID, (reply: Messages['NetPack_BattleStubGet_RSP'] | null) =>
      this.openLobby(stubOf(reply?.battleStubInfo)),
    );
    this.ask(G2NetMgr.NET_RPC_BATTLE_STUB_GET, { instanceID, battleID }, open, { overlay: false });
  }
  /**
   * The role counts as idle even if the server refuses, but not if it has joined a side meanwhile: it would miss the
   * battle. The completion gets the code of the answer, unless that lobby has closed by itself.
   */
  leaveBattleStubObserver(complete: ((code: number) => void) | null = null): void {
    const battleID = this.ownBattleID();
    this.ask(
      G2NetMgr.NET_RPC_BATTLE_STUB_LEAVE_OBSERVER,
      null,
      reply => {
        if (this.ownBattleID() !== battleID) return;
        const code = G2NetMgr.getErrorCode(reply);
        if (code === 0 || this.getRoleBattleInfo()?.getBattleStatus() === OBSERVER) this.setRoleBattle(IDEL, '', 0);
        complete?.(code);
      },
      { overlay: false, silent: true },
    );
  }
  joinBattleStubGroup(battleInstanceID: number, battleID: string, group: number = Const.BATTLE_GROUP_NONE): void {
    const side = group === Const.BATTLE_GROUP_NONE ? {} : { group };
    const join = this.ifNothingHappened(battleID, () => this.takePlace(PREPARE, battleID, battleInstanceID));
    const request = { battleInstanceID, battleID, ...side };
    this.ask(G2NetMgr.NET_RPC_BATTLE_STUB_JOIN_GROUP, request, join, { overlay: false });
  }
  leaveBattleStubGroup(): void {
    const leave = this.ifNothingHappened(this.ownBattleID(), () => this.takePlace(OBSERVER));
    this.ask(G2NetMgr.NET_RPC_BATTLE_STUB_LEAVE_GROUP, null, leave, { overlay: false });
  }
  /**
   * Sets the role's place in the lobby, whose buttons change with its update. An update that came before the answer has
   * found the old status.
   */
  private takePlace(status: number, battleID?: string, instanceID?: number): void {
    this.setRoleBattle(status, battleID, instanceID);
    const side = this.m_battleStubInfo?.getGroupIDWithRoleID(G2RoleMgr.inst().getMyID() ?? '');
    const isUpdated = (side !== Const.BATTLE_GROUP_NONE) === (status === PREPARE);
    if (isUpdated && this.isPrepareViewDisplay()) this.getBattlePrepareView().refreshBtns();
  }
  ready(complete: Callback = null): void {
    const isReady = this.ifNothingHappened(this.ownBattleID(), () => call(complete));
    this.ask(G2NetMgr.NET_RPC_BATTLE_READY, null, isReady);
  }

  getBattlePrepareView(): BattlePrepareView {
    this.m_battlePrepareView ??= this.tellAfter(createView('g2.battle.view.BattlePrepareView'));
    return this.m_battlePrepareView;
  }
  private tellAfter<Screen extends Sprite>(screen: Screen): Screen {
    screen.on('undisplay', this, () => this.m_news.length && timer.nextFrame(this, this.tellNews));
    return screen;
  }
  /** Closes dialogs and chat, for nothing may lie over a fight. */
  private clearView(): void {
    G2ViewMgr.inst().closeAllDialog();
    G2MsgMgr.inst().closeFullDialog();
  }
  showBattlePrepareView(): void {
    this.clearView();
    this.m_battlePrepareView?.removeSelf(); // the view draws its lobby when it comes on stage
    G2ViewMgr.inst().showNode(this.getBattlePrepareView(), G2ViewMgr.LAYER_BATTLE_PLAYER);
  }
  isPrepareViewDisplay(): boolean {
    return !!this.m_battlePrepareView?.displayedInStage;
  }
  /** Asked where a lobby ends: it also has to close for a role that counts as idle. */
  private isLobbyDisplay(battleID: string): boolean {
    return this.isPrepareViewDisplay() && this.m_battleStubInfo?.getBattleFieldInfo()?.battleID === battleID;
  }

  // The battle screen and what follows it

  static getBattlePlayerInst(): BattlePlayer {
    G2BattleMgr_V1.s_battlePlayer ??= createView('g2.battle.view.BattlePlayer');
    return G2BattleMgr_V1.s_battlePlayer;
  }
  isBattlePlayerDisplay(): boolean {
    return !!G2BattleMgr_V1.s_battlePlayer?.displayedInStage;
  }
  /** Ends the battle on show: none goes on off the stage. */
  closeBattlePlayer(): void {
    G2BattleMgr_V1.s_battlePlayer?.removeSelf();
    G2BattleMgr_V1.s_battlePlayer?.deinit();
  }
  /** True from the lobby until the fight has left the screen, which it does with its result. */
  isInBattle(): boolean {
    if (this.getRoleBattleInfo()?.getBattleStatus() !== IDEL) return true;
    return this.isPrepareViewDisplay() || this.isBattlePlayerDisplay();
  }
  /**
   * For dialogs that open by themselves: one would lie over the fight, and a lobby would close it unread. Dialogs that
   * close all others come `first`.
   */
  afterBattle(tell: () => void, first = false): void {
    if (first) this.m_news.unshift(tell);
    else this.m_news.push(tell);
    this.tellNews();
  }
  /** Dead roles get the news after their rebirth. */
  private tellNews(): void {
    const hasResult = this.m_resultDialog?.displayedInStage; // perhaps of a fight that never came on the screen
    if (this.isInBattle() || hasResult || G2RoleMgr.inst().getMyRoleInfo()?.getDeadStatus()) return;
    for (const tell of this.m_news.splice(0)) tell();
  }
  showBattleResultDialog(result: InfoBattleResult): void {
    this.m_resultDialog = this.tellAfter(createView('g2.battle.view.BattleResultDialog'));
    this.m_resultDialog.setUserData(result);
    G2ViewMgr.inst().showDialog(this.m_resultDialog);
  }

  /** Null for a player who watches. */
  static getMyUnitInfoFromBattlePlayer(player: Maybe<Pick<BattlePlayer, 'getBattleInfo'>>): InfoBattleUnit | null {
    const asker = 'BattleMgr.getMyUnitInfoFromBattlePlayer():';
    const battle = player?.getBattleInfo();
    if (battle) return battle.getRoleUnitInfo(G2RoleMgr.inst().getMyID() ?? '');
    Log.error(asker + (player ? 'null battleInfo.' : 'null _battlePlayer'));
    return null;
  }
  /** Seconds until the player's special weapon is ready. */
  static getMySpecialWeaponRemainPrepareTime(player: Maybe<Pick<BattlePlayer, 'getBattleInfo'>>): number {
    const mine = G2BattleMgr_V1.getMyUnitInfoFromBattlePlayer(player);
    if (!mine) {
      Log.error('BattleMgr_V1.getMySpecialWeaponRemainPrepareTime null myUnitInfo.');
      return 0;
    }
    const asker = 'getMySpecialWeaponRemainPrepareTime';
    const weapon = mine.getStaticDataInfo().selectSpecialWeapon;
    if (!weapon) {
      Log.debug(`${asker} zero specialWeaponCfgID`);
      return 0;
    }
    const prepareTime = G2DataMgr.inst().lookupSpecialWeapon(weapon)?.PrepareTime ?? 0;
    const elapseTime = player!.getBattleInfo()!.getElapseSeconds();
    const remainTime = prepareTime - elapseTime;
    Log.debug(`${asker} elapseTime:${elapseTime} prepareTime:${prepareTime} remainTime:${remainTime}`);
    return Math.max(0, remainTime);
  }
}

function stubOf(message: Maybe<Messages['BattleStub']>): InfoBattleStub {
  const stub = new InfoBattleStub();
  stub.initFromObj(message);
  return stub;
}

function placeOf(address: Maybe<string>): Addr | null {
  try {
    return address ? Addr.valueOfString(address) : null;
  } catch {
    return null;
  }
}
