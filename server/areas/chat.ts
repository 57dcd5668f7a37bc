// The chat, and the roles that hear each line.
import { randomUUID } from 'node:crypto';
import { MSG_GLOBAL_CHANNEL_ID, MSG_PEER_TYPE_CHANNEL, MSG_PEER_TYPE_ROLE } from 'g2/define/constants';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import type { Role } from '../role';
import { isOnline, strangersOf } from '../strangers';
import { need, stateOf, type World } from '../world';
import { roleLv } from './knowledge';
import { membershipOf } from './leagues';
import { nodeOf } from './node';
import { OPEN_TEAM, teamOf } from './teams';

/** The channels on which a role talks and listens. */
const CHANNELS = {
  radio: () => MSG_GLOBAL_CHANNEL_ID,
  node: (role: Role) => `node.${nodeOf(role)}`,
  team: (role: Role) => `team.${teamOf(role)?.id}`,
  league: (role: Role) => `league.${membershipOf(role).leagueID}`,
};
type Channel = keyof typeof CHANNELS;

/** Lines from before the first player came. */
const TALK: [name: string, channel: Channel, text: string][] = [
  ['季风', 'radio', '收压缩饼干，二十瓶盖一包，长期有效。'],
  ['南枝', 'league', '仓库还差一百二十块钢板，有多的捐一下。'],
  ['林晚', 'node', '加油站后面的仓库有人清过了吗？'],
  ['阿绫', 'radio', '青屏水库起雾了，夜里别走水路。雾里有东西跟着船，昨晚少了两个人，守坝人那边也没有回话。'],
  [OPEN_TEAM.leader, 'radio', `小队还缺人手，ID ${OPEN_TEAM.id}，在队伍页里申请就行。`],
  ['周野', 'league', '钢板我晚上送一趟，顺路。'],
  ['小棠', 'node', '我刚从里面出来，还剩两箱螺丝。门口那只没清掉，小心。'],
  ['周野', 'radio', '出一把改过的猎枪，耐久九成，私聊。'],
];
const ANSWERS = ['在。怎么了？', '行，等我把手头的活干完。', '这边天快黑了，明早再说吧。', '你先走，我随后就到。'];
/** Milliseconds for which a stranger types. */
const TYPING = 2500;
/** Seconds between two lines of one role on the radio. */
const RADIO_PAUSE = 3;
/** Roles of this level have a lamp beside the name, and help others. */
const [GUIDE_LV, LAMP] = [14, 1];
/** The number of old lines for a player who enters. */
const KEPT = 60;

type Line = Messages['Msg'];

const linesOf = stateOf((world: World) => {
  const people = new Map(strangersOf(world).map(role => [role.name, role]));
  return TALK.map(([name, channel, text]) => onChannel(people.get(name)!, channel, text));
});
/** The number of answers given so far, so that nobody says the same twice in a row. */
const answersOf = stateOf((_world: World) => ({ count: 0 }));
const lastOnRadio = stateOf((_role: Role) => ({ time: 0 }));

function line(from: Role, text: string): Line {
  return {
    id: randomUUID(),
    senderID: from.id,
    senderType: MSG_PEER_TYPE_ROLE,
    senderName: from.name,
    receiverID: '',
    receiverType: MSG_PEER_TYPE_CHANNEL,
    receiverName: '',
    msg: text,
    msgIconID: roleLv(from) >= GUIDE_LV ? LAMP : 0,
  };
}
const onChannel = (from: Role, channel: Channel, text: string): Line => ({
  ...line(from, text),
  receiverID: CHANNELS[channel](from),
});
const wisper = (from: Role, to: Role, text: string): Line => ({
  ...line(from, text),
  receiverID: to.id,
  receiverType: MSG_PEER_TYPE_ROLE,
  receiverName: to.name,
});

function hears(role: Role, { receiverType, receiverID }: Line): boolean {
  if (receiverType === MSG_PEER_TYPE_ROLE) return receiverID === role.id;
  return Object.values(CHANNELS).some(channel => channel(role) === receiverID);
}

/** Sends a line to everybody who can hear it, and keeps it for players who enter later. */
function say(world: World, said: Line): void {
  const lines = linesOf(world);
  lines.push(said);
  if (lines.length > KEPT) lines.shift();
  for (const player of world.players) if (hears(player.role, said)) player.push('NET_PUSH_MSG', { msg: said });
}

/** Strangers who are online write back. */
function answerLater(stranger: Role, to: Role): void {
  const { world } = to;
  if (!strangersOf(world).includes(stranger) || !isOnline(stranger)) return;
  const stop = world.every(TYPING, () => {
    stop();
    say(world, wisper(stranger, to, ANSWERS[answersOf(world).count++ % ANSWERS.length]));
  });
}

export const chat: Area = {
  requests: {
    NET_RPC_MSG_LOAD_CACHE: ({ role, world }) => ({
      msgs: linesOf(world).filter(each => hears(role, each) || each.senderID === role.id),
    }),
    NET_RPC_MSG_RADIO({ role, world }, { msg }) {
      const last = lastOnRadio(role);
      need(world.nowSec() >= last.time + RADIO_PAUSE, 'ERR_MSG_RADIO_INTERVAL_LIMIT');
      last.time = world.nowSec();
      say(world, onChannel(role, 'radio', msg));
    },
    NET_RPC_MSG_SPEAK: ({ role, world }, { msg }) => say(world, onChannel(role, 'node', msg)),
    NET_RPC_MSG_TEAM({ role, world }, { msg }) {
      need(teamOf(role), 'ERR_TEAM_NOT_EXIST');
      say(world, onChannel(role, 'team', msg));
    },
    NET_RPC_MSG_LEAGUE({ role, world }, { msg }) {
      need(membershipOf(role).leagueID);
      say(world, onChannel(role, 'league', msg));
    },
    NET_RPC_MSG_WISPER({ role, world }, { roleName, msg }) {
      strangersOf(world); // strangers are made at the first call
      const to = [...world.roles].find(({ name }) => name === roleName);
      need(to, 'ERR_ROLE_NAME_NOT_EXIST');
      say(world, wisper(role, to, msg));
      answerLater(to, role);
    },
  },
};
