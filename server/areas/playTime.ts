// The limit of an hour a day for players who haven't given a real name.
import type { Area } from '../area';
import { ownerOf } from '../owners';
import type { Role } from '../role';
import { rows } from '../tables';
import { need, stateOf, type World } from '../world';
import { hasRealName } from './realName';

const { FCMInitMinutes, FCMWarnMinutes } = rows('Game')[0];

/** Account -> time played on its last day here. */
const daysOf = stateOf(
  (_world: World) => new Map<string | null, { day: number; seconds: number; isWarned: boolean }>(),
);

/** The time up to which play has been counted; null for players without a limit. */
const clockOf = stateOf((_role: Role) => ({ countedUntil: null as number | null }));

function today(role: Role) {
  const days = daysOf(role.world);
  const { accountID } = ownerOf(role);
  const { day } = role.world;
  const latest = days.get(accountID);
  if (latest?.day === day) return latest;
  const begun = { day, seconds: 0, isWarned: false };
  days.set(accountID, begun);
  return begun;
}

const isLimited = (role: Role) => role.world.limitsPlayTime && !hasRealName(role.world, ownerOf(role).accountID);

function minutesLeft(role: Role): number {
  const clock = clockOf(role);
  const now = role.world.nowSec();
  today(role).seconds += now - (clock.countedUntil ?? now);
  if (clock.countedUntil !== null) clock.countedUntil = now;
  return Math.max(0, Math.ceil(FCMInitMinutes - today(role).seconds / 60));
}

/** Refuses entry when the time of the day is used up. */
export function needTimeToPlay(role: Role): void {
  clockOf(role).countedUntil = null;
  need(!isLimited(role) || minutesLeft(role), 'ERR_FCM_TIMEOUT');
}

export const playTime: Area = {
  requests: {
    NET_RPC_FCM_REMAINMINUTES: ({ role }) => ({ remainMinutes: minutesLeft(role) }),
    NET_RPC_FCM_SMRZ_OK({ role }) {
      need(hasRealName(role.world, ownerOf(role).accountID), 'ERR_SMRZ_REG_FAILED');
      clockOf(role).countedUntil = null;
    },
  },

  gameData(role) {
    const fcmEnable = isLimited(role);
    clockOf(role).countedUntil = fcmEnable ? role.world.nowSec() : null;
    return { fcmEnable };
  },

  passTime(world) {
    for (const { role } of world.players) if (clockOf(role).countedUntil !== null) watch(role);
  },
};

function watch(role: Role): void {
  const left = minutesLeft(role);
  if (!left) {
    clockOf(role).countedUntil = null;
    role.push('NET_PUSH_FCM_TIMEOUT', null);
  } else if (left <= FCMWarnMinutes && !today(role).isWarned) {
    today(role).isWarned = true;
    role.push('NET_PUSH_FCM_TIMEOUT_WARN', null);
  }
}
