import { guard } from './guard';
import { host } from './host';

/** Work for every frame. */
interface Ticker {
  run(now: number): void;
}

/**
 * Milliseconds by which the time may be behind: within a frame, and between frames, for work that a tap or an answer
 * starts.
 */
const [STALL_MS, MOMENT_MS] = [50, 1];
let time = 0;
let running = false;
let isInFrame = false;
let queue: (() => void)[] = [];

/**
 * The frame loop. In each frame: functions put off with `later`, timers, tweens, painting. Tests drive it themselves:
 * `loop.frame(loop.now + 1000)`.
 */
export const loop = {
  /** Number of the present frame. */
  count: 0,
  timers: new Set<Ticker>(),
  tweens: null as Ticker | null,
  paint: () => {},
  /** Runs only every other frame, to spare the battery. */
  slow: false,

  /**
   * Milliseconds, the same in a whole frame, so that movements that start together stay together. After a long
   * computation it is the true time, or a movement that starts now would be over at once. The same holds between
   * frames: a wait that a server checks must not begin with the frame before.
   */
  get now(): number {
    if (running && host.now() - time > (isInFrame ? STALL_MS : MOMENT_MS)) time = host.now();
    return time;
  },

  /** Runs a function early in the next frame. */
  later(callback: () => void): void {
    queue.push(callback);
  },

  frame(now: number): void {
    time = Math.max(now, time);
    isInFrame = true;
    const present = time;
    loop.count++;
    const callbacks = queue;
    queue = [];
    for (const callback of callbacks) guard(callback);
    for (const timer of [...loop.timers]) timer.run(present);
    loop.tweens?.run(present);
    guard(loop.paint);
    isInFrame = false;
  },

  start(): void {
    if (running) return;
    running = true;
    let odd = false;
    const next = (now: number) => {
      requestAnimationFrame(next);
      odd = !odd;
      if (odd || !loop.slow) loop.frame(now);
    };
    requestAnimationFrame(next);
  },
};
