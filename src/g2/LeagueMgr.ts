import { type Callback, call, createView, Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { checkName } from './game/checkName';
import { InfoCampNodeBrief } from './info/InfoCampNodeBrief';
import { InfoLeagueBrief } from './info/InfoLeagueBrief';
import { InfoLeagueDetail } from './info/InfoLeagueDetail';
import { InfoLeagueRequest } from './info/InfoLeagueRequest';
import type { InfoRoleLeague } from './info/InfoRoleLeague';
import { InfoTopMemberEntry } from './info/InfoTopMemberEntry';
import { TEXT } from './lang/LangMgr';
import * as economy from './league/economy';
import * as trial from './league/trial';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2ViewMgr } from './ViewMgr';

/** Requests without the overlay: the player goes on while the server answers. */
const MEANWHILE = { overlay: false };

/**
 * Leagues: their members and ranks. Only the server takes the role into a league or out of it. Property and
 * competitions of leagues stand in `league/`.
 */
export class G2LeagueMgr extends Manager {
  /** A row for each rank, a cell for each action: 1 allows it. */
  static readonly s_leagueAuthTable: number[] = [
    // -, memo, kick, hand over, requests, upgrade, rename, declare war, vice chairmen
    [0, 0, 0, 0, 0, 0, 0, 0, 0], // in no league
    [0, 0, 0, 0, 0, 0, 0, 0, 0], // member
    [0, 1, 1, 0, 1, 0, 1, 1, 0], // vice chairman
    [0, 1, 1, 1, 1, 1, 1, 1, 1], // chairman
  ].flat();

  readonly getMaterials = economy.getMaterials;
  readonly syncWarehouse = economy.syncWarehouse;
  readonly syncMaterials = economy.syncMaterials;
  readonly donate = economy.donate;
  readonly getDailyDonate = economy.getDailyDonate;
  readonly getRemainDailyDonate = economy.getRemainDailyDonate;
  readonly upgrade = economy.upgrade;
  readonly syncShop = economy.syncShop;
  readonly shopBuy = economy.shopBuy;
  readonly updateShopBuyCount = economy.updateShopBuyCount;
  readonly getShopBuyCount = economy.getShopBuyCount;
  readonly getShopAvaliableBuyCount = economy.getShopAvaliableBuyCount;
  readonly perkInfo = economy.perkInfo;
  readonly perkFetch = economy.perkFetch;
  readonly showWarehouseDialog = economy.showWarehouseDialog;
  readonly showDonateDialog = economy.showDonateDialog;
  readonly showUpgradeDialog = economy.showUpgradeDialog;
  readonly showShopDialog = economy.showShopDialog;

