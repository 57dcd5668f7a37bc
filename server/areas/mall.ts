// The shop for caps.
import {
  getItemCfgIDUnbinding,
  MALL_RESET_MODE_BY_DAY,
  MALL_RESET_MODE_BY_MONTH,
  MALL_RESET_MODE_BY_WEEK,
  WALLET_ID_CAP,
} from 'g2/define/constants';
import type { Area } from '../area';
import { Purchases } from '../periods';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { need, stateOf } from '../world';

const [DAY, WEEK, MONTH] = [MALL_RESET_MODE_BY_DAY, MALL_RESET_MODE_BY_WEEK, MALL_RESET_MODE_BY_MONTH];

/** Offers in the order of the shop. */
const OFFERS: [itemCfgID: number, count: number, price: number, limit?: number, resetMode?: number, des?: string][] = [
  [60004, 1, 120, 3, WEEK],
  [30007, 2, 60, 5, DAY, '关键时候能救命。<br>止血，接骨，回复生命。'],
  [30001, 5, 45, 2, DAY, '一次五罐，够一个人撑过三天。'],
  [50001, 25, 72],
  [getItemCfgIDUnbinding(40003), 10, 90, 5, DAY, '没有绑定，用不完还能拿到黑市去卖。'],
  [30005, 5, 30],
  [10101, 1, 20],
  [70008, 1, 320, 1, MONTH],
  [60001, 1, 480, 1, MONTH],
];
const ITEMS = OFFERS.map(([itemCfgID, count, price, buyCountLimit = 0, resetMode = 0, des = ''], i) => ({
  id: `mall-${itemCfgID}`,
  itemCfgID,
  des,
  count,
  priceType: WALLET_ID_CAP,
  price,
  buyCountLimit,
  resetMode,
  displayOrder: i + 1,
}));
const itemOf = (id: string) => ITEMS.find(item => item.id === id);

const boughtBy = stateOf((role: Role) => new Purchases<string>(role.world, id => itemOf(id)?.resetMode ?? 0));

export const mall: Area = {
  requests: {
    NET_RPC_MALL_INFO({ role }) {
      const bought = boughtBy(role);
      const roleMall = { ids: bought.ids, buyCounts: bought.ids.map(id => bought.count(id)) };
      return { mall: { sum: ITEMS.length, items: ITEMS }, roleMall };
    },
    NET_RPC_MALL_BUY({ role }, { mallItemID }) {
      const item = itemOf(mallItemID);
      need(item);
      const bought = boughtBy(role);
      need(!item.buyCountLimit || bought.count(item.id) < item.buyCountLimit, 'ERR_MALL_BUY_LIMIT');
      const { priceType, price, itemCfgID, count } = item;
      carryOut(role, `UPDATE_WALLET:${priceType},${-price};BAG_UPDATE:${itemCfgID},${count}`);
      return { buyCount: bought.add(item.id) };
    },
  },
};
