/** An ordered map. Keys are strict (1 and "1" differ); `keys` and `values` are live: copy them before you sort. */
export class Dictionary<K = any, V = any> {
  readonly keys: K[] = [];
  readonly values: V[] = [];
  private readonly index = new Map<K, number>();

  get(key: K): V | undefined {
    const at = this.index.get(key);
    return at === undefined ? undefined : this.values[at];
  }

  /** A key that is present keeps its place. */
  set(key: K, value: V): void {
    const at = this.index.get(key) ?? this.keys.length;
    this.index.set(key, at);
    this.keys[at] = key;
    this.values[at] = value;
  }

  /** Later pairs move up. Returns whether the key was there. */
  remove(key: K): boolean {
    const at = this.index.get(key);
    if (at === undefined) return false;
    this.index.delete(key);
    this.keys.splice(at, 1);
    this.values.splice(at, 1);
    for (let i = at; i < this.keys.length; i++) this.index.set(this.keys[i], i);
    return true;
  }

  clear(): void {
    this.index.clear();
    this.keys.length = 0;
    this.values.length = 0;
  }
}
