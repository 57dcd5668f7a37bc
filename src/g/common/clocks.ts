import { host } from 'engine';

export const MINUTE_SEC = 60;
export const HOUR_SEC = 60 * MINUTE_SEC;
export const DAY_SEC = 24 * HOUR_SEC;

// Players and servers share one calendar, that of UTC+8, wherever the phone is.
const ZONE_SEC = 8 * HOUR_SEC;
const inZone = (sec: number) => new Date((sec + ZONE_SEC) * 1000).toISOString();

export function formatTimestamp(sec: number): string {
  return inZone(sec).slice(0, 16).replace('T', ' ');
}
export function formatTimestampDate(sec: number): string {
  return inZone(sec).slice(0, 10);
}
export function isInSameDay(sec1: number, sec2: number): boolean {
  return Math.floor((sec1 + ZONE_SEC) / DAY_SEC) === Math.floor((sec2 + ZONE_SEC) / DAY_SEC);
}
/** The server sends a moment as seconds and the milliseconds beyond them. */
export function mergeTimeMilli(sec: number, ms: number): number {
  return sec * 1000 + ms;
}
export function getTimestampSec(): number {
  return Math.floor(Date.now() / 1000);
}
export function getTimestampMS(): number {
  return Date.now();
}
/** For measuring how long something took, in whole milliseconds. It never runs backwards. */
export function getMillisec(): number {
  return Math.floor(host.now());
}
