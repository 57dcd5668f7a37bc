// The month card: bought days, and a reward on each of them.
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { rows } from '../tables';
import { dayOf, need, stateOf } from '../world';

const DAY = 24 * 3600;

const cardOf = stateOf((_role: Role) => ({ expireTime: 0, latestFetchTime: 0 }));

export const hasMonthCard = (role: Role) => cardOf(role).expireTime > role.world.nowSec();

/** Adds bought days after those that are left. */
export function extendMonthCard(role: Role, days: number): void {
  const card = cardOf(role);
  card.expireTime = Math.max(card.expireTime, role.world.nowSec()) + days * DAY;
  role.push('NET_PUSH_MONTHCARD_UPDATE', card);
}

export const monthCard: Area = {
  roleInfo: role => ({ monthCard: cardOf(role) }),

  requests: {
    NET_RPC_MONTHCARD_FETCH({ role, world }) {
      const card = cardOf(role);
      need(hasMonthCard(role));
      if (dayOf(card.latestFetchTime) === world.day) return; // a second tap
      carryOut(role, rows('Game')[0].MonthCardReward);
      card.latestFetchTime = world.nowSec();
      role.push('NET_PUSH_MONTHCARD_UPDATE', card);
    },
  },
};
