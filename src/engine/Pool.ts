import { isDestroyed } from './isDestroyed';

const shelves = new Map<string, unknown[]>();
/** All objects in the pool: one that is given back twice must not get two owners. */
const resting = new Set<unknown>();

/** Keeps used objects for the next taker. They come back as they were given. */
export class Pool {
  static getByClass<T>(sign: string, Class: new () => T): T {
    return Pool.getByCreate(sign, () => new Class());
  }
  static getByCreate<T>(sign: string, create: () => T): T {
    const shelf = shelves.get(sign) ?? [];
    while (shelf.length) {
      const item = shelf.pop() as T;
      resting.delete(item);
      if (!isDestroyed(item)) return item;
    }
    return create();
  }
  static recover(sign: string, item: unknown): void {
    if (resting.has(item) || isDestroyed(item)) return;
    resting.add(item);
    const shelf = shelves.get(sign);
    if (shelf) shelf.push(item);
    else shelves.set(sign, [item]);
  }
}
