// A part of `G2CampMgr`: paying with items from the bag and from the camp's furniture. A screen with a cost calls
// `syncCISS` when it opens, shows the cost, and on its button lets `cissCostProcess` plan the payment: the plan goes
// with the request.
import { type Callback, call, createView, Dictionary } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { GErrors } from 'g/define/GErrors';
import { G2BagMgr } from 'g2/BagMgr';
import { G2CacheMgr } from 'g2/CacheMgr';
import { G2DataMgr } from 'g2/DataMgr';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoCISSCamp } from 'g2/info/InfoCISSCamp';
import { InfoCISSOps } from 'g2/info/InfoCISSOps';
import { type CostStock, InfoCostCollections } from 'g2/info/InfoCostCollections';
import type { InfoRoleProgram } from 'g2/info/InfoRoleProgram';
import { TEXT } from 'g2/lang/LangMgr';
import { ask } from 'g2/Manager';
import { G2NetMgr } from 'g2/NetMgr';
import { G2RoleMgr } from 'g2/RoleMgr';
import { G2SettingMgr } from 'g2/SettingMgr';
import { G2Theme } from 'g2/Theme';
import { G2ViewMgr } from 'g2/ViewMgr';

type CostTable = Dictionary<number, number>;

// Stores of camps

export function installCISS(camp: InfoCISSCamp): void {
  const cache = G2CacheMgr.inst();
  const camps = cache.get(G2CacheMgr.CACHE_ID_CISS) ?? new Dictionary<string, InfoCISSCamp>();
  camps.set(camp.id, camp);
  cache.set(G2CacheMgr.CACHE_ID_CISS, camps);
}
export function getCISSInfoWithCampID(campID: string): InfoCISSCamp | null {
  return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_CISS)?.get(campID) ?? null;
}
/** The stores of the camp where the role is; null elsewhere. */
export function getCISSInfo(): InfoCISSCamp | null {
  return isInCamp() ? getCISSInfoWithCampID(G2RoleMgr.inst().getMyRoleAddr()!.getCampID()) : null;
}
export function getCISSID(campID: string): number {
  return getCISSInfoWithCampID(campID)?.ssid ?? 0;
}
export function isInCamp(): boolean {
  return [Const.POS_TYPE_CAMP, Const.POS_TYPE_FURN].includes(G2RoleMgr.inst().getMyRolePosType());
}

/** Fetches the content of the camp's stores. The callback gets a result code. */
export function syncCISSWithErrorCode(complete: Callback): void {
  if (!isInCamp()) return void call(complete, GErrors.OK);
  const request = { ssid: getCISSID(G2RoleMgr.inst().getMyRoleAddr()!.getCampID()) };
  const onReply = (reply: Messages['NetPack_CampSyncCiss_RSP']) => {
    const error = G2NetMgr.getErrorCode(reply);
    if (error === GErrors.OK && reply.cissInfo) {
      const camp = new InfoCISSCamp();
      camp.initFromOBJ(reply.cissInfo);
      installCISS(camp);
    }
    call(complete, error);
  };
  ask(G2NetMgr.NET_RPC_CAMP_SYNC_CISS, request, onReply, { silent: true });
}
/** The callback follows a success alone. */
export function syncCISS(complete: Callback = null): void {
  syncCISSWithErrorCode((error: number) => {
    if (!G2NetMgr.detectError(error)) call(complete);
  });
}

// Plans

/**
 * The number of an item that may be used up here: no locked ones or ones with parts, and unbound ones in stores only if
 * the player wants so.
 */
export function countPayable(itemCfgID: number): number {
  const inCamp = getCISSInfo()?.countByItemCfgID(itemCfgID, isUnboundSpared()) ?? 0;
  return inCamp + G2BagMgr.inst().countItemByConfigID(itemCfgID, true, true);
}
/** How often the items of a program can be paid; -1 outside of camps. */
export function caculateMaxMakeWithCISS(program: InfoRoleProgram | null): number {
  if (!program || !getCISSInfo()) {
    Log.error(`CampMgr.caculateMaxMakeWithCISS():null ${program ? 'cissInfo' : '_program'}`);
    return -1;
  }
  return program.countPayments(countPayable);
}

