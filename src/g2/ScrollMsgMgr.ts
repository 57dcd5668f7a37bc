import { createView, type Views } from 'engine';
import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Common } from 'g2/common/Common';
import { Const } from 'g2/define/Const';
import type { InfoMonsterTide } from 'g2/info/InfoMonsterTide';
import { InfoScrollMsg } from 'g2/info/InfoScrollMsg';
import { InfoScrollMsgs } from 'g2/info/InfoScrollMsgs';
import { TEXT, TEXT_F } from 'g2/lang/LangMgr';
import { G2CacheMgr } from './CacheMgr';
import { G2DataMgr } from './DataMgr';
import type { Row } from './data/rows';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2ViewMgr } from './ViewMgr';

type TideText = 'ScrollMsgCreate' | 'ScrollMsgStart' | 'ScrollMsgComplete' | 'ScrollMsgTimeup';

const TBATTLE_NEWS: Record<number, string> = {
  [Const.TBATTLE_STATUS_PREPARE]: '@C_TBATTLE_PREPARE_SCROLL',
  [Const.TBATTLE_STATUS_FIGHTING]: '@C_TBATTLE_FIGHTING_SCROLL',
};

/** Announcements that run across the screen, over any scene. */
export class G2ScrollMsgMgr extends Manager {
  private m_scrollMsgView: InstanceType<Views['g2.view.scroll_msg.ScrollMsgView']> | null = null;

  init(): void {
    this.m_scrollMsgView = createView('g2.view.scroll_msg.ScrollMsgView');
    G2ViewMgr.inst().showNode(this.m_scrollMsgView, G2ViewMgr.LAYER_SCROLL_MSG);
    this.listen(G2EventMgr.EVENT_ID_MONSTER_TIDE_CREATE, this.onEventMonsterTideCreate);
    this.listen(G2EventMgr.EVENT_ID_MONSTER_TIDE_START, this.onEventMonsterTideStart);
    this.listen(G2EventMgr.EVENT_ID_MONSTER_TIDE_DELETE, this.onEventMonsterTideDelete);
    this.listen(G2EventMgr.EVENT_ID_TBATTLE_CREATE, this.onEventTBattleCreate);
    this.listen(G2EventMgr.EVENT_ID_TBATTLE_STATUS_UPDATE, this.onEventTBattleStatusUpdate);
    this.listen(G2EventMgr.EVENT_ID_TBATTLE_END, this.onEventTBattleEnd);
  }
  override deinit(): void {
    super.deinit();
    this.m_scrollMsgView?.destroy();
    this.m_scrollMsgView = null;
  }

  /** Announcements that are still to come. */
  getInfo(): InfoScrollMsgs {
    const cache = G2CacheMgr.inst();
    let queue = cache.get(G2CacheMgr.CACHE_ID_SCROLL_MSG);
    if (!queue) cache.set(G2CacheMgr.CACHE_ID_SCROLL_MSG, (queue = new InfoScrollMsgs()));
    return queue;
  }
  /** Rich text, number of plays, and seconds for which it is repeated. 0 means no such limit. */
  push(html: string, playCount: number, lastTime: number): void {
    this.__push(InfoScrollMsg.valueOf(html, Common.getEstimateServerTime(), playCount, lastTime));
  }
  private __push(msg: Maybe<InfoScrollMsg>): void {
    if (!msg) return Log.error('G2ScrollMsgMgr.__push():null msg');
    this.getInfo().push(msg);
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_SCROLL_MSG, [msg]);
  }
  private announce(html: string): void {
    this.push(html, 1, 0);
  }

  private onEventMonsterTideCreate(tide: InfoMonsterTide): void {
    this.announceTide(tide, 'ScrollMsgCreate', 'onEventMonsterTideCreate');
  }
  private onEventMonsterTideStart(tide: InfoMonsterTide): void {
    this.announceTide(tide, 'ScrollMsgStart', 'onEventMonsterTideStart');
  }
  private onEventMonsterTideDelete(tide: InfoMonsterTide, reason: number): void {
    const isBeaten = reason === Const.REASON_MONSTER_TIDE_COMPLETE;
    this.announceTide(tide, isBeaten ? 'ScrollMsgComplete' : 'ScrollMsgTimeup', 'onEventMonsterTideDelete');
  }
  /** A level may lack any of these texts. */
  private announceTide(tide: InfoMonsterTide, column: TideText, asker: string): void {
    const [id, lv, nodeID] = [tide.getConfigID(), tide.getLv(), tide.getNodeID()];
    const level: Row<'MonsterTideLv'> | null = G2DataMgr.inst().monsterTideLv(id, lv);
    const fail = (what: string) => Log.error(`ScrollMsgMgr.${asker}():can't find ${what}`);
    if (!level) return fail(`monster tide lv config with id:${id} lv:${lv}`);
    if (!level[column]) return;
    const node = G2DataMgr.inst().lookupNode(nodeID);
    if (!node) return fail(`node config with id:${nodeID}`);
    this.announce(TEXT(node.Name) + TEXT(level[column]));
  }

  private onEventTBattleCreate(nodeID: number): void {
    this.announce(TEXT_F('@C_TBATTLE_CREATE_SCROLL', G2DataMgr.inst().lookupNodeName(nodeID)));
  }
  private onEventTBattleStatusUpdate(nodeID: number, _oldStatus: number, status: number): void {
    const news = TBATTLE_NEWS[status];
    if (!news) return Log.error(`ScrollMsgMgr.onEventTBattleStatusUpdate():invalid status:${status}`);
    this.announce(TEXT_F(news, G2DataMgr.inst().lookupNodeName(nodeID)));
  }
  private onEventTBattleEnd(nodeID: number, _leagueID: string, leagueName: string): void {
    const end = TEXT_F('@C_SCROLLMSGMGR_ONEVENTTBATTLEEND1', G2DataMgr.inst().lookupNodeName(nodeID));
    this.announce(leagueName ? end + TEXT_F('@C_SCROLLMSGMGR_ONEVENTTBATTLEEND2', Base.filterHtml(leagueName)) : end);
  }
}
