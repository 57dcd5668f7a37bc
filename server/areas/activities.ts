// The activity centre: the open activities, and the rewards for days and levels.
import {
  ACTIVITY_ID_ADV,
  ACTIVITY_ID_DAY7,
  ACTIVITY_ID_FIRSTRECHARGE,
  ACTIVITY_ID_GIFTCODE,
  ACTIVITY_ID_GIFTPACK,
  ACTIVITY_ID_LVREWARD,
  ACTIVITY_ID_MONTHCARD,
  ACTIVITY_ID_REPAY,
  ACTIVITY_ID_TOTALRECHARGE,
} from 'g2/define/constants';
import type { Area } from '../area';
import { carryOut } from '../programs';
import type { Role } from '../role';
import { lookup } from '../tables';
import { dayOf, need, needRow, stateOf, type World } from '../world';
import { roleLv } from './knowledge';

/**
 * Closed at first: codes are typed in the settings, nobody has a refund to get yet, and there is nothing to advertise.
 */
const CLOSED_AT_FIRST = [ACTIVITY_ID_GIFTCODE, ACTIVITY_ID_REPAY, ACTIVITY_ID_ADV];
const ACTIVITIES = {
  'seven days': ACTIVITY_ID_DAY7,
  'month card': ACTIVITY_ID_MONTHCARD,
  'first payment': ACTIVITY_ID_FIRSTRECHARGE,
  'total payments': ACTIVITY_ID_TOTALRECHARGE,
  levels: ACTIVITY_ID_LVREWARD,
  'gift packs': ACTIVITY_ID_GIFTPACK,
  codes: ACTIVITY_ID_GIFTCODE,
  repayment: ACTIVITY_ID_REPAY,
  advertisement: ACTIVITY_ID_ADV,
};
export type ActivityName = keyof typeof ACTIVITIES;

const openIn = stateOf(
  (_world: World) => new Set<number>(Object.values(ACTIVITIES).filter(id => !CLOSED_AT_FIRST.includes(id))),
);
export const listActivities = (world: World) =>
  Object.entries(ACTIVITIES).map(([name, id]) => ({ name: name as ActivityName, isOpen: openIn(world).has(id) }));
export function switchActivity(world: World, name: ActivityName): void {
  const id = ACTIVITIES[name];
  if (!openIn(world).delete(id)) openIn(world).add(id);
}

const fetchedBy = stateOf((_role: Role) => ({ levels: new Set<number>(), day: 0, time: 0 }));

export const activities: Area = {
  gameData: ({ world }) => ({ openActivityIDS: [...openIn(world)] }),
  roleInfo(role) {
    const { levels, day, time } = fetchedBy(role);
    return { activity: { lvRewardFetched: [...levels], day7LatestFetchDay: day, day7LatestFetchTime: time } };
  },

  requests: {
    NET_RPC_ACTIVITY_SYNC: ({ world }) => ({ openActivityIDS: [...openIn(world)] }),

    NET_RPC_DAY7_INFO({ role }) {
      const { day, time } = fetchedBy(role);
      return { day7LatestFetchDay: day, day7LatestFetchTime: time };
    },
    /** One reward a day. The second of two quick taps changes nothing. */
    NET_RPC_DAY7_FETCH({ role, world }) {
      const fetched = fetchedBy(role);
      const next = lookup('Day7', fetched.day + 1);
      if (next && dayOf(fetched.time) < world.day) {
        carryOut(role, next.Update);
        Object.assign(fetched, { day: next.ID, time: world.nowSec() });
      }
      return { latestFetchDay: fetched.day, latestFetchTime: fetched.time };
    },

    NET_RPC_LVREWARD_FETCH({ role }, { lv }) {
      const { levels } = fetchedBy(role);
      const { Reward } = needRow('LVReward', lv);
      need(roleLv(role) >= lv);
      if (levels.has(lv)) return;
      carryOut(role, Reward);
      levels.add(lv);
    },
  },
};
