import { type Callback, call } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import type { InfoMonsterTides } from 'g2/info/InfoMonsterTides';
import { G2CacheMgr } from './CacheMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2ViewMgr } from './ViewMgr';

/** Monster tides: the server announces them, lets them arrive at a node and ends them. */
export class G2MonsterTideMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_MONSTER_TIDE_CREATE, this.onNetPushMonsterTideCreate);
    this.onPush(G2NetMgr.NET_PUSH_MONSTER_TIDE_START, this.onNetPushMonsterTideStart);
    this.onPush(G2NetMgr.NET_PUSH_MONSTER_TIDE_COMPLETE, this.onNetPushMonsterTideComplete);
    this.onPush(G2NetMgr.NET_PUSH_MONSTER_TIDE_TIMEUP, this.onNetPushMonsterTideTimeup);
  }

  /** Null before the first entry and after logout. */
  getInfo(): InfoMonsterTides | null {
    return G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_MONSTER_TIDES);
  }
  installInfo(tides: Maybe<InfoMonsterTides>): void {
    if (!tides) return Log.error('MonsterTideMgr.installInfo():null _monsterTidesInfo.');
    G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_MONSTER_TIDES, tides);
  }
  /** The tide at a node, or on its way there. */
  lookupMonsterTide(nodeID: Maybe<number>): InfoMonsterTide | null {
    return (nodeID != null && this.getInfo()?.lookupMonsterTideByNodeID(nodeID)) || null;
  }
  hasMonsterTide(nodeID: number): boolean {
    return this.lookupMonsterTide(nodeID) !== null;
  }

  /** Asks for the remaining amount of a running tide. The callback gets the tide, and only after a success. */
  monsterTideConsumedAmount(monsterTideID: string, complete: Callback = null): void {
    const onReply = (reply: Maybe<Messages['NetPack_MonsterTideConsumedAmount_RSP']>) => {
      const code = G2NetMgr.getErrorCode(reply);
      if (code) return Log.error(`MonsterTideMgr.monsterTideConsumedAmount():response error:${code}`);
      const tide = this.getInfo()?.lookupMonsterTideByID(monsterTideID);
      if (!tide) {
        return Log.error(
          `MonsterTideMgr.monsterTideConsumedAmount():can't find monsterTideInfo with id:${monsterTideID}`,
        );
      }
      tide.consumedAmount = reply?.amount ?? 0;
      call(complete, tide);
    };
    const request = { monsterTideID };
    this.ask(G2NetMgr.NET_RPC_MONSTER_TIDE_CONSUMED_AMOUNT, request, onReply, { overlay: false, silent: true });
  }

  private onNetPushMonsterTideCreate({ monsterTideInfo }: Messages['NetPack_MonsterTideCreate_PUSH']): void {
    if (!monsterTideInfo) return Log.error('MonsterTideMgr.onNetPushMonsterTideCreate():null monsterTidePb.');
    const tides = this.getInfo();
    if (!tides) return Log.error('MonsterTideMgr.onNetPushMonsterTideCreate():null monsterTidesInfo.');
    const tide = new InfoMonsterTide();
    tide.initFromPb(monsterTideInfo);
    tides.addMonsterTideInfo(tide);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MONSTER_TIDE_CREATE, tide);
  }
  private onNetPushMonsterTideStart({ monsterTideID, startTime }: Messages['NetPack_MonsterTideStart_PUSH']): void {
    const tides = this.getInfo();
    if (!tides) return Log.error('MonsterTideMgr.onNetPushMonsterTideStart():null monsterTidesInfo.');
    const tide = tides.lookupMonsterTideByID(monsterTideID);
    if (!tide) {
      return Log.error(
        `MonsterTideMgr.onNetPushMonsterTideStart():can't find monster tide info by id:${monsterTideID}`,
      );
    }
    tide.setStatus(Const.MONSTER_TIDE_STATUS_RUNNING);
    tide.setStartTime(startTime);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MONSTER_TIDE_START, tide);
  }
  private onNetPushMonsterTideComplete({ monsterTideID }: Messages['NetPack_MonsterTideComplete_PUSH']): void {
    this.deleteMonsterTide(monsterTideID, Const.REASON_MONSTER_TIDE_COMPLETE);
  }
  private onNetPushMonsterTideTimeup({ monsterTideID }: Messages['NetPack_MonsterTideTimeup_PUSH']): void {
    this.deleteMonsterTide(monsterTideID, Const.REASON_MONSTER_TIDE_TIMEUP);
  }
  /** Removes the tide before the event, which has the record. */
  deleteMonsterTide(monsterTideID: string, reason: number): void {
    const tides = this.getInfo();
    if (!tides) return Log.error('MonsterTideMgr.deleteMonsterTide():null monsterTidesInfo.');
    const tide = tides.removeMonsterTideInfo(monsterTideID);
    if (!tide) {
      return Log.error(
        `MonsterTideMgr.deleteMonsterTide():delete monster tide info from cache with id:${monsterTideID} failed.`,
      );
    }
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, [tide, reason]);
  }

  showMonsterTideDialog(nodeID: number): void {
    G2ViewMgr.inst().showDialogAbout('g2.view.monster_tide.MonsterTideDialog', nodeID);
  }
  /** The path of a picture that the table of tides names. */
  static makePicFullPath(name: string): string {
    return `monster_tide/${name}`;
  }
}
