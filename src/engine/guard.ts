import { host } from './host';

/** Runs a callback. An exception ends only this callback and reaches the uncaught-error hook. */
export function guard(callback: () => void): void {
  try {
    callback();
  } catch (error) {
    host.report(error);
  }
}
