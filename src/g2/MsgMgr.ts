import { type Callback, call, type Sprite } from 'engine';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';
import { InfoMsg } from 'g2/info/InfoMsg';
import { TEXT } from 'g2/lang/LangMgr';
import { G2EventMgr } from './EventMgr';
import { Manager } from './Manager';
import { G2NetMgr } from './NetMgr';
import { G2RoleMgr } from './RoleMgr';

/** Chat. */
export class G2MsgMgr extends Manager {
  init(): void {
    this.onPush(G2NetMgr.NET_PUSH_MSG, ({ msg }) => {
      if (msg) this.receive(msg);
      else Log.error('nil msg pb');
    });
  }

  // Lines

  pushMsg(msg: InfoMsg): void {
    G2EventMgr.inst().event(G2EventMgr.EVENT_ID_MSG, [msg]);
  }
  /** A line from the game itself, as rich text. */
  pushSystemMsg(html: Maybe<string>): void {
    if (!html) return;
    const { MSG_PEER_TYPE_SYSTEM, MSG_PEER_TYPE_ROLE } = Const;
    const [id, name] = this.me();
    const sender = TEXT('@C_MSSMGR_PUSHSYSYTENMSG');
    this.pushMsg(InfoMsg.valueOf('', 'SYSTEM', MSG_PEER_TYPE_SYSTEM, sender, id, MSG_PEER_TYPE_ROLE, name, html, 0));
  }
  private me(): [id: string, name: string] {
    const role = G2RoleMgr.inst().getMyRoleInfo();
    return [role?.getID() ?? '', role?.getName() ?? ''];
  }
  /** Players on the blacklist aren't heard any more. */
  private receive(message: Messages['Msg']): void {
    const msg = new InfoMsg();
    msg.initFromPb(message);
    const relations = G2RoleMgr.inst().getMyRoleInfo()?.roleRelationsInfo;
    const isBlack = relations?.exist(Const.ROLE_RELATION_BLACK, msg.senderID);
    if (msg.senderType !== Const.MSG_PEER_TYPE_ROLE || !isBlack) this.pushMsg(msg);
  }

  /** Fetches what was said before the player came. */
  loadCache(complete: Callback): void {
    call(complete);
  }

  // Screens

  /** The chat strip goes to the page that is on show. */
  showMainView(_parent: Sprite, _y: number): void {}
  /** Opens the chat with a line to that player begun. */
  showWisper(_roleName: string): void {}
}
