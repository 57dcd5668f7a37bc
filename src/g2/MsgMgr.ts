import { type Callback, call, createView, type Sprite, type Views } from 'engine';
import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { GErrors } from 'g/define/GErrors';
import { CHAT_LINES } from 'g2/game/chatLines';
import { filterWord } from 'g2/game/filterWord';
import { InfoMsg } from 'g2/info/InfoMsg';
import { TEXT } from 'g2/lang/LangMgr';
import { Const } from './define/Const';
import type { G2Events } from './define/events';
import type { Messages } from './define/messages.gen';
import { G2EventMgr } from './EventMgr';
import { G2LeagueMgr } from './LeagueMgr';
import { Manager } from './Manager';
import { G2NeiguaMgr } from './NeiguaMgr';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';
import { G2TeamMgr } from './TeamMgr';
import { G2ViewMgr } from './ViewMgr';

/** Requests that send a line, each with the event of its success. */
const SENT = {
  [G2NetMgr.NET_RPC_MSG_RADIO]: G2EventMgr.EVENT_ID_MSG_RADIO_SENT,
  [G2NetMgr.NET_RPC_MSG_SPEAK]: G2EventMgr.EVENT_ID_MSG_SPEAK_SENT,
  [G2NetMgr.NET_RPC_MSG_TEAM]: G2EventMgr.EVENT_ID_MSG_TEAM_SENT,
  [G2NetMgr.NET_RPC_MSG_LEAGUE]: G2EventMgr.EVENT_ID_MSG_LEAGUE_SENT,
} as const;

/** Chat. The lines are kept in the lists of its two views, whether these are on show or not. */
export class G2MsgMgr extends Manager {
  private m_mainView: InstanceType<Views['g2.view.msg.MsgMainView']> | null = null;
  private m_fullView: InstanceType<Views['g2.view.msg.MsgFullView']> | null = null;

  init(): void {
    this.m_mainView = createView('g2.view.msg.MsgMainView');
    this.m_fullView = createView('g2.view.msg.MsgFullView');
    this.onPush(G2NetMgr.NET_PUSH_MSG, ({ msg }) => {
      if (msg) this.receive(recordOf(msg));
      else Log.error('nil msg pb');
    });
    for (const [event, linesOf] of Object.entries(CHAT_LINES) as [
      keyof G2Events,
      (...args: any[]) => Maybe<string>[],
    ][]) {
      this.listen(event, (...args: any[]) => {
        for (const line of linesOf(...args)) this.pushSystemMsg(line);
      });
    }
  }
  override deinit(): void {
    super.deinit();
    this.m_mainView?.destroy();
    this.m_fullView?.destroy();
    this.m_mainView = this.m_fullView = null;
  }

  // Receiving lines

