import { EventDispatcher } from './events';
import { isDestroyed } from './isDestroyed';
import { loop } from './loop';
import { type Ease, type Movement, type Props, startMovement } from './Tween';

interface LineStep {
  target: object;
  props: Props;
  ms: number;
  at: number;
  ease?: Ease | null;
}

/** Movements in a row or side by side, played as one. Fires `complete` at the end of a play. */
export class TimeLine extends EventDispatcher<{ complete: [] }> {
  private _steps: LineStep[] = [];
  private _movements: Movement[] = [];
  private _destroyed = false;

  /** Without an offset from the start of the play, the step follows the one before. Without props it only waits. */
  add(target: object, props: Props | null, ms: number, offset?: number, ease?: Ease | null): this {
    const last = this._steps.at(-1);
    this._steps.push({ target, props: props ?? {}, ms, at: offset ?? (last ? last.at + last.ms : 0), ease });
    return this;
  }
  play(endless = false): void {
    this.stop();
    this.begin(loop.now, endless);
  }
  /** Stops at the present place, without `complete`. */
  stop(): void {
    for (const movement of this._movements) movement.ended = true;
    this._movements = [];
  }
  /** Stops and forgets the steps; listeners stay. */
  reset(): this {
    this.stop();
    this._steps = [];
    return this;
  }
  destroy(): void {
    this.reset();
    this.offAll();
    this._destroyed = true;
  }

  private begin(start: number, endless: boolean): void {
    if (this._destroyed) return;
    const steps = this._steps;
    const end = start + Math.max(0, ...steps.map(step => step.at + step.ms));
    this._movements = steps.map(step => startMovement({ ...step, start: start + step.at, line: this }));
    // Sorted behind every step, so that it sees the end of the whole.
    const finish = () => this.finish(start, end, endless);
    this._movements.push(startMovement({ target: null, props: {}, ms: 0, start: end, line: this, complete: finish }));
  }

  private finish(start: number, end: number, endless: boolean): void {
    this._movements = [];
    if (this._steps.length > 0 && this._steps.every(step => isDestroyed(step.target))) return;
    if (!endless) this.event('complete');
    else this.begin(end + missedPlays(loop.now - end, end - start), true);
  }
}

/** Milliseconds of whole plays that a stall has left out. Skipping them keeps the beat of a blinking picture. */
const missedPlays = (late: number, length: number) => (length > 0 ? late - (late % length) : late);
