import { loop } from 'engine';
import { expect, vi } from 'vitest';

/** Lets time pass in Node, in one frame. */
export function pass(ms: number): void {
  loop.frame(loop.now + ms);
}

/** Lets all fetches end. Their completions still wait for a frame. */
export function settle(): Promise<void> {
  return new Promise(resolve => setTimeout(resolve));
}

/** Lets the game and the network work until something is true. */
export function until(done: () => unknown): Promise<void> {
  return vi.waitFor(
    () => {
      pass(0);
      expect(done()).toBeTruthy();
    },
    { interval: 2, timeout: 60_000 },
  );
}