/** Fills the plan and returns the unpaid rest. */
export function caculateCISSOps(costTable: CostTable | null, ops: InfoCISSOps | null): CostTable | null {
  if (!costTable || !ops) {
    Log.error('CampMgr.caculateCISSOps():null _costTable or _ops');
    return null;
  }
  const stocks = new InfoCostCollections();
  G2BagMgr.inst().drawCostCollection(costTable, stocks, true, true);
  getCISSInfo()?.drawCostCollection(costTable, stocks, isUnboundSpared());
  stocks.sort();
  return stocks.caculateOps(costTable, ops);
}

/**
 * The gate for everything that costs items, `count` times: the callback gets the plan once the cost can be paid and the
 * player agrees. The subject of the purchase is fixed by then; the callback reads no control again.
 */
export function cissCostProcess(
  program: InfoRoleProgram | null,
  count = 1,
  complete: Callback = null,
  ignoreConfirm = false,
): void {
  if (!program) return Log.error('CampMgr.cissCostProcess():null _program');
  if (count <= 0) return;
  const costs: CostTable = new Dictionary();
  program.drawItemCost(costs, count);
  const ops = new InfoCISSOps();
  const unpaid = caculateCISSOps(costs, ops);
  if (ignoreConfirm) call(complete, ops);
  else confirmCISSOps(unpaid, ops, complete);
}
export function confirmCISSOps(unpaid: CostTable | null, ops: InfoCISSOps | null, complete: Callback): void {
  if (!unpaid || !ops) return Log.error('CampMgr.confirmCISSOps():null _remain or _ops');
  if (unpaid.values.some(amount => amount > 0)) return showShortage(unpaid);
  const role = G2RoleMgr.inst().getMyRoleInfo();
  if (!role) return Log.error('CampMgr.confirmCISSOps():null myRoleInfo');
  const isSettled = Common.isInSameDay(role.cissIgnoreConfimTime, Common.getTimestampSec());
  if (!ops.hasCissOP() || isSettled) return void call(complete, ops);
  showCostConfirmDialog(ops.ops, (selection: boolean) => {
    if (selection) call(complete, ops);
  });
}
/** The handler gets true if the player agrees. */
export function showCostConfirmDialog(ops: readonly CostStock[], handler: Callback): void {
  const dialog = createView('g2.view.common.CostConfirmDialog', handler);
  dialog.setUserData(ops);
  G2ViewMgr.inst().showDialog(dialog);
}

/** The callback gets any reply, even a refusal. */
export function rpcSetCissIgnoreConfirm(ignore: boolean, complete: Callback = null): void {
  const onReply = (reply: Messages['NetPack_SetCissIgnoreConfirm_RSP']) => call(complete, reply);
  ask(G2NetMgr.NET_RPC_SET_CISS_IGNORE_CONFIRM, { ignore }, onReply, { overlay: false, silent: true });
}
/** For the rest of the day, payments take from the camp without asking. */
export function setCissIgnoreConfirm(ignore: boolean): void {
  rpcSetCissIgnoreConfirm(ignore, (reply: Messages['NetPack_SetCissIgnoreConfirm_RSP'] | null) => {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    if (!reply || G2NetMgr.getErrorCode(reply) !== GErrors.OK) {
      Log.error(`CampMgr.setCissIgnoreConfirm: find Error! errorCode:${reply?.errorCode}`);
    } else if (role) role.cissIgnoreConfimTime = reply.time;
    else Log.error('CampMgr.setCissIgnoreConfirm():null myRoleInfo');
  });
}

const isUnboundSpared = () =>
  G2SettingMgr.inst().getSetting(G2SettingMgr.SETTING_KEY_BOX_CONSUME_EXCLUDE_UNBINDING) === true;

function showShortage(unpaid: CostTable): void {
  const missing = unpaid.keys
    .filter((_id, i) => unpaid.values[i] > 0)
    .map(id => `${G2DataMgr.inst().lookupItemName(id)} (${unpaid.get(id)})`)
    .map(text => `<font color='${G2Theme.COLOR_HIGH_LIGHT_YELLOW}'>${text}</font>`);
  G2ViewMgr.inst().showInfoDialog(TEXT('@C_CAMPMGR_TITLE'), missing.join(','), TEXT('@C_CONFIRM_SURE'));
}