  readonly rpcSLStart = trial.rpcSLStart;
  readonly rpcSLMyData = trial.rpcSLMyData;
  readonly rpcSLRecords = trial.rpcSLRecords;
  readonly rpcSLMembers = trial.rpcSLMembers;
  readonly rpcSLFetchReward = trial.rpcSLFetchReward;

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_LEAGUE_UPDATE, this.onRoleLeagueUpdatePush);
  }
  override deinit(): void {
    super.deinit();
    const cache = G2CacheMgr.inst();
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_LIST);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_DETAIL);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_MATERIALS);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_DAILY_DONATES);
    cache.remove(G2CacheMgr.CACHE_ID_LEAGUE_SHOP_BUY_COUNTS);
  }

  // The role's place

  getRoleLeagueInfo(): InfoRoleLeague | null {
    return G2RoleMgr.inst().getMyRoleInfo()?.roleLeagueInfo ?? null;
  }
  /** `LEAGUE_ROLE_UNKNOWN` for a role without a league. */
  getLeagueRole(): number {
    return this.getRoleLeagueInfo()?.leagueRole ?? Const.LEAGUE_ROLE_UNKNOWN;
  }
  private onRoleLeagueUpdatePush(push: Messages['NetPack_League_Update_PUSH']): void {
    const { leagueID, leagueRole } = push;
    this.getRoleLeagueInfo()?.initFromObj(push);
    if (leagueRole === Const.LEAGUE_ROLE_CHAIRMAN) this.getDetailInfo()?.setChairman(G2RoleMgr.inst().getMyID() ?? '');
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_LEAGUE_UPDATE, [leagueID, leagueRole]);
  }

  // Rights of each rank

  static checkAuth(leagueRole: number, action: number): boolean {
    if (!Const.checkLeagueRole(leagueRole)) return refuse(`invalid _role:${leagueRole}`);
    if (!Const.checkLeagueAction(action)) return refuse(`invalid _action:${action}`);
    const index = leagueRole * (Const.LEAGUE_ACTION_MAX + 1) + action;
    const table = G2LeagueMgr.s_leagueAuthTable;
    return index < table.length ? table[index] === 1 : refuse(`invalid index, _role:${leagueRole} _action:${action}`);
  }
  /** The table of rights as a text, for developers. */
  static printAuthTable(): string {
    let text = '';
    for (let role = Const.LEAGUE_ROLE_UNKNOWN + 1; role <= Const.LEAGUE_ROLE_MAX; role++) {
      text += `${TEXT(Const.getLeagueRoleName(role))} `;
      for (let action = Const.LEAGUE_ACTION_UNKNOWN + 1; action <= Const.LEAGUE_ACTION_MAX; action++) {
        text += `${TEXT(Const.getLeagueActionName(action))}:${G2LeagueMgr.checkAuth(role, action) ? 'O' : 'X'}\t`;
      }
      text += '\n';
    }
    return text;
  }

  // Finding, founding and joining a league

  static checkLeagueName(leagueName: Maybe<string>): { success: boolean; errorMsg: string } {
    return checkName(leagueName, Const.LEAGUE_NAME_MIN, Const.LEAGUE_NAME_MAX);
  }
  /** A push brings the new league. */
  create(leagueName: string, complete: Callback): void {
    this.ask(G2NetMgr.NET_RPC_LEAGUE_CREATE, { leagueName }, () => call(complete));
  }
  /** A selection of leagues, made by the server. */
  queryList(readCache = true, writeCache = true, complete: Callback = null): void {
    const known = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_LEAGUE_LIST);
    if (readCache && known) return void call(complete, known);
    this.queryName('', (leagues: InfoLeagueBrief[]) => {
      if (writeCache) G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_LEAGUE_LIST, leagues);
      call(complete, leagues);
    });
  }
  queryName(leagueName = '', complete: Callback = null): void {
    const onReply = ({ list }: Messages['NetPack_LeagueQuery_RSP']) => call(complete, read(InfoLeagueBrief, list));
    this.ask(G2NetMgr.NET_RPC_LEAGUE_QUERY, { leagueName }, onReply);
  }
  request(leagueID: string, complete: Callback = null): void {
    if (!leagueID) return Log.error('LeagueMgr.request():null _leagueID');
    this.ask(G2NetMgr.NET_RPC_LEAGUE_REQUEST, { leagueID }, () => call(complete));
  }

  // Requests to join the role's league

  requestList(complete: Callback = null): void {
    const onReply = ({ list }: Messages['NetPack_LeagueRequestList_RSP']) =>
      call(complete, read(InfoLeagueRequest, list));
    this.ask(G2NetMgr.NET_RPC_LEAGUE_REQUEST_LIST, null, onReply);
  }
  dealRequest(roleID: string, agree: boolean, complete: Callback = null): void {
    if (!roleID || typeof agree !== 'boolean') return Log.error('LeagueMgr.dealRequest():null _roleID or _agree');
    this.ask(G2NetMgr.NET_RPC_LEAGUE_REQUEST_DEAL, { roleID, agree }, () => {
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_REQUEST_DEAL, [roleID, agree]);
      call(complete);
    });
  }
  clearRequest(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_LEAGUE_CLEAR_REQUEST, null, () => call(complete), MEANWHILE);
  }

  // The role's league

  /** The latest details, which stay after the role has left. */
  getDetailInfo(): InfoLeagueDetail | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_LEAGUE_DETAIL);
  }
  private needDetail(asker: string): InfoLeagueDetail | null {
    const detail = this.getDetailInfo();
    if (!detail) Log.error(`LeagueMgr.${asker}():null detail info.`);
    return detail;
  }
  syncDetail(complete: Callback): void {
    this.ask(G2NetMgr.NET_RPC_LEAGUE_DETAIL, null, ({ detailInfo }) => {
      const detail = new InfoLeagueDetail();
      detail.initFromObj(detailInfo);
      G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_LEAGUE_DETAIL, detail);
      call(complete);
    });
  }
  modifyMemo(memo: string, complete: Callback = null): void {
    if (typeof memo !== 'string') return Log.error('LeagueMgr.modifyMemo():null _memo');
    this.ask(G2NetMgr.NET_RPC_LEAGUE_MODIFY_MEMO, { memo }, () => {
      const detail = this.needDetail('modifyMemo');
      if (!detail) return;
      detail.memo = memo;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_MEMO_MODIFY, [memo]);
      call(complete);
    });
  }
  exit(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_LEAGUE_EXIT, null, () => call(complete));
  }
  kick(roleID: string, complete: Callback = null): void {
    if (!roleID) return Log.error('LeagueMgr.kick():null _roleID');
    this.ask(G2NetMgr.NET_RPC_LEAGUE_KICK, { roleID }, () => {
      const detail = this.needDetail('kick');
      if (!detail) return;
      detail.removeMember(roleID);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_MEMBER_KICK, [roleID]);
      call(complete);
    });
  }
  transChairman(roleID: string, complete: Callback = null): void {
    const onReply = () => {
      const mine = this.getRoleLeagueInfo();
      if (mine) mine.leagueRole = Const.LEAGUE_ROLE_NORMAL;
      const detail = this.needDetail('transChairman');
      if (!detail) return;
      detail.setChairman(roleID);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_TRANS_CHAIRMAN, [roleID]);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_LEAGUE_TRANS_CHAIRMAN, { roleID }, onReply, MEANWHILE);
  }
  setViceChairman(roleID: string, grant: boolean, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_LEAGUE_SET_VICE_CHAIRMAN, { roleID, grant }, () => {
      const detail = this.needDetail('setViceChairman');
      if (!detail) return;
      detail.updateMemberLeagueRole(roleID, grant ? Const.LEAGUE_ROLE_VICE_CHAIRMAN : Const.LEAGUE_ROLE_NORMAL);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_SET_VICE_CHAIRMAN, [roleID, grant]);
      call(complete);
    });
  }

  /** Opens the dialog for a new name, if the role's rank may choose one. A card pays for it. */
  showChangeNameDialog(itemID: string): void {
    if (!G2LeagueMgr.checkAuth(this.getLeagueRole(), Const.LEAGUE_ACTION_CHANGE_NAME)) {
      return G2ViewMgr.inst().tip('对不起,只有联盟会长(或副会长)可以使用该道具.');
    }
    G2ViewMgr.inst().showDialog(createView('g2.view.item.ChangeLeagueNameDialog', itemID));
  }
  changeName(itemID: string, newName: string, complete: Callback = null): void {
    const mine = this.getRoleLeagueInfo()!;
    const oldName = mine.leagueName; // a push may bring the new one before the answer comes
    if (newName === oldName) return;
    this.ask(G2NetMgr.NET_RPC_LEAGUE_CHANGE_NAME, { itemID, newName }, () => {
      mine.leagueName = newName;
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_NAME_CHANGED, [oldName, newName]);
      call(complete);
    });
  }

  // The league's camp, and camps of members

  /** Asks the page that shows it to open the camp. */
  showLeagueCamp(_leagueDetailInfo: Maybe<InfoLeagueDetail>): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_LEAGUE_SHOW_CAMP);
  }
  static checkBuildingUnlock(leagueLv: number, buildingID: number): { unlock: boolean; unlockLv: number } {
    const row = G2DataMgr.inst().lookupLeagueBuilding(buildingID);
    if (row) return { unlock: leagueLv >= row.UnlockLv, unlockLv: row.UnlockLv };
    Log.error(`LeagueMgr.checkBuildingUnlock():can't find league building config with id:${buildingID}`);
    return { unlock: false, unlockLv: 0 };
  }
  static getBuildingPicPath(pic: string): string {
    return `league/league_camp_building/${pic}`;
  }

  /** The callback gets the rooms through which members let each other in, and the pinned ones by id. */
  memberCamps(complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_LEAGUE_MEMBER_CAMPS, null, ({ list, topMemberEntries }) => {
      const tops = new Dictionary<string, InfoTopMemberEntry>();
      for (const entry of read(InfoTopMemberEntry, topMemberEntries)) tops.set(entry.campNodeID, entry);
      call(complete, read(InfoCampNodeBrief, list), tops);
    });
  }
  /** The callback gets the time of the pin. */
  rpcSetTopMemberEntry(campNodeID: string, complete: Callback): void {
    const onReply = ({ time }: Messages['NetPack_LeagueSetTopMemberEntry_RSP']) => call(complete, time ?? 0);
    this.ask(G2NetMgr.NET_RPC_LEAGUE_SET_TOP_MEMBER_ENTRY, { campNodeID }, onReply);
  }
  rpcUnsetTopMemberEntry(campNodeID: string, complete: Callback): void {
    this.ask(G2NetMgr.NET_RPC_LEAGUE_UNSET_TOP_MEMBER_ENTRY, { campNodeID }, () => call(complete));
  }
}

function read<Message, Rec extends { initFromObj(message: Message): void }>(
  recordClass: new () => Rec,
  messages: Maybe<readonly Message[]>,
): Rec[] {
  return (messages ?? []).map(message => {
    const record = new recordClass();
    record.initFromObj(message);
    return record;
  });
}

function refuse(reason: string): false {
  Log.error(`LeagueMgr.checkAuth():${reason}`);
  return false;
}
