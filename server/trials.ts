// Trials: faults that the stand-in makes on purpose, to show how the client copes with them.

export interface Trial {
  /** Never answer. */
  silent?: boolean;
  /** Refuse with this error code. */
  error?: number;
  /** End the connection in place of an answer. */
  drop?: boolean;
  /** Answer this many milliseconds late. */
  delay?: number;
  /** Act at once and answer this much later: pushes with the effects come before the answer. */
  late?: number;
  /** Answer first, then push the effects. */
  first?: boolean;
  /** Refuse with this code if the same request comes again within a second. */
  once?: number;
  /** Leave the result out of the answer, which means success. */
  bare?: boolean;
  /** Send only this many bytes of the answer. */
  cut?: number;
  /**
   * Change the answer: `reply => { reply.accountServerInfo.serverStatus = 0; }`. The game server's answer waits for a
   * promise that comes back, so that pushes overtake it.
   */
  change?: (reply: any) => unknown;
  /** The number of times that it happens; without it until cleared. */
  times?: number;
}

/** Trials by request: a command's name ("NET_RPC_LOGIN"), a path ("account/login"), or "*" for all. */
export class Trials {
  private readonly trials = new Map<string, Trial>();
  /** Request with its content -> time when it was last heard, for those that may only come once. */
  private readonly heard = new Map<string, number>();

  set(request: string, trial: Trial): void {
    this.trials.set(request, { ...trial });
  }

  clear(request?: string): void {
    if (request) this.trials.delete(request);
    else this.trials.clear();
  }

  list(): [string, Trial][] {
    return [...this.trials];
  }

  /** The trial for this request, if there is one. */
  take(request: string, body: string): Trial {
    const key = this.trials.has(request) ? request : '*';
    const trial = this.trials.get(key);
    if (!trial) return {};
    if (trial.times !== undefined && --trial.times <= 0) this.trials.delete(key);
    return trial.once && this.isRepeated(`${request} ${body}`) ? { error: trial.once } : trial;
  }

  private isRepeated(request: string): boolean {
    const last = this.heard.get(request) ?? 0;
    this.heard.set(request, Date.now());
    return Date.now() - last < 1000;
  }
}

export const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));