  pushMsg(msg: InfoMsg): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MSG, [msg]);
  }
  /** A line from the game itself, as rich text. */
  pushSystemMsg(html: Maybe<string>): void {
    if (!html) return;
    const { MSG_PEER_TYPE_SYSTEM, MSG_PEER_TYPE_ROLE } = Const;
    const { id, name } = this.me();
    const sender = TEXT('@C_MSSMGR_PUSHSYSYTENMSG');
    this.pushMsg(InfoMsg.valueOf('', 'SYSTEM', MSG_PEER_TYPE_SYSTEM, sender, id, MSG_PEER_TYPE_ROLE, name, html, 0));
  }
  private me(): { id: string; name: string } {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    return { id: role?.getID() ?? '', name: role?.getName() ?? '' };
  }
  /** Lines of players on the blacklist are dropped. */
  private receive(msg: InfoMsg): void {
    const relations = G2RoleMgr.inst().getMyRoleInfo()?.roleRelationsInfo;
    const isBlack = relations?.exist(Const.ROLE_RELATION_BLACK, msg.senderID);
    if (msg.senderType !== Const.MSG_PEER_TYPE_ROLE || !isBlack) this.pushMsg(msg);
  }

  /** Fetches lines from before the player's entry. */
  loadCache(complete: Callback): void {
    this.rpcLoadCache(msgs => {
      for (const msg of msgs) this.receive(msg);
      call(complete);
    });
  }
  /** A failure isn't shown: the chat begins empty. */
  rpcLoadCache(complete: (msgs: InfoMsg[]) => void): void {
    const onReply = (reply: Messages['NetPack_MsgLoadCache_RSP'] | null) => {
      const code = G2NetMgr.getErrorCode(reply);
      if (code !== GErrors.OK) Log.error(`MsgMgr.rpcLoadCache server response:${code}`);
      complete(code === GErrors.OK ? (reply?.msgs ?? []).map(recordOf) : []);
    };
    this.ask(G2NetMgr.NET_RPC_MSG_LOAD_CACHE, null, onReply, { overlay: false, silent: true });
  }

  // Sending lines. Those for a channel come back from the server, to everybody alike.

  radio(text: Maybe<string>): void {
    this.say(G2NetMgr.NET_RPC_MSG_RADIO, text);
  }
  speak(text: Maybe<string>): void {
    this.say(G2NetMgr.NET_RPC_MSG_SPEAK, text);
  }
  team(text: Maybe<string>): void {
    if (Common.isEmptyString(text)) return;
    if (G2TeamMgr.inst().getTeamInfo()) this.say(G2NetMgr.NET_RPC_MSG_TEAM, text);
    else G2ViewMgr.inst().tip(TEXT('@C_MSSMGR_TEAM'));
  }
  league(text: Maybe<string>): void {
    if (Common.isEmptyString(text)) return;
    const league = G2LeagueMgr.inst().getRoleLeagueInfo();
    if (!league) return Log.error('MsgMgr.league():null roleLeagueInfo.');
    if (league.leagueRole !== Const.LEAGUE_ROLE_UNKNOWN) this.say(G2NetMgr.NET_RPC_MSG_LEAGUE, text);
    else G2ViewMgr.inst().tip(TEXT('@C_MSSMGR_LEAGUE'));
  }
  private say(command: keyof typeof SENT, text: Maybe<string>): void {
    const msg = this.clean(text);
    if (msg) this.ask(command, { msg }, () => G2EventMgr.inst().event(SENT[command], [msg]), { overlay: false });
  }
  wisper(roleName: string, text: Maybe<string>): void {
    const msg = this.clean(text);
    if (!msg) return;
    const onSent = () => {
      const { id, name } = this.me();
      const role = Const.MSG_PEER_TYPE_ROLE;
      this.pushMsg(InfoMsg.valueOf('', id, role, name, '', role, roleName, msg, 0));
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MSG_WISPER_SENT, [msg]);
    };
    this.ask(G2NetMgr.NET_RPC_MSG_WISPER, { roleName, msg }, onSent, { overlay: false });
  }
  /** Null when nothing is left of the text. */
  private clean(text: Maybe<string>): string | null {
    return Common.isEmptyString(text) ? null : this.dirtyWordFilter(Common.filterHtml(text!));
  }
  dirtyWordFilter(text: string): string {
    return filterWord(text, '*').filteredWord;
  }

  // Screens

  /** The chat strip goes to the page that is on show. */
  showMainView(parent: Sprite, y: number): void {
    if (this.m_mainView) parent.addChild(this.m_mainView).y = y;
  }
  showFullView(): void {
    const view = this.m_fullView;
    if (!view) return;
    view.removeSelf();
    if (G2NeiguaMgr.inst().isRunnig()) {
      G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MSG_FULL_VIEW_DISPLAY_IN_NEIGUA, [view]);
    } else G2ViewMgr.inst().addToLayer(G2ViewMgr.LAYER_DIALOG, view);
  }
  closeFullDialog(): void {
    this.m_fullView?.removeSelf();
  }
  /** Opens the chat, with the beginning of a line to that player. */
  showWisper(roleName: string): void {
    this.showFullView();
    this.m_fullView?.showWisper(roleName);
  }
  /** Lines of a player that a tab of the full view still holds. */
  listMsgBySenderID(
    tabIndex: number,
    senderID: string | null = null,
    list: InfoMsg[] | null = null,
    isAsc = true,
    max: number | null = null,
  ): InfoMsg[] | undefined {
    if (this.m_fullView) return this.m_fullView.listMsgBySenderID(tabIndex, senderID, list, isAsc, max);
    Log.error('MsgMgr.listMsgBySenderID():null fullView');
  }
}

function recordOf(message: Messages['Msg']): InfoMsg {
  const msg = new InfoMsg();
  msg.initFromPb(message);
  return msg;
}
