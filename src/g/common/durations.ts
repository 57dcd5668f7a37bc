import { shell } from 'g/shell';
import { DAY_SEC, HOUR_SEC, MINUTE_SEC } from './clocks';

/** Two units at most, for countdowns. */
export function formatSeconds(sec: number): string {
  const days = Math.floor(sec / DAY_SEC);
  const hours = Math.floor((sec % DAY_SEC) / HOUR_SEC);
  const minutes = Math.floor((sec % HOUR_SEC) / MINUTE_SEC);
  const seconds = sec % MINUTE_SEC;
  if (days) return shell.textF('@C_COMMON_FORMATSECONDS_5', days, hours);
  if (hours) return shell.textF('@C_COMMON_FORMATSECONDS_2', hours, minutes);
  if (minutes) return shell.textF('@C_COMMON_FORMATSECONDS_3', minutes, seconds);
  return shell.textF('@C_COMMON_FORMATSECONDS_4', seconds);
}

/** The length of a lasting state, in one unit, hours at the finest. */
export function formatSeconds1(sec: number): string {
  return coarse(sec, [
    '@C_COMMON_FORMATSECONDS1_1',
    '@C_COMMON_FORMATSECONDS1_2',
    '@C_COMMON_FORMATSECONDS1_5',
    '@C_COMMON_FORMATSECONDS1_4',
  ]);
}

/** The time since an event, in the same steps. */
export function formatSeconds2(sec: number): string {
  return coarse(sec, [
    '@C_COMMON_FORMATSECONDS2_1',
    '@C_COMMON_FORMATSECONDS2_2',
    '@C_COMMON_FORMATSECONDS2_3',
    '@C_COMMON_FORMATSECONDS2_4',
  ]);
}

function coarse(sec: number, [short, inHours, inDays, long]: string[]): string {
  if (sec < HOUR_SEC) return shell.text(short);
  if (sec < DAY_SEC) return shell.textF(inHours, Math.floor(sec / HOUR_SEC));
  return sec < 10 * DAY_SEC ? shell.textF(inDays, Math.floor(sec / DAY_SEC)) : shell.text(long);
}
