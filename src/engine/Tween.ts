import { type Callback, call } from './events';
import { guard } from './guard';
import { loop } from './loop';

/** Property names and the values that they move to. */
export type Props = Record<string, number>;
export type Ease = 'elasticOut';

const PERIOD = 0.3;
const eases: Record<Ease, (t: number) => number> = {
  elasticOut: t => (t <= 0 ? 0 : 2 ** (-10 * t) * Math.sin(((t - PERIOD / 4) * 2 * Math.PI) / PERIOD) + 1),
};

/** One movement. Its start values are read when it starts, after its delay. */
export interface Run {
  target: object | null;
  props: Props;
  ms: number;
  start: number;
  ease?: Ease | null;
  complete?: () => void;
  /** The time line it belongs to. */
  line?: object;
  from?: Props;
  ended?: boolean;
}

/** In order of their start, so that a stall ends like smooth frames. */
let runs: Run[] = [];

export function startRun(run: Run): Run {
  let i = runs.length;
  while (i > 0 && runs[i - 1].start > run.start) i--;
  runs.splice(i, 0, run);
  return run;
}

const isDestroyed = (target: object | null) => !!(target as { destroyed?: boolean } | null)?.destroyed;

/** True at its end. */
function advance(run: Run, now: number): boolean {
  const target = run.target as Props;
  if (!run.from) {
    run.from = {};
    for (const name in run.props) run.from[name] = target[name];
  }
  const t = run.ms > 0 ? Math.min(1, (now - run.start) / run.ms) : 1;
  const part = run.ease ? eases[run.ease](t) : t;
  for (const name in run.props) {
    const from = run.from[name];
    const to = run.props[name];
    target[name] = t === 1 ? to : from + (to - from) * part;
  }
  return t === 1;
}

loop.tweens = {
  run(now: number): void {
    if (!runs.length) return;
    for (const run of runs.slice()) {
      if (isDestroyed(run.target)) run.ended = true;
      if (run.ended || now < run.start) continue;
      let over = true; // stays so when a setter throws, or it would throw in every frame
      guard(() => {
        over = advance(run, now);
      });
      // A setter may have cleared it.
      if (!over || run.ended) continue;
      run.ended = true;
      if (run.complete) guard(run.complete);
    }
    runs = runs.filter(run => !run.ended);
  },
};

/** Moves numbers of an object over time. Several may run on one target, even on one property. */
export class Tween {
  static to(target: object, props: Props, ms: number, ease?: Ease | null, complete?: Callback, delay = 0): void {
    if (isDestroyed(target)) return;
    startRun({ target, props, ms, ease, start: loop.now + delay, complete: () => call(complete) });
  }
  /** Ends the target's tweens where they are, without their completions. */
  static clear(target: object): void {
    for (const run of runs) if (run.target === target && !run.line) run.ended = true;
  }
}
