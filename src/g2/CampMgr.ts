import { type Callback, call, createView } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { ifStillHere } from 'g2/game/ifStillHere';
import { commonResponse } from 'g2/game/responses';
import { G2CacheMgr } from './CacheMgr';
import { moveRole } from './camp/moveRole';
import * as payment from './camp/payment';
import * as rooms from './camp/rooms';
import { Addr } from './common/Addr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2GuideMgr } from './GuideMgr';
import { InfoCamp } from './info/InfoCamp';
import { InfoCampBrief } from './info/InfoCampBrief';
import { InfoNearbyCamp } from './info/InfoNearbyCamp';
import { TEXT } from './lang/LangMgr';
import { Manager } from './Manager';
import { G2MsgMgr } from './MsgMgr';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2ViewMgr } from './ViewMgr';

/** Camps: the way in and out, and the camps at each node. Requests about rooms and payments stand in `camp/`. */
export class G2CampMgr extends Manager {
  readonly curCampNodeInfo = rooms.curCampNodeInfo;
  readonly installCurCampNodeFromPb = rooms.installCurCampNodeFromPb;
  readonly loadCampNode = rooms.loadCampNode;
  readonly enterCampNode = rooms.enterCampNode;
  readonly enterCampNode1 = rooms.enterCampNode1;
  readonly createCampNode = rooms.createCampNode;
  readonly upgradeCampNode = rooms.upgradeCampNode;
  readonly campMoveNode = rooms.campMoveNode;
  readonly removeNode = rooms.removeNode;
  readonly setNodeName = rooms.setNodeName;
  readonly campNodeSetAuth = rooms.campNodeSetAuth;
  readonly campNodeLog = rooms.campNodeLog;
  readonly furnSetPos = rooms.furnSetPos;

  readonly installCISS = payment.installCISS;
  readonly getCISSInfoWithCampID = payment.getCISSInfoWithCampID;
  readonly getCISSInfo = payment.getCISSInfo;
  readonly getCISSID = payment.getCISSID;
  readonly isInCamp = payment.isInCamp;
  readonly syncCISSWithErrorCode = payment.syncCISSWithErrorCode;
  readonly syncCISS = payment.syncCISS;
  readonly countPayable = payment.countPayable;
  readonly caculateMaxMakeWithCISS = payment.caculateMaxMakeWithCISS;
  readonly caculateCISSOps = payment.caculateCISSOps;
  readonly cissCostProcess = payment.cissCostProcess;
  readonly confirmCISSOps = payment.confirmCISSOps;
  readonly showCostConfirmDialog = payment.showCostConfirmDialog;
  readonly rpcSetCissIgnoreConfirm = payment.rpcSetCissIgnoreConfirm;
  readonly setCissIgnoreConfirm = payment.setCissIgnoreConfirm;

