import { Common } from 'g/common/Common';
import { Log } from 'g/common/Log';
import type { Maybe } from 'g/common/Maybe';
import { Const } from 'g2/define/Const';
import type { Messages } from 'g2/define/messages.gen';

const CHANNELS: [prefix: string, category: number][] = [
  ['node.', Const.MSG_CATEGORY_SPEAK],
  ['team.', Const.MSG_CATEGORY_TEAM],
  ['league.', Const.MSG_CATEGORY_LEAGUE],
];

type Fields = Messages['Msg'];

/** One line of chat. */
export class InfoMsg implements Fields {
  /** "" for lines that the client has made itself. */
  id = '';
  senderID = '';
  senderType = 0;
  senderName = '';
  receiverID = '';
  receiverType = 0;
  receiverName = '';
  /** Rich text from the game itself. Words of a role are plain text, whatever they look like. */
  msg = '';
  /** 0 or less: none. */
  msgIconID = 0;

  static valueOf(
    id: string,
    senderID: string,
    senderType: number,
    senderName: string,
    receiverID: string,
    receiverType: number,
    receiverName: string,
    msg: string,
    msgIconID: number,
  ): InfoMsg {
    const fields = { id, senderID, senderType, senderName, receiverID, receiverType, receiverName, msg, msgIconID };
    return Object.assign(new InfoMsg(), fields);
  }
  initFromPb(message: Maybe<Fields>): void {
    if (!message) return Log.error('InfoMsg:nil _pb');
    Object.assign(this, message);
  }

  /** The channel that it belongs to. */
  static getCategoryType(msg: Maybe<InfoMsg>): number {
    if (!msg) return Const.MSG_CATEGORY_UNKNOWN;
    if (msg.senderType === Const.MSG_PEER_TYPE_SYSTEM) return Const.MSG_CATEGORY_SYSTEM;
    if (msg.receiverType === Const.MSG_PEER_TYPE_ROLE) return Const.MSG_CATEGORY_WISPER;
    if (msg.receiverType !== Const.MSG_PEER_TYPE_CHANNEL) return Const.MSG_CATEGORY_UNKNOWN;
    if (msg.receiverID === Const.MSG_GLOBAL_CHANNEL_ID) return Const.MSG_CATEGORY_RADIO;
    const channel = CHANNELS.find(([prefix]) => Common.strStartWith(msg.receiverID, prefix));
    return channel?.[1] ?? Const.MSG_CATEGORY_UNKNOWN;
  }

  toString(): string {
    return JSON.stringify(this);
  }
}
