import { type Callback, call } from './events';
import { guard } from './guard';
import { isDestroyed } from './isDestroyed';
import { loop } from './loop';

/** Property names and the values that they move to. */
export type Props = Record<string, number>;
export type Ease = 'elasticOut';

const PERIOD = 0.3;
const eases: Record<Ease, (t: number) => number> = {
  elasticOut: t => (t <= 0 ? 0 : 2 ** (-10 * t) * Math.sin(((t - PERIOD / 4) * 2 * Math.PI) / PERIOD) + 1),
};

/** A movement. Its start values are read when it starts, after its delay. */
export interface Movement {
  target: object | null;
  props: Props;
  ms: number;
  start: number;
  ease?: Ease | null;
  complete?: () => void;
  /** The time line to which it belongs. */
  line?: object;
  from?: Props;
  ended?: boolean;
}

/** In order of their start, so that a stall ends in the same state as smooth frames. */
let movements: Movement[] = [];

export function startMovement(movement: Movement): Movement {
  let i = movements.length;
  while (i > 0 && movements[i - 1].start > movement.start) i--;
  movements.splice(i, 0, movement);
  return movement;
}

/** Moves the values to their place at this time. Returns true at the end. */
function advance(movement: Movement, now: number): boolean {
  const target = movement.target as Props;
  const { props, ms, ease } = movement;
  if (!movement.from) {
    movement.from = {};
    for (const name in props) movement.from[name] = target[name];
  }
  const t = ms > 0 ? Math.min(1, (now - movement.start) / ms) : 1;
  const part = ease ? eases[ease](t) : t;
  for (const name in props) {
    const from = movement.from[name];
    target[name] = t === 1 ? props[name] : from + (props[name] - from) * part;
  }
  return t === 1;
}

loop.tweens = {
  run(now: number): void {
    if (!movements.length) return;
    for (const movement of movements.slice()) {
      if (isDestroyed(movement.target)) movement.ended = true;
      if (movement.ended || now < movement.start) continue;
      let over = true; // stays so when a setter throws, or it would throw in every frame
      guard(() => {
        over = advance(movement, now);
      });
      // A setter may have cleared it.
      if (!over || movement.ended) continue;
      movement.ended = true;
      if (movement.complete) guard(movement.complete);
    }
    movements = movements.filter(movement => !movement.ended);
  },
};

/** Moves numbers of an object over time. Several may run on one target, even on one property. */
export class Tween {
  static to(target: object, props: Props, ms: number, ease?: Ease | null, complete?: Callback, delay = 0): void {
    if (isDestroyed(target)) return;
    startMovement({ target, props, ms, ease, start: loop.now + delay, complete: () => call(complete) });
  }
  /** Ends the target's tweens at their present place, without their completions. Its time lines go on. */
  static clear(target: object): void {
    for (const movement of movements) if (movement.target === target && !movement.line) movement.ended = true;
  }
}
