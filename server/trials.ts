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
  /** Answer with only so many bytes of the message. */
  cut?: number;
  /** Change the answer: `reply => { reply.accountServerInfo.serverStatus = 0; }`. */
  change?: (reply: any) => void;
  /** How often it happens; without it, until cleared. */
  times?: number;
}

/** Trials by request: a command's name ("NET_RPC_LOGIN"), a path ("account/login"), or "*" for all. */
export class Trials {
  private readonly trials = new Map<string, Trial>();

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
  take(request: string): Trial {
    const key = this.trials.has(request) ? request : '*';
    const trial = this.trials.get(key);
    if (!trial) return {};
    if (trial.times !== undefined && --trial.times <= 0) this.trials.delete(key);
    return trial;
  }
}

export const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));