  static checkCampNodeName(name: Maybe<string>): { success: boolean; errorMsg: string } {
    return rooms.checkCampNodeName(name);
  }

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_CAMP_NODE_LV_UPDATE, rooms.onNetPuchCampNodeLvUpdate);
    this.onPush(G2NetMgr.NET_PUSH_CAMP_KICK, this.onNetPushCampKick);
    this.onPush(G2NetMgr.NET_RPC_CAMP_CREATE, this.__netCampCreateRsp);
  }

  override deinit(): void {
    super.deinit();
    G2CacheMgr.inst().remove(G2CacheMgr.CACHE_ID_CISS);
  }

  /** The callback gets the whole camp where the role is. */
  loadCamp(complete: Callback): void {
    const onReply = ({ campInfo }: Messages['NetPack_CampLoad_RSP']) => {
      const camp = new InfoCamp();
      camp.initFromPb(campInfo);
      call(complete, camp);
    };
    this.ask(G2NetMgr.NET_RPC_CAMP_LOAD, null, onReply);
  }

  enterCamp(campId: string): void {
    const onReply = (reply: Messages['NetPack_CampEnter_RSP']) => {
      moveRole(
        [Addr.FIELD_POS_TYPE, Const.POS_TYPE_CAMP],
        [Addr.FIELD_CAMP_ID, reply.campId],
        [Addr.FIELD_CAMP_NODE_ID, reply.campNodeId],
      );
      G2NodeMgr.inst().journey.loadRoom(() => G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_ENTERED));
    };
    G2NodeMgr.inst().journey.go(G2NetMgr.NET_RPC_CAMP_ENTER, { campId }, onReply);
  }

  campExit(complete: Callback = null): void {
    const onReply = (reply: Messages['NetPack_CampExit_RSP']) => {
      moveRole([Addr.FIELD_POS_TYPE, Const.POS_TYPE_NODE], [Addr.FIELD_NODE_ID, reply.nodeId]);
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_EXIT);
      G2NodeMgr.inst().netNodeLoad();
      G2GuideMgr.inst().run((guides, _guide, running, step) => {
        if (running === G2GuideMgr.GUIDE_ID_9_BACK_NODE && step === 1) {
          guides.startGuide(G2GuideMgr.GUIDE_ID_10_COMMIT_QUEST, null);
        }
      });
      call(complete);
    };
    G2NodeMgr.inst().journey.go(G2NetMgr.NET_RPC_CAMP_EXIT, null, onReply);
  }
  private onNetPushCampKick(): void {
    moveRole(
      [Addr.FIELD_POS_TYPE, Const.POS_TYPE_NODE],
      [Addr.FIELD_CAMP_ID, ''],
      [Addr.FIELD_CAMP_NODE_ID, ''],
      [Addr.FIELD_FURN_ID, ''],
    );
    G2ViewMgr.inst().closeAllDialog(); // open dialogs are about the room that the role has left
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_EXIT);
    G2NodeMgr.inst().netNodeLoad();
    G2MsgMgr.inst().pushSystemMsg(TEXT('@C_CAMPMGR_GETOUTTIP'));
  }

  // Camps at nodes

  /** The callback gets the new camp as the server tells it. */
  createCamp(campNodeCfgId: number, complete: Callback = null): void {
    const onReply = ({ camp }: Messages['NetPack_Camp_Create_RSP']) => {
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_CREATE, [camp]);
      call(complete, camp);
    };
    this.ask(G2NetMgr.NET_RPC_CAMP_CREATE, { campNodeCfgId }, onReply, { overlay: false });
  }
  /** Adds a camp that the role has got without a request. */
  private __netCampCreateRsp(
    reply: Messages['NetPack_Camp_Create_RSP'],
    command: typeof G2NetMgr.NET_RPC_CAMP_CREATE,
    sequence: number,
  ): void {
    if (sequence || commonResponse(command, reply)) return;
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_CAMP_CREATE, [reply.camp]);
    G2ViewMgr.inst().tip('创建营地成功');
  }
  /** The callback gets the role's own camps. */
  listOwn(complete: Callback): void {
    const onReply = ({ camps }: Messages['NetPack_CampListOwn_RSP']) => {
      const own = camps.map(message => {
        const camp = new InfoCampBrief();
        camp.initFromPb(message);
        return camp;
      });
      call(complete, own);
    };
    this.ask(G2NetMgr.NET_RPC_CAMP_LIST_OWN, null, onReply, { overlay: false });
  }
  /** Moves a camp to another node. */
  move(campID: string, nodeID: number, complete: Callback = null): void {
    const onReply = () => {
      call(complete);
      G2GuideMgr.inst().passStep(G2GuideMgr.GUIDE_ID_17_MOVE_CAMP, 4);
    };
    this.ask(G2NetMgr.NET_RPC_CAMP_MOVE, { campID, nodeID }, onReply, { overlay: false });
  }

  /** Opens the dialog for the room where the role is. */
  showCampNodeUpgradeDialog(): void {
    G2ViewMgr.inst().showDialog(createView('g2.view.camp.CampNodeUpgradeDialog'));
  }
  /** Opens the list of camps at the node where the role is. */
  showNearbyCamp(): void {
    const onReply = ({ nearbyCampInfo }: Messages['NetPack_NearbyCamp_RSP']) => {
      this.installNearbyCampPb(nearbyCampInfo);
      G2ViewMgr.inst().showDialog(createView('g2.view.camp.NearbyCampDialog'));
    };
    this.ask(G2NetMgr.NET_RPC_NEARBY_CAMP, null, ifStillHere(onReply), { overlay: false });
  }
  /** Opens a list of own camps that could move here, in place of the list of camps. */
  showCampMoveSelectDialog(): void {
    const open = (camps: InfoCampBrief[]) =>
      G2ViewMgr.inst().showDialogAbout('g2.view.camp.CampMoveSelectDialog', camps, true);
    this.listOwn(ifStillHere(open));
  }
  /** Opens in place of the list of camps, which doesn't hear of new ones. */
  showCreateCampDialog(nodeID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.camp.CreateCampDialog', nodeID, true);
  }
  getNearbyCampInfo(): InfoNearbyCamp | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_NEARBY_CAMP);
  }
  installNearbyCampPb(message: Maybe<Messages['NearbyCamps']>): void {
    if (!message) return Log.error('CampMgr.installNearbyCampPb():null _pb');
    const camps = new InfoNearbyCamp();
    camps.initFromPb(message);
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_NEARBY_CAMP, camps);
  }
}
