// Trials: what the stand-in does wrong on purpose, so that one can see how the client takes it.

export interface Trial {
  /** Never answer. */
  silent?: boolean;
  /** Refuse with this error code. */
  error?: number;
  /** End the connection in place of an answer. */
  drop?: boolean;
  /** Answer this many milliseconds late. */
  delay?: number;
  /** Act at once and answer so much later: what the request causes is pushed before the answer. */
  late?: number;
  /** Answer first, then push what the request causes. */
  first?: boolean;
  /** Refuse with this code what says the same again within a second. */
  once?: number;
  /** Don't say that it succeeded: an answer without a result means so. */
  bare?: boolean;
  /** Answer with only so many bytes of the message. */
  cut?: number;
  /**
   * Change the answer: `reply => { reply.accountServerInfo.serverStatus = 0; }`. The game server's answer waits for a
   * promise that comes back, so that pushes overtake it.
   */
  change?: (reply: any) => unknown;
  /** How often it happens; without it, until cleared. */
  times?: number;
}

/** Trials by request: a command's name ("NET_RPC_LOGIN"), a path ("account/login"), or "*" for all. */
export class Trials {
  private readonly trials = new Map<string, Trial>();
  /** Of those that may come only once: when each was last heard, by its name and all that it says. */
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

  /** The trial that a request meets now, if any. */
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
