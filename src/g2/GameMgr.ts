import { createView, Dictionary } from 'engine';
import { ClientTrace } from 'g/clienttrace/ClientTrace';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { GDevice } from 'g/device/GDevice';
import { G2AccountMgr } from 'g2/account/AccountMgr';
import { G2BattleMgr_V1 } from 'g2/battle/BattleMgr_V1';
import { Const } from 'g2/define/Const';
import type { Command } from 'g2/define/commands';
import { G2Errors } from 'g2/define/Errors';
import type { Messages } from 'g2/define/messages.gen';
import type { Rec } from 'g2/define/records';
import { attempt, endSession } from 'g2/game/ending';
import { filterWord } from 'g2/game/filterWord';
import * as notices from 'g2/game/notices';
import { Overlay } from 'g2/game/Overlay';
import { registerRedSpots } from 'g2/game/redSpots';
import {
  commonResponse,
  forgetResponseHandlers,
  lookupResponseHandler,
  type ResponseHandler,
  regResponseHandler,
} from 'g2/game/responses';
import { installGameData } from 'g2/game/snapshot';
import { playSoundByAudioID } from 'g2/game/sounds';
import { InfoRoleBrief } from 'g2/info/InfoRoleBrief';
import { TEXT } from 'g2/lang/LangMgr';
import { RechargeMgr } from 'g2/recharge/RechargeMgr';
import { G2SMRZMgr } from 'g2/smrz/SMRZMgr';
import { UMeng } from 'g2/track/UMeng';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { G2DeadMgr } from './DeadMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2MsgMgr } from './MsgMgr';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2RoleBuffMgr } from './RoleBuffMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2SecondPwdMgr } from './SecondPwdMgr';
import { G2ViewMgr } from './ViewMgr';
import { G2WorldMgr } from './WorldMgr';

/**
 * The game session, in order: `init`, `login`, `createRoleReq` for players without a role, `enter`, `logout`. Messages
 * about changes to the role stand in `game/notices.ts`.
 */
export class G2GameMgr extends Manager {
  /** The new role, until the server has made it. */
  private m_newRole = new InfoRoleBrief();
  private readonly m_overlay = new Overlay(Overlay.tellSilence);

  init(): void {
    this.regResponseHandler(
      Const.RESPONSE_TYPE_TIP,
      Const.REASON_RES_COLLECT,
      G2NetMgr.NETCMD_ITEMBAG_UPDATE_PUSH,
      this.__tipResponse_ResCollect,
    );
    this.installFloatListener();
    this.onPush(G2NetMgr.CREATE_ROLE_RSP, this.onRoleCreated);
    this.onPush(G2NetMgr.NET_PUSH_ERROR, this.netpushError);
    this.onPush(G2NetMgr.NET_PUSH_KILL, this.netpushKill);
  }
  override deinit(): void {
    super.deinit();
    forgetResponseHandlers();
    this.m_overlay.hide();
    G2EventMgr.inst().off(G2EventMgr.EVENT_ID_ENTER_NODE, this, this.showNodeScene);
  }

  /** Starts the messages about changes in the role's life. */
  installFloatListener(): void {
    this.listen(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, notices.floatOnPropertyUpdate);
    this.listen(G2EventMgr.EVENT_ID_ROLE_NODE_STATUS_UPDATE, notices.floatOnNodeStatusUpdate);
    this.listen(G2EventMgr.EVENT_ID_ITEMBAG_UPDATE, notices.onEventItemBagUpdate);
    this.listen(G2EventMgr.EVENT_ID_KNOWLEDGE_CREATE, notices.floatOnKnowledgeCreate);
    this.listen(G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, notices.floatOnKnowledgeLvExpUpdate);
    this.listen(G2EventMgr.EVENT_ID_SKILL_CREATE, notices.floatOnSkillCreate);
    this.listen(G2EventMgr.EVENT_ID_SKILL_LV_EXP_UPDATE, notices.floatOnSkillLvExpUpdate);
    this.listen(G2EventMgr.EVENT_ID_QUEST_ACCPTED, notices.floatOnQuestAccepted);
    this.listen(G2EventMgr.EVENT_ID_QUEST_PROGRESS_UPDATE, notices.floatOnQuestProgressUpdate);
    this.listen(G2EventMgr.EVENT_ID_QUEST_COMMITED, notices.floatOnQuestCommit);
    this.listen(G2EventMgr.EVENT_ID_WALLET_UPDATE, notices.floatOnRoleWalletUpdate);
    this.listen(G2EventMgr.EVENT_ID_ITEM_DURABILITY_UPDATE, notices.floatOnItemDurabilityUpdate);
    this.listen(G2EventMgr.EVENT_ID_MONTHCARD_UPDATE, notices.floatOnMonthCardUpdate);
    this.listen(G2EventMgr.EVENT_ID_ROLE_DRESS_LOCK_STATUS_UPDATE, notices.floatOnRoleDressLockStatusUpdate);
    this.listen(G2EventMgr.EVENT_ID_ZAIJU_UNLOCK, notices.floatOnZaijuUnlock);
    this.listen(G2EventMgr.EVENT_ID_ROLE_PET_CREATE, notices.onEventPetCreate);
    this.listen(G2EventMgr.EVENT_ID_FURN_SKIN_UNLOCK, notices.floatOnFurnSkinUnlock);
  }

