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

/** What happens to the player while exploring. There is one affair at a time: the one that the screen shows. */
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

  /** The scene that is on show takes affairs in. Null: they lie over the whole game. */
  setNodeSceneShowHandler(handler: ((view: Sprite) => unknown) | null): void {
    this.m_nodeSceneShowHandler = handler;
  }

  /** Null: the role has met nothing. */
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
  /** With an id only while that affair is on show: an answer for it may come after the next one. */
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

  /** From now on the server counts the seconds that the interaction takes. The callback follows a success alone. */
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

  /** An ordinary affair is told by its row; of others the server tells everything. */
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
