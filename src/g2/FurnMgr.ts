import { type Callback, call, type Dictionary } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { ifStillHere } from 'g2/game/ifStillHere';
import { commonResponse } from 'g2/game/responses';
import { G2CampMgr } from './CampMgr';
import { runCampGuide } from './camp/campGuide';
import { moveRole } from './camp/moveRole';
import { Addr } from './common/Addr';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2GuideMgr } from './GuideMgr';
import type { InfoCamp } from './info/InfoCamp';
import { InfoCampFurn } from './info/InfoCampFurn';
import type { InfoCISSOps } from './info/InfoCISSOps';
import type { InfoRoleEnterFurn } from './info/InfoRoleEnterFurn';
import { TEXT } from './lang/LangMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2SecondPwdMgr } from './SecondPwdMgr';
import { G2ViewMgr } from './ViewMgr';

const [DESTROY_TITLE, DESTROY_WARNING] = ['是否拆除家具', '是否确定拆除该家具?\n该操作无法撤销.'];

/**
 * Furniture in the room where the role is. Pushes tell of new pieces, new levels, torn down pieces, and of roles that
 * leave one. The content of a piece comes with `furnInfo`.
 */
export class G2FurnMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_FURN_CREATE, this.onCreate);
    this.onPush(G2NetMgr.NETCMD_FURN_LV_UPDATE_PUSH, this.onLvUpdate);
    this.onPush(G2NetMgr.NET_PUSH_FURN_DESTROY, this.onDestroy);
    this.onPush(G2NetMgr.NET_PUSH_FURN_EXIT, this.exitFurn_netFurnExitRsp);
    this.listen(G2EventMgr.EVENT_ID_PROPERTY_UPDATE, this.onEventPropertyUpdate);
    this.listen(G2EventMgr.EVENT_ID_KNOWLEDGE_LV_EXP_UPDATE, this.onEventKnowledgeLvExpUpdate);
  }

  private onCreate({ furn }: Messages['NetPack_Furn_Create_PUSH']): void {
    const [created, room] = [new InfoCampFurn(), G2CampMgr.inst().curCampNodeInfo()];
    created.initFromPb(furn);
    if (room?.getID() !== created.getCampNodeID()) return;
    room.addFurn(created);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_FURN_CREATE, [created]);
  }
  private onLvUpdate({ furnID, oldLV, newLV }: Messages['NetPack_Furn_LvUpdate_PUSH']): void {
    G2CampMgr.inst().curCampNodeInfo()?.getFurn(furnID)?.setLv(newLV);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_FURN_LV_UPDATE, [furnID, oldLV, newLV]);
  }
  private onDestroy({ furnID }: Messages['NetPack_Furn_Destroy_PUSH']): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) return Log.error('FurnMgr:get null current camp node info.');
    room.removeFurn(furnID);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_FURN_DESTROY, [furnID]);
  }

  // The present state of a piece

  /** The callback gets a result code and the record, after a success alone. */
  furnInfo(furnId: string, callback: Callback = null): void {
    const onReply = ({ furn: message }: Messages['NetPack_FurnInfo_RSP']) => {
      const room = G2CampMgr.inst().curCampNodeInfo();
      if (!room) return Log.error('FurnMgr.furnInfo():null campNodeInfo.');
      const furn = room.syncFurn(message);
      if (!furn) return Log.error('FurnMgr.furnInfo():sync furn failed');
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_FURN_INFO_RSP, furn);
      call(callback, GErrors.OK, furn);
    };
    this.ask(G2NetMgr.NET_RPC_FURN_INFO, { furnId }, onReply);
  }
  /** Shows a piece of the role's room as the server has it now. */
  showFurn(furnID: string): void {
    const open = (_code: number, furn: InfoCampFurn) => this.showFurnInfo(furn);
    this.furnInfo(furnID, ifStillHere(open));
  }
  showFurnInfo(furn: InfoCampFurn): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnFrameDialog', furn);
  }
  showFurnMoveDialog(furnInfo: Maybe<InfoCampFurn>): void {
    if (!furnInfo) return Log.error('FurnMgr.showFurnMoveDialog():null _furnInfo.');
    const open = (campInfo: InfoCamp) =>
      G2ViewMgr.inst().showDialogAbout('g2.view.furn.FurnMoveDialog', { furnInfo, campInfo }, true);
    G2CampMgr.inst().loadCamp(ifStillHere(open));
  }
  /** Name and level: "床Lv.1". */
  static getFurnName(furn: Maybe<InfoCampFurn>): string {
    return TEXT(furn?.level?.Name) ?? '???';
  }

  // Building

  createFurn(furnCfgId: Maybe<number>, cost: Maybe<InfoCISSOps>, complete: Callback = null): void {
    if (!furnCfgId) return Log.error('FurnMgr.createFurn():null _furnCfgID.');
    if (!cost) return Log.error('FurnMgr.createFurn():null _cissOps');
    const onReply = (reply: Messages['NetPack_CampCreateFurn_RSP']) => {
      if (commonResponse(G2NetMgr.NET_RPC_CAMP_CREATE_FURN, reply)) return;
      const guides = G2GuideMgr.inst();
      guides.passStep(G2GuideMgr.GUIDE_ID_3_BUILD_FURN, 3, runCampGuide);
      guides.passStep(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, 4);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_CAMP_CREATE_FURN, { furnCfgId, cissCost: cost.toOBJ() }, onReply, { silent: true });
  }
  upgrade(furn: Maybe<InfoCampFurn>, cost: InfoCISSOps, complete: Callback = null): void {
    if (!furn) return Log.error('FurnMgr.upgrade():null _furnInfo.');
    if (furn.getLv() >= G2DataMgr.inst().campFurnMaxLv(furn.getConfigID())) return G2ViewMgr.inst().tip('已升至满级');
    const onReply = (reply: Messages['NetPack_FurnUpgrade_RSP']) => {
      if (!commonResponse(G2NetMgr.NET_RPC_FURN_UPGRADE, reply)) call(complete);
    };
    const request = { furnID: furn.getID(), cissCost: cost.toOBJ() };
    this.ask(G2NetMgr.NET_RPC_FURN_UPGRADE, request, onReply, { silent: true });
  }
  /** Moves a piece into another room of the camp. */
  move(furnID: string, campNodeID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_FURN_MOVE, { furnID, campNodeID }, () => call(complete));
  }
  destroyConfirm(furnID: string): void {
    const onSelect = (selection: boolean, id: string) => {
      if (!selection) return;
      const verified = (password: string | null) => this.destroy(id, password);
      G2SecondPwdMgr.inst().verify(verified, Const.SECOND_PWD_FUNC_FURN_DESTROY);
    };
    G2ViewMgr.inst().showConfirmDialog(DESTROY_TITLE, DESTROY_WARNING, '确定', '取消', furnID, onSelect);
  }
  destroy(furnID: string, secondPwd: string | null = null): void {
    const request = secondPwd ? { furnID, secondPwd } : { furnID };
    this.ask(G2NetMgr.NET_RPC_FURN_DESTROY, request, null, { overlay: false });
  }

  /** An empty name gives the piece the name of its kind again. */
  setName(furnID: string, name: string, complete: Callback = null): void {
    const onReply = () => {
      this.updateFurnName(furnID, name);
      call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_FURN_SET_NAME, { furnID, name }, onReply);
  }
  updateFurnName(furnID: string, name: string): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (!room) return Log.error('FurnMgr.updateFurnName():null campNodeInfo.');
    if (!room.updateFurnName(furnID, name)) {
      return Log.error('FurnMgr.updateFurnName():campNodeInfo.updateFurnName failed');
    }
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_FURN_NAME_UPDATE, furnID);
  }

  // Boxes and nests. The overlay keeps the player from tapping a thing twice that is on its way.

  furnBoxPutItem(furnID: string, itemID: string): void {
    this.ask(G2NetMgr.NET_RPC_FURN_BOX_PUT_ITEM, { furnID, itemID }, () => this.furnInfo(furnID));
  }
  furnBoxPutItems(furnID: string, itemIds: readonly string[]): void {
    const request = { furnID, itemIds: [...itemIds] };
    this.ask(G2NetMgr.NET_RPC_FURN_BOX_PUT_ITEMS, request, () => this.furnInfo(furnID));
  }
  furnBoxTakeItem(furnID: string, itemID: string): void {
    this.ask(G2NetMgr.NET_RPC_FURN_BOX_TAKE_ITEM, { furnID, itemID }, () => this.furnInfo(furnID));
  }
  putPet(furnID: string, petIDS: Maybe<readonly string[]>, complete: Callback = null): void {
    if (!petIDS?.length) return Log.error('FurnMgr.putPet():invalid _petIDS');
    this.ask(G2NetMgr.NET_RPC_FURN_PUT_PET, { furnID, petIDS: [...petIDS] }, () => call(complete));
  }
  takePet(furnID: string, petID: string, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_FURN_TAKE_PET, { furnID, petID }, () => call(complete));
  }

  // Stays inside a piece: the server tells of their effects as ordinary changes, with the reason

  enter(furnId: string, complete: Callback = null): void {
    const onReply = ({ enterTime }: Messages['NetPack_FurnEnter_RSP']) => {
      moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_FURN], [Addr.FIELD_FURN_ID, furnId]);
      if (this.changeStay('enter', enterTime, furnId)) call(complete);
    };
    this.ask(G2NetMgr.NET_RPC_FURN_ENTER, { furnId }, onReply, { overlay: false });
  }
  /** Asks to leave. The push that follows brings the role back into the room. */
  furnExit(): void {
    if (G2RoleMgr.inst().getMyRolePosType() !== Const.POS_TYPE_FURN) return Log.error('not in furn');
    this.ask(G2NetMgr.NET_RPC_FURN_EXIT, null);
  }
  private exitFurn_netFurnExitRsp(
    push: Messages['NetPack_CommonError_RSP'],
    command: typeof G2NetMgr.NET_PUSH_FURN_EXIT,
  ): void {
    const room = G2CampMgr.inst().curCampNodeInfo();
    if (commonResponse(command, push) || !room) return;
    if (G2RoleMgr.inst().getMyRolePosType() !== Const.POS_TYPE_FURN) return; // it has been driven out of the camp
    moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_CAMP], [Addr.FIELD_CAMP_NODE_ID, room.getID()]);
    this.changeStay('exitFurn_netFurnExitRsp', 0, null);
  }
  private changeStay(method: string, enterTime: number, furnID: string | null): boolean {
    const stay = getStay(method);
    stay?.setEnterTime(enterTime);
    stay?.clearChanges();
    if (stay) G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ROLE_CAMP_FURN_ID_UPDATE, [furnID]);
    return !!stay;
  }
  kick(furnID: string, roleID: string): void {
    this.ask(G2NetMgr.NET_RPC_FURN_KICK, { furnID, roleID }, () => this.furnInfo(furnID), { overlay: false });
  }

  private onEventPropertyUpdate(
    properties: Dictionary<number, { oldValue: number; newValue: number }>,
    reason: number,
  ): void {
    const stay = reason === Const.REASON_FURN_ENTER && getStay('onEventPropertyUpdate');
    if (!stay) return;
    for (const [i, id] of properties.keys.entries()) {
      const { oldValue, newValue } = properties.values[i];
      stay.getChanges().pushPropertyUpdate(id, newValue - oldValue);
    }
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ENTER_FURN_CHANGES_UPDATE);
  }
  private onEventKnowledgeLvExpUpdate(
    id: number,
    _oldLv: number,
    _newLv: number,
    _oldExp: number,
    _newExp: number,
    expChange: number,
    reason: number,
  ): void {
    const stay = reason === Const.REASON_FURN_ENTER && getStay('onEventKnowledgeLvExpUpdate');
    if (!stay) return;
    stay.getChanges().pushKnowledgeExpUpdate(id, expChange);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_ENTER_FURN_CHANGES_UPDATE);
  }
}

function getStay(method: string): InfoRoleEnterFurn | null {
  const stay = G2RoleMgr.inst().getMyRoleInfo()?.getEnterFurnInfo() ?? null;
  if (!stay) Log.error(`FurnMgr.${method}():null enterFurnInfo.`);
  return stay;
}
