import { createView, isView, Pool, Sprite } from 'engine';
import { Log } from './Log';

export const ENABLE_POOL = true;

export function poolGetByCls<T>(sign: string, cls: new () => T): T {
  return ENABLE_POOL ? Pool.getByClass(sign, cls) : new cls();
}
export function poolGetByCreateFun<T>(sign: string, create: () => T): T {
  return ENABLE_POOL ? Pool.getByCreate(sign, create) : create();
}
/** The object isn't reset: its next user sets everything. */
export function poolRecover(sign: string, item: unknown): void {
  if (item instanceof Sprite) ENABLE_POOL ? item.removeSelf() : item.destroy();
  if (ENABLE_POOL) Pool.recover(sign, item);
}

/** Makes the view that a table names as "new ui.stage.Stage_00001UI()". Only registered views can be made, no code runs. */
function evalCreation(text: string): Sprite | null {
  const name = /^\s*new\s+([\w.]+)\s*\(\s*\)\s*;?\s*$/.exec(text)?.[1] ?? '';
  if (isView(name)) return createView(name) as Sprite;
  Log.error(`Common.eval():can't make:${text}`);
  return null;
}

export { evalCreation as eval };
