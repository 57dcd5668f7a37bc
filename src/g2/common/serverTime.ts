import { Common as Base } from 'g/common/Common';
import { Log } from 'g/common/Log';
import { G2CacheMgr } from 'g2/CacheMgr';

// Players' clocks are wrong. What the server measures is compared with its own clock, as known since entry.

/** The server's clock as of now, in milliseconds. */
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
/** Whole seconds. */
export function getEstimateServerTime(): number {
  return Math.floor(getEstimateServerTimeMS() / 1000);
}
/** By the calendar of the servers. */
export function isToday(sec: number): boolean {
  return Base.isInSameDay(sec, getEstimateServerTime());
}
/** Seconds left of what began then and lasts so long; -1 for what has no end. */
export function getRemainSeconds(beginTime: number, lastSeconds: number): number {
  return lastSeconds > 0 ? Math.max(0, beginTime + lastSeconds - getEstimateServerTime()) : -1;
}
