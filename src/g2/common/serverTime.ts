import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CacheMgr } from 'g2/CacheMgr';

// Times of the server are compared with its own clock, estimated since entry, for players' clocks are wrong.

/** Sets the server's present time, in milliseconds. */
export function syncServerTime(serverTimeMs: number): void {
  G2CacheMgr.inst().set(G2CacheMgr.CACHE_ID_SC_TIME_DIFF, serverTimeMs - Base.getTimestampMS());
}
/** Server time minus the device's, in milliseconds. */
export function scTimeDiff(): number {
  const diff = G2CacheMgr.inst().get(G2CacheMgr.CACHE_ID_SC_TIME_DIFF);
  if (typeof diff === 'number' && !Number.isNaN(diff)) return diff;
  Log.error(`Common.scTimeDiff():invalid diff:${diff}`);
  return 0;
}
export function getEstimateServerTimeMS(): number {
  return Base.getTimestampMS() + scTimeDiff();
}
/** The server's time in whole seconds. */
export function getEstimateServerTime(): number {
  return Math.floor(getEstimateServerTimeMS() / 1000);
}
/** Whether a time is today, by the calendar of the servers. */
export function isToday(sec: number): boolean {
  return Base.isInSameDay(sec, getEstimateServerTime());
}
/** Seconds left of something that began then and lasts this long; -1 if it has no end. */
export function getRemainSeconds(beginTime: number, lastSeconds: number): number {
  return lastSeconds > 0 ? Math.max(0, beginTime + lastSeconds - getEstimateServerTime()) : -1;
}
