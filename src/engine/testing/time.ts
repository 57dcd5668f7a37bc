import { loop } from 'engine';

/** Lets time pass in Node, in one frame. */
export function pass(ms: number): void {
  loop.frame(loop.now + ms);
}

/** Lets all fetches end. What they complete still waits for a frame. */
export function settle(): Promise<void> {
  return new Promise(resolve => setTimeout(resolve));
}
