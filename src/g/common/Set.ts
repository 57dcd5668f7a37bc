import { Dictionary } from 'engine';
import { Log } from './Log';

/** Unique keys in the order in which they were first put. Walk it by position: `get(i)` for i below `size()`. */
export class Set<K = any> {
  /** Returned in place of null; nobody adds to it. */
  static readonly EMPTY_SET = new Set<any>();

  private readonly m_dic = new Dictionary<K, true>();

  static valueOfArray<K>(array: readonly K[] | null | undefined): Set<K> {
    const set = new Set<K>();
    set.mergeArray(array);
    return set;
  }

  put(key: K): boolean {
    if (this.contain(key)) return false;
    this.m_dic.set(key, true);
    return true;
  }
  contain(key: K): boolean {
    return this.m_dic.get(key) === true;
  }
  remove(key: K): void {
    this.m_dic.remove(key);
  }
  clear(): void {
    this.m_dic.clear();
  }
  size(): number {
    return this.m_dic.keys.length;
  }
  isEmpty(): boolean {
    return this.size() === 0;
  }
  get(index: number): K | null {
    return this.m_dic.keys[index] ?? null;
  }
  mergeArray(array: readonly K[] | null | undefined): void {
    for (const key of array ?? []) this.put(key);
  }
  mergeSet(set: Set<K> | null | undefined): void {
    if (!set) return Log.error('Set:null _set.');
    this.mergeArray(set.array());
  }
  string(): string {
    return this.m_dic.keys.join(',');
  }
  /** The set's own list: read it, don't change it. */
  array(): readonly K[] {
    return this.m_dic.keys;
  }
  writeArray(array: K[] | null | undefined): void {
    for (const key of this.array()) array?.push(key);
  }
}
