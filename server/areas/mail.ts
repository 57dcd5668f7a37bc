// Mailboxes.
import { randomUUID } from 'node:crypto';
import type { Messages } from 'g2/define/messages.gen';
import type { Area } from '../area';
import type { Service } from '../http';
import { carryOut, tryToCarryOut } from '../programs';
import type { Role } from '../role';
import { need, stateOf } from '../world';

type Mail = Messages['Mail'];
/** The content of a letter. The other fields are set when it is sent. */
type Letter = Pick<Mail, 'title' | 'content' | 'senderName'> & Partial<Pick<Mail, 'attach' | 'expireSeconds'>>;

const DAY = 24 * 3600;
const OFFICE = '苍垣邮局';

/** The first two wait for every new role; the page of the servers can send any of them. */
const LETTERS = {
  gift: {
    title: '给刚上路的你',
    content:
      '长夜过去了，路还在。<br/><br/>包裹里是大家凑的一点东西：几个<font color="#f2a900">罐头</font>，一捆木板。不多，够你撑到下一个有灯的地方。<br/><br/>路上见到别的幸存者，替我们问声好。',
    senderName: OFFICE,
    attach: 'BAG_UPDATE:30001,3,40001,10;UPDATE_WALLET:1,50',
  },
  survey: {
    title: '说说你这一路',
    content:
      '我们想知道，旅途中什么让你开心，什么让你着急。<br/><br/>问卷只有几个问题，两分钟就能填完。|参与问卷调查,http://{server}/survey/page',
    senderName: OFFICE,
    expireSeconds: 14 * DAY,
  },
  tools: {
    title: '工具箱',
    content: '一把柴斧，一顶鸭舌帽。背包里要有空位才能领取。',
    senderName: '老海',
    attach: 'BAG_UPDATE:10018,1,10101,1',
    expireSeconds: 7 * DAY,
  },
  lanterns: {
    title: '元宵夜的花灯',
    content: '河边今晚放灯。<br/>给你留了几盏，想写谁的名字都行。',
    senderName: '阿梨',
    attach: 'BAG_UPDATE:60007,40',
    expireSeconds: 7 * DAY,
  },
  'short-lived': {
    title: '一分钟后就会消失的便条',
    content: '看完就忘了吧。',
    senderName: '季风',
    expireSeconds: 60,
  },
} satisfies Record<string, Letter>;
export type LetterName = keyof typeof LETTERS;
export const LETTER_NAMES = Object.keys(LETTERS) as LetterName[];

const mailsOf = stateOf((role: Role) => [LETTERS.gift, LETTERS.survey].map(letter => stamped(role, letter)));

const stamped = ({ world }: Role, letter: Letter): Mail => ({
  attach: '',
  expireSeconds: 0,
  ...letter,
  content: letter.content.replace('{server}', world.gameAddress),
  id: randomUUID(),
  isRead: false,
  isAttachFetch: false,
  createTime: world.nowSec(),
});

export function sendMail(role: Role, letter: Letter): void {
  const mail = stamped(role, letter);
  mailsOf(role).push(mail);
  role.push('NET_PUSH_MAIL_CREATE', { mail });
}
export const sendLetter = (role: Role, name: LetterName) => sendMail(role, LETTERS[name]);
/** Sends goods for which the bag had no room. */
export const sendGoods = (role: Role, attach: string) =>
  sendMail(role, {
    title: '没带走的战利品',
    content: '你的背包装不下了，东西先替你收着。<br/>腾出地方再来领取，最多保管七天。',
    senderName: OFFICE,
    attach,
    expireSeconds: 7 * DAY,
  });

/** The page to which the second letter leads. */
export const survey: Service = {
  page: () => `<!doctype html><html lang=zh><meta name=viewport content="width=device-width"><title>说说你这一路</title>
<form onsubmit="fetch('answer', { method: 'POST', body: JSON.stringify(Object.fromEntries(new FormData(this))) })
    .then(() => (this.textContent = '收到了，谢谢你。路上小心。')); return false">
  <p>什么让你开心？<br><textarea name=joy></textarea>
  <p>什么让你着急？<br><textarea name=worry></textarea>
  <p><button>寄出</button>
</form>`,
  answer(answers, world) {
    world.tell(`a player answers the survey: ${JSON.stringify(answers)}`);
    return {};
  },
};

/** Mails that are gone already count as deleted. */
function deleteMails(role: Role, isMeant: (mail: Mail) => boolean): void {
  const mails = mailsOf(role);
  for (const mail of mails.filter(isMeant)) {
    mails.splice(mails.indexOf(mail), 1);
    role.push('NET_PUSH_MAIL_DELETE', { id: mail.id });
  }
}
function deleteExpired(role: Role): void {
  const now = role.world.nowSec();
  deleteMails(role, ({ createTime, expireSeconds }) => expireSeconds > 0 && createTime + expireSeconds <= now);
}

const holdsGoods = ({ attach, isAttachFetch }: Mail) => !!attach && !isAttachFetch;

function mailOf(role: Role, id: string): Mail {
  const mail = mailsOf(role).find(each => each.id === id);
  need(mail);
  return mail;
}

export const mail: Area = {
  roleInfo: role => ({ mails: mailsOf(role) }),

  requests: {
    NET_RPC_MAIL_SET_READ_STATUS({ role }, { id }) {
      mailOf(role, id).isRead = true;
      role.push('NET_PUSH_MAIL_READ_STATUS_UPDATE', { id, isRead: true });
    },

    NET_RPC_MAIL_FETCH_ATTACH({ role }, { id }) {
      const mail = mailOf(role, id);
      if (!holdsGoods(mail)) return; // a second tap
      carryOut(role, mail.attach);
      mail.isAttachFetch = true;
      role.push('NET_PUSH_MAIL_FETCH_STATUS_UPDATE', { id, isAttachFetch: true });
    },

    /** Fetches whole mails only. It is refused when there is no room for any. */
    NET_RPC_MAIL_BATCH_FETCH({ role }) {
      const waiting = mailsOf(role).filter(holdsGoods);
      const fetched = waiting.filter(({ attach }) => tryToCarryOut(role, attach));
      need(fetched.length || !waiting.length, 'ERR_BAG_INSUFFICIENT_SPACE');
      for (const mail of fetched) Object.assign(mail, { isRead: true, isAttachFetch: true });
      return { mailIds: fetched.map(({ id }) => id) };
    },

    NET_RPC_MAIL_DELETE({ role }, { id }) {
      deleteMails(role, mail => mail.id === id);
    },

    NET_RPC_MAIL_BATCH_DEL({ role }) {
      deleteMails(role, mail => !holdsGoods(mail));
    },
  },

  settle: deleteExpired,

  passTime(world) {
    for (const { role } of world.players) deleteExpired(role);
  },
};