  // Login

  /** The callback gets the result code. */
  login(account: Rec<'InfoAccount'>, loginToken: string, callback?: (error: number) => unknown): void {
    const { id, mobile: loginName, type: accountType, channel, createTime, lastLoginTime, aplTest } = account;
    const request = {
      accountInfo: { id, loginName, accountType, channel, createTime, lastLoginTime, aplTest },
      loginToken,
      gameID: G2AccountMgr.inst().getSelectedGameID(),
    };
    ClientTrace.inst().trace('game_login_req');
    const onReply = (msg: Messages['NetPack_Login_RSP']) => {
      ClientTrace.inst().trace('game_login_rsp');
      const error = G2NetMgr.getErrorCode(msg);
      if (error === GErrors.OK) this.cacheRoles(msg);
      callback?.(error);
    };
    this.ask(G2NetMgr.NET_RPC_LOGIN, request, onReply, { overlay: false, silent: true });
  }
  private cacheRoles({ roles, roleLockReasons }: Messages['NetPack_Login_RSP']): void {
    const lockReasons = new Dictionary<string, number>();
    const list = roles.map((message, i) => {
      const role = new InfoRoleBrief();
      role.initFromObj(message);
      if (i < roleLockReasons.length) lockReasons.set(message.id, roleLockReasons[i]);
      return role;
    });
    list.sort((a, b) => b.createTime - a.createTime);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_ROLE_LIST, list);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_ROLE_LOCK_REASONS, lockReasons);
  }
  /** 0 for a role that isn't locked. */
  getRoleLockReason(roleID: string): number {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LOCK_REASONS)?.get(roleID) ?? 0;
  }

  /** The answer comes as `CREATE_ROLE_RSP`. */
  createRoleReq(name: string, gender: number, nielian: Dictionary<number, number>, backgroundId: number): void {
    if (filterWord(name).hasDirty) return G2ViewMgr.inst().tipError(G2Errors.ERR_ROLE_NAME_DIRTY);
    G2NetMgr.inst().send2gate(G2NetMgr.CREATE_ROLE_REQ, 'NetPack_CreateRole_REQ', {
      name,
      gender,
      nielian: nielian.keys.flatMap((part, i) => [part, nielian.values[i]]),
      backgroundId,
      gameID: G2AccountMgr.inst().getSelectedGameID(),
    });
    ClientTrace.inst().trace('create_role_req');
    this.m_newRole = Object.assign(new InfoRoleBrief(), { name, gender, nielian, backgroundId });
    this.m_overlay.show();
  }
  /** After a late answer the player may be back at the list of roles. */
  private onRoleCreated({ error, id }: Messages['NetPack_CreateRole_RSP']): void {
    this.m_overlay.hide();
    if (error !== GErrors.OK) return;
    const [role, trade] = [this.m_newRole, G2DataMgr.inst().lookupBackground(this.m_newRole.backgroundId)];
    role.id = id;
    if (trade) role.knowledgeLvs.set(trade.MainKnowledgeID, 1); // every role begins with this level
    G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ROLE_LIST)?.unshift(role);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_LIST_UPDATE);
  }

  // Entry

  /** The overlay stays until there is a place to see, so that nobody can enter a second time. */
  enter(roleID: string): void {
    const request = {
      id: roleID,
      deviceInfo: GDevice.getDeviceInfo()?.toNetOBJ(),
      smrzInfo: G2SMRZMgr.inst().getSmrzInfo()?.toObj({}),
      aplTest: this.isAplTest(),
    };
    ClientTrace.inst().trace('enter_game_req');
    const onReply = (msg: Messages['NetPack_EnterGame_RSP']) => {
      if (G2NetMgr.getErrorCode(msg) !== GErrors.OK) {
        // On the list of roles the player can try again. After a story no screen is left, so the list of games comes
        // back.
        if (!G2ViewMgr.inst().getCurScene()) this.logoutAndGotoGameList();
        return void G2NetMgr.detectError(msg);
      }
      ClientTrace.inst().trace('enter_game_rsp');
      this.installGameData(msg.gameData!);
      this.waitForPayment();
      UMeng.logEvent(UMeng.EVENT_GAME_ENTER);
    };
    this.ask(G2NetMgr.NET_RPC_ENTER_GAME, request, onReply, { silent: true });
  }
  installGameData(gameData: Messages['GameData']): void {
    installGameData(gameData);
  }

  /** The shell may need seconds to name the ways to pay. */
  private waitForPayment(): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    G2ViewMgr.inst().showLoading();
    RechargeMgr.inst().init(() => {
      if (G2RoleMgr.inst().getMyRoleInfo() !== role) return; // logged out meanwhile
      G2ViewMgr.inst().hideLoading();
      this.start();
    });
  }
  private start(): void {
    registerRedSpots();
    G2WorldMgr.inst().initWorldGraphics();
    if (G2DeadMgr.inst().getDeadStatus()) {
      G2ViewMgr.inst().removeCurScene();
      G2DeadMgr.inst().showDeadView();
    } else this.enterGame(!!G2ViewMgr.inst().getCurScene());
    G2MsgMgr.inst().loadCache(() => this.welcome());
    if (G2SecondPwdMgr.inst().getRoleSecondPwdInfo()?.resetStatus === Const.SECOND_PWD_RESET_STATUS_RESETTING) {
      const [title, content, button] = ['@C_CONFIRM_TITLE', '@C_SECOND_PWD_RESETSTATUS_TIP', '@C_CONFIRM_SURE'];
      G2ViewMgr.inst().showInfoDialog(TEXT(title), TEXT(content), TEXT(button));
    }
    G2RoleBuffMgr.inst().caculateRadEffect();
  }
  private welcome(): void {
    const group = this.getQQ();
    if (!group) return;
    const line = '-'.repeat(48);
    const invitation = `<font color='#FFFFFF'>欢迎加入官方交流群:</font>&nbsp;&nbsp;<font color='#cd9b00'>${group}</font>`;
    for (const text of [line, "<font color='#FFFFFF'>欢迎来到苍垣纪行,<br></font>", invitation, line]) {
      G2MsgMgr.inst().pushSystemMsg(text);
    }
  }

  /** Brings the role to where it is, even if its room is refused. On the list of roles the player can try again then. */
  enterGame(canTryAgain = false): void {
    const role = G2RoleMgr.inst().getMyRoleInfo()!;
    const posType = role.getAddr().getPosType();
    if (role.getMovingStatus()) G2NodeMgr.inst().enter();
    else if (posType === Const.POS_TYPE_NODE) G2NodeMgr.inst().netNodeLoad();
    else if (posType === Const.POS_TYPE_CAMP || posType === Const.POS_TYPE_FURN) {
      G2NodeMgr.inst().journey.loadRoom((error: number) => {
        if (error !== GErrors.OK) G2ViewMgr.inst().tip(TEXT('@C_GAMEMGR_LOADCAPMFAIL'));
        if (error !== GErrors.OK && canTryAgain) return;
        this.showNodeScene();
        G2BattleMgr_V1.inst().autoRecoverBattle();
      });
    } else Log.fatal(`invalid posType:${posType}`);
  }
  /** The main scene comes with the first node that is loaded, however long the way there is. */
  showNodeSceneOnEnterNode(): void {
    G2EventMgr.inst().once(G2EventMgr.EVENT_ID_ENTER_NODE, this, this.showNodeScene);
  }
  private showNodeScene(): void {
    G2EventMgr.inst().off(G2EventMgr.EVENT_ID_ENTER_NODE, this, this.showNodeScene);
    G2ViewMgr.inst().showScene(createView('g2.view.node.NodeScene'));
  }

  /** The number of the players' group; "" when there is none. */
  getQQ(): string {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_ACCOUNT_SERVER_INFO)?.qq ?? '';
  }
  isAplTest(): boolean {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_APL_TEST) ?? false;
  }
  /** Only the console sets it. */
  getBSQSIM(): boolean {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_BSQ_SIM) ?? false;
  }

  // The end

  logout(): void {
    this.leaveGame();
    G2AccountMgr.inst().showAccountScene();
  }
  logoutAndGotoGameList(): void {
    this.leaveGame();
    G2AccountMgr.inst().showGameListScene();
  }
  /** Leaves the stage empty. Screens save when they close, so they close while the role is still there. */
  leaveGame(): void {
    attempt(() => G2ViewMgr.inst().closeAllDialog());
    attempt(() => G2ViewMgr.inst().destroyCurScene());
    this.logoutUnload();
  }
  /** Ends the session in whatever state it is. The caller closes the screens. */
  logoutUnload(): void {
    endSession();
  }

  private netpushError(message: Messages['NetPack_CommonError_RSP']): void {
    G2NetMgr.detectError(message);
  }
  /** The server has ended the session. */
  private netpushKill(message: Messages['NetPack_CommonError_RSP']): void {
    this.logout();
    const reason = message.errorMsg || G2DataMgr.inst().errorMsg(message.error) || TEXT('@C_GAMEMGR_KILLED');
    G2ViewMgr.inst().showInfoDialog(TEXT('@C_CONFIRM_TITLE'), reason, TEXT('@C_CONFIRM_SURE'));
  }

  // Answers of the server

  regResponseHandler(type: number, reason: number, netcmd: Command, method: ResponseHandler): void {
    regResponseHandler(type, reason, netcmd, method.bind(this));
  }
  /** Nothing is shown here, for the bag's own notices tell what was collected. */
  private __tipResponse_ResCollect(): boolean {
    return false;
  }

  static readonly commonResponse = commonResponse;
  static readonly lookupResponseHandler = lookupResponseHandler;
  static readonly filterWord = filterWord;
  static readonly playSoundByAudioID = playSoundByAudioID;
}
