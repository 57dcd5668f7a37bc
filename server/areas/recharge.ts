// Payment: offers, orders, and the goods after the payment.
import { randomUUID } from 'node:crypto';
import { R_MODE_CLOSED, R_MODE_GUIDE } from 'g2/define/constants';
import type { Area } from '../area';
import type { Service } from '../http';
import { Purchases } from '../periods';
import { carryOut, tryToCarryOut } from '../programs';
import type { Role } from '../role';
import { lookup, rows } from '../tables';
import { unlockByPayments } from '../unlocking';
import { need, needRow, stateOf, type World } from '../world';
import { sendMail } from './mail';
import { extendMonthCard } from './monthCard';

/** Tells players in a browser that they can't pay there. */
const GUIDE = '浏览器里不能付款。<br/>请在手机上打开《苍垣纪行》客户端，用同一个账号登录后充值。';
const R_MODE_OPEN = 3;
export const PAYMENT_MODES = { 'where one can pay': 0, open: R_MODE_OPEN, guide: R_MODE_GUIDE, closed: R_MODE_CLOSED };
export type PaymentMode = keyof typeof PAYMENT_MODES;

interface Order {
  id: string;
  role: Role;
  configID: number;
  channel: string;
  isPaid: boolean;
}
const paymentsIn = stateOf((_world: World) => ({
  mode: 'where one can pay' as PaymentMode,
  orders: new Map<string, Order>(),
}));
export const paymentMode = (world: World) => paymentsIn(world).mode;
export function setPaymentMode(world: World, mode: PaymentMode): void {
  paymentsIn(world).mode = mode;
}

const recordOf = stateOf((role: Role) => ({
  /** The runtime of the player's client. */
  runtime: '',
  total: 0,
  /** Row -> purchases in this day, week or month. */
  bought: new Purchases<number>(role.world, id => lookup('Recharge', id)?.ResetMode ?? 0),
  hasFirstReward: false,
  fetched: new Set<number>(),
}));
export function noteRuntime(role: Role, runtime = ''): void {
  recordOf(role).runtime = runtime;
}

function modeFor(role: Role): number {
  const mode = PAYMENT_MODES[paymentMode(role.world)];
  return mode || (recordOf(role).runtime === 'h5' ? R_MODE_GUIDE : R_MODE_OPEN);
}
const isOnSale = (world: World, { ExpireTime }: { ExpireTime: number }) => !ExpireTime || ExpireTime > world.nowSec();
const offersTo = (role: Role) => ({
  rmodeInfo: { mode: modeFor(role), guideStr: GUIDE },
  openRechargeIds: rows('Recharge')
    .filter(row => isOnSale(role.world, row))
    .map(({ ID }) => ID),
});

function order(role: Role, configID: number, channel: string): Order {
  const row = needRow('Recharge', configID);
  need(modeFor(role) !== R_MODE_CLOSED && isOnSale(role.world, row));
  need(!row.BuyLimit || recordOf(role).bought.count(configID) < row.BuyLimit, 'ERR_RECHARGE_BUY_LIMIT');
  const made = { id: randomUUID(), role, configID, channel, isPaid: false };
  paymentsIn(role.world).orders.set(made.id, made);
  return made;
}

/** Delivers a paid order. A repeated message changes nothing. */
function fulfil(paid: Order): void {
  if (paid.isPaid) return;
  paid.isPaid = true;
  const { role, configID, channel } = paid;
  const row = needRow('Recharge', configID);
  const record = recordOf(role);
  const isFirst = !record.bought.ids.includes(configID);
  record.bought.add(configID);
  if (row.WalletValue) carryOut(role, `UPDATE_WALLET:${row.WalletType},${row.WalletValue}`);
  if (row.MonthCardDays) extendMonthCard(role, row.MonthCardDays);
  if (row.Update) deliver(role, row.Update);
  if (isFirst && row.FirstRewardItem) {
    deliver(role, `BAG_UPDATE:${row.FirstRewardItem},${row.FirstRewardItemCount}`);
  }
  const oldVal = record.total;
  record.total += row.Price;
  role.push('NET_PUSH_RECHARGE_TOTAL_UPDATE', { oldVal, newVal: record.total });
  unlockByPayments(role, record.total);
  role.push('NET_PUSH_RECHARGE_FULLFILL', { rechargeConfigID: configID, rechargeChannel: channel });
}
/** Goods for which a full bag has no room wait in a mail, without a limit of time. */
function deliver(role: Role, goods: string): void {
  if (tryToCarryOut(role, goods)) return;
  sendMail(role, {
    title: '你买下的东西',
    content: '背包装不下了，东西替你留在这里，什么时候来取都行。',
    senderName: '苍垣商店',
    attach: goods,
  });
}

/** The address where the shell, or the payment service, reports a paid order. */
export const payment: Service = {
  paid({ orderID }, world) {
    const paid = paymentsIn(world).orders.get(orderID);
    need(paid);
    fulfil(paid);
    return {};
  },
};

export const recharge: Area = {
  gameData: role => ({ rechargeInfo: offersTo(role) }),
  roleInfo(role) {
    const { total, bought, hasFirstReward, fetched } = recordOf(role);
    return {
      recharge: {
        recharged: total > 0,
        firstRechargeReward: hasFirstReward,
        totalRecharge: total,
        totalRechargeFetched: [...fetched],
        recharges: bought.ids.flatMap(id => [id, bought.count(id)]),
      },
    };
  },

  requests: {
    NET_RPC_RECHARGE_SYNC: ({ role }) => ({ rechargeInfo: offersTo(role) }),

    NET_CMD_RECHARGE_START({ role, world }, { rechargeConfigID, rechargeChannel }) {
      const { id } = order(role, rechargeConfigID, rechargeChannel);
      const wPayReq = `http://${world.gameAddress}/payment/paid`;
      return { configID: rechargeConfigID, c: rechargeChannel, orderInfo: { id, wPayReq } };
    },
    /**
     * The receipt of the played shell names the order. The shell repeats it until it hears that the transaction is
     * done.
     */
    NET_CMD_RECHARGE_IAP_PAY_COMPLETE({ role, world }, { receipt }) {
      const { orderID, transactionID } = JSON.parse(receipt);
      const paid = paymentsIn(world).orders.get(orderID);
      if (paid) fulfil(paid);
      role.push('NET_PUSH_RECHARGE_IAP_COMPLETE_TRANSCTION', { iapTransationIds: [transactionID] });
    },

    NET_RPC_RECHARGE_FIRST_REWARD({ role }) {
      const record = recordOf(role);
      need(record.total > 0);
      if (record.hasFirstReward) return; // a second tap
      carryOut(role, rows('Game')[0].FirstRechargeReward);
      record.hasFirstReward = true;
    },
    NET_RPC_RECHARGE_TOTALRECHARGE_FETCH({ role }, { totalRechargeCfgID }) {
      const { total, fetched } = recordOf(role);
      const row = needRow('TotalRecharge', totalRechargeCfgID);
      need(total >= row.TotalRecharge);
      if (fetched.has(row.ID)) return;
      carryOut(role, row.Reward);
      fetched.add(row.ID);
    },
  },
};
