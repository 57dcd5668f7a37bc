import { Dictionary } from 'engine';
import { Log } from 'g/common/Log';

/** The list of a key, made on first use. */
export function listOf<K, V>(dic: Dictionary<K, V[]>, key: K): V[] {
  let list = dic.get(key);
  if (!list) dic.set(key, (list = []));
  return list;
}

/** Rows by their owner, each list ascending by level: level n stands at n - 1. */
export function levelsByOwner<R extends { Lv: number }>(rows: readonly R[], owner: (row: R) => number) {
  const levels = new Dictionary<number, R[]>();
  for (const row of rows) listOf(levels, owner(row)).push(row);
  for (const list of levels.values) sortBy(list, row => row.Lv);
  return levels;
}

/** Ascending, in place; equal rows keep their order. */
export function sortBy<R>(rows: R[], key: (row: R) => number): void {
  rows.sort((a, b) => key(a) - key(b));
}

/** Logs the reason of a failed lookup, and returns the fallback. */
export function missing<T>(reason: string, answer: T): T {
  Log.error(reason);
  return answer;
}
