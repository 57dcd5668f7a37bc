import { type Callback, call, createView } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { ifStillHere } from 'g2/game/ifStillHere';
import { commonResponse } from 'g2/game/responses';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Reply, Request } from './define/commands';
import { G2EventMgr } from './EventMgr';
import { InfoNPCShop } from './info/InfoNPCShop';
import { Manager } from './Manager';
import { G2NetMgr, type Result } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TalkMgr } from './TalkMgr';
import { G2ViewMgr } from './ViewMgr';

/** The plan by which a cost is paid, ready for the wire. */
interface Payment {
  toOBJ(): NonNullable<Request<typeof G2NetMgr.NET_RPC_NPC_SHOP_BUY>>['cissCost'];
}

/** People of the world: their places, their friendship with the player, and their trade. */
export class G2NPCMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NETCMD_NPC_RS_UPDATE_PUSH, this.nethandlerNPCRsUpdatePush);
    this.onPush(G2NetMgr.NET_PUSH_NPC_STATUS_UPDATE, this.nethandlerNPCStatusUpdate);
  }
  private nethandlerNPCRsUpdatePush(push: Reply<typeof G2NetMgr.NETCMD_NPC_RS_UPDATE_PUSH>): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role || commonResponse(G2NetMgr.NETCMD_NPC_RS_UPDATE_PUSH, push)) return;
    role.setNpcRS(push.npcId, push.rs);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NPC_RS_UPDATE, [push.npcId, push.old_rs, push.rs]);
  }
  private nethandlerNPCStatusUpdate({
    npcID,
    oldStatus,
    newStatus,
  }: Reply<typeof G2NetMgr.NET_PUSH_NPC_STATUS_UPDATE>): void {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!role) return;
    role.npcStatuss.set(npcID, newStatus);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NPC_STATUS_UPDATE, [npcID, oldStatus, newStatus]);
  }

  // Friendship with the player

  getNPCRS(npcCfgID: number): number {
    return G2RoleMgr.inst().getMyRoleInfo()?.getNpcRS(npcCfgID) ?? 0;
  }
  /** Levels count from 0. The last threshold only closes the top level. */
  getNPCRSLevel(npcCfgID: number): number {
    const value = this.getNPCRS(npcCfgID);
    const thresholds = G2DataMgr.inst().getNPCRsArray() ?? [];
    const next = thresholds.findIndex((threshold, level) => level > 0 && value < threshold);
    return next < 0 ? G2DataMgr.inst().getNPCRsMaxLevel() : next - 1;
  }
  static getNPCRSName(rsLevel: number): string {
    return G2DataMgr.inst().lookupGame('NPCRSNames')?.[rsLevel] ?? '未知';
  }
  /** Points up to the next level; 0 at the top. */
  getRSToNextLevel(npcCfgID: number): number {
    const level = this.getNPCRSLevel(npcCfgID);
    if (level >= G2DataMgr.inst().getNPCRsMaxLevel()) return 0;
    return G2DataMgr.inst().getNPCRsAtLevel(level + 1) - this.getNPCRS(npcCfgID);
  }
  getRSToMaxLevel(npcCfgID: number): number {
    const top = G2DataMgr.inst().getNPCRsAtLevel(G2DataMgr.inst().getNPCRsMaxLevel());
    return Math.max(0, top - this.getNPCRS(npcCfgID));
  }

  // Places of people

  /** One of `NPC_STATUS_...`: the server's, or else the one in the table. */
  getNPCStatus(npcCfgID: number): number {
    const status = G2RoleMgr.inst().getMyRoleInfo()?.npcStatuss.get(npcCfgID);
    if (status !== undefined) return status;
    const row = G2DataMgr.inst().lookupNPC(npcCfgID);
    if (row) return row.InitStatus;
    Log.error(`NPCMgr.getNPCStatus():can't find npc config _npcCfgID:${npcCfgID}`);
    return Const.NPC_STATUS_HIDE;
  }
  private visibleIn(nodeID: number, missing: string): number[] {
    const npcs = G2DataMgr.inst().getNPCSInNode(nodeID);
    if (!npcs) Log.error(missing + nodeID);
    const ids = Array.from({ length: npcs?.size() ?? 0 }, (_, i) => npcs!.get(i)!);
    return ids.filter(id => this.getNPCStatus(id) === Const.NPC_STATUS_VISIBLE);
  }
  getVisibleNPCInNode(nodeID: number): number[] {
    return this.visibleIn(nodeID, "NPCMgr.getVisibleNPCInNode():can't get npcIDS with nodeID:");
  }
  /** People in all nodes that the player may go to. */
  getAllVisibleNPCS(): { npcID: number; nodeID: number }[] {
    const missing = 'NPCMgr.getAllVisibleNPCIDS():getNPCSInNode error, nodeID:';
    return G2NodeMgr.inst()
      .getAllUnlockNodeIDS()
      .flatMap(nodeID => this.visibleIn(nodeID, missing).map(npcID => ({ npcID, nodeID })));
  }

  /** Plays a chat that fits the friendship. */
  talk(npcCfgID: number): void {
    if (!npcCfgID) return Log.error('null _npcCfgId');
    const row = G2DataMgr.inst().lookupNPC(npcCfgID);
    if (!row) return Log.error(`can't find npcCfg with id:${npcCfgID}`);
    const level = this.getNPCRSLevel(npcCfgID);
    const talks = row[`Talks${level + 1}`];
    if (!talks) return Log.error(`no corsponding talkArray for rsLevel:${level}`);
    if (!talks.length) return Log.error('empty talkArray');
    G2TalkMgr.inst().playTalk(`talks/${talks[Common.intRandWithRange(0, talks.length - 1)]}.json`);
  }

  // Dialogs about people

  showNPCInfoDialog(npcCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.npc.NPCInfoDialog', npcCfgID, true);
  }
  showNPCFavoriteDialog(npcCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.npc.NPCFavoriteDialog', npcCfgID, true);
  }
  showNPCFavoriteGiveDialog(favoriteCfgID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.npc.NPCFavoriteGiveDialog', favoriteCfgID);
  }
  /** Fetches earlier purchases before the shop opens. */
  showShopDialog(npcCfgID: number): void {
    const open = (shop: InfoNPCShop) =>
      G2ViewMgr.inst().showDialogAbout('g2.view.npc.NPCShopDialog', [npcCfgID, shop], true);
    this.shop(npcCfgID, ifStillHere(open));
  }
  showNPCShopBuyPlanDialog(): void {
    const open = (shop: InfoNPCShop) => {
      const dialog = createView('g2.view.npc.NPCShopBuyPlanDialog');
      dialog.userData = shop;
      G2ViewMgr.inst().showDialog(dialog, true);
    };
    this.shop(0, ifStillHere(open));
  }

  // Gifts and trade. Pushes of the server change friendship, items and money.

  favoriteGive(favoriteCfgID: number, count: number, cost: Payment | null, complete: Callback = null): void {
    if (!cost) return Log.error('NPCMgr.favoriteGive():null _cost');
    const request = { favoriteCfgID, count, cissCost: cost.toOBJ() };
    this.ask(G2NetMgr.NET_RPC_NPC_FAVORITE_GIVE, request, () => call(complete));
  }
  /** Fetches the player's purchases; 0 asks for all people. */
  shop(npcCfgID: number, callback: (shop: InfoNPCShop) => unknown): void {
    const step = ({ npcShopInfo }: Reply<typeof G2NetMgr.NET_RPC_NPC_SHOP>) => {
      const shop = new InfoNPCShop();
      shop.initFromPb(npcShopInfo);
      callback(shop);
    };
    this.ask(G2NetMgr.NET_RPC_NPC_SHOP, { npcCfgID }, step, { overlay: false });
  }
  /** A refusal isn't shown: the caller gets its code. */
  shopBuyWithErrorCode(
    npcShopCfgID: number,
    count: number,
    cost: Payment | null,
    complete: ((code: number, reply: Result) => unknown) | null = null,
  ): void {
    if (!cost) return Log.error('NPCMgr.shopBuy():null _cost.');
    const request = { npcShopCfgID, count, cissCost: cost.toOBJ() };
    const step = (reply: Result) => {
      const code = G2NetMgr.getErrorCode(reply);
      if (code === GErrors.OK) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_NPC_SHOP_BUY, [npcShopCfgID, count]);
      complete?.(code, reply);
    };
    this.ask(G2NetMgr.NET_RPC_NPC_SHOP_BUY, request, step, { silent: true });
  }
  shopBuy(npcShopCfgID: number, count: number, cost: Payment | null, complete: Callback = null): void {
    this.shopBuyWithErrorCode(npcShopCfgID, count, cost, (_code, reply) => {
      if (!G2NetMgr.detectError(reply)) call(complete);
    });
  }
  addNPCShopBuyPlan(npcShopCfgID: number, complete: Callback): void {
    this.ask(G2NetMgr.NET_RPC_NPC_SHOP_ADD_BUY_PLAN, { npcShopCfgID }, () => {
      G2RoleMgr.inst().getMyRoleInfo()?.npcShopBuyPlan.put(npcShopCfgID);
      call(complete);
    });
  }
  removeNpcShopBuyPlan(npcShopCfgID: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_NPC_SHOP_REMOVE_BUY_PLAN, { npcShopCfgID }, () => {
      G2RoleMgr.inst().getMyRoleInfo()?.npcShopBuyPlan.remove(npcShopCfgID);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_REMOVE_NPC_SHOP_BUY_PLAN, [npcShopCfgID]);
      call(complete);
    });
  }
}
