// Prayers: each takes a lantern and brings something, and numbers of them bring more.
import { randomInt } from 'node:crypto';
import { REASON_QIFU, REASON_QIFU_FETCH_REWARD } from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, stateOf } from '../world';

const MOST = 10;
/** Possible gifts, each as likely as the others. */
const GIFTS = ['30001,2', '30002,2', '30005,3', '30006,2', '30007,1', '40009,1', '50001,6', '60004,1'];

const EVENT = rows('Qifu')[0];
const prayersOf = stateOf((_role: Role) => ({ count: 0, fetched: new Set<number>() }));

export const prayers: Area = {
  requests: {
    NET_RPC_QIFU_LOAD({ role }) {
      const { count, fetched } = prayersOf(role);
      return { info: { configID: EVENT.ID, count, feteched: [...fetched] } };
    },
    NET_RPC_QIFU({ role }, { count }) {
      need(Number.isInteger(count) && count >= 1 && count <= MOST);
      const gifts = Array.from({ length: count }, () => `BAG_UPDATE:${GIFTS[randomInt(GIFTS.length)]}`);
      carryOut(role, [`BAG_UPDATE:${EVENT.ItemID},${-count}`, ...gifts].join(';'), { reason: REASON_QIFU });
      prayersOf(role).count += count;
      return { count };
    },
    NET_RPC_QIFU_FETCH_REWARD({ role }, { index }) {
      const { count, fetched } = prayersOf(role);
      need(count >= (EVENT.AccRewardCounts[index] ?? Number.POSITIVE_INFINITY));
      if (fetched.has(index)) return; // a second tap
      carryOut(role, EVENT.AccReward[index], { reason: REASON_QIFU_FETCH_REWARD });
      fetched.add(index);
    },
  },
};
