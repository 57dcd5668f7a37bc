import { Pool, Sprite } from 'engine';

export const ENABLE_POOL = true;

export function poolGetByCls<T>(sign: string, cls: new () => T): T {
  return ENABLE_POOL ? Pool.getByClass(sign, cls) : new cls();
}
export function poolGetByCreateFun<T>(sign: string, create: () => T): T {
  return ENABLE_POOL ? Pool.getByCreate(sign, create) : create();
}
/** It comes back as it was given: the taker sets everything. */
export function poolRecover(sign: string, item: unknown): void {
  if (item instanceof Sprite) ENABLE_POOL ? item.removeSelf() : item.destroy();
  if (ENABLE_POOL) Pool.recover(sign, item);
}
