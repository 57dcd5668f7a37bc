import { type Callback, call, createView, type Sprite, type Views } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { playSoundByAudioID } from 'g2/game/sounds';
import { G2DataMgr } from './DataMgr';
import { Const } from './define/Const';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { InfoAffair } from './info/InfoAffair';
import { InfoAffairInteract } from './info/InfoAffairInteract';
import { InfoOutlook } from './info/InfoOutlook';
import { InfoRoleProgram } from './info/InfoRoleProgram';
import { TEXT } from './lang/LangMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2NodeMgr } from './NodeMgr';
import { G2ViewMgr } from './ViewMgr';

type AffairView = InstanceType<Views['g2.view.affair.AffairView']>;

/** Encounters of the player while exploring. There is one at a time: the one on the screen. */
export class G2AffairMgr extends Manager {
  private m_affairView: AffairView | null = null;
  private m_nodeSceneShowHandler: ((view: Sprite) => unknown) | null = null;

  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_AFFAIR_RAISE, this.netAffairRaisePush);
    this.onPush(G2NetMgr.NET_PUSH_AFFAIR_CLEAR_PENDING, this.netAffairClearPendingPush);
  }
  override deinit(): void {
    super.deinit();
    this.closeAffairView();
    this.m_affairView = null;
    this.m_nodeSceneShowHandler = null;
  }

  /** Sets the scene that shows affairs inside it. Without one (null) they lie over the whole game. */
  setNodeSceneShowHandler(handler: ((view: Sprite) => unknown) | null): void {
    this.m_nodeSceneShowHandler = handler;
  }

  /** Shows an affair, or with null the news that there was none. */
  showAffairView(affair: InfoAffair | null): void {
    this.m_affairView ??= createView('g2.view.affair.AffairView');
    this.closeAffairView(); // also ends a wait
    if (affair) G2AffairMgr.expandAffair(affair);
    this.m_affairView.setUserData(affair);
    if (this.m_nodeSceneShowHandler) this.m_nodeSceneShowHandler(this.m_affairView);
    else G2ViewMgr.inst().showNode(this.m_affairView, G2ViewMgr.LAYER_GAME);
    if (affair?.type === Const.AFFAIR_TYPE_NORMAL) {
      const row = G2DataMgr.inst().lookupDic('Affair', affair.configID);
      if (!row) return Log.error(`AffairMgr.showAffairView():can't find affair config with id:${affair.configID}`);
      playSoundByAudioID(row.Audio);
    }
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_AFFAIR_SHOW, [affair]);
  }
  /** With an id it only closes that affair: an answer may come when the next one is on show. */
  closeAffairView(affairID: number | null = null): void {
    const shown = this.m_affairView?.getUserData();
    if (affairID === null || !shown || shown.id === affairID) this.m_affairView?.removeSelf();
  }
  getPendingAffairInfo(): InfoAffair | null {
    return this.m_affairView?.displayedInStage ? this.m_affairView.getUserData() : null;
  }

  private netAffairRaisePush({ affairInfo }: Messages['NetPack_Affair_Raise_PUSH']): void {
    const affair = new InfoAffair();
    affair.initFromPb(affairInfo);
    this.showAffairView(affair);
  }
  private netAffairClearPendingPush(): void {
    this.closeAffairView();
  }

  /** Tells the server that an action with a waiting time has begun. The callback follows a success alone. */
  interactWait(affairID: number, interactionIndex: number, complete: Callback = null): void {
    this.ask(G2NetMgr.NET_RPC_AFFAIR_INTERACT_WAIT, { affairID, interactionIndex }, () => call(complete));
  }
  /** The callback gets the result code and whether the affair is over. */
  interact(affairID: number, interactionIndex: number, complete: Callback = null): void {
    const onReply = (reply: Maybe<Messages['NetPack_AffairInteract_RSP']>) => {
      const [code, clearAffair] = [G2NetMgr.getErrorCode(reply), reply?.clearAffair ?? false];
      const nodes = G2NodeMgr.inst();
      if (clearAffair && nodes.getPendingNodeExploreResultFromCache()?.affairInfo?.ID === affairID) {
        nodes.setPendingNodeExploreResultToCache(null);
      }
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_AFFAIR_INTERACT_RSP, [code, clearAffair]);
      call(complete, code, clearAffair);
    };
    this.ask(G2NetMgr.NET_RPC_AFFAIR_INTERACT, { affairID, interactionIndex }, onReply, { always: true });
  }

  /** Fills an ordinary affair from its row. Of others the server sends everything. */
  static expandAffair(affair: Maybe<InfoAffair>): void {
    if (!affair) return Log.error('AffairMgr.expandAffair():null affair');
    if (affair.isExpaned) return;
    if (affair.type === Const.AFFAIR_TYPE_NORMAL) {
      const row = G2DataMgr.inst().lookupDic('Affair', affair.configID);
      if (!row) return Log.error(`AffairMgr.expandAffair():can't find affair config with id:${affair.configID}`);
      affair.outlook = InfoOutlook.ofConfig(row.Outlook);
      affair.desHTML = TEXT(row.DesHTML);
      affair.interacts = row.InteractionNames.map((name, index) => {
        const interact = new InfoAffairInteract();
        interact.index = index;
        interact.name = TEXT(name);
        interact.engCost = row.InteractionEngCosts[index];
        interact.des = TEXT(row.InteractionDess[index] ?? '');
        interact.waitSeconds = row.InteractionWaitSeconds[index] ?? 0;
        interact.cost = new InfoRoleProgram(row.InteractionCosts[index] || null);
        return interact;
      });
    }
    affair.isExpaned = true;
  }
}
