// Codes that bring gifts, each once for a role.
import { GIFT_CODE_SEND_MODE_MAIL } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { need, stateOf } from '../world';
import { sendMail } from './mail';

/** Gifts of the same scheme exclude each other. */
interface Code {
  schemeName: string;
  schemeDes: string;
  gift: string;
  sendMode?: number;
  isClosed?: boolean;
}
export const GIFT_CODES: Record<string, Code> = {
  CANGYUAN: {
    schemeName: '上路礼包',
    schemeDes: '给第一次上路的人。',
    gift: 'BAG_UPDATE:30001,5,30005,5,30007,2;UPDATE_WALLET:1,60',
    sendMode: GIFT_CODE_SEND_MODE_MAIL,
  },
  LANTERN2026: {
    schemeName: '灯火礼包',
    schemeDes: '夜里还亮着灯的地方，都听过这个暗号。',
    gift: 'UPDATE_WALLET:1,100',
  },
  OLDROAD: { schemeName: '旧路礼包', schemeDes: '', gift: 'UPDATE_WALLET:1,10', isClosed: true },
};

const redeemedBy = stateOf((_role: Role) => new Set<string>());

function codeOf(text: string): Code {
  need(/^[\dA-Za-z]+$/.test(text), 'ERR_GIFTCODE_INVALID_CODE');
  const key = text.toUpperCase();
  need(Object.hasOwn(GIFT_CODES, key), 'ERR_GIFTCODE_CODE_NOT_EXIST');
  return GIFT_CODES[key];
}

export const giftCodes: Area = {
  requests: {
    NET_RPC_GIFTCODE_GET_CODE(_session, { code }) {
      const { schemeName, schemeDes, gift, sendMode = 0 } = codeOf(code);
      return { codeInfo: { code, schemeName, schemeDes, gift, sendMode } };
    },
    NET_RPC_GIFTCODE_CONSUME({ role }, { code }) {
      const { schemeName, schemeDes, gift, sendMode = 0, isClosed } = codeOf(code);
      need(!isClosed, 'ERR_GIFTCODE_CODE_CLOSED');
      const redeemed = redeemedBy(role);
      need(!redeemed.has(schemeName), 'ERR_GIFTCODE_SCHEME_CONSUMED');
      if (sendMode === GIFT_CODE_SEND_MODE_MAIL) {
        sendMail(role, { title: schemeName, content: schemeDes, senderName: '苍垣邮局', attach: gift });
      } else carryOut(role, gift);
      redeemed.add(schemeName);
      return { sendMode };
    },
  },
};
