import type { Fn } from './events';
import { guard } from './guard';
import { loop } from './loop';

export interface TimerOptions {
  /** False adds to an earlier registration of the same caller and method instead of replacing it. */
  replace?: boolean;
  /** For a loop that adds a fixed step at each run: runs missed in a stall are made up. */
  catchUp?: boolean;
}

interface Task {
  caller: unknown;
  method: Fn;
  args: unknown[];
  kind: 'once' | 'loop' | 'frame';
  ms: number;
  due: number;
  /** The frame in which it was added: it never runs in the same one. */
  born: number;
  catchUp: boolean;
  ended: boolean;
}

/** Runs methods later or again and again. A registration is known by its caller and method. */
export class Timer {
  private _tasks: Task[] = [];
  private _destroyed = false;

  once(ms: number, caller: unknown, method: Fn, args?: unknown[], options?: TimerOptions): void {
    this.add('once', ms, caller, method, args, options);
  }
  /** First runs after one interval. The beat stays the same, whatever the length of the frames. */
  loop(ms: number, caller: unknown, method: Fn, args?: unknown[], options?: TimerOptions): void {
    this.add('loop', Math.max(1, ms), caller, method, args, options);
  }
  nextFrame(caller: unknown, method: Fn, args?: unknown[], options?: TimerOptions): void {
    this.add('once', 0, caller, method, args, options);
  }
  everyFrame(caller: unknown, method: Fn, args?: unknown[], options?: TimerOptions): void {
    this.add('frame', 0, caller, method, args, options);
  }

  clear(caller: unknown, method: Fn): void {
    this.end(task => task.caller === caller && task.method === method);
  }
  clearAll(caller: unknown): void {
    this.end(task => task.caller === caller);
  }
  /** Ends everything; later registrations do nothing. */
  destroy(): void {
    this._destroyed = true;
    this.end(() => true);
  }

  /** For developers: the number of waiting registrations of each kind. */
  report(): string {
    const count = (kind: Task['kind']) => this._tasks.filter(task => task.kind === kind).length;
    return `once ${count('once')} loop ${count('loop')} frame ${count('frame')}`;
  }

  /** Called by the frame loop. */
  run(now: number): void {
    for (const task of this._tasks.slice()) {
      if (!task.ended && task.born < loop.count && task.due <= now) this.runTask(task, now);
    }
  }

  private add(
    kind: Task['kind'],
    ms: number,
    caller: unknown,
    method: Fn,
    args: unknown[] = [],
    options: TimerOptions = {},
  ): void {
    if (this._destroyed) return;
    if (options.replace !== false) this.clear(caller, method);
    const catchUp = options.catchUp === true;
    this._tasks.push({ caller, method, args, kind, ms, due: loop.now + ms, born: loop.count, catchUp, ended: false });
    loop.timers.add(this);
  }

  private runTask(task: Task, now: number): void {
    const run = () => guard(() => task.method.apply(task.caller, task.args));
    if (task.kind === 'once') this.end(other => other === task);
    if (task.kind !== 'loop') return run();
    if (!task.catchUp) task.due += Math.floor((now - task.due) / task.ms) * task.ms;
    do {
      task.due += task.ms;
      run();
    } while (!task.ended && task.due <= now);
  }

  private end(which: (task: Task) => boolean): void {
    this._tasks = this._tasks.filter(task => {
      if (which(task)) task.ended = true;
      return !task.ended;
    });
    if (!this._tasks.length) loop.timers.delete(this);
  }
}

/** The global timer. */
export const timer = new Timer();
